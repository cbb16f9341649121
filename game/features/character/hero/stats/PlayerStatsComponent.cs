/*
 * Shows the five attributes and, beneath them, the armour, for a player, the doll, a companion or
 * a pet. Each SetStats hands Show two functions, one for number and colour and one for the tooltip
 * lines, and Show fills the row of each attribute with them. The armour comes by a call of its
 * own, SetTotalArmor. The buy buttons have to be offered or hidden before SetStats, as StatsView
 * does, because a row measures the room for its number by whether button and price are shown.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The five attributes and the armour of a fighter.</summary>
internal sealed class PlayerStatsComponent : Component
{
    /// <summary>
    /// An index here is the value of an AttributeType: the constructor casts it to one, and the
    /// indexer goes back the same way. Another order would put signs beside the wrong names.
    /// </summary>
    private static readonly Sign[] Signs = [Sign.Strength, Sign.Dexterity, Sign.Intelligence, Sign.Constitution, Sign.Luck];

    private readonly StatRow[] _rows;
    private readonly StatRow _armor;

    /// <param name="buy">One more point of an attribute.</param>
    public PlayerStatsComponent(float width, float rowHeight, float armorHeight, Action<AttributeType> buy)
    {
        _rows =
        [
            .. Signs.Select((sign, i) =>
                new StatRow(sign, AttributeLocaHelper.GetAttributeTextID((AttributeType)i), width, rowHeight, () => buy((AttributeType)i)))
        ];
        // Armour has no buy action and stays out of _rows, so no AttributeType leads to it. With
        // rows of 78, the attributes end at 390, and there it begins.
        _armor = new(Sign.Armour, "armor", width, armorHeight);
        for (int i = 0; i < _rows.Length; i++) this.With(_rows[i].At(0, i * rowHeight));
        this.With(_armor.At(0, _rows.Length * rowHeight));
    }

    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    public IEnumerable<StatRow> Rows => [.. _rows, _armor];
    public StatRow this[AttributeType type] => _rows[(int)type];

    public void SetStats(Player player) => Show(
        type => (CalculatedStats.GetShownAttribute(player, type), PlayerViewExtensions.GetAttributeColor(player, type)),
        type => SetToolTip(player, type, AttributeSources.Of(player, player.Inventory, type)));

    /// <summary>
    /// Number and sources come from the doll, whereas the potion's end and the class for the
    /// explanation are the player's.
    /// </summary>
    public void SetStats(Doll doll, Player player) => Show(
        type => (CalculatedStats.GetShownAttributeDoll(doll, player, type), PlayerViewExtensions.GetAttributeColor(doll, player, type)),
        type => SetToolTip(player, type, doll.Attribute(player, type)));

    /// <summary>
    /// The last arm of the switch stands for luck, as Show asks for nothing beyond the five
    /// attributes.
    /// </summary>
    public void SetStats(Companion companion) => Show(
        type => (companion.Stats.GetTotalAttribute(type), companion.EquipmentBonus(type) > 0 ? Colors.EquipmentBoost : Colors.Default),
        type => type switch
        {
            AttributeType.Strength => CharacterLocaHelper.GetStrengthToolTipValues(companion),
            AttributeType.Dexterity => CharacterLocaHelper.GetDexterityToolTipValues(companion),
            AttributeType.Intelligence => CharacterLocaHelper.GetIntelligenceToolTipValues(companion),
            AttributeType.Constitution => CharacterLocaHelper.GetConstitutionToolTipValues(companion),
            _ => CharacterLocaHelper.GetLuckToolTipValues(companion)
        });

    /// <summary>
    /// The pairs are indexed by (int)type, so they must follow the order of AttributeType. Own
    /// strength of 100 with 20 from the pack shows as 120, and the colour depends on the 20 alone.
    /// </summary>
    public void SetStats(Pet pet)
    {
        (int Own, int OfPack)[] values =
        [
            (pet.Strength, pet.StrengthBonus), (pet.Dexterity, pet.DexterityBonus), (pet.Intelligence, pet.IntelligenceBonus),
            (pet.Constitution, pet.ConstitutionBonus), (pet.Luck, pet.LuckBonus)
        ];
        Show(
            type => (values[(int)type].Own + values[(int)type].OfPack, PetViewExtensions.GetAttributeColor(values[(int)type].OfPack)),
            type => type switch
            {
                AttributeType.Strength => PetsLocaHelper.GetStrengthToolTipValues(pet.Class, pet.Strength, pet.StrengthBonus),
                AttributeType.Dexterity => PetsLocaHelper.GetDexterityToolTipValues(pet.Class, pet.Dexterity, pet.DexterityBonus),
                AttributeType.Intelligence => PetsLocaHelper.GetIntelligenceToolTipValues(pet.Class, pet.Intelligence, pet.IntelligenceBonus),
                AttributeType.Constitution => PetsLocaHelper.GetConstitutionToolTipValues(pet.Constitution, pet.ConstitutionBonus),
                _ => PetsLocaHelper.GetLuckToolTipValues(pet.Luck, pet.LuckBonus)
            });
    }

    /// <summary>A berserker's armour counts twice on paper, and half in a fight.</summary>
    public void SetTotalArmor(Class character, long armor)
    {
        // An armour of 500 is shown as 1000 for a berserker. StatsView passes Class.None for
        // companions and pets, so theirs is not doubled.
        long shown = character == Class.Berserker ? 2 * armor : armor;
        _armor.Show(shown, shown.ToNumberString(), Colors.Default);
        // These two entries go straight to Explain; WithBasis would throw on them, as it reads a
        // third.
        _armor.Explain(() => [LocaProvider.Localize("armor"), LocaProvider.Localize("stats_armor")]);
    }

    private void Show(Func<AttributeType, (int, SKColorF)> getValue, Func<AttributeType, string[]> getSources)
    {
        for (var type = AttributeType.Strength; type <= AttributeType.Luck; type++)
        {
            // The loop has one variable for all its rounds, and the tooltip function may run after
            // the last. The copy in attribute keeps each row with its own; with type, all would
            // ask for the value after Luck.
            var ((value, color), attribute) = (getValue(type), type);
            this[type].Show(value, value.ToNumberString(), color);
            this[type].Explain(() => WithBasis(getSources(attribute)));
        }
    }

    /// <summary>
    /// Expects name, explanation and own value in this order, then any number of bonuses; fewer
    /// than three entries throw.
    /// </summary>
    private static string[] WithBasis(string[] values) =>
        [values[0], values[1], LocaProvider.Localize("attribute_basis", values[2]), .. values[3..]];

    /// <summary>Name, explanation, own value, and the bonuses of potion, equipment and pets.</summary>
    private static string[] SetToolTip(Player player, AttributeType type, AttributeSources sources)
    {
        string potion = "";
        // Both an amount and the potion itself are needed, since the end is read from the potion.
        if (sources.Potion > 0 && player.GetPotion(type) is { } drunk)
        {
            var end = player.Root.Server.ToWallClock(drunk.Time);
            potion = player is OwnPlayer
                ? LocaProvider.Localize("attribute_temporary_bonus", sources.Potion.ToNumberString(), TimeLocaHelper.LocalizeListsTime(end))
                : LocaProvider.Localize("attribute_temporary_bonus_without_duration", sources.Potion.ToNumberString());
        }
        string equipment = Bonus("attribute_bonus", sources.Equipment);
        // The class bonus shares the line block and colour of the equipment, and is left out when
        // the equipment gives nothing.
        if (equipment.Length > 0 && sources.Class > 0) equipment += "\n" + Bonus("attribute_battle_mage_bonus", sources.Class);
        string explanation = LocaProvider.Localize(CharacterLocaHelper.GetAttributeExplanationTextID(type, player.Character.Class));
        // In portrait, "a, b, c" becomes "a, <br>b, c", and StatRow turns the mark into a line
        // break. A text without a comma stays whole.
        if (ScreenManager.IsPortrait && type <= AttributeType.Dexterity && explanation.Split(", ", 2) is [var first, var rest])
            explanation = $"{first}, <br>{rest}";
        // Each bonus has the colour that it gives to the number.
        return
        [
            LocaProvider.Localize(AttributeLocaHelper.GetAttributeTextID(type)), explanation, sources.Basis.ToNumberString(),
            Painted(potion, Colors.GetTemporaryBoost((int)type)), Painted(equipment, Colors.EquipmentBoost),
            Bonus("attribute_pet_bonus", sources.Pets)
        ];
    }

    /// <summary>
    /// Colour marks would give an empty text a length, and StatRow.Explain would then keep it as a
    /// blank line.
    /// </summary>
    private static string Painted(string text, SKColorF color) => text.Length > 0 ? text.Colorize(color) : "";

    private static string Bonus(string textID, int bonus) => bonus < 1 ? "" : LocaProvider.Localize(textID, bonus.ToNumberString());
}
