/*
 * Pictures of items, monsters and special faces are requested, and the tests check what is shown
 * before and after TestBundles has delivered. Assets holds what a bundle contains, Refusals the
 * errors that come instead, and Settle lets the waiting loads finish. The sprite loaders keep
 * static caches, so these are reset around the tests.
 */
using VantorGames.Core.Tests;
using VantorGames.Engine.Web;

namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class PictureLoadingTests : IDisposable
{
    /// <summary>
    /// The three share one bundle. Lost is left out of the mappings, so asking for it gives the
    /// default picture.
    /// </summary>
    private static readonly ItemIdentifier Sword = new(ItemType.Weapon, 1, 1, Class.Warrior), Axe = new(ItemType.Weapon, 2, 1, Class.Warrior),
        Lost = new(ItemType.Weapon, 3, 1, Class.Warrior);

    private readonly TestBundles _bundles = new();
    private readonly List<string> _seen = [];

    public PictureLoadingTests()
    {
        Artwork.Source = new BlankArtwork();
        ItemSprites.Reset();
        MonsterSprites.Reset();
    }

    [Fact]
    public void One_item_brings_all_of_its_bundle_and_everybody_who_waits_is_answered_in_order()
    {
        _bundles.Assets["items/warriorweapons/warriorweaponsMapping"] = new ItemSpriteMapping([Sword, Axe], [Picture("sword"), Picture("axe")]);
        // Axe is asked for twice and before Sword, so that answers in the order of the mapping
        // would be noticed. Four questions may cause only one request.
        foreach (var id in new[] { Axe, Sword, Lost, Axe }) Load(id);
        Assert.Empty(_seen);
        _bundles.Game.Settle();
        Assert.Equal(["axe", "sword", "default", "axe"], _seen);
        Assert.Single(_bundles.Requests);

        // Also somebody who asks later for what the bundle does not have.
        Load(Lost);
        // No Settle follows, so both answers must come at once: the bundle is already known to
        // lack Lost, and an item of type None has no picture to wait for.
        Load(new ItemIdentifier(ItemType.None, 0));
        Assert.Equal(["default", "default"], _seen[4..]);
    }

    [Fact]
    public void A_bundle_that_does_not_come_leaves_nobody_waiting_and_is_asked_for_again()
    {
        // Two refusals are queued, so a second attempt fails like the first. The failure must not
        // be cached, or the sword could not be asked for again.
        foreach (int _ in new[] { 1, 2 }) _bundles.Refusals.Enqueue(404);
        Load(Sword);
        _bundles.Game.Settle();
        Assert.Equal(["default"], _seen);
        Assert.False(ItemSprites.IsCached(Sword));
    }

    [Fact]
    public void An_image_that_is_used_again_never_shows_what_it_waited_for_before()
    {
        _bundles.Assets["monsters/m0005/monster5"] = Picture("slow");
        _bundles.Assets["items/warriorweapons/warriorweaponsMapping"] = new ItemSpriteMapping([Sword], [Picture("sword")]);
        var image = _bundles.Game.Show(new Image());
        ItemSprites.LoadItem(image, Sword);
        // The sword is cached by now. The monster is still loading when the same image takes the
        // sword again, so its late arrival must not replace the newer picture.
        _bundles.Game.Settle();
        MonsterSprites.Load(image, 5);
        ItemSprites.LoadItem(image, Sword);
        _bundles.Game.Settle();
        Assert.Equal("sword", image.Sprite!.Name);
    }

    [Fact]
    public void A_small_pet_stands_in_until_the_large_one_is_there()
    {
        PetSmallSprites.SmallInstance = new([Picture("monster805"), Picture("monster805b")]);
        _bundles.Assets["monsters/m0805/monster805"] = Picture("large");
        var image = _bundles.Game.Show(new Image());
        MonsterSprites.Load(image, 805);
        // The small picture is there before anything has been loaded, and the large one replaces
        // it after Settle.
        Assert.Equal("monster805", image.Sprite!.Name);
        _bundles.Game.Settle();
        Assert.Equal("large", image.Sprite.Name);
    }

    [Fact]
    public void A_special_face_that_no_bundle_has_comes_from_the_server_of_the_avatars()
    {
        using var face = new SKBitmap(12, 12);
        using var file = face.Encode(SKEncodedImageFormat.Png, 100);
        WebConstants.ContentPath = "https://content.example/";
        _bundles.Game.Loop.Web = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>
        {
            ["content.example"] = request =>
            {
                _seen.Add(request.Address.PathAndQuery);
                return WebReply.Answer(file.ToArray());
            }
        });
        // The refusals make the bundle fail, which sends the loader on to the web. The replaced
        // Web notes the address and answers with the bitmap made above.
        foreach (int _ in new[] { 1, 2 }) _bundles.Refusals.Enqueue(404);
        var image = _bundles.Game.Show(new Image());
        SpecialPortraitSprites.Load(image, 77);
        _bundles.Game.Settle();
        _bundles.Game.Advance(1);
        Assert.Equal([$"/avatar.php?image={new string('0', 43)}special77.png"], _seen);
        // The width of 12 is that of the bitmap, so the picture really comes from the reply.
        Assert.Equal(12, image.Sprite!.Texture.Width);
    }

    public void Dispose()
    {
        SpecialPortraitSprites.Reset();
        ItemSprites.Reset();
        MonsterSprites.Reset();
        _bundles.Dispose();
    }

    /// <summary>
    /// The names are noted in the order in which the callbacks are answered.
    /// </summary>
    private void Load(ItemIdentifier id) => ItemSprites.LoadItem(sprite => _seen.Add(sprite.Name), id);

    /// <summary>
    /// The pictures share one blank texture and are told apart by their names alone.
    /// </summary>
    private static Sprite Picture(string name) => new(name, BlankArtwork.Blank);
}
