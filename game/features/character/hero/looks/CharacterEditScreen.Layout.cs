/*
 * Arranges the look editor: the face editor on the left seven columns, the races on the other
 * five, and the text with the priced button at the foot. Upright, the foot is hidden and both
 * panels are handed to PortraitEditComponent.StandUpright, while SetBottomContent gives the same
 * button to the frame.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class CharacterEditScreen
{
    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly PortraitEditComponent _edit;
    private readonly RaceSelectionComponent _races = new();
    private readonly MainButton _ok = new("character_edit_ok");
    private readonly Panel _face = new(), _folk = new();
    private readonly Board _foot = new();

    public CharacterEditScreen()
    {
        // The editor changes the very portrait that this screen reads when it saves, so both must
        // share one instance.
        _edit = new PortraitEditComponent(_portrait);
        _edit.HideToggle();
    }

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Brush, "character_edit_title"),
        new ExitButton(),
        _face.With(_edit.At(50, 60)).OnColumns(0, 7, top: 168, bottom: 1076),
        _folk.With(_races.At(50, 58)).OnColumns(7, 5, top: 168, bottom: 1076),
        _foot.With(
            new Column(new Paragraph("character_edit_text", 36)) { Along = Engine.Layout.Align.Center }.At(64, 40, 1160, 212),
            _ok.OnClick(OnOkClicked).At(1300, 84, 564, 124)).OnColumns(0, 12, top: 1108));

    protected override void LayOutUpright(Node stage)
    {
        _foot.Hidden();
        PortraitEditComponent.StandUpright(_face, _edit, _folk, _races);
    }

    /// <summary>
    /// The button otherwise sits in the foot, which is hidden upright.
    /// </summary>
    protected override void SetBottomContent(FramePanel framePanel) => framePanel.AddBottomObject(_ok, width: 960);
}
