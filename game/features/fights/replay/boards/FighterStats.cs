/*
 * Shows five attributes as icons with numbers, spread evenly over the given width. The constructor
 * builds the places once, and Show only changes the numbers and what their tooltips say, so it can
 * be called again for another fighter.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The five numbers of a fighter in a row. Great ones are written short, and tell the whole in a tooltip.</summary>
public sealed class FighterStats : Component
{
    private const long Thousand = 1000, Short = 10_000, Million = 1_000_000;

    /// <summary>
    /// The order is shared: Show lists its values in the same one and casts the index to
    /// AttributeType, so a change here has to be made there too.
    /// </summary>
    private static readonly Sign[] Signs = [Sign.Strength, Sign.Dexterity, Sign.Intelligence, Sign.Constitution, Sign.Luck];

    private readonly Label[] _numbers = [.. Signs.Select(_ => new Label("", Sizes.Note))];
    private readonly ToolTip[] _tips = new ToolTip[Signs.Length];

    public FighterStats(float width)
    {
        float part = width / Signs.Length;
        for (int i = 0; i < Signs.Length; i++)
        {
            var place = new Image { Color = SKColors.Transparent, TakesHits = true };
            this.With(place.With(new Icon(Signs[i], 36).At(0, 4), _numbers[i].At(41, 0, part - 43, 44)).At(i * part, 0, part, 44));
            _tips[i] = place.Node.Add(new ToolTip());
        }
        this.Sized(width, 44);
    }

    public void Show(Combatant fighter)
    {
        ReadOnlySpan<long> values = [fighter.Strength, fighter.Dexterity, fighter.Intelligence, fighter.Constitution, fighter.Luck];
        for (int i = 0; i < values.Length; i++)
        {
            (long value, var attribute) = (values[i], (AttributeType)i);
            _numbers[i].Text = Write(value);
            // Value and attribute are declared inside the loop, so each tooltip keeps its own
            // pair. Its text is only put together when it is asked for.
            _tips[i].GetText = () => $"{LocaProvider.Localize(AttributeLocaHelper.GetAttributeTextID(attribute))}: {value.ToNumberString()}";
        }
    }

    /// <summary>
    /// 9,999 is written in full. 12,345 becomes 12 with the text for thousands, as the division
    /// drops the rest, and 999,999 becomes 999.
    /// </summary>
    private static string Write(long value) => value switch
    {
        < Short => value.ToNumberString(),
        < Million => LocaProvider.Localize("fight_thousands", (value / Thousand).ToNumberString()),
        _ => ResourceLocaHelper.LocalizeAndShorten(value)
    };
}
