namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The way to the full screen and back, where the hosting page allows it.</summary>
public sealed class WebGlMaximizeComponent : Component
{
    private readonly SmallButton _maximizeButton = new("options_full_screen");

    public WebGlMaximizeComponent() => this.With(_maximizeButton.Fill().OnClick(OnMaximizeClicked));

    public static bool IsMaximizeButtonEnabled => AppParameters.GetBool("allowfullscreen", false);

    protected override void OnStarted() => _maximizeButton.Shown = IsMaximizeButtonEnabled;

    private static void OnMaximizeClicked() => FullScreenToggler.Toggle();
}
