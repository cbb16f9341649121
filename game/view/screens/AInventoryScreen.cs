namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// A screen that shows the player's items beside something else. Upright these are pages, and the bar at the foot leads from one to the other.
/// </summary>
public abstract class AInventoryScreen<T> : AHZScreen<T> where T : IScreenProperties
{
    // With so many entries before them, the bar has room for only one of the portrait and the attributes.
    private const int CrowdedBar = 3;

    public override ACommand? AfterCloseClickedAction => ScreenManager.IsPortrait ? HZSourceScreenInfo.GetAfterCloseAction(SourceScreenInfo) : null;

    public string CurrentPlayerName => (Subject?.Player ?? GameModel.Players.Own).Name;
    public CharacterScreenMode ScreenMode => CurrentPlayerName == GameModel.Players.Own.Name ? CharacterScreenMode.Own : CharacterScreenMode.Other;
    public HZSourceScreenInfo? SourceScreenInfo => Subject?.SourceScreenInfo;

    /// <summary>They stand first in the bar. The pages of the hero keep those of the place that they were opened from.</summary>
    protected virtual InventoryButton[] InventoryButtons => Subject?.InventoryButtons ?? [];
    protected virtual bool ShowBackpackButton => InventoryButtons.Length == 0 && ScreenMode == CharacterScreenMode.Own;

    private CharacterScreenProperties? Subject => Properties as CharacterScreenProperties;

    protected override void SetBottomContent(FramePanel framePanel)
    {
        var (current, buttons, hasBackpack) = (ScreenManager.CurrentScreenType, InventoryButtons, ShowBackpackButton);
        foreach (var button in buttons) button.AddTo(framePanel, current);
        bool isCrowded = buttons.Length + (hasBackpack ? 1 : 0) >= CrowdedBar, isOnPortrait = current == ScreenType.CharacterPortrait;
        if (!isCrowded || !isOnPortrait) AddPage(IconProvider.CharacterIcon, ScreenType.CharacterPortrait, OpenCharacter);
        if (hasBackpack) AddPage(IconProvider.BackpackIcon, ScreenType.Character, OpenBackpack);
        if (!isCrowded || isOnPortrait) AddPage(IconProvider.AttributesIcon, ScreenType.CharacterStats, OpenAttributes);
        if (hasBackpack && GameModel.Players.Own.HasAlbum) AddPage(IconProvider.ScrapBookIcon, ScreenType.Album, OpenScrapbook);

        void AddPage(Sprite icon, ScreenType page, Action open) => framePanel.AddBottomButton(icon, current == page ? null : open);
    }

    /// <summary>A wide window has room for the own hero at the left.</summary>
    protected void ShowOwnHero()
    {
        if (!ScreenManager.IsPortrait) new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
    }

    /// <param name="showRope">As a drawer below the screen's own content.</param>
    protected static void OpenBackpackPanel(bool showRope = true)
    {
        if (PanelManager.Instance?.BackpackPanel is not { } backpack) return;
        backpack.ShowRope = showRope;
        backpack.OpenPanel();
    }

    private void OpenCharacter() => ShowPlayer(CharacterScreenSection.Portrait);
    private void OpenAttributes() => ShowPlayer(CharacterScreenSection.Stats);
    private static void OpenScrapbook() => new OpenAlbumCommand().Execute();

    private void OpenBackpack() =>
        new OpenCharacterCommand { ForceCharacter = true, OpenPortraitBackpack = true, SourceScreenInfo = SourceScreenInfo }.Execute();

    private void ShowPlayer(CharacterScreenSection section) =>
        new ShowPlayerCommand(CurrentPlayerName, ScreenPosition.Default, ScreenMode, sourceScreenInfo: SourceScreenInfo)
        {
            Section = section, InventoryButtons = InventoryButtons
        }.Execute();
}
