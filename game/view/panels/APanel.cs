using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>A part of the interface that stays around every screen. It listens to the model that it is given.</summary>
public abstract class APanel : Component
{
    public GameModel? GameModel
    {
        get;
        set
        {
            if (field == value) return;
            if (field != null) UnregisterEvents();
            field = value;
            if (value != null) RegisterEvents();
        }
    }

    public abstract void OpenPanel();
    public abstract void ClosePanel();
    /// <summary>Runs with a model.</summary>
    protected abstract void RegisterEvents();
    /// <summary>May run more than once.</summary>
    public abstract void UnregisterEvents();

    /// <summary>The language has changed, and the texts that have an id with it. A panel that puts others together does so again.</summary>
    public virtual void Localize() { }

    protected override void OnDestroyed() => UnregisterEvents();
}
