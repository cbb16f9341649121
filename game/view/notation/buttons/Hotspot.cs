namespace VantorGames.HarnockAndZindle.View;

/// <summary>A place that can be pressed, on something that has a look already.</summary>
public sealed class Hotspot : VantorButton
{
    public Hotspot() => Transition = Transition.None;
}
