/*
 * Paints the shop that is open, with its keeper, moving details and event sign. OnOpenScreen calls
 * UpdateSprites, and Frame calls it again when the time of day or the event has changed. Each shop
 * has its own paint method, and both finish by showing or hiding the one event sign.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of both shops, by day, by night and during events. What never moves is part of the background.</summary>
public sealed partial class ShopScreen
{
    private void UpdateSprites()
    {
        // Frame compares this with the present occasion, so it is recorded here to keep the
        // painting from being repeated on each frame.
        _painted = Occasion;
        if (ContentManager.GetContent<ShopSprites>() is not { } sprites) return;
        bool isNight = _painted.Time == Daytime.Night;
        // Both shops use the same scene, so the overlays of the other one must be hidden as well.
        _weaponShopOverlays.Shown = !IsMagic;
        _magicShopOverlays.Shown = IsMagic;
        if (IsMagic) PaintMagicShop(sprites, isNight);
        else PaintWeaponShop(sprites, isNight);
    }

    private void PaintWeaponShop(ShopSprites sprites, bool isNight)
    {
        _scene.Picture.Sprite = isNight ? sprites.WeaponBackgroundNightSprite : sprites.WeaponBackgroundDaySprite;
        _keeper.Show(isNight ? sprites.HarnockNightBlinkSprites : sprites.HarnockNormalBlinkSprites);
        _mask.Show(sprites.MaskBlinkSprites);
        // A null sprite hides the sign outside the event.
        ShowEventSign(IsEpicEvent ? sprites.WeaponEpicSprite : null, "shop_event_epic");
    }

    private void PaintMagicShop(ShopSprites sprites, bool isNight)
    {
        _scene.Picture.Sprite = sprites.MagicBackgroundSprite;
        _keeper.Show(isNight ? sprites.ZindleNightBlinkSprites : sprites.ZindleNormalBlinkSprites);
        _jarGlow.Sprite = sprites.JarGlowSprite;
        _jarGlow.AsPainted();
        _bubbles.Show(sprites.BubbleSprites);
        _pages.Show(sprites.BookAnimationSprites);
        _eyes.Show(sprites.EyeWobbleSprites);
        _bat.Show(sprites.BatBlinkSprites);
        _hat.Show(sprites.HatBlinkSprites);
        _slimeLeft.Show(sprites.SlimeBlinkLeftSprites);
        _slimeRight.Show(sprites.SlimeBlinkRightSprites);
        _slimeTop.Show(sprites.SlimeBlinkTopSprites);
        SetMagicEventOverlay(sprites, IsEpicEvent, GameModel.Tavern.IsHourglassEvent);
    }

    private void SetMagicEventOverlay(ShopSprites sprites, bool isEpicEvent, bool isHourglassEvent)
    {
        // The hourglass event goes first: when both events run, its sign is shown and the epic one
        // is not.
        if (isHourglassEvent) ShowEventSign(sprites.MagicHourglassEventSprite, "shop_event_hourglass");
        else ShowEventSign(isEpicEvent ? sprites.MagicEpicSprite : null, "shop_event_epic");
    }

    /// <summary>
    /// The sign is visible exactly when a sprite is given. The tip is set either way, which does no
    /// more than prepare the text while the sign is hidden.
    /// </summary>
    private void ShowEventSign(Sprite? sign, string tipID)
    {
        (_eventSign.Shown, _eventSign.Sprite) = (sign != null, sign);
        _eventSign.Tip(tipID);
    }
}
