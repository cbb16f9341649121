/*
 * Checks what the game names in its side activities: the calendar, pets, seasonal tracks and the
 * idle game. Rows set a date, a level or a counter so that the wanted offer stands open, then read
 * it and take it. Where only a picture or a kind of reward is known beforehand, the goods are
 * compared by Some, which keeps just the sign of a change. Prices for skipping a pause are read
 * from the button that is then clicked.
 */
using VantorGames.HarnockAndZindle.ArenaModel;
using VantorGames.HarnockAndZindle.CalendarModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.View;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class PastimePromises
{
    /// <summary>
    /// A meal raises one pet by one level, so the sum of all levels tells how many meals were
    /// eaten.
    /// </summary>
    private static readonly Good Meals = new(nameof(Meals), hero => hero.Pets.PetLevelTotal);
    private static readonly Good Runes = new(nameof(Runes), hero => (long)hero.Idle.RunesTotal);
    private static readonly Good Pets = new(nameof(Pets), hero => hero.Pets.PetCount);

    public static readonly Promise[] Rows =
    [
        Door("Wood behind a door of the calendar", 3, level: OpensAt.Fortress),
        Door("Gold in place of wood that a newcomer has no use for", 3, level: 1),
        Door("Gold in place of fruit that he has no pet for", 8, level: 1),
        new("A fruit that still lies in the backpack")
        {
            Device = "phone",
            Arranged = (hero, _) =>
            {
                // The store of this fruit is emptied and one fruit is put in the backpack as a
                // thing. Feeding must then use that one, which Said tells as one thing less.
                hero.TrySpend(Resource.Fruit, hero.GetFruit(0));
                hero.TryAddItem(new() { Type = ItemType.Egg, PicIndex = ItemPictures.FirstFruit });
            },
            Opened = game =>
            {
                game.Run(new OpenPetsCommand());
                // The action is executed directly, so the stage has to settle before the texts of
                // the menu can be found.
                new OpenPetContextMenuAction(Road.Model.Pets.Own.GetPet(2)).Execute();
                game.Stage.Settle();
            },
            Said = game => new()
            {
                [Good.Things] = game.Stage.Texts.Any(text => text.StartsWith("Feed", StringComparison.Ordinal)) ? -1 : 0,
                [Meals] = 1,
            },
            Taken = game => game.Click(game.Stage.Texts.First(text => text.StartsWith("Feed", StringComparison.Ordinal))),
        },
        new("The pet at the end of the Easter track")
        {
            Date = new(2026, 4, 10, 12, 0, 0, TimeSpan.Zero),
            Arranged = (hero, _) => (hero.TrackPoints, hero.TrackClaimed) = (500, 300),
            Opened = game => game.Run(new OpenBarkeeperCommand(new(ForceStandardView: false))),
            Said = game => new() { [Pets] = Read.Tips(game.Stage.Loop.Scene.Root).Count(tip => tip.EndsWith("Scruffy", StringComparison.Ordinal)) },
            Taken = game =>
            {
                // With 500 points and 300 claimed, a step of the track is still open. The pet is
                // counted once the reward is shown.
                game.Click("Claim");
                game.WaitFor(() => Road.Top == ScreenType.Reward);
            },
        },
        new("The end of the summer track, for somebody who can have no pets yet")
        {
            Date = new(2026, 7, 10, 12, 0, 0, TimeSpan.Zero),
            Arranged = (hero, _) => (hero.Level, hero.TrackPoints, hero.TrackClaimed) = (45, 500, 300),
            Opened = game => game.Run(new OpenBarkeeperCommand(new(ForceStandardView: false))),
            Said = game => new() { [Good.Silver.Some] = 1, [Good.Fruit] = 0 },
            Taken = game =>
            {
                // At level 45 the reward is silver in place of a pet. Said asks only that there is
                // more silver, whatever the sum, and that the fruit stays as it was.
                game.Click("Claim");
                game.WaitFor(() => Road.Top == ScreenType.Reward);
            },
        },
        new("A fight of the pets before the pause is over")
        {
            Arranged = (hero, realm) => hero.Pets.NextFreeFight = realm.Now + 500,
            Opened = game =>
            {
                game.Run(new OpenPetsCommand());
                // The opponents are found by the number written on them, the total level of the
                // shadow pets, which is taken from the model at that moment.
                game.Click($"{Road.Model.Pets.Own.ShadowPetsTotalLevel}");
            },
            Said = _ => new() { [Good.Mushrooms] = -Read.PriceOfHaste() },
            Taken = game => game.Click(Buttons.Find(" or ")),
        },
        new("A fight in a habitat before the pause is over")
        {
            Arranged = (hero, realm) => hero.PetDungeonNextFreeTry = realm.Now + 500,
            Opened = game => game.Run(new OpenPetDungeonAction(Road.Model.Pets.Own.GetPet(1))),
            Said = _ => new() { [Good.Mushrooms] = -Buttons.Number("Fight") },
            Taken = game => game.Click(Buttons.Find("Fight")),
        },
        new("A new start for the band")
        {
            Opened = game => game.Run(new OpenArenaCommand(ScreenType.IdleGame)),
            Said = _ => new() { [Runes] = Read.Number(Read.Line("Start again")) },
            Taken = game =>
            {
                // Two clicks are needed, and the button is looked up again for the second, because
                // its caption may have changed by then.
                game.Click(StartAgain);
                game.Confirm(StartAgain);
            },
        },
        new("The merchant's long night")
        {
            Arranged = (hero, _) => (hero.Idle.MerchantUntil, hero.Idle.MerchantItem[2]) = (hero.LastSeen + 600, (long)MerchantItemType.Jump7Days),
            Opened = game =>
            {
                // The merchant belongs to the idle game, so that is opened first. Arranged keeps
                // him there for another 600 seconds, with the long night in his third place.
                game.Run(new OpenArenaCommand(ScreenType.IdleGame));
                game.Run(new OpenMerchantCommand());
            },
            Said = _ => new() { [Good.Mushrooms] = -Read.Number(Read.After(Read.After("Long night"))) },
            Taken = game =>
            {
                // The ware is chosen before it is bought, and the payment comes last.
                game.Click("Long night");
                game.Click("Buy");
                game.Pay();
            },
        },
    ];

    /// <summary>
    /// Matches the button under either caption, before and after the first click, so one property
    /// serves both steps.
    /// </summary>
    private static WordButton StartAgain => Read.Shown<WordButton>(button => Read.Texts(button).Any(
        text => text.Contains("Start again", StringComparison.Ordinal) || text.Contains("Confirm", StringComparison.Ordinal)));

    /// <summary>
    /// Arranges that the doors before this one are open and that no date holds it back: for door 3,
    /// two are open and the next date is 0. The level decides whether the hero has a use for wood
    /// or fruit.
    /// </summary>
    private static Promise Door(string place, int number, int level) => new(place)
    {
        Start = HeroStart.New,
        Arranged = (hero, _) => (hero.Level, hero.CalendarDoors, hero.NextCalendarDate) = (level, number - 1, 0),
        Opened = game =>
        {
            while (Road.Top != Road.Screen) game.Press(Key.Escape);
            // The loop above has closed whatever a new hero is greeted with, so that the calendar
            // opens over the bare screen.
            game.Run(new OpenCalendarAction());
        },
        Said = _ =>
        {
            // The door names no amount, so its picture is the promise. It is the one door that can
            // be claimed now, and it must be the one that Taken opens by number.
            var picture = Read.Shown<CalendarDoor>(door => door.State == CalendarDoorState.Claimable).ContentSprite;
            // A picture of gold gives 1 for silver and 0 for wood, and a picture of wood the
            // reverse. Fruit is always 0, so a door that gave some would break the promise.
            return new() { [Good.Silver.Some] = Shows(Sign.Gold), [Good.Wood.Some] = Shows(Sign.Wood), [Good.Fruit.Some] = 0 };

            long Shows(Sign sign) => picture == Artwork.Of(sign, 160) ? 1 : 0;
        },
        Taken = game => game.Click($"Open door {number}"),
    };
}
