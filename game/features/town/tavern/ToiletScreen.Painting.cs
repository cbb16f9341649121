/*
 * Puts the loaded sprites on the scene and copies the tavern's current values into it. Paint runs
 * on opening and does its work once per set of sprites, while OnTavernModelChanged runs on
 * opening, on model changes and when the glow ends.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the toilet, and how full its tank is.</summary>
public sealed partial class ToiletScreen
{
    private void Paint()
    {
        // The background sprite doubles as the mark that this set is already painted.
        if (ContentManager.GetContent<ToiletSprites>() is not { } sprites || _scene.Picture.Sprite == sprites.BackgroundSprite) return;
        _scene.Picture.Sprite = sprites.BackgroundSprite;
        _liquid.Sprite = sprites.TankLiquidSprite;
        _tank.Sprite = Tavern.IsCleaningEvent ? sprites.TankCleanOverlaySprite : sprites.TankOverlaySprite;
        _topLight.Sprite = sprites.TopLightSprite;
        (_pull.AnimationSprites, _glow.AnimationSprites) = (sprites.ChainSprites, sprites.FlashSprites);
        // Nothing plays automatically, so both rest on their first frame.
        _pull.CurrentAnimationFrame = _glow.CurrentAnimationFrame = 0;
        foreach (var part in new[] { _liquid, _tank, _topLight, _chain, _flash }) part.AsPainted();
    }

    private void OnTavernModelChanged()
    {
        _aura.Text = Tavern.Aura.ToNumberString();
        Fill(Tavern.TankFillAmount);
        // Cut, not rounded: 0.756 shows 75%, and 1.07 is held at 100%.
        _level.Text = $"{Math.Min(100, (int)(Tavern.TankFillAmount * 100))}%";
        _pullMe.Shown = Tavern.ToiletFull;
        ShowHint();
        // A flush may already have emptied the tank while its glow still plays, so either reason
        // keeps the flash shown.
        _flash.Shown = Tavern.ToiletFull || _glow.IsPlaying;
        if (!_glow.IsPlaying) _glow.CurrentAnimationFrame = 0;
    }

    /// <summary>At midnight it is hungry again.</summary>
    private void ShowHint()
    {
        string hint = Tavern.ToiletFull ? "toilet_pull_hint" : Tavern.HasFedToiletToday ? "toilet_done_hint" : "toilet_drop_hint";
        // Frame calls this constantly, so the text is set only when it differs.
        if (_hint.TextID != hint) _hint.TextID = hint;
    }
}
