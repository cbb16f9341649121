using System.Globalization;
using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of one figure: its poses and what lies between two of them. Until one is there the last one stays.</summary>
internal sealed class FigurePictures
{
    private static readonly int[] Heights = [320, 384, 512, 640, 768];

    private readonly Dictionary<string, FigurePicture?> _pictures = [];
    private readonly Func<string, (string Bundle, string Asset)> _nameOf;
    private FigurePicture? _last;

    private FigurePictures(Func<string, (string, string)> nameOf) => _nameOf = nameOf;

    /// <param name="hands">What he holds, as the names of pictures take it.</param>
    public static FigurePictures OfHero(string key, string hands, bool facesRight, float pixels)
    {
        int height = Array.Find(Heights, height => height >= pixels * 0.95f) is > 0 and var fit ? fit : Heights[^1];
        string side = facesRight ? "+right" : "";
        return new(pose => ("heroes", string.Create(CultureInfo.InvariantCulture, $"figure/{key}+{pose}{side}{hands}@{height}")));
    }

    /// <summary>It is shown without its belongings, which are the pose "prop".</summary>
    public static FigurePictures OfMonster(int number, bool dot)
    {
        string bundle = MonsterSprites.GetBundleName(number, ContentIdentifierHelper.UseSdGraphics, dot), asset = MonsterSprites.GetAssetName(number);
        return new(mood => (bundle, mood == "prop" ? $"{asset}+prop" : $"{asset}+{mood}+alone"));
    }

    public bool HasAny => _last != null;

    public FigurePicture? Get(string pose)
    {
        if (!_pictures.TryGetValue(pose, out var known)) Ask(pose);
        else if (known != null)
        {
            // One that has not been shown for long may have given its pixels back.
            if (_last == null || known.Sprite.Texture.IsReady) _last = known;
            else known.Sprite.Texture.Prepare();
        }
        return _last;
    }

    public void Prepare(IEnumerable<FigureMotion> motions)
    {
        foreach (string pose in motions.SelectMany(motion => motion.Poses))
            if (!_pictures.ContainsKey(pose)) Ask(pose);
    }

    private void Ask(string pose)
    {
        _pictures[pose] = null;
        var (bundle, asset) = _nameOf(pose);
        AssetBundleManager.LoadAsset<Sprite>(bundle, asset, sprite =>
        {
            _pictures[pose] = sprite == null ? null : FigurePicture.Trim(sprite);
            _last ??= _pictures[pose];
        });
    }
}
