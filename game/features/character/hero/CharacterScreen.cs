using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The own hero at home: himself at the left, his own words and his backpack at the right.</summary>
public sealed partial class CharacterScreen : AHZScreen<CharacterScreenProperties>
{
    private static readonly ContentIdentifier Room = new(typeof(Sprite), "rooms", "hero");

    protected override StagePage UprightPage => StagePage.Right;
    public override ScreenType Type => ScreenType.Character;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Room];

    /// <summary>Whoever came from a dungeon to make room goes back there.</summary>
    public override ACommand? AfterCloseClickedAction =>
        Properties.SourceScreenInfo is { SourceScreenType: ScreenType.DungeonEnd or ScreenType.DotMultiReward }
            ? new EnterDungeonAction()
            : base.AfterCloseClickedAction;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => HeroBar.Add(framePanel, GameModel, hasBackpack: true);

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Room);
        if (!ScreenManager.IsPortrait) new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
        _description.SetSilently(TagStripper.StripBadTags(GameModel.Players.Own.Description));
        OpenBackpack();
        SoundPlayer.LoadAndPlay(SoundPaths.Backpack, SoundType.Effect);
    }

    public override void OnRefocusScreen()
    {
        OpenBackpack();
        var portrait = ScreenManager.GetScreen<CharacterScreenProperties>(ScreenType.CharacterPortrait, searchInSubscreens: true);
        (portrait as CharacterPortraitScreen)?.TryUnlockNewMirrorShard();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    private static void OpenBackpack()
    {
        if (PanelManager.Instance?.BackpackPanel is not { } backpack) return;
        backpack.ShowRope = false;
        backpack.OpenPanel();
    }

    private void SaveDescription()
    {
        if (PlainText.From(_description.Value) != TagStripper.StripBadTags(GameModel.Players.Own.Description))
            new PlayerSaveDescription(_description.Value).Execute();
    }
}
