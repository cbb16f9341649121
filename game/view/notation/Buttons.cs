namespace VantorGames.HarnockAndZindle.View;

/// <summary>A button in one of the game's frames, which has a picture for each state.</summary>
public abstract class FramedButton : VantorButton, IGround
{
    // The plate is thicker below, so the middle of its face lies above the middle of the picture. A pressed one is deeper.
    private const float Thickness = 0.13f, Depth = 0.04f;

    protected FramedButton(string frame, float width, float height)
    {
        Node.Add(Artwork.Frame(frame));
        Node.AddChild(Face);
        Transition = Transition.SpriteSwap;
        Sprites = new StateSprites
        {
            Highlighted = Artwork.Part(frame + "_hover"), Pressed = Artwork.Part(frame + "_pressed"), Disabled = Artwork.Part(frame + "_disabled")
        };
        Rect.SizeDelta = new(width, height);
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>What is written or painted on the button; it goes down when it is pressed.</summary>
    protected Node Face { get; } = new() { Name = "face" };

    protected override void OnResized() => PlaceFace();

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        PlaceFace();
    }

    private void PlaceFace()
    {
        float height = Rect.Height, down = State == WidgetState.Pressed ? height * Depth : 0;
        Face.Rect.Stretch(0, down, 0, height * Thickness - down);
    }
}

/// <summary>A button with words. They may begin with a sign and end with a price.</summary>
public abstract class WordButton : FramedButton
{
    private readonly Caption _caption;

    protected WordButton(string frame, string textID, Sign? sign, float size, float height) : base(frame, height * 3, height)
    {
        _caption = new Caption("", size) { Settings = new() { PartIndex = -1, PostProcess = Complete } };
        Face.AddChild(_caption.Fill(height * 0.3f, 0, height * 0.3f, 0));
        (Text, Sign, TextID) = (_caption, sign, textID);
    }

    public string TextID { get => _caption.TextID; set => _caption.TextID = value; }
    public Sign? Sign { get; set => Change(ref field, value); }
    /// <summary>An amount with the sign of what is paid.</summary>
    public string Price { get; set => Change(ref field, value); } = "";

    /// <summary>Other words, with their values.</summary>
    public void Show(string textID, params string[]? values)
    {
        _caption.Values = values == null ? null : [values];
        TextID = textID;
    }

    private string Complete(string words) => string.Join(' ', ((string[])[Sign is { } sign ? Artwork.InText(sign) : "", words, Price]).Where(part => part.Length > 0));

    private void Change<T>(ref T field, T value)
    {
        field = value;
        _caption.Localize();
    }
}

public static class ButtonPress
{
    /// <summary>For what must not wait until the button is let go.</summary>
    public static T OnPress<T>(this T button, Action handler) where T : VantorButton
    {
        button.Node.GetOrAdd<PointerDownButton>().OnPress.Bind(handler);
        return button;
    }
}

/// <summary>The one thing to do here, 120 high.</summary>
public sealed class MainButton(string textID = "", Sign? sign = null) : WordButton("main", textID, sign, Sizes.MainButton, 120);

/// <summary>Any other action, 100 high.</summary>
public sealed class WoodButton(string textID = "", Sign? sign = null) : WordButton("button", textID, sign, Sizes.Button, 100);

/// <summary>An action inside a group, 72 high.</summary>
public sealed class SmallButton(string textID = "", Sign? sign = null) : WordButton("small", textID, sign, Sizes.SmallButton, 72);

/// <summary>A place that can be pressed, on something that has a look already.</summary>
public sealed class Hotspot : VantorButton
{
    public Hotspot() => Transition = Transition.None;
}

/// <summary>A sign that explains itself, 60 to 96 large.</summary>
public class Tool : FramedButton
{
    private const float SignShare = 0.56f;

    public Tool(Sign sign, float size = 88) : base("small", size, size) => Face.AddChild(Icon = new Icon(sign, size * SignShare));
}

/// <summary>Leaves the screen, at its upper right corner.</summary>
public sealed class CloseButton : Tool
{
    public CloseButton(Sign sign = Sign.Close) : base(sign, 96) => this.At(2424, 36);
}
