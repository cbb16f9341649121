namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The glow of the fortress and of the dungeon's mouth. They light up by turns, and under the pointer.</summary>
internal sealed class TownLights : Component
{
    private static readonly Material Shining = new("town light", Effects.Glow);

    private readonly LightFxController _lightFx;

    public TownLights(Component fortress, Component dungeon)
    {
        _lightFx = Node.Add(new LightFxController { BlinkIntensity = 0.34f, FadeSpeed = 0.4f });
        Light(fortress, new(1, 0.8f, 0.4f)).At(500, 240, 290, 290);
        Light(dungeon, new(1, 0.3f, 0.1f)).At(1860, 300, 350, 290);
        this.Fill();
    }

    private Image Light(Component place, SKColorF color)
    {
        var light = new Image(Artwork.Particle("glow")) { Material = Shining, Color = color };
        place.Node.Add(new LightFxHover(_lightFx, light));
        this.With(light);
        return light;
    }
}
