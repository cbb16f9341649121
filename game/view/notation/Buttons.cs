using VantorGames.Core.UI.Components;
using VantorGames.Engine.Widgets;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A button in one of the game's frames. Its caption may begin with a sign.</summary>
public abstract class FramedButton : VantorButton, IGround
{
    protected FramedButton(string part, string textID, float size, float height)
    {
        Node.Add(new Image(Artwork.Part(part)) { Kind = ImageKind.Sliced });
        Transition = Transition.SpriteSwap;
        Sprites = new StateSprites
        {
            Highlighted = Artwork.Part(part + "_hover"),
            Pressed = Artwork.Part(part + "_pressed"),
            Disabled = Artwork.Part(part + "_disabled")
        };
        Caption = new Caption(textID, size);
        // The plate is thicker below, so the middle of its face lies above the middle of the picture.
        Node.AddChild(Caption.Fill(height * 0.3f, 0, height * 0.3f, height * 0.1f));
        Rect.SizeDelta = new(height * 3, height);
    }

    public Caption Caption { get; }
    public Roles Roles => Roles.OnWood;

    public string TextID { get => Caption.TextID; set => Caption.TextID = value; }

    /// <summary>Stands before the words.</summary>
    public Sign? Sign
    {
        get;
        set
        {
            field = value;
            Caption.PostProcess = value is { } sign ? text => $"<sprite=\"{Artwork.NameOf(sign)}\" index=0> {text}" : text => text;
            Caption.Localize();
        }
    }
}

/// <summary>The one thing to do here, 120 high.</summary>
public sealed class MainButton(string textID = "") : FramedButton("main", textID, Sizes.MainButton, 120);

/// <summary>Any other action, 100 high.</summary>
public sealed class WoodButton(string textID = "") : FramedButton("button", textID, Sizes.Button, 100);

/// <summary>An action inside a group, 72 high.</summary>
public sealed class SmallButton(string textID = "") : FramedButton("small", textID, Sizes.SmallButton, 72);

/// <summary>A sign that explains itself.</summary>
public sealed class Tool : FramedButton
{
    private const float SignShare = 0.56f;

    public Tool(Sign sign, float size = 88) : base("small", "", Sizes.SmallButton, 72)
    {
        float inset = size * (1 - SignShare) / 2;
        Node.AddChild(new Image(Artwork.Of(sign)).Fill(inset, inset - size * 0.05f, inset, inset + size * 0.05f));
        this.Sized(size, size);
    }
}
