/*
 * Lists the pictures of the item shops, the blacksmith and the witch as plain data without
 * behaviour. CharacterSets names the bundle for each of the three records. Members that are arrays
 * hold several pictures, the others just one.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Both shops, with those who blink in them.</summary>
public sealed record ShopSprites(Sprite MagicBackgroundSprite, Sprite BackgroundLampFlickerSprite, Sprite ZindleNormalSprite,
    Sprite[] ZindleNormalBlinkSprites, Sprite ZindleNightSprite, Sprite[] ZindleNightBlinkSprites, Sprite[] BookAnimationSprites,
    Sprite BookCoverSprite, Sprite[] BatBlinkSprites, Sprite[] EyeWobbleSprites, Sprite[] BubbleSprites, Sprite JarGlowSprite,
    Sprite[] HatBlinkSprites, Sprite JarFrontSprite, Sprite[] SlimeBlinkLeftSprites, Sprite[] SlimeBlinkRightSprites,
    Sprite[] SlimeBlinkTopSprites, Sprite ForkSprite, Sprite CandleFrontFlickerSprite, Sprite MagicEpicSprite, Sprite MagicHourglassEventSprite,
    Sprite WeaponBackgroundDaySprite, Sprite WeaponBackgroundNightSprite, Sprite BeamSprite, Sprite MaceBowlSprite, Sprite HarnockNormalSprite,
    Sprite[] HarnockNormalBlinkSprites, Sprite HarnockNightSprite, Sprite[] HarnockNightBlinkSprites, Sprite[] MaskBlinkSprites,
    Sprite WeaponEpicSprite);

/// <summary>
/// FireUnderlay is the only member here with several pictures. CharacterSets does not mark this set
/// as having one quality, unlike the runes.
/// </summary>
public sealed record BlacksmithSprites(Sprite Background, Sprite[] FireUnderlay, Sprite Bracelet, Sprite RingBeard, Sprite RingNose,
    Sprite GoldenHammer, Sprite ArcaneCrystals, Sprite Hat, Sprite Sword, Sprite SwordGlow);

/// <summary>
/// Arrays in a record are compared by reference, so two sets with separate arrays are unequal even
/// if their pictures are the same.
/// </summary>
public sealed record WitchSprites(Sprite Background, Sprite GlowOverlay, Sprite[] Fire, Sprite[] Bubbles, Sprite[] Scrolls, Sprite Witch,
    Sprite Cauldron, Sprite Bubble, Sprite Paper);
