namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What lies on the fields of the wheel.</summary>
public static class WheelPrizes
{
    /// <summary>As texts and moods know it.</summary>
    public static string GetWheelResultString(int field, WheelType type) => WheelFields.GetPrize(field, type);

    public static FortuneGuyMood MoodOf(string prize) =>
        IsThing(prize) ? FortuneGuyMood.SuperAngry
        : prize is "arcane" or "souls" or "gold_large" or "wood_large" or "stones_large" ? FortuneGuyMood.Angry : FortuneGuyMood.Happy;

    /// <summary>A thing and not an amount: its picture is shown in place of a text.</summary>
    public static bool IsThing(string prize) => prize is "surprise" or "petfood" or "petfoodnew";

    /// <summary>The same for a small and a large prize.</summary>
    public static string KindOf(string prize) => prize.Split('_')[0];

    public static Sign SignOf(string prize) => KindOf(prize) switch
    {
        "gold" => Sign.Gold,
        "mushroom" => Sign.Mushroom,
        "exp" => Sign.Experience,
        "wood" => Sign.Wood,
        "stones" => Sign.Stone,
        "arcane" => Sign.Splinter,
        "souls" => Sign.Soul,
        _ => Sign.Backpack
    };

    /// <summary>The picture of a field, with the event that makes more of it.</summary>
    public static (Sprite Picture, SpecialSubEvent Event) On(int field, WheelType type, WheelSprites pictures) =>
        GetWheelResultString(field, type) switch
        {
            "mushroom" => (pictures.Mushroom, SpecialSubEvent.None),
            "wood_small" => (pictures.WoodSmall, SpecialSubEvent.Fortress),
            "wood_large" => (pictures.WoodLarge, SpecialSubEvent.Fortress),
            "stones_small" => (pictures.StoneSmall, SpecialSubEvent.Fortress),
            "stones_large" => (pictures.StoneLarge, SpecialSubEvent.Fortress),
            "exp_small" => (pictures.XPSmall, SpecialSubEvent.XP),
            "exp_large" => (pictures.XPLarge, SpecialSubEvent.XP),
            "gold_small" => (pictures.GoldSmall, SpecialSubEvent.Gold),
            "gold_large" => (pictures.GoldLarge, SpecialSubEvent.Gold),
            "arcane" => (pictures.Crystal, SpecialSubEvent.Blacksmith),
            "souls" => (pictures.Souls, SpecialSubEvent.Underworld),
            "surprise" => (pictures.Item, SpecialSubEvent.EpicGamble),
            _ => (pictures.Fruits, SpecialSubEvent.PetDay)
        };
}
