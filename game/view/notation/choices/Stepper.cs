namespace VantorGames.HarnockAndZindle.View;

/// <summary>A slider for a whole number, between the tools for one less and one more.</summary>
public sealed class Stepper : Line, IFrameStep
{
    private readonly AmountSlider _slider;
    private readonly Tool _fewer = new(Sign.Minus), _more = new(Sign.Plus);

    public Stepper(AmountSlider slider)
    {
        (_slider, slider.WholeNumbers) = (slider, true);
        this.With(_fewer.OnClick(() => slider.Value--), new Column(slider) { Along = Engine.Layout.Align.Center }.Grows(),
            _more.OnClick(() => slider.Value++));
    }

    public void Frame()
    {
        _fewer.Interactable = _slider.Interactable && _slider.Value > _slider.Min;
        _more.Interactable = _slider.Interactable && _slider.Value < _slider.Max;
    }
}
