namespace VantorGames.HarnockAndZindle.View;

/// <summary>The pictures of what flies and fades.</summary>
public static class Sparks
{
    /// <summary>For the game's scene.</summary>
    public static UIParticleManager Manager(Node? screen = null) => new()
    {
        Screen = screen,
        Dust = Artwork.Particle("dust"),
        Glow = Artwork.Particle("glow"),
        Sparkle = [.. Enumerable.Range(0, 12).Select(i => Artwork.Particle($"sparkle/{i}"))],
        Stars = [.. Enumerable.Range(0, 3).Select(i => Artwork.Particle($"star/{i}"))]
    };
}
