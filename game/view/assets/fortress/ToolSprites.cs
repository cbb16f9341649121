/*
 * Names the tools of building work and maps each to its picture in a loaded set.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a building is worked with.</summary>
public enum ToolType { None = 0, Axe = 1, Pickaxe = 2, Hammer = 3, Books = 4, Scythe = 5, Wrench = 6 }

public sealed record ToolSprites(Sprite DefaultSprite, Sprite Axe, Sprite Pickaxe, Sprite Hammer, Sprite Books, Sprite Scythe, Sprite Wrench)
{
    /// <summary>
    /// None, and any number outside the enum, falls through to DefaultSprite.
    /// </summary>
    public Sprite GetTool(ToolType tool) => tool switch
    {
        ToolType.Axe => Axe,
        ToolType.Pickaxe => Pickaxe,
        ToolType.Hammer => Hammer,
        ToolType.Books => Books,
        ToolType.Scythe => Scythe,
        ToolType.Wrench => Wrench,
        _ => DefaultSprite
    };
}
