/*
 * Decides what is heard in a room apart from direct effects: one narrator line through
 * PlayRoomSounds, the name and volume of the background loop, and single noises that
 * PlayMiscSounds scatters over time. The loop and the noises share the tests IsBeforeBoss and
 * IsLifeLow, so the tense loops play without noises over them. The time of the next noise and the
 * kind of the last one are static, and so carry over from room to room.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The narrator, the loop of a room, and the noises in between.</summary>
public static partial class DotSounds
{
    /// <summary>
    /// LowLife is compared with HealthPercent as it is, so 0.1 itself still counts as low.
    /// </summary>
    private const float LowLife = 0.1f, BossDoorVolume = 5, LowLifeVolume = 4.5f;
    private const int GenericLoops = 4, LastFloor = 3, FaceLine = 8;

    // In real seconds since the start; 0 until the first frame in the dungeon.
    private static double NextMiscSound { get; set; }
    /// <summary>
    /// Handed back to the next choice: a roll that hits this kind again is replaced by a random
    /// pick from the whole list, which can still repeat it.
    /// </summary>
    private static DungeonAmbientSoundType LastMiscType { get; set; }

    /// <param name="info">The line for a step that has none of its own.</param>
    public static void PlayRoomSounds(DungeonStep step, Dungeons dungeons, DotVoiceInfo? info)
    {
        // Holes and water stay without a narrator, even if the caller passes a line in info.
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Voice) || step is DungeonStep.Special_Hole or DungeonStep.Special_Water) return;
        // The step's own line wins over info; with neither, nothing is said.
        if (step == DungeonStep.Special_Karvossa) new PlayVoiceAction("dot/misc", "misc", index: FaceLine).Execute();
        else if (VoiceOf(step, dungeons) is { } voice) new PlayVoiceAction("dot/" + voice, voice).Execute();
        else if (info != null) new PlayVoiceAction(info.BundleName, info.VariantName, index: info.Id).Execute();
    }

    public static string GetAmbientSound(GameModel model)
    {
        var dungeons = model.Dungeons;
        // During a decision the steps are the doors on offer and not the room, so the first one
        // must not choose a room's loop.
        var room = dungeons.Status == DungeonStatus.Decision ? DungeonStep.None : dungeons.StepType.ElementAtOrDefault(0);
        // The order is the priority: a boss door hides everything else, and the narrator and the
        // sewer keep their loops even at low life.
        if (IsBeforeBoss(dungeons)) return "dot_bossdoor";
        if (room == DungeonStep.Special_Narrator) return "dot_special_narrator";
        if (room == DungeonStep.Special_Sewer) return "dot_special_sewer";
        if (IsLifeLow(dungeons)) return "dot_life_low";
        return dungeons.DungeonType == IADungeonType.Gloria ? GetGloriaAmbientLoop(dungeons.CurrentFloor) : GetGenericAmbientLoop();
    }

    public static float GetAmbientVolume(Dungeons dungeons) => IsBeforeBoss(dungeons) ? BossDoorVolume : IsLifeLow(dungeons) ? LowLifeVolume : 1;

    public static string GetGloriaAmbientLoop(int floor) => floor == LastFloor ? "dot_base_gloria_02" : "dot_base_gloria_01";

    /// <summary>
    /// Next leaves out its upper bound, so 0 to 3 becomes dot_base_01 to dot_base_04. Each call
    /// rolls anew and may name another loop.
    /// </summary>
    public static string GetGenericAmbientLoop() => $"dot_base_0{1 + GameLoop.Current.Chance.Next(GenericLoops)}";

    /// <summary>Once a frame.</summary>
    public static void PlayMiscSounds(Dungeons dungeons, DotAmbientSoundInfo ambientMapping)
    {
        // The timer is left alone here, so a noise that falls due meanwhile plays on the first
        // frame that gets past this line.
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Ambient) || SoundPlayer.IsVoicePlaying || IsBeforeBoss(dungeons) || IsLifeLow(dungeons)) return;
        double now = GameLoop.Current.Clock.RealTime;
        if (NextMiscSound == 0) NextMiscSound = now + Scatter.Between(1, 5);
        if (now < NextMiscSound) return;
        var noise = ambientMapping.GetAmbientSound(LastMiscType);
        DotPreloader.LoadAndPlayCached(noise.GetVariant(), SoundType.Ambient, noise.Volume, noise.Pitch);
        (LastMiscType, NextMiscSound) = (noise.Type, now + Scatter.Between(8, 12));
    }

    /// <summary>
    /// Needs at least two steps; with fewer the pattern fails and the answer is false.
    /// </summary>
    private static bool IsBeforeBoss(Dungeons dungeons) =>
        dungeons is { Status: DungeonStatus.Decision, StepType: [var left, var right, ..] } && DotTools.HasBoss(left, right);

    /// <summary>
    /// A maximum of 0 never counts as low life.
    /// </summary>
    private static bool IsLifeLow(Dungeons dungeons) => dungeons.PlayerHealthMax > 0 && dungeons.HealthPercent <= LowLife;

    /// <summary>
    /// The enum name in lower case is both bundle and line: Special_Life_Fountain gives
    /// dot/special_life_fountain. Renaming such a member changes what is loaded.
    /// </summary>
    private static string? VoiceOf(DungeonStep step, Dungeons dungeons) => step switch
    {
        DungeonStep.Special_Merchant => dungeons.MerchantItems is [{ KeyPrice: 0 }, { KeyPrice: 0 }, ..] ? "tutorial_shop" : "special_shop",
        DungeonStep.Special_DebuffMerchant => "special_shopdebuff",
        // The others are called as their rooms are.
        DungeonStep.Special or (>= DungeonStep.Special_Life_Fountain and <= DungeonStep.Special_Auction) => Enum.GetName(step)?.ToLowerInvariant(),
        _ => null,
    };
}
