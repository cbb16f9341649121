/*
 * Plays the dungeon, both as whole runs and as single rooms that are set up for one question.
 * Whole runs go through Play, where a Delver acts step by step while each next room is arranged in
 * the realm before he enters it. Single rooms mostly go through EnterRoom, which puts a chosen
 * room behind the doors and walks in. A test must set _road first, itself or through EnterRoom,
 * because the helpers and Dispose rely on it. _seen and _moments gather the screens and situations
 * of a run, for checks at its end or to act once per situation.
 */
using VantorGames.HarnockAndZindle.Common.Network.Requests;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.World.Legendary;
using VantorGames.World.Players;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.Road.Tests;

public sealed class LegendaryRunTests : IDisposable
{
    /// <summary>
    /// Day is in seconds. MostGlancesInOneRoom bounds the loop in Play, so that a run that is stuck
    /// fails with its room and texts instead of going on forever.
    /// </summary>
    private const int DeadlyRoom = 30, Day = 86_400, MostGlancesInOneRoom = 400;

    // Every kind of room comes early in a run; chance furnishes the rest.
    private static readonly (DungeonStep Room, long? Value)[] Rooms =
    [
        (Monster, null), (Empty, null), (MiniBoss, null),
        .. Enum.GetValues<DungeonStep>().Where(step => step is >= Special_Life_Fountain and <= Special_Karvossa).Select(step => (step, (long?)null)),
        .. Enum.GetValues<ContainerType>().Select(type => (Container, (long?)type)),
    ];

    private readonly HashSet<ScreenType> _seen = [];
    /// <summary>
    /// Add returns false for a moment that is already known; the tests use this to lose a request,
    /// or to close the window, once per situation.
    /// </summary>
    private readonly HashSet<string> _moments = [];
    private Road _road = null!;

    private static Dungeons Dungeons => Road.Model.Dungeons;
    /// <summary>Tells apart all places at which a run can stand.</summary>
    private static string Moment =>
        Dungeons.Status == DungeonStatus.Decision ? $"{Road.Top}" : $"{Road.Top} {Dungeons.FirstStep} {Dungeons.Status} {Dungeons.Step}";

    public void Dispose() => _road.Dispose();

