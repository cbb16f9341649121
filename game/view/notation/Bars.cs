namespace VantorGames.HarnockAndZindle.View;

/// <summary>Shows how far something has come, with a text on it. A change runs to its new value.</summary>
public abstract class LiquidBar : ProgressBar, IGround
{
    private readonly Image _liquid;
    private float _shown;

    protected LiquidBar(string trough, string liquid, SKColor color, SKRect inset)
    {
        Node.Add(Artwork.Frame(trough));
        Node.AddChild(Track).Rect.Stretch(inset.Left, inset.Top, inset.Right, inset.Bottom);
        Track.AddChild(_liquid = Artwork.Frame(liquid, color));
        ProgressText = Text = new Caption("", Sizes.Number);
        Node.AddChild(Text.Fill(12, 0, 12, 2));
        Pour(0);
    }

    public Caption Text { get; }
    public Roles Roles => Roles.OnWood;

    /// <summary>For what changes in every frame anyway.</summary>
    public bool FollowsAtOnce { get; init; }

    protected Node Track { get; } = new() { Name = "track" };

    protected override void Set(float input, bool sendCallback = true)
    {
        base.Set(input, sendCallback);
        float from = _shown, to = Share;
        StopRoutines();
        if (FollowsAtOnce) Pour(to);
        else this.Move(250, Motion.OutCubic, passed => Pour(from + (to - from) * passed));
    }

    /// <summary>Fills a part of the track.</summary>
    internal static void Spread(Image liquid, float from, float to)
    {
        liquid.Node.SetActive(to > from);
        (liquid.Rect.AnchorMin, liquid.Rect.AnchorMax) = (new(from, 0), new(to, 1));
        liquid.Rect.SizeDelta = liquid.Rect.Position = default;
    }

    private void Pour(float share) => Spread(_liquid, 0, _shown = share);
}

/// <summary>A large bar, 58 high. Its striped part is what an action will use up.</summary>
public sealed class Bar : LiquidBar
{
    private readonly Image _pale, _stripes = new(Artwork.Part("bar_ghost")) { Kind = ImageKind.Tiled };

    public Bar(SKColor liquid) : base("bar", "bar_fill", liquid, new(19, 15, 19, 15))
    {
        _pale = Artwork.Frame("bar_fill", Dye.Pale(liquid));
        Track.AddChild(_pale).ToBack();
        Track.AddChild(_stripes);
        this.Sized(400, 58);
        Ghost = 0;
    }

    /// <summary>Where the bar stands before the action that takes it down to its value.</summary>
    public float Ghost
    {
        get;
        set
        {
            field = value;
            Spread(_pale, 0, value);
            Spread(_stripes, Math.Min(Share, value), value);
        }
    }
}

/// <summary>A small bar, 44 to 48 high.</summary>
public sealed class SmallBar : LiquidBar
{
    public SmallBar(SKColor liquid) : base("small_bar", "small_fill", liquid, new(10, 9, 10, 9)) => this.Sized(300, 46);
}

/// <summary>A time that runs, over the thing that it belongs to.</summary>
public sealed class TimeBar : Component
{
    public TimeBar(Sign sign, SKColor liquid)
    {
        Bar = new SmallBar(liquid);
        this.With(Artwork.Frame("shadow").Fill(-20), Bar.At(26, 5, 238, 46), new Icon(sign, 64).At(-12, -4));
        Bar.Text.Fill(40, 0, 12, 2);
        this.Sized(264, 56);
        if (ScreenManager.IsPortrait) Rect.Scale = new(1.4f);
    }

    public SmallBar Bar { get; }
    public string Time { set => Bar.Text.Text = value; }
}
