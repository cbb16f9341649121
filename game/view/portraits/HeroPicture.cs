using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A picture of somebody, painted in the size at which it is shown. The last one stays until the next is ready.</summary>
public sealed class HeroPicture : Image, ILateStep
{
    private static readonly int[] Heights = [96, 128, 192, 256, 384, 512, 768, 1024, 1280];

    /// <summary>Pixels per unit. Reduced pictures have half of their pixels, which is all that a small window shows.</summary>
    private const float MostReduced = 0.5f;

    private string _asked = "", _shown = "";
    private float _pixelsPerUnit;
    private bool _isOld;

    /// <summary>"bust", "portrait" or "figure" with the key of a face, or "ground" with what is behind one.</summary>
    public string Subject
    {
        get;
        set
        {
            _isOld |= field != value;
            field = value;
        }
    } = "";

    /// <summary>It shows its subject, and not the one before.</summary>
    public bool IsUpToDate => !_isOld && _asked.Length > 0 && _shown == _asked;

    /// <summary>By class, race, gender and features.</summary>
    public static string KeyOf(ICharacter hero) => string.Create(
        System.Globalization.CultureInfo.InvariantCulture,
        $"{(int)hero.Class}-{(int)hero.Race}-{(hero.Gender == Gender.Male ? 1 : 2)}-{hero.Portrait}");

    /// <summary>The whole hero, with what he fights with.</summary>
    /// <param name="stance">How he stands. He looks to the left, unless it ends in "+right".</param>
    public static string FigureOf(Player hero, string stance)
    {
        Item[] weapons = [.. hero.Inventory.ItemsEquipped.Where(item => item.Type == ItemType.Weapon)];
        return $"figure/{KeyOf(hero.Character)}+{stance}{InHands(weapons.FirstOrDefault(),
            hero.Inventory.GetEquippedItem(ItemType.Shield) ?? weapons.ElementAtOrDefault(1))}";
    }

    /// <summary>What follows the stance of a figure.</summary>
    public static string InHands(Item? weapon, Item? otherHand) =>
        Held("+", weapon?.FightWeaponIdentifier) + Held("+off_", otherHand?.Identifier);

    public void LateFrame()
    {
        if (!_isOld && _pixelsPerUnit == GameLoop.Current.PixelsPerUnit) return;
        (_isOld, _pixelsPerUnit) = (false, GameLoop.Current.PixelsPerUnit);
        float pixels = Rect.Height * Math.Min(_pixelsPerUnit, ContentIdentifierHelper.UseSdGraphics ? MostReduced : float.MaxValue);
        string asset = Subject.Length == 0 || pixels < 1 ? "" : $"{Subject}@{HeightFor(pixels)}";
        if (asset == _asked) return;
        _asked = asset;
        if (asset.Length == 0) Sprite = null;
        else AssetBundleManager.LoadAsset<Sprite>("heroes", asset, Put, this, Forget);
    }

    protected override void OnShown() => _isOld = true;

    protected override void OnResized()
    {
        base.OnResized();
        _isOld = true;
    }

    private static string Held(string prefix, ItemIdentifier? item) => item is { Type: ItemType.Weapon or ItemType.Shield } held ? prefix + held : "";

    private static int HeightFor(float pixels) => Heights.FirstOrDefault(height => height >= pixels, Heights[^1]);

    private void Put(Sprite? picture)
    {
        if (IsGone) return;
        if (picture == null) Forget();
        else (Sprite, _shown) = (picture, _asked);
    }

    // What failed once is asked for again when there is a reason to look.
    private void Forget() => _asked = "";
}
