namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One feature of a face, with the way to the one before and the one after it.</summary>
internal sealed class FaceRow : Component
{
    public const float Width = 212;

    private readonly Note _name;
    private readonly Label _number = new("", 36);
    private readonly Tool _previous = new(Sign.Previous, ToolSize), _next = new(Sign.Next, ToolSize);
    private readonly Func<int> _get;

    public FaceRow(string textID, Func<int> get, Action<int> set)
    {
        (_name, _get) = (new Note(textID), get);
        this.With(
            _name.Centered().At(0, 0, Width, 40),
            _previous.At(0, Height - ToolSize - Below).OnClick(() => set(get() - 1)),
            _number.Centered().At(ToolSize, Height - ToolSize - Below, Width - 2 * ToolSize, ToolSize - 6),
            _next.At(Width - ToolSize, Height - ToolSize - Below).OnClick(() => set(get() + 1))).Sized(Width, Height);
    }

    public static float Height => ScreenManager.IsPortrait ? 130 : 122;

    private static float ToolSize => ScreenManager.IsPortrait ? 84 : 64;
    private static float Below => ScreenManager.IsPortrait ? 6 : 14;

    public string TextID { set => _name.TextID = value; }

    /// <param name="hasChoice">This face has the feature.</param>
    public void Update(bool hasChoice)
    {
        _previous.Interactable = _next.Interactable = hasChoice;
        _number.Text = hasChoice ? _get().ToString(LocaProvider.CurrentCultureInfo) : "–";
        _number.Role = hasChoice ? Role.Text : Role.Disabled;
    }
}
