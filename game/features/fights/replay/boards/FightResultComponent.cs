/*
 * Shows the outcome of a fight on a ribbon, with stars for a victory and the winner's remaining
 * life for a defeat. ShowEndFX sets words, colours and the starting time, and Frame derives the
 * size of the banner from the time passed since then. Enemy and Sky are created here but not added
 * to this component, so the screen has to place them, while Enemy is still switched on and off
 * from here. Hide also sets the alpha of the stars back, so that the next victory fades them in
 * from nothing.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Won or lost, on a banner. After a defeat it also tells how little was missing.</summary>
public sealed class FightResultComponent : Component, IFrameStep
{
    public const float EnemyHeight = 116;

    /// <summary>
    /// The head start puts a defeat at 10 * 0.75 = 7.5, far beyond the 1 at which growing ends. A
    /// victory needs 1 / 0.75, about 1.33 seconds, to get there.
    /// </summary>
    private const float LossHeadStart = 10, Pace = 0.75f;

    // Beside the word.
    private static readonly (float Left, float Top)[] StarPlaces = [(110, 4), (230, 66), (700, 0), (780, 70), (870, 10)];

    private readonly Ribbon _ribbon = new();
    private readonly Group _fading = new() { TakesHits = false };
    private readonly Image[] _stars = [.. Enumerable.Range(0, 5).Select(i => new Image(Artwork.Particle($"star/{i % 3}")).Sized(90, 90))];
    private readonly Node _starContainer = new() { Name = "stars" };
    private readonly LifeBar _lifeBar = new();
    private readonly Note _enemyName = new();
    private double _endFxStart;

    public FightResultComponent()
    {
        _starContainer.Rect.Stretch();
        // Each star takes the place with its own index, so StarPlaces needs at least as many
        // entries as there are stars.
        for (int i = 0; i < _stars.Length; i++) _starContainer.AddChild(_stars[i].At(StarPlaces[i].Left, StarPlaces[i].Top));
        _ribbon.Text.Size = 110;
        Enemy = new Group().Sized(FightResultStats.Width, EnemyHeight)
            .With(_enemyName.Centered().At(0, 0, FightResultStats.Width, 40), _lifeBar.At(0, 42, FightResultStats.Width, 58));
        this.With(_ribbon.Fill(0, 0, 0, 64).With(_fading.Fill().With(_starContainer))).Sized(1060, 240);
        // The stars were added to the ribbon after its text and would otherwise cover the word.
        _ribbon.Text.Node.ToFront();
    }

    /// <summary>The life that the winner has left. The screen places it.</summary>
    public Component Enemy { get; }

    /// <summary>Where the stars of a victory fly. The screen puts it behind its words.</summary>
    public Node Sky { get; } = new() { Name = "sky" };

    public void Hide()
    {
        _fading.Alpha = 0;
        _fading.Shown = false;
        Node.SetActive(false);
        Enemy.Shown = false;
    }

    public void ShowEndFX(bool won, long maximum, long life, string enemyName)
    {
        // A defeat is there at once; a victory grows.
        _endFxStart = Clock.GameTime - (won ? 0 : LossHeadStart);
        _ribbon.Text.TextID = won ? "lists_won" : "lists_lost";
        _ribbon.Cloth = won ? Dye.Brick : Dye.Denim;
        _fading.Shown = _ribbon.Glints = won;
        Enemy.Shown = !won;
        Node.SetActive(true);
        if (won) CelebrateVictory();
        else
        {
            SoundPlayer.LoadAndPlay(SoundPaths.FightLost, SoundType.Effect, singleInstance: true);
            _enemyName.Text = LocaProvider.Localize("fight_life_left", enemyName);
            UpdateLifeBar(maximum, life);
        }
        // Sets the size right away; otherwise the banner could be seen at the scale of its last
        // showing until the next step.
        Frame();
    }

    public void UpdateLifeBar(long maxValue, long value) => _lifeBar.Reset(maxValue, value);

    public void Frame()
    {
        float time = (float)Clock.GameTime, grown = (float)(Clock.GameTime - _endFxStart) * Pace;
        // Only the stars are in this group. Their alpha grows by the time passed, so they are
        // fully there after about one second.
        _fading.Alpha = Math.Clamp(_fading.Alpha + Clock.SmoothDelta, 0, 1);
        // Swell reaches 1.24 at 0.22, where both of its halves meet, and then swings around 1
        // while the swing dies away. At 1 less than a thousandth of it is left, so the change to
        // exactly 1 is not noticed.
        Rect.Scale = new(grown >= 1 ? 1 : Swell(grown));
        if (_fading.Node.ActiveSelf) ImageExtensions.AnimateStars(_stars, time);
    }

    /// <summary>Too large at first, then as it should be.</summary>
    private static float Swell(float passed) =>
        passed < 0.22f ? 1.24f * Ease.OutQuad(passed / 0.22f) : 1 + 0.24f * MathF.Exp(-9 * (passed - 0.22f)) * MathF.Cos(22 * (passed - 0.22f));

    private void CelebrateVictory()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect, singleInstance: true);
        // Taken in world coordinates, because the stars are spawned in Sky, which the screen may
        // have put elsewhere.
        var place = Rect.WorldCenter;
        for (int i = 0; i < 5; i++)
            UIParticleManager.SpawnStar(Sky, place + Scatter.Around(3, 0.4f) * UIParticleManager.World,
                Scatter.Around(3, 1.5f), headStart: 1, 30, 64);
    }
}
