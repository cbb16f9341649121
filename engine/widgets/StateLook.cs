namespace VantorGames.Engine.Widgets;

/// <summary>The tints of a widget by its state.</summary>
public sealed record StateColors
{
    public SKColorF Normal { get; init; } = SKColors.White;
    public SKColorF Highlighted { get; init; } = SKColors.White;
    public SKColorF Pressed { get; init; } = new(0.75f, 0.75f, 0.75f);
    public SKColorF Selected { get; init; } = SKColors.White;
    public SKColorF Disabled { get; init; } = new(0.6f, 0.6f, 0.6f, 0.7f);
    public float Multiplier { get; init; } = 1;
    public float FadeSeconds { get; init; } = 0.06f;

    public SKColorF For(WidgetState state)
    {
        var color = state switch
        {
            WidgetState.Highlighted => Highlighted,
            WidgetState.Pressed => Pressed,
            WidgetState.Selected => Selected,
            WidgetState.Disabled => Disabled,
            _ => Normal
        };
        // Alpha is scaled along with the colours and nothing is clamped: Disabled at a Multiplier
        // of 0.5 gives 0.3, 0.3, 0.3 and an alpha of 0.35.
        return new(color.Red * Multiplier, color.Green * Multiplier, color.Blue * Multiplier, color.Alpha * Multiplier);
    }
}

/// <summary>What a widget shows in place of its sprite. Without one, the sprite stays.</summary>
public sealed record StateSprites
{
    public Sprite? Highlighted { get; init; }
    public Sprite? Pressed { get; init; }
    public Sprite? Selected { get; init; }
    public Sprite? Disabled { get; init; }

    /// <summary>
    /// Null means both the normal state and a state whose sprite was not set.
    /// </summary>
    public Sprite? For(WidgetState state) => state switch
    {
        WidgetState.Highlighted => Highlighted,
        WidgetState.Pressed => Pressed,
        WidgetState.Selected => Selected,
        WidgetState.Disabled => Disabled,
        _ => null
    };
}
