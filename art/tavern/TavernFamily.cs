/*
 * Answers for the tavern's pictures: Contents lists the bundles with their asset names, and Find
 * turns one such pair into a Picture, or null if it knows none. Find chooses by bundle first and
 * passes on to TavernRoom, TavernLife, Festivities and others, or to Giver and Small here. People
 * come from Guests and are shown either as a Figure in the light of the room or as a Face in a
 * portrait. The two lists are kept by hand, so a new asset needs an entry in Contents and a way
 * through Find.
 */
namespace VantorGames.Art.Tavern;

/// <summary>The tap-room, those who are in it, and what lies on their tables.</summary>
internal sealed class TavernFamily : IFamily
{
    /// <summary>
    /// Guests and lamps are placed in this room of 2560 by 1440. TavernLife repeats the two numbers
    /// in its own Part, so they have to change together.
    /// </summary>
    private const int Width = 2560, Height = 1440, Portrait = 400;
    private const string Room = "tavern/basetavern", FastRoom = "tavern/basetavernspeedserver", Assets = "tavern/tavernassets",
        Tabs = "tavern/taverntabsprites", Side = "tavern/subscreensprites", Givers = "tavern/questgivers/", Life = "tavern/tavernlife",
        EasterEnd = "rt/end_easter", SummerEnd = "rt/end_summer", Window = "tavern/window";

    /// <summary>
    /// The keys do double work: Contents adds "_overlay" to them to make asset names, and Find
    /// takes it off again to look the guest up.
    /// </summary>
    private static readonly Dictionary<string, Guest> Regulars = new()
    {
        ["shell_gamer"] = Guests.ShellGamer, ["barkeeper"] = Guests.Barkeeper, ["guard"] = Guests.CityGuard
    };

