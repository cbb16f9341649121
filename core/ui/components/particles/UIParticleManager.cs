using VantorGames.Core.Helper;

namespace VantorGames.Core.UI.Components;

/// <summary>Dust, splinters, sparks and stars. They are lent out again when they have faded; without a manager there are none.</summary>
public sealed partial class UIParticleManager : SingletonBehaviour<UIParticleManager>, IFrameStep
{
    /// <summary>Layout units of one unit in which speeds and distances of particles are given.</summary>
    public const float World = 144;

    private static readonly Material Glowing = new("particle", Effects.Glow);

    private readonly List<UIParticle> _particles = [];
    private readonly Stack<UIParticle> _pool = new();

    public required Sprite Dust { get; init; }
    /// <summary>Also the picture of rocks and splinters.</summary>
    public required Sprite Glow { get; init; }
    /// <summary>A sparkle, picture by picture.</summary>
    public required IReadOnlyList<Sprite> Sparkle { get; init; }
    public required IReadOnlyList<Sprite> Stars { get; init; }

    /// <summary>A parent for particles that fly over all screens.</summary>
    public Node? Screen { get; set; }

    /// <summary>Takes all of them back at once.</summary>
    public static void ClearAll()
    {
        if (Instance is not { } manager) return;
        foreach (var particle in manager._particles)
            if (!particle.IsGone) manager.TakeBack(particle);
        manager._particles.Clear();
    }

    public void Frame()
    {
        for (int i = _particles.Count - 1; i >= 0; i--)
        {
            var particle = _particles[i];
            if (!particle.IsGone && particle.DoUpdate(Clock.SmoothDelta)) continue;
            if (!particle.IsGone) TakeBack(particle);
            _particles.RemoveAt(i);
        }
    }

    /// <param name="position">In the window, as <see cref="Engine.Layout.LayoutRect.WorldPosition"/> gives it.</param>
    public UIParticle CreateParticle(Node parent, Vector2 position, Sprite sprite, bool glow)
    {
        if (!_pool.TryPop(out var particle)) particle = new UIParticle();
        (particle.Frames, particle.Sprite, particle.Material) = ([], sprite, glow ? Glowing : Material.Plain);
        (particle.Velocity, particle.RotationSpeed, particle.ScaleSpeed, particle.Gravity) = (default, 0, 0, false);
        (particle.GravityFactors, particle.AlphaFadeoutSpeed, particle.Color) = (UIParticle.DefaultGravity, 1, SKColors.White);
        parent.AddChild(particle);
        particle.Node.ToFront();
        (particle.Rect.Scale, particle.Rect.Turn, particle.Rect.WorldPosition) = (Vector2.One, 0, position);
        particle.Shown = true;
        _particles.Add(particle);
        return particle;
    }

    /// <summary>It glows, and ends with its last picture.</summary>
    public UIParticle CreateAnimatedParticle(Node parent, Vector2 position, IReadOnlyList<Sprite> sprites)
    {
        var particle = CreateParticle(parent, position, sprites[0], glow: true);
        (particle.Frames, particle.AlphaFadeoutSpeed) = (sprites, 0);
        return particle;
    }

    /// <summary>It waits below the manager, since its last parent may be destroyed at any time.</summary>
    private void TakeBack(UIParticle particle)
    {
        particle.Shown = false;
        Node.AddChild(particle);
        _pool.Push(particle);
    }
}
