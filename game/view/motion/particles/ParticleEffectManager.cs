namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something that shows for a moment at one of several points: once, after a while, or again and again.</summary>
/// <param name="SpawnPositions">One of them is drawn by lot, as is one of the templates.</param>
/// <param name="Templates">Each makes a new one.</param>
public sealed record EffectObject(IReadOnlyList<Node> SpawnPositions, IReadOnlyList<Func<Component>> Templates)
{
    /// <summary>Seconds from one to the next; 0 for a single one.</summary>
    public float Repeat { get; init; }
    /// <summary>Seconds before the first.</summary>
    public float Delay { get; init; }
    /// <summary>Seconds that each is there; 0 keeps it.</summary>
    public float Lifetime { get; init; } = 4;
    /// <summary>Of one that repeats, in the time of the server.</summary>
    public double NextSpawn { get; set; }
}

/// <summary>Shows the effects of a screen. Those that repeat keep the time of the server.</summary>
public sealed class ParticleEffectManager : Component, IFrameStep
{
    private readonly List<EffectObject> _loopingEffects = [];
    private readonly List<(Node Node, double End)> _spawned = [];
    private readonly Node _particleContainer = new();

    public ParticleEffectManager() => Node.AddChild(_particleContainer).Rect.Stretch();

    public int NumberOfEffects => _spawned.Count(spawned => !spawned.Node.IsGone);
    public bool HasEffects => NumberOfEffects > 0;

    public bool Visible
    {
        get => _particleContainer.ActiveSelf;
        set => _particleContainer.SetActive(value);
    }

    private static double ServerTime => GameModelManager.CurrentGameModel.Server.EstimatedServerTime;

    public void Spawn(EffectObject effect)
    {
        if (effect.Repeat > 0)
        {
            effect.NextSpawn = ServerTime + effect.Delay;
            _loopingEffects.Add(effect);
        }
        else if (effect.Delay > 0) new Sequence().Call(effect.Delay, () => SpawnOnce(effect)).Play(this);
        else SpawnOnce(effect);
    }

    /// <summary>Removes what is there and what repeats. A single effect that waits for its time still comes.</summary>
    public void CleanUp()
    {
        _loopingEffects.Clear();
        foreach (var (node, _) in _spawned) node.Alive()?.Destroy();
        _spawned.Clear();
    }

    public void Frame()
    {
        for (int i = _spawned.Count - 1; i >= 0; i--)
        {
            if (Clock.GameTime < _spawned[i].End) continue;
            _spawned[i].Node.Alive()?.Destroy();
            _spawned.RemoveAt(i);
        }
        if (_loopingEffects.Count > 0) Repeat(ServerTime);
    }

    /// <summary>After a long pause there is one, and not all that were missed.</summary>
    private void Repeat(double now)
    {
        foreach (var effect in _loopingEffects)
        {
            if (effect.NextSpawn > now) continue;
            SpawnOnce(effect);
            effect.NextSpawn = now + effect.Repeat;
        }
    }

    private void SpawnOnce(EffectObject effect)
    {
        if (effect.Templates.Count == 0 || effect.SpawnPositions.Count == 0) return;
        var spawned = Scatter.OneOf(effect.Templates)().Node;
        spawned.Name = "PE_" + spawned.Name;
        _particleContainer.AddChild(spawned);
        spawned.Rect.WorldPosition = Scatter.OneOf(effect.SpawnPositions).Rect.WorldCenter;
        _spawned.Add((spawned, effect.Lifetime > 0 ? Clock.GameTime + effect.Lifetime : double.PositiveInfinity));
    }
}
