/*
 * Shows a special portrait by its number, trying the cache, then the bundle, then a download. The
 * default picture stands in until one of them delivers. Both loading paths end in Keep, which
 * fills the cache and the image.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Faces that nobody can choose. One that no bundle has is fetched from the server of the avatars.</summary>
public static class SpecialPortraitSprites
{
    private const string BundleRootSpecial = "portraits/special/", AssetPrefix = "special";
    private const int NumberLength = 43;

    private static readonly Dictionary<int, Sprite> Cache = [];

    public static ContentIdentifier GetIdentifier(int id) => new(typeof(Sprite), GetBundleName(id), GetAssetName(id));
    public static string GetBundleName(int id) => BundleRootSpecial + GetAssetName(id);
    /// <summary>
    /// Number 5 gives the asset "special5" in the bundle "portraits/special/special5"; the
    /// invariant culture keeps the text the same on every device.
    /// </summary>
    public static string GetAssetName(int id) => string.Create(CultureInfo.InvariantCulture, $"{AssetPrefix}{id}");

    /// <summary>Fills the place of the portrait.</summary>
    public static void Load(Image portrait, int portraitIndex)
    {
        portrait.Fill().Sprite = SpriteProvider.DefaultSprite;
        var show = portrait.Expect();
        if (Cache.TryGetValue(portraitIndex, out var known)) show(known);
        else AssetBundleManager.LoadAsset<Sprite>(GetBundleName(portraitIndex), GetAssetName(portraitIndex), Keep,
            loadNotSuccessfullAction: () => Download(portraitIndex, Keep));

        void Keep(Sprite? sprite)
        {
            // Without a sprite nothing is cached, so the default picture stays and a later Load
            // tries again.
            if (sprite == null) return;
            Cache[portraitIndex] = sprite;
            show(sprite);
        }
    }

    public static void Reset() => Cache.Clear();

    /// <summary>
    /// A failed reply is only logged; the callback does not run.
    /// </summary>
    private static void Download(int id, Action<Sprite?> loaded)
    {
        // The file name is 43 zeros, then the asset name, so the server's names depend on
        // GetAssetName too.
        string file = new string('0', NumberLength) + GetAssetName(id) + ".png";
        var address = new Uri($"{WebConstants.ContentPath}avatar.php?image={file}");
        GameLoop.Current.Web.Send(new WebRequest(address), reply =>
        {
            if (RequestHelper.TryGetResponseFromAsyncOperation(reply, out Sprite? sprite)) loaded(sprite);
            else Log.Error($"Portrait {id} could not be downloaded: {reply.Error}");
        });
    }
}
