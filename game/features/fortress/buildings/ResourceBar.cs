namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The two amounts of a <see cref="ResourceBar"/>.</summary>
public enum BarType { Primary = 0, Secondary = 1 }

/// <summary>An amount out of a maximum, after its sign. A second, larger amount shows as stripes, to preview a change.</summary>
public class ResourceBar : Component, IGround
{
    private readonly Bar _bar;
    private readonly SKColor _liquid;

    public ResourceBar(Sign sign, SKColor liquid)
    {
        (_bar, _liquid) = (new Bar(liquid), liquid);
        Node.GetOrAdd<ToolTip>().GetText = GetToolTipText;
        _bar.Text.Fill(56, 0, 36, 2);
        this.With(_bar.Fill(34, 8, 0, 8), new Icon(sign, 78).At(0, -2)).Sized(390, 74);
    }

    public Roles Roles => Roles.OnWood;
    public long Max { get; set => Update(ref field, value); } = 1;
    public long Amount { get; set => Update(ref field, value); }
    public long SecondaryAmount { get; set => Update(ref field, value); }
    /// <summary>The amount that the words and the colour tell of.</summary>
    public BarType AmountTextDisplayOrigin { get; set => Update(ref field, value); }

    protected long ShownAmount => GetBarTypeAmount(AmountTextDisplayOrigin);

    public long GetBarTypeAmount(BarType type) => type == BarType.Primary ? Amount : SecondaryAmount;

    public void UpdateBar()
    {
        _bar.Liquid = GetLiquid() ?? _liquid;
        _bar.Value = ShareOf(Amount);
        _bar.Ghost = SecondaryAmount > Amount ? ShareOf(SecondaryAmount) : 0;
        _bar.Text.Text = GetAmountText();
    }

    /// <summary>Another colour than its own.</summary>
    protected virtual SKColor? GetLiquid() => null;
    protected virtual string GetToolTipText() => GetAmountText();
    protected string GetAmountText() => $"{ShownAmount.ToNumberString()} / {Max.ToNumberString()}";

    private float ShareOf(long amount) => Max > 0 ? (float)Math.Min((double)amount / Max, 1) : 0;

    private void Update<T>(ref T stored, T value)
    {
        stored = value;
        UpdateBar();
    }
}
