using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One hall of fame. It asks for the places that come into view, and draws them again when the answer is there.</summary>
public sealed class RankingController<T, TRequest> : AListController where T : class, IRankItem where TRequest : AHallOfFameRequest, new()
{
    private readonly RowList<RankView> _list = new();
    private readonly Func<GameModel, ARanking<T, TRequest>> _rankingOf;
    private readonly Func<GameModel, T, RankLine> _draw;
    private readonly Func<T, ACommand?> _open;
    private GameModel? _model;
    private ACommand? _showEntryCommand;

    /// <param name="open">What a place leads to; nothing, in lists of all worlds.</param>
    public RankingController(Func<GameModel, ARanking<T, TRequest>> rankingOf, Func<GameModel, T, RankLine> draw, Func<T, ACommand?> open)
    {
        (_rankingOf, _draw, _open) = (rankingOf, draw, open);
        _list.ItemSelected.Bind(OnRowSelected);
        Node.AddChild(_list.Fill());
    }

    public override long SelectedIndex => _list.SelectedIndex + 1;
    public T? Selected => _model == null || SelectedIndex < 1 ? null : Ranking.GetRank(SelectedIndex);

    private ARanking<T, TRequest> Ranking => _rankingOf(_model!);

    /// <summary>Begins at a rank, as soon as it is known; with 0 it only shows the list.</summary>
    public void Init(GameModel model, long startRank)
    {
        _model = model;
        _list.SelectIndexSilently(-1);
        Refresh();
        if (startRank > 0) ScrollToRank(startRank);
    }

    public override void SelectEntry(long index, bool clickedOnEntry)
    {
        if (_model == null || index < 1) return;
        _list.SelectIndexSilently((int)index - 1);
        if (Ranking.TryGetRank(index, entry => ShowEntry(index, entry, clickedOnEntry), out var known) || known != null)
            ShowEntry(index, known, clickedOnEntry);
        OnSelectionChanged();
    }

    public override void Next() => Step(Math.Min(SelectedIndex + 1, Ranking.MaxRank));
    public override void Previous() => Step(Math.Max(SelectedIndex - 1, 1));

    public override void Search(string text)
    {
        if (_model == null) return;
        if (int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int rank)) ScrollToRank(rank);
        else if (Ranking.TryGetRank(text, JumpTo, out var entry)) JumpTo(entry);
    }

    private void Step(long index)
    {
        if (index < 1) return;
        SelectEntry(index, clickedOnEntry: false);
        _list.ScrollToSelection();
    }

    private void ScrollToRank(long rank)
    {
        if (Ranking.TryGetRank(rank, JumpTo, out var entry)) JumpTo(entry);
    }

    /// <summary>Whoever has turned to another list in the meantime is not bothered.</summary>
    private void JumpTo(T? entry)
    {
        if (entry == null || !IsShown) return;
        Refresh();
        _list.ScrollToIndex((int)entry.Rank - 1);
        SelectEntry(entry.Rank, clickedOnEntry: false);
    }

    private void OnRowSelected()
    {
        if (_list.SelectedIndex >= 0) SelectEntry(SelectedIndex, clickedOnEntry: true);
    }

    /// <summary>A late answer for what is not selected any more opens nothing.</summary>
    private void ShowEntry(long index, T? entry, bool clickedOnEntry)
    {
        if (entry == null || index != SelectedIndex || !IsShown) return;
        _showEntryCommand = _open(entry);
        if (ScreenManager.IsLandscape || clickedOnEntry) _showEntryCommand?.Execute();
    }

    private void Refresh() => _list.Show((int)Ranking.MaxRank, ShowRow);

    private void ShowRow(RankView row, int index)
    {
        // What is known stays until something better comes.
        Ranking.TryGetRank(index + 1, _ => Refresh(), out var entry);
        row.Show(index + 1, entry == null ? null : _draw(_model!, entry));
    }
}
