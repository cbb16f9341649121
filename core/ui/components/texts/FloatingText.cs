using VantorGames.Engine.Text;

namespace VantorGames.Core.UI.Components;

/// <summary>A short message or a sign that rises over something and fades.</summary>
public sealed class FloatingText : Component
{
    private const float ImageSize = 180, Margin = 24;

    /// <summary>It floats over anything, however busy that is.</summary>
    private static readonly TextStyle Bold = TextStyle.Caption with { Edge = 0.24f, Spacing = 0.05f };

    private readonly Group _group = new() { TakesHits = false };

    public FloatingText()
    {
        Text = new LocaText
        {
            Style = Bold, Size = 40, Align = TextAlign.Center, VerticalAlign = VerticalAlign.Middle,
        };
        Text.Rect.SizeDelta = new(900, 200);
        Node.Add(_group);
        Node.AddChild(Image);
        Node.AddChild(Text);
    }

    public LocaText Text { get; }
    public Image Image { get; } = new();
    public float MoveSpeedFactor { get; set; } = 1;
    public float FadeSpeedFactor { get; set; } = 1;
    public float Alpha { get => _group.Alpha; set => _group.Alpha = value; }
    public bool HasValidReferences => !IsGone && !_group.IsGone;

    public void Move(Vector2 offset) => Rect.Position += offset;

    /// <summary>Shows the text of an id.</summary>
    public void SetText(string textID, string[]? values)
    {
        Text.Values = values == null ? null : [values];
        Text.TextID = textID;
        Show(isText: true);
    }

    /// <summary>Shows a text as it is.</summary>
    public void SetText(string text)
    {
        Text.TextID = "";
        Text.Text = text;
        Show(isText: true);
    }

    public void SetSprite(Sprite sprite, float scaleFactor, SKColorF color)
    {
        (Image.Sprite, Image.Color) = (sprite, color);
        Image.Rect.SizeDelta = new(ImageSize * scaleFactor);
        Show(isText: false);
    }

    private void Show(bool isText)
    {
        Text.Color = SKColors.White;
        Text.Shown = isText;
        Image.Shown = !isText;
        Node.SetActive(true);
        if (isText) KeepInSight();
    }

    /// <summary>A message over something at the edge moves inwards, and one that is wider than the window shrinks.</summary>
    private void KeepInSight()
    {
        if (Node.Parent?.Rect is not { Width: > 2 * Margin } frame) return;
        float room = frame.Width - 2 * Margin, width = Text.PreferredSize.X * Rect.Scale.X;
        if (width > room) Rect.Scale *= room / width;
        float leeway = Math.Max(0, room - width) / 2;
        Rect.LocalPosition = Rect.LocalPosition with { X = Math.Clamp(Rect.LocalPosition.X, frame.Center.X - leeway, frame.Center.X + leeway) };
    }
}
