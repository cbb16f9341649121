namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something to celebrate: light, stars, and news that jumps at the player. It takes no keys of its own.</summary>
public abstract partial class ASpecialScreen<T> : AHZScreen<T> where T : IScreenProperties
{
    private const int StarsAtOnce = 20;

    private int _spawnWaves;

    protected virtual bool OpensWithStars => true;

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
        _spawnWaves = OpensWithStars ? StarsAtOnce : 0;
        _celebration.Jump();
        PlayJingle();
    }

    protected virtual void PlayJingle() => SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect, singleInstance: true);

    protected void ThrowStars() => _spawnWaves = StarsAtOnce;

    public override void Frame()
    {
        if (_spawnWaves > 0)
        {
            _spawnWaves--;
            var sky = _celebration.Sky;
            UIParticleManager.SpawnStar(sky, sky.Rect.WorldPosition + Around(0.3f) * UIParticleManager.World, Around(2.5f), headStart: 1,
                sizeMin: 20, sizeMax: 64);
        }
        base.Frame();
    }

    protected virtual void OnContinueClicked() => OnCloseClicked();

    private static System.Numerics.Vector2 Around(float reach) => new(reach * (2 * Chance.NextSingle() - 1), reach * (2 * Chance.NextSingle() - 1));
}

public abstract class ASpecialScreen : ASpecialScreen<SpecialScreenProperties>;
