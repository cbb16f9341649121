using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the pictures of the fortress are.</summary>
public static class FortressContentHelper
{
    /// <summary>From these levels on the troops are better dressed.</summary>
    public const int Image2Level = 45, Image3Level = 125;

    private const int TopPicture = 20, TopTreasuryPicture = 15, SoldierKinds = 4;

    /// <summary>What a building or a soldier stands on in its dialog.</summary>
    public static ContentIdentifier Meadow => new(typeof(Sprite), "fortress/grounds", "meadow");
    public static ContentIdentifier HallOfKnights => new(typeof(Sprite), "fortress/grounds", "hall");
    public static ContentIdentifier YardAtNight => new(typeof(Sprite), "locations/fortressnightbackground", "bg_fort_night");
    public static ContentIdentifier Fog => new(typeof(Sprite), "fortress/weather", "fog");
    /// <summary>Who stands about in the yard.</summary>
    public static ContentIdentifier Garrison => new(typeof(Sprite), "fortress/garrison", "people");
    /// <summary>Who builds while nobody lives there.</summary>
    public static ContentIdentifier Labourers => new(typeof(Sprite), "fortress/garrison", "labourers");
    /// <summary>Where nothing is built yet.</summary>
    public static ContentIdentifier GetPlot(BuildingType building) =>
        new(typeof(Sprite), "fortress/plots", ((int)building).ToLeadingZeroesString(2));
    /// <summary>Between an army and the wall that it attacks.</summary>
    public static ContentIdentifier Field => new(typeof(Sprite), "fortress/attack", "field");

    /// <summary>Some who wear the same, as soldiers of this level do.</summary>
    public static IReadOnlyList<ContentIdentifier> GetMarchingSoldiers(long level) =>
    [
        .. Enumerable.Range(0, SoldierKinds)
            .Select(kind => new ContentIdentifier(typeof(Sprite), "fortress/attack", $"soldier/{UnitPictures.RankOf(level)}/{kind}"))
    ];

    public static ContentIdentifier GetBuildingIdentifier(int level, BuildingType building, bool isNight = false)
    {
        int picture = Math.Clamp(level, 0, building == BuildingType.Treasury ? TopTreasuryPicture : TopPicture);
        return new(typeof(Sprite), $"fortress/buildings/fortress_buildings_lvl{picture.ToLeadingZeroesString(2)}{ContentIdentifierHelper.Suffix}",
            ((int)building).ToLeadingZeroesString(2) + (isNight ? "/night" : ""));
    }

    /// <summary>Which of three faces the player's troops of a kind have.</summary>
    public static int GetLevelImageIndex(GameModel model, UnitType unit) =>
        model.Fortresses.Own.GetUnitLevel(unit) switch { >= Image3Level => 2, >= Image2Level => 1, _ => 0 };
}
