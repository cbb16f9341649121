/*
 * Checks the guild tournament's helpers: which area and story a floor has, how rewards are
 * written, and how a snack's tooltip compares values before and after eating. The tooltip tests
 * prepare the own player in a TestWorld, build the marked-up text and then reduce it with the two
 * regular expressions at the end, Tags to get readable lines and Arrows to get column positions.
 * Texts come from the TestTexts made in the constructor, so expected strings depend on that list.
 */
using System.Text.RegularExpressions;
using VantorGames.HarnockAndZindle.Tests.Model;
using static VantorGames.HarnockAndZindle.Common.Models.GuildTournamentSnackType;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed partial class TournamentToolsTests : IDisposable
{
    private readonly TestWorld _world = new();

    public TournamentToolsTests()
    {
        // The instance is discarded because creating it is enough to make the texts available to
        // the helpers.
        _ = new TestTexts(("million", "%1 M"), ("fists", "Fists"), ("damage", "Damage"), ("damage_reduction", "Kept off"),
            ("attribute_1", "Str"), ("attribute_2", "Dex"), ("attribute_3", "Int"), ("max_damage_reduction", "Most"),
            ("item_type_01_class_1_pic_001", "Stick"), ("elemental_damage_fire", "fire"), ("elemental_damage_ice", "ice"),
            ("elemental_resistance_fire", "Fire"), ("elemental_resistance_ice", "Ice"));
        Own.Character.Class = Class.Warrior;
    }

    private Player Own => _world.Model.Players.Own;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// From floor 1 to 500 the areas run from 6 down to 1 and start over. Floor 500 gives (500 - 1)
    /// / 50 = 9, 9 % 6 = 3 and 6 - 3 = area 3. Outside that range the cycle stops: 501 has area 1
    /// and -49 has area 6, both without a story, while floor 0 still counts as the first area.
    /// </summary>
    [Theory]
    [InlineData(-49, 6, "")]
    [InlineData(0, 6, "gt_greed_1")]
    [InlineData(50, 6, "gt_greed_1")]
    [InlineData(51, 5, "gt_gluttony_1")]
    [InlineData(300, 1, "gt_lust_2")]
    [InlineData(301, 6, "gt_greed_1")]
    [InlineData(500, 3, "gt_treason_2")]
    [InlineData(501, 1, "")]
    public void Every_fifty_floors_have_an_area_and_a_story(long floor, int area, string story) =>
        Assert.Equal((area, story), (GuildTournamentTools.GetArea(floor), GuildTournamentTools.GetTextIDPrefix(floor)));

    /// <summary>
    /// Gold is counted in hundredths: 12,345 is shown as 123.45, and 100,050 loses its 50 silver
    /// and reads 1,000. Wood is not divided, and it is abbreviated even when shorten is false,
    /// whereas gold is then written out.
    /// </summary>
    [Theory]
    [InlineData(GuildTournamentRewardType.Gold, 12_345, true, "123.45")]
    [InlineData(GuildTournamentRewardType.Gold, 100_050, true, "1,000")]
    [InlineData(GuildTournamentRewardType.Gold, 250_000_000, true, "2.5 M")]
    [InlineData(GuildTournamentRewardType.Gold, 250_000_000, false, "2,500,000")]
    [InlineData(GuildTournamentRewardType.Wood, 2_500_000, false, "2.5 M")]
    public void Only_small_gold_shows_its_silver(GuildTournamentRewardType type, long amount, bool shorten, string shown)
    {
        var text = new LocaText();
        GuildTournamentTools.SetRewardText(type, amount, text, shorten);
        Assert.Equal(shown, text.Text);
    }

    /// <summary>
    /// Fire protection starts at 50 + 10 = 60; adding 20 would give 80 but stops at 75, and weapon
    /// elements stop at 60 in the same way. A tenth more of 1,234 is 1,357.4, shown as 1,357. The
    /// Assassin gets a second line for bare fists because his other hand is empty. Chocolate coins
    /// change no fighting value, hence the empty block.
    /// </summary>
    [Theory]
    [InlineData(ChiliIce, 20, Class.Warrior, "Kept off: / Fire 60% > 75% / Ice 10% > 30%")]
    [InlineData(BeerBiscuits, 10, Class.Warrior, "Str 1,234 > 1,357")]
    [InlineData(GranolaBar, 10, Class.Mage, "Dex 100 > 110 / Str 1,234 > 1,357")]
    [InlineData(StoneBuiscuit, 5, Class.Warrior, "Most 50% > 55%")]
    [InlineData(ProteinShake, 10, Class.Warrior, "Stick / Damage 10-20 (~15) > 11-22 (~16)")]
    [InlineData(ChocoChillis, 20, Class.Warrior, "Stick / ice 45% > fire 60%")]
    [InlineData(PeppermintChocolate, 10, Class.Assassin, "Stick / ice 45% > ice 55% / Fists / ice 0% > ice 10%")]
    [InlineData(ChocolateCoin, 10, Class.Warrior, "")]
    public void A_snack_compares_before_and_after(GuildTournamentSnackType type, long power, Class calling, string comparison)
    {
        (Own.Character.Class, Own.RuneIceDamageBonus, Own.RuneFireDamageReductionBonus, Own.RuneAllDamageReductionBonus) = (calling, 45, 50, 10);
        (Own.Stats.Strength, Own.Stats.Dexterity) = (1234, 100);
        var stick = new Item(ItemType.Weapon, 1, 1, Class.Warrior) { MinDamage = 10, MaxDamage = 20 };
        Own.Inventory.ItemsEquipped = Items.Worn((Inventory.WeaponIndex, stick));
        var snack = new GuildTournamentSnack(type, GuildTournamentSnackRarity.Normal, Amount: 3, power);

        string block = GuildTournamentSnackTooltipHelper.GetComparisonBlock(snack, Own, GuildTournamentSnackTooltipHelper.GetConversionValues(snack));

        // Turns the markup into plain text: a sprite tag stands for the arrow, position and end
        // tags for a blank, and the remaining tags vanish. Non-breaking blanks become ordinary
        // ones first so that the strings can be compared.
        var lines = Tags().Replace(block.Replace('\u00A0', ' '), tag => tag.Value[1..4] switch { "spr" => ">", "pos" or "end" => " ", _ => "" });
        Assert.Equal(comparison, string.Join(" / ", lines.Split('\n', StringSplitOptions.RemoveEmptyEntries)));
    }

    [Theory]
    [InlineData(ChiliIce, Class.Warrior)]
    [InlineData(ProteinShake, Class.Assassin)]
    public void All_lines_of_a_snack_and_the_dish_of_the_day_have_the_same_columns(GuildTournamentSnackType type, Class calling)
    {
        Own.Character.Class = calling;
        // Damage of four digits next to two would give different column widths if each line were
        // measured alone.
        Own.Inventory.ItemsEquipped = Items.Worn(
            (Inventory.WeaponIndex, new Item(ItemType.Weapon, 1, 1, Class.Warrior) { MinDamage = 1000, MaxDamage = 2000 }),
            (Inventory.SecondWeaponIndex, new Item(ItemType.Weapon, 1, 1, Class.Warrior) { MinDamage = 10, MaxDamage = 20 }));
        (_world.Model.GuildTournament.BonusEffectType, _world.Model.GuildTournament.BonusEffectPower) = (BeerBiscuits, 5);

        string tip = string.Concat(GuildTournamentSnackTooltipHelper.GetTooltipValues(new(type, default, Amount: 3, Power: 10), Own, false));

        var arrows = Arrows().Matches(tip);
        // Two lines come from the snack, two elements or two weapons, and the third from the dish
        // of the day set above.
        Assert.Equal(3, arrows.Count);
        Assert.Single(arrows.Select(arrow => arrow.Value).Distinct());
    }

    [Fact]
    public void Longer_numbers_have_wider_columns()
    {
        // Each With property works on the value it is called on and leaves that one unchanged: the
        // second and third entries both start from usual, while the last one stacks three changes.
        var usual = Offsets.Default;
        (int, int, int)[] columns =
            [usual, usual.WithPercentColumn, usual.WithLongPercentColumn, usual.WithSmallOffset.WithLargeValueColumn.WithLargerArrow];
        Assert.Equal([(404, 100, 60), (404, 75, 54), (700, 120, 60), (323, 115, 66)], columns);
    }

    [GeneratedRegex("<pos=[0-9]+>")]
    private static partial Regex Arrows();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tags();
}
