using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One ranking. It asks for the ranks that come into view, and draws them again when the answer is there.</summary>
public abstract class ARankingController<TView, TEntry>() : AListController(new RowList<TView>(makesRoomForRail: true))
    where TView : ARankView<TEntry>, new() where TEntry : class, IRankItem
{
    // Longer than the ranking refuses to ask for the same ranks again.
    private const float SecondsToNextTry = 11;

    private ACommand? _showEntryCommand;
    private long _startRank;
    private bool _knowsSize;

    public IRanking<TEntry>? Ranking { get; private set; }
    /// <summary>Nothing while the selected rank is not loaded.</summary>
    public TEntry? SelectedEntry => Ranking?.GetRank(SelectedIndex);

    /// <summary>Shows the list, and selects the start rank as soon as it is known.</summary>
    public void Init(IRanking<TEntry> ranking, long startRank)
    {
        (Ranking, _showEntryCommand, _startRank) = (ranking, null, startRank);
        DeselectAll();
        _knowsSize = !ranking.HasForeignSize;
        Refresh();
        if (_knowsSize) ScrollToRank(startRank);
        else ranking.Renew(startRank, entry =>
        {
            _knowsSize = true;
            OnAnswered(entry);
            JumpSelect(entry);
        });
    }

    public override int GetNumberOfCells() => _knowsSize ? (int)(Ranking?.MaxRank ?? 0) : 0;

    public override void SelectEntry(long index, bool clickedOnEntry)
    {
        if (Ranking == null) return;
        SelectedIndex = index;
        // An old entry is shown at once, because the ranking does not always ask again.
        if (Ranking.TryGetRank(index, _ => ShowEntry(index, clickedOnEntry), out var entry) || entry != null) ShowEntry(index, clickedOnEntry);
        OnSelectionChanged?.Invoke();
    }

    /// <summary>A number is a rank, anything else a name.</summary>
    public override void Search(string searchString)
    {
        if (!int.TryParse(searchString, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int rank)) ScrollToRank(searchString);
        else if (rank < 1 || _knowsSize && rank > GetNumberOfCells()) ReportNotFound();
        else ScrollToRank(rank);
    }

    public void ScrollToRank(long rank)
    {
        if (Ranking == null) return;
        long before = SelectedIndex;
        Ranking.TryGetRank(rank, found =>
        {
            // Not when the player has chosen another one meanwhile.
            if (SelectedIndex == before || SelectedIndex == rank) JumpSelect(found);
        }, out var entry);
        // An old entry is selected at once, because the ranking does not always ask again.
        JumpSelect(entry);
    }

    public void ScrollToRank(string name)
    {
        if (Ranking != null && Ranking.TryGetRank(name, Show, out var entry)) JumpSelect(entry);

        void Show(TEntry? found)
        {
            JumpSelect(found);
            if (found == null && IsShown) ReportNotFound();
        }
    }

    public void ShowCurrentEntry() => _showEntryCommand?.Execute();

    /// <summary>What opens an entry; nothing in the lists of all worlds.</summary>
    protected virtual ACommand? GetShowCommand(TEntry entry) => null;

    /// <summary>Prepares a row before it is drawn.</summary>
    protected virtual void SetRankView(TView cellView) { }

    protected static ShowPlayerCommand ShowPlayer(TEntry entry, RankingType ranking, CharacterScreenMode mode = CharacterScreenMode.Other) =>
        new(entry.Name, ScreenPosition.Right, mode, sourceScreenInfo: WayBackTo(entry, ranking));

    protected static HZSourceScreenInfo WayBackTo(TEntry entry, RankingType ranking) => new() { Ranking = ranking, Rank = (int)entry.Rank };

    /// <summary>A late answer for an entry that is not selected any more opens nothing.</summary>
    protected sealed override void ShowEntry(long index, bool clickedOnEntry)
    {
        if (index != SelectedIndex || !IsShown || SelectedEntry is not { } entry) return;
        _showEntryCommand = GetShowCommand(entry);
        if (ScreenManager.IsLandscape || clickedOnEntry) ShowCurrentEntry();
    }

    /// <summary>The player may have turned to another list before the entry arrived.</summary>
    private void JumpSelect(TEntry? entry)
    {
        if (entry == null || !IsShown) return;
        OnFound?.Invoke();
        Refresh();
        JumpTo(entry.Rank - 1);
        SelectEntry(entry.Rank, clickedOnEntry: false);
    }

    private void ReportNotFound()
    {
        string who = ListControllerType == ListControllerType.Guild ? "group" : "player";
        if (Ranking is { IsAnswerLost: false }) FloatingTextManager.CreateLocalized(Node, $"error_{who}_not_found_text");
        OnNotFound?.Invoke();
    }

    private void Refresh() => ((RowList<TView>)Scroller).Show(GetNumberOfCells(), ShowRow);

    private void ShowRow(TView row, int dataIndex)
    {
        SetRankView(row);
        row.Rank = dataIndex + 1;
        // An old entry stays on its row until the new one arrives.
        Ranking!.TryGetRank(row.Rank, OnAnswered, out var entry);
        if (entry == null) row.SetLoading();
        else row.SetData(entry);
    }

    private void OnAnswered(TEntry? entry)
    {
        Refresh();
        if (entry != null || !IsShown) return;
        StopRoutines();
        Run(TryAgain());
    }

    /// <summary>The answer was lost, and nothing else would ever fill the rows.</summary>
    private IEnumerator<Wait> TryAgain()
    {
        yield return Wait.RealSeconds(SecondsToNextTry);
        Refresh();
        if (SelectedIndex < 1) ScrollToRank(_startRank);
        else if (_showEntryCommand == null) SelectEntry(SelectedIndex, clickedOnEntry: false);
    }
}
