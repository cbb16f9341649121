/*
 * Moves the clock of a played world to chosen days and checks what the calendar's events change
 * there: wages, quests, gems, beer, shops and reward tracks. GoTo does the moving and then polls,
 * so the client's model knows the new day before anything is read from it. Some tests ask the
 * calendar directly; the others send the player's requests and prepare the hero in the realm where
 * chance or want would get in the way.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.HarnockAndZindle.SpecialEventModel;

namespace VantorGames.World.Tests;

public sealed class EventTests : IDisposable
{
    private readonly PlayedWorld _game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();

    private Tavern Tavern => _game.Model.Tavern;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_year_brings_every_bonus_and_each_has_an_event_that_shows_its_icon()
    {
        var seen = SpecialSubEvent.None;
        // Looks at 365 moments, one day apart, and gathers their bonuses in seen. A day has an
        // event to show exactly when it has a bonus, and at the end no bonus may be missing.
        for (long now = _game.World.Realm.Now, day = 0; day < 365; day++)
        {
            var (type, bonuses) = Features.EventCalendar.At(now + day * 86_400);
            Assert.Equal(bonuses == SpecialSubEvent.None, HarnockAndZindle.Common.SpecialEventProvider.GetEvent(type) == null);
            seen |= bonuses;
        }
        Assert.All(Enum.GetValues<SpecialSubEvent>(), bonus => Assert.True(seen.HasFlag(bonus), $"{bonus}"));
    }

    /// <summary>
    /// Pentecost lies 49 days after Easter Sunday, and the EasterLDEnd case is the Saturday six
    /// days after it. Both Black Fridays are the fourth Friday of November. The Halloween case is
    /// also the last Sunday of October, the day of the clock change, so Halloween has to win there.
    /// </summary>
    [Theory]
    [InlineData("2027-03-28", SpecialEvent.EasterLDStart)]
    [InlineData("2030-04-21", SpecialEvent.EasterLDStart)]
    [InlineData("2033-04-23", SpecialEvent.EasterLDEnd)]
    [InlineData("2028-06-04", SpecialEvent.Pentecost)]
    [InlineData("2029-10-28", SpecialEvent.DSTChange)]
    [InlineData("2027-10-31", SpecialEvent.Halloween)]
    [InlineData("2027-11-26", SpecialEvent.Blackfriday)]
    [InlineData("2028-11-24", SpecialEvent.Blackfriday)]
    public void Feasts_that_follow_the_moon_or_a_weekday_are_on_their_day_in_every_year(string date, SpecialEvent feast)
    {
        long noon = DateTimeOffset.Parse($"{date}T12:00Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds();
        Assert.Equal(feast, Features.EventCalendar.At(noon).Event);
    }

    /// <summary>
    /// Together the cases fix both ends: the hunt opens four days before Easter Sunday, still runs
    /// on the sixteenth day after it and is over on the seventeenth.
    /// </summary>
    [Theory]
    [InlineData("2027-03-23", RewardTrackType.None)]
    [InlineData("2027-03-24", RewardTrackType.Easter)]
    [InlineData("2030-05-07", RewardTrackType.Easter)]
    [InlineData("2030-05-08", RewardTrackType.None)]
    [InlineData("2030-06-01", RewardTrackType.Summer)]
    [InlineData("2030-06-22", RewardTrackType.None)]
    public void Eggs_are_hunted_around_Easter(string date, RewardTrackType season)
    {
        GoTo(date);
        // The type counts only while the track is active; otherwise the season is taken as None.
        Assert.Equal(season, _game.Model.RewardTrack.IsActive ? _game.Model.RewardTrack.RewardTrackType : RewardTrackType.None);
    }

    [Fact]
    public void An_event_comes_and_goes_while_one_plays()
    {
        // The plain wage is read before any event, as the measure for both later days: three times
        // as much during the event, the same again after it.
        long wages = _game.Model.GameStateMachine.WagesPerHour;
        Assert.Equal(SpecialEvent.None, Tavern.SpecialEvent);
        GoTo("2026-06-22");
        Assert.Equal((true, 3 * wages, 20), (Tavern.AnniversaryStart, _game.Model.GameStateMachine.WagesPerHour, Tavern.DiceRollToday));
        GoTo("2026-06-25");
        Assert.Equal((SpecialSubEvent.None, wages, 10), (Tavern.SpecialSub, _game.Model.GameStateMachine.WagesPerHour, Tavern.DiceRollToday));
    }

    [Theory]
    [InlineData("2026-03-28", false)]
    [InlineData("2026-05-01", true)]
    public void A_quest_is_skipped_for_nothing_only_on_the_days_of_the_guard(string date, bool isFree)
    {
        GoTo(date);
        _game.Do(new PlayerAdventureStartRequest(1, false));
        // No time passes between start and finish, and the request names no way of paying, so it
        // can succeed only where skipping is free.
        Assert.Equal(isFree, _game.Ask(new PlayerAdventureFinishedRequest()).Success);
    }

    [Theory]
    [InlineData(SkipFlag.None, 1)]
    [InlineData(SkipFlag.Paid, 0)]
    public void Mushrooms_grow_along_the_way_for_those_who_go_it(SkipFlag skip, int found)
    {
        GoTo("2026-07-16");
        _game.World.Realm.Find("Anna")!.Attribut.Fill(100_000);
        _game.Do(new PlayerAdventureStartRequest(1, false));
        // Only the one who does not pay waits for the quest's whole duration. Both win the fight,
        // so the mushroom depends on the way alone.
        if (skip == SkipFlag.None) _game.Pass(Tavern.Quests[0]!.Duration);
        _game.Do(new PlayerAdventureFinishedRequest(skip));
        Assert.Equal((true, found), (_game.Model.Battles.CurrentBattle!.Won, _game.Model.Battles.CurrentBattle.Mushrooms));
    }

    /// <param name="rise">How many times as much there is as was promised at the start.</param>
    [Theory]
    [InlineData("2027-01-13", "2027-01-14", 1)]
    [InlineData("2027-01-14", "2027-01-15", 3)]
    [InlineData("2027-01-17", "2027-01-18", 1)]     // it was promised three times as much already
    [InlineData("2027-01-18", "2027-01-19", 1)]
    public void Shifts_and_quests_pay_what_was_promised_and_more_when_they_end_on_a_day_of_gold(string begin, string end, int rise)
    {
        GoTo(begin);
        _game.World.Realm.Find("Anna")!.Attribut.Fill(100_000);
        // Wages are read on the first day and the shift lasts one hour, so the reward is one wage
        // times rise. The day that passes until the end is more than enough for it.
        long wages = _game.Model.GameStateMachine.WagesPerHour;
        _game.Do(new PlayerWorkStartRequest(1));
        GoTo(end);
        _game.Do(new PlayerWorkFinishedRequest());
        Assert.Equal(rise * wages, _game.Model.GameStateMachine.WorkReward);

        // The quest is tried on the same days one year later, so the clock only moves forward.
        GoTo(begin.Replace("2027", "2028", StringComparison.Ordinal));
        // New offers are made after the jump, so that their gold is what the first day promises.
        // The poll then brings them into the model, where gold is read before the quest starts.
        Features.QuestOffers.Make(_game.World.Realm.Find("Anna")!, _game.World.Realm);
        _game.Do(new PollRequest());
        long gold = Tavern.Quests[0]!.Gold;
        _game.Do(new PlayerAdventureStartRequest(1, true));
        GoTo(end.Replace("2027", "2028", StringComparison.Ordinal));
        _game.Do(new PlayerAdventureFinishedRequest());
        Assert.Equal(rise * gold, _game.Model.Battles.CurrentBattle!.Gold);
    }

    /// <summary>
    /// The two numbers need not agree: in the last case the gem is still worth double while the
    /// saved thirst is single.
    /// </summary>
    [Theory]
    [InlineData("2027-04-28", "2027-04-29", 1, 1)]
    [InlineData("2027-04-30", "2027-05-01", 2, 2)]
    [InlineData("2027-05-02", "2027-05-03", 2, 1)]
    public void Searches_and_saved_thirst_are_worth_what_the_day_has_promised_on_which_they_began(string begin, string end, int gems, int thirst)
    {
        GoTo(begin);
        var hero = _game.World.Realm.Find("Anna")!;
        // Wood and stone are there for the search to use, the mine needs a level, and store and
        // thirst start at 0 so that what is saved later can be compared exactly. Place 0 is
        // cleared because the gem is put there.
        Array.ForEach([Players.Resource.Wood, Players.Resource.Stone], resource => hero.Gain(resource, 10_000));
        (hero.BuildingLevel[(int)BuildingType.GemMine - 1], hero.Tower.TimeInStore, hero.Thirst) = (1, 0, 0);
        hero.Stored(0).Clear();
        _game.Do(new FortressGemstoneStartRequest());
        GoTo(end);
        _game.Do(new FortressGemstoneFinishedRequest(0));
        hero = _game.World.Realm.Find("Anna")!;
        long size = hero.Stored(0).PicIndex / ItemPictures.OfGemSize;
        // The division comes last and drops the rest: level 151, size 2 and gems 1 give 302 / 5 =
        // 60, gems 2 give 604 / 5 = 120.
        Assert.Equal(hero.Level * size * gems / 5, hero.Stored(0).SockelPower);
        Assert.Equal(hero.Tower.TimeOfDayMax / UnderworldWorks.NightlyPart * thirst, hero.Tower.TimeInStore);
    }

    [Theory]
    [InlineData("2026-09-18", 1)]
    [InlineData("2026-09-19", 0)]
    [InlineData("2026-10-28", 0)]
    public void Beer_is_free_at_its_festival(string date, int price)
    {
        GoTo(date);
        _game.World.Realm.Find("Anna")!.Thirst = 0;
        // Read after the day has changed and before the purchase, so the difference is the price
        // of this one beer.
        long mushrooms = _game.Model.Ressources.Mushrooms;
        _game.Do(new PlayerBeerBuyRequest());
        Assert.Equal(mushrooms - price, _game.Model.Ressources.Mushrooms);
    }

    [Theory]
    [InlineData("2026-08-20", true, false)]
    [InlineData("2026-09-01", false, true)]
    public void The_shops_always_have_what_their_event_is_about(string date, bool isEpic, bool isSand)
    {
        GoTo(date);
        // The first visit sees the wares as the event brought them, the later ones see wares that
        // were just renewed. An epic item has to be in both shops, the hourglass only in the magic
        // shop.
        for (int visit = 0; visit < 20; visit++)
        {
            Assert.True(!isEpic || _game.Model.WeaponShop.Items.Any(ware => ware.IsEpic));
            Assert.True(!isEpic || _game.Model.MagicShop.Items.Any(ware => ware.IsEpic));
            Assert.True(!isSand || _game.Model.MagicShop.Items.Any(ware => ware.Type == ItemType.Hourglass));
            _game.Do(new PlayerNewWaresRequest(ShopType.Weapon));
            _game.Do(new PlayerNewWaresRequest(ShopType.Magic));
        }
    }

    [Fact]
    public void Miners_find_nothing_but_legendary_gems_on_Black_Friday()
    {
        GoTo("2026-11-27");
        // Five searches of one hour from noon end at 17:00 UTC, still on the same day. The place
        // is cleared before each, since the gem goes into place 0.
        for (int search = 0; search < 5; search++)
        {
            _game.World.Realm.Find("Anna")!.Stored(0).Clear();
            _game.Do(new FortressGemstoneStartRequest());
            _game.Pass(3600);
            _game.Do(new FortressGemstoneFinishedRequest(0));
            var found = _game.World.Realm.Find("Anna")!.Stored(0);
            // The last digit of the picture has to be 6 each time: 36 would pass, 35 would not.
            Assert.Equal((ItemType.Gem, 6), (found.Type, found.PicIndex % 10));
        }
    }

    /// <summary>
    /// Goes to noon UTC of a day, well away from midnight. The date has to lie after the realm's
    /// clock, because an earlier one would give a negative number of seconds.
    /// </summary>
    private void GoTo(string date)
    {
        _game.Pass(DateTimeOffset.Parse($"{date}T12:00Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds() - _game.World.Realm.Now);
        _game.Do(new PollRequest());
    }
}
