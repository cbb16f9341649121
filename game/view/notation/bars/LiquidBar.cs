using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Shows how far something has come, with a text on it. A change runs to its new value.</summary>
public abstract class LiquidBar : ProgressBar, IGround
{
    // Half a number would be another one.
    private const float Least = 16;

    private readonly Image _liquid;
    private readonly string _liquidPart;
    private float _shown;

    protected LiquidBar(string trough, string liquid, SKColor color, SKRect inset)
    {
        _liquidPart = liquid;
        Node.Add(Artwork.Frame(trough));
        Node.AddChild(Track).Rect.Stretch(inset.Left, inset.Top, inset.Right, inset.Bottom);
        Track.AddChild(_liquid = Artwork.Frame(liquid, color));
        ProgressText = Text = new Caption("", Sizes.Number) { MinSize = Least };
        Node.AddChild(Text.Fill(12, 0, 12, 2));
        Pour(0);
    }

    public Caption Text { get; }
    public Roles Roles => Roles.OnWood;
    public SKColor Liquid { set => _liquid.Sprite = Artwork.Part(_liquidPart, value); }
    public float LiquidAlpha { set => _liquid.Tint = new(1, 1, 1, value); }

    /// <summary>For what changes in every frame anyway.</summary>
    public bool FollowsAtOnce { get; init; }

    protected Node Track { get; } = new() { Name = "track" };

    /// <summary>A point of the track in the window, by shares of its width and, upwards, of its height.</summary>
    public System.Numerics.Vector2 PointAt(float share, float height) => Track.Rect.GetWorldPositionWithPivotOffset(new(share, height));

    protected override void Set(float input, bool sendCallback = true)
    {
        base.Set(input, sendCallback);
        float from = _shown, to = Share;
        StopRoutines();
        if (FollowsAtOnce) Pour(to);
        else this.Move(0.25f, Ease.OutCubic, passed => Pour(from + (to - from) * passed));
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        Pour(Share);
    }

    /// <summary>Fills a part of the track.</summary>
    internal static void Spread(Image liquid, float from, float to)
    {
        liquid.Shown = to > from;
        (liquid.Rect.AnchorMin, liquid.Rect.AnchorMax) = (new(from, 0), new(to, 1));
        liquid.Rect.SizeDelta = liquid.Rect.Position = default;
    }

    private void Pour(float share) => Spread(_liquid, 0, _shown = share);
}
