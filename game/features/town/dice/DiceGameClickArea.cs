/*
 * Turns the pointer's place into board points for the dice game. Enter and exit only note the
 * pointer; Frame asks the board which die lies under it, and Hover passes on changes. Clicks go to
 * ClickAction whether or not the dice are interactable.
 */
using System.Numerics;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells the board where the pointer is on it. Points run from 0 to 1, rightwards and upwards.</summary>
public sealed class DiceGameClickArea(DiceGameScreen screen, DiceGameComponent diceGame) : Component, IHitArea, IPointerOver,
    IPointerPress, IFrameStep
{
    private PointerEvent? _hovering;
    /// <summary>
    /// -1 stands for no die.
    /// </summary>
    private int _hoveredDice = -1;

    public required Action<Vector2> ClickAction { get; init; }
    /// <summary>Hears whether a die is under the pointer.</summary>
    public required Action<bool> DiceHoverChangeAction { get; init; }

    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnPointerEnter(PointerEvent pointer) => _hovering = pointer;

    public void OnPointerExit(PointerEvent pointer) => _hovering = null;

    public void OnPointerDown(PointerEvent pointer) { }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer is { Button: PointerButton.Left, IsCancelled: false }) ClickAction(PointOf(pointer));
    }

    /// <summary>
    /// Asked anew in each frame, so the hover also ends when the dice stop being interactable under
    /// a resting pointer.
    /// </summary>
    public void Frame() => Hover(_hovering != null && screen.AreDiceInteractable ? diceGame.GetHoveredDice(PointOf(_hovering)) : -1);

    protected override void OnHidden()
    {
        _hovering = null;
        Hover(-1);
    }

    private void Hover(int index)
    {
        // Going from die 2 to die 3 counts as a change and reports true again.
        if (index == _hoveredDice) return;
        _hoveredDice = index;
        DiceHoverChangeAction(index >= 0);
        diceGame.UpdateDiceHoverState(index);
    }

    /// <summary>
    /// In an area 400 wide whose left edge is at -200, a local x of 100 gives 300 / 400 = 0.75.
    /// </summary>
    private Vector2 PointOf(PointerEvent pointer) =>
        Vector2.Clamp((Rect.WorldToLocal(pointer.Position) - Rect.Min) / Rect.Size, Vector2.Zero, Vector2.One);
}
