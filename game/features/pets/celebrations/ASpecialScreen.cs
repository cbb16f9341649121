/*
 * Gives the celebration screens their common course: on opening, the news jumps, a jingle plays
 * and stars fly. A derived BuildLayout must call Celebrate or CelebrateWithHero, since Begin and
 * Frame use the celebration stored there. Stars are not thrown at once; Begin and ThrowStars only
 * set a counter, which Frame works off.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something to celebrate: light, stars, and news that jumps at the player. It takes no keys of its own.</summary>
public abstract partial class ASpecialScreen<T> : AHZScreen<T> where T : IScreenProperties
{
    private const int StarsAtOnce = 20;

    private int _spawnWaves;

    protected virtual bool OpensWithStars => true;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // There is a hero only after CelebrateWithHero.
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

    /// <summary>
    /// Sets the counter and doesn't add to it, so a second call during a shower starts again at 20.
    /// </summary>
    protected void ThrowStars() => _spawnWaves = StarsAtOnce;

    public override void Frame()
    {
        // One star per frame, so a shower lasts 20 frames.
        if (_spawnWaves > 0)
        {
            _spawnWaves--;
            var sky = _celebration.Sky;
            UIParticleManager.SpawnStar(sky, sky.Rect.WorldPosition + Scatter.Around(0.3f, 0.3f) * UIParticleManager.World,
                Scatter.Around(2.5f, 2.5f), headStart: 1, sizeMin: 20, sizeMax: 64);
        }
        base.Frame();
    }

    protected virtual void OnContinueClicked() => OnCloseClicked();
}

public abstract class ASpecialScreen : ASpecialScreen<SpecialScreenProperties>;
