/*
 * Decides what the celebration of an unlocked feature shows: text IDs, an item or a sprite,
 * whether that is framed, and the command that leads there. Of matches the unlock type, and for
 * dungeons the index too, and passes the case to a builder: Find for an item, Show for a free
 * sprite, Enter for a framed place, Descend for a dungeon's background. FeatureUnlockScreen
 * preloads Asset, then draws Thing if there is one and otherwise calls Picture. As Picture is a
 * delegate, the sprite is fetched only when the screen asks for it.
 */
using VantorGames.Core.Content;
using Helper = VantorGames.HarnockAndZindle.View.ContentIdentifierHelper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a new feature of the game is called, how it looks, and the way to it.</summary>
/// <param name="Asset">Where its picture is. Things have pictures of their own.</param>
internal sealed record FeatureNews(
    string TitleID, string TextID, ACommand? ClosingAction, ContentIdentifier? Asset = null, ItemIdentifier? Thing = null)
{
    /// <summary>
    /// Added to the unlock index to number the key shown for a mirror shard: index 0 gives key 29,
    /// index 3 gives key 32.
    /// </summary>
    private const int FirstShard = 29;

    /// <summary>
    /// Goes through Show, so it is both the Asset to preload and the identifier by which Picture
    /// fetches the sprite.
    /// </summary>
    private static readonly ContentIdentifier IdleGameIdentifier = new(typeof(Sprite), "idlegame/idlegameunlock", "hz_idle_game_goblin_head");

    /// <summary>Its picture fills a frame; otherwise it stands free.</summary>
    public bool IsPlace { get; private init; }
    /// <summary>Out of the <see cref="Asset"/>, when that is more than a picture.</summary>
    public Func<Sprite?>? Picture { get; private init; }

    /// <summary>Nothing for what is not celebrated.</summary>
    public static FeatureNews? Of(UnlockType type, int index) => (type, index) switch
    {
        (UnlockType.MirrorShards, _) => Find("tutorial_title_mirror_shards", "mirror_shards",
            new OpenCharacterCommand { ForceCharacter = true }, new(ItemType.Key, index + FirstShard)),
        (UnlockType.MirrorCompleted, _) => Find("mirror_completed_title", "mirror_completed", null, new(ItemType.Key, 21)),
        (UnlockType.Album, _) => Find("item_type_13_pic_001", "album", new ShowTutorialAction(TutorialCategory.Achievement), new(ItemType.Album, 1)),
        (UnlockType.HolyGrail, _) => Find("tutorial_title_holy_grail", "holy_grail", null, new(ItemType.Hourglass, 4)),
        (UnlockType.Doll, _) => Find("tutorial_title_doll", "doll", new ShowTutorialAction(TutorialCategory.Doll), new(ItemType.Doll, 1)),
        (UnlockType.PetNest, _) => Find("tutorial_pets_step_12_title", "petnest", new OpenPetsCommand(), new(ItemType.Egg, 22)),
        (UnlockType.WheelOfFortune, _) => Show("item_type_19_pic_001", "wheel", new OpenWheelCommand(ScreenType.Wheel), Helper.NewWheelIdentifier),
        (UnlockType.Underworld, _) => Enter("tutorial_title_underworld", "underworld",
            new OpenUnderworldCommand(forceUnderworld: true, playJingle: true), Helper.GetIdentifier(BackgroundType.Underworld, 0)),
        (UnlockType.Fortress, _) => Enter("navigation_button_fort", "fortress", new OpenFortressCommand(forceFortress: true),
            Helper.GetIdentifier(BackgroundType.FortressDay, 0)),
        (UnlockType.IdleGame, _) => Show("tutorial_title_arena_manager", "idle_game", new OpenArenaCommand(ScreenType.IdleGame), IdleGameIdentifier),
        (UnlockType.Toilet, _) => Enter<ToiletSprites>("tutorial_title_toilet", "toilet", new OpenToiletCommand(), set => set.BackgroundSprite),
        (UnlockType.Witch, _) => Enter("tutorial_witch_step_7_title", "witch", new OpenWitchCommand(), new(typeof(Sprite), "rooms", "witch")),
        (UnlockType.Blacksmith, _) =>
            Enter<BlacksmithSprites>("navigation_button_blacksmith", "black_smith", new OpenBlacksmithCommand(), set => set.Background),
        (UnlockType.Dungeon, 1) => Descend("light_world", "light_world", DungeonCardType.Light, DungeonType.DesecratedCatacombs),
        (UnlockType.Dungeon, 15) => Descend("tower", "tower", DungeonCardType.Tower, DungeonType.Tower),
        (UnlockType.ShadowDungeon, 1) =>
            Enter<DungeonsOverviewSprites>("tutorial_title_shadow_dungeons", "shadow_world",
                new OpenDungeonsOverviewCommand(DungeonCardType.Shadow, isUnlock: true),
                set => set.CardCovers[(int)DungeonCardType.Shadow]) with
            { IsPlace = false },
        (UnlockType.ShadowDungeon, 15) => Descend("dungeon_15_title", "twister", DungeonCardType.Twister, DungeonType.Tower, isShadow: true),
        (UnlockType.ShadowDungeon, 18) => Descend("dungeon_18_title", "yt_dungeon", DungeonCardType.YTDungeon, (DungeonType)17, isShadow: true),
        (UnlockType.SinglePortal, _) => Descend("lists_fight_type_6", "demon_portal", DungeonCardType.SinglePortal, DungeonType.SinglePortal),
        _ => null
    };

    /// <summary>
    /// Leaves Asset and Picture null and IsPlace false: there is nothing to preload, and the screen
    /// draws the item from Thing. The way may be null, as for the completed mirror, and then
    /// closing leads nowhere.
    /// </summary>
    private static FeatureNews Find(string title, string text, ACommand? way, ItemIdentifier thing) =>
        new(title, TextOf(text), way, Thing: thing);

    /// <summary>
    /// The one identifier serves as Asset and is captured by the delegate, so what is preloaded is
    /// also what gets fetched. Keep the two the same when changing either.
    /// </summary>
    private static FeatureNews Show(string title, string text, ACommand way, ContentIdentifier picture) =>
        new(title, TextOf(text), way, picture) { Picture = () => ContentManager.GetContent<Sprite>(picture) };

    /// <summary>
    /// The copy made by "with" keeps the Picture from Show, which still works because it captured
    /// the identifier and not the record. Only the framing differs.
    /// </summary>
    private static FeatureNews Enter(string title, string text, ACommand way, ContentIdentifier place) =>
        Show(title, text, way, place) with { IsPlace = true };

    /// <summary>
    /// For a place whose sprite lies inside a set of type T. Asset then names the whole set, and
    /// pick takes one sprite out of it when Picture is called.
    /// </summary>
    private static FeatureNews Enter<T>(string title, string text, ACommand way, Func<T, Sprite?> pick) where T : class =>
        new(title, TextOf(text), way, Helper.GetIdentifier(typeof(T)))
        {
            // If the set cannot be had, Picture returns null instead of calling pick, and the
            // screen shows its frame without a sprite.
            IsPlace = true, Picture = () => ContentManager.GetContent<T>() is { } set ? pick(set) : null
        };

    /// <summary>
    /// The feature "album" gives "feature_unlock_album_text". The key must exist in this form for
    /// each new case in Of.
    /// </summary>
    private static string TextOf(string feature) => $"feature_unlock_{feature}_text";

    /// <summary>
    /// The card chooses where the overview opens, the dungeon chooses the background; the two need
    /// not bear the same name, as with Twister and Tower. The background is looked up with the
    /// current game model on each call, so the model must be there before Of is asked for a
    /// dungeon.
    /// </summary>
    private static FeatureNews Descend(string title, string text, DungeonCardType card, DungeonType dungeon, bool isShadow = false) =>
        Enter(title, text, new OpenDungeonsOverviewCommand(card, isUnlock: true),
            Helper.GetBackgroundIdentifier(GameModelManager.CurrentGameModel, dungeon, isShadow));
}
