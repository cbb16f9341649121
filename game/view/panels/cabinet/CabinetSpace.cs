using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Something in the cabinet that moves when it folds.</summary>
public interface IInCabinet
{
    void Arrange(in CabinetSpace space);

    /// <param name="height">Of the window.</param>
    void ArrangeUpright(float height);
}

/// <summary>
/// The room in the cabinet: 560 wide when it is open, and when it is folded a strip of 140 in which the signs stand below each other.
/// Between the two everything is on its way.
/// </summary>
/// <param name="Openness">From 0, folded, to 1.</param>
/// <param name="Height">Of the window. A high one draws the drawers apart.</param>
public readonly record struct CabinetSpace(float Openness, float Height)
{
    private const float StripLeft = WindowFit.OpenCabinet - WindowFit.FoldedCabinet;
    private const float DrawerTop = 368, DrawerPitch = 146, SignTop = 240, MostSignPitch = 110, AroundSigns = 480;

    private const int Drawers = 12;

    private float RowPitch => DrawerPitch + Spare / (Drawers / 2);
    private float SignPitch => Math.Min(MostSignPitch, (Height - AroundSigns) / Drawers);

    /// <summary>How much more there is than the drawing has.</summary>
    public float Spare => Height - StageGrid.Height;

    /// <summary>Places a thing that is in the strip too. Places of the strip begin at its own left edge.</summary>
    public void Put(Component part, SKRect open, SKRect folded)
    {
        var (from, to) = (new Vector4(folded.Left + StripLeft, folded.Top, folded.Width, folded.Height), new Vector4(open.Left, open.Top,
            open.Width, open.Height));
        var now = Vector4.Lerp(from, to, Openness);
        part.Rect.PlaceAt(now.X, now.Y, now.Z, now.W);
    }

    /// <summary>Twelve drawers, two in a row; the strip has them one below the other.</summary>
    public void PutDrawer(Component drawer, int index)
    {
        Put(drawer, SKRect.Create(24 + index % 2 * 250, DrawerTop + index / 2 * RowPitch, 244, 140),
            SKRect.Create(6, SignTop + index * SignPitch, 116, SignPitch - 4));
    }

    /// <summary>Over all drawers.</summary>
    public void PutOverDrawers(Component part) =>
        Put(part, SKRect.Create(24, DrawerTop, 494, Drawers / 2 * RowPitch), SKRect.Create(6, SignTop, 116, Drawers * SignPitch));

    /// <summary>Shows what is only there when the cabinet is open.</summary>
    public void Fade(Group whenOpen) => Fade(whenOpen, Openness);

    /// <summary>Shows what stands in for it in the strip.</summary>
    public void FadeFolded(Group whenFolded) => Fade(whenFolded, 1 - Openness);

    private static void Fade(Group group, float alpha)
    {
        group.Alpha = alpha;
        group.Shown = alpha > 0;
    }
}
