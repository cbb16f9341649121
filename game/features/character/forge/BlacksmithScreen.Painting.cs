/*
 * Fills the forge's images with sprites and moves the glow of the sword. Paint runs when the
 * screen opens and does nothing until the sprites can be had; Frame then changes only the glow's
 * tint. Event ornaments go through the same helper as the rest, hidden when their event is off.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the forge, and what the smith wears during events.</summary>
public sealed partial class BlacksmithScreen
{
    public override void Frame()
    {
        // Only the opacity moves, between 0 and 1; the colour stays white, so the sprite keeps its
        // own.
        _swordGlow.Tint = new(1, 1, 1, Wave.Between(0, 1, speed: 5));
        base.Frame();
    }

    private void Paint()
    {
        if (ContentManager.GetContent<BlacksmithSprites>() is not { } sprites) return;
        _scene.Picture.Sprite = sprites.Background;
        _fire.Show(sprites.FireUnderlay);
        Put(_sword, sprites.Sword);
        Put(_swordGlow, sprites.SwordGlow);
        CheckEventGraphics(sprites, GameModel.Tavern.IsBlacksmithEvent, GameModel.Tavern.StPatrick);
    }

    private void CheckEventGraphics(BlacksmithSprites sprites, bool isSmithEvent, bool isStPatricksDay)
    {
        Put(_bracelet, sprites.Bracelet, isSmithEvent).SetGlint();
        Put(_beardRing, sprites.RingBeard, isSmithEvent).SetGlint();
        Put(_noseRing, sprites.RingNose, isSmithEvent).SetGlint();
        Put(_goldenHammer, sprites.GoldenHammer, isSmithEvent).SetGlint();
        Put(_crystals, sprites.ArcaneCrystals, isSmithEvent);
        Put(_hat, sprites.Hat, isStPatricksDay);
    }

    /// <summary>
    /// Returns the image so that a caller can add a glint in the same line. The sprite is set even
    /// when the image stays hidden.
    /// </summary>
    private static Image Put(Image image, Sprite sprite, bool isShown = true)
    {
        (image.Shown, image.Sprite) = (isShown, sprite);
        return image.AsPainted();
    }
}
