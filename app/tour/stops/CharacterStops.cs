using VantorGames.Core.Loca;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.App.Tour;

/// <summary>The hero, the backpack and the item shops.</summary>
internal static class CharacterStops
{
    public static readonly TourStop[] All =
    [
        new(ScreenType.Character, tour => tour.ToHero().Page(IconProvider.BackpackIcon)),
        new(ScreenType.Character, tour => tour.ToHero().Page(IconProvider.BackpackIcon).PointAt(Gear), Needs.GrownHero)
        {
            Variant = "tooltip",
            Then = tour => tour.PointAt(Weapon).Picture("weapon")
        },
        new(ScreenType.Character, tour => tour.ToHero().Page(IconProvider.BackpackIcon).Click(Gear), Needs.GrownHero)
        {
            Variant = "menu",
            Then = tour => tour.Upright(page => page.Click(Target.Of<MainButton>().In<ItemCompareMenu>()).Picture("entries"))
                .Click(Sale).Picture("sell")
        },
        new(ScreenType.CharacterPortrait, tour => tour.ToHero()),
        new(ScreenType.CharacterPortrait, tour => tour.ToHero().Click("character_next"), Needs.GrownHero)
        {
            Variant = "companion", Then = tour => tour.Click("character_previous").Click("character_chest").Picture("chest")
        },
        new(ScreenType.CharacterStats, tour => tour.LookAtRival().Page(IconProvider.AttributesIcon)),
        new(ScreenType.CharacterEdit, tour => tour.ToHero().Click("character_edit_face")),
        new(ScreenType.RemovePotionDialog, tour => tour.ToHero().Page(IconProvider.AttributesIcon)
            .Click(Target.Of<Button>().In<PlayerIconBar>().Number(5)), Needs.GrownHero),
        new(ScreenType.Shop, tour => tour.Drawer(NavigationSection.WeaponShop)) { Variant = "weapons" },
        new(ScreenType.Shop, tour => tour.Drawer(NavigationSection.MagicShop)) { Variant = "magic" },
        new(ScreenType.Blacksmith, tour => tour.NextDoorTo(NavigationSection.WeaponShop), Needs.GrownHero)
        {
            Then = tour => tour.PointAt(Gear).Picture("tooltip")
        },
        new(ScreenType.BlacksmithActionDialog, tour => tour.GiveToSmith(Sign.Hammer), Needs.GrownHero),
        new(ScreenType.BlacksmithLookDialog, tour => tour.GiveToSmith(Sign.Brush), Needs.GrownHero),
        new(ScreenType.BlacksmithRuneDialog, tour => tour.Arrange(CarveRunes).GiveToSmith(Sign.Swap), Needs.GrownHero),
        new(ScreenType.Witch, tour => tour.NextDoorTo(NavigationSection.MagicShop), Needs.GrownHero)
    ];

    /// <summary>Something in the backpack that can be worn.</summary>
    private static Target Weapon => Target.Of<Slot>(slot => slot is { Area: DragDropArea.Backpack, Item.Type: ItemType.Weapon });

    private static Target Sale =>
        Target.Of<WordButton>(button => button.Text!.Text.StartsWith(LocaProvider.Localize("sell"), StringComparison.Ordinal));

    private static Target Gear => Target.Of<Slot>(slot => slot is { Area: DragDropArea.Backpack, Item: { } thing } && thing.Type.IsEquippable());

    private static Visitor ToHero(this Visitor tour) => tour.Click(Target.Of<HeroFace>());

    private static void CarveRunes(World.Players.Hero hero)
    {
        const int firstRune = 31, power = 12;
        var things = Enumerable.Range(0, hero.StorageSize).Select(hero.Stored).Where(thing => thing.Type.IsEquippable());
        foreach (var (i, thing) in things.Index()) (thing.AttributTyp[2], thing.AttributValue[2]) = (firstRune + i, power);
    }

    private static Visitor NextDoorTo(this Visitor tour, NavigationSection shop) => tour.Drawer(shop).Drawer(shop);

    private static Visitor LookAtRival(this Visitor tour) => tour.Drawer(NavigationSection.HallOfFame).Click(Target.Of<RankView>().Number(2));

    private static Visitor GiveToSmith(this Visitor tour, Target work) =>
        tour.NextDoorTo(NavigationSection.WeaponShop).Drag(Gear, work.In<SmithPlace>());
}
