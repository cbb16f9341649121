using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>A part of the interface that stays around every screen. It listens to the model that it is given.</summary>
public abstract class APanel : Component
{
    private LocaText[] _locaTexts = [];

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

    public virtual void Localize()
    {
        if (_locaTexts.Length == 0) _locaTexts = [.. Node.GetAllBelow<LocaText>()];
        foreach (var text in _locaTexts) text.Localize();
    }

    protected override void OnDestroyed() => UnregisterEvents();
}
