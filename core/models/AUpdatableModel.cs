namespace VantorGames.Core.Models;

/// <summary>A model with a step of its own every <see cref="UpdateInterval"/> seconds.</summary>
public abstract class AUpdatableModel<T>(T? root) : AModel<T>(root) where T : class
{
    private float _passedTime;

    protected virtual float UpdateInterval => 1;

    protected abstract void DoUpdate();

    /// <summary>Counts one frame. A long frame still gives one step, and what exceeds the interval is dropped.</summary>
    public void Update()
    {
        _passedTime += GameLoop.Current.Clock.Delta;
        if (_passedTime <= UpdateInterval) return;
        _passedTime = 0;
        DoUpdate();
    }
}
