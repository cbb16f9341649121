namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something to celebrate: light, stars, and news that jumps at the player. It takes no keys of its own.</summary>
public abstract partial class ASpecialScreen<T> : AHZScreen<T> where T : IScreenProperties
{
    private const int StarsAtOnce = 20, RaySteps = 12, DegreesPerSecond = 6;

    private int _spawnWaves;
    private double _openTime;

    private static Random Chance => GameLoop.Current.Chance;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _hero?.Show(GameModel.Players.Own);
        Begin();
    }

    /// <summary>Also for whatever comes next on the same screen.</summary>
    protected void Begin()
    {
        _openTime = Clock.GameTime;
        ThrowStars();
        Grow();
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
    }

    protected void ThrowStars() => _spawnWaves = StarsAtOnce;

    public override void Frame()
    {
        Grow();
        // They are large; in small steps they need not be drawn every time.
        _rays.Rect.Turn = MathF.Floor((float)Clock.GameTime * RaySteps) * DegreesPerSecond / RaySteps;
        if (_spawnWaves > 0)
        {
            _spawnWaves--;
            UIParticleManager.SpawnStar(_sky, _sky.Rect.WorldPosition + Around(0.3f) * UIParticleManager.World, Around(2.5f), headStart: 1,
                sizeMin: 20, sizeMax: 64);
        }
        base.Frame();
    }

    protected virtual void OnContinueClicked() => OnCloseClicked();

    private static System.Numerics.Vector2 Around(float reach) => new(reach * (2 * Chance.NextSingle() - 1), reach * (2 * Chance.NextSingle() - 1));
}

public abstract class ASpecialScreen : ASpecialScreen<SpecialScreenProperties>;
