/*
 * Hands out the pictures of a fight by bundle and asset name. Fixed ones wait in Pictures, which
 * the initializer begins and the static constructor completes with the numbered films, hits and
 * notes. Find looks there first and otherwise builds a picture of magic or an arrow from the
 * number in the name, while Contents lists the names on offer. The drawing itself is handed over
 * as a delegate that calls Bursts, Blunt, Spells, Marks or Festival.
 */
using System.Globalization;

namespace VantorGames.Art.Fights;

/// <summary>
/// What flies and bursts in a fight: "items/fightanimations" has the hits, the films of claws and flames ("hit_animation_1/0") and the weapons
/// of those who have none ("fight_weapon_4"), "items/magehits" and the two bundles of shots what magic and bows do, and "fights" the star
/// behind a great number and the way of a weapon. Everything that flies does so to the right.
/// </summary>
internal sealed class FightFamily : IFamily
{
    /// <summary>
    /// These have to stay constants, because Find uses three of them as patterns in its switch.
    /// </summary>
    private const string Animations = "items/fightanimations", Hits = "items/magehits", MageShots = "items/mageshots",
        ScoutShots = "items/scoutshots";
    /// <summary>
    /// Films and Notes are bound to the arrays in the static constructor, five painters and three
    /// tones. A larger number would run past the array and make the whole type fail to initialize.
    /// </summary>
    private const int FilmLength = 7, Films = 5, WeaponHits = 4, Notes = 3;

    /// <summary>
    /// Keys are compared exactly, capitals included. Entries are set by index, so a repeated key
    /// silently replaces the earlier picture.
    /// </summary>
    private static readonly Dictionary<(string Bundle, string Name), Picture> Pictures = new()
    {
        [("fights", "burst")] = new(640, 480, () => Studio.Figure(640, 480, 5, Bursts.Critical, 640, 6)),
        [("fights", "swing")] = Picture.Square(512, pixels => Studio.Figure(pixels, pixels, 7, Bursts.Swing, 512, outline: 0, grain: false)),
        [("locations/arenaeventbackground-ol", "overlay/0")] = new(Festival.Width, Festival.Height,
            () => Studio.Figure(Festival.Width, Festival.Height, 3, Festival.Paint, Festival.Width, 0)),
        [(Animations, "mushroom_catapult")] = Square(260, ink => GameIcon.On(ink, Sign.Mushroom, 256, 256, 440)),
        [(Animations, "arrow_hit")] = Square(260, Bursts.Arrow),
        [(Animations, "magic_shield")] = Square(460, Spells.Shield, outline: 0),
        [(Animations, "magic_glove")] = Square(260, Spells.Glove),
        [(Animations, "magic_fireball")] = Square(300, ink => Spells.Ball(ink, Element.Fire)),
        [(Animations, "rage")] = Square(260, Bursts.Rage),
        [(Animations, "revival_potion")] = Square(240, ink =>
        {
            using var _ = ink.Posed(256, 250, 8, 0.94f);
            Sundries.Paint(ink, 12, 16);
        }),
        [(Animations, "highlight")] = Square(240, ink => ink.Glow(256, 256, 240, Palette.Candle), outline: 0),
        [(Animations, "fight_weapon_0")] = Square(300, ink => Blunt.Fist(ink, Palette.Rose)),
        [(Animations, "fight_weapon_4")] = Square(300, Blunt.Club),
        [(Animations, "fight_weapon_5")] = Square(300, Blunt.Bone),
        [(Animations, "fight_weapon_7")] = Square(300, ink => Blunt.Fist(ink, Palette.Stone))
    };

    /// <summary>
    /// Runs once, after the field initializers, so Pictures already exists here.
    /// </summary>
    static FightFamily()
    {
        Action<Ink, float>[] films = [Marks.Claws, Marks.Swoosh, Marks.Splat, Marks.Fire, Marks.Dive];
        for (int film = 0; film < Films; film++)
            for (int i = 0; i < FilmLength; i++)
            {
                // Takes the middle of each seventh, from about 0.07 to 0.93, so a film has no
                // frame at exactly 0 or 1. Both values are locals of this pass, which the delegate
                // can keep when it runs later.
                var (paint, time) = (films[film], (i + 0.5f) / FilmLength);
                // Films are named from 1 but frames from 0: the first is "hit_animation_1/0".
                // Swoosh and Fire, films 1 and 3 in the array, go without an outline.
                Pictures[(Animations, $"hit_animation_{film + 1}/{i}")] = Square(360, ink => paint(ink, time), film is 1 or 3 ? 0 : 5);
            }
        for (int i = 0; i < WeaponHits; i++)
        {
            // The copy is needed because the loop has a single i for all passes: a delegate run
            // after the loop would find 4 in it.
            int seed = i;
            Pictures[(Animations, $"weapon_hits/{i}")] = Square(320, ink => Bursts.Blow(ink, seed));
        }
        for (int i = 0; i < Notes; i++)
        {
            var tone = new[] { Palette.Bronze, Palette.Silver, Palette.Gold }[i];
            Pictures[(Animations, $"bard_notes/{i}")] = Square(160, ink => Blunt.Note(ink, tone));
        }
    }

    /// <summary>
    /// The generated names must keep their number as the third part between underscores, since that
    /// is where Find reads it. Find also answers for numbers beyond the ten listed here.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        .. Pictures.Keys.GroupBy(key => key.Bundle).Select(shelf => (shelf.Key, shelf.Select(key => key.Name))),
        (Hits, Enumerable.Range(1, 10).Select(i => $"hit_2_{i}")), (MageShots, Enumerable.Range(1, 10).Select(i => $"shot_2_{i}")),
        (ScoutShots, Enumerable.Range(1, 10).Select(i => $"shot_3_{i}_1"))
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (Pictures.TryGetValue((bundle, asset.Name), out var known))
            return known;
        // "hit_2_10" gives 10 and "shot_3_7_1" gives 7. A name with fewer than three parts, or a
        // third part that is no valid int, gives 0 and still gets a picture in the three bundles
        // below; another bundle gets null.
        int index = asset.Name.Split('_') is [_, _, var number, ..] && int.TryParse(number, CultureInfo.InvariantCulture, out int parsed)
            ? parsed
            : 0;
        return bundle switch
        {
            Hits => Square(320, ink => Spells.Burst(ink, Spells.ElementOf(index))),
            MageShots => Square(260, ink => Spells.Ball(ink, Spells.ElementOf(index))),
            ScoutShots => Square(260, ink => Blunt.Shaft(ink, index)),
            _ => null
        };
    }

    /// <summary>
    /// The painter works on a grid of 512 whatever the size, so size changes the pixels and not the
    /// coordinates.
    /// </summary>
    private static Picture Square(int size, Action<Ink> paint, float outline = 7) =>
        Picture.Square(size, pixels => Studio.Figure(pixels, 7, paint, 512, outline));
}
