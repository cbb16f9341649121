using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed record ProviderIconEntry(int id, string iconName);

/// <summary>The marks of those who take the money on the web.</summary>
public sealed record ProviderIconMapping(IReadOnlyList<ProviderIconEntry> Entries, IReadOnlyDictionary<string, Sprite> Icons)
{
    public string? GetProviderIconName(long id) => Entries.FirstOrDefault(entry => entry.id == id)?.iconName;

    public Sprite? GetProviderIcon(long id) => GetProviderIconName(id) is { } name ? Icons.GetValueOrDefault(name) : null;
}

/// <summary>A choice between providers, for a catalog that has several. A store is a single payment method and needs none.</summary>
public sealed class PaymentMethodSelection : Column
{
    private const float ButtonWidth = 240, ButtonHeight = 100;

    private readonly DealerPaymentMethodButton _current = new();
    private readonly Columns _methods = new();
    private readonly List<DealerPaymentMethodButton> _providerButtons = [];
    private readonly ProviderIconMapping _mapping;
    private readonly Action<PaymentInfo> _onProviderChange;

    public PaymentMethodSelection(ProviderIconMapping mapping, Action<PaymentInfo> onProviderChange)
    {
        (_mapping, _onProviderChange) = (mapping, onProviderChange);
        this.With(new Line(_current.OnClick(() => SetToggle(!_methods.Node.ActiveSelf)), new Icon(Sign.Next)), _methods.Hidden());
    }

    /// <summary>Shows or hides the list.</summary>
    public void SetToggle(bool isOn) => _methods.Shown = isOn;

    /// <summary>Lists each provider once, but only those who sell the chosen package.</summary>
    /// <returns>The first payment method.</returns>
    public PaymentInfo? UpdatePaymentMethods(IReadOnlyList<PaymentInfo> infos, PaymentPackage? selectedPackage)
    {
        var offered = infos.DistinctBy(info => info.ProviderID).Where(info => selectedPackage == null || info.ContainsPackage(selectedPackage));
        _methods.ShowEach(_providerButtons, offered, () => new DealerPaymentMethodButton(), (button, info, _) =>
            button.OnClick(() => ChangeProvider(info)).Mark.Sprite = _mapping.GetProviderIcon(info.ProviderID));
        return infos.Count > 0 ? infos[0] : null;
    }

    public void ChangeProvider(PaymentInfo paymentInfo)
    {
        _current.Mark.Sprite = _mapping.GetProviderIcon(paymentInfo.ProviderID);
        _onProviderChange(paymentInfo);
    }

    private sealed class DealerPaymentMethodButton : FramedButton
    {
        public DealerPaymentMethodButton() : base("small", ButtonHeight)
        {
            Face.AddChild(Mark.Fill(Gap.Row));
            this.Wide(ButtonWidth).High(ButtonHeight);
        }

        public Image Mark { get; } = new() { PreserveAspect = true };
    }
}
