namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One feature of a face, with the way to the one before and the one after it.</summary>
internal sealed class FaceRow : Component
{
    public const float Width = 212, Height = 122;

    private readonly Note _name;
    private readonly Label _number = new("", 36);
    private readonly Tool _previous = new(Sign.Previous, 64), _next = new(Sign.Next, 64);
    private readonly Func<int> _get;

    public FaceRow(string textID, Func<int> get, Action<int> set)
    {
        (_name, _get) = (new Note(textID), get);
        this.With(
            _name.Centered().At(0, 0, Width, 40),
            _previous.At(0, 44).OnClick(() => set(get() - 1)),
            _number.Centered().At(66, 46, 80, 56),
            _next.At(148, 44).OnClick(() => set(get() + 1))).Sized(Width, Height);
    }

    public string TextID { set => _name.TextID = value; }

    /// <param name="hasChoice">This face has the feature.</param>
    public void Update(bool hasChoice)
    {
        _previous.Interactable = _next.Interactable = hasChoice;
        _number.Text = hasChoice ? _get().ToString(LocaProvider.CurrentCultureInfo) : "–";
        _number.Role = hasChoice ? Role.Text : Role.Disabled;
    }
}
