namespace VantorGames.Core.UI.Animations;

public static class Movement
{
    /// <summary>
    /// Plays a <see cref="Sequence"/> of one change; <paramref name="show"/> gets 0 to 1. On something hidden it is over at once.
    /// </summary>
    public static Sequence Move(this Component owner, float seconds, Func<float, float> ease, Action<float> show)
    {
        var movement = new Sequence().Change(0, seconds, ease, show);
        if (owner.IsShown) movement.Play(owner);
        else show(1);
        return movement;
    }
}
