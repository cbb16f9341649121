namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One feature of a face, with the way to the one before and the one after it.</summary>
internal sealed class FaceRow : Component
{
    public const float Width = 208, Height = 114;

    private const float ToolSize = 68;

    private readonly Note _name;
    private readonly Label _number = new("", 36);
    private readonly Func<int> _get;

    public FaceRow(string textID, Func<int> get, Action previous, Action next)
    {
        (_name, _get, Previous, Next) = (new Note(textID), get, previous, next);
        this.With(
            _name.Centered().At(0, 0, Width, 42),
            new Tool(Sign.Previous, ToolSize).At(0, Height - ToolSize).OnClick(previous),
            _number.Centered().At(ToolSize, Height - ToolSize, Width - 2 * ToolSize, ToolSize - 6),
            new Tool(Sign.Next, ToolSize).At(Width - ToolSize, Height - ToolSize).OnClick(next)).High(Height);
    }

    public Action Previous { get; }
    public Action Next { get; }
    public string TextID { get => _name.TextID; set => _name.TextID = value; }
    public string Number => _get().ToNumberString();

    /// <summary>The face has this feature, whether or not the row can be seen.</summary>
    public bool IsOffered { get => Node.ActiveSelf; set => Node.SetActive(value); }

    public void ShowNumber() => _number.Text = Number;
}
