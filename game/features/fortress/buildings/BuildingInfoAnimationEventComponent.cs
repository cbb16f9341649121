/*
 * Turns the blow of a tool into particles. WorkingTool calls the method once its stroke lands, and
 * the kind of tool decides what flies. The particles are given to the parent node and not to the
 * tool's own, which turns with the stroke.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies on a working tool and lets fly what its blow knocks loose.</summary>
internal sealed class BuildingInfoAnimationEventComponent : Component
{
    private const int Lights = 3;
    private const float World = UIParticleManager.World;

    public void AnimationEventToolImpact(ToolType tool)
    {
        var (box, place) = (Node.Parent!, Rect.WorldPosition);
        var struck = place + new Vector2(30, -30);
        // Comes before the particles of the single tool; for the hammer it is all there is, as the
        // switch has no case for it.
        if (tool is ToolType.Axe or ToolType.Pickaxe or ToolType.Hammer) UIParticleManager.SpawnDust(box, struck);
        switch (tool)
        {
            case ToolType.Axe:
                UIParticleManager.SpawnFallingWood(box, struck);
                break;
            case ToolType.Pickaxe:
                var rock = UIParticleManager.SpawnFallingRocks(box, struck);
                // Below ground the colour is drawn anew for each blow, and nothing is tinted if no
                // rock was spawned.
                if (ScreenManager.Instance!.IsOpen(ScreenType.Underworld))
                    rock?.Color = new(1, Scatter.Between(0.7f, 1), 0, Scatter.Between(0.7f, 1));
                break;
            case ToolType.Books:
                for (int i = 0; i < Lights; i++)
                    UIParticleManager.SpawnRisingSparkle(box, place + World * new Vector2(Scatter.Around(0.2f), Scatter.Between(0, 0.2f)));
                break;
            case ToolType.Scythe:
                for (int i = 0; i < Lights; i++) UIParticleManager.SpawnGlow(box, place + World * new Vector2(Scatter.Around(0.2f)));
                break;
        }
    }
}
