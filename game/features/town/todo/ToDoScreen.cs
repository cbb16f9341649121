namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The notice board: what there is to do today, and what is done.</summary>
public sealed class ToDoScreen : AHZScreen<NullScreenProperties>
{
    private readonly RowList<TodoRow> _rows = new();
    private readonly Note _count = new();

    public override ScreenType Type => ScreenType.ToDo;

    protected override Node BuildLayout() => Dialog.Large(new Panel(
        new Ribbon("todo_title").At(410, -44, 900, 104), new Tool(Sign.Close).At(1660, -30).OnClick(OnCloseClicked),
        _count.Centered().At(60, 74, 1600, 44), _rows.At(58, 128, 1576, 690)));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        var tasks = TodoList.Of(GameModel);
        _rows.Show(tasks.Count, (row, index) => row.Show(tasks[index].Task, tasks[index].IsDone, GameModel, Go));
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
    private readonly Icon _sign = new(Sign.List, 64), _tick = new(Sign.Check, 60);
    private readonly Label _text = new("", 34), _progress = new Label().ToRight();

    public TodoRow() : base(86) => this.With(_sign.At(20, 9), _text.Fill(110, 0, 320, 4), _progress.Fill(1100, 0, 110, 4), _tick.At(1490, 11));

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
