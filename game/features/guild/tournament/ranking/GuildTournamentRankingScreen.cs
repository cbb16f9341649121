/*
 * Drives the ranking of a guild tournament on two tabs, one with the guilds and one with the own
 * guild. Opening it clears the remembered score and time, picks the background by tournament level
 * and chooses the first tab. After that, Frame keeps the countdown and the own tab in step with
 * the model, while the two listeners react to changes of the ranking and of the tournament. In
 * landscape the interaction frame opens beside it as a subscreen; SwitchToInteractionFrame opens
 * it by an action. Both ways hand over the same Properties object.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How all guilds stand, and how the own one does. In a wide window the lift is its right pane.</summary>
public sealed partial class GuildTournamentRankingScreen : AHZScreen<GuildTournamentScreenProperties>
{
    private const int GuildsTab = 0, OwnGuildTab = 1;
    private const float ClosedTabAlpha = 0.35f;

    /// <summary>
    /// The second last written to the countdown. It is null after opening, so the first
    /// UpdateTimeRemaining writes even if 0 seconds are left.
    /// </summary>
    private long? _shownSeconds;

    public override ScreenType Type => ScreenType.GuildTournamentRanking;

    protected override string AmbientSound => GuildTournamentTools.AmbientSound;
    protected override float AmbientVolumeFactor => GuildTournamentTools.AmbientVolumeFactor;

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(GTRankingSprites)), ContentManager.IdentifierHelper(typeof(GTDailyRewardSprites)),
        .. ScreenManager.IsLandscape
            ? GuildTournamentInteractionFrameScreen.GetAssets(Tournament)
            : [GuildTournamentTools.GetBackground(Tournament.Level)]
    ];

    private GuildTournament Tournament => GameModel.GuildTournament;
    private GuildTournamentRanking Ranking => GameModel.Ranking.GuildTournament;
    /// <summary>After the tournament that one counts which the hero was in at its end.</summary>
    private bool HasOwnGuild => Tournament.IsActive ? GameModel.Guilds.HasOwnGuild : Tournament.Rank > 0;

    protected override void RegisterEvents()
    {
        Listen(Ranking, OnGuildRankingChanged);
        Listen(Tournament, OnOwnGuildChanged);
    }

    protected override void UnregisterEvents() { }

    protected override void OpenSubscreens()
    {
        if (ScreenManager.IsLandscape) OpenSubscreen(ScreenType.GuildTournamentInteractionFrame, Properties, ScreenPosition.Right);
    }

    public override void OnOpenScreen()
    {
        (_ownGuildRankingScore, _shownSeconds) = (null, null);
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(GuildTournamentTools.GetBackground(Tournament.Level));
        _tabController.SetTabInteractable(OwnGuildTab, HasOwnGuild);
        _guildSearchInput.SetSilently(Properties.ShowGuild);
        // A search text beats the own tab: with a guild and an empty ShowGuild the own guild
        // opens, while with a text, or without a guild, the list does.
        _tabController.Tab = HasOwnGuild && Properties.ShowGuild.Length == 0 ? OwnGuildTab : GuildsTab;
        UpdateTimeRemaining();
    }

    public override void OnCloseScreen() => _guildOffsets = null;

    public override void Frame()
    {
        UpdateTimeRemaining();
        FollowOwnGuild();
        if (Tournament.CanClaimDailyReward && _tabController.IsInteractable(OwnGuildTab)) _tabController.Pulse(OwnGuildTab);
        else _tabController.SetTabTextAlpha(OwnGuildTab, _tabController.IsInteractable(OwnGuildTab) ? 1 : ClosedTabAlpha);
        base.Frame();
    }

    public void SwitchToInteractionFrame(bool showShop)
    {
        Properties.ShowShop = showShop;
        new OpenScreenAction<GuildTournamentScreenProperties>(ScreenType.GuildTournamentInteractionFrame, Properties).Execute();
    }

    public void UpdateTimeRemaining()
    {
        // Cut to whole seconds and held at 0 or above, so 12.9 and 12.1 both give 12, and text and
        // head are redone once a second instead of each frame. At 0 the countdown is hidden.
        long seconds = Math.Max(0, (long)Tournament.SecondsLeft);
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _timeRemainingText.Shown = seconds > 0;
        _timeRemainingText.SetValues(TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true, showReadyText: false));
        PlaceHead();
    }

    /// <summary>Whoever is thrown out of his guild sees it among the others.</summary>
    private void FollowOwnGuild()
    {
        // Acts when the tab and HasOwnGuild disagree, and the next line makes them agree, so one
        // change is handled once. It works both ways: gaining a guild opens the tab, but the list
        // is still the page shown. The end of the tournament can trigger it too, since HasOwnGuild
        // then goes by the rank.
        if (_tabController.IsInteractable(OwnGuildTab) == HasOwnGuild || IsBeingLeft) return;
        _tabController.SetTabInteractable(OwnGuildTab, HasOwnGuild);
        _tabController.Tab = GuildsTab;
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        TournamentBar.Add(framePanel, Tournament, TournamentPage.Ranking, page => SwitchToInteractionFrame(page == TournamentPage.Shop));
        if (_tabController.Tab == GuildsTab)
            framePanel.AddBottomButton(IconProvider.SearchIcon, StartMobileSearch, interactable: GameModel.Guilds.HasOwnGuild);
    }

    protected override void OnAskingChanged() => OnOwnGuildChanged();

    private void OnTabChanged(int tab)
    {
        (_guildsPage.Shown, _ownGuildPage.Shown) = (tab == GuildsTab, tab == OwnGuildTab);
        if (tab == GuildsTab) OnGuildsClicked();
        else OnOwnGuildClicked();
        if (Visible) UpdateNavigation();
    }
}
