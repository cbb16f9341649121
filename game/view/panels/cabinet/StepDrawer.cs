/*
 * Draws one step as a button: a wood frame holding a face with sign, caption, detail and tick.
 * Properties set the content, Arrange places it for a cabinet that is partly open, and
 * ArrangeUpright gives it the fixed upright form. Changes of the button's state and of IsCurrent
 * both end in ShowState, which picks frame, tints and offset.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>A wide drawer of the cabinet for one step of several. It is light while the player is there, and ticked when he is done.</summary>
internal sealed class StepDrawer : VantorButton, IInCabinet
{
    private const float Down = 4, SignSize = 96, FoldedSignSize = 68, SignLeft = 40, DisabledAlpha = 0.5f;

    private static readonly SKColorF InShadow = new(0.8f, 0.8f, 0.8f);

    private readonly Image _wood = Artwork.Frame("drawer"), _rim = Artwork.Frame("focus");
    private readonly Node _face = new() { Name = "face" };
    private readonly Icon _sign, _tick = new(Sign.Check, 60);
    private readonly Caption _caption;
    private readonly Label _detail = new();
    private readonly Group _words = new();

    public StepDrawer(Sign sign, string textID)
    {
        Transition = Transition.None;
        _sign = new Icon(sign, SignSize);
        _caption = new Caption(textID, 46).ToLeft();
        _face.AddChild(_sign);
        _face.AddChild(_words.Fill().With(_caption, _detail));
        _face.AddChild(_tick.Hidden());
        _face.Rect.Stretch();
        Node.Add(_wood);
        this.With(_face, _rim.Fill(2).Hidden());
        Detail = "";
    }

    /// <summary>What the player has chosen there.</summary>
    public string Detail
    {
        // Must not be null, since its length is read. Without a detail the caption has nearly the
        // full height, with 0 above and 8 below; with one it makes room by leaving 42 above and 92
        // below.
        set
        {
            _detail.Text = value;
            bool isAlone = value.Length == 0;
            _caption.Fill(166, isAlone ? 0 : 42, 90, isAlone ? 8 : 92);
            _detail.Fill(168, 102, 48, 40);
        }
    }

    public Sign Sign { set => _sign.Sign = value; }
    public bool IsDone { set => _tick.Shown = value; }

    public bool IsCurrent
    {
        get;
        set
        {
            field = value;
            _rim.Shown = value;
            _detail.Color = value ? Field.Ink : Caption.Cream;
            // The frame depends on IsCurrent too, and no change of state comes with it, so the
            // present state is drawn again.
            ShowState(State);
        }
    }

    public void Arrange(in CabinetSpace space)
    {
        float open = space.Openness;
        _sign.Rect.SizeDelta = new(float.Lerp(FoldedSignSize, SignSize, open));
        (_sign.Rect.AnchorMin, _sign.Rect.AnchorMax) = (new(0, 0.5f), new(0, 0.5f));
        // Folded, the sign is 68 wide around 58; open, it is 96 wide around 40 + 48 = 88. Halfway
        // that makes 82 around 73.
        _sign.Rect.Position = new(float.Lerp(58, SignLeft + SignSize / 2, open), 0);
        _tick.Rect.AnchorMin = _tick.Rect.AnchorMax = Vector2.One;
        _tick.Rect.Scale = new(float.Lerp(0.6f, 1, open));
        _tick.Rect.Position = Vector2.Lerp(new(-18, -18), new(-62, -56), open);
        space.Fade(_words);
    }

    public void ArrangeUpright(float height)
    {
        // This must come first: it also fades the words for an openness of 0, and the lines below
        // set their alpha and place again.
        Arrange(new CabinetSpace(Openness: 0, height));
        // A long calling becomes smaller before it touches the rim.
        (_words.Alpha, _caption.Size, _detail.Size, _detail.MinSize) = (1, Sizes.Heading, Sizes.Note, 22);
        _words.Shown = true;
        _words.Fill(-60, -20, -24, -22);
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce) => ShowState(state);

    private void ShowState(WidgetState state)
    {
        bool isPressed = state == WidgetState.Pressed;
        // The order decides: disabled beats current, and current beats pressed. A current drawer
        // that is pressed keeps its open frame and shows the press by shadow and offset.
        _wood.Sprite = Artwork.Part(
            state == WidgetState.Disabled ? "drawer_disabled"
            : IsCurrent ? "drawer_open"
            : isPressed || state == WidgetState.Highlighted ? "drawer_hover"
            : "drawer");
        _wood.Tint = isPressed ? InShadow : SKColors.White;
        _sign.Tint = new(1, 1, 1, state == WidgetState.Disabled ? DisabledAlpha : 1);
        _face.Rect.Stretch(0, isPressed ? Down : 0, 0, isPressed ? -Down : 0);
    }
}
