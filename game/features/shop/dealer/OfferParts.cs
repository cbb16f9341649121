using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the cards of the dealer share.</summary>
internal static class OfferParts
{
    /// <summary>Gives a list as many shown items as there are things. Items are made when they are first needed, and used again.</summary>
    public static void ShowEach<TItem, TThing>(
        this Component list, List<TItem> items, IEnumerable<TThing> things, Func<TItem> make, Action<TItem, TThing, int> show) where TItem : Component
    {
        int count = 0;
        foreach (var thing in things)
        {
            if (count == items.Count)
            {
                items.Add(make());
                list.With(items[count]);
            }
            items[count].Shown = true;
            show(items[count], thing, count++);
        }
        foreach (var spare in items.Skip(count)) spare.Shown = false;
    }
}

/// <summary>The amount that there would be without the bonus, struck through.</summary>
internal sealed class StruckAmount : Label
{
    private const float BesideDigits = 20, DigitWidth = 14, Thickness = 3;

    private readonly Image _line = new();

    public StruckAmount(SKColor line) : base("", Sizes.Note)
    {
        _line.Color = line;
        this.Centered().With(_line);
    }

    /// <param name="amount">Nothing, while there is no bonus.</param>
    public void Show(int? amount)
    {
        Shown = amount != null;
        Text = amount?.ToNumberString() ?? "";
        _line.Sized(BesideDigits + Text.Length * DigitWidth, Thickness);
    }
}

/// <summary>Lets a picture breathe and glint while the pointer is on its object.</summary>
/// <param name="depth">By how much of its size.</param>
internal sealed class Temptation(Image picture, float depth) : Component, IPointerOver, IFrameStep
{
    private const float Speed = 3;

    private bool _isSelected;

    public void OnPointerEnter(PointerEvent pointer) => Select(true);
    public void OnPointerExit(PointerEvent pointer) => Select(false);

    public void Frame()
    {
        if (_isSelected) picture.Rect.Scale = new(1 + depth * MathF.Sin(Speed * (float)Clock.GameTime));
    }

    protected override void OnHidden() => Select(false);

    private void Select(bool isSelected)
    {
        _isSelected = isSelected;
        picture.SetGlint(isSelected).Rect.Scale = new(1);
    }
}
