/*
 * Lists the stops for the pets and for the info dialog of three callings. Pets, fruits and
 * chapters are found through small helpers that build a Target from an ID, a type or a number.
 * ToPets and ToPetFights are the ways into the stable section, and ToPets is also used by the
 * stops of the stables.
 */
using VantorGames.Core.UI;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PetsModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.Screens;

namespace VantorGames.App.Tour;

/// <summary>The pets, and the info dialog of the callings.</summary>
internal static class NestStops
{
    /// <summary>
    /// Passed as the value of the pet unlock, so it decides which pet hatches in the egg stop.
    /// </summary>
    private const int FourteenthOfFire = 74;

    public static readonly TourStop[] All =
    [
        new(ScreenType.Pets, tour => tour.ToPets(), OpensAt.Pets)
        {
            // The fruit is dropped on pet 63 before that pet is clicked, so its page is pictured
            // after the feeding. Pet 80 is merely pointed at, which brings up its hint.
            Then = tour => tour.Click("pets_tab_fire").Drag(Fruit(PetType.Fire), Pet(63)).Click(Pet(63)).Wait(1).Picture("fed")
                .PointAt(Pet(80)).Picture("hint")
                .Upright(page => page.Click(Pet(63)).Picture("menu").Click("attributes").Picture("values").Page(Sign.Attack).Picture("fights"))
                .Click(Target.Of<PetAttackButton>()).Picture("question").Click("fight_free").Wait(3).Picture("fight")
        },
        new(ScreenType.ElementUnlock, tour => tour.Arrange(hero => hero.AddUnlock(UnlockType.Pet, FourteenthOfFire)).ToPets(), OpensAt.Pets)
        {
            // The unlock is added before the stable opens. The two waits after continue separate
            // the hatching from the moment the pet is home.
            Variant = "egg",
            Then = tour => tour.Click("continue").Wait(0.5).Picture("hatched").Wait(3).Picture("home")
        },
        Explain(Class.Druid), Explain(Class.Bard), Explain(Class.Warlock)
    ];

    /// <summary>
    /// The same section shows the plain stables to a hero below the level for pets, so a caller
    /// cannot take the pets screen for granted.
    /// </summary>
    public static Visitor ToPets(this Visitor tour) => tour.Drawer(NavigationSection.Stable);

    public static Visitor ToPetFights(this Visitor tour) => tour.ToPets().Page(Sign.Attack);

    private static Target Pet(int id) => Target.Of<PetView>(tile => tile.Id == id);

    private static Target Fruit(PetType type) => Target.Of<PetFruitComponent>(fruit => fruit.Fruit == type);

    /// <summary>
    /// The calling is changed before C is pressed, since the dialog explains the one the hero has
    /// at that moment. The variant is the enum's name in lower case, so Class.Druid gives druid.
    /// Chapter 2 is clicked a second time to fold it up before chapter 3 is opened.
    /// </summary>
    private static TourStop Explain(Class calling) =>
        new(ScreenType.Info, tour => tour.Arrange(hero => hero.Class = calling).Press(Key.C))
        {
            Variant = $"{calling}".ToLowerInvariant(), Until = Needs.HeroWithPast, OnlyOnce = "A new hero reads it before anything else.",
            Then = tour => tour.Click(Chapter(1)).Click(Chapter(2)).Picture("tricks").Click(Chapter(2)).Click(Chapter(3)).Picture("numbers")
        };

    /// <summary>
    /// The hotspot is looked for inside the numbered tab, so a click cannot land on the heading of
    /// another chapter.
    /// </summary>
    private static Target Chapter(int number) => Target.Of<Hotspot>().In(Target.Of<AccordionTab>().Number(number));
}
