/*
 * Sets out the wide form of the screen for the look: face, editor and calling on the left, the
 * races on the right, name, world and the button to create the hero on a board at the foot.
 * Background, NameField and WorldButton hand their parts to the base class. FollowEditor ties the
 * portrait and the card of the calling to the alpha of the editor, so it has to be called again
 * whenever that may have changed.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RegisterSelectLookScreen
{
    /// <summary>
    /// Size and top of the face come from the editor, so that portrait and card stay in line with
    /// it.
    /// </summary>
    private const float Foot = 1108, FaceSize = PortraitEditComponent.FaceSize, FaceTop = PortraitEditComponent.FaceTop, Beside = 8;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly PortraitEditComponent _edit;
    private readonly RaceSelectionComponent _races = new();
    private readonly Paragraph _calling = new();
    private readonly Icon _callingSign = new(Sign.Warrior, 112);
    private readonly Caption _callingName = new("", 40);
    private readonly Column _about = new() { Along = Engine.Layout.Align.Center, Spacing = Gap.Sign };
    /// <summary>
    /// Keeps its place even at alpha 0, so it must not catch clicks meant for the editor.
    /// </summary>
    private readonly Group _callingCard = new() { TakesHits = false };
    private readonly Field _name = new("register_name_hint") { MaxLength = 30, WaitsForButton = true };
    private readonly NameHint _hint = new();
    private readonly WoodButton _world = new();
    private readonly MainButton _create = new("register_create");
    private readonly Signboard _sign = new(Sign.Brush, "reg_look");
    private readonly Note _nameTitle = new("registration_name"), _worldTitle = new("registration_world"), _saveLater = new("register_save_later");
    private readonly Tool _anyName = new(Sign.Dice);
    private readonly Panel _face = new(), _folk = new();
    private readonly Board _foot = new();
    /// <summary>
    /// NaN equals nothing, so the first FollowEditor places the portrait whatever the alpha is.
    /// </summary>
    private float _editorAlpha = float.NaN;

    /// <summary>
    /// The editor works on the same portrait that FollowEditor moves, so there must be only one.
    /// </summary>
    public RegisterSelectLookScreen() => _edit = new PortraitEditComponent(_portrait);

    protected override Backdrop Background => _scene;
    protected override Field NameField => _name;
    protected override WoodButton WorldButton => _world;

    /// <summary>
    /// The card begins 6 below the top of the face and is 12 shorter, which leaves 6 at both ends.
    /// The 60 in its top is that of the editor, so the two change together.
    /// </summary>
    protected override Node BuildLayout() => new Stage(
        _scene,
        _sign,
        _face.With(
            _callingCard.With(new Card(_about.With(Flow.InMiddle(112, 112, _callingSign), _callingName.High(56), _calling.Centered())
                .Fill(28, 12, 28, 20)).Fill()).At(650, 60 + FaceTop + 6, 402, FaceSize - 12),
            _edit.At(50, 60)).OnColumns(0, 7, top: 168, bottom: 1076),
        _folk.With(_races.At(50, 58)).OnColumns(7, 5, top: 168, bottom: 1076),
        _foot.With(
            _nameTitle.At(56, 36, 560, 44),
            _name.OnSubmit(_ => TryCreateAccount()).At(56, 84, 590, 88),
            _anyName.Tip("register_any_name").OnClick(OnRandomizeNameClicked).At(660, 84),
            _hint.At(56, 182, 1200, 50),
            _worldTitle.At(800, 36, 450, 44),
            _world.OnClick(OnWorldSelectClicked).At(800, 80, 450, 100),
            _create.OnClick(OnContinueClicked).At(1400, 64, 464, 120),
            _saveLater.Centered().At(1380, 192, 504, 44)).OnColumns(0, 12, top: Foot));

    /// <summary>
    /// Reads the same sources as ClassInfo, so both screens tell the same about a class.
    /// </summary>
    private void ShowCalling(Class calling)
    {
        (_callingSign.Sign, _calling.TextID) = (Signs.Of(calling), ClassDescriptions.Get(calling).Description);
    }

    /// <summary>While the editor is folded, the face stands aside and the card of the calling has the room.</summary>
    private void FollowEditor()
    {
        if (_edit.Alpha == _editorAlpha) return;
        _editorAlpha = _edit.Alpha;
        // The alpha also measures how far the editor is unfolded: 0 puts the face at 8, 1 at
        // FaceLeft, and 0.5 halfway between.
        _portrait.At(float.Lerp(Beside, PortraitEditComponent.FaceLeft, _editorAlpha), FaceTop, FaceSize, FaceSize);
        // Fades twice as fast as the editor appears: 0.25 leaves half of it, and from 0.5 on it is
        // gone, while the face still has half its way to go. Max keeps the alpha from falling
        // below 0.
        _callingCard.Alpha = Math.Max(0, 1 - 2 * _editorAlpha);
    }
}
