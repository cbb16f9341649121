namespace VantorGames.Engine.Scene;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad
{
    /// <summary>From 0 to 1.</summary>
    public float Progress { get; internal set; }
    public bool IsDone { get; internal set; }
}

/// <summary>The scenes of the game by number. The next one replaces the active one between two frames.</summary>
public sealed class Scenes(GameLoop loop)
{
    private readonly Dictionary<int, Func<Node>[]> _recipes = [];
    private readonly List<Node> _objects = [];
    private SceneLoad? _load;
    private int _number, _built;
    private bool _inBackground;

    public int Active => loop.Scene.Number;
    public bool IsLoading => _load != null;

    /// <summary>Tells how the objects of a scene are made. Each is built when the scene is loaded, and all of them enter it together.</summary>
    public void Add(int number, params Func<Node>[] objects) => _recipes[number] = objects;

    public SceneLoad Load(int number) => Begin(number, inBackground: false);

    /// <summary>Builds one object a frame while the active scene goes on.</summary>
    public SceneLoad LoadInBackground(int number) => Begin(number, inBackground: true);

    public SceneLoad ReloadActive() => Load(Active);

    private SceneLoad Begin(int number, bool inBackground)
    {
        _objects.Clear();
        (_number, _built, _inBackground) = (number, 0, inBackground);
        return _load = new SceneLoad();
    }

    internal void Advance()
    {
        if (_load is not { } load) return;
        var recipe = _recipes[_number];
        do
        {
            if (_built == recipe.Length) break;
            var build = recipe[_built++];
            _objects.Add(build());
        }
        while (!_inBackground && _built < recipe.Length);
        load.Progress = recipe.Length == 0 ? 1 : (float)_built / recipe.Length;
        if (_built < recipe.Length) return;
        _load = null;
        loop.Open(new GameScene(_number, [.. _objects]));
        load.IsDone = true;
    }
}
