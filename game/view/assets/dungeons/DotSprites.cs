using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;
using VantorGames.Engine.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>One floor of the legendary dungeon, without its flames.</summary>
/// <param name="DoorRoom">Two doors.</param>
/// <param name="InteractionRoom">The gallery, for monsters and containers.</param>
/// <param name="EventRoom">A hall with a gate in its middle.</param>
/// <param name="RightDoorRoom">A bare wall at the left, and the way on at the right.</param>
/// <param name="Motes">What drifts through the air.</param>
/// <param name="Ripples">One on a flooded floor, else none.</param>
public sealed record DotRoomSprites(Sprite DoorRoom, [field: PaintedWhenSeen] Sprite InteractionRoom, [field: PaintedWhenSeen] Sprite EventRoom,
    [field: PaintedWhenSeen] Sprite RightDoorRoom, Sprite[] Motes, Sprite[] Ripples)
{
    private const int LastLevel = 4, Wings = 3;

    /// <summary>The floor that the hero is on.</summary>
    public static ContentIdentifier Of(Dungeons dungeons) =>
        GetContentIdentifier(dungeons.DungeonType, Math.Clamp(dungeons.Level + 1, 1, LastLevel), dungeons.Look, dungeons.Room);

    /// <param name="level">From 1.</param>
    /// <param name="room">The rooms of a floor lie in three wings by turns, each built in its own way.</param>
    public static ContentIdentifier GetContentIdentifier(IADungeonType dungeonType, int level, int look, int room = 0)
    {
        string theme = DotTools.GetName(dungeonType);
        string letter = level != LastLevel || dungeonType != IADungeonType.Birthday ? "" : look == DungeonRuns.CakeLook ? "a" : "b";
        string wing = room % Wings == 0 ? "" : $"_wing{room % Wings}";
        string asset = $"rooms{level.ToLeadingZeroesString(2)}{letter}{wing}{ContentIdentifierHelper.Suffix}";
        return new(typeof(DotRoomSprites), theme.Length == 0 ? $"dot/{asset}" : $"dot/{theme}_{asset}", asset);
    }
}

[PaintedWhenSeen]
public sealed record DotDoorSprites(Sprite DoorLocked, Sprite DoorLockedDouble, Sprite DoorClosedHalf, Sprite DoorLockedEpic, Sprite DoorHP,
    Sprite Blocked, Sprite Monster, Sprite DoorCurseLeft, Sprite DoorCurseRight, Sprite UnknownLeft, Sprite UnknownRight, Sprite BossDoor,
    Sprite ShopSign, DotDoorParts Parts)
{
    /// <summary>All themes have the same doors.</summary>
    public static ContentIdentifier GetContentIdentifier(IADungeonType _) => ContentIdentifierHelper.GetIdentifier(typeof(DotDoorSprites));

    /// <summary>Hides the image for a step without a door.</summary>
    /// <param name="index">0 at the left, 1 at the right.</param>
    public void GetDoorSprite(DungeonStep stepType, Image doorImage, int index)
    {
        doorImage.Sprite = stepType switch
        {
            DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => Monster,
            DungeonStep.MiniBoss or DungeonStep.Boss => BossDoor,
            DungeonStep.Container or DungeonStep.Dark => index == 0 ? UnknownLeft : UnknownRight,
            DungeonStep.Blocked => Blocked,
            DungeonStep.DoorLocked => DoorLocked,
            DungeonStep.DoorLockedHalf => DoorClosedHalf,
            DungeonStep.DoorLockedEpic => DoorLockedEpic,
            DungeonStep.DoorLockedDouble => DoorLockedDouble,
            DungeonStep.DoorHP => DoorHP,
            DungeonStep.DoorCurse => index == 0 ? DoorCurseLeft : DoorCurseRight,
            DungeonStep.DoorMerchant => ShopSign,
            _ => null,
        };
        doorImage.Shown = doorImage.Sprite != null;
    }
}

/// <summary>What moves on the doors, each round the pivot of its sprite, and the light round the door that is pointed at.</summary>
public sealed record DotDoorParts(Sprite Beast, Sprite Knocker, Sprite Eyes, Sprite Notice, Sprite Padlock, Sprite TwoPadlocks,
    Sprite GoldenPadlock, Sprite OpenPadlock, Sprite Jaws, Sprite Spook, Sprite Bell, Sprite QuestionMark, Sprite Light);

public sealed record DotDoorSpritesSpecial(Sprite DoorSpecial);

