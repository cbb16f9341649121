namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>Which monsters the player has met, and which items he has ever owned.</summary>
public sealed class Album(GameModel root) : AModel<GameModel>(root)
{
    private const double UpdateRateSeconds = 15;

    private readonly HashSet<ItemIdentifier> _foundItems = [];
    private double? _lastUpdate;

    public MonsterAlbum MonsterAlbum { get; } = new();
    public ItemAlbum GeneralItemAlbum { get; } = new(800, Class.Warrior, (ItemType.Necklace, 21), (ItemType.Ring, 16), (ItemType.Talisman, 37));
    public ItemAlbum WarriorAlbum { get; } = new(1364, Class.Warrior, (ItemType.Weapon, 30), (ItemType.Shield, 10), (ItemType.Armor, 10),
        (ItemType.Shoes, 10), (ItemType.Gloves, 10), (ItemType.Helmet, 10), (ItemType.Belt, 10));
    public ItemAlbum MageAlbum { get; } = new(2544, Class.Mage, (ItemType.Weapon, 10), (ItemType.Armor, 10), (ItemType.Shoes, 10),
        (ItemType.Gloves, 10), (ItemType.Helmet, 10), (ItemType.Belt, 10));
    public ItemAlbum ScoutAlbum { get; } = new(3384, Class.Scout, (ItemType.Weapon, 10), (ItemType.Armor, 10), (ItemType.Shoes, 10),
        (ItemType.Gloves, 10), (ItemType.Helmet, 10), (ItemType.Belt, 10));
    public LegendaryAlbum LegendaryAlbum { get; } = new(root);

    /// <summary>One flag for each entry the player may have met or owned.</summary>
    public bool[]? FoundThings
    {
        get;
        set
        {
            _lastUpdate = GameLoop.Current.Clock.RealTime;
            bool isFirst = field == null;
            int known = _foundItems.Count;
            field = value;
            if (value == null) return;
            MonsterAlbum.Read(value);
            GeneralItemAlbum.Read(value, _foundItems);
            WarriorAlbum.Read(value, _foundItems);
            MageAlbum.Read(value, _foundItems);
            ScoutAlbum.Read(value, _foundItems);
            if (!isFirst) FoundNewItems += _foundItems.Count - known;
        }
    }

    public bool[]? FoundLegendaries
    {
        get;
        set
        {
            bool isFirst = field == null;
            int known = _foundItems.Count;
            field = value;
            if (value == null) return;
            LegendaryAlbum.Read(value, _foundItems);
            if (!isFirst) FoundNewItems += _foundItems.Count - known;
        }
    }

    /// <summary>Items found since anybody last reset this count. What the first report after a login names is not new.</summary>
    public int FoundNewItems { get; private set; }

    public int AlbumItems => MonsterAlbum.Items + GeneralItemAlbum.Items + WarriorAlbum.Items + MageAlbum.Items + ScoutAlbum.Items;
    public int AlbumCount => MonsterAlbum.Found + GeneralItemAlbum.Found + WarriorAlbum.Found + MageAlbum.Found + ScoutAlbum.Found;
    public float ScrapbookPercent => (float)AlbumCount / AlbumItems * 100;
    public bool HasAnyLegendary => FoundLegendaries.AsSpan().Contains(true);

    /// <summary>Unknown equipment is marked for this player wherever he sees it.</summary>
    public bool HasAlbumHelper { get => field || Root.Settings.ShowAlbumWobble; set; }
    public bool NeedsUpdate => _lastUpdate == null || GameLoop.Current.Clock.RealTime - _lastUpdate > UpdateRateSeconds;

    public void ResetFoundNewItems() => FoundNewItems = 0;

    /// <summary>Only equipment can be unknown.</summary>
    public bool HasFoundItem(ItemIdentifier item) =>
        Root.Settings.ShowAllItems || !item.Type.IsEquippable() || _foundItems.Contains(item);

    public override void ResetModel()
    {
        // Empty rows first, so that nothing of this player is counted for the next.
        FoundThings = FoundLegendaries = [];
        FoundThings = FoundLegendaries = null;
        ResetFoundNewItems();
        _lastUpdate = null;
        _foundItems.Clear();
        HasAlbumHelper = false;
    }
}
