/*
 * Carries the pictures of the wheel of fortune and picks the face of its host by mood.
 */
namespace VantorGames.HarnockAndZindle.View;

public sealed record WheelSprites(Sprite Overlay, Sprite Chicken, Sprite StopperBird, Sprite CandlesTopLeftOverlaySprite, Sprite NormalMood,
    Sprite WaitingMood, Sprite AngryMood, Sprite HappyMood, Sprite SuperAngryMood, Sprite Wheel, Sprite GoldSmall, Sprite GoldLarge,
    Sprite WoodSmall, Sprite WoodLarge, Sprite StoneSmall, Sprite StoneLarge, Sprite XPSmall, Sprite XPLarge, Sprite Crystal, Sprite Souls,
    Sprite Fruits, Sprite Item, Sprite Mushroom)
{
    /// <summary>
    /// A mood without its own arm shows the normal face, so the result never depends on each mood
    /// being listed.
    /// </summary>
    public Sprite GetFortuneGuy(FortuneGuyMood mood) => mood switch
    {
        FortuneGuyMood.Waiting => WaitingMood,
        FortuneGuyMood.Angry => AngryMood,
        FortuneGuyMood.Happy => HappyMood,
        FortuneGuyMood.SuperAngry => SuperAngryMood,
        _ => NormalMood
    };
}
