using VantorGames.Core.Helper;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The magic mirror before the player's own face. The shards that he has shimmer one after the other.</summary>
public sealed class MirrorPanel : Component, IFrameStep
{
    public const float BlinkSeconds = MathF.PI / 5;

    private const float Rest = 0.3f, Shimmer = 0.3f, Phase = 30, BlinkSpeed = 20;

    private readonly Image[] _shards = [.. Enumerable.Range(1, MirrorShards.Count).Select(i => new Image(Artwork.Part($"mirror_{i}")).Fill())];
    private double _blinkStart;

    public MirrorPanel()
    {
        this.With([.. _shards.Select(shard => shard.Node)]);
        CurrentTiles = MirrorTiles.None;
    }

    /// <summary>Each is as large as the whole mirror.</summary>
    public IReadOnlyList<Image> Tiles => _shards;

    public MirrorTiles CurrentTiles
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < MirrorShards.Count; i++) _shards[i].Shown = value.HasFlag(TileOf(i));
        }
    }

    /// <summary>The shard that has just come and blinks; -1 when there is none.</summary>
    public int NewTileIndex
    {
        get;
        set
        {
            field = value;
            if (value < 0) return;
            _shards[value].Shown = true;
            _blinkStart = Clock.GameTime;
        }
    } = -1;

    public static MirrorTiles TileOf(int index) => (MirrorTiles)((int)MirrorTiles.Tile1 >> index);

    public void Frame()
    {
        for (int i = 0; i < MirrorShards.Count; i++)
            if (_shards[i].Node.ActiveSelf)
                _shards[i].SetAlpha(i == NewTileIndex ? Blink() : Rest + Shimmer * Math.Clamp(Wave.Sine(1, Phase * i), 0, 1));
        if (NewTileIndex >= 0 && Clock.GameTime - _blinkStart > BlinkSeconds) NewTileIndex = -1;
    }

    private float Blink() => ((float)Math.Sin((Clock.GameTime - _blinkStart - Math.PI / 4) * BlinkSpeed) + 1) / 2;
}
