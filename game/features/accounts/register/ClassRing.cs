namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The classes side by side in a row without an end. It can be pulled and turned, and the chosen one comes to the middle.</summary>
internal sealed class ClassRing : InfiniteScroller
{
    // A button fades out before the edge, so that nobody sees it leave.
    private const float Pitch = 150, FadeShare = 0.95f;

    private readonly Action<SelectClassButton> _select;
    private readonly List<SelectClassButton> _buttons = [];
    private float _renderedScrollX = float.NaN;

    public ClassRing(Action<SelectClassButton> select) : base(new Node { Name = "row" })
    {
        _select = select;
        if (ScreenManager.IsLandscape) OnAfterLateUpdate = UpdateButtonAlphas;
    }

    public void InitClassButtons(IReadOnlyList<Class> classes)
    {
        Content.DestroyChildren();
        _buttons.Clear();
        if (classes.Count == 0) return;
        int count = Copies * classes.Count * (int)MathF.Ceiling(Rect.Width / (classes.Count * Pitch));
        Content.Rect.SizeDelta = new(count * Pitch, Rect.Height);
        for (int i = 0; i < count; i++)
        {
            var button = new SelectClassButton(classes[i % classes.Count]);
            (button.Rect.AnchorMin, button.Rect.AnchorMax, button.Rect.Position) = (new(0, 0.5f), new(0, 0.5f), new((i + 0.5f) * Pitch, 0));
            Content.AddChild(button.OnClick(() => _select(button)));
            _buttons.Add(button);
        }
        _renderedScrollX = float.NaN;
        Center();
    }

    /// <summary>The button that was clicked comes to the middle, or else the nearest of the class.</summary>
    public void Select(Class character, SelectClassButton? clickSource)
    {
        foreach (var button in _buttons) button.IsSelected = button.Class == character;
        var middle = clickSource ?? _buttons.Where(button => button.IsSelected).MinBy(FromMiddle);
        if (middle != null) AutoScrollCenter(-middle.Rect.Position.X);
    }

    /// <summary>Jumps to where it is scrolling.</summary>
    public void Settle() => SetPositionWithWrapCheck(ScrollTargetX, 0);

    private float FromMiddle(SelectClassButton button) => Math.Abs(Position.X + button.Rect.Position.X - Rect.Width / 2);

    private void UpdateButtonAlphas()
    {
        if (Position.X == _renderedScrollX) return;
        _renderedScrollX = Position.X;
        foreach (var button in _buttons) button.Alpha = 1 - Math.Clamp(MathF.Pow(FromMiddle(button) / (Rect.Width / 2 * FadeShare), 12), 0, 1);
    }
}
