/*
 * Shows floating gems that hide at a click and leave a burst of particles and a sound behind. The
 * constructor hangs the float animation and the button on the image, and the button calls Burst,
 * which spawns dust, sparkles and rocks round the middle of the image. Colour then gives the dust
 * and the rocks a random tint, size and speed.
 */
using System.Numerics;
using static VantorGames.Core.Tools.Scatter;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Gems over the square, which burst under a click. At the next visit they are back.</summary>
internal sealed class Gems : Image
{
    private const int Pieces = 5;

    public Gems()
    {
        HitAlpha = 0.3f;
        TakesHits = true;
        Node.Add(new FloatingGemAnimation());
        Node.Add(new VantorButton { Transition = Transition.None, TakesHits = false, PlayClickSound = false }.OnClick(Burst));
    }

    private void Burst()
    {
        Node.SetActive(false);
        // The particles belong to the parent, since the gems' own node has just been switched off
        // and would hide them too.
        var (parent, middle) = (Node.Parent!, Rect.LocalToWorld(Rect.Center));
        for (int i = 0; i < Pieces; i++)
        {
            Colour(UIParticleManager.SpawnDust(parent, middle + Aside(), glow: true), Between(2, 4), Between(1, 1.75f));
            UIParticleManager.SpawnRisingSparkle(parent, middle + Aside());
            Colour(UIParticleManager.SpawnFallingRocks(parent, middle + Aside(), glow: true), Between(1.5f, 3), 1);
        }
        SoundPlayer.LoadAndPlay(SoundPaths.Crystals, SoundType.Effect);
    }

    private static void Colour(UIParticle? particle, float size, float speed)
    {
        // A spawn may yield no particle, and then there is nothing to colour.
        if (particle == null) return;
        particle.Color = new(Between(0.4f, 0.94f), Between(0.16f, 0.31f), Between(0.78f, 1), Between(0.78f, 1));
        particle.Rect.SizeDelta *= size;
        particle.Velocity *= speed;
    }

    private static Vector2 Aside() => Around(0.3f, 0.3f) * UIParticleManager.World;
}
