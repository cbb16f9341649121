namespace VantorGames.HarnockAndZindle.View;

/// <summary>Somebody in a painting who shuts his eyes now and then.</summary>
internal sealed class Blinker : Image
{
    private readonly SpriteFrameAnimation _lids;

    public Blinker() => _lids = Node.Add(new SpriteFrameAnimation { TimePerSprite = 0.07f, SpeedModifier = 1, Loop = false, Delay = (1.5f, 6) });

    /// <param name="frames">Half shut, shut, half shut, open.</param>
    public void Show(Sprite[] frames)
    {
        if (frames.Length == 0) return;
        // It blinks at once, and would stop for each of them.
        foreach (var frame in frames) frame.Texture.Prepare();
        // It rests on the first one.
        _lids.AnimationSprites = [frames[^1], .. frames[..^1]];
        Sprite = frames[^1];
        this.AsPainted();
        _lids.PlayFromStart();
    }
}
