/*
 * Checks the values behind the character screen's tooltips: attributes, rune protection, damage
 * and the rune counts of idle game achievements. The helpers return arrays whose positions matter,
 * since each entry fills a fixed place in a tooltip. Texts that the constructor does not define
 * come back as their ID in brackets, which is why many expected values look like "[attribute_1]".
 */
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.Tests.Model;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class CharacterTextTests : IDisposable
{
    private readonly TestWorld _world = new();

    public CharacterTextTests() => _ = new TestTexts(
        ("attribute_line_rune_36", "<sprite=\"symbol_rune\" index=0> %1%"), ("attribute_bonus", "worn %1"), ("attribute_pet_bonus", "pets %1"),
        ("damage_portal_bonus", "portal %1"), ("armor", "armour"), ("enchantment_critical_damage_bonus", "edge %1"));

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Compares the first and third values. Where the attribute deals damage, the portal and rune
    /// bonuses are joined by a line break; for the Warrior that place stays empty.
    /// </summary>
    [Theory]
    [InlineData(Class.Warrior, "[attribute_result_2]", "")]       // he dodges with it
    [InlineData(Class.Scout, "10-20", "portal 5<br>rune")]
    public void An_attribute_means_damage_or_protection(Class character, string first, string bonus)
    {
        string[] values = CharacterLocaHelper.GetEvasionToolTipValues(character, "10-20", 5, "rune");
        Assert.Equal((first, bonus), (values[0], values[2]));
    }

    [Fact]
    public void A_companion_owes_his_strength_to_many()
    {
        var own = _world.Model.Players.Own;
        own.ID = 12;
        // Stored under the own player's ID 12, because a companion takes the pet bonus from his
        // owner.
        _world.Model.Pets.AddPets(12, new PetsData(_world.Model) { Bonus = [0, 0, 0, 0, 10] });
        var companion = new Companion(_world.Model) { Class = Class.Warrior, Stats = { Strength = 100 } };
        companion.Inventory.ItemsEquipped = Items.Worn((0, Items.Of(ItemType.Helmet, attributes: (1, 200))));
        // The pet bonus applies to base and worn strength together: 10% of 100 + 200 is 30.
        Assert.Equal(["[attribute_1]", "[attribute_explanation_1_own]", "100", "", "worn 200", "pets 30"],
            CharacterLocaHelper.GetStrengthToolTipValues(companion));
        // Dexterity is not a Warrior's main attribute, so the explanation ends in "other" instead
        // of "own".
        Assert.Equal("[attribute_explanation_2_other]", CharacterLocaHelper.GetDexterityToolTipValues(companion)[1]);
    }

    [Fact]
    public void Runes_keep_off_three_quarters_at_most()
    {
        Assert.Equal("<sprite=\"symbol_rune36\" index=0> 70%", CharacterLocaHelper.GetRuneDamageReductionBonus(70, 0, 0, 0));
        // 70 from one rune and 10 from the last argument would make 80, but the sum stops at 75.
        // The sprite's name also gains the 36 that the plain text lacks.
        Assert.StartsWith("<sprite=\"symbol_rune36\" index=0> 75%", CharacterLocaHelper.GetRuneDamageReductionBonus(70, 0, 0, 10),
            StringComparison.Ordinal);
        Assert.Equal("", CharacterLocaHelper.SetDamageReductionTooltip(0, 0, 0, 0));
    }

    [Fact]
    public void Damage_grows_with_the_main_attribute()
    {
        var stats = new Stats(_world.Model, StatsType.Player) { Intelligence = 500, IntelligenceBonus = 100 };
        // A tenth of the whole attribute plus one: (500 + 100) / 10 + 1 = 61. Without a class
        // there is no main attribute and the factor is 0.
        Assert.Equal(61, CharacterLocaHelper.GetDamageFactor(stats, Class.Mage));
        Assert.Equal(0, CharacterLocaHelper.GetDamageFactor(stats, Class.None));
        // 100 × 61 = 6,100, and the last argument adds 10%, which makes 6,710.
        Assert.Equal(6710, CharacterLocaHelper.CalculateDamageValue(100, 61, 10));
        Assert.StartsWith("armour<color=", CharacterLocaHelper.GetDamageReductionCalculation(Class.Berserker), StringComparison.Ordinal);
    }

    /// <summary>
    /// An achievement that does not count runes has no values at all, so null is expected rather
    /// than an empty array.
    /// </summary>
    [Theory]
    [InlineData(AchievementType.IDLERUNES1, "1 Million")]
    [InlineData(AchievementType.IDLECOMPLETED, "10 Novemquadragintillion")]
    [InlineData(AchievementType.NORDICSHADOW, null)]
    public void Achievements_of_the_idle_game_count_runes(AchievementType type, string? runes) =>
        Assert.Equal(runes == null ? null : [$"{runes}<sprite=\"symbol_rune\" index=0>"], AchievementLocaHelper.GetAchievementValues(type));
}
