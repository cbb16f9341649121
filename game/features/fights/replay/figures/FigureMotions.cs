/*
 * Holds the timed movements of three kinds of fighters, heroes, monsters and troops, as one full
 * set for each. FightFigure wears one set at a time, plays a motion from it and asks
 * FigureMotion.At for the pose and the place of the body; a motion that neither stays nor repeats
 * gives way to the Rest of the same set. The sets are shared, and FightFigure compares against
 * them to tell whom it shows. In every motion the first beat is at 0 and the times rise, since At
 * searches for the next later beat and divides by the gap before it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All that a figure can do in a fight. Blows land at <see cref="Impact"/>.</summary>
public sealed record FigureMotions
{
    /// <summary>
    /// Strike, Jab and Block all have a beat at Impact, so a Block begun together with a Strike
    /// gives way just after the hit, at 0.5. Impact must stay between its neighbours, 0.34 in
    /// Strike and 0.5 in Block, or the beats fall out of order.
    /// </summary>
    public const float Impact = 0.46f, Round = 1;
    /// <summary>When a bow or a staff lets go.</summary>
    public const float Release = 0.33f;

    /// <summary>
    /// FightFigure measures the top of the head and the reach only in Rest and Enter, so raised
    /// arms or weapons do not count. As it repeats, it runs by the clock alone and ignores Speed.
    /// </summary>
    public required FigureMotion Rest { get; init; }
    /// <summary>
    /// From 0.34 to Impact takes 0.12 seconds, less than the 0.15 below which a way is thrown. For
    /// a hero those 0.12 seconds are shared by three pictures, "windup~strike~33",
    /// "windup~strike~66" and "strike", 0.04 seconds each.
    /// </summary>
    public required FigureMotion Strike { get; init; }
    /// <summary>With the weapon in the other hand.</summary>
    public required FigureMotion Jab { get; init; }
    /// <summary>
    /// The hero has no beat at Release: 0.33 lies between "shoot" at 0.3 and "loose" at 0.38, where
    /// the picture between the two is seen until 0.34. Monsters do have a beat there.
    /// </summary>
    public required FigureMotion Shoot { get; init; }
    public required FigureMotion Cast { get; init; }
    /// <summary>
    /// Below 0 X leads away from the opponent. Upright, FightFigure keeps only 0.35 of such a way,
    /// so a hero's -92 becomes about -32.
    /// </summary>
    public required FigureMotion Reel { get; init; }
    public required FigureMotion ThrownBack { get; init; }
    public required FigureMotion Dodge { get; init; }
    /// <summary>From the moment in which the other raises his weapon.</summary>
    public required FigureMotion Block { get; init; }
    /// <summary>
    /// It must stay, or the beaten would return to Rest and stand up. Upright, FightFigure replaces
    /// X of the hero's fall by a slide that ends after 0.4 seconds, the beat at which he first
    /// lies, so the two times belong together.
    /// </summary>
    public required FigureMotion Fall { get; init; }
    /// <summary>
    /// Repeats until another motion is played. The last beat is not blended into the first, so the
    /// two should be close if no jump is to be seen.
    /// </summary>
    public required FigureMotion Cheer { get; init; }
    /// <summary>
    /// Starts 900 units behind the figure's place. FightFigure does not shorten this way upright,
    /// and lets walls move only here.
    /// </summary>
    public required FigureMotion Enter { get; init; }
    /// <summary>Beaten, and not quite sure by what.</summary>
    public required FigureMotion Lie { get; init; }

    /// <summary>What somebody with these in his hands will do, the most urgent first.</summary>
    public IEnumerable<FigureMotion> For(Item? weapon, Item? otherHand)
    {
        // Empty hands, or a weapon without a matching identifier, lead to Strike.
        var attack = weapon?.FightWeaponIdentifier is { Type: ItemType.Weapon } held ? held.Class switch
        {
            Class.Scout => Shoot,
            Class.Mage => Cast,
            _ => Strike
        } : Strike;
        FigureMotion[] ofOtherHand = otherHand?.Type switch { ItemType.Weapon => [Jab], ItemType.Shield => [Block], _ => [] };
        // The order is that in which the pictures are asked for. ThrownBack and Lie are left out
        // at no cost: for heroes, Reel already brings "hurt", "ready" and the picture between
        // them, and Fall brings "fall".
        return [Enter, attack, .. ofOtherHand, Reel, Dodge, Fall, Cheer];
    }

    /// <summary>
    /// Static initializers run from top to bottom: OfTroops copies OfMonsters and has to stay below
    /// it, or it would copy null.
    /// </summary>
    public static FigureMotions OfHeroes { get; } = new()
    {
        Rest = new(new(0, "ready"), new(1.1f, "ready", Squash: 0.014f), new(2.2f, "ready")) { Repeats = true },
        Strike = new(new(0, "ready"), new(0.16f, "windup", 10, 0, 0, 0.03f), new(0.34f, "windup", -4, 0, -1, 0.06f),
            new(Impact, "strike", 300, 0, 4, -0.05f),
            new(0.54f, "strike", 336, 0, 2, 0.04f), new(0.68f, "strike", 330), new(0.86f, "ready", 130, 46), new(Round, "ready", 0, 0, 0, 0.03f)),
        Jab = new(new(0, "ready"), new(0.14f, "ready", -40, 0, -6, 0.05f),
            new(0.32f, "ready", -50, 0, -8, 0.07f), new(Impact, "jab", 320, 0, 5, -0.05f),
            new(0.54f, "jab", 350, 0, 2, 0.04f), new(0.66f, "jab", 346), new(0.84f, "ready", 130, 46), new(Round, "ready", 0, 0, 0, 0.03f)),
        Shoot = new(new(0, "ready"), new(0.12f, "draw", -6), new(0.3f, "shoot", -16, 0, -3, 0.02f), new(0.38f, "loose", -44, 0, -4, -0.02f),
            new(0.62f, "loose", -40), new(0.9f, "ready")),
        Cast = new(new(0, "ready"), new(0.2f, "gather", -30, 0, -4, 0.04f), new(0.3f, "gather", -34, 10, -5, 0.05f),
            new(0.4f, "spell", 40, 0, 4, -0.04f), new(0.64f, "spell", 34), new(0.92f, "ready")),
        Reel = new(new(0, "ready"), new(0.05f, "hurt", -66, 0, -3, -0.03f), new(0.2f, "hurt", -92, 0, -5), new(0.42f, "ready", -24),
            new(0.5f, "ready")),
        ThrownBack = new(new(0, "hurt"), new(0.07f, "hurt", -90, 26, -8, -0.06f), new(0.22f, "hurt", -210, 54, -14),
            new(0.33f, "hurt", -236, 0, -6, 0.1f), new(0.44f, "hurt", -230), new(0.66f, "ready", -60), new(0.76f, "ready")),
        Dodge = new(new(0, "ready"), new(0.13f, "dodge", -130, 40, -4, -0.04f), new(0.24f, "dodge", -168, 0, 0, 0.06f), new(0.42f, "dodge", -164),
            new(0.62f, "ready", -40, 20), new(0.7f, "ready")),
        Block = new(new(0, "ready"), new(0.22f, "block", 14), new(Impact, "block", 14, 0, 0, 0.02f), new(0.5f, "block", -64, 0, -5, 0.06f),
            new(0.7f, "block", -56), new(0.95f, "ready")),
        // A hero falls nearly on the spot: lying, he takes all the room between his place and the edge of the stage.
        Fall = new(new(0, "hurt"), new(0.07f, "hurt", -30, 20, -8), new(0.24f, "flying", -50, 150), new(0.4f, "fall", -56, 0, 0, 0.12f),
            new(0.49f, "fall", -60, 30, 0, -0.02f),
            new(0.58f, "fall", -64, 0, 0, 0.06f), new(0.7f, "fall", -64))
        { Stays = true },
        Cheer = new(new(0, "crouch", Squash: 0.05f), new(0.13f, "crouch", Squash: 0.09f), new(0.32f, "cheer", Y: 96, Squash: -0.05f),
            new(0.5f, "cheer", Squash: 0.07f), new(0.6f, "cheer"),
            new(1.05f, "cheer", Squash: 0.012f), new(1.3f, "crouch", Squash: 0.04f))
        { Repeats = true },
        Enter = new(new(0, "walk", -900), new(0.16f, "ready2", -680, 34), new(0.32f, "walk", -460), new(0.48f, "ready2", -230, 34),
            new(0.64f, "ready", 12, 0, 4, 0.05f), new(0.74f, "ready")),
        Lie = new(new(0, "fall"), new(1.2f, "fall", Squash: 0.03f), new(2.4f, "fall")) { Repeats = true }
    };

    /// <summary>Monsters have moods in place of poses, so their bodies move the more.</summary>
    public static FigureMotions OfMonsters { get; } = new()
    {
        Rest = new(new(0, "calm"), new(0.9f, "calm", Squash: 0.025f), new(1.8f, "calm")) { Repeats = true },
        Strike = Lunge, Jab = Lunge,
        Shoot = new(new(0, "calm"), new(0.26f, "angry", -40, 0, -12, 0.1f), new(Release, "angry", -46, 0, -14, 0.12f),
            new(0.42f, "angry", 60, 0, 12, -0.1f), new(0.6f, "angry", 50, 0, 8), new(0.9f, "calm")),
        Cast = new(new(0, "calm"), new(0.24f, "angry", 0, 60, 0, -0.1f), new(Release, "angry", 0, 70, -6, -0.12f),
            new(0.42f, "angry", 40, 0, 10, 0.1f), new(0.6f, "angry", 30, 0, 6), new(0.9f, "calm")),
        Reel = new(new(0, "hurt"), new(0.05f, "hurt", -60, 0, -12, -0.06f), new(0.18f, "hurt", -96, 0, -15, 0.05f),
            new(0.4f, "hurt", -30, 0, 4), new(0.5f, "calm")),
        ThrownBack = new(new(0, "hurt"), new(0.06f, "hurt", -80, 20, -18, 0.12f), new(0.22f, "hurt", -220, 80, -26, -0.08f),
            new(0.34f, "hurt", -250, 0, -6, 0.2f), new(0.46f, "hurt", -240, 0, 3, -0.04f), new(0.7f, "calm", -40, 24), new(0.78f, "calm")),
        Dodge = new(new(0, "calm"), new(0.13f, "calm", -130, 90, -10, -0.1f), new(0.26f, "calm", -180, 0, -4, 0.12f), new(0.42f, "calm", -170),
            new(0.6f, "calm", -50, 40), new(0.7f, "calm")),
        Block = new(new(0, "calm"), new(0.24f, "angry", -10, 0, -4, 0.08f), new(Impact, "angry", -10, 0, -4, 0.1f),
            new(0.5f, "angry", -70, 0, -10, 0.02f), new(0.7f, "angry", -56), new(0.95f, "calm")),
        // The blow takes its feet away: thrown back, it would leave the stage.
        Fall = new(new(0, "hurt"), new(0.06f, "hurt", -30, 20, -16, 0.1f), new(0.26f, "hurt", 30, 190, -60, -0.08f),
            new(0.36f, "hurt", 90, 90, -76), new(0.37f, "beaten", -90, 60, 6), new(0.44f, "beaten", -100, 0, 0, 0.2f),
            new(0.54f, "beaten", -106, 36, -4), new(0.64f, "beaten", -110, 0, 0, 0.08f), new(0.74f, "beaten", -110))
        { Stays = true },
        Cheer = new(new(0, "angry", Squash: 0.12f), new(0.2f, "angry", Y: 120, Tilt: 5, Squash: -0.08f), new(0.38f, "angry", Squash: 0.14f),
            new(0.58f, "angry", Y: 70, Tilt: -5, Squash: -0.05f),
            new(0.74f, "angry", Squash: 0.1f), new(0.84f, "calm"), new(1.3f, "calm", Squash: 0.03f))
        { Repeats = true },
        Enter = new(new(0, "calm", -900, 0, 4), new(0.18f, "calm", -640, 90, 6, -0.05f), new(0.36f, "calm", -400, 0, 4, 0.1f),
            new(0.54f, "calm", -160, 80, 6, -0.05f), new(0.72f, "angry", 0, 0, 0, 0.14f), new(0.86f, "calm")),
        Lie = new(new(0, "beaten"), new(1, "beaten", Squash: 0.03f), new(2, "beaten")) { Repeats = true }
    };

    /// <summary>Soldiers are people, and glad that it is over.</summary>
    public static FigureMotions OfTroops { get; } = OfMonsters with
    {
        Cheer = new(new(0, "calm", Squash: 0.08f), new(0.2f, "proud", Y: 90, Squash: -0.05f), new(0.38f, "proud", Squash: 0.07f),
            new(0.5f, "proud"), new(1.05f, "proud", Squash: 0.012f), new(1.3f, "proud", Squash: 0.05f))
        { Repeats = true }
    };

    /// <summary>
    /// Made anew at each reading, so Strike and Jab of monsters are two objects with the same
    /// beats. Being computed, it may stand below OfMonsters; a static field here would still be
    /// null when that set is built.
    /// </summary>
    private static FigureMotion Lunge =>
        new(new(0, "calm"), new(0.18f, "angry", -60, 0, -9, 0.1f), new(0.34f, "angry", -80, 0, -12, 0.15f), new(Impact, "angry", 430, 30, 15, -0.13f),
        new(0.54f, "angry", 456, 0, 10, 0.1f), new(0.66f, "angry", 446, 0, 6), new(0.85f, "calm", 160, 80), new(Round, "calm", 0, 0, 0, 0.06f));
}
