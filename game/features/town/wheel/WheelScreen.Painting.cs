/*
 * Fills the tent with pictures and marks the prizes that a running tavern event raises. PaintTent
 * runs when the screen opens; SetupWheelIcons runs whenever the wheel type is set or the tavern
 * changes. Both take their pictures from WheelSprites, and while that is null they leave the nodes
 * that depend on it as they are.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the tent, and the prizes that events raise.</summary>
public sealed partial class WheelScreen
{
    private static WheelSprites? WheelSprites => ContentManager.GetContent<WheelSprites>();

    private void PaintTent()
    {
        _tent.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        if (WheelSprites is not { } pictures) return;
        (_disc.Sprite, _bird.Sprite) = (pictures.Wheel, pictures.StopperBird);
        (_table.Sprite, _candles.Sprite) = (pictures.Overlay, pictures.CandlesTopLeftOverlaySprite);
        _table.AsPainted();
        _candles.AsPainted();
        foreach (var chicken in _chickens) chicken.Sprite = pictures.Chicken;
    }

    private void SetupWheelIcons(WheelType type, Tavern tavern)
    {
        if (WheelSprites is not { } pictures) return;
        foreach (var (field, icon) in _wheelIcons.Index())
        {
            var (picture, eventType) = WheelPrizes.On(field, type, pictures);
            bool isEventActive = eventType != SpecialSubEvent.None && tavern.IsSubEventActive(eventType);
            icon.SetGlint(isEventActive).Sprite = picture;
            // Labels and icons share the field number, so both lists need the same order.
            var label = _eventBonusLabels[field];
            // An epic gamble only glints; other active events also show their multiplier, so 2
            // reads 2x.
            label.Shown = isEventActive && eventType != SpecialSubEvent.EpicGamble;
            if (label.Shown) label.Text = $"{SpecialEventProvider.GetSubEventMultiplicator(eventType)}x";
        }
    }
}
