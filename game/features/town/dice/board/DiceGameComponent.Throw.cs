using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// A throw is simulated and recorded before anything is shown. The pips are then turned on the bodies so that the server's values end on top,
/// and the recording is played.
/// </summary>
public sealed partial class DiceGameComponent
{
    public const float FixedStep = 1 / 60f;

    private const int PreAllocatedFrames = 500, MaxSimulationAttempts = 10, ImpactSounds = 4;
    private const float MaxSimulationTime = 10, ShuffleTimeInSeconds = 1.9f, DiceFallbackPadding = 0.13f;
    // What a die may not exceed when it has come to rest.
    private const float HighestRest = 0.051f, FarthestRest = 0.6f, NearestRest = 0.099f;

    private readonly DiceSolver _solver = new();
    private readonly List<DiceFrameData> _frameData = new(PreAllocatedFrames);
    private readonly int[] _topFaces = new int[MaxDiceCount];
    private readonly (Vector3 Pos, Quaternion Rot)[] _ends = new (Vector3, Quaternion)[MaxDiceCount];
    private int[] _diceResults = [];
    private float _unplayedSeconds;

    public static int ShuffleFrameCount => (int)MathF.Ceiling(1 / FixedStep * ShuffleTimeInSeconds);

    public bool IsPlaying { get; private set; }
    /// <summary>The next step to be shown; below 0 while the cup is shaken.</summary>
    public int PlaybackFrame { get; private set; }
    public Action? OnFinish { get; set; }

    /// <summary>So many are thrown. The rest are those that were kept.</summary>
    private int DiceCount => _diceResults.Length;

    /// <param name="results">What the thrown dice will show, from 0.</param>
    /// <param name="skipPlayback">They lie there at once, and nobody is told.</param>
    public void SimulateDiceRoll(int[] results, int[]? keptDice, bool skipPlayback)
    {
        _diceResults = results;
        Array.Fill(_keepFace, NotKept);
        keptDice?.CopyTo(_keepFace, DiceCount);
        HideDice();

        IsPlaying = Enumerable.Range(0, MaxSimulationAttempts).Any(_ => TryThrow());
        if (!IsPlaying) LayInRow();
        for (int i = 0; i < DiceCount; i++)
        {
            (_ends[i], _topFaces[i]) = ((_dice[i].Body.Position, _dice[i].Body.Rotation), _dice[i].TopFace);
            _dice[i].SetResultFace(_topFaces[i], results[i]);
        }
        UpdateKeptDice();

        if (IsPlaying && !skipPlayback)
        {
            (PlaybackFrame, _unplayedSeconds) = (-ShuffleFrameCount, 0);
            SoundPlayer.LoadAndPlay(SoundPaths.CupMove, SoundType.Effect, singleInstance: true);
            return;
        }
        (IsPlaying, PlaybackFrame) = (false, 0);
        ShowFrame(new(_dice, DiceCount, hasCollision: false));
        if (!skipPlayback) InvokeOnFinish();
    }

    /// <summary>The next step shows the dice at rest.</summary>
    public void SkipPlayback()
    {
        if (!IsPlaying || PlaybackFrame >= _frameData.Count - 1) return;
        PlaybackFrame = _frameData.Count - 1;
        SoundPlayer.Stop(Path.GetFileName(SoundPaths.CupMove));
    }

    private void InvokeOnFinish() => OnFinish?.Invoke();

    private bool TryThrow()
    {
        _frameData.Clear();
        var thrown = _dice[..DiceCount];
        foreach (var die in thrown)
            die.StartThrow(
                new(Scatter.Between(0.7f, 0.9f), Scatter.Between(0.55f, 0.6f), Scatter.Between(-0.3f, 0.1f)), RandomRotation(),
                new(-Scatter.Between(0.5f, 1.25f), -Scatter.Between(0, 3), Scatter.Around(2)),
                new(Scatter.Around(300), Scatter.Around(300), Scatter.Around(300)));
        DieBody[] bodies = [.. thrown.Select(die => die.Body)];
        for (float time = 0; time < MaxSimulationTime; time += FixedStep)
        {
            if (thrown.All(die => die.IsIdle)) return bodies.All(body => LiesWell(body, bodies));
            _frameData.Add(new(_dice, DiceCount, _solver.Step(bodies, FixedStep)));
        }
        return false;
    }

    private static bool LiesWell(DieBody die, DieBody[] all) => die.Position.Y <= HighestRest && die.Position.Length() <= FarthestRest
        && all.All(other => other == die || Vector3.Distance(die.Position, other.Position) >= NearestRest);

    /// <summary>Every way of lying is equally likely.</summary>
    private static Quaternion RandomRotation()
    {
        float share = Scatter.Between(0, 1);
        var (first, second) = (MathF.SinCos(Scatter.Between(0, MathF.Tau)), MathF.SinCos(Scatter.Between(0, MathF.Tau)));
        var (some, rest) = (MathF.Sqrt(share), MathF.Sqrt(1 - share));
        return new(some * first.Sin, some * first.Cos, rest * second.Sin, rest * second.Cos);
    }

    /// <summary>When no throw has come out well.</summary>
    private void LayInRow()
    {
        for (int i = 0; i < DiceCount; i++)
            _dice[i].StartThrow(new(DiceFallbackPadding * (i - DiceCount / 2f) + DieBody.Half, DieBody.Half, Scatter.Around(0.02f)),
                Quaternion.CreateFromAxisAngle(Vector3.UnitY, Scatter.Around(MathF.PI / 4)), default, default);
    }

    private void Replay(float seconds)
    {
        bool hasCollision = false;
        for (_unplayedSeconds += seconds; IsPlaying && _unplayedSeconds >= FixedStep; _unplayedSeconds -= FixedStep)
        {
            if (PlaybackFrame >= _frameData.Count)
            {
                IsPlaying = false;
                InvokeOnFinish();
                return;
            }
            if (PlaybackFrame >= 0) hasCollision |= ShowFrame(_frameData[PlaybackFrame]);
            PlaybackFrame++;
        }
        if (hasCollision) PlayImpact(GameLoop.Current.Chance.Next(ImpactSounds));
    }

    private bool ShowFrame(DiceFrameData frame)
    {
        bool hasCollision = frame.ApplyTo(_dice, DiceCount);
        for (int i = 0; i < DiceCount; i++) _dice[i].IsInGame = true;
        SortByDistance();
        return hasCollision;
    }

    private static void PlayImpact(int number) => SoundPlayer.LoadAndPlay(SoundPaths.DiceImpact(number), SoundType.Effect);
}
