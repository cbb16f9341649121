using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The notice board: what there is to do today, and below it what is done. It is read once, when it opens.</summary>
public sealed partial class ToDoScreen : AHZScreen<NullScreenProperties>
{
    private readonly Columns _table = new() { Narrowest = 700, Spacing = Gap.Sign };
    private readonly Scroller _scrollView;
    private readonly Note _count = new();
    private readonly TodoScreenEntry[] _entries;

    public ToDoScreen() => (_scrollView, _entries) = (new(_table), CreateEntries());

    public override ScreenType Type => ScreenType.ToDo;

    protected override IReadOnlyList<ContentIdentifier> PreloadList
    {
        get
        {
            List<ContentIdentifier> pictures = [ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets))];
            if (Restrictions.HasPets(GameModel)) pictures.Add(ContentIdentifierHelper.GetIdentifier(typeof(PetMediumSprites)));
            if (TodoListHelper.ShowTimeMachine) pictures.Add(TimeMachine);
            if (TodoListHelper.ShowDemonPortal || TodoListHelper.ShowGuildPortal)
                pictures.Add(ContentIdentifierHelper.GetIdentifier(typeof(AnimatedOverlaySprites)));
            return pictures;
        }
    }

    /// <summary>The menu stays in use: its mail drawer returns to this list until it is pressed here, where it leads on to the letters.</summary>
    protected override Node BuildLayout() => Dialog.Large("todo_title", [_count.Centered(), new Tray().Holding(_scrollView)]).OfScene();

    protected override void SetBottomContent(FramePanel framePanel) =>
        framePanel.AddBottomSwitch(IconProvider.ListIcon, IconProvider.TodoListIcon, DualButton.Side.Right, OpenInbox, null);

    protected override void RegisterEvents() { }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _scrollView.ScrollToTop();
        SetupEntries();
    }

    private static void OpenInbox() => new OpenInboxCommand(InboxScreenMode.Inbox).Execute();

    private void SetupEntries()
    {
        foreach (var entry in _entries.OrderBy(entry => entry.UpdateAndCheckIfDone())) _table.Node.AddChild(entry).ToFront();
        _count.Text = LocaProvider.Localize("todo_count",
            $"{_entries.Count(entry => entry is { Shown: true, Checked: true })}", $"{_entries.Count(entry => entry.Shown)}");
    }
}
