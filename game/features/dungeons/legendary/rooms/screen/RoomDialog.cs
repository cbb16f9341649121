/*
 * Lays out and drives a panel with three places, while subclasses supply the body, the selection
 * and what confirming does. LayOut builds it once the body is known, Open shows it, and PutAway
 * hides it again. Upright, Open also raises the keeper and zooms the camera to him, and PutAway
 * takes both back, so the two belong together.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A panel beside whoever lives in a room, with three things to choose from. Keys and life stay in sight.</summary>
public abstract class RoomDialog : Component
{
    protected const float Inset = 50, Inner = 848;
    protected const int Places = 3;
    private const float Top = 176, UprightBottom = DungeonUIPanel.UprightFootTop - Gap.Row, FootHeight = 120, LookSeconds = 0.3f;

    /// <summary>
    /// The zoom begun by Open, kept so that PutAway can stop it; null until the panel has first
    /// been opened upright.
    /// </summary>
    private Routine? _look;

    protected RoomDialog(DungeonRoomScreen roomScreen) => RoomScreen = roomScreen;

    /// <summary>Upright there is no room for the heading.</summary>
    protected static float BodyTop => ScreenManager.IsPortrait ? 104 : 160;

    protected DungeonRoomScreen RoomScreen { get; }
    protected Ribbon Title { get; } = new();
    protected Heading Choose { get; } = new();
    protected MainButton Confirm { get; } = new();
    protected virtual Marker BelowFace => RoomScreen.ZoomPoints.BelowKeeper;
    /// <summary>Below 0 while nothing is chosen.</summary>
    protected abstract int Selected { get; }

    /// <summary>Puts it away, and gives the choices of the room back.</summary>
    public abstract void Cancel();

    public void HandleKeys(InputState keys, bool isConfirmed)
    {
        // Both ways wrap round. With Selected at -1, forward gives (-1 + 1) % 3 = 0 and back gives
        // (0 + 2) % 3 = 2; without Math.Max, back would land on 1.
        if (keys.WentUp(Key.Down) || keys.WentUp(Key.Right)) Select((Selected + 1) % Places);
        else if (keys.WentUp(Key.Up) || keys.WentUp(Key.Left)) Select((Math.Max(0, Selected) + Places - 1) % Places);
        else if (isConfirmed && Confirm.IsInteractable) OnConfirmed();
    }

    protected abstract void Select(int index);
    protected abstract void OnConfirmed();

    protected void LayOut(float bodyHeight, ReadOnlySpan<Node> body, WordButton? beside = null)
    {
        float footTop = BodyTop + bodyHeight + Gap.Row, height = footTop + FootHeight + Inset;
        var panel = new Panel(body).Fill().With(
            Title.At(24, -12, 900, 104), Choose.At(Inset, 100, Inner, 50),
            new Tool(Sign.Back).Tip("cancel").OnClick(Cancel).At(Inset + 8, footTop + 16),
            Confirm.OnClick(OnConfirmed).At(Inner + Inset - 344, footTop, 340, FootHeight));
        if (beside != null) panel.With(beside.At(Inset + 112, footTop + 10, 380, 100));
        this.With(panel);
        Choose.Shown = !ScreenManager.IsPortrait;
        // Upright the lower edge is fixed and a taller body pushes the top upwards; otherwise the
        // top is fixed and the panel grows downwards.
        if (ScreenManager.IsPortrait) this.OnPage(UprightBottom - height, UprightBottom).Node.Add(new FollowsBottomBar());
        else this.OnColumns(6, 6, Top, Top + height);
    }

    /// <summary>Puts it away, and upright brings the whole room back into view.</summary>
    protected void PutAway()
    {
        Shown = false;
        // The zoom has to end before the camera is reset below, or both would move it at once.
        _look?.Stop();
        PanelManager.Instance!.DungeonUIPanel.IsKeeperUp = false;
        if (ScreenManager.IsPortrait) RoomScreen.Camera.Reset(smooth: true);
    }

    protected void Open()
    {
        Shown = true;
        var hud = PanelManager.Instance!.DungeonUIPanel;
        hud.HideTutorial();
        if (ScreenManager.IsPortrait)
        {
            hud.HideRoomDescription();
            hud.IsKeeperUp = true;
            _look = RoomScreen.Run(RoomScreen.Camera.ZoomTo(BelowFace, LookSeconds, null, alpha: false, 1, 1));
        }
        this.Move(0.16f, Ease.OutCubic, passed => Rect.Scale = new(0.96f + 0.04f * passed));
    }
}
