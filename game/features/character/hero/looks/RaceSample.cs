/*
 * Shows one race as a button with a face, a name and a rim that marks the choice. The constructor
 * fixes the race, Dress gives the face the gender and class of a character, and IsChosen switches
 * rim and name together. Pointer states only scale the portrait.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Somebody of a race, who can be chosen to stand for it.</summary>
internal sealed class RaceSample : VantorButton
{
    private const float Face = 156;

    private readonly PortraitComponent _portrait = new();
    private readonly Image _rim = Artwork.Frame("focus");
    private readonly Note _name;

    public RaceSample(Race race)
    {
        (Race, Transition) = (race, Transition.None);
        _name = new Note($"folk_name_{(int)race}") { Role = Role.Text };
        this.With(_portrait.At(7, 0, Face, Face), _rim.At(1, -6, Face + 12, Face + 12).Hidden(), _name.Centered().At(-6, Face + 6, 182, 44))
            .Sized(170, 210);
    }

    public Race Race { get; }

    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            _rim.Shown = value;
            _name.Role = value ? Role.Link : Role.Text;
        }
    }

    public void Dress(ICharacter like, bool hasOtherFace)
    {
        // A hair color of 0 counts as having no face yet, so the first call draws one. Later calls
        // keep it unless hasOtherFace is true; a change of gender alone does not replace it.
        var face = hasOtherFace || _portrait.HairColor == 0 ? FaceVariety.Any(Race, like.Gender) : _portrait.Character.Portrait;
        _portrait.Character = new Character { Race = Race, Gender = like.Gender, Class = like.Class, Portrait = face };
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        // Starts at the present scale, so a movement that is cut short goes on without a jump.
        float to = state switch { WidgetState.Highlighted => 1.06f, WidgetState.Pressed => 0.97f, _ => 1 }, from = _portrait.Rect.Scale.X;
        if (from != to) this.Move(0.09f, Ease.OutQuad, passed => _portrait.Rect.Scale = new(float.Lerp(from, to, passed)));
    }
}
