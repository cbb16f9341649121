namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a new shard gets into the mirror: it is shown, it flies, and it blinks in its place.</summary>
public sealed partial class CharacterPortraitScreen
{
    private const float ShardSpeed = 15, ShardFading = 0.7f;

    // The server may confirm a shard before it has arrived; the mirror leaves it out until then.
    private Unlock? _shard;
    private bool _isShardSent, _isShardConfirmed, _hasShardArrived;

    private bool CanUnlockMirrorShard => Visible && IsOwn && ScreenManager.CurrentDialog == null
        && (ScreenManager.IsOpen(ScreenType.Character) || ScreenManager.IsPortrait && ScreenManager.IsOpen(ScreenType.CharacterPortrait));

    private MirrorTiles TileOnItsWay => _shard == null || _hasShardArrived ? MirrorTiles.None : MirrorPanel.TileOf(_shard.ID - 1);

    public bool TryUnlockNewMirrorShard()
    {
        if (_shard != null || !CanUnlockMirrorShard) return false;
        _shard = Own.IncompleteSessionUnlocks.Union(Own.FeatureUnlocks)
            .FirstOrDefault(unlock => unlock.Type == UnlockType.MirrorShards && unlock.ID >= 1 && unlock.ID <= _mirror.Tiles.Count);
        if (_shard is not { } shard) return false;
        _isShardSent = _isShardConfirmed = _hasShardArrived = false;
        Refresh();
        new OpenElementUnlockScreenCommand(shard, from => FlyShard(shard, from), () => OnShardNewsClosed(shard), () => OnShardConfirmed(shard))
            .Execute();
        return true;
    }

    private void FlyShard(Unlock shard, Engine.Layout.LayoutRect from)
    {
        if (shard != _shard) return;
        _isShardSent = true;
        var tile = _mirror.Tiles[shard.ID - 1].Rect;
        float size = from.Width;
        var flying = FlyingImageManager.Create(tile.WorldCenter, ShardSpeed, size, () => OnShardArrived(shard),
            FlyingImageManager.OffsetOf(from.WorldCenter), (image, total, left) =>
            {
                float share = 1 - left / total;
                image.Rect.SizeDelta = new(float.Lerp(size, tile.Width, share));
                image.Image.Color = new(1, 1, 1, 1 - ShardFading * share);
                image.Shown = shard == _shard;
            });
        if (flying == null) OnShardArrived(shard);
        else if (ItemHelper.UnlockToItem(shard) is { } item) ItemSprites.LoadItem(flying.Image, item.Identifier);
    }

    /// <summary>Something else may have closed the news before the shard was sent off.</summary>
    private void OnShardNewsClosed(Unlock shard)
    {
        if (shard != _shard || _isShardSent) return;
        _shard = null;
        Refresh();
    }

    private void OnShardArrived(Unlock shard)
    {
        if (shard != _shard) return;
        _hasShardArrived = true;
        Refresh();
        _mirror.NewTileIndex = shard.ID - 1;
        if (_isShardConfirmed) FinishShard();
    }

    private void OnShardConfirmed(Unlock shard)
    {
        if (shard != _shard) return;
        _isShardConfirmed = true;
        if (_hasShardArrived) FinishShard();
    }

    /// <summary>What comes next waits until the shard has blinked. One that the server did not take stays for the next visit.</summary>
    private void FinishShard() => new Sequence().Call(MirrorPanel.BlinkSeconds, () =>
    {
        bool wasTaken = _shard != null && !Own.FeatureUnlocks.Contains(_shard);
        _shard = null;
        if (wasTaken && !TryUnlockNewMirrorShard() && Own.Mirror) new OpenFeatureUnlockedCommand(UnlockType.MirrorCompleted, -1).Execute();
    }).Play(this);
}
