/*
 * Paints the film of a dungeon in five shots of three seconds. The constructor starts a task for
 * every picture that the shots need, and the static Paint hands the shots to Reel.Shoot, which
 * takes them side by side. A shot that asks for the Result of a picture waits until it is painted.
 * The pictures are shared, the flames even by three shots, so no shot may change or dispose of
 * one; Paint disposes of them when the film is done.
 */
using static VantorGames.Art.Cinema.Reel;

namespace VantorGames.Art.Cinema;

/// <summary>The film about the legendary dungeon: its gate, two doors, a boss, a grave and the chest.</summary>
public sealed class DungeonTrailer
{
    public const int Shots = 5, SecondsPerShot = 3;

    /// <summary>
    /// Makes 36 pictures a shot. Flames counts its frames with the same number, so it has to be the
    /// rate that Shoot is given.
    /// </summary>
    private const int PicturesPerSecond = 12;

    private static readonly Finish Coin = new(2, 2, 1, 0);
    private static readonly Vault Floor = VaultFloors.All["gloria_rooms01"];

    private readonly string _name;
    /// <summary>
    /// All that must be disposed of in the end. Only the constructor adds to it, in a single
    /// thread, so it needs no lock.
    /// </summary>
    private readonly List<Task<SKImage>> _painted = [];
    private readonly Task<SKImage> _gates, _dusk, _pupils, _doors, _lair, _beast, _curse, _spook, _hall, _boss;
    private readonly Task<SKImage> _grave, _soul, _closedChest, _openChest, _prize;
    private readonly Task<SKImage>[] _flames;

    private DungeonTrailer(string name)
    {
        _name = name;
        (_gates, _pupils) = (Order(MountainGates.Both), Order(MountainGates.Pupils));
        // Made from a painted image and not from a Picture, so it cannot go through Order and is
        // added by hand. Its task reads the field of the gates, which must be set before.
        _painted.Add(_dusk = Task.Run(() => AtDusk(_gates.Result)));
        (_doors, _hall) = (Order(Floor.Doors), Order(Floor.Hall));
        (_lair, _curse) = (Order(DoorLeaves.Kinds["monster"]), Order(DoorLeaves.Kinds["door_curse_right"]));
        (_beast, _spook) = (Order(DoorParts.All["beast"]), Order(DoorParts.All["spook"]));
        _boss = Order(BossFamily.OnStage(5217, Mood.Angry));
        (_grave, _soul) = (Order(Aftermath.Grave), Order(Aftermath.Soul));
        (_closedChest, _openChest) = (Order(Treasury.Chest(isOpen: false)), Order(Treasury.Chest(isOpen: true)));
        _prize = Order(Picture.Square(400, size => GameIcon.RenderThing(Sign.HallOfFame, size)));
        _flames = [.. Enumerable.Range(0, Fire.Frames).Select(frame => Order(Fire.Frame(frame)))];
    }

    /// <param name="lines">One for each shot.</param>
    public static Film Paint(string name, IReadOnlyList<string> lines)
    {
        var trailer = new DungeonTrailer(name);
        var film = Shoot([trailer.Gate, trailer.Doors, trailer.Boss, trailer.Grave, trailer.Chest], lines, SecondsPerShot, PicturesPerSecond);
        // Result also waits for a picture that no shot has asked for.
        foreach (var picture in trailer._painted)
            picture.Result.Dispose();
        return film;
    }

    /// <summary>The pictures are painted side by side, while the first shots are already taken.</summary>
    private Task<SKImage> Order(Picture picture)
    {
        _painted.Add(Task.Run(picture.Paint));
        return _painted[^1];
    }

    private void Gate(Ink ink, float passed)
    {
        // Squared, so that the camera sets out slowly: halfway through the shot it has come a
        // quarter of the way and shows a width of 2245.
        float near = passed * passed;
        using var _ = LookAt(ink, _gates, float.Lerp(1280, Entrance.Door, near), float.Lerp(720, 840, near), float.Lerp(2560, 1300, near));
        Put(ink, _pupils.Result, 1766 - 30 * near, 480, _pupils.Result.Width);
        Flames(ink, Entrance.Door, aside: 296, foot: 690, passed);
    }

