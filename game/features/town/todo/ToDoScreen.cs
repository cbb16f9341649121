namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The notice board: what there is to do today, and what is done.</summary>
public sealed class ToDoScreen : AHZScreen<NullScreenProperties>
{
    private readonly Columns _table = new() { Narrowest = 700, Spacing = Gap.Sign };
    private readonly List<TodoRow> _rows = [];
    private readonly Note _count = new();

    public override ScreenType Type => ScreenType.ToDo;

    protected override Node BuildLayout() => Dialog.Large("todo_title", [_count.Centered(), new Tray().Holding(new Scroller(_table))]);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        var tasks = TodoList.Of(GameModel);
        while (_rows.Count < tasks.Count) _rows.Add(new TodoRow());
        foreach (var (i, row) in _rows.Index())
        {
            row.Node.SetParent(_table);
            row.Shown = i < tasks.Count;
            if (row.Shown) row.Show(tasks[i].Task, tasks[i].IsDone, GameModel, Go);
        }
        _count.Values = [[$"{tasks.Count(task => task.IsDone)}", $"{tasks.Count}"]];
        _count.TextID = "todo_count";
    }

    private void Go(TodoTask task)
    {
        OnCloseClicked();
        if (task.IsInTavern && !ScreenManager.IsOpen(ScreenType.Tavern)) new OpenTavernCommand(forceOpenTavern: true).Execute();
        task.Go().Execute();
    }
}

/// <summary>One thing to do. It leads there.</summary>
internal sealed class TodoRow : Row
{
    private readonly Icon _sign = new(Sign.List, 64), _tick = new(Sign.Check, 46);
    private readonly Label _text = new(), _progress = new Label().ToRight();

    public TodoRow() : base(82) =>
        this.With(new Line(Artwork.Frame("checkbox").Sized(60, 60).With(_tick), _sign, _text.Grows(), _progress).Fill(Gap.Row, 0, Gap.Group, RowGap));

    public void Show(TodoTask task, bool isDone, GameModel model, Action<TodoTask> go)
    {
        (_sign.Sign, _text.TextID) = (task.Sign, task.TextID(model));
        _progress.Text = task.Progress?.Invoke(model) is { } progress ? $"{progress.Done.ToNumberString()} / {progress.Most.ToNumberString()}" : "";
        _text.Role = _progress.Role = isDone ? Role.Disabled : Role.Text;
        _sign.IsFaded = isDone;
        _tick.Shown = isDone;
        Button!.Interactable = !isDone;
        Button.Clicked.Bind(() => go(task));
    }
}
