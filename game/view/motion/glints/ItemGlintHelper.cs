/*
 * One copied material moves its band every frame, and once the band is past and the wait is over,
 * ChooseNext passes that material to another gem's image.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>A light that runs over a gem now and then, each time over another one.</summary>
public sealed class ItemGlintHelper
{
    private readonly Material _material = MaterialProvider.Glint.Copy();
    private float _glintOffset;
    private double _nextSweep;
    private Image? _lit;

    /// <summary>Once a frame.</summary>
    public void UpdateGlint(ReadOnlySpan<Slot> slots)
    {
        if (slots.IsEmpty) return;
        var clock = GameLoop.Current.Clock;
        _glintOffset += clock.SmoothDelta * GlintHelper.GlintSpeed;
        if (_glintOffset > GlintHelper.Past && clock.RealTime > _nextSweep)
        {
            (_glintOffset, _nextSweep) = (GlintHelper.Before, clock.RealTime + Scatter.Between(5, 10));
            ChooseNext(slots);
        }
        _material.Set(MaterialPool.GlintOffsetProperty, _glintOffset);
    }

    private void ChooseNext(ReadOnlySpan<Slot> slots)
    {
        var last = _lit;
        last?.Material = MaterialProvider.DefaultUI;
        _lit = null;
        int seen = 0;
        foreach (var slot in slots)
        {
            bool isCandidate = slot.Item is { Type: ItemType.Gem } && slot.DragItem.Image != last;
            // The nth candidate replaces the choice with a chance of 1/n, which makes one pass a
            // fair draw: of three, the third wins with 1/3 and the second with 1/2 * 2/3 = 1/3. A
            // lone gem that was lit last sits out one sweep.
            if (isCandidate && GameLoop.Current.Chance.Next(++seen) == 0) _lit = slot.DragItem.Image;
        }
        _lit?.Material = _material;
    }
}
