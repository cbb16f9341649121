/*
 * Describes the tour's visits to the hero's pages, the backpack, the weapon and magic shops, the
 * blacksmith and the witch. A route in All usually changes the hero first through Arrange, then
 * walks to the page with helpers such as ToHero, NextDoorTo or GiveToSmith, and Then plays on from
 * there. The Target properties find things by what a slot holds and not by where it lies, so the
 * routes do not depend on how the backpack is filled. LookAtRival leans on FightStops for the row
 * to click.
 */
using VantorGames.Core.Loca;
using VantorGames.Core.UI;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using PetType = VantorGames.HarnockAndZindle.PetsModel.PetType;
using Resource = VantorGames.World.Players.Resource;
using WitchRecord = VantorGames.World.Players.WitchRecord;

namespace VantorGames.App.Tour;

/// <summary>The hero, the backpack and the item shops.</summary>
internal static class CharacterStops
{
    /// <summary>
    /// The lambdas wait until a stop is visited, but the levels beside them are worked out while
    /// the array is built. FortressStops.LevelOf therefore runs when this class is first used, and
    /// a failure there would keep the whole list from loading.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.Character, tour => tour.ToHero().Page(IconProvider.BackpackIcon)),
        new(ScreenType.Character, tour => tour.ToHero().Page(IconProvider.BackpackIcon).PointAt(Gear), Needs.HeroWithPast)
        {
            Variant = "tooltip",
            Then = tour => tour.PointAt(Weapon).Picture("weapon")
        },
        new(ScreenType.Character, tour => tour.ToHero().Page(IconProvider.BackpackIcon).Click(Gear), Needs.HeroWithPast)
        {
            Variant = "menu",
            Then = tour => tour.Upright(page => page.Click(Target.Of<MainButton>().In<ItemCompareMenu>()).Picture("entries"))
                .Click(Sale).Picture("sell")
        },
        new(ScreenType.CharacterPortrait, tour => tour.ToHero()),
        new(ScreenType.CharacterPortrait, tour => tour.ToHero().Click("character_next"), OpensAt.Tower)
        {
            Variant = "companion"
        },
        new(ScreenType.Character,
            tour => tour.Arrange(EnlargeTreasury).ToHero()
                .Click(((Target)Sign.Chest).In<CharacterPortraitScreen>(), inBar: IconProvider.BackpackIcon),
            FortressStops.LevelOf(BuildingType.Treasury))
        {
            // Escape calls off the first drag, so that the second can start again from a piece
            // still in the backpack.
            Variant = "chest",
            Then = tour => tour.Upright(page => page.Drag(Gear, ((Target)Sign.Hero).In<ItemActionSlot>()).Picture("wear")
                .Press(Key.Escape).Drag(Gear, ((Target)Sign.Sell).In<ItemActionSlot>()).Picture("sell"))
        },
        new(ScreenType.CharacterPortrait, tour => tour.Arrange(Gild).Arrange(AdornWeapon).ToHero().PointAt(WornWeapon),
            Needs.HeroWithPast) { Variant = "golden" },
        new(ScreenType.CharacterPortrait, tour => tour.LookAtRival().Click("character_more"))
        {
            Variant = "actions",
            Then = tour => tour.Click("action_about", inBar: IconProvider.AttributesIcon).Picture("about")
        },
        new(ScreenType.CharacterPortrait, tour => tour.ToHero().Click(WornWeapon).Wait(1)) { Variant = "worn" },
        new(ScreenType.CharacterPortrait, tour => tour.Drawer(NavigationSection.Mail).Wait(1)
            .Run(new ShowPlayerCommand("", ScreenPosition.Right, CharacterScreenMode.HarnockAndZindle))) { Variant = "shopkeepers" },
        new(ScreenType.CharacterStats, tour => tour.ToHero().Page(IconProvider.AttributesIcon)),
        new(ScreenType.CharacterCompare, CompareWithRival),
        new(ScreenType.CharacterEdit, tour => tour.ToHero().Click("character_edit_face")),
        new(ScreenType.RemovePotionDialog, tour => tour.ToHero().Page(IconProvider.AttributesIcon)
            .Click(Target.Of<Button>().In<PlayerIconBar>().Number(5)), Needs.HeroWithPast),
        new(ScreenType.Shop, tour => tour.Drawer(NavigationSection.WeaponShop)) { Variant = "weapons" },
        new(ScreenType.Shop, tour => tour.Drawer(NavigationSection.MagicShop)) { Variant = "magic" },
        new(ScreenType.Shop, tour => tour.Drawer(NavigationSection.WeaponShop), Needs.HeroWithPast)
        {
            Variant = "event", Date = new(2026, 8, 21, 23, 0, 0, TimeSpan.Zero),
            Then = tour => tour.Drawer(NavigationSection.MagicShop).Picture("magic")
        },
        new(ScreenType.Blacksmith, tour => tour.NextDoorTo(NavigationSection.WeaponShop), OpensAt.Blacksmith)
        {
            Variant = "event", Date = new(2026, 3, 17, 12, 0, 0, TimeSpan.Zero)
        },
        new(ScreenType.Blacksmith, tour => tour.NextDoorTo(NavigationSection.WeaponShop), OpensAt.Blacksmith)
        {
            Then = tour => tour.PointAt(Gear).Picture("tooltip")
        },
        new(ScreenType.BlacksmithActionDialog, tour => tour.GiveToSmith("upgradeitem"), OpensAt.Blacksmith)
        {
            Then = tour => tour.Click(((Target)Sign.Plus).In<Stepper>()).Click(((Target)Sign.Plus).In<Stepper>()).Picture("three")
        },
        new(ScreenType.BlacksmithActionDialog, tour => tour.GiveToSmith("addsocket"), OpensAt.Blacksmith) { Variant = "socket" },
        new(ScreenType.BlacksmithActionDialog, tour => tour.GiveToSmith("dismantle"), OpensAt.Blacksmith) { Variant = "dismantle" },
        new(ScreenType.BlacksmithLookDialog, tour => tour.GiveToSmith("look", EpicGear), OpensAt.Blacksmith) { Then = ChooseForSmith },
        new(ScreenType.BlacksmithRuneDialog, tour => tour.Arrange(CarveRunes).GiveToSmith("rune"), OpensAt.IdleGame) { Then = ChooseForSmith },
        new(ScreenType.Witch, tour => tour.NextDoorTo(NavigationSection.MagicShop), OpensAt.Witch)
        {
            Then = tour => tour.Arrange(hero => WriteScrolls(hero, 7)).Drag(Weapon, Target.Of<Kettle>()).Wait(1).Picture("scrolls")
                .Click(Target.Of<WitchScrollView>(scroll => scroll.Index == 7)).Wait(1).Picture("question").Click("witch_enchant").Wait(1)
                .Arrange((hero, realm) => (hero.Witch.Status, hero.Witch.DoneTime) = (1, realm.Now + 3600)).Wait(1).Picture("cooking")
                .Arrange(hero => WriteScrolls(hero, Cauldron.Scrolls)).Wait(1)
                .Drag(Target.Of<PetFruitComponent>(fruit => fruit.Fruit == PetType.Fire), Target.Of<Kettle>()).Wait(0.6).Picture("brewing")
                .Wait(1.2).Picture("potion").PointAt(Target.Of<WitchScrollView>(scroll => scroll.Index == 9)).Wait(1).Picture("tip")
                .Upright(page => page.Click("witch_switch_wearer").Picture("companion"))
        }
    ];

    /// <summary>The witch has written so many and wants weapons, and the hero has fruit for a potion.</summary>
    private static void WriteScrolls(World.Players.Hero hero, int count)
    {
        // Used twice by the witch's stop, first with seven scrolls and then with the full number.
        // TodayItem has to be a weapon because the stop drags one to the kettle.
        var witch = hero.Witch;
        // LastDay counts days and CookDate seconds, hence the factor: day 3 becomes 259,200.
        // Scrolls from count upwards keep the date they had.
        for (int i = 0; i < count; i++) witch.Scroll(i).CookDate = witch.LastDay * 86_400;
        (witch.CookedCount, witch.TodayItem, witch.Exp) = (count, ItemType.Weapon, 2);
        // With the last scroll written nothing is left to work towards, so both values go to -1.
        // This also replaces the status that the stop set for the cooking picture.
        if (count == Cauldron.Scrolls) (witch.Status, witch.ExpNext) = (-1, -1);
        // The fruits follow one another in Resource in the order of PetType, so the kind is added
        // to the first of them. Each call gives ten, and without them there would be nothing to
        // drag for the potion.
        hero.Gain(Resource.Fruit + (int)PetType.Fire, 10);
    }

    /// <summary>Something in the backpack that can be worn.</summary>
    private static Target Weapon => Target.Of<Slot>(slot => slot is { Area: DragDropArea.Backpack, Item.Type: ItemType.Weapon });

    /// <summary>
    /// Looks for the word in the language now shown, and by Contains, so a label with more around
    /// the word still matches. The buttons searched must have a text.
    /// </summary>
    private static Target Sale =>
        Target.Of<WordButton>(button => button.Text!.Text.Contains(LocaProvider.Localize("sell")));

    /// <summary>
    /// The pattern asks for an item before its type is read, so empty slots are passed over.
    /// </summary>
    private static Target Gear => Target.Of<Slot>(slot => slot is { Area: DragDropArea.Backpack, Item: { } thing } && thing.Type.IsEquippable());

    /// <summary>
    /// An empty slot fails the nested pattern and does not throw.
    /// </summary>
    private static Target EpicGear => Target.Of<Slot>(slot => slot is { Area: DragDropArea.Backpack, Item.IsEpic: true });

    /// <summary>
    /// Inventory is what the hero wears, as against Backpack, so this never finds the weapon that
    /// Weapon does.
    /// </summary>
    private static Target WornWeapon => Target.Of<Slot>(slot => slot is { Area: DragDropArea.Inventory, Item.Type: ItemType.Weapon });

    /// <summary>The first levels only add places to the backpack.</summary>
    private static void EnlargeTreasury(World.Players.Hero hero, World.Realm realm)
    {
        // Building types count from one and the array from zero, hence the minus one.
        hero.BuildingLevel[(int)BuildingType.Treasury - 1] = 6;
        // Has to follow the new level, because the fortress is brought up to date from it.
        World.Features.FortressRules.UpdateFortress(hero, realm.Now);
    }

    /// <summary>
    /// The bitwise or sets this one flag and leaves the others as they are.
    /// </summary>
    private static void Gild(World.Players.Hero hero) => hero.SpecialFlags |= (long)PlayerSpecialFlags.HasGoldFrame;

    /// <summary>A gem, a rune, an enchantment and upgrades: each adds its lines to the tooltip.</summary>
    private static void AdornWeapon(World.Players.Hero hero)
    {
        // The rune goes into index 2, the third attribute of the weapon, as in CarveRunes, and
        // overwrites what stood there. The other values use fields of their own.
        var weapon = hero.Worn(Inventory.WeaponIndex);
        (weapon.Sockel, weapon.SockelPower, weapon.EnchantmentTyp, weapon.EnchantmentPower, weapon.UpgradeLevel) = (20, 90, 11, 5, 3);
        (weapon.AttributTyp[2], weapon.AttributValue[2]) = ((long)RuneAttributeType.DamageFire, 20);
    }

    /// <summary>A wide window compares in two panes, and no click there opens this page.</summary>
    private static void CompareWithRival(Visitor tour)
    {
        // The rival has to be opened first: the comparison offered is with the hero being looked
        // at, and CurrentPlayer below is expected to be that one.
        tour.LookAtRival().Click("character_more").Click("action_compare");
        // Upright, the click has already opened the page.
        if (ScreenManager.IsPortrait) return;
        var players = GameModelManager.CurrentGameModel.Players;
        // The panes are photographed before the page is opened over them. The page is then asked
        // for directly, with the hero on the left and the rival on the right.
        tour.Wait(1).Picture("panes").Run(new OpenScreenAction<CharacterCompareScreenProperties>(ScreenType.CharacterCompare,
            new() { PlayerLeft = players.Own, PlayerRight = players.CurrentPlayer }));
    }

    private static Visitor ToHero(this Visitor tour) => tour.Click(Target.Of<HeroFace>());

    /// <summary>
    /// Runes have to be carved before the smith's rune dialog opens, so that it has some to offer.
    /// </summary>
    private static void CarveRunes(World.Players.Hero hero)
    {
        const int power = 12;
        var things = Enumerable.Range(0, hero.StorageSize).Select(hero.Stored).Where(thing => thing.Type.IsEquippable());
        // The index counts wearable things and not slots, because it is taken after the filter.
        // The loop changes attributes and never the type, so it does not disturb the filter, which
        // is evaluated as the loop goes.
        foreach (var (i, thing) in things.Index())
        {
            // Weapons and other gear start from different rune kinds, and i moves on from there so
            // that the kinds differ. If the third wearable thing is a weapon, it gets the kind two
            // after DamageFire.
            var first = thing.Type == ItemType.Weapon ? RuneAttributeType.DamageFire : RuneAttributeType.AdventureGoldBonus;
            (thing.AttributTyp[2], thing.AttributValue[2]) = ((long)first + i, power);
        }
    }

    /// <summary>
    /// The same entry chosen again leads from a shop to its neighbour: from the weapons to the
    /// blacksmith, from the magic shop to the witch.
    /// </summary>
    private static Visitor NextDoorTo(this Visitor tour, NavigationSection shop) => tour.Drawer(shop).Drawer(shop);

    /// <summary>
    /// The rival's row is found from the hero's rank: at rank 10 it is the row with index 7, while
    /// her own has 9. She has to stand third or lower, as rank 2 would ask for row -1.
    /// </summary>
    private static Visitor LookAtRival(this Visitor tour) => tour.Drawer(NavigationSection.HallOfFame).Click(FightStops.Rival);

    /// <summary>
    /// Without a thing the first suitable gear is taken; a property cannot be a default value,
    /// hence the null. The name of the work has to match that of a slot exactly.
    /// </summary>
    private static Visitor GiveToSmith(this Visitor tour, string work, Target? thing = null) =>
        tour.NextDoorTo(NavigationSection.WeaponShop).Drag(thing ?? Gear, Target.Of<BlacksmithSlot>(slot => slot.Work.Name == work));

    private static void ChooseForSmith(Visitor tour) => tour.Click(Target.Of<ItemView>().In<Scroller>()).Picture("chosen");
}
