namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The classes side by side in a row without an end. It can be pulled and turned, and the chosen one comes to the middle.</summary>
internal sealed class ClassRing : InfiniteScroller
{
    // A button fades out before the edge, so that nobody sees it leave.
    private const float Pitch = 148, FadeShare = 0.95f;

    private readonly Action<Class> _select;
    private readonly List<ClassButton> _buttons = [];
    private float _renderedScrollX = float.NaN;

    public ClassRing(Action<Class> select) : base(new Node { Name = "row" })
    {
        _select = select;
        if (ScreenManager.IsLandscape) OnAfterLateUpdate = FadeEdges;
    }

    public void Show(IReadOnlyList<Class> classes)
    {
        Content.DestroyChildren();
        _buttons.Clear();
        if (classes.Count == 0) return;
        int count = Copies * classes.Count * (int)MathF.Ceiling(Rect.Width / (classes.Count * Pitch));
        Content.Rect.SizeDelta = new(count * Pitch, Rect.Height);
        for (int i = 0; i < count; i++)
        {
            var button = new ClassButton(classes[i % classes.Count]);
            (button.Rect.AnchorMin, button.Rect.AnchorMax, button.Rect.Position) = (new(0, 0.5f), new(0, 0.5f), new((i + 0.5f) * Pitch, 0));
            Content.AddChild(button.OnClick(() => _select(button.Class)));
            _buttons.Add(button);
        }
        _renderedScrollX = float.NaN;
        Center();
    }

    /// <summary>The nearest button of the class comes to the middle.</summary>
    public void Select(Class character)
    {
        foreach (var button in _buttons) button.IsChosen = button.Class == character;
        if (_buttons.Where(button => button.IsChosen).MinBy(FromMiddle) is { } nearest) AutoScrollCenter(-nearest.Rect.Position.X);
    }

    /// <summary>Is where it was going.</summary>
    public void Settle() => SetPositionWithWrapCheck(ScrollTargetX, 0);

    private float FromMiddle(ClassButton button) => Math.Abs(Position.X + button.Rect.Position.X - Rect.Width / 2);

    private void FadeEdges()
    {
        if (Position.X == _renderedScrollX) return;
        _renderedScrollX = Position.X;
        foreach (var button in _buttons) button.Alpha = 1 - Math.Clamp(MathF.Pow(FromMiddle(button) / (Rect.Width / 2 * FadeShare), 4), 0, 1);
    }
}
