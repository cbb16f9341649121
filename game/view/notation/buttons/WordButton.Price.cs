using System.Numerics;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

public abstract partial class WordButton : IFrameStep
{
    private bool _isTooDear;
    private Price _priceMeant = Price.Free;
    private Glance _atPrice = new(Glance.AtWords), _atQuestion = new(Glance.AtWords), _atPromise = new(Glance.AtWords);
    // It has become dear before the player's eyes.
    private bool _wasFree;
    private string _promiseMeant = "";

    /// <summary>Stands after the words. While the player cannot pay, it is red and the button is disabled and tells what is missing.</summary>
    public Price Price
    {
        get;
        set
        {
            if (field == value) return;
            if (value.IsMoreThan(field))
            {
                _wasFree = !field.IsDear && IsShown && !_atPrice.BeginsNow;
                _atPrice.Begin();
            }
            field = value;
            ShowPrice();
        }
    } = Price.Free;

    /// <summary>
    /// What a click brings, where that stands beside the button and may change by itself. A click that was on its way then does not count.
    /// </summary>
    public string Promise
    {
        get;
        set
        {
            if (field == value) return;
            if (IsShown && field.Length > 0) _atPromise.Begin();
            field = value;
        }
    } = "";

    private bool IsPriceRead => _atPromise.IsOver && (!Price.IsDear || Price.IsTooDear || _atPrice.IsOver);

    /// <summary>
    /// For a click that has an answer of its own to a price that is too dear, such as the way to the dealer. The button is only dark then.
    /// </summary>
    public bool WorksWhenTooDear { get; set; }

    /// <summary>
    /// What it does can be done only now and then, such as the fight of the day. A key that is pressed twice does not use that up, and whoever
    /// goes from one fight to the next with Return has not seen that this one takes a mushroom.
    /// </summary>
    public bool IsRare
    {
        get;
        init
        {
            field = value;
            _atPrice = new(value ? Glance.AtScene : Glance.AtWords);
        }
    }

    /// <summary>Why it cannot be pressed, in words. While there are any, the button is disabled and tells them.</summary>
    public string Hindrance
    {
        get;
        set
        {
            field = value;
            UpdateState();
        }
    } = "";

    /// <summary>The first click turns its words into "Confirm", and only the second counts. New words take the question back.</summary>
    public bool NeedsConfirmation { get; set; }

    public bool IsAsking
    {
        get;
        private set
        {
            if (field == value) return;
            field = value;
            if (value) HoldKeys();
            _caption.Localize();
        }
    }

    protected override bool IsBarred => Hindrance.Length > 0 || _isTooDear && !WorksWhenTooDear;

    protected override bool LooksDark => _isTooDear;

    /// <summary>
    /// A key may press the button now: it takes no mushrooms or hourglasses, or has said so for a moment, and so has its question. Whoever
    /// hammers on a key has not looked up, and the moment begins anew.
    /// </summary>
    public bool TakesKey()
    {
        if (IsPriceRead && _atQuestion.IsOver) return true;
        _atPrice.Begin();
        _atQuestion.Begin();
        return false;
    }

    /// <summary>It asks something now, and a key that is pressed twice is no answer.</summary>
    public void HoldKeys() => _atQuestion.Begin();

    /// <summary>The player may get or spend something while the button is shown.</summary>
    public void Frame()
    {
        if (Price.IsTooDear != _isTooDear) ShowPrice();
        if (IsRare && Pace.IsCovered(this)) HoldKeys();
    }

    /// <summary>
    /// Quick clicks on one price all count, but none pays more than what stood here at the first. Whoever clicks on has seen what is new, unless
    /// that takes mushrooms or hourglasses. Nor does a click pay when the button was free until a moment before.
    /// </summary>
    public override void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.ClickCount == 1) _priceMeant = pointer.IsStray || (_wasFree && !IsPriceRead) ? Price.Free : Price;
        if (_atPromise.IsOver) _promiseMeant = Promise;
        base.OnPointerDown(pointer);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (_promiseMeant != Promise) return;
        if (!Price.IsMoreThan(_priceMeant)) base.OnPointerClick(pointer);
        else if (!Price.IsDear) _priceMeant = Price;
    }

    public override bool OnKey(RawInput.KeyDown key) =>
        key is { Key: Key.Return or Key.Space, IsRepeat: false } && GameLoop.Current.Focus.IsVisible && !TakesKey() || base.OnKey(key);

    protected override void OnClicked()
    {
        if (IsAsking && GameLoop.Current.Pointer.IsDoubleClick) return;
        IsAsking = NeedsConfirmation && !IsAsking;
        if (!IsAsking) base.OnClicked();
    }

    protected override void OnShown()
    {
        base.OnShown();
        (_wasFree, _atPromise) = (false, new(Glance.AtWords));
        _atPrice.Begin();
        if (IsRare) HoldKeys();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        IsAsking = false;
    }

    private void ShowPrice()
    {
        _isTooDear = Price.IsTooDear;
        _caption.Localize();
        Dress();
    }

    private sealed class Reason : ToolTip
    {
        private readonly WordButton _button;

        public Reason(WordButton button)
        {
            _button = button;
            GetText = () => button.Hindrance.Length > 0 ? button.Hindrance : button.Price.Shortfall;
        }

        public override bool IsHit(Vector2 worldPoint) => _button.IsBarred && base.IsHit(worldPoint);
    }
}
