/*
 * Sells beer and presents the current events, in writing and aloud. OnOpenScreen chooses one line
 * that serves both the words and the voice, then fills the dialog; OnAfterOpenedScreen starts the
 * voice and picks an event. After that, changes of the tavern and the reward track come in through
 * the registered handlers, and a purchase goes out through Ask. State is worked out from the model
 * on each access, so it is never out of date.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Sells beer against tiredness, and knows what is on in the world.</summary>
public sealed partial class BarkeeperScreen : AHZScreen<BarkeeperScreenProperties>
{
    /// <summary>
    /// Decide both whether a special dungeon counts as open to the player and whether an event's
    /// text starts with a level warning.
    /// </summary>
    private const int LegendaryLevel = 50, TournamentLevel = 10;

    /// <summary>
    /// A neutral line without an event, so that there is something to read before OnOpenScreen
    /// chooses.
    /// </summary>
    private BarkeeperLine _line = new(SpecialEvent.None, 1, 1, 1, 1);
    public override ScreenType Type => ScreenType.Barkeeper;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites)), ContentIdentifierHelper.GetIdentifier(typeof(EventIconSprites))];

    private Tavern Tavern => GameModel.Tavern;
    private static bool HasEvent => SpecialEventProvider.GetCurrentEvent() != null;

    /// <summary>Somewhere a door is open that is usually shut.</summary>
    private bool CanEnterSpecialDungeon => GameModel.Players.Own.Character.Level is var level
        && (GameModel.Dungeons.OpenDungeonType != IADungeonType.None && level >= LegendaryLevel
            || GameModel.GuildTournament.OpenTournamentType != GuildTournamentType.None && level >= TournamentLevel);

    protected override void RegisterEvents()
    {
        Tavern.Register(ShowBeer);
        GameModel.RewardTrack.Register(ShowTrack);
    }

    /// <summary>
    /// Must name the same handlers as RegisterEvents.
    /// </summary>
    protected override void UnregisterEvents()
    {
        Tavern.Unregister(ShowBeer);
        GameModel.RewardTrack.Unregister(ShowTrack);
    }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        // Has to come before ShowBeer, which takes title and words from the line. Without a
        // current event the tavern's own value is ignored.
        _line = BarkeeperLine.Choose(HasEvent ? Tavern.SpecialEvent : SpecialEvent.None);
        ShowFace();
        // What Fill returns decides whether the news half is shown and how wide the dialog is.
        Arrange(_events.Fill(GameModel));
        ShowBeer();
        // Whoever comes back to the tavern does not come for him again.
        if (ScreenManager.GetScreen<TavernScreenProperties>(ScreenType.Tavern) is { } tavern) tavern.Properties = TavernScreenProperties.NoPopups;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Must run before the flag below is set, because Speak reads it to tell the first visit of
        // a session from later ones.
        if (BarkeeperVoice.Speak(GameModel, State, _line, CanEnterSpecialDungeon) is { } more) Run(more);
        OpenBarkeeperCommand.HasBeenExecutedThisSession = true;
        // Leaves the general news in view that OnOpenScreen has set.
        if (Properties is { ForceStandardView: true }) return;
        // A reward that can be claimed goes before the first event in the panel.
        if (GameModel.RewardTrack is { IsActive: true, CanClaimReward: true } track) _events.Choose(track.RewardTrackIcon());
        else _events.ChooseFirst();
    }

    /// <summary>
    /// The flag is static and outlives the screen; without the reset the next player would not be
    /// told the news.
    /// </summary>
    public override void OnPlayerLogout() => OpenBarkeeperCommand.HasBeenExecutedThisSession = false;

    protected override void HandleKeyInput()
    {
        // While the reward track is in view the key neither buys a beer nor closes the screen.
        if (!IsConfirmed || _track.Shown) return;
        if (Tavern.CanDrink) Drink();
        else OnCloseClicked();
    }

    protected override void OnAskingChanged()
    {
        ShowBeer();
        // The track is set up again only once the answer is there, not when the question goes out.
        if (!IsAsking) ShowTrack();
    }

    /// <summary>
    /// The first match wins: a hero at work who has drunk all his beers is Busy, not Depleted.
    /// </summary>
    private BarkeeperState State => GameModel.GameStateMachine.ActionStatus != ActionStatus.None ? BarkeeperState.Busy
        : Tavern.BeerBought >= Tavern.MaxBeer ? BarkeeperState.Depleted
        : Tavern.AdventureTimeOver80Percent ? BarkeeperState.TooHealthy : BarkeeperState.CanBuy;

    private void Drink()
    {
        // Tested again at the click, as the tavern may have changed since the button was drawn.
        if (Tavern.CanDrink) Ask(new TavernBuyBeerCommand(SoundPaths.Drink));
    }

    private string DescribeEvent(EventIconType type)
    {
        int level = GameModel.Players.Own.Character.Level;
        // The range relies on the order of the enum: a member placed between these two bounds is
        // described as a sale too.
        string description = type is >= EventIconType.BlackFriday and <= EventIconType.SaleSeasonal or EventIconType.SaleChristmas
            or EventIconType.SaleNewYear
            ? IngameEventLocaHelper.GetSaleEventDescription(Tavern.SpecialEvent)
            : LocaProvider.Localize(IngameEventLocaHelper.GetEventDescriptionKey(type), IngameEventLocaHelper.GetEventValues(type));
        // The order matters: the Easter event without pets must be caught before the arm for a
        // finished track, which would return an empty text. At level 30 the legendary dungeon gets
        // a warning naming level 50, followed by its description.
        return type switch
        {
            EventIconType.Witch when !GameModel.MagicShop.HasAllScrolls => Warn("event_restriction_witch") + description,
            EventIconType.EpicShop or EventIconType.LegendaryDungeon when level < LegendaryLevel =>
                Warn("dot_min_level", $"{LegendaryLevel}") + description,
            EventIconType.GuildTournament when level < TournamentLevel => Warn("dot_min_level", $"{TournamentLevel}") + description,
            EventIconType.RewardTrackEaster when !Restrictions.HasPets(GameModel) => Warn("event_restriction_egghunt"),
            EventIconType.RewardTrackEaster or EventIconType.RewardTrackSummer
                when GameModel.RewardTrack is { Rewards: [.., var last] } track && track.TotalProgress >= last.RequiredPoints => "",
            EventIconType.Speed => DescribeSpeed() + description,
            _ => description
        };

        static string Warn(string textID, params string[] values) => $"<color=#9A2A22>{LocaProvider.Localize(textID, values)}</color>\n";
    }

    private string DescribeSpeed()
    {
        // Two days or more are given as a number and one day has its own text. Below that "today"
        // appears only while the speed server is active, otherwise nothing.
        int days = ServerHelper.DaysLeft(GameModel.Server, GameModel.Server.SpeedCloseTime);
        return days >= 2 ? LocaProvider.Localize("speed_end_days", days.ToNumberString()) + "\n"
            : days == 1 ? LocaProvider.Localize("speed_end_day") + "\n"
            : GameModel.Server.IsSpeedServerActive ? LocaProvider.Localize("speed_end_today") + "\n" : "";
    }
}
