/*
 * Lets the hero reach into a web for keys at the risk of a bite. SetBackground picks web and
 * spider position from the first value of the room. After the server has answered,
 * ShowInteractionResult runs either GetKeys, which ends in Loot, or SpecialGetDebuff, which ends
 * in LeaveRoom.
 */
using System.Numerics;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A web with one to three keys in it. The more there are, the nearer the spider hangs.</summary>
/// <param name="specialOverlay03">The spider.</param>
public sealed class SpiderRoom(DungeonRoomScreen screen, RoomOverlay specialOverlay01, RoomOverlay specialOverlay02, RoomOverlay specialOverlay03)
    : LootRoom(screen, specialOverlay01, specialOverlay02)
{
    private const float SpiderX = 800, SpiderY = 380, DropSeconds = 0.3f;

    private static readonly Vector2 Nearer = new(24, -44), Bite = Marker.FromMiddle(1010, 640);

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        // Values outside the range still get a picture: 0 counts as 1, and 7 as 3.
        int variant = (int)Math.Clamp(Dungeons.FirstValue, 1, 3);
        BackgroundImage.Sprite = roomSprites.RightDoorRoom;
        SpecialOverlay01.Show(Sprites, 0);
        SpecialOverlay02.Show(Sprites?.AdditionalOverlays.ElementAtOrDefault(variant - 1));
        specialOverlay03.Show(Sprites, 1);
        specialOverlay03.PivotAt(SpiderX, SpiderY);
        // One key adds no shift, three keys add (48, -88) to the position the overlay has at this
        // point.
        specialOverlay03.Rect.Position += Nearer * (variant - 1);
    }

    public override void OnInteract() => SendInteraction(DungeonInteractionType.SpecialUse, ShowInteractionResult);

    private void ShowInteractionResult()
    {
        // The answer shows in the model: if a step is still open the keys were won, otherwise the
        // spider bit.
        if (Dungeons.IsStep) Approach(ZoomPoints.SpecialLeft, GetKeys());
        else Approach(ZoomPoints.SpecialLeft, SpecialGetDebuff(), alphaFade: false);
    }

    private IEnumerator<Wait> GetKeys()
    {
        if (LessAnimations) SpecialOverlay02.Conceal();
        else
        {
            yield return Await(DotAnimations.FadeOut(SpecialOverlay02, 0.2f));
            yield return ShowHealthStep();
        }
        Loot();
    }

    private IEnumerator<Wait> SpecialGetDebuff()
    {
        SoundPlayer.StopVoice();
        // The drop runs beside this coroutine, and the wait below lasts just as long, so swelling
        // and scratch begin on landing.
        Screen.Run(DotAnimations.MoveTo(specialOverlay03.Rect, Bite, DropSeconds));
        yield return Wait.Seconds(DropSeconds);
        Screen.Run(DotAnimations.Scale(specialOverlay03.Rect, Vector2.One, new(1.4f), 0.2f));
        DotPreloader.LoadAndPlayCached(DotSounds.Scratch, SoundType.Effect, 0.6f, 1);
        Hud.SetPoisonBorder(1, highlightBuff: false);
        yield return ShowLatestBuff();
        LeaveRoom();
    }
}
