/*
 * A button that shows a picture, a rim when it is chosen, and a name. Whoever owns the group sets
 * IsChosen, as a choice knows nothing of its neighbours; pointer states only scale the picture.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One of several pictures to choose from, with its name below it.</summary>
internal sealed class PictureChoice : VantorButton
{
    private const float Around = 7, NameHeight = 44;

    private readonly Component _picture;
    private readonly Image _rim = Artwork.Frame("focus");
    private readonly Note _name;

    public PictureChoice(Component picture, string textID, float size)
    {
        (_picture, Transition) = (picture, Transition.None);
        _name = new Note(textID) { Role = Role.Text };
        // The rim needs room on both sides: for a size of 100 it is 114 wide, and the picture
        // starts 7 further in.
        float width = size + 2 * Around;
        this.With(
            picture.At(Around, 0, size, size),
            _rim.At(0, -Around, width, width).Hidden(),
            _name.Centered().At(-Around, size + Around, width + 2 * Around, NameHeight)).Sized(width, size + Around + NameHeight);
    }

    public string TextID { set => _name.TextID = value; }

    public bool IsChosen
    {
        set
        {
            _rim.Shown = value;
            _name.Role = value ? Role.Link : Role.Text;
        }
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        // Starting from the present scale lets a move that was cut short go on without a jump.
        float to = state switch { WidgetState.Highlighted => 1.06f, WidgetState.Pressed => 0.97f, _ => 1 }, from = _picture.Rect.Scale.X;
        if (from != to) this.Move(0.09f, Ease.OutQuad, passed => _picture.Rect.Scale = new(float.Lerp(from, to, passed)));
    }
}
