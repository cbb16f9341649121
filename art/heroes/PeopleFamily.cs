/*
 * Answers requests for pictures of people by bundle and asset name. Contents lists the names on
 * offer, and Find tests the bundle against the same constants to choose a drawing, or gives null
 * when none fits. The class choice goes on to Candidate, which joins a look, a pose and a weapon
 * from the table, or to Spot for the light. A new bundle has to be entered in both Contents and
 * Find.
 */
namespace VantorGames.Art.Heroes;

/// <summary>
/// People and what belongs to them, by the names of the bundles in which screens look for them: the choice of a class, celebrities, grounds of
/// portraits.
/// </summary>
internal sealed class PeopleFamily : IFamily
{
    /// <summary>
    /// Choice and Keepers are compared as whole names, Specials and Grounds as beginnings, and
    /// Overlay as an ending, which is why Contents puts "portraits/" before it.
    /// </summary>
    private const string Choice = "registration/registrationclasssprites", Specials = "portraits/special/", Overlay = "characterclassoverlay",
        Grounds = "portraits/bg/", Keepers = "portraits/keepers";
    private const int Celebrities = 5, Height = 900;

    /// <summary>
    /// Find cuts the first three characters off and hands on the rest, "gold" for "gt_gold", so a
    /// new prize needs a prefix of that length.
    /// </summary>
    private static readonly string[] Prizes = ["gt_gold", "gt_silver", "gt_bronze"];

    /// <summary>The nine callings as they like to see themselves.</summary>
    private static readonly (HeroLook Look, string Pose, WeaponKind Weapon, int Number)[] Candidates =
    [
        (Guests.Look(HeroClass.Warrior, HeroRace.Human, false, 0, 9, 1, 3, 2, 6, 3, 1, 1), "ready", WeaponKind.Sword, 52),
        (Guests.Look(HeroClass.Mage, HeroRace.Elf, true, 1, 7, 4, 2, 3, 0, 2, 2, 0), "spell", WeaponKind.Staff, 54),
        (Guests.Look(HeroClass.Scout, HeroRace.Human, true, 2, 5, 3, 1, 1, 0, 1, 1, 3), "ready", WeaponKind.Bow, 51),
        (Guests.Look(HeroClass.Assassin, HeroRace.DarkElf, false, 4, 3, 0, 4, 4, 0, 5, 3, 2), "windup", WeaponKind.Sword, 47),
        (Guests.Look(HeroClass.BattleMage, HeroRace.Demon, false, 3, 2, 1, 5, 5, 4, 4, 2, 0), "spell", WeaponKind.Sword, 58),
        (Guests.Look(HeroClass.Berserker, HeroRace.Orc, false, 9, 8, 1, 2, 2, 0, 7, 6, 4), "strike", WeaponKind.Axe, 43),
        (Guests.Look(HeroClass.DemonHunter, HeroRace.Human, false, 5, 6, 0, 3, 6, 3, 6, 1, 1), "ready", WeaponKind.Bow, 36),
        (Guests.Look(HeroClass.Druid, HeroRace.Goblin, true, 1, 4, 2, 6, 7, 0, 5, 4, 3), "cheer", WeaponKind.Staff, 31),
        (Guests.Look(HeroClass.Bard, HeroRace.Gnome, false, 0, 10, 2, 4, 5, 9, 4, 4, 3), "cheer", WeaponKind.Staff, 27)
    ];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        (Keepers, ["harnock"]), (Choice, Enumerable.Range(0, Candidates.Length).Select(i => $"character/{i}").Append("highlight")),
        ("portraits/" + Overlay, ["bard_instrument", "druid_paw"]), (Grounds + "portraitbg", Prizes),
        .. Enumerable.Range(1, Celebrities).Select(i => ($"{Specials}special{i}", (IEnumerable<string>)[$"special{i}"]))
    ];

    /// <summary>
    /// The order of the tests matters little to the bundles in Contents, as each fits only one of
    /// them.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset)
    {
        // The number is read after the last slash, so "character/3" gives 3; a name without a
        // slash is read whole, and one that is no number shows candidate 0.
        if (bundle == Choice)
            return asset.Name == "highlight"
                ? Spot()
                : Candidate(int.TryParse(asset.Name.AsSpan(asset.Name.LastIndexOf('/') + 1), out int number) ? number : 0);
        if (bundle == Keepers)
            return Picture.Square(512, size => HeroPortrait.Render(Rooms.Shops.Harnock, size)) with { IsOpaque = true };
        // "special3" leaves 3. Without a number the request falls through to the tests below.
        // Celebrities limits only what Contents lists, not the numbers accepted here.
        if (bundle.StartsWith(Specials, StringComparison.Ordinal)
            && int.TryParse(asset.Name.Replace("special", "", StringComparison.Ordinal), out int who))
            return Picture.Square(512, size => HeroFamily.Celebrity(who, size));
        if (bundle.StartsWith(Grounds, StringComparison.Ordinal) && Prizes.Contains(asset.Name))
            return Picture.Square(512, size => HeroPortrait.Ground(asset.Name[3..], size)) with { IsOpaque = true };
        if (!bundle.EndsWith(Overlay, StringComparison.Ordinal))
            return null;
        // Any name other than "druid_paw" gets the bard's sign.
        return Picture.Square(300, size =>
            Studio.Figure(size, 2, ink => GameIcon.On(ink, asset.Name == "druid_paw" ? Sign.Druid : Sign.Bard, 256, 256, 480)));
    }

    private static Picture Candidate(int number)
    {
        // Candidates stand in the order of HeroClass, and numbers past the end start over: 9 is
        // the warrior again.
        var (look, pose, weapon, item) = Candidates[number % Candidates.Length];
        // The hold reshapes the pose. With Hold.Bow, "ready" moves the front hand from (-104, 96)
        // to (-150, 86) and the weapon hand to (-158, 46), on the string.
        var stance = HeroPose.Of(pose, WeaponIcon.HoldOf(weapon, item % WeaponIcon.Shapes));
        // The width follows from the height, so both must come from the same constant as the one
        // given to Render.
        return new(HeroFigure.WidthAt(Height), Height,
            () => HeroFigure.Render(look, stance, Height, false, ink => WeaponIcon.InHand(ink, weapon, item, 0.9f)));
    }

    /// <summary>The light in which the chosen one stands.</summary>
    private static Picture Spot() => new(900, 300, () => Studio.Figure(900, 300, 1, ink =>
        ink.Glow(450, 150, 440, Palette.Candle, 1, 0.33f), 900, 0, grain: false));
}
