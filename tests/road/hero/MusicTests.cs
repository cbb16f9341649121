/*
 * Checks which ambient track is current after a dungeon is opened beside the map, and after the
 * Tower is opened from its preliminary screen; on the phone both must leave none playing.
 */
using VantorGames.Core.Sounds;
using VantorGames.HarnockAndZindle.DungeonModel;

namespace VantorGames.Road.Tests;

public sealed class MusicTests
{
    [Theory]
    [InlineData("desktop", "sounds/ambient/dot_base_03/dot_base_03", "sounds/ambient/dot_base_02/dot_base_02")]
    [InlineData("phone", null, null)]       // there it is a page of its own, and a quiet one
    public void The_dungeon_beside_a_map_leaves_the_map_its_music(string device, string? onMap, string? inTower)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        // Normal, shadow and normal again, so the change between the two kinds of map is made in
        // both directions and the track must outlast each.
        foreach (bool isShadow in (bool[])[false, true, false])
        {
            game.Run(new OpenDungeonsCommand(isShadow, DungeonType.None, DungeonScreenMode.Default));
            game.Run(new OpenDungeonCommand(DungeonType.ToxicTree, isShadow, DungeonScreenMode.Default));
            Assert.Equal(onMap, SoundPlayer.CurrentAmbientSound);
        }
        game.Run(new OpenPreDungeonScreenCommand(DungeonType.Tower, isShadow: false, DungeonScreenMode.Default));
        game.Run(new OpenDungeonCommand(DungeonType.Tower, isShadow: false, DungeonScreenMode.Default));
        Assert.Equal(inTower, SoundPlayer.CurrentAmbientSound);
    }
}
