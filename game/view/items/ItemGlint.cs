/*
 * Moves a band of light by a material property and, after each run and a rest, gives the material
 * to another gem's image. Pass must be called each frame with the current slots.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>A light that runs over a gem now and then, each time over another one.</summary>
public sealed class ItemGlint
{
    /// <summary>
    /// A run covers 1.45 at 0.4, about 3.6 seconds. The wait of 5 to 10 is counted from its start.
    /// </summary>
    private const float Speed = 0.4f, Before = -0.25f, Past = 1.2f;

    private static readonly Material Light = MaterialProvider.Glint.Copy();

    private float _place;
    private double _rests;
    private Image? _lit;

    /// <summary>Once a frame.</summary>
    public void Pass(ReadOnlySpan<Slot> slots)
    {
        var loop = GameLoop.Current;
        _place += loop.Clock.SmoothDelta * Speed;
        if (_place > Past && loop.Clock.RealTime > _rests)
        {
            (_place, _rests) = (Before, loop.Clock.RealTime + 5 + 5 * loop.Chance.NextDouble());
            ChooseNext(slots, loop.Chance);
        }
        if (_lit != null) Light.Set("_ShineLocation", _place);
    }

    private void ChooseNext(ReadOnlySpan<Slot> slots, Random chance)
    {
        // The last gem is left out, so a lone gem is lit only every other round.
        var last = _lit;
        last?.Material = MaterialProvider.DefaultUI;
        _lit = null;
        // Next(1) is always 0, so the first gem is taken; the second replaces it with chance 1/2,
        // the third with 1/3. All end up equally likely.
        int seen = 0;
        foreach (var slot in slots)
            if (slot.Item is { Type: ItemType.Gem } && slot.DragItem.Image != last && chance.Next(++seen) == 0) _lit = slot.DragItem.Image;
        _lit?.Material = Light;
    }
}
