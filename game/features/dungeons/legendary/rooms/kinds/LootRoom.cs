/*
 * Runs the special rooms that end in loot. OnInteract first checks for a locked grave, then sends
 * SpecialUse; the reply approaches the spot and starts SpecialGetLoot, which plays the scene for
 * the room's type, swaps the overlays where something opens, shows the health step and hands over
 * to Loot.
 */
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The well, the sewer, the changing room, the grave and the auction: a short scene, and then what it has brought.</summary>
/// <param name="specialOverlay01">The thing as it is found.</param>
/// <param name="specialOverlay02">And once it is open.</param>
public class LootRoom(DungeonRoomScreen screen, RoomOverlay specialOverlay01, RoomOverlay specialOverlay02) : ASideRoom(screen)
{
    /// <summary>
    /// Times both the coin's flight and the wait after it, so stars and drip come as it lands.
    /// </summary>
    private const float CoinSeconds = 1.2f;

    protected RoomOverlay SpecialOverlay01 => specialOverlay01;
    protected RoomOverlay SpecialOverlay02 => specialOverlay02;

    /// <summary>The current step takes a key.</summary>
    public static bool IsLocked(Dungeons dungeons) => dungeons is { Step: DungeonStep.Special_Grave, FirstValue: DungeonRuns.LockedGrave };

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.RightDoorRoom;
        specialOverlay01.Show(Sprites, 0);
        // The second overlay is loaded now but hidden, ready for SpecialGetLoot to swap it in.
        specialOverlay02.Show(Sprites, 1);
        specialOverlay02.Conceal();
    }

    public override void OnInteract()
    {
        // A locked grave without a key sends nothing: the player sees the hint, hears the blocked
        // door and gets his choices back.
        if (!IsLocked(Dungeons) || Dungeons.Keys > 0)
        {
            SendInteraction(DungeonInteractionType.SpecialUse, StartSpecialGetLoot);
            return;
        }
        DotTools.ShowText(ZoomPoints.SpecialLeft, LocaProvider.Localize("dot_enter_locked").MakeRed());
        DotSounds.Play(DotSounds.DoorBlocked);
        Screen.OfferChoicesAgain();
    }

    private void StartSpecialGetLoot() => Approach(ZoomPoints.SpecialLeft, SpecialGetLoot());

    private IEnumerator<Wait> SpecialGetLoot()
    {
        if (!LessAnimations) yield return Await(PlayScene());
        Hud.SetKeyValue(Dungeons.Keys, fx: true);
        // These two types change their look when used. With fewer animations the overlay is
        // replaced at once, otherwise it is faded over 0.2 seconds.
        if (Type is DungeonStep.Special_Changing_Room or DungeonStep.Special_Grave)
        {
            RoomEffects.Puff(ZoomPoints.SpecialLeft.Rect.WorldCenter, 0.6f);
            if (LessAnimations) specialOverlay02.Replace(specialOverlay01);
            else yield return Await(DotAnimations.FadeTo(specialOverlay01, specialOverlay02, 0.2f));
        }
        yield return ShowHealthStep();
        Loot();
    }

    private IEnumerator<Wait> PlayScene()
    {
        // Types without a case here pass straight through, and so does a grave that was not
        // locked.
        switch (Type)
        {
            case DungeonStep.Special_Wishing_Well:
                DotSounds.Play(SoundPaths.FlipCoin, restart: true);
                RoomEffects.TossCoin(ZoomPoints.Well.Rect.WorldCenter, CoinSeconds);
                yield return Wait.Seconds(CoinSeconds);
                RoomEffects.Stars(ZoomPoints.Well.Rect.WorldCenter, 5);
                DotSounds.Play(DotSounds.Drip, pitch: 0.7f, restart: true);
                yield return Wait.Seconds(0.2);
                break;
            case DungeonStep.Special_Changing_Room:
                SoundPlayer.LoadAndPlay(DotSounds.DoorOpenWood, SoundType.Effect);
                break;
            case DungeonStep.Special_Grave when Dungeons.FirstValue == DungeonRuns.LockedGrave:
                DotSounds.Play(DotSounds.DoorUnlock, restart: true);
                // Just a loss is shown: from 4 keys to 3 gives -1, while from 4 to 5 the cap gives
                // 0, so keys gained in the same step do not appear as the price of the lock.
                DotTools.ShowKeys(ZoomPoints.SpecialLeft, Dungeons, DungeonInfo, Math.Min(0, Dungeons.Keys - Dungeons.KeysLast));
                yield return Wait.Seconds(0.5);
                SoundPlayer.LoadAndPlay(DotSounds.CoffinOpen, SoundType.Effect);
                break;
            case DungeonStep.Special_Auction:
                SoundPlayer.LoadAndPlay(DotSounds.AuctionHouse, SoundType.Effect);
                break;
        }
    }
}
