/*
 * Fills six low rows with the numbers that follow from a fighter's attributes, class and gear, for
 * a player, a companion, a pet or the doll. Each public setter gathers the values of its fighter
 * and hands them to the same four private methods, which write a number into a row and give the
 * row its tooltip. Damage ranges and rune bonuses travel as functions, so they are worked out when
 * a tooltip's text is asked for. Three rows start without a name and get one by class in
 * ShowResults, so a setter has to run before the rows are read or compared.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What follows from the attributes: damage, life and what a fighter keeps off.</summary>
internal sealed class PlayerSecondaryStatsComponent : Component
{
    /// <summary>
    /// The order is a rule: GetRuneDamage yields its sums in it, and GetRuneDamageString reads them
    /// by position as fire, ice and lightning.
    /// </summary>
    private static readonly RuneAttributeType[] DamageRunes =
        [RuneAttributeType.DamageFire, RuneAttributeType.DamageIce, RuneAttributeType.DamageThunder];

    /// <summary>
    /// The first three fields name a place and not a fixed content: the one that belongs to the
    /// main attribute of the class shows damage instead.
    /// </summary>
    private readonly StatRow _defense, _evasion, _resistance, _life, _critical, _reduction;

    public PlayerSecondaryStatsComponent(float width)
    {
        (_defense, _evasion, _resistance) = (Add(Sign.Defend, ""), Add(Sign.Evasion, ""), Add(Sign.Resistance, ""));
        (_life, _critical, _reduction) = (Add(Sign.Life, "life"), Add(Sign.Critical, "crit_long"), Add(Sign.Armour, "damage_reduction"));

        // The calls run from left to right, so their order is the order of the rows from top to
        // bottom.
        StatRow Add(Sign sign, string textID)
        {
            // The children already there give the height: the first row stands at 0, the second at
            // 52, the sixth at 5 * 52 = 260. So the count has to be read before the row is added.
            var row = new StatRow(sign, textID, width, StatRow.Low).At(0, Node.Children.Count * StatRow.Low);
            this.With(row);
            return row;
        }
    }

    /// <summary>
    /// StatsView matches these rows with those of another fighter by TextID and then compares
    /// Number.
    /// </summary>
    public IEnumerable<StatRow> Rows => [_defense, _evasion, _resistance, _life, _critical, _reduction];

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    public void SetSecondaryStats(Player player)
    {
        var (stats, hero) = (player.Stats, player.Character);
        // The pair feeds both the damage in the row and the range in its tooltip, so the two speak
        // of the same second weapon.
        var (left, right) = GetSecondWeapon(hero.Class, hero.Level, player.Inventory);
        // One weapon of an assassin is as good as that of anybody else; his art is to have two.
        float factor = CharacterLocaHelper.GetDamageFactor(stats, hero.Class);
        ShowResults(hero.Class, Stats.Damage(hero.Class, stats, left, right), stats.TotalStrength, stats.TotalDexterity, stats.TotalIntelligence,
            attribute => PlayerViewExtensions.GetSecondaryAttributeColor(player, attribute),
            () => GetDamageRange(hero.Class, stats.DamageMin, stats.DamageMax, factor * Weight(hero.Class), stats.GuildPortalBonus, left, right),
            stats.GuildPortalBonus, () => GetRuneDamageBonus(player));
        // The player brings his life ready made, whereas companion and pet have theirs computed by
        // Stats.HitPoints.
        ShowLife(player.LifeBarValue, PlayerViewExtensions.GetSecondaryAttributeColor(player, AttributeType.Constitution), hero.Class,
            player.HealthPotionBoost, stats.PlayerPortalBonus, player.Inventory);
        ShowCritical(hero.Level, stats.TotalLuck, player, null);
        SetDamageReduction(player.DamageReduction, isSigned: false, hero.Class, () => GetRuneResistances(player));
    }

    public void SetSecondaryStats(Companion companion)
    {
        var (stats, calling) = (companion.Stats, companion.Class);
        // The companion profits from the potion of the own player. The one number goes into the
        // life and into its tooltip, so that both tell the same.
        int potion = Model.Players.Own.HealthPotionBoost;
        // No second weapon counts here, so its damage is 0 to 0 in the total and in the range.
        ShowResults(calling, Stats.Damage(calling, stats, 0, 0), stats.TotalStrength, stats.TotalDexterity,
            stats.TotalIntelligence, _ => Colors.Default,
            () => GetDamageRange(calling, stats.DamageMin, stats.DamageMax, CharacterLocaHelper.GetDamageFactor(stats, calling),
                stats.GuildPortalBonus, 0, 0), stats.GuildPortalBonus,
            () => GetRuneDamageBonus(companion));
        // ShowLife looks up the same rune bonus again for the tooltip, so another rune type would
        // have to be set in both places.
        ShowLife(Stats.HitPoints(companion.Level, calling, stats.TotalConstitution, stats.PlayerPortalBonus, potion,
            CalculatedStats.GetRuneBonus(companion.Inventory, RuneAttributeType.AdventureHealthBonus), isCompanion: true), Colors.Default, calling,
            potion, stats.PlayerPortalBonus, companion.Inventory);
        ShowCritical(companion.Level, stats.TotalLuck, null, companion);
        SetDamageReduction(companion.DamageReduction, isSigned: true, calling, () => GetRuneResistances(companion.Inventory));
    }

    /// <summary>A pet drinks nothing and wears nothing.</summary>
    public void SetSecondaryStats(Pet pet)
    {
        // ShowLife asks an inventory for its rune bonus, so the pet gets a new one with nothing
        // put into it.
        var (calling, nothing) = (pet.Class, new Inventory(Model));
        ShowResults(calling, Stats.Damage(calling, pet, 0, 0), pet.TotalStrength, pet.TotalDexterity, pet.TotalIntelligence, _ => Colors.Default,
            () => GetDamageRange(calling, pet.DamageMin, pet.DamageMax, CharacterLocaHelper.GetDamageFactor(pet, calling), 0, 0, 0), 0, () => "");
        ShowLife(Stats.HitPoints(pet.Level, calling, pet.TotalConstitution, 0, 0, 0, isCompanion: false), Colors.Default, calling, 0, 0, nothing);
        // With neither player nor companion given, ShowCritical takes the fighter for a pet.
        ShowCritical(pet.Level, pet.TotalLuck, null, null);
        SetDamageReduction(pet.DamageReduction, isSigned: true, calling, () => "");
    }

    /// <summary>
    /// The doll lends its items and attribute totals, while class, level, potion and portal bonuses
    /// remain those of the player.
    /// </summary>
    public void SetDollSecondaryStats(Doll doll, Player player)
    {
        var (stats, hero) = (player.Stats, player.Character);
        var (left, right) = GetSecondWeapon(hero.Class, hero.Level, doll.Inventory);
        int main = doll.TotalAttributeValue(player, hero.MainAttribute);
        // The factor of the range is built on the spot: a main attribute of 255 gives 255 / 10f +
        // 1 = 26.5, times the weapon factor of the class. The f matters, as whole numbers would
        // divide to 25.
        ShowResults(hero.Class, Stats.DollDamage(hero.Class, doll.GetWeaponDamageMin, doll.GetWeaponDamageMax, main,
            stats.GuildPortalBonus, left, right),
            Total(AttributeType.Strength), Total(AttributeType.Dexterity),
            Total(AttributeType.Intelligence), attribute => PlayerViewExtensions.GetSecondaryAttributeColor(player, attribute),
            () => GetDamageRange(hero.Class, doll.GetWeaponDamageMin, doll.GetWeaponDamageMax,
                (main / 10f + 1) * Stats.GetWeaponDamageFactor(hero.Class), stats.GuildPortalBonus, left, right),
            stats.GuildPortalBonus, () => GetDollRuneDamageBonus(doll));
        ShowLife(doll.LifeBarValue(player), PlayerViewExtensions.GetSecondaryAttributeColor(player, AttributeType.Constitution), hero.Class,
            player.HealthPotionBoost, stats.PlayerPortalBonus, doll.Inventory);
        ShowCritical(hero.Level, Total(AttributeType.Luck), player, null);
        // Worked out from the doll's armour with the level and class of the hero, where the other
        // setters read a ready number.
        SetDamageReduction(CalculatedStats.GetDamageReduction(doll.GetArmorValue, hero.Level, hero.Class), isSigned: false, hero.Class,
            () => GetRuneResistances(doll.Inventory));

        int Total(AttributeType type) => doll.TotalAttributeValue(player, type);
    }

    /// <summary>Half of an attribute keeps off those who fight with it; in the place of the own one stands the damage.</summary>
    private void ShowResults(Class calling, long damage, int strength, int dexterity, int intelligence, Func<AttributeType, SKColorF> getColor,
        Func<string> getRange, int portalBonus, Func<string> getRunes)
    {
        Show(_defense, AttributeType.Strength, CharacterLocaHelper.GetDefenseTextID(calling), Sign.Defend, Stats.Defense(strength),
            () => CharacterLocaHelper.GetDefenseToolTipValues(calling, getRange(), portalBonus, getRunes()));
        Show(_evasion, AttributeType.Dexterity, CharacterLocaHelper.GetEvasionTextID(calling), Sign.Evasion, Stats.Evasion(dexterity),
            () => CharacterLocaHelper.GetEvasionToolTipValues(calling, getRange(), portalBonus, getRunes()));
        Show(_resistance, AttributeType.Intelligence, CharacterLocaHelper.GetResistanceTextID(calling), Sign.Resistance,
            Stats.Resistance(intelligence),
            () => CharacterLocaHelper.GetResistanceToolTipValues(calling, getRange(), portalBonus, getRunes()));

        void Show(StatRow row, AttributeType type, string textID, Sign sign, long value, Func<string[]> explain)
        {
            // For a class that fights with intelligence, the resistance row takes the sign, colour
            // and number of the damage, and the other two keep defence and evasion. StatsView
            // compares rows of equal TextID, so the text has to tell the two uses apart.
            bool isDamage = Character.GetMainAttribute(calling) == type;
            (row.TextID, row.Sign) = (textID, isDamage ? Sign.Damage : sign);
            // Number keeps the bare damage for comparing; the "~ " goes into the shown text alone.
            if (isDamage) row.Show(damage, "~ " + damage.ToNumberString(), getColor(type));
            else row.Show(value, value.ToNumberString(), getColor(type));
            row.Explain(explain);
        }
    }

    private void ShowLife(long life, SKColorF color, Class calling, int potion, int portal, Inventory worn)
    {
        _life.Show(life, life.ToNumberString(), color);
        _life.Explain(() => CharacterLocaHelper.GetHitPointsToolTipValues(calling, potion, portal,
            CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureHealthBonus)));
    }

    /// <summary>
    /// The chance follows from level and luck; player and companion serve the tooltip alone. The
    /// doll passes the player, with its own luck already counted.
    /// </summary>
    private void ShowCritical(long level, long luck, Player? player, Companion? companion)
    {
        var chance = Stats.CriticalHit(level, luck);
        _critical.Show(chance, chance.ToNumberString(makeLong: false) + "%", Colors.Default);
        _critical.Explain(() =>
            CharacterLocaHelper.GetCriticalHitToolTipValues(Model, player, companion, isPet: player == null && companion == null));
    }

    private void SetDamageReduction(int percent, bool isSigned, Class calling, Func<string> getRunes)
    {
        _reduction.Show(percent, percent.ToPercentString(isSigned), Colors.Default);
        // The first entry is the title. StatRow.Explain drops empty lines, so a missing
        // berserker's warning, or a pet's lack of runes, leaves no gap.
        _reduction.Explain(() =>
        [
            LocaProvider.Localize("damage_reduction"),
            LocaProvider.Localize("dmg_reduct_expl", CharacterLocaHelper.GetDamageReductionCalculation(calling), "",
                CharacterLocaHelper.GetMaxDamageReduction(CalculatedStats.GetDamageReductionMax(calling))),
            calling == Class.Berserker ? LocaProvider.Localize("berserker_armor_info").MakeRed() : "",
            getRunes()
        ]);
    }

    /// <summary>
    /// The own player carries a sum for each element; for anyone else the sums are taken from the
    /// inventory.
    /// </summary>
    private static string GetRuneResistances(Player player) => player is not OwnPlayer ? GetRuneResistances(player.Inventory)
        : CharacterLocaHelper.SetDamageReductionTooltip((int)player.RuneFireDamageReductionBonus, (int)player.RuneIceDamageReductionBonus,
            (int)player.RuneLightningDamageReductionBonus, (int)player.RuneAllDamageReductionBonus);

    /// <summary>
    /// Companion and doll come here directly, so that their own runes count and not those of the
    /// player.
    /// </summary>
    private static string GetRuneResistances(Inventory worn)
    {
        return CharacterLocaHelper.SetDamageReductionTooltip(Rune(RuneAttributeType.ResistanceFire), Rune(RuneAttributeType.ResistanceIce),
            Rune(RuneAttributeType.ResistanceThunder), Rune(RuneAttributeType.ResistanceAll));

        int Rune(RuneAttributeType type) => CalculatedStats.GetRuneBonus(worn, type);
    }

    /// <summary>An assassin without a second weapon strikes with his fist.</summary>
    private static (int Min, int Max) GetSecondWeapon(Class calling, int level, Inventory worn) =>
        calling == Class.Assassin && !worn.HasSecondWeapon ? CalculatedStats.GetUnarmedDamage(calling, isSecondaryDamage: true, level)
        : (worn.SecondWeaponMinDamage, worn.SecondWeaponMaxDamage);

    /// <summary>
    /// Completes the factor of a player's damage range. For an assassin or a druid the factor from
    /// GetDamageFactor stands alone; for other classes it is multiplied by the weapon factor.
    /// </summary>
    private static float Weight(Class calling) => calling is Class.Assassin or Class.Druid ? 1 : Stats.GetWeaponDamageFactor(calling);

    /// <summary>
    /// The four numbers run through the same factor and portal bonus and reach the text as least,
    /// most, second least and second most. Callers without a second weapon pass zeros, which keeps
    /// the places filled.
    /// </summary>
    private static string GetDamageRange(Class calling, int min, int max, float factor, int portalBonus, int secondMin, int secondMax) =>
        LocaProvider.Localize(
        calling == Class.Assassin ? "damage_range_assassin" : "damage_range",
        [.. new[] { min, max, secondMin, secondMax }.Select(damage =>
            CharacterLocaHelper.CalculateDamageValue(damage, factor, portalBonus).ToNumberString())]);

    /// <summary>Only the own hero's runes are known in their sums.</summary>
    private static string GetRuneDamageBonus(Player player)
    {
        // For other players the tooltip gets an empty string, not a sum over their items.
        if (player is not OwnPlayer) return "";
        long[] main = [player.RuneFireDamageBonus, player.RuneIceDamageBonus, player.RuneLightningDamageBonus];
        return player.Character.Class != Class.Assassin ? GetRuneDamageString(main)
            : InBothHands(main, [player.RuneFireDamageBonusSecondary, player.RuneIceDamageBonusSecondary, player.RuneLightningDamageBonusSecondary]);
    }

    /// <summary>
    /// The cap holds for each element by itself. Were it 60, fire runes of 40 and 35 would give 60
    /// and not 75, and ice of 20 would stay 20.
    /// </summary>
    private static string GetRuneDamageBonus(Companion companion) =>
        GetRuneDamageString(GetRuneDamage(companion.Inventory.ItemsEquipped, ElementRunes.Most));

    /// <summary>
    /// The first weapon is picked by its index, and int.MaxValue is as good as no cap for it, while
    /// the second sum is held to ElementRunes.Most.
    /// </summary>
    private static string GetDollRuneDamageBonus(Doll doll) => InBothHands(
        GetRuneDamage(doll.Inventory.ItemsEquipped.Skip(Inventory.WeaponIndex).Take(1), int.MaxValue),
        GetRuneDamage(doll.Inventory.ItemsEquipped.Skip(Inventory.SecondWeaponIndex), ElementRunes.Most));

    /// <summary>Fire, ice and lightning.</summary>
    private static long[] GetRuneDamage(IEnumerable<Item> items, int most) =>
    [
        .. DamageRunes.Select(rune =>
            Math.Min(most, items.Sum(item => Array.IndexOf(item.AttributeTypes, (int)rune) is >= 0 and var at ? item.AttributeValues[at] : 0)))
    ];

    /// <summary>
    /// A hand without runes comes back empty, label included, and Trim removes the line break left
    /// beside it.
    /// </summary>
    private static string InBothHands(long[] left, long[] right) => (
        GetRuneDamageString(left, LocaProvider.Localize("damage_left") + "<pos=240>") + "\n"
        + GetRuneDamageString(right, LocaProvider.Localize("damage_right") + "<pos=240>")).Trim();

    /// <summary>
    /// The prefix is joined on when there are runes to tell of, so no label stands alone. TrimEnd
    /// comes before the colour, so that no trailing break ends up inside the marks.
    /// </summary>
    private static string GetRuneDamageString(long[] elements, string prefix = "") =>
        CharacterLocaHelper.GetRuneDamageBonus((int)elements[0], (int)elements[1], (int)elements[2]) is { Length: > 0 } runes
            ? prefix + runes.TrimEnd().MakeGreen()
            : "";
}
