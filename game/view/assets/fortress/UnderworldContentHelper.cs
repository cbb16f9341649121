using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the pictures of the underworld are.</summary>
public static class UnderworldContentHelper
{
    private const int TopPicture = 15;

    /// <summary>What a building or a guard stands on in its dialog.</summary>
    public static ContentIdentifier Ledge => new(typeof(Sprite), "fortress/grounds", "ledge");

    /// <summary>Where nothing is built yet.</summary>
    public static ContentIdentifier GetPlot(UnderworldBuildingType building) =>
        new(typeof(Sprite), "underworld/plots", ((int)building).ToLeadingZeroesString(2));

    public static ContentIdentifier GetBuildingIdentifier(int level, UnderworldBuildingType buildingType) => new(typeof(Sprite),
        $"underworld/buildings/underworldbuildingslvl{Math.Clamp(level, 0, TopPicture).ToLeadingZeroesString(2)}{ContentIdentifierHelper.Suffix}",
        ((int)buildingType).ToLeadingZeroesString(2));
}
