/*
 * Lets the player step through the parts of a coat of arms and the variants of each, trying them
 * directly on the COAView it was given. CurrentPart selects what the design arrows change, and the
 * three swatches jump straight to a colour. The view does not report its changes, so each step
 * here refreshes the labels afterwards. Applying, suggesting and discarding only raise events, and
 * the editor itself neither saves nor restores anything.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Steps through the parts of a coat of arms and their variants. What becomes of the result is decided by whoever listens.</summary>
public sealed class COAEditor : Component
{
    private const float ToolSize = 88;

    /// <summary>
    /// The position in this array links a colour to its swatch, its rim and the index given to
    /// Swatch, so the order matters in all of them.
    /// </summary>
    private static readonly COAPart[] Colors = [COAPart.ShieldColor1, COAPart.ShieldColor2, COAPart.EmblemColor];

    private readonly COAView _view;
    private readonly Caption _partName = new(), _designName = new();
    private readonly Image[] _swatches = [.. Colors.Select(_ => new Image { IsPlate = true })];
    private readonly Image[] _chosenRims = [.. Colors.Select(_ => Artwork.Frame("focus"))];

    public COAEditor(COAView view)
    {
        _view = view;
        this.With(new Column(
            Chooser(_partName, OnPreviousPartClicked, OnNextPartClicked),
            Chooser(_designName, OnPreviousDesignClicked, OnNextDesignClicked),
            new Line(Swatch(0), Swatch(1), Swatch(2)),
            Button("guild_arms_suggest", Sign.Chat, OnSuggestClicked),
            new Line(Button("guild_arms_discard", Sign.Close, OnDiscardClicked), Button("guild_arms_apply", Sign.Check, OnApplyClicked)))
        {
            Along = Engine.Layout.Align.Center
        }.Fill());
        // Goes through the setter to fill the labels, which reads _view, so it must come after
        // that assignment. Before it, the part is still None.
        CurrentPart = COAPart.Helm;
    }

    public event Action? ApplyClickedEvent, SuggestClickedEvent, DiscardClickedEvent;

    /// <summary>After the last part comes the first.</summary>
    public COAPart CurrentPart
    {
        get;
        set
        {
            // Wraps at both ends: 11 becomes Helm (1), and 0 becomes EmblemColor (10). None can
            // therefore not be chosen, and the arrows can simply add or subtract one.
            field = value > COAPart.EmblemColor ? COAPart.Helm : value < COAPart.Helm ? COAPart.EmblemColor : value;
            _partName.TextID = NameOf(field);
            UpdateDesignLabel();
        }
    }

    /// <summary>
    /// Has to be called by whoever changes the view from elsewhere, for example after SetCOA, or
    /// swatches and number stay behind.
    /// </summary>
    public void UpdateDesignLabel()
    {
        for (int i = 0; i < Colors.Length; i++) (_swatches[i].Color, _chosenRims[i].Shown) = (_view.ColorOf(Colors[i]), Colors[i] == CurrentPart);
        // Variants count from 0 but are shown from 1: variant 0 of 12 reads "1 / 12".
        _designName.Text = $"{_view[CurrentPart] + 1} / {COAView.CountOf(CurrentPart)}";
    }

    public void OnPreviousPartClicked() => CurrentPart--;
    public void OnNextPartClicked() => CurrentPart++;
    public void OnPreviousDesignClicked() => Step(-1);
    public void OnNextDesignClicked() => Step(1);
    public void OnApplyClicked() => ApplyClickedEvent?.Invoke();
    public void OnSuggestClicked() => SuggestClickedEvent?.Invoke();
    public void OnDiscardClicked() => DiscardClickedEvent?.Invoke();

    private static string NameOf(COAPart part) => $"coa_feature_name_{(int)part}";

    private static Line Chooser(Caption name, Action previous, Action next) => new(
        new Tool(Sign.Previous).OnClick(previous), new Tray(name.Fill(12, 0, 12, 4)).High(ToolSize).Grows(), new Tool(Sign.Next).OnClick(next));

    private static SmallButton Button(string textID, Sign sign, Action clicked) =>
        new SmallButton(textID, sign).High(ToolSize).Grows().OnClick(clicked);

    private Hotspot Swatch(int index) => new Hotspot().High(ToolSize).Grows()
        .With(_swatches[index].Fill(10), Artwork.Frame("rim", Dye.Brass).Fill(), _chosenRims[index].Fill(-6))
        .Tip(NameOf(Colors[index])).OnClick(() => CurrentPart = Colors[index]);

    private void Step(int step)
    {
        // May go one below the first or beyond the last variant; the indexer of the view brings it
        // back into range.
        _view[CurrentPart] += step;
        UpdateDesignLabel();
    }
}