public sealed record DotDoorTraps(Sprite Spear, Sprite Pendulum, Sprite Bucket, Sprite Cleaver, Sprite Hammer, Sprite Tripwire, Sprite Woodspear,
    Sprite Shark, Sprite BeartrapLeft, Sprite BeartrapRight)
{
    /// <summary>An unknown trap leaves the image as it is.</summary>
    public void GetTrapSprite(DungeonTrap type, Image trapImage, int index)
    {
        var sprite = type switch
        {
            DungeonTrap.Spear => Spear,
            DungeonTrap.Pendulum => Pendulum,
            DungeonTrap.Bucket => Bucket,
            DungeonTrap.Beartrap => index == 0 ? BeartrapLeft : BeartrapRight,
            DungeonTrap.Cleaver => Cleaver,
            DungeonTrap.Hammer => Hammer,
            DungeonTrap.Tripwire => Tripwire,
            DungeonTrap.Woodspear => Woodspear,
            DungeonTrap.Shark => Shark,
            _ => null,
        };
        if (sprite != null) (trapImage.Sprite, trapImage.Shown) = (sprite, true);
    }
}

/// <summary>What stands in a special room.</summary>
public sealed record DotSpecialRoomSprites(Sprite Room, Sprite Overlay, Sprite Overlay2, Sprite Overlay3, Sprite[] AdditionalOverlays,
    Sprite[] Moving)
{
    private const int FirstStep = 300, Rooms = 26, Variants = 3;

    /// <summary>The parts that move on one of the three overlays, from back to front.</summary>
    public IEnumerable<Sprite> MovingOn(int overlay) => Moving.Where(part => part.Name[0] - '0' == overlay);

    /// <summary>Those of the room that the hero is in; nothing for a room without any.</summary>
    public static ContentIdentifier? Of(Dungeons dungeons) => dungeons.StepType.ElementAtOrDefault(0) switch
    {
        var step and (DungeonStep.Special_Life_Fountain or DungeonStep.Special_Grave or DungeonStep.Special_Wheel) =>
            GetContentIdentifier(step, $"{Math.Clamp(dungeons.StepValue.ElementAtOrDefault(0), 0, Variants)}"),
        var step and (DungeonStep.Special_Beta or DungeonStep.Special_Pigs) => GetContentIdentifier(step, ""),
        var step and >= DungeonStep.Special_Life_Fountain and <= DungeonStep.Special_Auction
            when Enum.IsDefined(step) && !DotTools.HasMonster(step) =>
            GetContentIdentifier(step, ""),
        _ => null,
    };

    /// <param name="variant">Empty, or a number for the rooms that come in several kinds.</param>
    public static ContentIdentifier GetContentIdentifier(DungeonStep step, string variant)
    {
        string number = Math.Clamp((int)step - FirstStep, 1, Rooms).ToLeadingZeroesString(2);
        string asset = $"specialroom{number}{(variant.Length == 0 ? "" : "_" + variant)}{ContentIdentifierHelper.Suffix}";
        return new(typeof(DotSpecialRoomSprites), "dot/" + asset, asset);
    }
}

/// <summary>Chests, boxes and barrels, closed and open.</summary>
public static class DotContainerSprites
{
    public static bool UseSDGraphics => ContentIdentifierHelper.UseSdGraphics;

    public static string GetBundleName(ContainerType type, bool sd) => sd ? $"container_sd/c{(int)type}_sd" : $"container/c{(int)type}";
    public static string GetAssetName(ContainerType type, bool sd) => $"container{(int)type}{(sd ? "_sd" : "")}";

    public static ContentIdentifier GetContentIdentifier(ContainerType type) =>
        new(typeof(SpriteArray), GetBundleName(type, UseSDGraphics), GetAssetName(type, UseSDGraphics));

    /// <summary>The image keeps its place and size. A mimic has no open picture.</summary>
    public static void Load(Image image, ContainerType type, bool open)
    {
        var show = image.Expect();
        AssetBundleManager.LoadAsset<SpriteArray>(GetBundleName(type, UseSDGraphics), GetAssetName(type, UseSDGraphics),
            set => show(set?.Sprites.ElementAtOrDefault(open ? 1 : 0)), image);
    }
}

/// <summary>The dust that rises from a container.</summary>
public static class DotEffectSprites
{
    private static SpriteArray? _effect;

    public static string SdSuffix => ContentIdentifierHelper.Suffix;

    public static string GetBundleName() => "dot/effects" + SdSuffix;
    public static string GetAssetName() => "containerdust" + SdSuffix;
    public static ContentIdentifier GetContentIdentifier() => new(typeof(SpriteArray), GetBundleName(), GetAssetName());

    public static void Load(Action<SpriteArray> callback)
    {
        if (_effect != null) callback(_effect);
        else AssetBundleManager.LoadAsset<SpriteArray>(GetBundleName(), GetAssetName(), set =>
        {
            if (set != null) callback(_effect = set);
        });
    }
}
