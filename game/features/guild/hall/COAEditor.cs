namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Steps through the parts of a coat of arms and their variants. What becomes of the result is decided by whoever listens.</summary>
public sealed class COAEditor : Component
{
    private static readonly COAPart[] Colors = [COAPart.ShieldColor1, COAPart.ShieldColor2, COAPart.EmblemColor];

    private readonly COAView _view;
    private readonly Caption _partName = new(), _designName = new();
    private readonly Image[] _swatches = [.. Colors.Select(_ => new Image { IsPlate = true })];

    public COAEditor(COAView view)
    {
        _view = view;
        Add(_partName, 0, () => CurrentPart--, () => CurrentPart++);
        Add(_designName, 104, () => Step(-1), () => Step(1));
        for (int i = 0; i < Colors.Length; i++)
        {
            var part = Colors[i];
            this.With(new Hotspot().With(_swatches[i].Fill(10), Artwork.Frame("rim", Dye.Brass).Fill()).Tip($"coa_feature_name_{(int)part}")
                .OnClick(() => CurrentPart = part).At(126 + i * 130, 212, 100, 100));
        }
        this.With(new SmallButton("guild_arms_discard").OnClick(() => DiscardClickedEvent?.Invoke()).At(0, 348, 190, 84),
            new SmallButton("guild_arms_suggest").OnClick(() => SuggestClickedEvent?.Invoke()).At(204, 348, 200, 84),
            new SmallButton("guild_arms_apply").OnClick(() => ApplyClickedEvent?.Invoke()).At(418, 348, 190, 84)).Sized(610, 436);
        CurrentPart = COAPart.Helm;
    }

    public event Action? ApplyClickedEvent, SuggestClickedEvent, DiscardClickedEvent;

    /// <summary>After the last part comes the first.</summary>
    public COAPart CurrentPart
    {
        get;
        set
        {
            field = value > COAPart.EmblemColor ? COAPart.Helm : value < COAPart.Helm ? COAPart.EmblemColor : value;
            _partName.TextID = $"coa_feature_name_{(int)field}";
            UpdateDesignLabel();
        }
    }

    public void UpdateDesignLabel()
    {
        for (int i = 0; i < Colors.Length; i++) _swatches[i].Color = _view.ColorOf(Colors[i]);
        _designName.Text = $"{_view[CurrentPart] + 1} / {COAView.CountOf(CurrentPart)}";
    }

    private void Step(int step)
    {
        _view[CurrentPart] += step;
        UpdateDesignLabel();
    }

    private void Add(Caption name, float top, Action previous, Action next) => this.With(
        new Tool(Sign.Previous).OnClick(previous).At(0, top), new Tray(name.Fill(12, 0, 12, 4)).At(100, top, 410, 88),
        new Tool(Sign.Next).OnClick(next).At(522, top));
}
