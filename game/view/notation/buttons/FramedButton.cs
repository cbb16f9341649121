namespace VantorGames.HarnockAndZindle.View;

/// <summary>A button in one of the game's frames, which has a picture for each state.</summary>
public abstract class FramedButton : TextButton, IGround
{
    // The plate is thicker below, so the middle of its face lies above the middle of the picture. A pressed one is deeper.
    private const float Thickness = 0.13f, Depth = 0.04f;

    public static readonly SKColor DarkWood = new(0xFF3A241A);

    private readonly string _frame;
    private readonly Image _look;

    protected FramedButton(string frame, float height)
    {
        _frame = frame;
        _look = Node.Add(Artwork.Frame(frame));
        Node.AddChild(Face);
        Transition = Transition.SpriteSwap;
        Rect.SizeDelta = new(height);
        Destroys = false;
    }

    public virtual Roles Roles => Roles.OnWood;

    /// <summary>What destroys something is wine red.</summary>
    public bool Destroys
    {
        get;
        set
        {
            field = value;
            Dress();
        }
    }

    /// <summary>Another one than usual. Darker wood is calmer where many stand together.</summary>
    public SKColor? Wood
    {
        get;
        set
        {
            field = value;
            Dress();
        }
    }

    /// <summary>In the bar of an upright window, where the usual frame would be drawn out.</summary>
    public bool IsTall
    {
        get;
        set
        {
            field = value;
            Dress();
        }
    }

    /// <summary>For a button that has a reason of its own to be dark.</summary>
    protected virtual bool LooksDark => false;

    private string Frame => IsTall ? $"tall_{_frame}" : _frame;

    /// <summary>What is written or painted on the button; it goes down when it is pressed.</summary>
    protected Node Face { get; } = new() { Name = "face" };

    protected override void OnResized() => PlaceFace();

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        PlaceFace();
    }

    protected void Dress()
    {
        _look.Sprite = Look("");
        Sprites = new StateSprites { Highlighted = Look("_hover"), Pressed = Look("_pressed"), Disabled = Artwork.Part(Frame + "_disabled") };
        UpdateState(atOnce: true);
    }

    private Sprite Look(string state) => (Destroys ? Dye.Wine : LooksDark ? DarkWood : Wood) is { } wood
        ? Artwork.Part(Frame + state, wood)
        : Artwork.Part(Frame + state);

    private void PlaceFace()
    {
        float height = Rect.Height, down = State == WidgetState.Pressed ? height * Depth : 0;
        Face.Rect.Stretch(0, down, 0, height * Thickness - down);
    }
}
