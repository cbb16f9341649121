/*
 * Visits the town, the tavern with its guests, quests, work and the games of chance, many of them
 * again under another date or state. A stop walks to its screen through the drawer or InTavern,
 * often after Arrange has changed the hero, and Then plays on from there. ToQuests builds on
 * InTavern, and SetOut on ToQuests. ShowDebugPanel, SpeedUp and PutOffOpening change the shared
 * server model instead of the hero, because the local world would not show these states by itself.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.World.Players;

namespace VantorGames.App.Tour;

/// <summary>The town, the tavern, quests and games of chance.</summary>
internal static class TownStops
{
    /// <summary>
    /// Seconds, both for Wait and for the server's times: Day is 86,400, and the ten hours at work
    /// are 36,000.
    /// </summary>
    private const int Hour = 3600, Day = 24 * Hour, HighStakesEnemy = 139;
    // Upright, the town is on its way back from the portal to the tavern.
    private const int GlideSeconds = 6;

    /// <summary>
    /// Typed in this order by Chat. The lines differ in kind: a plain sentence, two that begin with
    /// a slash, and one with a word between colons.
    /// </summary>
    private static readonly string[] Gossip =
        ["Who has taken my chair?", "/me looks under the table", "Raid at eight. Bring a torch :party:", "/help"];

    // Wood, stone and fruits come in greater amounts, and there is something epic to be won.
    private static readonly DateTimeOffset GamblersDay = new(2026, 6, 29, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Dates such as GamblersDay are read while this array is built and must stand above it; what
    /// is used only inside the lambdas is read later. Shell gamer and dice game are reached by the
    /// same click in the tavern: the one stop ends at OpensAt.Tower, where the other begins.
    /// SpeedUp runs before ReturnToTown, as the town takes notice only on entering. ClickIfThere
    /// passes over dialogs that may or may not appear, so a stop does not depend on them.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.Town, tour => tour.Wait(GlideSeconds)),
        new(ScreenType.Town, tour => tour.Wait(GlideSeconds)) { Variant = "winter-night", Date = new(2026, 12, 20, 23, 0, 0, TimeSpan.Zero) },
        new(ScreenType.Town, tour => tour.Wait(GlideSeconds)) { Variant = "fog", Date = new(2026, 10, 30, 12, 0, 0, TimeSpan.Zero) },
        new(ScreenType.Town, tour => tour.SetOut().Press(Key.Escape).ClickIfThere("ok").Wait(Hour)) { Variant = "finished" },
        new(ScreenType.Town, tour => tour.Run(SpeedUp).ReturnToTown().ClickIfThere("ok").Wait(GlideSeconds)) { Variant = "speed" },
        new(ScreenType.Town, tour => tour.Chat(), Needs.HeroWithPast)
        {
            Variant = "chat", OnlyOnce = "Everything has been said."
        },
        new(ScreenType.Town, tour => tour.ReturnToTown(), Needs.HeroWithPast) { Variant = "reminder" },
        new(ScreenType.Town, tour => tour.Run(ShowDebugPanel))
        {
            Variant = "debug", OnlyOnce = "The same command hides the panel.",
            Then = tour => tour.Click("debug_fake_fight").Wait(2).Click("debug_fold").Picture("folded")
        },
        new(ScreenType.ServerStartOverlay, tour => tour.Wait(0), Needs.NoHero) { Before = _ => PutOffOpening() },
        new(ScreenType.ServerStartIngame, tour => tour.Drawer(NavigationSection.Tavern).Run(PutOffOpening).Press(Key.Escape))
        {
            OnlyOnce = "The town is closed."
        },
        new(ScreenType.ToDo, tour => tour.Click("town_notices")) { Then = tour => tour.PointAt("todo_list_text_wheel").Picture("end") },
        new(ScreenType.GoldenFrameGuy, tour => tour.Arrange(hero => hero.Gain(Resource.Mushrooms, 1000)).ReturnToTown().ClickIfThere("ok")
            .Click("town_frame_seller"))
        {
            // The mushrooms were gained before the hero came back to town, where the seller is
            // then found. Both clicks name the same target, but the second meets the main button
            // of whatever the first has opened.
            Then = tour => tour.Click(MainButton).Picture("price").Click(MainButton).Picture("offer")
        },
        new(ScreenType.Wheel, tour => tour.Drawer(NavigationSection.Wheel))
        {
            Then = tour => tour.Click(MainButton).Wait(1.5).Picture("spinning").Wait(9).Picture("prize")
        },
        new(ScreenType.Wheel, tour => tour.Drawer(NavigationSection.Wheel), Needs.HeroWithPast) { Variant = "festival", Date = GamblersDay },
        new(ScreenType.Tavern, tour => tour.Drawer(NavigationSection.Tavern)),
        // .ci/window repeats these clicks in a real window.
        new(ScreenType.Tavern, tour => tour.Register().Click("ok").Drawer(NavigationSection.Tavern).Click("ok"), Needs.NoHero)
        {
            Variant = "first", OnlyOnce = AccountStops.Registered
        },
        new(ScreenType.QuestGiver, tour => tour.Arrange(hero => hero.QuestEnemy[2] = HighStakesEnemy).ToQuests())
        {
            Then = tour => tour.Press(Key.Right).Picture("second").Press(Key.Right).Picture("third")
        },
        new(ScreenType.Adventure, tour => tour.SetOut())
        {
            OnlyOnce = "The hero is on the road.",
            Then = tour => tour.Wait(10).Click(QuestGiverOnTheRoad).PointAt(QuestGiverOnTheRoad)
                .Picture("story")
        },
        new(ScreenType.Barkeeper, tour => tour.InTavern("tavern_barkeeper"))
        {
            Then = tour => tour.Click(Target.Of<IngameEventIcon>()).Picture("tasks")
                .Arrange(hero => (hero.TrackPoints, hero.TrackClaimed) = (500, 500)).Picture("claimed")
        },
        new(ScreenType.Barkeeper, tour => tour.InTavern("tavern_barkeeper")) { Variant = "events", Date = new(2026, 6, 22, 12, 0, 0, TimeSpan.Zero) },
        new(ScreenType.Barkeeper, tour => tour.InTavern("tavern_barkeeper")) { Variant = "plain", Date = new(2026, 2, 5, 12, 0, 0, TimeSpan.Zero) },
        new(ScreenType.Barkeeper, tour => tour.Arrange(hero => (hero.TrackPoints, hero.Thirst) = (500, 600)).Drawer(NavigationSection.Tavern),
            OpensAt.Pets)
        {
            // The first picture has 500 points reached before TrackClaimed is touched. Raising it
            // to the same 500 afterwards turns them into claimed ones, so the two must stay
            // separate steps.
            Variant = "easter",
            Date = new(2026, 4, 15, 12, 0, 0, TimeSpan.Zero),
            Then = tour => tour.Arrange(hero => hero.TrackClaimed = 500).Picture("claimed")
        },
        new(ScreenType.ShellGamer, tour => tour.InTavern("tavern_shell_gamer"))
        {
            Until = OpensAt.Tower,
            Then = tour => tour.Click(Target.Of<AmountSlider>()).Picture("stake").Click("place_bet").Wait(0.1).Picture("ball").Wait(12)
                .Click(Target.Of<Cup>()).Wait(0.2).Picture("chosen")
        },
        new(ScreenType.DiceGame, tour => tour.InTavern("tavern_shell_gamer"), OpensAt.Tower)
        {
            Then = tour => tour.Click(MainButton).Wait(0.5).Picture("cup").Wait(1.7).Picture("rolls").Wait(10).Picture("thrown")
                .Click(Target.Of<DiceGameDiceComponent>()).Wait(0.5).Picture("kept")
        },
        new(ScreenType.DiceGame, tour => tour.Arrange(hero => ((long[])[3, 2, 3, 3, 1]).CopyTo(hero.Dice, 0)).InTavern("tavern_shell_gamer"),
            OpensAt.Tower) { Variant = "festival", Date = GamblersDay },
        new(ScreenType.Toilet, tour => tour.InTavern("tavern_toilet"), OpensAt.Toilet),
        new(ScreenType.Toilet, tour => tour.Arrange(hero => hero.ArcaneExp = hero.ToilettExpNext).InTavern("tavern_toilet"), OpensAt.Toilet)
        {
            Variant = "full",
            Then = tour => tour.Click("toilet_chain").Wait(0.3).Picture("flushed")
        },
        new(ScreenType.DailyQuest, tour => tour.InTavern("tavern_daily_quest"), OpensAt.DailyQuest),
        new(ScreenType.CityGuard, tour => tour.InTavern("tavern_city_guard")),
        new(ScreenType.Work, tour => tour.InTavern("tavern_city_guard").Click("city_guard_start"))
        {
            OnlyOnce = "The hero is at work.",
            Then = tour => tour.Wait(Hour / 2).Picture("later").Wait(10 * Hour).Picture("done")
        }
    ];

    /// <summary>
    /// A property, not a field: it makes the target at each use, so its place below All does not
    /// matter.
    /// </summary>
    private static Target MainButton => Target.Of<MainButton>();
    /// <summary>
    /// Narrowed to the adventure screen, so that a picture frame elsewhere is not taken for the
    /// quest giver.
    /// </summary>
    private static Target QuestGiverOnTheRoad => Target.Of<PictureFrame>().In<AdventureScreen>();

    /// <summary>Also with a full backpack, which an earlier find may have filled.</summary>
    public static Visitor SetOut(this Visitor tour) => tour.ToQuests().Click("quest_set_out").ClickIfThere("ok");

    /// <summary>For what the town notices only when one comes in.</summary>
    private static Visitor ReturnToTown(this Visitor tour) => tour.Drawer(NavigationSection.WeaponShop).Press(Key.Escape);

    /// <summary>
    /// The main button of the tavern leads to the quest givers, so this is InTavern with that
    /// button as the place.
    /// </summary>
    private static Visitor ToQuests(this Visitor tour) => tour.InTavern(MainButton);

    /// <summary>
    /// Opens the tavern by the drawer each time, so callers need not be there already. Names such
    /// as "tavern_toilet" convert to a Target by themselves.
    /// </summary>
    private static Visitor InTavern(this Visitor tour, Target place) => tour.Drawer(NavigationSection.Tavern).Click(place);

    /// <summary>
    /// Aggregate opens the chat as its start value and hands the visitor from line to line, so the
    /// order of Gossip is kept. The input is clicked anew before each line, which spares relying on
    /// the focus after Return.
    /// </summary>
    private static Visitor Chat(this Visitor tour) =>
        Gossip.Aggregate(tour.Menu("nav_chat"), (chat, line) => chat.Click(Target.Of<TextInput>().In<ChatPanel>()).Type(line).Press(Key.Return));

    /// <summary>The local world is a live one, so it passes for a test world just while the panel looks.</summary>
    private static void ShowDebugPanel()
    {
        // The model is shared with the running game, so a change made here is seen by everything
        // that reads the server.
        var server = TourGame.Model.Server;
        // Kept to be put back below, as the domain is overwritten in the next step.
        string domain = server.CurrentServerDomain;
        // Only a prefix is added: a domain "a.b" reads "test1.a.b" for the moment.
        server.CurrentServerDomain = $"test1.{domain}";
        // Takes the way of a line typed into the chat, and so meets the same check of the domain.
        new HandleChatInputCommand("/debugmenu").Execute();
        // Put back at once, so the domain has to be looked at within Execute; a check made later
        // would see the live world again.
        server.CurrentServerDomain = domain;
    }

    /// <summary>The local world has the usual pace.</summary>
    private static void SpeedUp()
    {
        // Only the window of time is set here. Nothing is shown until the hero enters the town
        // again.
        var server = TourGame.Model.Server;
        // The cast drops the fraction of a second. The window is laid around now: at 1,000,000.7
        // it opens at 913,600 and closes at 1,018,000, so the faster pace holds for five more
        // hours.
        long now = (long)server.EstimatedServerTime;
        (server.SpeedOpenTime, server.SpeedCloseTime) = (now - Day, now + 5 * Hour);
    }

    /// <summary>The local world is always open.</summary>
    private static void PutOffOpening()
    {
        // One stop calls this as Before, with no hero yet; the other calls it from the tavern and
        // then presses Escape, to meet the closed town on the way out.
        var server = TourGame.Model.Server;
        // Now has to lie between the two times: registration began a day ago, and the start is
        // 176,400 seconds ahead, two days and an hour. A start in the past would leave the world
        // open.
        long now = (long)server.EstimatedServerTime;
        (server.PreRegistrationTime, server.ServerStartTime) = (now - Day, now + 2 * Day + Hour);
    }
}
