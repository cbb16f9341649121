/*
 * Serves the pictures that go around the pets, by bundle and asset name. Bundles is a table of
 * Picture objects, built once when the class is initialised; Contents lists its names and Find
 * looks one up. Nest, Note, Figure and Creature each wrap a painter in a Picture of a given size,
 * handing it over as a function.
 */
namespace VantorGames.Art.Pets;

/// <summary>What surrounds the pets, and the pictures of the info dialog and of celebrations.</summary>
internal sealed class PetFamily : IFamily
{
    /// <summary>
    /// Homes.Nest draws with fixed coordinates for 640 x 240, so the nest can't be resized here
    /// alone.
    /// </summary>
    private const int InfoSize = 320, HeaderSize = 720, NestWidth = 640, NestHeight = 240;

    /// <summary>
    /// Must stand above Bundles, whose initialiser reads it; the other way round it would still be
    /// null. A name listed twice would make ToDictionary throw.
    /// </summary>
    private static readonly (string Name, Sign Sign)[] Illustrations =
    [
        ("druid", Sign.Druid), ("bard", Sign.Bard), ("battle_mage", Sign.BattleMage), ("dungeons", Sign.Dungeons), ("key", Sign.Key),
        ("portal", Sign.Portal), ("ticket", Sign.Ticket), ("constitution", Sign.Constitution), ("guild", Sign.Guild), ("chest", Sign.Chest),
        ("strength", Sign.Strength), ("intelligence", Sign.Intelligence), ("leave", Sign.Leave), ("hall_of_fame", Sign.HallOfFame)
    ];

    private static readonly Dictionary<string, Dictionary<string, Picture>> Bundles = new()
    {
        ["pets"] = new() { ["nest/0"] = Nest(isFront: false), ["nest/1"] = Nest(isFront: true), ["shine"] = Token.Shine(256, SKColors.White) },
        ["info"] = new(Illustrations.ToDictionary(picture => picture.Name, picture => Token.Plain(picture.Sign, InfoSize)))
        {
            // These keys are set after the signs are copied in, so one equal to a sign's name
            // would replace that sign without an error.
            ["eagle"] = Figure(InfoSize, Eagle.Paint), ["fireball"] = Figure(InfoSize, ink => Spells.Ball(ink, Fights.Element.Fire)),
            ["bear"] = Creature(InfoSize, Animals.Bear), ["ghost"] = Creature(InfoSize, Undead.Ghost),
            ["mimic"] = Creature(HeaderSize, Oddities.Mimic), ["imp"] = Creature(HeaderSize, Spirits.Imp)
        },
        ["idlegame/idlegameunlock"] = new() { ["hz_idle_game_goblin_head"] = Picture.Square(HeaderSize, size => Band.Render(0, size, null)) },
        ["icons"] = new(Homes.Names.Index().ToDictionary(home => "home_" + home.Item,
            home => Token.Painted(128, ink => Homes.Emblem(ink, home.Index, 64, 64, 108))))
        {
            ["symbol_bard_note_bad"] = Note(Palette.Bronze), ["symbol_bard_note_medium"] = Note(Palette.Silver),
            ["symbol_bard_note_good"] = Note(Palette.Gold)
        }
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Bundles.Select(bundle => (bundle.Key, (IEnumerable<string>)bundle.Value.Keys));

    /// <summary>
    /// Gives null for an unknown bundle as well as for an unknown name. Both must match exactly,
    /// case included.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => Bundles.GetValueOrDefault(bundle)?.GetValueOrDefault(asset.Name);

    private static Picture Nest(bool isFront) =>
        new(NestWidth, NestHeight, () => Studio.Figure(NestWidth, NestHeight, 7, ink => Homes.Nest(ink, isFront), NestWidth, 5));

    private static Picture Note(SKColor metal) => Figure(128, ink => Blunt.Note(ink, metal));

    private static Picture Figure(int size, Action<Ink> paint) => Picture.Square(size, pixels => Studio.Figure(pixels, 3, paint, outline: 6));

    private static Picture Creature(int size, Body body) => Figure(size, ink =>
    {
        // Shrinks the creature but keeps it centred: x 256 lands on 26 + 230.4 = 256.4, and y 480
        // on 472.
        using var _ = ink.Posed(26, 40, 0, 0.9f);
        body(ink, new(0, Mood.Calm, new Dice(size)));
    });
}
