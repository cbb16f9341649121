/*
 * Spawns particles around a node of the fortress, for a finished building or for the stroke of a
 * tool. Positions are worked out in world coordinates and the particles go to the node's parent,
 * so the node must have one.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What flies where somebody works.</summary>
internal static class Dust
{
    private const int Clouds = 14;

    /// <summary>A building stands that was not there, or was smaller.</summary>
    public static void Raise(Node building)
    {
        var (rect, chance) = (building.Rect, GameLoop.Current.Chance);
        for (int i = 0; i < Clouds; i++)
        {
            // Spots lie between 15 and 85 percent of the width and in the lowest 30 percent of the
            // height. A building 200 by 100 gets them at 30 to 170 across and up to 30 high.
            var place = rect.LocalToWorld(rect.Min
                + rect.Size * new System.Numerics.Vector2(0.15f + 0.7f * chance.NextSingle(), 0.3f * chance.NextSingle()));
            UIParticleManager.SpawnDust(building.Parent!, place);
            // Clouds 0, 3, 6, 9 and 12 bring a sparkle, five in all.
            if (i % 3 == 0) UIParticleManager.SpawnRisingSparkle(building.Parent!, place);
        }
    }

    /// <summary>A tool has struck, or a page has been turned.</summary>
    public static void Fly(Node tool, ToolType kind)
    {
        var chance = GameLoop.Current.Chance;
        var place = tool.Rect.WorldPosition;
        var below = place + new System.Numerics.Vector2(30, -30);
        switch (kind)
        {
            case ToolType.Axe:
                UIParticleManager.SpawnDust(tool.Parent!, below);
                UIParticleManager.SpawnFallingWood(tool.Parent!, below);
                break;
            case ToolType.Pickaxe:
                UIParticleManager.SpawnDust(tool.Parent!, below);
                UIParticleManager.SpawnFallingRocks(tool.Parent!, below);
                break;
            case ToolType.Hammer:
                UIParticleManager.SpawnDust(tool.Parent!, below);
                break;
            case ToolType.Books:
                for (int i = 0; i < 3; i++) UIParticleManager.SpawnRisingSparkle(tool.Parent!, place + Aside(30));
                break;
            case ToolType.Scythe:
                for (int i = 0; i < 3; i++) UIParticleManager.SpawnGlow(tool.Parent!, place + Aside(30));
                break;
        }

        // The spread goes to both sides but only upwards: chances of 0.75 and 0.5 with a reach of
        // 30 give (15, 15).
        System.Numerics.Vector2 Aside(float reach) => new(reach * (2 * chance.NextSingle() - 1), reach * chance.NextSingle());
    }
}
