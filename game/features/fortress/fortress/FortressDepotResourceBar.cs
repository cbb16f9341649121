/*
 * Draws the fill of one store as a bar with numbers and a tooltip. Show sets the bar and remembers
 * its figures in _shown, from which the tooltip builds its text when asked.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How much of a material lies in a store, and how much would lie there afterwards.</summary>
public sealed class FortressDepotResourceBar : Component, IGround
{
    private readonly Bar _bar;
    private readonly ResourceType _resource;
    private (long Amount, long Max) _shown;

    public FortressDepotResourceBar(ResourceType resource)
    {
        // Anything other than wood gets the look of stone.
        var (sign, liquid) = resource == ResourceType.Wood ? (Sign.Wood, Dye.Leaf) : (Sign.Stone, Dye.Denim);
        _resource = resource;
        _bar = new Bar(liquid);
        Node.GetOrAdd<ToolTip>().GetText = GetToolTipText;
        _bar.Text.Fill(56, 0, 16, 2);
        this.With(_bar.Fill(34, 8, 0, 8), new Icon(sign, 78).At(0, -2)).Sized(390, 74);
    }

    public Roles Roles => Roles.OnWood;

    /// <param name="after">What will lie here, when it is another amount.</param>
    public void Show(long amount, long max, long? after = null)
    {
        // With 800 of 1000 and an after of 500, the bar stands at 500, the text reads 500 of 1000,
        // and the ghost marks 0.8, the amount held now. Without after the comparison is false and
        // the ghost is 0.
        long shown = after ?? amount;
        _shown = (shown, max);
        // A maximum of at least 1 keeps the bar and the division below valid for a store with no
        // room.
        _bar.Max = Math.Max(1, max);
        _bar.Value = Math.Min(shown, max);
        _bar.Ghost = after < amount ? (float)amount / Math.Max(1, max) : 0;
        _bar.Text.Text = $"{shown.ToNumberString()} / {max.ToNumberString()}";
        _bar.Text.Color = shown >= max && max > 0 ? Roles[Role.Good] : Caption.Cream;
    }

    private string GetToolTipText()
    {
        string name = ResourceLocaHelper.GetResourceTypeDisplayText(_resource, useSmall: true).MakeWhite();
        string amount = $"{_shown.Amount.ToNumberString()} / {_shown.Max.ToNumberString()}";
        return $"{name} \n{(_shown.Amount > _shown.Max ? amount.MakeRed() : amount.MakeYellow())}";
    }
}
