/*
 * Builds the panel that describes a class, with its sign, name and main attribute at fixed places
 * and the text on a card below.
 */
namespace VantorGames.HarnockAndZindle.Features;

internal sealed partial class ClassInfo
{
    private readonly Icon _sign = new(Sign.Warrior, 132);
    private readonly Caption _name = new Caption("", 60).ToLeft();
    private readonly Note _main = new("main_attribute");
    private readonly Label _attribute = new();
    private readonly Paragraph _text = new("", 34);
    private readonly Group _group = new();

    /// <summary>
    /// All contents hang in _group, so the group can be changed without touching the panel.
    /// </summary>
    public ClassInfo() => this.With(new Panel(_group.Fill().With(
        _sign.At(56, 56),
        _name.At(210, 60, 520, 76),
        _main.At(212, 138, 220, 44), _attribute.At(420, 138, 300, 44),
        new Card(_text.Fill(32, 26, 32, 26)).At(50, 222, 686, 330))).Fill());
}
