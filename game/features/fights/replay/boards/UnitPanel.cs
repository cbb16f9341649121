namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Those who wait behind a fighter for their turn. Upright there is room for one line.</summary>
public sealed class UnitPanel : Component
{
    private const float LineHeight = 38, Padding = 14, Margin = 24;

    private readonly bool _isLeft;
    private readonly List<string> _waiting = [];
    private readonly Label _names = new("", Sizes.Note) { MayEndInDots = true };

    public UnitPanel(bool isLeft)
    {
        (_isLeft, _names.Align, _names.VerticalAlign) = (isLeft, isLeft ? TextAlign.Left : TextAlign.Right, VerticalAlign.Middle);
        this.With(new Card(_names.Fill(Margin, 0, Margin, 4)).Fill()).Sized(Width, HeightOf(1)).Hidden();
    }

    /// <summary>At most.</summary>
    public static float Width => ScreenManager.IsPortrait ? 820 : 420;
    public static float HeightOf(int lines) => 2 * Padding + lines * LineHeight;

    private static int MostNames => ScreenManager.IsPortrait ? 1 : 3;

    public void Show(IEnumerable<string> names)
    {
        _waiting.Clear();
        _waiting.AddRange(names);
        Write();
    }

    /// <summary>The next one has gone to fight.</summary>
    public void RemoveFirst()
    {
        if (_waiting.Count > 0) _waiting.RemoveAt(0);
        Write();
    }

    private void Write()
    {
        List<string> lines = [.. _waiting.Take(MostNames)];
        if (_waiting.Count > MostNames) lines.Add(LocaProvider.Localize("fight_more_units", (_waiting.Count - MostNames).ToNumberString()));
        _names.Text = string.Join(ScreenManager.IsPortrait ? ' ' : '\n', lines);
        // It grows from its outer, upper corner.
        Rect.MovePivot(new(_isLeft ? 0 : 1, 1));
        Rect.SizeDelta = new(Math.Min(Width, _names.PreferredSize.X + 2 * Margin + Gap.Sign), HeightOf(ScreenManager.IsPortrait ? 1 : lines.Count));
        Node.SetActive(lines.Count > 0);
    }
}
