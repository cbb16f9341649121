namespace VantorGames.Core.Models;

/// <summary>A piece of state that tells its listeners when it has changed.</summary>
public interface IModel
{
    event Action? ModelChangedEvent;

    void Changed();
    void UnregisterAll();
}

/// <summary>Listening to a model that may be absent.</summary>
public static class AModelExtensions
{
    public static void Register(this IModel? model, Action action)
    {
        if (model != null) model.ModelChangedEvent += action;
    }

    public static void Unregister(this IModel? model, Action action)
    {
        if (model != null) model.ModelChangedEvent -= action;
    }

    public static void SaveUnregisterAll(this IModel? model) => model?.UnregisterAll();
}
