using System.Text.RegularExpressions;
using VantorGames.Engine.Text;

namespace VantorGames.Core.UI.Components;

/// <summary>The window of the console. It slides in from the right, shows what was said and takes what the player writes.</summary>
public sealed partial class ConsoleView : Component, IFrameStep
{
    private const float SlidesASecond = 5;
    private const double BlinkSpeed = 0.5;

    private readonly ConsoleInput _history = new();
    private readonly Node _window;
    private readonly VantorText _log;
    private readonly VantorInputField _input;
    private double _lastBlinkChange;

    /// <param name="window">Stands at the right of its place, where it cannot be seen.</param>
    public ConsoleView(ConsoleController console, Node window, VantorText log, VantorInputField input)
    {
        (Console, _window, _log, _input) = (console, window, log, input);
        input.Submitted.Bind(_ => OnSubmit(returnUsed: true));
        input.Changed.Bind(console.OnInputChanged);
        window.SetActive(false);
    }

    public ConsoleController Console { get; }
    /// <summary>The window is there, and what was written meanwhile with it.</summary>
    public event Action? Opened;

    public bool IsVisible
    {
        get;
        set
        {
            bool wasVisible = field;
            if (wasVisible && !value) IsToggleButtonBlinking = false;
            field = value;
            if (ScreenManager.IsPortrait || value) _window.SetActive(value);
            if (value)
            {
                _input.Focus();
                if (!wasVisible) Opened?.Invoke();
            }
            // It still slides away for a moment, and what is typed then is no part of the line.
            else if (_input.IsEditing) GameLoop.Current.Focus.Select(null);
        }
    }

    /// <summary>Something new waits to be read.</summary>
    public bool IsToggleButtonBlinking
    {
        get;
        set => (field, IsBlinkLit) = (value, false);
    }

    /// <summary>The highlight of the button that opens the window.</summary>
    public bool IsBlinkLit { get; private set; }
    public bool IsToggleButtonVisible { get; set; }
    public string InputText => _input.Value;
    public float ScrollSpeed => _window.Rect.Width * SlidesASecond * (float)GameLoop.Current.Clock.SmoothDelta;

    public void Frame()
    {
        Slide();
        Blink();
    }

    /// <summary>Somebody else sits down at it: what was written and what was about to be written is not his.</summary>
    public void Forget()
    {
        _history.Clear();
        _input.Value = "";
        IsToggleButtonBlinking = false;
    }

    /// <summary>Hands the input to the controller's own interpreter.</summary>
    public void RunCommand()
    {
        Console.RunCommandString(InputText);
        _input.Value = "";
    }

    /// <summary>On a desktop a line is only sent with Return.</summary>
    public void OnSubmit(bool returnUsed)
    {
        string text = InputText;
        if (!returnUsed && !DeviceInfo.IsMobile) return;
        if (text.Length > 0)
        {
            _history.Add(text);
            Console.OnSubmit(text);
        }
        // Return takes the keyboard from a field, also from an empty one.
        if (IsVisible) _input.Focus();
    }

    /// <summary>Shows what was written before or after.</summary>
    public void LeafInput(int step)
    {
        if (_history.Leaf(step) is not { } line) return;
        _input.Value = line;
        _input.Focus();
    }

    protected override void OnCreated()
    {
        Console.VisibilityChanged += SetVisible;
        Console.LogChanged += ShowLog;
        Console.OnBlinkChangedEvent += SetBlinking;
        Console.OnSetInputEvent += FocusInput;
        ShowLog(Console.Log);
    }

    protected override void OnDestroyed()
    {
        Console.VisibilityChanged -= SetVisible;
        Console.LogChanged -= ShowLog;
        Console.OnBlinkChangedEvent -= SetBlinking;
        Console.OnSetInputEvent -= FocusInput;
    }

    private void Slide()
    {
        var rect = _window.Rect;
        float goal = IsVisible ? -rect.Width : 0;
        if (ScreenManager.IsPortrait || rect.Position.X == goal) return;
        float x = IsVisible ? Math.Max(goal, rect.Position.X - ScrollSpeed) : Math.Min(goal, rect.Position.X + ScrollSpeed);
        rect.Position = rect.Position with { X = x };
        if (!IsVisible && x == goal) _window.SetActive(false);
    }

    private void Blink()
    {
        if (IsVisible || !IsToggleButtonBlinking || Clock.RealTime - _lastBlinkChange < BlinkSpeed) return;
        _lastBlinkChange = Clock.RealTime;
        if (IsToggleButtonVisible) IsBlinkLit = !IsBlinkLit;
    }

    private void SetVisible(bool isVisible) => IsVisible = isVisible;
    private void SetBlinking(bool isBlinking) => IsToggleButtonBlinking = isBlinking;
    private void FocusInput(string input) => _input.Focus();

    private void ShowLog(string[]? lines) => _log.Text = lines == null ? "" : string.Join('\n', lines.Select(Decode));

    /// <summary>Phones may send a letter as its number. A bracket that comes in this way opens no tag either.</summary>
    private static string Decode(string line) => !line.Contains(@"\U", StringComparison.Ordinal) ? line
        : CodePoint().Replace(line, static found =>
            int.Parse(found.Groups[1].ValueSpan, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) is var point
                && System.Text.Rune.IsValid(point)
                ? PlainText.From(char.ConvertFromUtf32(point))
                : found.Value);

    [GeneratedRegex(@"\\U([0-9a-fA-F]{8})")]
    private static partial Regex CodePoint();
}
