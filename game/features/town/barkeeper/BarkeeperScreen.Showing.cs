/*
 * Fills the dialog from the tavern, the reward track and the running events. A change of the
 * tavern enters at OnTavernModelChanged, which sets the button and the beer signs and then either
 * rebuilds the news or only refreshes his words. ShowEvents hands SetEventText and ResetEventText
 * to the event panel, which calls one of them when a sign is chosen or let go; both end in
 * SetBarkeeperInfo. What the reward track panel shows decides there whether he sells.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What he says about his beer, and about the events that run.</summary>
public sealed partial class BarkeeperScreen
{
    /// <summary>
    /// With MaxBeer 10 and a value of 3 the text gets 3, 10 and 7; signs 0 to 9 show, 0 to 2 of
    /// them faded, and the eleventh stays hidden.
    /// </summary>
    private long AmountOfDrinks
    {
        set
        {
            _count.Values = [[$"{value}", $"{Tavern.MaxBeer}", $"{Math.Max(0, Tavern.MaxBeer - value)}"]];
            _count.TextID = "beer_offer_bottom_line";
            for (int i = 0; i < MostBeers; i++) (_beers[i].Shown, _beers[i].IsFaded) = (i < Tavern.MaxBeer, i < value);
        }
    }

    /// <summary>
    /// Having no beer left is asked first, so that hint comes even while the hero is busy. Busy
    /// silences the other hint in both dungeon states, since the pattern is matched before
    /// &amp;&amp; applies.
    /// </summary>
    private string DungeonHint => !CanEnterLegendaryDungeon ? ""
        : !HasBeerLeft ? LocaProvider.Localize("barkeeper_dot_hint_depleted")
        : GameModel.Dungeons.Status is DungeonStatus.None or DungeonStatus.DungeonCompleted && VoiceLine != BarkeeperVoice.Busy
            ? LocaProvider.Localize("barkeeper_dot_hint")
            : "";

    private void OnTavernModelChanged()
    {
        // && binds before ||: with room for 11 beers only the first is free, while during the free
        // beer event each one is.
        bool isFree = Tavern.MaxBeer >= MostBeers && Tavern.BeerBought == 0 || Tavern.IsFreeBeerEvent;
        _drink.TextID = isFree ? "buy_beer_ok_free" : "buy_beer_ok_paid";
        _drink.Price = isFree ? Price.Free : Price.OneMushroom;
        AmountOfDrinks = Tavern.BeerBought;
        // Only the event is renewed. The other values stay as chosen on opening, so his wording
        // does not jump with each beer.
        _line = _line with { Event = HasEvent ? Tavern.SpecialEvent : SpecialEvent.None };
        // ShowEvents lets go of the chosen sign, so it runs only when the occasion or the server's
        // date has changed.
        if (_told != News) ShowEvents();
        else SetBarkeeperInfo();
    }

    private void ShowEvents()
    {
        _told = News;
        _eventPanel.SetActiveEvents(SetEventText, ResetEventText);
        // Comes after SetActiveEvents, which shows or hides the panel and calls neither callback
        // itself.
        SetDialogFormat(useEventFormat: _eventPanel.Node.ActiveSelf);
        ResetEventText();
    }

    private void SetBarkeeperInfo()
    {
        // He sells nothing while he tells of the season's tasks, which have buttons of their own.
        bool sells = !_rewardTrackPanel.Shown;
        (_drink.Shown, _drink.Interactable, _ok.Shown, _beer.Shown) = (sells && Tavern.CanDrink, !IsAsking, sells && !Tavern.CanDrink, sells);
        // Reads whether the finale is shown, so the reward track panel must have been set or
        // hidden before.
        SetHeight();
        _title.Text.TextID = _line.TitleID(GameModel, VoiceLine);
        _words.Text = _line.Words(GameModel, VoiceLine, DungeonHint);
    }

    /// <summary>While no event is chosen, he tells of all.</summary>
    private void ResetEventText()
    {
        _rewardTrackPanel.Hide();
        // The notes are built anew each time; without this they would pile up.
        _allNews.Node.DestroyChildren();
        foreach (var icon in _eventPanel.ActiveEvents)
            _allNews.With(NewsOf(icon.Picture, icon.EventName, Qualify(icon.EventDescription, icon.IconType)));
        ShowNews(LocaProvider.Localize("barkeeper_news"), LocaProvider.Localize("barkeeper_news_text"), isChosen: false);
        SetBarkeeperInfo();
    }

    private void SetEventText(string eventName, string eventDescription, EventIconType type)
    {
        _rewardTrackPanel.Hide();
        // Must be set before OnRewardTrackModelChanged, which does nothing while the panel is
        // hidden.
        _rewardTrackPanel.Shown = type is EventIconType.RewardTrackSummer
            || type is EventIconType.RewardTrackEaster && Restrictions.HasPets(GameModel);
        ShowNews(eventName, Qualify(eventDescription, type), isChosen: true);
        // Stands after ShowNews, which shows the text again that this may have to hide.
        OnRewardTrackModelChanged();
        SetBarkeeperInfo();
    }

    private void OnRewardTrackModelChanged()
    {
        // Setup ends by showing the panel, so without this check any change of the track would
        // open it unasked.
        if (!_rewardTrackPanel.Node.ActiveSelf) return;
        _rewardTrackPanel.Setup(GameModel.RewardTrack, GameModel.Players.Own);
        if (GameModel.RewardTrack.AllRewardsClaimed) _eventText.Shown = false;
        SetHeight();
    }

    /// <summary>The description of an event with what holds for this player.</summary>
    private string Qualify(string description, EventIconType type)
    {
        int level = GameModel.Players.Own.Character.Level;
        // The first match wins: without pets the egg hunt gives only the warning, and a season
        // whose last present has its points gives no text.
        return type switch
        {
            EventIconType.Witch when GameModel.MagicShop is { HasAllScrolls: false } or { Scrolls: [] } =>
                Warn("event_restriction_witch") + description,
            EventIconType.EpicShop or EventIconType.LegendaryDungeon when level < OpensAt.LegendaryDungeon =>
                Warn("dot_min_level", $"{OpensAt.LegendaryDungeon}") + description,
            EventIconType.GuildTournament when level < OpensAt.Tournament => Warn("dot_min_level", $"{OpensAt.Tournament}") + description,
            EventIconType.RewardTrackEaster when !Restrictions.HasPets(GameModel) => Warn("event_restriction_egghunt"),
            EventIconType.RewardTrackEaster or EventIconType.RewardTrackSummer
                when GameModel.RewardTrack is { Rewards: [.., var last] } track && track.TotalProgress >= last.RequiredPoints => "",
            EventIconType.Speed => DescribeSpeed() + description,
            _ => description
        };

        static string Warn(string textID, params string[] values) =>
            $"<color=#{Roles.OnParchment.Bad:X6}>{LocaProvider.Localize(textID, values)}</color>\n";
    }

    private string DescribeSpeed()
    {
        int days = ServerHelper.DaysLeft(GameModel.Server, GameModel.Server.SpeedCloseTime);
        return days >= 2 ? LocaProvider.Localize("speed_end_days", days.ToNumberString()) + "\n"
            : days == 1 ? LocaProvider.Localize("speed_end_day") + "\n"
            : GameModel.Server.IsSpeedServerActive ? LocaProvider.Localize("speed_end_today") + "\n" : "";
    }
}
