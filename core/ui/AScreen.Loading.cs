using VantorGames.Core.Content;
using VantorGames.Core.UI.Screens;

namespace VantorGames.Core.UI;

/// <summary>What happens before a screen can be shown: first its data, then its panes, then its pictures.</summary>
public abstract partial class AScreen
{
    /// <summary>Its pictures are there.</summary>
    public bool IsLoaded { get; private set; }

    private IReadOnlyList<ContentIdentifier> _asked = [];

    private Action? OnLoaded { get; set; }
    private Action? OnPreloaded { get; set; }

    protected virtual IReadOnlyList<ContentIdentifier> PreloadList => [];

    /// <summary>Screens that need fresh data ask for it here and call <see cref="OnLoadedData"/> when it has come.</summary>
    protected virtual void DoLoadData() => OnLoadedData();

    protected virtual void CheckPreloadData() => OnLoadedData();

    /// <summary>Panes that belong to the screen are opened here.</summary>
    protected virtual void OpenSubscreens() { }

    public void LoadData(Action callback)
    {
        IsLoaded = false;
        OnLoaded = callback;
        DoLoadData();
    }

    protected void OnLoadedData()
    {
        if (OnLoaded == null) return;
        OpenSubscreens();
        var callback = OnLoaded;
        OnLoaded = null;
        callback?.Invoke();
    }

    /// <summary>Data and pictures that are still on their way show nothing when they come.</summary>
    internal void CancelLoading()
    {
        bool wasLoading = (OnLoaded ?? OnPreloaded) != null;
        OnLoaded = OnPreloaded = null;
        if (wasLoading) OnGivenUp();
    }

    /// <summary>The player has gone elsewhere while it was still loading. It has never been open, so it does not close either.</summary>
    protected virtual void OnGivenUp() { }

    public void PreloadAssets(Action callback)
    {
        OnPreloaded = callback;
        DoPreloadAssets();
    }

    protected virtual void DoPreloadAssets()
    {
        _asked = PreloadList;
        if (_asked.Count == 0) OnPreloadedAssets();
        else ContentManager.LoadContent(_asked, CheckPreloadAssets);
    }

    protected virtual void CheckPreloadAssets()
    {
        if (ContentManager.HasContent(PreloadList)) OnPreloadedAssets();
        // Night has fallen meanwhile, or a building has risen, and the place needs other pictures.
        else if (OnPreloaded != null && ContentManager.HasContent(_asked)) DoPreloadAssets();
    }

    protected void OnPreloadedAssets()
    {
        IsLoaded = true;
        if (OnPreloaded == null) return;
        if (IsSubscreen)
        {
            // A parent that waited for this pane goes on first.
            if (ScreenHelper.GetParentScreen(this) is { IsLoaded: true } parent) parent.CheckPreloadAssets();
        }
        else if (_subscreens.Exists(pane => !pane.IsLoaded)) return;
        var callback = OnPreloaded;
        OnPreloaded = null;
        callback?.Invoke();
    }
}
