namespace VantorGames.World.Players;

internal enum Quality { Simple, Good, Epic }

/// <summary>Makes equipment. It is worth as much as a hero of its level can use.</summary>
internal static class Wares
{
    /// <summary>So many of a hundred hits a shield blocks.</summary>
    public const int BlockPercent = 25;

    public const int FirstEpicLevel = 20;
    private const int EpicPercent = 3, EpicPercentOfEvent = 30, GoodPercent = 35;
    private const int SocketPercent = 25;

    private static readonly ItemType[] Kinds = [.. Enum.GetValues<ItemType>().Where(kind => kind.IsEquippable())];

    /// <summary>Something that lies about on the way.</summary>
    public static Slot Find(Hero hero, Random chance) => Find(hero, GetQuality(hero, chance), chance);

    /// <param name="betterLevels">Beyond those that his runes bring.</param>
    public static Slot Find(Hero hero, Quality quality, Random chance, long betterLevels = 0)
    {
        betterLevels += CalculatedStats.GetRuneBonus(hero.GetWorn(), RuneAttributeType.BetterItemQuality);
        // A newcomer has a weapon, and finds things that he can wear beside it.
        ItemType[] wanted = hero.Level > 1 ? [] : [.. Kinds.Where(kind => kind > ItemType.Shield && !hero.Has(kind))];
        return Make(hero, chance.GetItems(wanted.Length > 0 ? wanted : Kinds, 1)[0], quality, chance, betterLevels).ToOwned();
    }

    /// <summary>As strong as an epic thing, with one of the eight legendary looks.</summary>
    public static Slot FindLegendary(Hero hero, int legend, Random chance)
    {
        var item = Find(hero, Quality.Epic, chance);
        item.PicIndex += ItemPictures.FirstLegendary + legend - item.PicIndex % ItemPictures.OfClass;
        return item;
    }

    /// <param name="betterLevels">By so many levels it is better than others of this hero's.</param>
    /// <param name="wearer">Who can wear it, if not he himself.</param>
    public static Slot Make(Hero hero, ItemType type, Quality quality, Random chance, long betterLevels = 0, Class wearer = Class.None)
    {
        long level = hero.Level + betterLevels;
        if (wearer == Class.None) wearer = hero.Class;
        var values = ClassValues.Get(wearer);
        // Who has no use for a shield finds another weapon.
        if (type == ItemType.Shield && wearer != Class.Warrior) type = ItemType.Weapon;
        var maker = type switch { ItemType.Weapon => values.WeaponClass, < ItemType.Necklace => values.ArmorClass, _ => Class.Warrior };
        var item = new Slot { Type = type, PicIndex = ((int)maker - 1) * ItemPictures.OfClass + GetLook(type, maker, quality, chance) };
        AddAttributes(item, level, quality, (int)values.MainAttribute + 1, chance);
        if (type == ItemType.Weapon)
        {
            double average = GetDamage(values.WeaponClass, level) * (0.8 + 0.3 * chance.NextDouble());
            (item.DamageMin, item.DamageMax) = ((long)(average * 0.6), (long)Math.Ceiling(average * 1.4));
        }
        else if (type is >= ItemType.Armor and <= ItemType.Belt)
        {
            // Five full pieces protect as well as the class can be protected.
            double full = (double)values.DamageReductionMaxPercentage / values.DamageReductionFactor / 5;
            item.DamageMin = (long)Math.Ceiling(level * full * (0.7 + 0.4 * chance.NextDouble()));
        }
        else if (type == ItemType.Shield)
        {
            item.DamageMin = BlockPercent;
        }
        if (quality != Quality.Simple && type != ItemType.Shield && chance.Next(100) < SocketPercent) item.Sockel = 1;
        Runes.Carve(item, hero, quality, chance);
        item.Gold = Price(level, quality);
        return item;
    }

    /// <param name="bonus">The event that brings more epic things to this place.</param>
    public static Quality GetQuality(Hero hero, Random chance, SpecialSubEvent bonus = SpecialSubEvent.None)
    {
        double epic = (EpicPercent + hero.Aura / 5) * (100 + CalculatedStats.GetRuneBonus(hero.GetWorn(), RuneAttributeType.FindEpicChance)) / 100.0;
        if (hero.Enjoys(bonus)) epic = Math.Max(epic, EpicPercentOfEvent);
        double luck = 100 * chance.NextDouble();
        return luck < epic && hero.Level >= FirstEpicLevel ? Quality.Epic : luck < GoodPercent ? Quality.Good : Quality.Simple;
    }

    /// <summary>What a weapon of a level does with an average hit. Of the mages' own, one is worth two of other people's.</summary>
    public static long GetDamage(Class maker, long level) => (level + 2) * (maker switch { Class.Mage => 9, Class.Scout => 5, _ => 4 });

    private static long Price(long level, Quality quality) =>
        Growth.SilverOfQuest(level) * (quality switch { Quality.Simple => 1, Quality.Good => 2, _ => 4 });

    private static long GetLook(ItemType type, Class maker, Quality quality, Random chance)
    {
        long[] looks = AlbumRules.GetLooks(type, maker, isEpic: quality == Quality.Epic);
        return looks[chance.Next(looks.Length)];
    }

    private static void AddAttributes(Slot item, long level, Quality quality, int main, Random chance)
    {
        double worth = (level + 2) * (0.9 + 0.4 * chance.NextDouble());
        switch (quality)
        {
            case Quality.Simple:
                item.AttributTyp[0] = chance.Next(2) == 0 ? main : chance.Next(5) + 1;
                item.AttributValue[0] = (long)Math.Ceiling(worth);
                break;
            case Quality.Good:
                item.AttributTyp[0] = main;
                item.AttributTyp[1] = chance.Next(2) == 0 ? 4 : 5;
                item.AttributValue[0] = item.AttributValue[1] = (long)Math.Ceiling(worth * 0.8);
                break;
            default:
                item.AttributTyp[0] = chance.Next(3) == 0 ? AttributeCodes.All : (int)AttributeType.StrengthConstitutionLuck + main - 1;
                item.AttributValue[0] = (long)Math.Ceiling(worth * 1.2);
                break;
        }
    }
}