    /// <summary>The camera cannot make up its mind.</summary>
    private void Doors(Ink ink, float passed)
    {
        // First to the left, with the middle at 1000 after a quarter of the shot, then to the
        // right, at 1560 after three quarters.
        using var _ = LookAt(ink, _doors, 1280 - 280 * MathF.Sin(passed * MathF.Tau), 690, 1750);
        Put(ink, _lair.Result, Vault.LeftDoor, 610, 700);
        Put(ink, _beast.Result, Vault.LeftDoor, 610, 700 + 8 * MathF.Sin(passed * 12));
        Put(ink, _curse.Result, Vault.RightDoor, 610, 700);
        Put(ink, _spook.Result, Vault.RightDoor, 610 + 16 * MathF.Sin(passed * 9), 700);
        Flames(ink, 1280, aside: 840, foot: 526, passed);
    }

    private void Boss(Ink ink, float passed)
    {
        // The boss has his full size after a fifth of the shot, and only then does the shaking
        // begin. It moves the camera by less than 15, tilts him by less than 2 degrees, and dies
        // away.
        float size = Jump(passed * 5), shake = passed > 0.2f ? 18 * (1 - passed) * MathF.Sin(passed * 70) : 0;
        using var _ = LookAt(ink, _hall, 1280 + shake, 720, float.Lerp(2400, 2150, passed));
        Flames(ink, 1280, aside: 840, foot: 526, passed);
        Put(ink, _boss.Result, 1280, 1120 - 470 * size, 1400 * size, shake / 8);
    }

    private void Grave(Ink ink, float passed)
    {
        Rays(ink, Palette.Night, passed);
        // Painted before the grave, to come up from behind it. The root makes it quick at first:
        // after a quarter of the shot it is halfway up, at 285.
        Put(ink, _soul.Result, 770 + 24 * MathF.Sin(passed * 9), float.Lerp(440, 130, MathF.Sqrt(passed)), 220 * Math.Min(1, passed * 3));
        Put(ink, _grave.Result, 640, 360, 720);
    }

    private void Chest(Ink ink, float passed)
    {
        const float opens = 0.35f, chest = 384, size = 440, gold = 350;
        Rays(ink, _dusk.Result, passed);
        // The shaking grows with the time but stays below 5 degrees. Counted from 0, picture 13 is
        // the first with an open lid, as 12 / 36 is still less than 0.35.
        if (passed < opens)
        {
            Put(ink, _closedChest.Result, 640, chest, size, 14 * passed * MathF.Sin(passed * 90));
            return;
        }
        float risen = Jump((passed - opens) * 4);
        Put(ink, _openChest.Result, 640, chest, size);
        Put(ink, _prize.Result, 640, gold - 77 * risen, 200 * risen, 3 * MathF.Sin(passed * 10));
        // A low heap, at 344 in the middle and 356 at its ends, painted after the prize so that it
        // lies in front.
        for (int coin = -3; coin <= 3; coin++)
            ink.Paint(Form.Oval(640 + 17 * coin, gold + 4 * MathF.Abs(coin) - 6, 13, 8), Palette.Gold, Coin);
        Sparkle(ink, passed);
        NameBoard(ink, _name, 640, 90, 0.8f);
    }

    /// <summary>Shows so wide a part of a scene, round this point. Until the result is disposed, places are those of the scene.</summary>
    private static SKAutoCanvasRestore LookAt(Ink ink, Task<SKImage> scene, float x, float y, float width)
    {
        var restore = new SKAutoCanvasRestore(ink.Canvas);
        // The last of these steps is the first to act on a point: x and y go to 0, are scaled, and
        // land in the middle of the screen. With a width of 2560 the scale is a half.
        ink.Canvas.Translate(Wide / 2, High / 2);
        ink.Canvas.Scale(Wide / width);
        ink.Canvas.Translate(-x, -y);
        Put(ink, scene.Result, Vault.Width / 2, Vault.Height / 2, Vault.Width);
        return restore;
    }

    private void Flames(Ink ink, float middle, float aside, float foot, float passed)
    {
        // Finds the number of the picture again from its share of the shot. Rounded, because the
        // share is a float, and a product just below a whole number would be cut to the one
        // before.
        int frame = (int)MathF.Round(passed * SecondsPerShot * PicturesPerSecond);
        Put(ink, _flames[frame % Fire.Frames].Result, middle - aside, foot - 90, 240);
        Put(ink, _flames[(frame + 3) % Fire.Frames].Result, middle + aside, foot - 90, 240);
    }
}
