/*
 * Lets the player pick a hand for the hermit's game and hands it to the room.
 * StartRockPaperScissors opens it with nothing marked, and each click goes through Highlight,
 * which keeps the card marks, the confirm button and RPSRoom.RpsSelection in step. Confirming
 * closes the dialog and calls the room's OnLeftClicked; cancelling clears the choice and offers
 * the room's choices again.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The three hands, of which the player chooses one.</summary>
public sealed class DungeonRPSDialog : RoomDialog
{
    private const float CardWidth = 272, CardHeight = 380;

    /// <summary>
    /// The order is part of the request: a card's index is added to RPSShowRock, so reordering the
    /// cards without the enum would send a different hand from the one marked.
    /// </summary>
    private static readonly (string Picture, string NameID, string BeatsID)[] Hands =
    [
        ("stone", "dot_rps_stone", "dot_rps_stone_beats"), ("parchment", "dot_rps_parchment", "dot_rps_parchment_beats"),
        ("sword", "dot_rps_sword", "dot_rps_sword_beats"),
    ];

    private readonly Image[] _selectionHighlights = [.. Hands.Select(_ => DungeonShopOffer.Highlight())];

    public DungeonRPSDialog(DungeonRoomScreen roomScreen) : base(roomScreen)
    {
        (Title.Text.TextID, Choose.Text.TextID, Confirm.TextID) = ("dot_rps_title", "choose_one", "dot_rps_show");
        LayOut(CardHeight, [.. Hands.Select((hand, i) => new Hotspot().OnClick(() => OnRockPaperScissorSelected(i)).With(new Tray(
            _selectionHighlights[i], new Image(Artwork.Get("dot/hands", hand.Picture)).At(16, 16, 240, 240),
            new Caption(hand.NameID).At(12, 258, CardWidth - 24, 50), new Note(hand.BeatsID).Centered().At(12, 310, CardWidth - 24, 44)).Fill())
            .At(Inset + i * (CardWidth + Gap.Row), BodyTop, CardWidth, CardHeight).Node)]);
    }

    protected override Marker BelowFace => RoomScreen.ZoomPoints.BelowPlayer;
    /// <summary>
    /// The marks themselves hold the selection; with none shown FindIndex gives -1.
    /// </summary>
    protected override int Selected => Array.FindIndex(_selectionHighlights, highlight => highlight.Shown);

    public void StartRockPaperScissors()
    {
        if (Shown) return;
        ResetRockPaperScissorsSelection();
        new PlayVoiceAction("shellgamer/greeting", "generic02", "shellgamer_rps", variantCount: 0).Execute();
        Open();
    }

    public void ResetRockPaperScissorsSelection() => Highlight(-1);
    public override void Cancel() => OnCancelRockPaperScissors();

    protected override void Select(int index) => OnRockPaperScissorSelected(index);
    protected override void OnConfirmed() => OnRPSContinue();

    private void OnRockPaperScissorSelected(int index) => Highlight(index);

    /// <summary>
    /// The choice is kept, unlike on cancel, because RPSRoom.OnInteract sends it.
    /// </summary>
    private void OnRPSContinue()
    {
        PutAway();
        RoomScreen.CurrentRoom?.OnLeftClicked();
    }

    private void OnCancelRockPaperScissors()
    {
        ResetRockPaperScissorsSelection();
        PutAway();
        RoomScreen.OfferChoicesAgain();
    }

    /// <summary>
    /// An index of -1 clears all marks, locks the confirm button and stores None. Index 2 marks the
    /// third card and stores RPSShowRock + 2.
    /// </summary>
    private void Highlight(int index)
    {
        for (int i = 0; i < Places; i++) _selectionHighlights[i].Shown = i == index;
        Confirm.Interactable = index >= 0;
        (RoomScreen.CurrentRoom as RPSRoom)?.RpsSelection = index < 0 ? DungeonInteractionType.None : DungeonInteractionType.RPSShowRock + index;
    }
}
