using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the tent, and the prizes that events raise.</summary>
public sealed partial class WheelScreen
{
    private void PaintTent()
    {
        _tent.Sprite = ContentManager.GetContent<Sprite>(Place);
        if (ContentManager.GetContent<WheelSprites>() is not { } pictures) return;
        _disc.Sprite = pictures.Wheel;
        (_bird.Sprite, _table.Sprite, _chicken.Sprite) = (pictures.StopperBird, pictures.Overlay, pictures.Chicken);
        foreach (var part in new[] { _bird, _table, _chicken }) part.AsPainted();
        // It sits above the wheel and sways about its own middle.
        _bird.At(WheelX - 90, 60, 180, 240);
        for (int i = 0; i < _prizes.Length; i++)
        {
            var (picture, more) = WheelPrizes.On(i, Kind, pictures);
            bool isMore = more != SpecialSubEvent.None && GameModel.Tavern.IsSubEventActive(more);
            _prizes[i].SetGlint(isMore).Sprite = picture;
            _bonuses[i].Shown = isMore && more != SpecialSubEvent.EpicGamble;
            if (isMore) _bonuses[i].Text = $"{SpecialEventProvider.GetSubEventMultiplicator(more)}x";
        }
    }
}
