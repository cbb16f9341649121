using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something that was won, on its way to where the player keeps it.</summary>
public sealed class FlyingReward : Image, IFrameStep
{
    private const float Seconds = 0.75f, SecondsApart = 0.05f, Size = 84, Rise = 260;

    private readonly Vector2 _from, _over, _to;
    private readonly double _start;

    private FlyingReward(Sprite picture, Vector2 from, Vector2 to, int number) : base(picture)
    {
        (_from, _to, _start) = (from, to, Clock.RealTime + number * SecondsApart);
        _over = Vector2.Lerp(from, to, 0.4f) + new Vector2((number % 3 - 1) * 130, Rise + number % 2 * 90);
        (PreserveAspect, Rect.SizeDelta) = (true, new(Size));
    }

    /// <param name="kind">Tells where it belongs. What has no purse of its own goes to the hero.</param>
    /// <param name="from">On the screen, as <see cref="Engine.Layout.LayoutRect.WorldPosition"/> gives it.</param>
    public static void Send(Sprite picture, Sign kind, Vector2 from, int pieces = 1)
    {
        if (FloatingTextManager.Instance?.Screen is not { } sky || PanelManager.Instance?.StatsPanel is not { StatsVisible: true } stats) return;
        var home = stats.HomeOf(kind).Rect;
        for (int i = 0; i < pieces; i++) sky.AddChild(new FlyingReward(picture, from, home.LocalToWorld(home.Center), i));
    }

    public void Frame()
    {
        float passed = (float)(Clock.RealTime - _start) / Seconds;
        if (passed >= 1)
        {
            UIParticleManager.SpawnSparkle(Node.Parent!, _to);
            Node.Destroy();
            return;
        }
        passed = Math.Max(0, passed);
        float eased = passed * passed * (3 - 2 * passed);
        Rect.WorldPosition = Vector2.Lerp(Vector2.Lerp(_from, _over, eased), Vector2.Lerp(_over, _to, eased), eased);
        Rect.Scale = new(1 - 0.4f * eased);
    }
}
