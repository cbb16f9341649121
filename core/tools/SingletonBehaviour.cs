namespace VantorGames.Core.Tools;

/// <summary>A component of which the scene holds one. The first to be created stays.</summary>
public abstract class SingletonBehaviour<T> : Component where T : SingletonBehaviour<T>
{
    private static T? _instance;

    /// <summary>Nothing before it is created and after its object is destroyed.</summary>
    public static T? Instance => _instance.Alive();
    public static bool IsInitialized => Instance != null;

    protected override void OnCreated()
    {
        if (Instance is { } other && other != this)
        {
            Log.Error($"An instance ('{other.Node.Name}') of the singleton '{Node.Name}' already exists.");
            Node.Destroy(this);
            return;
        }
        _instance = (T)this;
    }
}
