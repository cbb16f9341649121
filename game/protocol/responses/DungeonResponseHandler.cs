/*
 * Writes dungeon, portal and tower messages into the model through a table that maps each message
 * name to a handler. The light and shadow variants share one helper each and differ only in the
 * collection they pass. The helpers change that collection in place: progress and current enemies
 * overwrite single keys, while the preview is rebuilt from nothing.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>The classic dungeons, the portal and the tower.</summary>
internal static class DungeonResponseHandler
{
    public static MessageTable Messages { get; } = new()
    {
        ["dungeonprogresslight"] = (model, levels, _) => SetProgress(model.Dungeons.DungeonProgressLight, levels),
        ["dungeonprogressshadow"] = (model, levels, _) => SetProgress(model.Dungeons.DungeonProgressShadow, levels),
        ["currentdungeonenemieslight"] = (model, enemies, _) => SetEnemies(model.Dungeons.CurrentLightEnemies, enemies),
        ["currentdungeonenemiesshadow"] = (model, enemies, _) => SetEnemies(model.Dungeons.CurrentShadowEnemies, enemies),
        ["dungeonenemieslight"] = (model, monsters, _) => SetPreview(model.Dungeons.PreviewMonsterLight, monsters),
        ["dungeonenemiesshadow"] = (model, monsters, _) => SetPreview(model.Dungeons.PreviewMonsterShadow, monsters),
        ["portalprogress"] = (model, progress, _) =>
        {
            // With fewer than three numbers all portal values stay as they were; further numbers
            // are ignored.
            if (progress.AsLongArray() is not [var level, var life, var day, ..]) return;
            var dungeons = model.Dungeons;
            (dungeons.PortalLevel, dungeons.PlayerPortalEnemyLife, dungeons.LastPortalFightDay) = ((int)level, (short)life, (short)day);
        },
        ["owntower"] = MessageTable.Complex(isOwn: true),
        ["owntowerlevel"] = (model, level, _) => model.Towers.Own.EnemyLevel = level.AsLong(),
    };

    private static void SetProgress(Dictionary<DungeonType, int> progress, ADataType message)
    {
        // The position in the message is the number of the dungeon type. Types past the end of the
        // message keep their progress.
        foreach (var (i, level) in (message.AsLongArray() ?? []).Index()) progress[(DungeonType)i] = (int)level;
    }

    private static void SetEnemies(Dictionary<DungeonType, DungeonCurrentEnemyData> enemies, ADataType message)
    {
        foreach (long[] enemy in (message.AsLongArray() ?? []).Chunk(5))
        {
            // Chunk can leave a shorter last piece, which is skipped here.
            if (enemy is not [var face, var number, var level, var type, var element]) continue;
            // The message counts dungeons from 1 and the enum is used from 0, so number 1 becomes
            // (DungeonType)0.
            var dungeon = (DungeonType)(number - 1);
            enemies[dungeon] = new DungeonCurrentEnemyData((int)face, dungeon, (int)level, (Class)type, (ElementalType)element);
        }
    }

    private static void SetPreview(List<DungeonPreviewMonsterData> preview, ADataType message)
    {
        // Clearing comes first, so a message without numbers leaves an empty preview. A monster is
        // three numbers, with its dungeon counted from 1 as for the enemies.
        preview.Clear();
        foreach (long[] monster in (message.AsLongArray() ?? []).Chunk(3))
            if (monster is [var face, var dungeon, var reward])
                preview.Add(new DungeonPreviewMonsterData((int)face, (DungeonType)(dungeon - 1), (DungeonRewardType)reward));
    }
}
