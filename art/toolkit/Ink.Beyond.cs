namespace VantorGames.Art.Toolkit;

/// <summary>
/// What only high windows show of a scene. It has dice of its own, so that everything else looks the same in all parts of the scene and they
/// fit together.
/// </summary>
internal sealed partial class Ink
{
    private const float Seam = 4;

    public void Above(Action paint) => Beyond(-Picture.Beyond, -Seam, paint);
    public void Below(Action paint) => Beyond(1440 + Seam, 1440 + Picture.Beyond, paint);

    /// <summary>Goes on with a large form that ends in sight. Its colour and its wash run on from the edge.</summary>
    public void Extend(Form form, Form more, Tone tone)
    {
        using var path = PathOf(Pose(more));
        FillPath(path, tone.Base);
        Wash(path, Pose(form).Bounds);
    }

    private void Beyond(float top, float bottom, Action paint)
    {
        if (canvas.QuickReject(new SKRect(0, top, 2560, bottom)))
            return;
        ((Dice, _serial), _beyond) = (_beyond, (Dice, _serial));
        paint();
        ((Dice, _serial), _beyond) = (_beyond, (Dice, _serial));
    }
}
