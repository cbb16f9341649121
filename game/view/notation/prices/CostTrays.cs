namespace VantorGames.HarnockAndZindle.View;

/// <summary>A price of several goods, each in a tray of its own. What the player lacks is red.</summary>
public sealed class CostTrays : Columns
{
    private readonly List<Amount> _trays = [];

    public Price Price
    {
        get;
        set
        {
            field = value;
            while (_trays.Count < value.Costs.Count) this.With(AddTray());
            foreach (var (i, tray) in _trays.Index())
            {
                tray.Shown = i < value.Costs.Count;
                if (tray.Shown) Show(tray, value.Costs[i]);
            }
        }
    } = Price.Free;

    private Amount AddTray()
    {
        _trays.Add(new Amount(Sign.Gold));
        return _trays[^1];
    }

    private void Show(Amount tray, Cost cost) => (tray.Sign, tray.NameID, tray.Value, tray.Color) =
        (cost.Good.Sign, cost.Good.NameID, cost.Number, Roles.OnWood[Price.Missing(cost) > 0 ? Role.Bad : Role.Text]);
}
