using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;
using VantorGames.Engine.Sound;
using static VantorGames.HarnockAndZindle.View.NextPictures;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fetches the sounds and pictures of the legendary dungeon before they are needed.</summary>
public static class DotPreloader
{
    private static readonly Dictionary<string, SoundClip> MiscSounds = [];
    private static bool _audioPreloaded;

    /// <summary>Once, as soon as effects may be heard.</summary>
    public static void Preload(IADungeonType dungeonType)
    {
        if (_audioPreloaded || !SoundPlayer.CanPlaySoundGroup(SoundType.Effect)) return;
        _audioPreloaded = true;
        string[] bundles =
        [
            "sounds/dot/flee", "sounds/dot/death", "sounds/dot/boss/all", DotSounds.GetBossBundle(dungeonType),
            "sounds/dot/special", "sounds/dot/trap", "sounds/dot/door", "sounds/dot/misc"
        ];
        foreach (string bundle in bundles) AssetBundleManager.LoadAssetBundle(bundle);
    }

    /// <summary>Has the room that a door has led into painted while the hero is still walking, and the next floor while he fights its boss.</summary>
    public static void PreloadRoom(Dungeons dungeons)
    {
        var (step, value) = (dungeons.StepType.ElementAtOrDefault(0), (int)dungeons.StepValue.ElementAtOrDefault(0));
        Paint<DotRoomSprites>(DotRoomSprites.Of(dungeons), floor => [floor.InteractionRoom, floor.EventRoom, floor.RightDoorRoom]);
        if (DotSpecialRoomSprites.Of(dungeons) is { } special)
            Paint<DotSpecialRoomSprites>(special,
                room => [room.Room, room.Overlay, room.Overlay2, room.Overlay3, .. room.AdditionalOverlays, .. room.Moving]);
        if (step == DungeonStep.Container) Paint<SpriteArray>(DotContainerSprites.GetContentIdentifier((ContainerType)value), set => set.Sprites);
        if (value < 0 && step != DungeonStep.Special_TV && (DotTools.HasMonster(step) || DotTools.HasBoss(step)))
            Paint<Sprite>(MonsterSprites.GetIdentifier(-value, dot: true), monster => [monster]);
        // The next doors may need these.
        ContentManager.LoadContent<DotDoorTraps>();
        ContentManager.LoadContent<DotDoorSpritesSpecial>();
        if (step == DungeonStep.Boss && !dungeons.IsLastRoom)
            ContentManager.LoadContent(DotRoomSprites.GetContentIdentifier(dungeons.DungeonType, dungeons.Level + 2, dungeons.Look, dungeons.Room));
    }

    /// <summary>For what is heard again and again.</summary>
    public static void LoadAndPlayCached(string path, SoundType type, float volume, float pitch)
    {
        if (MiscSounds.TryGetValue(path, out var known)) SoundPlayer.Play(known, type, volume, pitch);
        else AssetBundleManager.LoadAsset<SoundClip>(path, clip =>
        {
            if (clip != null) SoundPlayer.Play(MiscSounds[path] = clip, type, volume, pitch);
        });
    }

    public static void Reset()
    {
        _audioPreloaded = false;
        MiscSounds.Clear();
    }
}
