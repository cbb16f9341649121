/*
 * Ties the dialog to the game model: opening, listening, keys and the purchase. OnOpenScreen
 * chooses his line and fills the dialog; OnAfterOpenedScreen then plays the voice and may open the
 * season's sign. Later changes arrive through the two handlers set in RegisterEvents. The small
 * properties read the model at each call, so only _line and _told are kept here between updates.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Sells beer against tiredness, and knows what is on in the world.</summary>
public sealed partial class BarkeeperScreen : AHZScreen<BarkeeperScreenProperties>
{
    private BarkeeperLine _line = new(SpecialEvent.None, 1, 1, 1, 1);
    /// <summary>
    /// The occasion and day for which the news was last built. Tuples compare by value, so a new
    /// day alone makes it differ from News.
    /// </summary>
    private (TavernOccasion Events, DateTime Day) _told;

    public override ScreenType Type => ScreenType.Barkeeper;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    /// <summary>
    /// The end picture is asked for only while a season is active; the finale stays hidden if that
    /// picture cannot be had.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites)), IngameEventPanel.EventIconsId,
        .. GameModel.RewardTrack is { IsActive: true, RewardTrackType: var track }
            ? [RewardTrackPanel.EndPicture(track)]
            : Array.Empty<ContentIdentifier>()
    ];

    private Tavern Tavern => GameModel.Tavern;
    /// <summary>Of some events he tells how many days are left.</summary>
    private (TavernOccasion Events, DateTime Day) News => (Tavern.Occasion, GameModel.Server.EstimatedServerDateTime.Date);
    private bool HasBeerLeft => Tavern.BeerBought < Tavern.MaxBeer;
    private static bool HasEvent => SpecialEventProvider.GetCurrentEvent() != null;

    /// <summary>The legendary dungeon or the tournament is open, and the hero has the level for it.</summary>
    private bool CanEnterLegendaryDungeon => GameModel.Players.Own.Character.Level is var level
        && (GameModel.Dungeons.OpenDungeonType != IADungeonType.None && level >= OpensAt.LegendaryDungeon
            || GameModel.GuildTournament.OpenTournamentType != GuildTournamentType.None && level >= OpensAt.Tournament);

    protected override void RegisterEvents()
    {
        Listen(Tavern, OnTavernModelChanged);
        Listen(GameModel.RewardTrack, OnRewardTrackModelChanged);
    }

    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        _line = BarkeeperLine.Choose();
        _face.Sprite = _closeFace.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.BarkeeperPortraitSprite;
        // Runs whatever _told holds from an earlier opening. The call after it puts the event into
        // the fresh _line and sets the price, the beer signs and his words.
        ShowEvents();
        OnTavernModelChanged();
        // Otherwise the tavern would open this dialog again when the player returns to it.
        if (ScreenManager.GetScreen<TavernScreenProperties>(ScreenType.Tavern) is { } tavern) tavern.Properties = TavernScreenProperties.NoPopups;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        PlayBarkeeperVoice();
        // Set only after the voice has been started, which reads this flag to choose between the
        // sequence and the single line.
        OpenBarkeeperCommand.HasBeenExecutedThisSession = true;
        if (Properties is { ForceStandardView: true }) return;
        // Needs the signs that OnOpenScreen has made. It chooses the season's sign when a present
        // can be taken, unless the caller forces the standard view.
        if (GameModel.RewardTrack is { IsActive: true, CanClaimReward: true } track) _eventPanel.ShowEvent(track.RewardTrackIcon());
    }

    /// <summary>
    /// The next login in the same run of the game gets the longer sequence again.
    /// </summary>
    public override void OnPlayerLogout() => OpenBarkeeperCommand.HasBeenExecutedThisSession = false;

    protected override void HandleKeyInput()
    {
        // While the tasks are shown, neither drink nor ok is, so the key does nothing. Otherwise
        // it does what the visible one of the two would do.
        if (!IsConfirmedFor(_drink) || _rewardTrackPanel.Shown) return;
        if (Tavern.CanDrink) OnDrinkClicked();
        else OnCloseClicked();
    }

    protected override void OnAskingChanged()
    {
        OnTavernModelChanged();
        // Setup decides anew whether the claim button can be used, so it waits until the request
        // is over.
        if (!IsAsking) OnRewardTrackModelChanged();
    }

    /// <summary>
    /// The order ranks the states: a hero at work without beer counts as Busy, not Depleted.
    /// </summary>
    private BarkeeperVoice VoiceLine => GameModel.GameStateMachine.ActionStatus != ActionStatus.None ? BarkeeperVoice.Busy
        : !HasBeerLeft ? BarkeeperVoice.Depleted
        : Tavern.AdventureTimeOver80Percent ? BarkeeperVoice.TooHealthy : BarkeeperVoice.CanBuy;

    private void OnDrinkClicked()
    {
        if (Tavern.CanDrink) Ask(new TavernBuyBeerCommand(SoundPaths.Drink));
    }
}
