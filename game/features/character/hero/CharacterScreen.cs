/*
 * Opens the own hero's screen with his description and backpack, and in landscape calls up his
 * portrait at the left as a screen of its own. The description is read from the player on opening
 * and sent back after an edit only if it changed. Closing the screen closes the backpack.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The own hero at home: himself at the left, his own words and his backpack at the right.</summary>
public sealed partial class CharacterScreen : AInventoryScreen<CharacterScreenProperties>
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

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Room);
        // In portrait only one page fits, so the hero's picture is not called up beside this one.
        if (!ScreenManager.IsPortrait) new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
        _description.SetSilently(TagStripper.StripBadTags(GameModel.Players.Own.Description));
        OpenBackpackPanel(showRope: false);
        SoundPlayer.LoadAndPlay(SoundPaths.Backpack, SoundType.Effect);
    }

    public override void OnRefocusScreen()
    {
        OpenBackpackPanel(showRope: false);
        // The portrait may not be open, and then the shard is simply not tried.
        var portrait = ScreenManager.GetScreen<CharacterScreenProperties>(ScreenType.CharacterPortrait, searchInSubscreens: true);
        (portrait as CharacterPortraitScreen)?.TryUnlockNewMirrorShard();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    private void SaveDescription()
    {
        // Both sides are compared as plain text, so an edit that changes nothing sends no request.
        // What is sent is the field's value as typed.
        if (PlainText.From(_description.Value) != TagStripper.StripBadTags(GameModel.Players.Own.Description))
            new PlayerSaveDescription(_description.Value).Execute();
    }
}
