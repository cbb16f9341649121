/*
 * Holds the text colours as read-only values of an instance, each named for its use. The boosts
 * from potions are reached by index through GetTemporaryBoost, the others by property. Several
 * uses share a shade but not a value, so each can be changed alone.
 */
using SkiaSharp;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The colours of texts by what they say, for texts on wood.</summary>
public sealed class HZFontColorConstants
{
    /// <summary>
    /// Returned for an index out of range instead of an exception, so a mistake shows up on the
    /// screen.
    /// </summary>
    private static readonly SKColorF Missing = SKColors.Magenta;

    // Of potions: the five attributes, then life. None may be taken for a plain number or for one that equipment raises.
    private readonly SKColorF[] _temporaryBoosts =
    [
        new SKColor(0xFFFF9E5E), new SKColor(0xFF6FDCCB), new SKColor(0xFF8DBDE8), new SKColor(0xFFF2C640), new SKColor(0xFFC3A6EA),
        new SKColor(0xFFF5A3C4), new SKColor(0xFFF07050),
    ];

    /// <summary>
    /// The hexadecimal values have alpha first, and FF makes them opaque.
    /// </summary>
    public SKColorF Default { get; } = new SKColor(0xFFFBEBC6);
    public SKColorF Description { get; } = new SKColor(0xFFD9BE92);
    public SKColorF DescriptionHighlight { get; } = new SKColor(0xFFFFD37A);
    public SKColorF Disabled { get; } = new SKColor(0xFFB5A797);
    public SKColorF DisabledDark { get; } = new SKColor(0xFF5E5143);
    public SKColorF EquipmentBoost { get; } = new SKColor(0xFFB4DD7C);
    public SKColorF EpicQuote { get; } = new SKColor(0xFFF2B632);
    public SKColorF SpecialQuest { get; } = new SKColor(0xFFFF5126);
    public SKColorF GuildInactive { get; } = new SKColor(0xFFB5A797);
    /// <summary>
    /// Given as parts from 0 to 1, not as bytes; without a fourth number the colour is opaque.
    /// </summary>
    public SKColorF BlacksmithActionColor { get; } = new(0.31f, 0.72f, 0.98f);
    public SKColorF Red { get; } = new SKColor(0xFFFFAE99);
    /// <summary>
    /// Follows Red, unlike Green and EquipmentBoost, which are equal but set separately.
    /// </summary>
    public SKColorF Error => Red;
    public SKColorF Green { get; } = new SKColor(0xFFB4DD7C);
    public SKColorF GuildGreen { get; } = new SKColor(0xFF9CD08A);
    public SKColorF Grey { get; } = new SKColor(0xFFB5A797);
    public SKColorF White { get; } = SKColors.White;
    public SKColorF TabHighlightColor { get; } = new SKColor(0xFFFFD37A);

    /// <summary>
    /// Valid from 0 to 6, in the order of the array; -1 and 7 give Missing.
    /// </summary>
    public SKColorF GetTemporaryBoost(int index) => index >= 0 && index < _temporaryBoosts.Length ? _temporaryBoosts[index] : Missing;
}
