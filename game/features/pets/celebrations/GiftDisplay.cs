namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A gift in its own light. Of what is counted there lies as much beside it as there is, up to a heap at each side.</summary>
internal sealed class GiftDisplay : Component
{
    private const float Width = 816, RaysBeyond = 200;
    private const int PieceSize = 100;

    // From the middle of the foot, in the order in which they are put down.
    private static readonly (float Aside, float Rise, float Turn)[] Places =
    [
        (222, 0, -8), (-222, 0, 8), (298, 0, 10), (-298, 0, -6), (260, 68, 6), (-260, 68, -12),
        (374, 0, -6), (-374, 0, 10), (336, 68, -10), (-336, 68, 6), (298, 134, 4), (-298, 134, -4)
    ];

    private readonly Image _rays = new(Artwork.Particle("rays_small")) { Color = Rarity.Epic };
    private readonly Image[] _pieces = [.. Places.Select(_ => new Image { PreserveAspect = true })];

    public GiftDisplay(float size, params ReadOnlySpan<Component> gift)
    {
        float left = (Width - size) / 2;
        this.Sized(Width, size).With(_rays.At(left - RaysBeyond, -RaysBeyond, size + 2 * RaysBeyond, size + 2 * RaysBeyond));
        // The lower ones lie before the others.
        foreach (var (piece, (aside, rise, turn)) in _pieces.Zip(Places).OrderByDescending(pair => pair.Second.Rise))
        {
            this.With(piece.At(Width / 2 + aside - PieceSize / 2, size - PieceSize - rise, PieceSize, PieceSize));
            piece.Rect.Turn = turn;
        }
        foreach (var part in gift) this.With(part.At(left, 0));
    }

    /// <param name="counted">Nothing for a single thing.</param>
    public void Show(Sign? counted, long amount)
    {
        _rays.Shown = counted == null;
        foreach (var (i, piece) in _pieces.Index())
        {
            piece.Shown = counted != null && i + 1 < amount;
            if (piece.Shown) piece.Sprite = Artwork.Of(counted!.Value, PieceSize);
        }
    }
}
