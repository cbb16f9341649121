namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The picture of a reward. A middling or large amount of a plain good is a heap of two or three.</summary>
public sealed class CalendarRewardComponent : Component
{
    private const int SignSize = 160;

    // The edges that each piece leaves free, for one, two and three of them.
    private static readonly Edges[][] Heaps =
    [
        [new(0, 0, 0, 0)],
        [new(34, -2, -4, 32), new(-4, 30, 34, 0)],
        [new(21, -8, 21, 50), new(-6, 42, 48, 0), new(48, 42, -6, 0)]
    ];

    private readonly Image[] _pieces = [.. Heaps.Select(_ => new Image { PreserveAspect = true })];

    public CalendarRewardComponent() => this.With(_pieces[0], _pieces[1], _pieces[2]);

    public Sprite? Sprite => _pieces[0].Shown ? _pieces[0].Sprite : null;

    public CalendarReward Reward
    {
        get;
        set
        {
            field = value;
            var sprite = value.Type == CalendarRewardType.Runes ? BandSprites.Rune
                : CalendarRewards.SignOf(value.Type) is { } sign ? Artwork.Of(sign, SignSize)
                : CalendarRewards.ItemOf(value.Type) is { } item ? ItemSprites.Large(item, SignSize) : null;
            var heap = sprite == null ? [] : Heaps[CalendarRewards.IsPlain(value.Type) && value.Amount is 2 or 3 ? value.Amount - 1 : 0];
            foreach (var (i, piece) in _pieces.Index())
            {
                (piece.Sprite, piece.Shown) = (sprite, i < heap.Length);
                if (piece.Shown) piece.Fill(heap[i].Left, heap[i].Top, heap[i].Right, heap[i].Bottom);
            }
        }
    }

    public void Light(SKColorF color, bool glints)
    {
        foreach (var piece in _pieces) piece.SetGlint(glints).Color = color;
    }
}
