/*
 * Runs the album: which collection is open, which sheet is on top and what the controls do. The
 * setter of CurrentAlbumType changes the collection: it redraws the tabs and has Updatealbum put
 * the matching provider into the book. Providers are made on first use and kept in _providers
 * until logout. Left and right keys, buttons and clicks on a page end in Flip, and OnFlip brings
 * the slider and the neighbouring pages up to date. Closing sets the type to None, and the next
 * opening restores it together with the sheet.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The book of all that the hero has done, beaten and owned.</summary>
public sealed partial class AlbumScreen : AInventoryScreen<AlbumScreenProperties>, IKeepsFocus
{
    /// <summary>
    /// Used as the number of collections, so their values must run from 1 without gaps and
    /// Legendary must stay last.
    /// </summary>
    private const int Collections = (int)AlbumType.Legendary;

    private readonly Dictionary<AlbumType, AlbumPageProvider> _providers = [];
    /// <summary>
    /// Only used when LastAlbumType is set, so it needs no reset at logout.
    /// </summary>
    private int _lastPage = -1;

    /// <summary>Counts the openings, from 1. A page fills itself once in each.</summary>
    public static int Session { get; private set; }

    public override ScreenType Type => ScreenType.Album;

    public override ACommand AfterCloseClickedAction => new OpenCharacterCommand { ForceCharacter = true };

    /// <summary>Where the book was closed.</summary>
    public AlbumType LastAlbumType { get; private set; }

    public AlbumType CurrentAlbumType
    {
        get;
        set
        {
            // Closing has set None, so reopening the same collection still gets past this check.
            if (field == value) return;
            field = value;
            PreloadItems();
            var sprites = ContentManager.GetContent<AlbumSprites>();
            foreach (var tab in _tabs) tab.Show(sprites?.GetTabSprite(tab.Collection, tab.Collection == value), tab.Collection == value);
            Updatealbum();
        }
    }

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(AlbumSprites)), ContentIdentifierHelper.GetIdentifier(typeof(AlbumBookSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(SmallAchievementSprites))
    ];

    private Album Album => GameModel.Album;

    private AlbumPageProvider? Provider => _album.PageProvider as AlbumPageProvider;

    protected override void RegisterEvents() => _album.Flipped += OnFlip;

    protected override void UnregisterEvents()
    {
        _album.Flipped -= OnFlip;
        _album.ReleasePage();
    }

    public override void OnOpenScreen()
    {
        // Must come before the type is set: that fills pages, and a page compares this number to
        // tell whether it is already filled.
        Session++;
        _overlayImage.Shown = false;
        _background.Sprite = ContentManager.GetContent<AlbumBookSprites>()?.BookSprite;
        bool isRestored = LastAlbumType != AlbumType.None;
        CurrentAlbumType = isRestored ? LastAlbumType : AlbumType.Achievement;
        LastAlbumType = AlbumType.None;
        // Only now, since the change of type has put the book back to sheet 1.
        if (isRestored && _lastPage >= 0) _album.CurrentPaper = _lastPage;
        OnFlip();
        UpdateToolTips();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // A requested collection wins over the restored one. If both are the same, the setter
        // returns at once and the restored sheet stays.
        if (Properties.AlbumType != AlbumType.None) CurrentAlbumType = Properties.AlbumType;
    }

    public override void OnCloseScreen()
    {
        (LastAlbumType, _lastPage) = (CurrentAlbumType, _album.CurrentPaper);
        // Takes the provider out of the book, so the place has to be remembered before.
        CurrentAlbumType = AlbumType.None;
    }

    /// <summary>The next hero may be of another class, and then has other legendary items.</summary>
    public override void OnPlayerLogout()
    {
        base.OnPlayerLogout();
        (CurrentAlbumType, LastAlbumType) = (AlbumType.None, AlbumType.None);
        foreach (var provider in _providers.Values) provider.Destroy();
        _providers.Clear();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentDown(Key.Left)) OnFlipLeftClicked();
        if (Keys.WentDown(Key.Right)) OnFlipRightClicked();
        if (Keys.WentDown(Key.Up)) OnAlbumUpClicked();
        if (Keys.WentDown(Key.Down)) OnAlbumDownClicked();
    }

    /// <summary>
    /// Max keeps an empty album from dividing by zero, and it shows 0 percent. 30 found of 120 give
    /// 25.
    /// </summary>
    public static string[] GetToolTipCounts(AAlbum album) =>
        [album.Found.ToNumberString(), album.Items.ToNumberString(), (100f * album.Found / Math.Max(1, album.Items)).ToDecimalString()];

    private void Updatealbum()
    {
        // Provider is read from the book, so this has to happen before the book loses it.
        Provider?.Deactivate();
        _album.PageProvider = null;
        _album.UpdatePages();
        if (CurrentAlbumType == AlbumType.None) return;
        if (!_providers.TryGetValue(CurrentAlbumType, out var provider)) _providers[CurrentAlbumType] = provider = CreateProvider();
        provider.Activate();
        (_album.PageProvider, _album.StartFlippingPaper, _album.EndFlippingPaper) = (provider, 1, provider.Count - 2);
        // The value goes to 1 first, where each range begins, so that a shorter range does not
        // leave it outside.
        _pageSlider.SetValueSilently(1);
        (_pageSlider.Min, _pageSlider.Max) = (1, provider.Count - 1);
        _album.CurrentPaper = 1;
        provider.PrepareAround(1);
        UpdateToolTips();
    }

    private AlbumPageProvider CreateProvider() => CurrentAlbumType switch
    {
        AlbumType.Achievement => new AchievementAlbumPageProvider(GameModel, _album.Pages, ContentManager.GetContent<SmallAchievementSprites>()),
        AlbumType.Monster => new MonsterAlbumPageProvider(GameModel, _album.Pages),
        AlbumType.Legendary => new LegendaryItemAlbumPageProvider(Album.LegendaryAlbum, _album.Pages),
        _ => new ItemAlbumPageProvider((AItemAlbum)CollectionOf(CurrentAlbumType), _album.Pages)
    };

    /// <summary>
    /// Has no case for achievements, which would get the legendary album; both callers deal with
    /// them first.
    /// </summary>
    private AAlbum CollectionOf(AlbumType type) => type switch
    {
        AlbumType.Monster => Album.MonsterAlbum,
        AlbumType.Item => Album.GeneralItemAlbum,
        AlbumType.Warrior => Album.WarriorAlbum,
        AlbumType.Mage => Album.MageAlbum,
        AlbumType.Scout => Album.ScoutAlbum,
        _ => Album.LegendaryAlbum
    };

    /// <summary>
    /// For a class collection the distance from Item is taken as the Class value, so both enums
    /// must keep the same order: the type right after Item is class 1.
    /// </summary>
    private void PreloadItems()
    {
        if (CurrentAlbumType == AlbumType.Item) ItemSprites.PreloadEquipmentItems();
        else if (CurrentAlbumType is >= AlbumType.Warrior and <= AlbumType.Scout)
            ItemSprites.PreloadClassItems((Class)(CurrentAlbumType - AlbumType.Item));
    }

    private void UpdateToolTips()
    {
        // Achievements and legendary items are not counted with the rest.
        _count.Shown = CurrentAlbumType is >= AlbumType.Monster and <= AlbumType.Scout;
        _count.Value = Album.ScrapbookPercent / 100;
        _count.Text.Text = LocaProvider.Localize("album_count",
            Album.AlbumCount.ToNumberString(), Album.AlbumItems.ToNumberString(), Album.ScrapbookPercent.ToDecimalString());
        var achievements = GameModel.Achievements;
        // The values are functions, so the counts are taken when the tooltip asks for them.
        foreach (var tab in _tabs)
            tab.ToolTip.GetValues = tab.Collection == AlbumType.Achievement
                ? () => [achievements.Completed.ToNumberString(), achievements.AmountOfAchievements.ToNumberString()]
                : () => GetToolTipCounts(CollectionOf(tab.Collection));
    }

    private void OnFlipLeftClicked() => Flip(-1);

    private void OnFlipRightClicked() => Flip(1);

    /// <summary>Behind the last sheet comes the first.</summary>
    private void Flip(int direction)
    {
        if (_album.IsTurning || Provider == null) return;
        int first = _album.StartFlippingPaper, last = Provider.Count - 1;
        // With six sheets the current one runs from 1 to 5. Forward from 5 goes to 1 and back from
        // 1 goes to 5, by a jump under a flash in place of a turn.
        if (_album.CurrentPaper != (direction > 0 ? last : first))
        {
            _album.Flip(direction);
            return;
        }
        ShowOverlayEffect();
        _album.CurrentPaper = direction > 0 ? first : last;
        OnFlip();
    }

    private void OnPageSlide(float page) => _album.CurrentPaper = (int)page;

    /// <summary>
    /// Adding Collections - 2 steps back without going negative: of seven, 1 gives 6 % 7 + 1 = 7
    /// and 3 gives 8 % 7 + 1 = 2.
    /// </summary>
    private void OnAlbumUpClicked() => CurrentAlbumType = (AlbumType)(((int)CurrentAlbumType + Collections - 2) % Collections + 1);

    private void OnAlbumDownClicked() => CurrentAlbumType = (AlbumType)((int)CurrentAlbumType % Collections + 1);

    private void OnFlip()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.FlipPage, SoundType.Effect, singleInstance: true);
        // Set silently, so that the slider does not report the change to OnPageSlide and set the
        // sheet again.
        _pageSlider.SetValueSilently(_album.CurrentPaper);
        Provider?.PrepareAround(_album.CurrentPaper);
    }
}
