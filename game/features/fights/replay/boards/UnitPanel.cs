using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Those who wait behind a fighter for their turn. Upright there is room for one line.</summary>
public sealed class UnitPanel : Component
{
    private const float LineHeight = 38, Padding = 14, Margin = 24;

    private readonly bool _isLeft;
    private readonly List<(string Name, string Number)> _waiting = [];
    private readonly Label _names = new("", Sizes.Note) { MayEndInDots = true, VerticalAlign = VerticalAlign.Middle };
    private readonly Note _numbers = new Note { VerticalAlign = VerticalAlign.Middle }.ToRight();

    public UnitPanel(bool isLeft)
    {
        _isLeft = isLeft;
        this.With(Artwork.Frame("plate").Fill(), _names, _numbers.Fill(Margin, 0, Margin, 4)).Sized(Width, HeightOf(1)).Hidden();
    }

    /// <summary>The most that it takes.</summary>
    public static float Width => ScreenManager.IsPortrait ? 820 : 420;
    public static float HeightOf(int lines) => 2 * Padding + lines * LineHeight;

    private static int MostNames => ScreenManager.IsPortrait ? 1 : 3;

    /// <summary>All but the first, each with his number out of how many.</summary>
    public void Show(List<Fighter> fighters)
    {
        _waiting.Clear();
        int number = 1, count = fighters.Count(fighter => fighter.IsFirstRound);
        foreach (var fighter in fighters.Skip(1).Where(fighter => fighter.IsFirstRound)) Add(fighter, GetFighterName(fighter));
        // Some battles name only one of those who had nothing to do.
        if (fighters.Count > 0 && fighters[^1] is { IsAdditional: true, IsFirstRound: true } last)
            for (int missing = last.Total - fighters.Count; missing > 0; missing--) Add(last, GetMonsterName(last));
        Write();

        void Add(Fighter fighter, string name) =>
            _waiting.Add((name, LocaProvider.Localize("unit_create_button", $"{++number}", $"{Math.Max(fighter.Total, count)}")));
    }

    /// <summary>The next one has gone to fight.</summary>
    public void RemoveFirst()
    {
        if (_waiting.Count > 0) _waiting.RemoveAt(0);
        Write();
    }

    private static string GetFighterName(Fighter fighter)
    {
        string number = fighter.ID.ToString(CultureInfo.InvariantCulture);
        return fighter.Name.Length == 0 || fighter.Name == number || fighter.Name == "-" + number ? GetMonsterName(fighter) : fighter.Name;
    }

    private static string GetMonsterName(Fighter fighter) =>
        LocaProvider.Localize(QuestLocaHelper.MonsterTextID(Math.Abs((long)fighter.ID)), LocaSettings.FirstPart);

    private void Write()
    {
        var next = _waiting.Take(MostNames);
        int others = _waiting.Count - MostNames;
        string more = others > 0 ? LocaProvider.Localize("fight_more_units", others.ToNumberString()) : "";
        // The numbers stand below each other, but for the one that is followed by words.
        bool isOneLine = ScreenManager.IsPortrait;
        _names.Text = isOneLine ? string.Join(' ', next.Select(unit => $"{unit.Name} {Quiet(unit.Number)}").Append(Quiet(more)))
            : string.Join('\n', next.Select(unit => unit.Name).Concat(others > 0 ? [Quiet(more)] : []));
        _numbers.Text = isOneLine ? "" : string.Join('\n', next.Select(unit => unit.Number)) + (others > 0 ? "\n " : "");
        float numbers = isOneLine ? 0 : _numbers.PreferredSize.X + Gap.Group;
        _names.Fill(Margin, 0, Margin + numbers, 4);
        int lines = isOneLine ? 1 : Math.Min(_waiting.Count, MostNames + 1);
        // It grows from its outer, upper corner.
        Rect.MovePivot(new(_isLeft ? 0 : 1, 1));
        Rect.SizeDelta = new(Math.Min(Width, _names.PreferredSize.X + numbers + 2 * Margin + Gap.Sign), HeightOf(lines));
        Node.SetActive(_waiting.Count > 0);
    }

    private static string Quiet(string words) => words.Length > 0 ? words.Colorize(Roles.OnWood[Role.Quiet]) : "";
}
