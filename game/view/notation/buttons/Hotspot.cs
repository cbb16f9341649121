namespace VantorGames.HarnockAndZindle.View;

/// <summary>A button on something that has a look already. Unlike a <see cref="ClickArea"/> it sounds, takes the keys and can be disabled.</summary>
public sealed class Hotspot : VantorButton
{
    public Hotspot() => Transition = Transition.None;
}
