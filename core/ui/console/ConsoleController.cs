namespace VantorGames.Core.UI.Components;

/// <summary>What has been said lately, and what those around it have to know of it.</summary>
public sealed partial class ConsoleController
{
    private const int ScrollbackSize = 150;

    private readonly Queue<string> _scrollback = [];

    public ConsoleController() => Instance = this;

    /// <summary>The newest one.</summary>
    public static ConsoleController? Instance { get; private set; }

    /// <summary>With all lines, or with nothing after <see cref="Clear"/>.</summary>
    public event Action<string[]?>? LogChanged;
    public event Action<bool>? VisibilityChanged;
    public event Action<string>? OnSubmitEvent;
    public event Action<string>? OnInputChangedEvent;
    public event Action<bool>? OnBlinkChangedEvent;
    public event Action? OnClearInputEvent;
    public event Action<string>? OnSetInputEvent;

    /// <summary>The lines after the last one was added, the oldest first.</summary>
    public string[] Log { get; private set; } = [];

    public void AppendLogLine(string line)
    {
        if (_scrollback.Count == ScrollbackSize) _scrollback.Dequeue();
        _scrollback.Enqueue(line);
        Log = [.. _scrollback];
        LogChanged?.Invoke(Log);
    }

    /// <summary>For a line that has ceased to be true.</summary>
    public void Withdraw(string line)
    {
        if (!_scrollback.Contains(line)) return;
        string[] others = [.. _scrollback.Where(other => other != line)];
        _scrollback.Clear();
        foreach (string other in others) _scrollback.Enqueue(other);
        LogChanged?.Invoke(Log = others);
    }

    public void Clear()
    {
        _scrollback.Clear();
        LogChanged?.Invoke(null);
    }

    public void Show() => VisibilityChanged?.Invoke(true);
    public void Hide() => VisibilityChanged?.Invoke(false);
    /// <summary>Somebody wants to be read.</summary>
    public void StartBlinking() => OnBlinkChangedEvent?.Invoke(true);
    public void ClearInput() => OnClearInputEvent?.Invoke();
    public void SetInput(string input) => OnSetInputEvent?.Invoke(input);
    public void OnSubmit(string input) => OnSubmitEvent?.Invoke(input);
    public void OnInputChanged(string input) => OnInputChangedEvent?.Invoke(input);
}
