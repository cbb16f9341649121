using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A building on a piece of land, in a frame.</summary>
internal sealed class BuildingView : Component
{
    // The land is a long strip, of which the frame shows the middle at its full height.
    private const float Rim = 12, BeyondFrame = 1400;

    private static readonly ContentIdentifier Land = new(typeof(Sprite), "fortress/attack", "field");

    private readonly Image _land = new() { PreserveAspect = true }, _building = new() { PreserveAspect = true };

    public BuildingView() =>
        this.With(new Mask().Fill(Rim).With(_land.Fill(-BeyondFrame, 0, -BeyondFrame, 0), _building.Fill(0, 40, 0, 0)), Artwork.Frame("rim").Fill());

    public void Show(ContentIdentifier building)
    {
        ContentManager.LoadContent(Land, () => _land.Sprite = ContentManager.GetContent<Sprite>(Land));
        ContentManager.LoadContent(building, () => _building.Sprite = ContentManager.GetContent<Sprite>(building));
    }
}
