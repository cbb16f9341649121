namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a text is there for. Its colour follows from that and from the ground it lies on.</summary>
public enum Role { Text, Quiet, Good, Bad, Link, Disabled }

/// <summary>The colours of texts on one ground.</summary>
public sealed record Roles(uint Text, uint Quiet, uint Good, uint Bad, uint Link, uint Disabled)
{
    public static readonly Roles OnWood = new(0xFBEBC6, 0xD9BE92, 0xB4DD7C, 0xFFA08A, 0xFFD37A, 0xB5A797);
    public static readonly Roles OnParchment = new(0x2B1A16, 0x68452F, 0x2F5E22, 0x9A2A22, 0x7A3A12, 0x5E5143);

    public SKColor this[Role role] => new(0xFF000000u | role switch
    {
        Role.Quiet => Quiet,
        Role.Good => Good,
        Role.Bad => Bad,
        Role.Link => Link,
        Role.Disabled => Disabled,
        _ => Text
    });
}

/// <summary>Rims of slots and names in tooltips.</summary>
public static class Rarity
{
    public static readonly SKColor Plain = new(0xFFB39B7C), Magic = new(0xFF5E9AD0), Epic = new(0xFFF2B632), Legendary = new(0xFFF07050), Quest = new(0xFF62B8A8);

    public static SKColor Of(Item? item) => item switch
    {
        null or { Type: ItemType.Potion or ItemType.Gem } => Plain,
        { IsLegendary: true } => Legendary,
        { IsEpic: true } => Epic,
        _ when !item.Type.IsEquippable() => Quest,
        _ => PriceCalculations.GetBlacksmithQuality(item) > 1 ? Magic : Plain
    };
}

/// <summary>Cloth, liquids and enamel.</summary>
public static class Dye
{
    public static readonly SKColor Wine = new(0xFF7E2B33), Royal = new(0xFF38457F), Fir = new(0xFF2F5244), Brick = new(0xFFB4452F), Ochre = new(0xFFD7A23F),
        Teal = new(0xFF3B7C79), Denim = new(0xFF44658A), Plum = new(0xFF6C4673), Leaf = new(0xFF557A45), Brass = new(0xFFC8983F);

    /// <summary>The same with milk in it.</summary>
    public static SKColor Pale(SKColor dye) => (SKColor)((SKColorF)dye).Mix(Caption.Cream, 0.35f);
}

/// <summary>Heights of letters by role, in layout units.</summary>
public static class Sizes
{
    public const float Sign = 54, Ribbon = 46, Heading = 38, MainButton = 46, Button = 38, SmallButton = 30, Body = 32, Note = 28, Number = 28;
}