    /// <summary>
    /// The ten numbered portraits must match the length of Guests.QuestGivers, since Small takes
    /// the number as an index into it. The names in that list also become bundle names, so "orc"
    /// gives "tavern/questgivers/orc".
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        (Room, ["background_image", "toilet_overlay", .. Regulars.Keys.Select(name => name + "_overlay")]),
        (FastRoom, ["background_image", "toilet_overlay", .. Regulars.Keys.Select(name => name + "_overlay")]),
        (Window, ["window_day"]),
        (Life, Enumerable.Range(0, TavernLife.Frames).Select(i => $"fire/{i}")
            .Concat(["snail/0", "snail/1", "candle", "candle_fire"])),
        (Assets, ["pillar", "quest_button/0", "quest_button/1", .. Enumerable.Range(0, 10)
            .Select(i => $"quest_giver_portrait/{i}"), "daily_quest", "daily_quest_portrait", "adent_calendar"]),
        (Tabs, ["quest_tab/0", "quest_tab/1", "quest_tab/2"]),
        (Side, ["cityguard_portrait", "barkeeper_portrait", "portraits/0", "portraits/1", "portraits/2", "portraits/3", "cup", "ball"]),
        (EasterEnd, ["basket"]), (SummerEnd, ["shore"]),
        .. Festivities.Contents,
        .. Guests.QuestGivers.Select(giver => (Givers + giver.Name, (IEnumerable<string>)["body", "hover", "head"]))
    ];

    /// <summary>
    /// The order of the arms matters: the two candle names must be tested before the general arm
    /// for Life, which would pass them to Fire and get null. Constant names come before the prefix
    /// tests for festivities and quest givers. Assets, Tabs and Side share Small, which does not
    /// see the bundle, so a name has to mean the same picture in all three.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => bundle switch
    {
        Room or FastRoom =>
            asset.Name == "background_image" ? TavernRoom.Of(new(bundle == Room ? 0 : 13))
            : asset.Name == "toilet_overlay" ? TavernLife.Door
            : Regulars.TryGetValue(asset.Name.Replace("_overlay", "", StringComparison.Ordinal), out var guest) ? Figure(guest, true) : null,
        Life when asset.Name == "candle" => TavernLife.Candle,
        Life when asset.Name == "candle_fire" => TavernLife.CandleFire,
        Life => asset.Name.StartsWith("snail", StringComparison.Ordinal) ? TavernLife.Snail(asset.Name[^1] == '1') : TavernLife.Fire(asset.Name),
        EasterEnd => EggHunt.Picture,
        SummerEnd => SummerRest.Picture,
        Window => TavernRoom.DayWindow,
        Assets or Tabs or Side => Small(asset.Name),
        _ when bundle.StartsWith(Festivities.Folder, StringComparison.Ordinal) => Festivities.Find(bundle, asset.Name),
        _ when bundle.StartsWith(Givers, StringComparison.Ordinal) => Giver(bundle[Givers.Length..], asset.Name),
        _ => null
    };

    private static Picture? Giver(string name, string part)
    {
        // With no match FirstOrDefault gives a tuple of nulls, so an unknown name ends in null on
        // the next line and not in an exception.
        var (_, guest) = Guests.QuestGivers.FirstOrDefault(giver => giver.Name == name);
        return guest == null ? null : part switch
        {
            "body" => Figure(guest, false),
            "hover" => Figure(guest, true),
            "head" => Face(guest),
            _ => null
        };
    }

    /// <summary>
    /// Only the look and the hat go into a portrait; pose, place and held things play no part.
    /// </summary>
    private static Picture Face(Guest guest) =>
        new(Portrait, Portrait, () => HeroPortrait.Render(guest.Look, Portrait, guest.Hat)) { IsOpaque = true };

    /// <summary>The figure in the light of the room; under the pointer it stands in a light of its own.</summary>
    private static Picture Figure(Guest guest, bool lit) => Picture.Part(guest.Area, Width, Height, () =>
    {
        // The lamps are the same in both cases and are placed in room coordinates; the first lies
        // within the hearth of TavernLife. What differs is the base light, dim and bluish for the
        // room but pale for the lit figure, and the halo.
        var figure = Studio.Layer(guest.Area, 3, lit ? Palette.Hex(0xA09488) : Palette.Hex(0x545080), guest.Place, light =>
        {
            light.Lamp(1780, 900, 1250, Palette.Hex(0xD07C40), 0.85f, 0.8f);
            light.Lamp(560, 600, 760, Palette.Hex(0xB06C3C), 0.62f);
            light.Lamp(1290, 300, 900, Palette.Hex(0xC08448), 0.5f);
        });
        return lit ? Studio.Haloed(figure, Palette.Candle) : figure;
    });

    private static Picture? Small(string name)
    {
        string[] parts = name.Split('/');
        // "quest_tab/2" gives 2; a name without a slash, or with something else than a number
        // behind it, gives 0. The remainders below wrap numbers past the end, so portrait 12 of
        // ten would be number 2 again.
        int number = parts.Length > 1 && int.TryParse(parts[1], out int n) ? n : 0;
        // The gambler's four faces are copies made by with, so the shared guest does not change.
        // Number 3 takes the last entry of each list: mouth 5, brows 7, eyes 1.
        return parts[0] switch
        {
            "quest_giver_portrait" => Face(Guests.QuestGivers[number % Guests.QuestGivers.Count].Guest),
            "cityguard_portrait" => Face(Guests.CityGuard),
            "barkeeper_portrait" => BarCounter.Picture,
            // Frown, smaller frown, happy, and eyes that leave their places.
            "portraits" => Face(Guests.ShellGamer with
            {
                Look = Guests.ShellGamer.Look with
                {
                    Features = Guests.ShellGamer.Look.Features with
                    {
                        Mouth = new[] { 6, 3, 4, 5 }[number % 4],
                        Brows = new[] { 4, 8, 3, 7 }[number % 4],
                        Eyes = new[] { 4, 5, 6, 1 }[number % 4]
                    }
                }
            }),
            "cup" => Gambling.GamblingFamily.Cup,
            "ball" => Gambling.GamblingFamily.Ball,
            "quest_button" => Note(number == 0),
            "quest_tab" => Note(true),
            "daily_quest" => Note(false),
            "daily_quest_portrait" => TavernLife.Cat(Portrait),
            "adent_calendar" => TavernLife.Calendar,
            "pillar" =>
                new(160, 1440,
                    () =>
                        Studio.Figure(160, 1440, 4, ink => ink.Board(new Patch(new(20, -10), new(140, -10), new(146, 1450), new(14, 1450)).Turned,
                            Palette.Hex(0x5C3924), new(7, 20, 6, 0.5f), 7, 4, 3), 160, 0)),
            _ => null
        };
    }

    /// <summary>A note that hangs on a nail; the chosen one is fresh.</summary>
    private static Picture Note(bool fresh) => Picture.Square(200, size => Studio.Figure(size, fresh ? 3 : 4, ink =>
    {
        // The corners are uneven, so the sheet hangs askew. They reach 460 although the picture is
        // 200 wide, so these are not pixels of the result. The nail follows the sheet in order to
        // lie on it.
        ink.Sheet(new(new(90, 70), new(420, 60), new(430, 450), new(80, 460)), 6, new(6, 16, 5, 0), fresh ? Palette.Cream : Palette.ParchmentDark);
        ink.Rivet(256, 76, 22, Palette.Brick);
    }));
}
