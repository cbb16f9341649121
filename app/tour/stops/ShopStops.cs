namespace VantorGames.App.Tour;

/// <summary>The premium shop.</summary>
internal static class ShopStops
{
    public static readonly TourStop[] All = [];
}
