using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A button with words. They may begin with a sign and end with a price, and the button grows with them.</summary>
public abstract partial class WordButton : FramedButton, ILayoutElement
{
    // The brass at the end of a button, and the free wood between it and the words.
    private const float EndShare = 0.2f, FreeBesideWords = 32;

    private readonly Caption _caption;
    private readonly float _ends, _narrowest;

    protected WordButton(string frame, string textID, Sign? sign, float size, float height, float narrowest) : base(frame, height)
    {
        (_ends, _narrowest) = (2 * (EndShare * height + FreeBesideWords), narrowest);
        _caption = new Words(this, size) { Settings = LocaSettings.None with { PostProcess = Complete } };
        Face.AddChild(_caption.Fill(EndShare * height, 0, EndShare * height, 0));
        Face.AddChild(new Reason(this).Fill());
        Node.Add(new ContentSize { Vertical = false });
        Rect.Width = narrowest;
        (Text, Sign, TextID) = (_caption, sign, textID);
    }

    public sealed override string TextID
    {
        set
        {
            IsAsking = false;
            base.TextID = value;
        }
    }

    public Sign? Sign
    {
        get;
        set
        {
            field = value;
            _caption.Localize();
        }
    }

    /// <summary>Other words, with their values.</summary>
    public void Show(string textID, params string[]? values)
    {
        _caption.Values = values == null ? null : [values];
        TextID = textID;
    }

    /// <summary>Words with a colour of their own stand on dark wood, where they can be read.</summary>
    public virtual void WriteIn(SKColorF color) => (_caption.Color, LabelTint, Wood) = (color, SKColors.White, DarkWood);

    /// <summary>At least the width that it was given. One that fills its parent follows that.</summary>
    public float Preferred(Axis axis)
    {
        if (axis == Axis.Vertical || Rect.AnchorMin.X != Rect.AnchorMax.X) return -1;
        return Math.Max(Rect.OwnSize.X >= 0 ? Rect.OwnSize.X : _narrowest, MathF.Ceiling(_caption.PreferredSize.X + _ends));
    }

    public float Minimum(Axis axis) => Preferred(axis);

    /// <summary>One that has a place of its own grows away from the nearer edge of its parent.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        if (Rect.AnchorMin != new Vector2(0, 1) || Rect.AnchorMax != Rect.AnchorMin || Node.Parent is not { Rect.Width: > 0 } parent) return;
        float middle = (Rect.OffsetMin.X + Rect.Width / 2) / parent.Rect.Width;
        Rect.MovePivot(Rect.Pivot with { X = middle < 0.4f ? 0 : middle > 0.6f ? 1 : 0.5f });
    }

    private string Complete(string words)
    {
        string sign = Sign is { } shown && !IsAsking ? Artwork.InText(shown) : "";
        string[] parts = [sign, IsAsking ? LocaProvider.Localize("button_confirm") : words, Price.ToString()];
        return string.Join(' ', parts.Where(part => part.Length > 0));
    }

    private sealed class Words(WordButton button, float size) : Caption("", size)
    {
        public override void UpdateText() => button.Rect.MarkLayout();

        protected override void OnCreated()
        {
            var own = Color;
            base.OnCreated();
            if (own != Cream) Color = own;
        }
    }
}
