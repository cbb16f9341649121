using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of both shops, by day, by night and during events.</summary>
public sealed partial class ShopScreen
{
    private void Paint(bool isNight)
    {
        if (ContentManager.GetContent<ShopSprites>() is not { } sprites) return;
        _weaponThings.Shown = !IsMagic;
        _magicThings.Shown = IsMagic;
        if (IsMagic) PaintMagic(sprites, isNight);
        else PaintWeapons(sprites, isNight);
    }

    private void PaintWeapons(ShopSprites sprites, bool isNight)
    {
        _scene.Picture.Sprite = isNight ? sprites.WeaponBackgroundNightSprite : sprites.WeaponBackgroundDaySprite;
        _keeper.Show(isNight ? sprites.HarnockNightBlinkSprites : sprites.HarnockNormalBlinkSprites);
        _mask.Show(sprites.MaskBlinkSprites);
        Put(_counter, sprites.BeamSprite);
        Put(_bowl, sprites.MaceBowlSprite);
        ShowEvent(IsEpicEvent ? sprites.WeaponEpicSprite : null);
    }

    private void PaintMagic(ShopSprites sprites, bool isNight)
    {
        _scene.Picture.Sprite = sprites.MagicBackgroundSprite;
        _keeper.Show(isNight ? sprites.ZindleNightBlinkSprites : sprites.ZindleNormalBlinkSprites);
        Put(_counter, sprites.JarFrontSprite);
        Put(_glow, sprites.JarGlowSprite);
        Put(_lamp, sprites.BackgroundLampFlickerSprite);
        Put(_candle, sprites.CandleFrontFlickerSprite);
        foreach (var (book, frames) in new[]
        {
            (_bubbles, sprites.BubbleSprites), (_book, sprites.BookAnimationSprites), (_eyes, sprites.EyeWobbleSprites)
        }) book.Show(frames);
        foreach (var (eyes, frames) in new[]
        {
            (_bat, sprites.BatBlinkSprites), (_slimeLeft, sprites.SlimeBlinkLeftSprites), (_slimeRight, sprites.SlimeBlinkRightSprites),
            (_slimeTop, sprites.SlimeBlinkTopSprites)
        }) eyes.Show(frames);
        ShowEvent(GameModel.Tavern.IsHourglassEvent ? sprites.MagicHourglassEventSprite : IsEpicEvent ? sprites.MagicEpicSprite : null);
    }

    private void ShowEvent(Sprite? sign)
    {
        _event.Shown = sign != null;
        if (sign != null) Put(_event, sign);
    }

    private static void Put(Image image, Sprite sprite)
    {
        image.Sprite = sprite;
        image.AsPainted();
    }
}
