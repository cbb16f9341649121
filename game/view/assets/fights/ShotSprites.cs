using System.Globalization;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a weapon shoots. Its text is the name of the picture.</summary>
public readonly record struct ShotSpriteIdentifier(Class Class, int Index, int Color)
{
    public override string ToString()
    {
        // Some staffs share their balls of fire, and epic arrows have one colour.
        int index = (Class, Index) switch { (Class.Mage, 68) => 57, (Class.Mage, 100 or 101) => 54, _ => Index };
        bool hasColor = Color > 0 && Index is not (68 or 100 or 101 or 102) && !(Class == Class.Scout && Index >= ItemPictures.FirstEpic);
        // Those of all but the mages are arrows.
        int shooter = Index is 68 or 100 or 101 or 102 && Class != Class.Mage ? (int)Class.Scout : (int)Class;
        return string.Create(CultureInfo.InvariantCulture, $"shot_{shooter}_{index}")
            + (hasColor ? string.Create(CultureInfo.InvariantCulture, $"_{Color}") : "");
    }
}

public static class ShotSprites
{
    private static readonly Dictionary<ShotSpriteIdentifier, Sprite> Cache = [];

    /// <param name="frame">The colour of the weapon.</param>
    public static void LoadShot(Image image, Class character, long index, long frame)
    {
        var id = new ShotSpriteIdentifier(character, (int)index, (int)frame);
        string? bundle = character switch
        {
            Class.Mage or Class.Warlock or Class.Bard => "items/mageshots",
            Class.Scout or Class.DemonHunter => "items/scoutshots",
            _ => null
        };
        if (bundle != null)
        {
            FightSprites.Load(image, Cache, id, bundle, id.ToString());
            return;
        }
        Log.Error($"No item bundle found for {id}");
        image.Expect()(SpriteProvider.DefaultSprite);
    }

    public static void Reset() => Cache.Clear();
}
