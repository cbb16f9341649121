/*
 * Builds the rich text that says what an item does: its main number, attributes, potion effects,
 * enchantment, socket and hints. GetAttributeLines leads: it makes one ItemAttributeValues and one
 * ItemComparison, passes them to the helpers that write the main line and the attributes, and adds
 * the pieces in the order in which they are read. Its last step swaps the column tag of the texts
 * for one that tells where the numbers end. Rune lines are a separate call, which GetLocalizedName
 * puts behind these. The price lines share NumbersEnd and ColumnEnd, so both blocks keep one
 * column.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

public static partial class ItemLocaHelper
{
    private const string SmallBreak = "<size=10> </size>\n";
    /// <summary>
    /// Item.Socket is 0 without a socket and 1 for an open one. Other values stand for the gem in
    /// it, and their last digit chooses the colour.
    /// </summary>
    private const int EmptySocket = 1;
    /// <summary>
    /// From this maximum on the weapon line is set smaller, but only with a comparison behind it:
    /// 999 keeps its size, 1000 beside a worn weapon shrinks to 75%.
    /// </summary>
    private const int LongestDamage = 1000;
    private const int NumbersEnd = 400, NumbersEndUpright = 440;
    // Where the texts themselves put their second column.
    private const int UsualColumn = 280;
    /// <summary>
    /// Starts of the first comparison column on the wide screen; the upright ones are calculated
    /// from them.
    /// </summary>
    private const int CompareDefaultOffset = 425, CompareWeaponOffset = 475, CompareGemOffset = 525, CompareMaxOffset = 535;
    /// <summary>
    /// The upright width is already scaled: 125 * 1.65 = 206.25, rounded up to 207. It does not
    /// follow UprightFactor by itself, so change them together.
    /// </summary>
    private const int ColumnWidth = 125, ColumnWidthUpright = 207;
    private const float UprightFactor = 1.65f;

    /// <summary>All that an item does, line by line; on request beside what is worn in its place.</summary>
    /// <param name="equippedClass">Of the wearer, when the item is shown on somebody.</param>
    /// <param name="compareWithOverride">Instead of what whoever is shown wears.</param>
    /// <param name="companion">Whose equipment is shown; none for the hero.</param>
    public static string GetAttributeLines(Item item, GameModel model, Class equippedClass, bool compare, Item? compareWithOverride = null,
        CompanionType companion = CompanionType.None)
    {
        var values = new ItemAttributeValues(item, equippedClass, model);
        bool compares = compare && model.Settings.CompareItems && item.Type.IsEquippable();
        // Without comparing, the list is empty, yet the ItemComparison is still made, so the
        // helpers can ask it without a null check. An override counts only if compare, the
        // player's setting and the item's type all allow a comparison.
        var worn = !compares ? [] : compareWithOverride != null ? [compareWithOverride] : ItemCompareHelper.GetCompareItems(item, model, companion);
        var comparison = new ItemComparison(item, worn, equippedClass, model);

        var text = new StringFast(256);
        var viewer = ItemCompareHelper.GetDisplayedClass(model, companion);
        // The viewer comes from the model and the companion, not from equippedClass, which can be
        // None, as in the call from GetLocalizedName.
        if (item.Type.IsClassSpecific() && !item.IsEquippableByClass(viewer) && item.Class != viewer)
            text.Append(GetClassHint(item)).Append(SmallBreak);
        if (item.Enchanted) text.Append(GetEnchantmentLines(item));
        text.Append(comparison.Heading).Append(GetMainLine(item, values, comparison));
        // A potion keeps effect codes in AttributeTypes, and these have texts of their own, so it
        // must not take the path of the attributes.
        if (item.Type == ItemType.Potion) AppendPotion(text, item);
        else AppendAttributes(text, item, values, comparison, equippedClass, model);
        if (item.UpgradeLevel >= 1) text.Append(LocaProvider.Localize("item_upgraded_hint", item.UpgradeLevel.ToNumberString()));
        text.Append(GetSocketLines(item, equippedClass, model)).Append(GetHint(item, model));
        // This has to come last, because the pieces bring the old tag with them from their texts.
        // If Column does not give exactly the tag that the texts contain, nothing is replaced and
        // the numbers keep their old place.
        return text.Replace(Column(UsualColumn), ColumnEnd(ScreenManager.IsPortrait ? NumbersEndUpright : NumbersEnd)).ToString();
    }

    /// <summary>What the runes on it do.</summary>
    public static string GetRuneLines(Item item)
    {
        if (!item.HasRune) return "";
        var text = new StringFast();
        for (int i = 0; i < item.AttributeTypes.Length; i++)
        {
            // AttributeTypes and AttributeValues run in parallel, so the strength of a rune stands
            // at the index of its code. Codes that are no runes are passed over here.
            int rune = item.AttributeTypes[i];
            if (!ModelEnumExtensions.IsRuneAttribute(rune)) continue;
            // Sprites in the text are taken out, since the line gets the symbol of its rune in
            // front.
            string line = LocaProvider.Localize(Numbered("attribute_line_rune_", rune), item.AttributeValues[i].ToNumberString())
                .RemoveTags("sprite").DontBreak();
            text.Append(string.Create(CultureInfo.InvariantCulture, $"<sprite=\"symbol_rune{rune}\" index=\"0\"><pos=1em>{line}").MakeGreen());
        }
        return text.ToString();
    }

    /// <summary>Where the first column of a comparison begins, and how wide each of them is.</summary>
    public static (int Start, int Width) GetItemTooltipColumnOffset(bool useWeaponOffset, bool hasGemAndAttrUpgrade)
    {
        int start = (useWeaponOffset, hasGemAndAttrUpgrade) switch
        {
            (false, false) => CompareDefaultOffset,
            (true, false) => CompareWeaponOffset,
            (false, true) => CompareGemOffset,
            _ => CompareMaxOffset
        };
        // For example, a weapon without a gem upgrade starts at 475; upright that is 475 * 1.65 =
        // 783.75, rounded up to 784.
        return ScreenManager.IsPortrait ? ((int)MathF.Ceiling(start * UprightFactor), ColumnWidthUpright) : (start, ColumnWidth);
    }

    /// <summary>Who can use it, for those who cannot.</summary>
    public static string GetClassHint(Item item)
    {
        // The range goes by the order of the enum: a type placed between Armor and Belt would get
        // the armor wording too.
        string kind = item.Type switch { ItemType.Weapon => "_weapon", >= ItemType.Armor and <= ItemType.Belt => "_armor", _ => "" };
        return LocaProvider.Localize(Numbered("attribute_line_class_hint_", (int)item.Class) + kind,
            LocaSettings.WithPreProcess(text => text.Replace("<tab:140>", ": ")));
    }

    private static string GetMainLine(Item item, ItemAttributeValues values, ItemComparison comparison)
    {
        switch (item.Type)
        {
            case ItemType.Weapon:
                string worn = comparison.CompareSuffix(values.Special, other => other.Special);
                // The opening tag goes into the first argument and the closing one into the third,
                // so they are set or left empty together. The comparison follows the closing tag
                // and keeps its full size.
                var (small, endOfSmall) = item.MaxDamage >= LongestDamage && worn.Length > 0 ? ("<size=75%>", "</size>") : ("", "");
                string line = LocaProvider.Localize("attribute_line_weapon_new",
                    $"{small}\u00A0{item.MinDamage.ToNumberString()}",
                    item.MaxDamage.ToNumberString(), $"(~{item.AverageDamage.ToNumberString()}){endOfSmall}{worn}");
                // Only what has no blank in it ends at a column as a whole.
                return line.Replace(" - ", "\u00A0-\u00A0").Replace(" (~", "\u00A0(~");
            case ItemType.Shield:
                // A shield has its block chance in MinDamage, hence the percent sign for both the
                // value and the comparison.
                return LocaProvider.Localize("attribute_line_block_chance_new",
                    item.MinDamage.ToPercentString() + comparison.CompareSuffix(values.Special, other => other.Special, "%"));
            case ItemType.None or ItemType.Egg:
                return "";
            default:
                // Below 1 the whole line is dropped, and with it the comparison, even if the worn
                // item has a value.
                return item.MinDamage < 1 ? ""
                    : LocaProvider.Localize("attribute_line_armor",
                        item.MinDamage.ToNumberString() + comparison.CompareSuffix(values.Special, other => other.Special));
        }
    }

    private static void AppendAttributes(StringFast text, Item item, ItemAttributeValues values, ItemComparison comparison,
        Class equippedClass, GameModel model)
    {
        // The colour of a gem's share is that of the gem.
        int gem = !item.HasGem ? -1 : (item.Socket % 10) switch { 5 => 6, 6 => 7, _ => -1 };
        // One line under the code All replaces the single ones only if the item and what it is
        // compared with are both even. Index 0 can then speak for the other attributes. With an
        // uneven worn item the differences need lines of their own.
        if (values.IsSameInAll && comparison.IsSameInAll(values))
        {
            // Without a gem colour 5 is passed, which SocketSuffix raises to colour tag 6.
            if (values.Regular[0] >= 1 || values.Socket[0] >= 1) text.Append(Line(AttributeCodes.All, 0, gem < 0 ? 5 : gem));
            return;
        }
        // The arrays count from 0 and the texts from 1, so index 2 uses attribute_line_3. An
        // attribute that the item lacks still gets a line when the comparison has it.
        for (int i = 0; i < ItemAttributeValues.Count; i++)
            if (values.Regular[i] >= 1 || values.Socket[i] >= 1 || comparison.Has(i)) text.Append(Line(i + 1, i, gem < 0 ? i : gem));

        string Line(int line, int i, int socketType)
        {
            // For example, at index 2 a regular value of 120, an improvement of 10 and a gem share
            // of 30 give 120, +10 in the upgrade tag and +30 in attribtmp3. Both suffixes begin
            // with a blank and a tag, which is what the replacement below looks for; one that
            // began otherwise could wrap away from its number.
            string bonus = ImproveSuffix(values.Improvement[i]) + SocketSuffix(values.Socket[i], socketType, item, equippedClass, model);
            // Value and bonus end at the column together.
            return LocaProvider.Localize(Numbered("attribute_line_", line), values.Regular[i].ToNumberString()
                + bonus.Replace(" <", StringExtensions.NonbreakingSpace + "<")
                + comparison.CompareSuffix(values.Regular[i], other => other.Regular[i]));
        }
    }

    private static string ImproveSuffix(int value) => value < 1 ? "" : $" <item upgraded>+{value.ToNumberString()}<\\/item upgraded>";

    private static string SocketSuffix(int value, int socketType, Item item, Class equippedClass, GameModel model) => value < 1 ? ""
        : " " + Painted($"+{value.ToNumberString()}{(ShowWeaponGemBoostInfo(item, equippedClass, model) ? "x2" : "")}", socketType + 1);

    /// <summary>A gem counts twice in the one weapon of a hero.</summary>
    private static bool ShowWeaponGemBoostInfo(Item item, Class equippedClass, GameModel model) =>
        item.Type == ItemType.Weapon && equippedClass is not (Class.None or Class.Assassin) && !ItemHelper.IsOwnedByCompanion(item, model);

    private static void AppendPotion(StringFast text, Item item)
    {
        for (int i = 0; i < item.AttributeTypes.Length; i++)
        {
            var (effect, value) = (item.AttributeTypes[i], item.AttributeValues[i]);
            // A slot with a code below 1 or a value of 0 gives no line.
            if (effect < 1 || value == 0) continue;
            // Hours are shown in whole days, and the division drops the rest: 72 gives 3, and 30
            // gives 1.
            string amount = effect == PotionEffects.Hours ? (value / 24).ToString(CultureInfo.InvariantCulture) : value.ToNumberString();
            // The number and its unit end at the column together.
            text.Append(LocaProvider.Localize(Numbered("attribute_line_potion_", effect),
                LocaSettings.None with { PreProcess = line => line.Replace("%1 ", $"%1{StringExtensions.NonbreakingSpace}") }, amount));
        }
        // This is read for every potion, not just for bundles, so AttributeValues needs at least
        // one entry here.
        string content = item.AttributeValues[0].ToNumberString();
        // Indexes 17 to 21 lead to the bundle texts 1 to 5; 22 is written as an amount with a
        // symbol instead.
        if (item.Index is >= 17 and <= 21)
            text.Append(LocaProvider.Localize(Numbered("attribute_line_resource_bundle_", (int)item.Index - 16), content))
                .Append(LocaProvider.Localize("resource_item_hint"));
        else if (item.Index == 22) text.Append($"{content} <size=80%><sprite=\"symbol_luckycoins\" index=0></size>");
    }

    private static string GetEnchantmentLines(Item item)
    {
        // The ids have three digits: type 7 becomes 007, for the name and the effect alike.
        string type = item.EnchantmentType.ToString("000", CultureInfo.InvariantCulture);
        string name = LocaProvider.Localize("item_type_14_pic_" + type).CutOffAt("\n");
        return LocaProvider.Localize("attribute_line_enchantment_type", name)
            + LocaProvider.Localize("attribute_line_enchantment_effect_" + type, ((int)item.EnchantmentPower).ToNumberString());
    }

    private static string GetSocketLines(Item item, Class equippedClass, GameModel model)
    {
        if (item.Socket == 0) return "";
        if (item.Socket == EmptySocket) return LocaProvider.Localize("socket_hint_empty");
        // The colour is the last digit plus 1, except that 6 gives 8: socket 23 is painted in 4
        // and socket 26 in 8. The whole number chooses the name and the symbol.
        int color = item.Socket % 10 == 6 ? 8 : item.Socket % 10 + 1;
        string gem = LocaProvider.Localize("item_type_15_pic_" + item.Socket.ToLeadingZeroesString(3), LocaSettings.FirstPart);
        return string.Create(CultureInfo.InvariantCulture, $"<sprite=\"symbol_gem{item.Socket}\" index=0> ")
            + Painted(LocaProvider.Localize("socket_hint_used", gem), color) + Break
            + (ShowWeaponGemBoostInfo(item, equippedClass, model) ? LocaProvider.Localize("weapon_gem_boost_hint") : "");
    }

    /// <summary>What one does with things that are not worn.</summary>
    private static string GetHint(Item item, GameModel model) => item.Type switch
    {
        ItemType.Gem when item is { Socket: 0, SocketPower: >= 1 } => GetGemHint((int)item.Index % 10, item.SocketPower.ToNumberString(), model),
        ItemType.Egg => LocaProvider.Localize(item.Index / 10 == 3 ? "nutrition_hint" : "egg_hint").Replace("> ", ">"),
        ItemType.Hourglass when item.Index != HolyGrail => LocaProvider.Localize("hourglass_hint", model.Ressources.HourGlassCount.ToNumberString()),
        ItemType.Heart => LocaProvider.Localize("heart_hint"),
        ItemType.NewWheel => LocaProvider.Localize("new_wheel_hint"),
        _ => ""
    };

    /// <summary>
    /// The text gem_hint takes three values: an opening tag, the effect and a closing tag. Kind 6
    /// has two effects, so a whole line takes the place of the opening tag and the last value stays
    /// empty. A gem with index 23 is of kind 3 and gets attribute_line_4 in colour 4; the kinds 7
    /// to 9 have no hint.
    /// </summary>
    private static string GetGemHint(int kind, string power, GameModel model) => kind switch
    {
        <= 5 => LocaProvider.Localize("gem_hint", Tag("", kind + 1), LocaProvider.Localize(Numbered("attribute_line_", kind + 1), power),
            Tag("\\/", kind + 1)),
        6 => LocaProvider.Localize("gem_hint", LocaProvider.Localize("attribute_line_4", power),
            LocaProvider.Localize(Numbered("attribute_line_", (int)model.Players.Own.Character.MainAttribute + 1), power), ""),
        _ => ""
    };

    /// <summary>In the colour of an attribute.</summary>
    private static string Painted(string text, int color) => Tag("", color) + text + Tag("\\/", color);

    /// <summary>
    /// A closing tag has a backslash before its slash, the same form that ImproveSuffix writes.
    /// </summary>
    private static string Tag(string closing, int color) => string.Create(CultureInfo.InvariantCulture, $"<{closing}attribtmp{color}>");

    private static string Numbered(string textID, int number) => textID + number.ToString(CultureInfo.InvariantCulture);

    internal static string ColumnEnd(int place) => string.Create(CultureInfo.InvariantCulture, $"<end={place}>");

    /// <summary>
    /// The scaled place is cut to a whole number, not rounded.
    /// </summary>
    internal static string Column(int place) => string.Create(CultureInfo.InvariantCulture, $"<pos={(int)(place * HZRichTextHelper.Scale)}>");
}
