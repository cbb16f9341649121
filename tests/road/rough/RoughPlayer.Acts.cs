/*
 * Plays the game at random like an impatient person. Acts and Pauses are weighted tables of what
 * to do and how long to wait between; most acts pick a fitting component from _targets, note what
 * is about to happen and then send the input to Stage. An act that finds no target returns without
 * a note. Choices come from _chance and Any, so adding or reordering a draw changes what follows
 * in a run with the same seed.
 */
using VantorGames.Engine.Scene;
using VantorGames.Engine.Widgets;

namespace VantorGames.Road.Tests;

/// <summary>What he does, and how often.</summary>
internal sealed partial class RoughPlayer
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>
    /// Return stands here twice to raise its share, as ten minutes does among the leaps.
    /// </summary>
    private static readonly Key[] ScreenKeys = [Key.Return, Key.Return, Key.Escape, Key.Left, Key.Right, Key.Up, Key.Down, Key.Tab, Key.Space];
    /// <summary>
    /// In seconds, from 10 up to twelve days, which is 1,036,800.
    /// </summary>
    private static readonly int[] Leaps = [10, Minute, 10 * Minute, 10 * Minute, Hour, 9 * Hour, Day, 12 * Day];

    /// <summary>
    /// Weights are relative and need not reach a round sum. They add up to 978, so a single left
    /// click is about half of all acts and looking away about one in 326. The table is static, so
    /// each act receives its player as an argument.
    /// </summary>
    private static readonly (int Weight, Action<RoughPlayer> Act)[] Acts =
    [
        (500, player => player.Click(times: 1)),
        (80, player => player.Click(times: 2)),
        (10, player => player.Click(times: 5)),
        (15, player => player.Click(times: 1, PointerButton.Right)),
        (15, player => player.ClickAnywhere()),
        (10, player => player.Hold()),
        (30, player => player.PointAt()),
        (70, player => player.Drag()),
        (20, player => player.Scroll()),
        (90, player => player.Press(player.Any(ScreenKeys))),
        (30, player => player.Press(player.Any(Enum.GetValues<Key>()))),
        (70, player => player.Write()),
        (20, player => player.LeapInTime()),
        (15, player => player.TroubleTheLine()),
        (3, player => player.LookAway()),
    ];

    /// <summary>What comes between two acts. Often he does not wait for the game.</summary>
    private static readonly (int Weight, Action<RoughPlayer> Pause)[] Pauses =
    [
        (25, _ => { }),
        (15, player => player.Stage.Frame()),
        (50, player => player.Wait(0.4)),
        (10, player => player.Wait(3)),
    ];

    private static bool CanBePressed(Component component) => component is IPointerClick or IPointerPress;

    private void Click(int times, PointerButton button = PointerButton.Left)
    {
        if (_targets.Pick(CanBePressed) is not { } target) return;
        Note($"clicks {button} {times}x {target}");
        // The point is picked once, so later clicks hit whatever lies there after the first one.
        for (int i = 0; i < times; i++) Stage.Click(target.Point, button);
    }

    private void ClickAnywhere()
    {
        var point = _targets.Anywhere();
        Note($"clicks at {point.X:0},{point.Y:0}");
        Stage.Click(point);
    }

    private void Hold()
    {
        if (_targets.Pick(CanBePressed) is not { } target) return;
        Note($"holds {target}");
        Stage.Hold(target.Point, seconds: 1);
    }

    private void PointAt()
    {
        if (_targets.Pick(component => component is IPointerOver) is not { } target) return;
        Note($"points at {target}");
        Stage.PointAt(target.Point);
        // Keeps the pointer still for a while, so that whatever appears on hovering has time to do
        // so.
        Wait(1);
    }

    private void Drag()
    {
        // Text inputs can be dragged over too, but are left out here.
        if (_targets.Pick(component => component is IPointerDrag and not TextInput) is not { } from) return;
        // Three drags in four aim at something that accepts a drop. The rest, and those for which
        // no such place exists, end anywhere.
        var goal = _chance.Next(4) > 0 ? _targets.Pick(component => component is IPointerDrop) : null;
        var point = goal?.Point ?? _targets.Anywhere();
        Note($"drags {from} to {goal?.ToString() ?? $"{point.X:0},{point.Y:0}"}");
        Stage.Drag(from.Point, point);
    }

    private void Scroll()
    {
        if (_targets.Pick(component => component is IPointerScroll) is not { } target) return;
        // Mixes ordinary steps with leaps of 100 in both directions, which should run into the
        // ends of a list.
        int notches = Any([-100, -5, -1, 3, 100]);
        Note($"scrolls {notches} over {target}");
        Stage.Scroll(target.Point, notches);
    }

    private void Press(Key key)
    {
        // One press in ten draws from the declared modifiers, which may again yield None.
        var modifiers = _chance.Next(10) == 0 ? Any(Enum.GetValues<KeyModifiers>()) : KeyModifiers.None;
        Note($"presses {key} with {modifiers}");
        Stage.Press(key, modifiers);
    }

    private void Write()
    {
        // Only fields that can be edited count, as typing into others would do nothing.
        if (_targets.Pick(component => component is TextInput { IsInteractable: true, IsReadOnly: false }) is not { } field) return;
        bool replaces = _chance.Next(4) > 0, submits = _chance.Next(3) > 0;
        string text = Any(Scribbles.All);
        // Escaping keeps line breaks and unprintable characters out of the log, and Math.Min keeps
        // the slice within texts shorter than 30.
        Note($"writes {Uri.EscapeDataString(text[..Math.Min(text.Length, 30)])} (replaces: {replaces}, Return: {submits}) into {field}");
        // The click gives the field the focus. Control+A then selects the old text, so that typing
        // replaces it; without it the new text is added.
        Stage.Click(field.Point);
        if (replaces) Stage.Press(Key.A, KeyModifiers.Control);
        Stage.Type(text);
        if (submits) Stage.Press(Key.Return);
    }

    private void LeapInTime()
    {
        int seconds = Any(Leaps);
        Note($"is away for {seconds} s");
        // The whole absence passes in a single frame, so everything that fell due meanwhile is met
        // at once.
        Stage.Frame(seconds);
        if (_chance.Next(2) == 0) ReturnToSamePlace();
    }

    /// <summary>Presses the drawer that has led him here, as if to see whether there is anything new.</summary>
    private void ReturnToSamePlace()
    {
        // When no place contains the current screen, FirstOrDefault yields a default pair whose
        // Value is null, and the pattern ends the method.
        if (Places.FirstOrDefault(place => place.Value.Contains(Road.Screen)) is not { Value: not null, Key: var section }) return;
        // In portrait the drawers are on a panel that may be hidden; it is shown first and given
        // time before a drawer is picked.
        if (ScreenManager.IsPortrait) Panels.FramePanel.ButtonPanelVisible = true;
        Wait(0.4);
        if (_targets.Pick(component => component is NavigationButton drawer && drawer.NavigationSection == section) is not { } target) return;
        Note($"goes where he is: {section}");
        Stage.Click(target.Point);
        Wait(1);
    }

    /// <summary>Only slowness lasts until the next time; losses are over after a few clicks.</summary>
    private void TroubleTheLine()
    {
        var line = _road.Outage;
        // Ends slowness left from the last time, so troubles do not add up.
        line.Mend();
        // Five equally likely cases. The first returns without mending, so slow replies stay until
        // this act comes round again; the next three mend after their clicks, and the last leaves
        // the line good.
        switch (_chance.Next(5))
        {
            case 0:
                (line.DelaySeconds, line.Overtakes) = (0.7, _chance.Next(2) == 0);
                Note(line.Overtakes ? "gets slow replies that overtake one another" : "gets slow replies");
                break;
            case 1:
                Note("loses the line for a few clicks");
                line.IsCut = true;
                ClickOnAndMend();
                break;
            case 2:
                Note("loses the answers for a few clicks");
                (line.LosesEachOnce, line.LosesAnswers) = (true, true);
                ClickOnAndMend();
                break;
            case 3:
                Note("gets a proxy's page in place of answers for a few clicks");
                (line.LosesEachOnce, line.LosesAnswers, line.Page) = (true, true, "We are busy.");
                ClickOnAndMend();
                break;
            default:
                Note("has a good line");
                break;
        }
    }

    private void ClickOnAndMend()
    {
        // The upper bound is exclusive, so there are two to nine rounds. A round counts even if no
        // target was found.
        for (int clicks = _chance.Next(2, 10); clicks > 0; clicks--)
        {
            Click(times: 1);
            Wait(0.4);
        }
        _road.Outage.Mend();
    }

    private void LookAway()
    {
        Note("looks at another window");
        // Each change gets a frame of its own, so the game handles the loss of focus before it
        // returns.
        foreach (bool hasFocus in new[] { false, true })
        {
            Stage.Loop.Input.Add(new RawInput.FocusChanged(hasFocus));
            Stage.Frame();
        }
    }

    /// <summary>A few short frames for replies and layout, and then long ones, as a slow machine has them.</summary>
    private void Wait(double seconds)
    {
        const int shortFrames = 3, longFrames = 3;
        for (int i = 0; i < shortFrames; i++) Stage.Frame();
        // The long frames share the seconds evenly: Wait(0.4) makes three of about 0.13 s, on top
        // of the short ones.
        for (int i = 0; i < longFrames; i++) Stage.Frame(seconds / longFrames);
    }
}
