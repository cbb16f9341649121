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

    /// <summary>The language has changed, also for texts that are hidden at the moment.</summary>
    public virtual void Localize()
    {
        foreach (var text in Node.GetAllBelow<LocaText>(hidden: true).ToArray()) text.Localize();
        foreach (var field in Node.GetAllBelow<Field>(hidden: true)) field.Localize();
    }

    protected override void OnDestroyed() => UnregisterEvents();
}
