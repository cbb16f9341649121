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

    public CharacterEditScreen() => _edit = new PortraitEditComponent(_portrait);

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Brush, "character_edit_title"),
        new ExitButton().OnClick(OnCloseClicked),
        _face.With(_edit.At(50, 104)).OnColumns(0, 7, top: 168, bottom: 1076),
        _folk.With(_races.At(50, 58)).OnColumns(7, 5, top: 168, bottom: 1076),
        _foot.With(
            new Paragraph("character_edit_text", 34).At(60, 56, 1160, 130),
            _ok.OnClick(Save).At(1300, 54, 564, 124)).OnColumns(0, 12, top: 1108, bottom: 1340));

    protected override void LayOutUpright(Node stage)
    {
        _foot.Hidden();
        PortraitEditComponent.StandUpright(_face, _edit, _folk, _races);
    }

    protected override void SetBottomContent(FramePanel framePanel) => framePanel.AddBottomObject(_ok, width: 960);
}
