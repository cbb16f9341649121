using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>One look of a building.</summary>
public readonly record struct FortressBuildingIdentifier(BuildingType BuildingType, int Level, Daytime Daytime)
{
    public override string ToString() => $"{BuildingType}, level {Level}, daytime {Daytime}";
}

/// <summary>Where the pictures of the fortress are.</summary>
public static class FortressContentHelper
{
    private const int TopPicture = 20, TopTreasuryPicture = 15;

    public static ContentIdentifier GetBuildingIdentifier(int level, BuildingType building)
    {
        int picture = Math.Min(level, building == BuildingType.Treasury ? TopTreasuryPicture : TopPicture);
        return new(typeof(Sprite), $"fortress/buildings/fortress_buildings_lvl{picture.ToLeadingZeroesString(2)}{ContentIdentifierHelper.Suffix}",
            ((int)building).ToLeadingZeroesString(2));
    }
}
