/*
 * Places and tints the icon for one side of a swipe: SetIcon says what it pictures, and in each
 * frame of a swipe the panel calls Choose and then sets Share, which moves, fades and shows it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a swipe will do when the finger lets go. It slides in from its side of the page.</summary>
internal sealed class SwipeOption : Component
{
    private const float Size = 200, Top = 620, Pulse = 0.2f, PulseSpeed = 6;

    private static readonly SKColorF DisabledColor = new(0.05f, 0.55f, 0.8f);

    private readonly bool _isLeft;
    private readonly Group _group = new() { TakesHits = false };
    private readonly Image _icon = new();
    private bool _hasIcon;

    public SwipeOption(bool isLeft)
    {
        _isLeft = isLeft;
        this.With(_icon.Fill()).Node.Add(_group);
    }

    /// <summary>From 0, out of sight, to 1.</summary>
    public float Share
    {
        set
        {
            // At a share of 0.5 the icon lies 100 units beyond its resting place, towards its own
            // side, at half opacity.
            float outside = (1 - value) * Size;
            this.At(_isLeft ? Upright.Left - outside : Upright.Left + Upright.Pane - Size + outside, Top, Size, Size);
            (_group.Alpha, Shown) = (value, value > 0 && _hasIcon);
            // Undoes the pulse from Choose until the icon is fully in.
            if (value < 1) _icon.Rect.Scale = new(1);
        }
    }

    public void SetIcon(DotIconType type)
    {
        // Only remembered here; it decides about visibility when Share is next set.
        _hasIcon = type != DotIconType.None;
        CursorComponent.Show(_icon, type);
    }

    public void Choose(bool isChosen) => (_icon.Shown, _icon.Color, _icon.Rect.Scale) =
        (isChosen, isChosen ? SKColors.White : DisabledColor, new(isChosen ? 1 + Pulse * Wave.Sine(PulseSpeed) : 1));
}
