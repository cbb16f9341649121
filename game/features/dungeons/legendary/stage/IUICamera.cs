using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Turns one number into a view: up to 0 it looks towards the left target, above 0 towards the right one, and at 1 it is there.</summary>
public interface IUICamera
{
    float AlphaCenter { get; set; }
    float AlphaEdge { get; set; }
    LayoutRect? StartPosition { get; set; }
    LayoutRect? TargetLeft { get; set; }
    LayoutRect? TargetRight { get; set; }
    bool LeftFade { get; set; }
    bool RightFade { get; set; }
    bool Scale { get; set; }
    float TargetScale { get; set; }
    bool Rotation { get; set; }
    /// <summary>Without a target, the view slides aside.</summary>
    bool Translation { get; set; }
    bool VerticalTranslation { get; set; }
    bool OnlyRightTranslation { get; set; }
    float StartScale { get; set; }
    Vector2 LandscapeScale { get; set; }
    /// <summary>Runs once, when the next reset has ended.</summary>
    Action? AfterResetAction { get; set; }

    void DoUpdate(float currentValue);
    /// <param name="start">Without one it starts where it was told before; so does the scale with a <paramref name="startScale"/> of 0.</param>
    /// <param name="alpha">The view is dimmed.</param>
    IEnumerator<Wait> ZoomTo(LayoutRect? target, float duration, LayoutRect? start, bool alpha, float targetScale, float startScale);
    /// <summary>To the left target as it is set.</summary>
    IEnumerator<Wait> ZoomTo(float duration, LayoutRect? target);
    void Reset(bool smooth);
}
