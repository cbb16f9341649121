namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something that shows for a moment at one of several points: once, after a while, or again and again.</summary>
/// <param name="SpawnPositions">One of them is drawn by lot, as is one of the templates.</param>
/// <param name="Templates">Each makes a new one.</param>
public sealed record EffectObject(IReadOnlyList<Component> SpawnPositions, IReadOnlyList<Func<Component>> Templates)
{
    /// <summary>Seconds from one to the next; 0 for a single one.</summary>
    public float Repeat { get; init; }
    /// <summary>Seconds before the first.</summary>
    public float Delay { get; init; }
    /// <summary>Seconds that each is there; for ever, when there are none.</summary>
    public float Lifetime { get; init; } = 4;
}

/// <summary>Shows the effects of a screen. Those that repeat keep the time of the server.</summary>
public sealed class ParticleEffectManager : Component, IFrameStep
{
    private readonly List<(EffectObject Effect, double Next)> _loopingEffects = [], _waiting = [];
    private readonly List<(Node Node, double End)> _shown = [];
    private readonly Node _container = new();

    public ParticleEffectManager()
    {
        Node.AddChild(_container);
        _container.Rect.Stretch();
    }

    public int NumberOfEffects => _shown.Count;
    public bool HasEffects => NumberOfEffects > 0;

    public bool Visible
    {
        get => _container.ActiveSelf;
        set => _container.SetActive(value);
    }

    private static double ServerTime => GameModelManager.CurrentGameModel.Server.EstimatedServerTime;

    public void Spawn(EffectObject effect)
    {
        if (effect.Repeat > 0) _loopingEffects.Add((effect, ServerTime + effect.Delay));
        else if (effect.Delay > 0) _waiting.Add((effect, Clock.GameTime + effect.Delay));
        else Show(effect);
    }

    /// <summary>Nothing is left, and nothing comes any more.</summary>
    public void CleanUp()
    {
        _loopingEffects.Clear();
        _waiting.Clear();
        foreach (var (node, _) in _shown) node.Destroy();
        _shown.Clear();
    }

    public void Frame()
    {
        foreach (var (node, end) in _shown)
            if (Clock.GameTime >= end) node.Destroy();
        _shown.RemoveAll(shown => Clock.GameTime >= shown.End);
        foreach (var (effect, next) in _waiting)
            if (Clock.GameTime >= next) Show(effect);
        _waiting.RemoveAll(waiting => Clock.GameTime >= waiting.Next);
        Repeat();
    }

    /// <summary>After a long pause there is one, and not all that were missed.</summary>
    private void Repeat()
    {
        if (_loopingEffects.Count == 0) return;
        double now = ServerTime;
        for (int i = 0; i < _loopingEffects.Count; i++)
        {
            var (effect, next) = _loopingEffects[i];
            if (next > now) continue;
            Show(effect);
            _loopingEffects[i] = (effect, now + effect.Repeat);
        }
    }

    private void Show(EffectObject effect)
    {
        if (effect.Templates.Count == 0 || effect.SpawnPositions.Count == 0) return;
        var chance = GameLoop.Current.Chance;
        var shown = effect.Templates[chance.Next(effect.Templates.Count)]();
        var place = effect.SpawnPositions[chance.Next(effect.SpawnPositions.Count)].Rect;
        _container.AddChild(shown);
        shown.Rect.WorldPosition = place.WorldPosition;
        _shown.Add((shown.Node, effect.Lifetime > 0 ? Clock.GameTime + effect.Lifetime : double.PositiveInfinity));
    }
}
