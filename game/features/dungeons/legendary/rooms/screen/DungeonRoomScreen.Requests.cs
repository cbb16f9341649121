namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The one way from a room to the server, and the way back to the choices when it fails.</summary>
public sealed partial class DungeonRoomScreen
{
    /// <summary>An answer is on its way, also after the screen has been closed.</summary>
    public bool IsSending { get; private set; }

    /// <summary>
    /// When the request is refused or lost, nothing is replayed, what was held back is released, and the choices come back.
    /// Nobody hears of it once the screen is closed.
    /// </summary>
    /// <param name="onFailure">For what else has to be done then.</param>
    /// <param name="holdBack">The hero's numbers stay as they are until <see cref="Release"/>.</param>
    public void SendRequest(ARequest request, Action? onSuccess, Action<Response>? onFailure = null, bool holdBack = false) =>
        SendOrRecover(request, onSuccess, holdBack, response =>
        {
            onFailure?.Invoke(response);
            CurrentRoom?.OnError();
        });

    /// <summary>For a dialog that stays open whatever the answer.</summary>
    public void SendOrRecover(ARequest request, Action? onSuccess, bool holdBack, Action<Response> recover)
    {
        // A choice that is made again after a lost answer is refused when the first one had got through. That needs no message.
        var before = Dungeons.Status;
        request.ResponseAction += response => response.ErrorHandled |= !response.Success && Dungeons.Status != before;
        Ask(request, response =>
        {
            IsSending = false;
            if (response.Success) onSuccess?.Invoke();
            else recover(response);
        }, holdBack ? PostponedResponses.Numbers : null);
        IsSending = IsAsking;
    }

    /// <summary>For what was chosen in the panel of the room, which comes back when it fails.</summary>
    public void SendFromDialog(ARequest request, Action onSuccess, bool holdBack = false) =>
        SendOrRecover(request, onSuccess, holdBack, _ => CurrentRoom?.OnError(inDialog: true));

    public void Release() => ReleaseMessages(PostponedResponses.Numbers);
    public void SendProceed() => FinishStep(DungeonInteractionType.Proceed);
    public void SendItemCollect() => FinishStep(DungeonInteractionType.ItemCollect);

    /// <summary>The camera glides back, and the player may choose again.</summary>
    /// <param name="inDialog">In the panel of the room, where he chose before.</param>
    public void OfferChoicesAgain(bool inDialog = false)
    {
        if (!Visible) return;
        Camera.AfterResetAction = () =>
        {
            // The login that follows a lost answer may have brought a death that no replay will show.
            if (Dungeons.Status == DungeonStatus.Dead) CurrentRoom?.WasOpened = false;
            AimCamera();
            StartRoom();
            if (inDialog && Dungeons.CurrentStep == 0) OnInteractionClicked();
        };
        Camera.Reset(smooth: true);
    }

    private void FinishStep(DungeonInteractionType interaction)
    {
        if (CurrentRoom is not { } room) return;
        room.DoingPassThrough = room.IsFighting = room.IsFleeing = room.WasOpened = false;
        Release();
        if (room.EndRoom(Dungeons.Status)) return;
        if (Visible) SendRequest(new DungeonInteractRequest(interaction), onSuccess: () =>
        {
            if (Dungeons.IsStep || Dungeons.Status == DungeonStatus.RoomCompleted) OfferChoicesAgain();
        });
        // The player has left. A refusal only means that the step waits for the next visit.
        else new DungeonInteractRequest(interaction) { ResponseAction = response => response.ErrorHandled = true }.Execute();
    }
}
