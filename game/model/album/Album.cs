namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>Which monsters the player has met, and which items he has ever owned.</summary>
public sealed class Album(GameModel root) : AModel<GameModel>(root)
{
    private const double UpdateRateSeconds = 15;

    private readonly HashSet<ItemIdentifier> _foundItems = [];
    private double? _lastUpdate;
    private int _foundNewItems;

    public MonsterAlbum MonsterAlbum { get; } = new();
    public GeneralItemAlbum GeneralItemAlbum { get; } = new();
    public WarriorAlbum WarriorAlbum { get; } = new();
    public MageAlbum MageAlbum { get; } = new();
    public ScoutAlbum ScoutAlbum { get; } = new();
    public LegendaryAlbum LegendaryAlbum { get; } = new(root);

    /// <summary>One flag for each entry the player may have met or owned.</summary>
    public bool[]? FoundThings
    {
        get;
        set
        {
            _lastUpdate = GameLoop.Current.Clock.RealTime;
            bool isFirst = field == null;
            field = value;
            if (value == null) return;
            MonsterAlbum.GeneratePages(value);
            Collect(value, isFirst, GeneralItemAlbum, WarriorAlbum, MageAlbum, ScoutAlbum);
        }
    }

    public bool[]? FoundLegendaries
    {
        get;
        set
        {
            bool isFirst = field == null;
            field = value;
            if (value != null) Collect(value, isFirst, LegendaryAlbum);
        }
    }

    /// <summary>Items found since anybody last reset this count. What the first report after a login names is not new.</summary>
    public static int FoundNewItems => Current._foundNewItems;

    public int AlbumItems => MonsterAlbum.Items + GeneralItemAlbum.Items + WarriorAlbum.Items + MageAlbum.Items + ScoutAlbum.Items;
    public int AlbumCount => MonsterAlbum.Found + GeneralItemAlbum.Found + WarriorAlbum.Found + MageAlbum.Found + ScoutAlbum.Found;
    public float ScrapbookPercent => AlbumCounts.GetPercent(AlbumCount, AlbumItems);
    public bool HasAnyLegendary => FoundLegendaries.AsSpan().Contains(true);

    /// <summary>Unknown equipment is marked for this player wherever he sees it.</summary>
    public bool HasAlbumHelper { get => field || Root.Settings.ShowAlbumWobble; set; }
    public bool NeedsUpdate => _lastUpdate == null || GameLoop.Current.Clock.RealTime - _lastUpdate > UpdateRateSeconds;

    private static Album Current => GameModelManager.CurrentGameModel.Album;

    public static void ResetFoundNewItems() => Current._foundNewItems = 0;

    /// <summary>Only equipment can be unknown.</summary>
    public static bool HasFoundItem(ItemIdentifier item) =>
        Current.Root.Settings.ShowAllItems || !item.Type.IsEquippable() || Current._foundItems.Contains(item);

    public override void ResetModel()
    {
        // Empty rows first, so that nothing of this player is counted for the next.
        FoundThings = FoundLegendaries = [];
        FoundThings = FoundLegendaries = null;
        _foundNewItems = 0;
        _lastUpdate = null;
        _foundItems.Clear();
        HasAlbumHelper = false;
    }

    private void Collect(bool[] flags, bool isFirst, params ReadOnlySpan<AItemAlbum> albums)
    {
        int known = _foundItems.Count;
        foreach (var album in albums)
        {
            album.GeneratePages(flags);
            _foundItems.UnionWith(album.GetFoundItems(flags));
        }
        if (!isFirst) _foundNewItems += _foundItems.Count - known;
    }
}
