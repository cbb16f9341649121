/*
 * Moves the group's alpha a little each frame towards 1 or 0, as IsHighligthed says, and clamps it
 * there.
 */
namespace VantorGames.Core.UI.Components;

/// <summary>Fades the group of its object in and out.</summary>
public sealed class Highlighted : Component, IFrameStep
{
    /// <summary>
    /// A full fade takes 1 / 5 = 0.2 seconds.
    /// </summary>
    private const float FadePerSecond = 5;

    public Group? CanvasGroup => field ??= Node.Get<Group>();
    public bool IsHighligthed { get; set; }
    public Sprite? Sprite { set => Node.Get<Image>()?.Sprite = value; }

    public void Frame() => CanvasGroup?.Alpha = Math.Clamp(CanvasGroup.Alpha + (IsHighligthed ? 1 : -1) * FadePerSecond * Clock.SmoothDelta, 0, 1);
}
