namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Two doors that spring open and shut. They fill their parent, and keep the pointer from what lies behind them.</summary>
public sealed class GuildTournamentElevatorDoors : Component
{
    /// <summary>How far the left door is pushed aside; the right one mirrors it.</summary>
    public const float DoorClosedX = 0, DoorOpenedX = -364;
    /// <summary>They are at rest when the squares of their speeds add up to less.</summary>
    public const float AnimationCutOffDistance = 0.45f;

    private const float SmoothSeconds = 0.13f, InitialVelocity = 20, AfterBellSeconds = 0.25f, BellVolume = 0.5f;

    private float _x;

    public GuildTournamentElevatorDoors()
    {
        this.Fill().With(DoorLeft, DoorRight);
        SetElevatorDoors(TargetState.Open);
    }

    public enum TargetState { Open = 0, Closed = 1 }

    public Image DoorLeft { get; } = new() { TakesHits = true };
    public Image DoorRight { get; } = new() { TakesHits = true };
    /// <summary>Where they are, or are going.</summary>
    public TargetState State { get; private set; }
    public bool IsAnimating { get; private set; }
    public double AnimationStartTime { get; private set; }

    public static float GetTargetStateOffset(TargetState state) => state == TargetState.Open ? DoorOpenedX : DoorClosedX;

    public void SetElevatorDoors(TargetState state)
    {
        State = state;
        Place(GetTargetStateOffset(state));
    }

    /// <summary>It does nothing while they move. They open only when no dialog is in the way.</summary>
    /// <param name="setToStartPos">They jump to the other end first.</param>
    public void StartElevatorDoors(float delay, TargetState targetState, bool setToStartPos, bool playSound, Action? onDone = null)
    {
        if (IsAnimating) return;
        (State, IsAnimating, AnimationStartTime) = (targetState, true, Clock.GameTime);
        Run(Slide(delay, setToStartPos, playSound, onDone));
    }

    public void StopElevatorAnimation(bool setToTargetState)
    {
        IsAnimating = false;
        StopRoutines();
        if (setToTargetState) SetElevatorDoors(State);
    }

    protected override void OnHidden() => StopElevatorAnimation(setToTargetState: true);

    private IEnumerator<Wait> Slide(float delay, bool setToStartPos, bool playSound, Action? onDone)
    {
        bool opens = State == TargetState.Open;
        if (delay > 0) yield return Wait.Seconds(delay);
        if (setToStartPos) Place(opens ? DoorClosedX : DoorOpenedX);
        while (opens && ScreenManager.Instance?.CurrentDialog != null) yield return Wait.Frame;
        if (playSound) SoundPlayer.LoadAndPlay(SoundPaths.ElevatorBell, SoundType.Effect, BellVolume, singleInstance: true);
        yield return Wait.Seconds(AfterBellSeconds);
        float velocity = opens ? -InitialVelocity : InitialVelocity;
        do
        {
            Place(Spring.SmoothDamp(_x, GetTargetStateOffset(State), ref velocity, SmoothSeconds, Clock.Delta));
            yield return Wait.Frame;
        }
        while (2 * velocity * velocity >= AnimationCutOffDistance);
        IsAnimating = false;
        SetElevatorDoors(State);
        onDone?.Invoke();
    }

    private void Place(float x)
    {
        const float width = ALiftView.Width / 2;
        _x = x;
        DoorLeft.At(x, 0, width, ALiftView.Height);
        DoorRight.At(width - x, 0, width, ALiftView.Height);
    }
}
