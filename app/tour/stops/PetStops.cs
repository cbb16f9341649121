/*
 * Lists the stops for the stables and for the screens that celebrate something: a new level, an
 * unlock, a reward or an achievement. Such screens appear in answer to an event, so the routes
 * bring the event about, by adding an unlock, by putting the hero just short of a level or by
 * running a reward command. Many of these events happen once, and their stops say so in OnlyOnce.
 * The helpers at the end prepare the hero and must run before the step that triggers the screen.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.StableModel;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.Screens;
using VantorGames.HarnockAndZindle.View.UIActions;
using VantorGames.World.Players;

namespace VantorGames.App.Tour;

/// <summary>Pets, stables, album, calendar, the idle game and celebrations.</summary>
internal static class PetStops
{
    /// <summary>
    /// Noon UTC on 13 February 2026. The evil variant adds 11 hours and so takes place at 23:00 on
    /// the same day.
    /// </summary>
    private static readonly DateTimeOffset PetDay = new(2026, 2, 13, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// PetDay is declared above this array because static fields are initialised in the order they
    /// are written. Below it, the stops would read the default date.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.Stable, tour => tour.Drawer(NavigationSection.Stable)) { Until = OpensAt.Pets },
        new(ScreenType.Stable, tour => tour.ToStablesOfPets(), Needs.HeroWithPast)
        {
            Variant = "pet-day", Date = PetDay,
            Then = tour =>
                tour.PointAt(Target.Of<Board>().In<StablesScreen>().Number(1)).Picture("own").Click(Target.Of<MainButton>()).Picture("question")
        },
        new(ScreenType.Stable, tour => tour.Arrange(hero => hero.Race = Race.Orc).ToStablesOfPets(), Needs.HeroWithPast)
        {
            Variant = "evil", Date = PetDay.AddHours(11)
        },
        new(ScreenType.NEMDialog, HireWithEmptyPurse, Needs.HeroWithPast) { OnlyOnce = "Nothing is left to spend." },
        new(ScreenType.MountEnded,
            tour => tour.Arrange((hero, realm) => (hero.Mount, hero.MountDurationTo) = (1, realm.Now + 5)).Wait(6))
        {
            // The mount runs out 5 seconds from now and the route waits 6, so it ends while the
            // hero is watching.
            OnlyOnce = "It is told once a login."
        },
        new(ScreenType.Tutorial, tour => tour.Register(), Needs.NoHero) { OnlyOnce = AccountStops.Registered },
        new(ScreenType.LevelUp, tour => tour.Arrange(NearNextLevel).FinishQuest().LeaveFight()),
        new(ScreenType.ElementUnlock, tour => tour.Arrange(FindKey).Enter(DungeonCardType.Light), OpensAt.Dungeons),
        new(ScreenType.FeatureUnlock, tour => tour.Arrange(hero => hero.AddUnlock(UnlockType.Doll, 0)))
        {
            // Until keeps this stop to heroes below the level of the doll, for whom the unlock is
            // still news.
            Variant = "thing", Until = OpensAt.Doll
        },
        new(ScreenType.FeatureUnlock, tour => tour.Arrange(hero => hero.AddUnlock(UnlockType.Underworld, 0)),
            OpensAt.Underworld) { Variant = "place" },
        new(ScreenType.FeatureUnlock, tour => tour.Arrange(hero => hero.AddUnlock(UnlockType.WheelOfFortune, 0)),
            OpensAt.NewWheel) { Variant = "wheel" },
        new(ScreenType.Reward, tour => tour.Arrange(hero => hero.TrackPoints = 50).Drawer(NavigationSection.Tavern).Click("reward_track_claim"))
        {
            Date = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero), OnlyOnce = "The reward has been claimed.",
            Then = tour => tour.Click("continue").Picture("flies")
        },
        new(ScreenType.Reward, tour => tour.Arrange(StoreRuneWeapon).Run(GrantAllKinds), Needs.HeroWithPast)
        {
            Variant = "thing",
            Then = tour => tour.PointAt(Target.Of<RewardItemUI>()).Picture("values").Click("continue").Wait(1.5).Picture("pet")
                .Click("continue").Wait(1.5).Picture("mount").Click("continue").Wait(1.5).Picture("basket")
        },
        new(ScreenType.Achievement, tour => tour.Run(TourHero.CelebrateAchievements).Arrange(hero => hero.Gain(Resource.LuckyCoins, 1000)))
        {
            OnlyOnce = "Each is celebrated once."
        }
    ];

    /// <summary>
    /// The stable section may already show the stables, and then nothing more is clicked. Otherwise
    /// the pets are open, and the button is looked for inside their screen.
    /// </summary>
    private static Visitor ToStablesOfPets(this Visitor tour) =>
        tour.ToPets().Wait(1).Unless(ScreenType.Stable, pets => pets.Click(((Target)"navigation_button_stable").In<PetsScreen>(), Sign.Stable));

    /// <summary>
    /// Puts a weapon with a fire rune into the first stored place, which the item reward in
    /// GrantAllKinds refers to with its 0. The hero must be wearing a weapon for this to have any
    /// values.
    /// </summary>
    private static void StoreRuneWeapon(Hero hero)
    {
        // Put fills the place from the worn weapon, so it comes before the socket and the third
        // attribute are set. Afterwards it would write over them.
        var weapon = hero.Stored(0);
        weapon.Put(hero.Worn(FightStops.WeaponPlace));
        (weapon.Sockel, weapon.AttributTyp[2], weapon.AttributValue[2]) = (1, (long)RuneAttributeType.DamageFire, 45);
    }

    /// <summary>What the local world never gives away.</summary>
    private static void GrantAllKinds()
    {
        // The command takes a flat list: the source first, then pairs of a type and its value.
        // Here these are the item with 0, the egg with pet 863, the mount with 2 and the basket
        // with 5 fruits. The stop clicks through them in this order, so its picture names depend
        // on it.
        const long pet = 863, fruits = 5;
        new OpenRewardCommand(
        [
            (long)RewardSource.Coupon, (long)RewardType.ItemRewardBackpack, 0, (long)RewardType.PetEgg, pet, (long)RewardType.Mount4, 2,
            (long)RewardType.PetFruitBasket, fruits
        ]).Execute();
    }

    /// <summary>He can pay for the dearest mount until the question is open. Then the mushrooms go.</summary>
    private static void HireWithEmptyPurse(Visitor tour) => tour
        .Arrange(hero =>
        {
            // The 25 mushrooms are added to whatever he already has. The later TrySpend takes the
            // whole amount and not just 25, so the purse is empty when the question is confirmed.
            hero.Mount = (long)MountType.GriffinDragon;
            hero.Gain(Resource.Mushrooms, 25);
        })
        .ToStablesOfPets().Click(Target.Of<MainButton>())
        .ArrangeUnseen(hero => hero.TrySpend(Resource.Mushrooms, hero[Resource.Mushrooms])).Click(Target.Of<MainButton>().In<Dialog>());

    /// <summary>
    /// Used before a quest is finished, since the fight's reward is what lifts the hero to the next
    /// level.
    /// </summary>
    private static void NearNextLevel(Hero hero, World.Realm realm)
    {
        // One point short of the next level, so the smallest gain is enough: with ExpNext at 400
        // he has 399. He is strengthened as well, because a lost fight might not bring that point.
        hero.Exp = hero.ExpNext - 1;
        FightStops.Strengthen(hero, realm);
    }

    /// <summary>
    /// Has to run before the dungeon is entered, so that the unlock is waiting when the route gets
    /// there.
    /// </summary>
    private static void FindKey(Hero hero)
    {
        // The progress is indexed with the enum's own value, while the unlock expects one more.
        // Both come from this constant, so a change of dungeon needs just this line.
        const DungeonType dungeon = DungeonType.Easteros;
        hero.GetProgress(isShadow: false)[(int)dungeon] = -1;
        hero.AddUnlock(UnlockType.Dungeon, (int)dungeon + 1);
    }
}
