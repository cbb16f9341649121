namespace VantorGames.Core.Commands;

/// <summary>Something the player or the game does. It is made, executed once and dropped.</summary>
public abstract class ACommand
{
    /// <summary>Whether it may run now. Only looks, changes nothing.</summary>
    public abstract bool CanExecute { get; }

    protected abstract void DoExecute();

    public void Execute() => TryExecute();

    /// <summary>Tells whether it ran.</summary>
    public bool TryExecute()
    {
        if (!CanExecute) return false;
        DoExecute();
        return true;
    }
}

/// <summary>A command that works on a model, and never runs without one.</summary>
public abstract class ACommand<T> : ACommand where T : class
{
    protected abstract T GameModel { get; }

    public override bool CanExecute => GameModel is not null;
}