    [Theory]
    [InlineData(Hand.Clicks, "desktop", false)]
    [InlineData(Hand.Keys, "desktop", true)]
    [InlineData(Hand.Swipes, "phone", false)]
    public void A_run_leads_through_every_kind_of_room_and_a_death_to_the_end(Hand hand, string device, bool lessAnimations)
    {
        _road = Road.WithHero(HeroStart.Grown, device: device);
        Road.Model.Settings.DotLessAnimations = lessAnimations;
        Play(hand, atEachGlance: () =>
        {
            if (Road.Top == ScreenType.DungeonRoom) Assert.DoesNotContain(_road.Stage.Texts, text => text.StartsWith('['));
        });
        // Two attempts, because the hero dies once on the way, in the room that PrepareRoom makes
        // deadly.
        Assert.Equal((1, 3, 2), (Dungeons.CompleteRuns, Dungeons.GemOfFateCount, Dungeons.Attempts));
        ScreenType[] screens =
        [
            ScreenType.DungeonIntro, ScreenType.DotOverview, ScreenType.DungeonDeath, ScreenType.DungeonContinue, ScreenType.DotMultiReward,
            ScreenType.DungeonGemOfFateScreen, ScreenType.DungeonEnd,
        ];
        // Except leaves the screens that never came, so a failure names them.
        Assert.Empty(screens.Except(_seen));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // the server has done what was asked, and only its answer gets lost
    public void A_run_gets_to_its_end_though_every_kind_of_request_is_lost_once(bool losesAnswers)
    {
        _road = Road.WithHero(HeroStart.Grown);
        _road.Outage.LosesAnswers = losesAnswers;
        // Request and moment together make the key: the first sending in a situation is lost, and
        // its repetition there gets through. The prefix is tested first, so other requests are
        // neither lost nor noted.
        _road.Outage.LosesIf = request => request.StartsWith("IADungeon", StringComparison.Ordinal) && _moments.Add($"{request} {Moment}");
        Play(Hand.Clicks);
        Assert.Equal((1, 3), (Dungeons.CompleteRuns, Dungeons.GemOfFateCount));
        // Makes sure that the run came by this request at all and that it was among the lost ones.
        Assert.Contains(_moments, moment => moment.StartsWith("IADungeonSelectSoulStone", StringComparison.Ordinal));
    }

    [Fact]
    public void Whoever_closes_the_window_in_a_room_goes_on_there()
    {
        _road = Road.WithHero(HeroStart.Grown);
        Play(Hand.Clicks, untilRoom: Rooms.Length + 2, atEachGlance: () =>
        {
            if (Road.Top != ScreenType.DungeonRoom || Dungeons.Status == DungeonStatus.Decision) return;
            if (!_moments.Add($"{((DungeonRoomScreen)ScreenManager.Instance!.CurrentScreen!).CurrentRoom} {Dungeons.Status} {Dungeons.Step}")) return;
            // Taken before the restart, since Dungeons reads the model that is current at the
            // moment of the call.
            var (name, room, status, step) = (Road.Model.Players.Own.Name, Dungeons.Room, Dungeons.Status, Dungeons.Step);
            _road.Restart();
            if (Road.Top == ScreenType.PlayerSelect) _road.Click(name);
            // The callback ends in the town. The Delver then has to find his way back into the
            // room, and the run goes on from there.
            _road.WaitFor(() => Road.Screen == ScreenType.Town);
            Assert.Equal((room, status, step), (Dungeons.Room, Dungeons.Status, Dungeons.Step));
        });
    }

    [Fact]
    public void A_refused_fight_replays_nothing_and_gives_the_choices_back()
    {
        EnterRoom(Monster, -47);
        // From here on each answer is replaced by an error, so the fight is refused and has
        // nothing to show.
        _road.Outage.Rewrites = _ => "error:not enough life";
        _road.Click("Fight");
        _road.Stage.Advance(1);
        Assert.DoesNotContain("Slow Olaf", _road.Stage.Texts);
        // No fight will come to an end here, so nothing may stay held back waiting for one.
        Assert.False(Road.Model.PostponedResponses.IsPostponed("resources"));
        Assert.Contains("Flee", _road.Stage.Texts);
    }

    [Fact]
    public void What_was_bought_although_the_answer_got_lost_is_not_offered_again()
    {
        EnterRoom(Special_Merchant, then: hero =>
        {
            (hero.Legendary.Run.Keys, hero.Legendary.Total[0]) = (9, 1);
            // The fixed seed gives the same offers each time. The hero has nine keys, so any
            // purchase paid in keys leaves 0 to 8, the range that is checked below.
            hero.Legendary.FillMerchant(Special_Merchant, new Random(1));
        });
        _road.Click("See offers");
        _road.Click(_road.Stage.Loop.Scene.Root.GetBelow<DungeonShopOffer>()!);
        _road.Outage.Loses = "IADungeonMerchantBuy";
        _road.Press(Key.Return);
        _road.Outage.Mend();
        _road.WaitFor(() => !_road.IsCutOff);
        _road.Stage.Advance(2);
        // The answer to the purchase never came, so the lower number must have reached the client
        // by another one.
        Assert.InRange(Dungeons.Keys, 0, 8);
        Assert.Contains($"{Dungeons.Keys}x", _road.Stage.Texts);
        Assert.DoesNotContain("Buy", _road.Stage.Texts);
        _road.Click("Walk on");
        _road.WaitFor(() => Road.Top == ScreenType.DungeonDoors);
    }

    [Fact]
    public void A_double_click_on_the_way_to_new_offers_costs_one_mushroom()
    {
        EnterRoom(Special_Merchant, then: hero =>
        {
            hero.Legendary.Total[0] = 1;
            hero.Legendary.FillMerchant(Special_Merchant, new Random(1));
        });
        _road.Click("See offers");
        long mushrooms = Road.Model.Ressources.Mushrooms;
        _road.Click("New offers");
        // Follows the first click at once and must not count, while a click half a second later
        // does: 20 mushrooms become 19 and then 18.
        _road.Click("New offers");
        Assert.Equal(mushrooms - 1, Road.Model.Ressources.Mushrooms);
        _road.Wait(0.5);
        _road.Click("New offers");
        Assert.Equal(mushrooms - 2, Road.Model.Ressources.Mushrooms);
    }

    [Fact]
    public void What_does_not_fit_into_the_backpack_waits_in_its_room()
    {
        EnterRoom(Container, (long)ContainerType.ChestGold);
        // Filled until FreePlace falls below zero, after the room is entered but before the chest
        // is opened, so what it holds finds no place.
        _road.Arrange(hero =>
        {
            while (hero.FreePlace >= 0) hero.TryAddItem(Wares.Find(hero, Quality.Good, new Random(1)));
        });
        _road.Click("Open");
        _road.WaitFor(() => Road.Top == ScreenType.Dialog);
        _road.Click("OK");
        // The dialog leads to the hero's own page, while the run keeps standing at the thing that
        // was not taken.
        Assert.Equal((ScreenType.Character, LootItem), (Road.Top, Dungeons.Step));

        // One place is freed, and the command leads back into the same room, where the thing is
        // offered again. Taking it fills that place, so no free one is left at the end.
        _road.Arrange(hero => hero.Stored(0).Clear());
        _road.Run(new StartDungeonCommand());
        _road.Click("Take");
        _road.WaitFor(() => Road.Top == ScreenType.DungeonDoors);
        Assert.Equal(0, Road.Model.Players.Own.OwnInventory.FreeStorageSlots);
    }

    [Fact]
    public void The_lake_washes_out_whoever_does_not_dive()
    {
        EnterRoom(Special_Water);
        // No click comes before this: the room must end by itself and cost life.
        _road.WaitFor(() => Road.Top == ScreenType.DungeonDoors);
        Assert.True(Dungeons.PlayerHealth < Dungeons.PlayerHealthMax);
    }

    [Theory]
    [InlineData(MiniBoss, LootGold, 1_234_500, "Take", "12,345", 0)]
    [InlineData(MiniBoss, Stairs, 0, "Walk on", null, 0)]
    [InlineData(Special_Wishing_Well, ChangeHealth, 10, "Take", "+", 1)]
    [InlineData(Special_Sewer, ChangeHealth, -4, "Take", "-", -1)]
    public void What_a_room_has_left_is_shown_before_the_next_doors(
        DungeonStep room, DungeonStep step, long value, string deed, string? shown, int lifeChange)
    {
        long life = 0;
        // Half of the life leaves room for a change in both directions. The step is set after
        // entering, so the room already stands at its outcome: with 100 as the maximum he starts
        // at 50 and must end above it for 10 and below it for -4.
        EnterRoom(room, then: hero => hero.SetLife(life = hero.Legendary.Run.PlayerHealthMax / 2).Legendary.Run.EnterStep(1, step, value));
        _road.Click(deed);
        // Only the beginning is compared: gold of 1,234,500 is shown as 12,345, a hundredth, and a
        // change of life starts with its sign. Null means that no text is waited for.
        if (shown != null) _road.WaitFor(() => _road.Stage.Texts.Any(text => text.StartsWith(shown, StringComparison.Ordinal)));
        _road.Stage.Advance(0.4);
        // The room must still be on top a moment later, so that the outcome can be read before the
        // doors come.
        Assert.Equal(ScreenType.DungeonRoom, Road.Top);
        _road.WaitFor(() => Road.Top == ScreenType.DungeonDoors);
        Assert.Equal(lifeChange, Math.Sign(Dungeons.PlayerHealth - life));
    }

    [Fact]
    public void A_refused_hand_is_chosen_again()
    {
        EnterRoom(Special_Rock_Paper_Scissors);
        _road.Click("Play");
        _road.Press(Key.Right);
        _road.Outage.Rewrites = _ => "error:not enough life";
        _road.Click("Show it");
        _road.Stage.Advance(1);
        // The choice of hands is on the screen again, although one had been shown and refused.
        Assert.Contains("Parchment", _road.Stage.Texts);
        Assert.False(Road.Model.PostponedResponses.IsPostponed("resources"));
    }

    [Theory]
    [InlineData(Key.A, ScreenType.Arena)]
    [InlineData(Key.Escape, ScreenType.Town)]
    public void Whoever_leaves_while_a_room_ends_is_not_called_back(Key way, ScreenType place)
    {
        EnterRoom(Empty);
        // The delay keeps the request under way long enough for a key to be pressed before its
        // answer.
        _road.Outage.DelaySeconds = 0.3;
        _road.Stage.Click("Walk on");
        while (Dungeons.Status != DungeonStatus.RoomCompleted || ARequest.RequestCount == 0) _road.Stage.Frame();
        // The loop has run frame by frame until the room counted as completed and a request was
        // out, so the key falls between the two.
        _road.Stage.Press(way);
        _road.Stage.Advance(2);
        // The answer has been taken in, as the status shows, but it must not pull the player away
        // from where he went.
        Assert.Equal((place, DungeonStatus.Decision), (Road.Top, Dungeons.Status));
    }

    [Fact]
    public void A_boss_who_kills_leaves_the_life_bar_empty()
    {
        EnterRoom(Boss, then: hero => hero.SetLife(hero.Legendary.Run.PlayerHealthMax / 20));
        _road.Stage.Press(Key.Return);
        _road.Stage.Advance(1);
        // What arrives meanwhile waits for the end of the fight.
        _road.Arrange((hero, realm) => hero.DungeonNextFreeTry = realm.Now + 500);
        _road.WaitFor(IsEmpty);
        // One look would miss a bar that fills up again for a moment, so forty frames in a row are
        // checked.
        for (int frame = 0; frame < 40; frame++)
        {
            _road.Stage.Frame();
            Assert.True(IsEmpty());
        }
        Assert.Equal(ScreenType.DungeonDeath, Road.Top);

        // Compares the beginning of the text, so that "10 / 50" does not pass for an empty bar.
        bool IsEmpty() => _road.Stage.Texts.Any(text => text.StartsWith("0 / ", StringComparison.Ordinal));
    }

    [Fact]
    public void Whoever_is_in_a_room_when_the_dungeon_opens_anew_stands_in_the_town()
    {
        EnterRoom(Special_Merchant);
        _road.Click("See offers");
        // The run is emptied in the realm and nothing is clicked afterwards, so the client has to
        // leave the room on its own.
        _road.Arrange(hero => hero.Legendary.Run.Numbers.Clear());
        _road.Stage.Advance(1);
        Assert.Equal(ScreenType.Town, Road.Top);
    }

    [Fact]
    public void Whoever_leaves_the_last_room_before_its_chest_still_hears_what_he_achieves()
    {
        _road = Road.WithHero(HeroStart.Grown);
        _road.Arrange((hero, realm) => hero.StartRun(realm, room: DungeonRuns.Rooms - 1).PutInRoom(realm, Boss, number: DungeonRuns.Rooms));
        _road.Run(new StartDungeonCommand());
        _road.Click("Fight");
        _road.WaitFor(() => Dungeons.Status != DungeonStatus.Step1);
        // Held back while the fight is being shown. Leaving with Escape skips the rest of the
        // fight, and the message must be released all the same.
        Assert.True(Road.Model.PostponedResponses.IsPostponed("achievement"));
        _road.Press(Key.Escape);
        _road.WaitFor(() => Road.Screen == ScreenType.Town);
        Assert.False(Road.Model.PostponedResponses.IsPostponed("achievement"));
    }

    /// <summary>
    /// The order matters: the run must exist before its doors can be set, and the room must be set
    /// before he walks left into it. What "then" changes applies to the room already entered, and
    /// the page is opened last, so that it shows all of this.
    /// </summary>
    private void EnterRoom(DungeonStep room, long? value = null, Action<Hero>? then = null)
    {
        _road = Road.WithHero(HeroStart.Grown);
        _road.Run(new DungeonStartRequest(Dungeons.DungeonType, ultimate: false));
        _road.Arrange(hero => hero.SetDoors(Dark, Dark).SetNextRoom(room, value));
        _road.Run(new DungeonInteractRequest(DungeonInteractionType.GoLeft));
        if (then != null) _road.Arrange(then);
        _road.Run(new StartDungeonCommand());
        _road.Wait(0.7);
    }

    /// <summary>
    /// Goes on until the run is completed and everything is collected, or until the given room is
    /// reached. The callback runs before each step and may even restart the game.
    /// </summary>
    private void Play(Hand hand, int untilRoom = int.MaxValue, Action? atEachGlance = null)
    {
        _road.Run(new OpenTownCommand(checkCalendar: false));
        var delver = new Delver(_road, hand);
        var (room, glances) = (-1, 0);
        while (Dungeons.Room < untilRoom && Dungeons is not { Status: DungeonStatus.DungeonCompleted, AllItemsCollected: true })
        {
            // True once per room, while he stands before the doors; the number of the room
            // prepared last is kept, and the count of glances starts anew.
            if (Road.Top == ScreenType.DungeonDoors && Dungeons.Status == DungeonStatus.Decision && Dungeons.Room != room)
            {
                (room, glances) = (Dungeons.Room, 0);
                Assert.False(Road.Model.PostponedResponses.IsPostponed("ownplayersave"));
                _road.Arrange(PrepareRoom);
            }
            // The last try is moved back by a day, so that he need not wait to go on. This has to
            // stand before the general Add below, which would make this one return false.
            if (Road.Top == ScreenType.DungeonContinue && _seen.Add(Road.Top)) _road.Arrange(hero => hero.LegendaryLastTry -= Day);
            Assert.True(++glances < MostGlancesInOneRoom, $"Room {Dungeons.Room} does not end: {Moment}. {string.Join(" | ", _road.Stage.Texts)}");
            _seen.Add(Road.Top);
            atEachGlance?.Invoke();
            delver.Step();
        }
    }

    /// <summary>He dies once and only once, and always has room for what he finds.</summary>
    private static void PrepareRoom(Hero hero)
    {
        var run = hero.Legendary.Run;
        // Attempts is 1 until he has died, so the same room is not deadly when he comes back to
        // it.
        bool isDeadly = run.Room == DeadlyRoom && hero.Legendary.Attempts == 1;
        // With a life of 1 he does not survive the doors set below, which are alike on both sides,
        // so the choice does not matter. Full life elsewhere keeps him from dying by chance.
        hero.SetLife(isDeadly ? 1 : run.PlayerHealthMax);
        for (int place = 0; place < hero.StorageSize; place++) hero.Stored(place).Clear();
        // Other rooms follow the table by their distance from run.Level: at 0 comes the monster,
        // at 2 the MiniBoss. A boss who is already due stays, and behind the end of the table
        // nothing is set.
        if (isDeadly) hero.SetDoors(DoorHP, DoorHP);
        else if (run.StepType[0] != (long)Boss && run.Room - run.Level is var index && index < Rooms.Length)
            hero.SetNextRoom(Rooms[index].Room, Rooms[index].Value);
    }
}
