/*
 * Puts the sprites of the forge onto the scene when the screen opens. The smith's jewellery,
 * hammer and crystals appear during the blacksmith event, and the hat depends on a separate flag,
 * so both can be worn together.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the forge, and what the smith wears during events.</summary>
public sealed partial class BlacksmithScreen
{
    private void Paint()
    {
        // Without loaded sprites the scene is left as it was.
        if (ContentManager.GetContent<BlacksmithSprites>() is not { } sprites) return;
        _scene.Picture.Sprite = sprites.Background;
        _fire.Show(sprites.FireUnderlay);
        var (isBusy, isGreen) = (GameModel.Tavern.IsBlacksmithEvent, GameModel.Tavern.StPatrick);
        foreach (var (image, sprite, isShown) in new[]
        {
            (_bracelet, sprites.Bracelet, isBusy), (_beardRing, sprites.RingBeard, isBusy), (_noseRing, sprites.RingNose, isBusy),
            (_hammer, sprites.GoldenHammer, isBusy), (_crystals, sprites.ArcaneCrystals, isBusy), (_hat, sprites.Hat, isGreen)
        })
        {
            image.Shown = isShown;
            image.Sprite = sprite;
            image.AsPainted();
        }
        foreach (var gold in (Image[])[_bracelet, _beardRing, _noseRing, _hammer]) gold.SetGlint();
    }
}
