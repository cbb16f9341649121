/*
 * Compares two players by filling a head, a column of numbers and a figure for each. The arrays
 * share one index: 0 is the left player, 1 the right. OnOpenScreen reads both players from the
 * properties, and it runs again whenever the own player's stats change, so it must bear being
 * repeated.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Two heroes side by side on one upright page. A wide window has room for two panes instead.</summary>
public sealed class CharacterCompareScreen : AHZScreen<CharacterCompareScreenProperties>
{
    private const float FigureTop = 560, FigureSize = 820;

    private readonly HeroHead[] _heads = [new(isNarrow: true), new(isNarrow: true)];
    private readonly StatsView[] _statsViews = [new(StatsShape.Column), new(StatsShape.Column)];
    // Beside the page, where a wide window has room for them.
    private readonly HeroPicture[] _figures = [new() { PreserveAspect = true }, new() { PreserveAspect = true }];

    public override ScreenType Type => ScreenType.CharacterCompare;

    /// <summary>
    /// In an upright window closing leads on to the page of the right player, with the source
    /// screen passed along. A wide window, or a missing right player, gives null and so no further
    /// command.
    /// </summary>
    public override ACommand? AfterCloseClickedAction => ScreenManager.IsPortrait && Properties.PlayerRight is { } other
        ? new ShowPlayerCommand(other.Name, ScreenPosition.Left, CharacterScreenMode.Other, sourceScreenInfo: Properties.SourceScreenInfo)
        : null;

    protected override Node BuildLayout() => new Stage(
        Upright.Room(),
        new Signboard(Sign.Compare, "character_compare_title"),
        _figures[0].At(StageGrid.Left - 80, FigureTop, FigureSize, FigureSize).WideOnly(),
        _figures[1].At(StageGrid.Right + 80 - FigureSize, FigureTop, FigureSize, FigureSize).WideOnly(),
        new Panel(_heads[0].At(46, 46, 424, 350), _heads[1].At(478, 46, 424, 350), _statsViews[0].At(46, 394), _statsViews[1].At(478, 394))
            .OnPage(StageGrid.Top, StageGrid.Bottom),
        new ExitButton());

    // The player can buy points here too.
    protected override void RegisterEvents() => Listen(GameModel.Players.Own.Stats, OnOpenScreen);
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => framePanel.AddBottomButton(IconProvider.BackIcon, OnCloseClicked);

    public override void OnOpenScreen()
    {
        // Both players have to be set in the properties before the screen opens; nothing here
        // handles a missing one.
        SetPlayer(0, Properties.PlayerLeft!);
        SetPlayer(1, Properties.PlayerRight!);
        // Each view is given the other only after both have received their stats, so that neither
        // is compared with numbers of the player shown before.
        _statsViews[0].CompareWith(_statsViews[1]);
        _statsViews[1].CompareWith(_statsViews[0]);
    }

    private void SetPlayer(int index, Player player)
    {
        _heads[index].Show(player, Type);
        _figures[index].Subject = HeroPicture.FigureOf(player, index == 0 ? "stand+right" : "stand");
        // The mode is set ahead of the stats, and is decided for each side, since the own player
        // may stand on either.
        _statsViews[index].Mode = player == GameModel.Players.Own ? CharacterScreenMode.Own : CharacterScreenMode.Other;
        _statsViews[index].SetStats(player);
    }
}
