/*
 * Turns the numbered pages of a collection into the sheets of a book, each with a front and a
 * back. The base class pairs the pages, keeps them under one holder node and has those near the
 * open sheet filled early; a subclass supplies only the number of pages and the page for a number.
 * Activate and Deactivate switch the holder when the reader changes collection, and Destroy drops
 * it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The sheets of one collection. In an upright window every page has a sheet of its own, whose back is blank.</summary>
public abstract class AlbumPageProvider(Node parent) : IPageProvider
{
    private readonly Node _holder = parent.AddChild(new Group().Fill().Hidden());

    /// <summary>
    /// The first sheet has no front and the last no back, hence the extra one: ten pages make six
    /// sheets, or eleven in an upright window.
    /// </summary>
    public int Count => (ScreenManager.IsPortrait ? Pages : Pages / 2) + 1;

    public Paper this[int index] => Papers[index];

    /// <summary>Always an even number.</summary>
    protected abstract int Pages { get; }

    /// <summary>
    /// Built at the first access and kept, so the number of sheets is fixed from then on.
    /// </summary>
    private Paper[] Papers => field ??= FillAllbum(Count);

    public void Activate() => _holder.SetActive(true);

    public void Deactivate() => _holder.SetActive(false);

    public void Destroy() => _holder.Destroy();

    /// <summary>Has the pictures painted that the next turn in either direction will show.</summary>
    public void PrepareAround(int sheet)
    {
        // Each step covers one open spread, the back of a sheet and the front of the next. With
        // sheet 1 of a wide book that is pages 1 to 4.
        for (int near = Math.Max(1, sheet - 1); near <= Math.Min(Count - 1, sheet + 1); near++)
        {
            this[near - 1].Back?.Get<AlbumPage>()!.Prepare();
            this[near].Front?.Get<AlbumPage>()!.Prepare();
        }
    }

    /// <param name="pageNumber">From 1.</param>
    protected abstract AlbumPage CreatePage(int pageNumber);

    /// <summary>
    /// In a wide window sheet 2 carries pages 4 and 5; in an upright one it carries page 2 and a
    /// blank back.
    /// </summary>
    private Paper[] FillAllbum(int count) =>
    [
        .. Enumerable.Range(0, count).Select(sheet => new Paper(
            () => sheet == 0 ? null : Put(CreatePage(ScreenManager.IsPortrait ? sheet : 2 * sheet), isLeft: false),
            () => sheet == count - 1 ? null : Put(ScreenManager.IsPortrait ? new AlbumPage() : CreatePage(2 * sheet + 1), isLeft: true)))
    ];

    private Node Put(AlbumPage page, bool isLeft) => _holder.AddChild(page.Lay(isLeft).Hidden());
}

public sealed class AchievementAlbumPageProvider(GameModel model, Node parent, SmallAchievementSprites? sprites) : AlbumPageProvider(parent)
{
    protected override int Pages => model.Achievements.Pages;

    protected override AlbumPage CreatePage(int pageNumber) => new AchievementPage().SetPage(model, pageNumber, sprites);
}

public sealed class MonsterAlbumPageProvider(GameModel model, Node parent) : AlbumPageProvider(parent)
{
    protected override int Pages => model.Album.MonsterAlbum.Pages.Count;

    protected override AlbumPage CreatePage(int pageNumber) => new MonsterPageView().SetPage(model.Album.MonsterAlbum, pageNumber);
}

public sealed class ItemAlbumPageProvider(AItemAlbum album, Node parent) : AlbumPageProvider(parent)
{
    protected override int Pages => album.Pages.Count;

    protected override AlbumPage CreatePage(int pageNumber)
    {
        var page = album.Pages[pageNumber - 1];
        AItemPage view = page.PageType is PageType.Normal or PageType.Epic ? new EpicItemPage() : new ItemsPage();
        return view.SetPage(page, pageNumber);
    }
}

public sealed class LegendaryItemAlbumPageProvider(LegendaryAlbum album, Node parent) : AlbumPageProvider(parent)
{
    protected override int Pages => album.Pages.Count;

    protected override AlbumPage CreatePage(int pageNumber) => new LegendaryItemPage().SetPage(album.Pages[pageNumber - 1], pageNumber);
}
