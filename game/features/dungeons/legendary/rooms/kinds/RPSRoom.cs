/*
 * Plays a round against the hermit. OnLeftArrow opens the dialog, which writes RpsSelection;
 * OnInteract sends that hand, and the reply starts ShowRPSResult. There GetRPSOpponentInteraction
 * derives result and opposing hand from Dungeons, the hand is revealed with voice and text, and
 * the round ends in loot, a walk onward or death.
 */
using static VantorGames.HarnockAndZindle.Common.Network.Requests.DungeonInteractionType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// A hermit who plays stone, parchment, sword. The server tells only what has come of it, and his hand is worked out from that.
/// </summary>
/// <param name="specialOverlay01">He waits.</param>
/// <param name="specialOverlay02">He has played.</param>
/// <param name="specialOverlay03">What he shows.</param>
public sealed class RPSRoom(
    DungeonRoomScreen screen, RoomOverlay specialOverlay01, RoomOverlay specialOverlay02, RoomOverlay specialOverlay03, DungeonRPSDialog rpsDialog)
    : ASideRoom(screen)
{
    // Long enough to see his hand before anything covers it.
    private const float RevealSeconds = 0.5f;

    public enum RPSResult { None = 0, Win = 1, Loss = 2, Draw = 3 }

    public DungeonInteractionType RpsSelection { get; set; }

    /// <summary>
    /// Works backwards from the player's own hand in FirstValue. Rock with a HealthDiff of -50 is a
    /// loss, so the hermit must have shown paper; paper with a win means he showed rock; a draw
    /// returns the player's hand.
    /// </summary>
    public static DungeonInteractionType GetRPSOpponentInteraction(Dungeons dungeons, out RPSResult result)
    {
        var shown = (DungeonInteractionType)dungeons.FirstValue;
        // Lost health is tested first and so outweighs a LootItem step; with neither, the round is
        // a draw.
        result = dungeons.HealthDiff < 0 ? RPSResult.Loss : dungeons.Step == DungeonStep.LootItem ? RPSResult.Win : RPSResult.Draw;
        return (result, shown) switch
        {
            (RPSResult.Loss, RPSShowRock) => RPSShowPaper,
            (RPSResult.Loss, RPSShowPaper) or (RPSResult.Win, RPSShowRock) => RPSShowScissors,
            (RPSResult.Loss, _) or (RPSResult.Win, RPSShowPaper) => RPSShowRock,
            (RPSResult.Win, _) => RPSShowPaper,
            _ => shown,
        };
    }

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.RightDoorRoom;
        specialOverlay01.Show(Sprites, 0);
        specialOverlay02.Show(Sprites, 1);
        specialOverlay02.Conceal();
        // Clears the last choice, so that a new round cannot begin with an old hand marked.
        rpsDialog.ResetRockPaperScissorsSelection();
    }

    public override void OnLeftArrow() => rpsDialog.StartRockPaperScissors();
    public override void LeaveRoom() => WalkStraightTo(ZoomPoints.SpecialRight, ZoomPoints.SpecialLeft);

    public override void OnInteract()
    {
        IsFighting = true;
        Screen.SendFromDialog(new DungeonInteractRequest(RpsSelection), StartShowRPSResult, holdBack: true);
    }

    private void StartShowRPSResult() => Screen.Run(ShowRPSResult());

    private IEnumerator<Wait> ShowRPSResult()
    {
        var hand = GetRPSOpponentInteraction(Dungeons, out var result);
        // The distance from RPSShowRock picks the picture, so the additional overlays must follow
        // the order of the enum. A missing one yields the default instead of an exception.
        specialOverlay03.Show(Sprites?.AdditionalOverlays.ElementAtOrDefault(hand - RPSShowRock));
        var (set, line, words) = result switch
        {
            RPSResult.Win => ("win", "win04", "dot_rps_win"),
            RPSResult.Loss => ("loss", "loss03", "dot_rps_loss"),
            _ => ("loss", "loss04", "dot_rps_draw"),
        };
        new PlayVoiceAction("shellgamer/" + set, line, variantCount: 0).Execute();
        yield return Await(DotAnimations.FadeTo(specialOverlay01, 0.2f, specialOverlay02, specialOverlay03));
        DotTools.ShowText(IsLandscape ? ZoomPoints.SpecialRight : ZoomPoints.ContainerZoomPoint, LocaProvider.Localize(words));
        yield return Wait.Seconds(RevealSeconds);
        yield return ShowLatestBuff(otherwiseSeconds: 0.5f);
        // A draw passes through here too, not just a loss.
        if (result != RPSResult.Win)
        {
            ShowDamage();
            yield return Wait.Seconds(0.5);
        }
        IsFighting = false;
        // A win goes to the loot. A loss or draw survived needs a further Proceed request, whose
        // reply calls LeaveRoom; a dead hero sends nothing and gets EndRoom once the screen is
        // released.
        if (result == RPSResult.Win) Loot();
        else if (!IsDead) SendInteraction(Proceed, LeaveRoom);
        Screen.Release();
        if (IsDead) EndRoom(Dungeons.Status);
    }
}
