/*
 * Shows six rows of values that follow from the attributes of a player, companion, pet or doll.
 * The four public methods gather the numbers from their kind of fighter and all pass them to the
 * same four private ones, ShowResults, ShowLife, ShowCritical and ShowReduction, which fill the
 * rows. The values are worked out at once, while the tooltips are handed over as functions that do
 * their sums when called. Since the rows are shared, each public method must set all six or values
 * of the last fighter would remain.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What follows from the attributes: damage, life and what a fighter keeps off.</summary>
internal sealed class PlayerSecondaryStatsComponent : Component
{
    /// <summary>
    /// Limit for the sum of one kind of rune within one line of the tooltip; an assassin has a line
    /// for each hand, so it holds for each hand by itself.
    /// </summary>
    private const int MostRuneDamage = 75;

    private readonly StatRow _defense = new(Sign.Defend, ""), _evasion = new(Sign.Evasion, ""), _resistance = new(Sign.Resistance, ""),
        _life = new(Sign.Life, "life"), _critical = new(Sign.Critical, "crit_long"), _reduction = new(Sign.Armour, "damage_reduction");

    public PlayerSecondaryStatsComponent()
    {
        StatRow[] rows = [_defense, _evasion, _resistance, _life, _critical, _reduction];
        for (int i = 0; i < rows.Length; i++) this.With(rows[i].At(0, i * StatRow.Height));
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    public void SetSecondaryStats(Player player)
    {
        var (stats, hero) = (player.Stats, player.Character);
        // Has an effect only for an assassin without a second weapon, who gets the values of his
        // fist; otherwise these are the values of the item.
        var (left, right) = GetSecondWeapon(hero.Class, hero.Level, player.Inventory);
        // One weapon of an assassin is as good as that of anybody else; his art is to have two.
        float factor = CharacterLocaHelper.GetDamageFactor(stats, hero.Class);
        // The damage is computed now, but the range in its tooltip only when asked for. The runes
        // are named for the own player alone; for others that part of the tooltip is empty.
        ShowResults(hero.Class, Stats.Damage(hero.Class, stats, left, right), stats.TotalStrength, stats.TotalDexterity, stats.TotalIntelligence,
            attribute => PlayerViewExtensions.GetSecondaryAttributeColor(player, attribute),
            () => GetDamageRange(hero.Class, stats.DamageMin, stats.DamageMax, factor * Weight(hero.Class), stats.GuildPortalBonus, left, right),
            stats.GuildPortalBonus,
            () => player is OwnPlayer ? GetRuneDamage(player.Inventory, hero.Class) : "");
        ShowLife(player.LifeBarValue, PlayerViewExtensions.GetSecondaryAttributeColor(player, AttributeType.Constitution), hero.Class,
            player.HealthPotionBoost,
            stats.PlayerPortalBonus, player.Inventory);
        ShowCritical(hero.Level, stats.TotalLuck, player, null);
        ShowReduction(player.DamageReduction, hero.Class, player.Inventory);
    }

    public void SetSecondaryStats(Companion companion)
    {
        var (stats, calling) = (companion.Stats, companion.Class);
        // Companions have no potion of their own, so the life potion of the own player counts for
        // them.
        int potion = Model.Players.Own.HealthPotionBoost;
        // The second weapon is 0 and 0 for each companion, and the colors are the default ones, as
        // no attribute of theirs is marked here.
        ShowResults(calling, Stats.Damage(calling, stats, 0, 0), stats.TotalStrength, stats.TotalDexterity,
            stats.TotalIntelligence, _ => Colors.Default,
            () => GetDamageRange(calling, stats.DamageMin, stats.DamageMax, CharacterLocaHelper.GetDamageFactor(stats, calling),
                stats.GuildPortalBonus, 0, 0), stats.GuildPortalBonus,
            () => GetRuneDamage(companion.Inventory, calling));
        // The life is calculated here from level, constitution, portal, potion and runes, where a
        // player brings a finished LifeBarValue.
        ShowLife(Stats.HitPoints(companion.Level, calling, stats.TotalConstitution, stats.PlayerPortalBonus, potion,
            CalculatedStats.GetRuneBonus(companion.Inventory, RuneAttributeType.AdventureHealthBonus), isCompanion: true), Colors.Default, calling,
            potion, stats.PlayerPortalBonus, companion.Inventory);
        ShowCritical(companion.Level, stats.TotalLuck, null, companion);
        ShowReduction(companion.DamageReduction, calling, companion.Inventory);
    }

    /// <summary>A pet drinks nothing and wears nothing.</summary>
    public void SetSecondaryStats(Pet pet)
    {
        // The new inventory stands in for worn things, so the shared methods can ask it for runes
        // without a special case for pets.
        var (calling, nothing) = (pet.Class, new Inventory(Model));
        ShowResults(calling, Stats.Damage(calling, pet, 0, 0), pet.TotalStrength, pet.TotalDexterity, pet.TotalIntelligence, _ => Colors.Default,
            () => GetDamageRange(calling, pet.DamageMin, pet.DamageMax, CharacterLocaHelper.GetDamageFactor(pet, calling), 0, 0, 0), 0, () => "");
        // Not counted as a companion, and portal, potion and runes are all 0, which leaves level,
        // class and constitution.
        ShowLife(Stats.HitPoints(pet.Level, calling, pet.TotalConstitution, 0, 0, 0, isCompanion: false), Colors.Default, calling, 0, 0, nothing);
        ShowCritical(pet.Level, pet.TotalLuck, null, null);
        ShowReduction(pet.DamageReduction, calling, nothing);
    }

    /// <summary>
    /// The doll lends its things and the player his class, level and potion. Attributes come from
    /// both, which is why they are asked of the doll with the player as argument.
    /// </summary>
    public void SetDollSecondaryStats(Doll doll, Player player)
    {
        var (stats, hero) = (player.Stats, player.Character);
        var (left, right) = GetSecondWeapon(hero.Class, hero.Level, doll.Inventory);
        // The damage grows with the main attribute of the player's class. In the range below a
        // value of 500 gives 500 / 10 + 1 = 51, times the weapon factor of the class.
        int main = doll.TotalAttributeValue(player, hero.MainAttribute);
        ShowResults(hero.Class, Stats.DollDamage(hero.Class, doll.GetWeaponDamageMin, doll.GetWeaponDamageMax, main,
            stats.GuildPortalBonus, left, right),
            Total(AttributeType.Strength), Total(AttributeType.Dexterity),
            Total(AttributeType.Intelligence), attribute => PlayerViewExtensions.GetSecondaryAttributeColor(player, attribute),
            () => GetDamageRange(hero.Class, doll.GetWeaponDamageMin, doll.GetWeaponDamageMax,
                (main / 10f + 1) * Stats.GetWeaponDamageFactor(hero.Class), stats.GuildPortalBonus, left, right),
            stats.GuildPortalBonus, () => GetRuneDamage(doll.Inventory, hero.Class));
        ShowLife(doll.LifeBarValue(player), PlayerViewExtensions.GetSecondaryAttributeColor(player, AttributeType.Constitution), hero.Class,
            player.HealthPotionBoost, stats.PlayerPortalBonus,
            doll.Inventory);
        ShowCritical(hero.Level, Total(AttributeType.Luck), player, null);
        // Calculated from the doll's own armor; the player's DamageReduction would tell what the
        // player himself wears.
        ShowReduction(CalculatedStats.GetDamageReduction(doll.GetArmorValue, hero.Level, hero.Class), hero.Class, doll.Inventory);

        int Total(AttributeType type) => doll.TotalAttributeValue(player, type);
    }

    /// <summary>Half of an attribute keeps off those who fight with it; in the place of the own one stands the damage.</summary>
    private void ShowResults(Class calling, long damage, int strength, int dexterity, int intelligence, Func<AttributeType, SKColorF> getColor,
        Func<string> getRange, int portalBonus, Func<string> getRunes)
    {
        // The three rows are alike. Each belongs to one attribute, and the one that is the main
        // attribute of the class is turned into the damage row by Show.
        Show(_defense, AttributeType.Strength, CharacterLocaHelper.GetDefenseTextID(calling), Sign.Defend, Stats.Defense(strength),
            () => CharacterLocaHelper.GetDefenseToolTipValues(calling, getRange(), portalBonus, getRunes()));
        Show(_evasion, AttributeType.Dexterity, CharacterLocaHelper.GetEvasionTextID(calling), Sign.Evasion, Stats.Evasion(dexterity),
            () => CharacterLocaHelper.GetEvasionToolTipValues(calling, getRange(), portalBonus, getRunes()));
        Show(_resistance, AttributeType.Intelligence, CharacterLocaHelper.GetResistanceTextID(calling), Sign.Resistance,
            Stats.Resistance(intelligence),
            () => CharacterLocaHelper.GetResistanceToolTipValues(calling, getRange(), portalBonus, getRunes()));

        void Show(StatRow row, AttributeType type, string textID, Sign sign, long value, Func<string[]> explain)
        {
            // With dexterity as the main attribute the second row carries the damage sign and "~ "
            // before the average damage, while the first and third show what is kept off.
            bool isDamage = Character.GetMainAttribute(calling) == type;
            (row.TextID, row.Sign) = (textID, isDamage ? Sign.Damage : sign);
            // The color follows the attribute even in the damage row, as the damage rests on it.
            row.Show(isDamage ? "~ " + damage.ToNumberString() : value.ToNumberString(), getColor(type));
            row.Explain(explain);
        }
    }

    private void ShowLife(long life, SKColorF color, Class calling, int potion, int portal, Inventory worn)
    {
        _life.Show(life.ToNumberString(), color);
        // The runes are looked up when the tooltip is made; potion and portal are the values from
        // the time of the call.
        _life.Explain(() => CharacterLocaHelper.GetHitPointsToolTipValues(calling, potion, portal,
            CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureHealthBonus)));
    }

    /// <summary>
    /// Takes at most one of player and companion. Both null means a pet, which is how the tooltip
    /// tells the three apart.
    /// </summary>
    private void ShowCritical(long level, long luck, Player? player, Companion? companion)
    {
        _critical.Show(Stats.CriticalHit(level, luck).ToNumberString(makeLong: false) + "%", Colors.Default);
        _critical.Explain(() =>
            CharacterLocaHelper.GetCriticalHitToolTipValues(Model, player, companion, isPet: player == null && companion == null));
    }

    private void ShowReduction(int percent, Class calling, Inventory worn)
    {
        _reduction.Show(percent.ToPercentString(), Colors.Default);
        // The list has four entries for each class: title, explanation, a red note for berserkers
        // and the rune bonus in green. An entry that doesn't apply is an empty string, so the
        // others keep their places.
        _reduction.Explain(() =>
        [
            LocaProvider.Localize("damage_reduction"),
            LocaProvider.Localize("dmg_reduct_expl", CharacterLocaHelper.GetDamageReductionCalculation(calling), "",
                CharacterLocaHelper.GetMaxDamageReduction(CalculatedStats.GetDamageReductionMax(calling))),
            calling == Class.Berserker ? LocaProvider.Localize("berserker_armor_info").MakeRed() : "",
            CharacterLocaHelper.GetRuneDamageReductionBonus(Rune(RuneAttributeType.ResistanceFire), Rune(RuneAttributeType.ResistanceIce),
                Rune(RuneAttributeType.ResistanceThunder), Rune(RuneAttributeType.ResistanceAll)).MakeGreen()
        ]);

        int Rune(RuneAttributeType type) => CalculatedStats.GetRuneBonus(worn, type);
    }

    /// <summary>An assassin without a second weapon strikes with his fist.</summary>
    private static (int Min, int Max) GetSecondWeapon(Class calling, int level, Inventory worn) =>
        calling == Class.Assassin && !worn.HasSecondWeapon ? CalculatedStats.GetUnarmedDamage(calling, isSecondaryDamage: true, level)
        : (worn.SecondWeaponMinDamage, worn.SecondWeaponMaxDamage);

    /// <summary>
    /// Assassins and druids keep the plain damage factor; for the other classes it is multiplied by
    /// the factor of their weapon.
    /// </summary>
    private static float Weight(Class calling) => calling is Class.Assassin or Class.Druid ? 1 : Stats.GetWeaponDamageFactor(calling);

    /// <summary>
    /// Gives the text its four numbers in a fixed order: lowest and highest of the first weapon,
    /// then of the second. The second pair is passed to both texts, each number with factor and
    /// portal bonus applied.
    /// </summary>
    private static string GetDamageRange(Class calling, int min, int max, float factor, int portalBonus, int secondMin, int secondMax) =>
        LocaProvider.Localize(
        calling == Class.Assassin ? "damage_range_assassin" : "damage_range",
        [.. new[] { min, max, secondMin, secondMax }.Select(damage =>
            CharacterLocaHelper.CalculateDamageValue(damage, factor, portalBonus).ToNumberString())]);

    private static string GetRuneDamage(Inventory worn, Class calling)
    {
        // Without two weapons to tell apart, the runes of all worn things are added up and no hand
        // is named.
        if (calling != Class.Assassin) return Of([.. worn.ItemsEquipped], "");
        string left = Of([.. worn.ItemsEquipped.Skip(Inventory.WeaponIndex).Take(1)], LocaProvider.Localize("damage_left"));
        // The second weapon has the last place, so skipping up to it leaves that one alone. For
        // the first weapon Take(1) is needed to cut it off.
        string right = Of([.. worn.ItemsEquipped.Skip(Inventory.SecondWeaponIndex)], LocaProvider.Localize("damage_right"));
        // The line break stands only between two filled parts, so a single hand with runes makes a
        // single line.
        return left + (left.Length > 0 && right.Length > 0 ? "\n" : "") + right;

        static string Of(Item[] items, string hand)
        {
            string runes = CharacterLocaHelper.GetRuneDamageBonus(Sum(RuneAttributeType.DamageFire), Sum(RuneAttributeType.DamageIce),
                Sum(RuneAttributeType.DamageThunder));
            // No runes means no line at all, not even the name of the hand. The position tag lines
            // up the values of both hands.
            return runes.Length == 0 ? "" : hand + (hand.Length > 0 ? "<pos=240>" : "") + runes.MakeGreen();

            // Types and values lie in two arrays with matching indices, so the place of the type
            // finds its value, and a thing without it adds 0. Two things with 50 and 40 make 90,
            // which is cut to 75.
            int Sum(RuneAttributeType rune) => Math.Min(MostRuneDamage, items.Sum(item =>
                Array.IndexOf(item.AttributeTypes, (int)rune) is >= 0 and var at ? item.AttributeValues[at] : 0));
        }
    }
}
