/*
 * Draws a tag with one line of text over a liquid that covers a share of its width. Filled stores
 * the goal and either pours at once or leaps there in steps, and both ways end in Pour, which
 * alone sizes the liquid. Hiding the tag brings the liquid straight to the goal.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The paper on a drawer, which tells its name or a time. It can be filled with ochre.</summary>
internal sealed class NameTag : Component, IGround
{
    private const float Margin = 11;

    private static readonly SKColor Parchment = new(0xFFE6CF9F), Bright = new(0xFFF6DFA0);
    private static readonly SKColorF Faded = new(0.82f, 0.8f, 0.8f);

    private readonly Image _paper = Artwork.Frame("label", Parchment), _liquid = new() { Color = Dye.Ochre.WithAlpha(190) };
    private readonly Note _text;
    private float _filled;

    public NameTag(string textID)
    {
        _text = new Note(textID) { Role = Role.Text };
        var trough = new Node(_liquid) { Name = "trough" };
        // The trough keeps 11 from each edge of the paper, and the share is measured inside it.
        trough.Rect.Stretch(Margin, Margin, Margin, Margin);
        this.With(_paper.Fill(), trough, _text.Centered().Fill(13, 0, 13, 5));
        Pour(0);
    }

    public Roles Roles => Roles.OnParchment;
    public string TextID { set => _text.TextID = value; }
    public string Text
    {
        set
        {
            _text.TextID = "";
            _text.Text = value;
        }
    }

    public bool IsBright { set => _paper.Sprite = Artwork.Part("label", value ? Bright : Parchment); }

    public bool IsDisabled
    {
        set
        {
            _paper.Tint = value ? Faded : SKColors.White;
            _text.Role = value ? Role.Disabled : Role.Text;
        }
    }

    /// <summary>From 0 to 1. A leap runs to its end; what grows by itself just grows.</summary>
    public float Filled
    {
        set
        {
            float from = _filled, to = _filled = Math.Clamp(value, 0, 1);
            // The same value again must leave a running leap alone, which StopRoutines would cut
            // off.
            if (from == to) return;
            StopRoutines();
            // From 0.40 to 0.43 it pours at once, from 0.40 to 0.90 it leaps. A leap still running
            // was stopped before, or it would overwrite the new share.
            if (Math.Abs(to - from) < 0.05f) Pour(to);
            else Leap(from, to);
        }
    }

    protected override void OnHidden() => Pour(_filled);

    private void Leap(float from, float to) => this.Move(0.25f, Ease.OutCubic, passed => Pour(from + (to - from) * passed));

    private void Pour(float share)
    {
        _liquid.Shown = share > 0;
        (_liquid.Rect.AnchorMin, _liquid.Rect.AnchorMax) = (Vector2.Zero, new(share, 1));
        // With no size or offset of its own the liquid fills just what its anchors span: at 0.25,
        // the first quarter of the trough.
        _liquid.Rect.SizeDelta = _liquid.Rect.Position = Vector2.Zero;
    }
}
