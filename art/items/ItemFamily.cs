using System.Globalization;

namespace VantorGames.Art.Items;

/// <summary>Everything that lies in a slot, by its identifier: "itm1_12_3_1" is a weapon, picture 12, colour 3, for warriors.</summary>
internal sealed class ItemFamily : IFamily
{
    private const int Size = 200;

    private static readonly string[] Classes = ["warrior", "mage", "scout"];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents
    {
        get
        {
            for (int hero = 1; hero <= 3; hero++)
                foreach (var (type, name) in new[] { (1, "weapons"), (3, "armor"), (4, "shoes"), (5, "gloves"), (6, "helmets"), (7, "belts") })
                    yield return ($"items/{Classes[hero - 1]}{name}", Long(type, hero, type == 1 && hero == 1 ? 30 : 10));
            yield return ("items/shields", Long(2, 1, 10));
            yield return ("items/necklaces", Long(8, 1, 21));
            yield return ("items/rings", Long(9, 1, 16));
            yield return ("items/talismans", Long(10, 1, 37));
        }
    }

    private static IEnumerable<string> Long(int type, int hero, int count) =>
        from index in Enumerable.Range(1, count).Concat(Enumerable.Range(50, 19)).Concat(Enumerable.Range(100, 8))
        from color in Enumerable.Range(1, index < 50 ? 5 : 1)
        select string.Create(CultureInfo.InvariantCulture, $"itm{type}_{index}_{color}_{hero}");

    public Picture? Find(string bundle, AssetName asset)
    {
        if (!asset.Name.StartsWith("itm", StringComparison.Ordinal)) return null;
        int[] numbers = [.. asset.Name[3..].Split('_').Select(text => int.TryParse(text, out int number) ? number : 0)];
        if (numbers is not [var type, var index, ..]) return null;
        int color = numbers.ElementAtOrDefault(2), hero = Math.Clamp(numbers.ElementAtOrDefault(3), 1, 3);
        int grade = index < 50 ? 1 + index * 4 % 55 + color : index < 100 ? 62 + index % 18 : 91 + index % 9;
        return Picture.Square(asset.Size ?? Size, size => type switch
        {
            1 => WeaponIcon.Render(hero switch { 2 => HeroClass.Mage, 3 => HeroClass.Scout, _ => HeroClass.Warrior }, grade, size),
            2 => GearIcon.Render(GearKind.Shield, grade, size),
            3 => GearIcon.Render(GearKind.Armour, grade, size),
            4 => GearIcon.Render(GearKind.Boots, grade, size),
            5 => GearIcon.Render(GearKind.Gloves, grade, size),
            6 => GearIcon.Render(GearKind.Helmet, grade, size),
            7 => GearIcon.Render(GearKind.Belt, grade, size),
            8 => GearIcon.Render(GearKind.Amulet, grade, size),
            9 => GearIcon.Render(GearKind.Ring, grade, size),
            10 => GearIcon.Render(GearKind.Talisman, grade, size),
            _ => GearIcon.Render(GearKind.Potion, index, size)
        });
    }
}
