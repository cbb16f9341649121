/*
 * Pins the bundle and asset names that the view's lookups return, for pictures in full and SD
 * graphics, the winter town, weapon sounds and shots. The picture theory gets its rows from the
 * keys of a table and runs the matching lookup inside the test, when the test world already
 * exists. Each test has its own world, and Dispose turns SD graphics off again because the picture
 * theory leaves them on.
 */
using VantorGames.Core.Content;
using static VantorGames.HarnockAndZindle.View.ContentIdentifierHelper;

namespace VantorGames.HarnockAndZindle.Tests.View;

/// <summary>Bundles are made elsewhere, so these names are a contract.</summary>
public sealed class PictureNameTests : IDisposable
{
    private readonly TestWorld _world = new();

    /// <summary>
    /// The key is the expected "bundle/asset" path, with ~ where "_sd" goes in SD graphics:
    /// "eventicons~/EventIconSprites~" stands for eventicons/EventIconSprites and
    /// eventicons_sd/EventIconSprites_sd. A key without ~ must give the same path in both. The
    /// value is a function, so the lookup runs anew for each setting. Quest backgrounds count from
    /// 0 in the bundle but from 1 in the asset, with at least two digits: 0 gives location01, 99
    /// gives location100.
    /// </summary>
    private static readonly Dictionary<string, Func<ContentIdentifier>> Names = new()
    {
        ["flagsprites/flagsprites"] = () => GetIdentifier(typeof(FlagSprites)),
        ["witchsprites~/witchsprites~"] = () => GetIdentifier(typeof(WitchSprites)),
        ["town/townsprites~/townsprites~"] = () => GetIdentifier(typeof(TownSprites)),
        ["eventicons~/EventIconSprites~"] = () => GetIdentifier(typeof(EventIconSprites)),
        ["sounds/mountsounds/MountSounds"] = () => GetIdentifier(typeof(MountSounds)),
        ["locations~/questbackground0~/location01~"] = () => GetIdentifier(BackgroundType.Quest, 0),
        ["locations~/questbackground99~/location100~"] = () => GetIdentifier(BackgroundType.Quest, 99),
        ["locations~/portalbackground2~/location_portal_3~"] = () => GetIdentifier(BackgroundType.Portal, 2),
        ["locations~/petsbackground3~/location_pets_fire~"] = () => GetPetBackground(PetType.Fire),
        ["locations~/arenadaybackground-ol~/arena_day~"] = () => GetIdentifier(BackgroundType.ArenaDay, 0),
        ["locations~/towerbackground~/location_tower~"] = () => GetBackgroundIdentifier(Model, DungeonType.Tower, isShadow: false),
        ["locations~/questbackground64~/location65~"] = () => GetBackgroundIdentifier(Model, DungeonType.Tower, isShadow: true),
        ["dealer/specialofferdefault~/specialofferdefault~"] = () => GetPaymentAssetsIdentifier(typeof(SpecialOfferSprites), ""),
        ["mushroomdealer/halloween_night~/bg_halloween_night"] = () => GetDealerBackground(Daytime.Night, SpecialEvent.Halloween, false),
        ["dealerportrait/portrait_sale~/dealerportrait_sale~"] = () => GetDealerCheckoutPortrait(SpecialEvent.WinterSale, false),
        ["idlegame/idlegameicons~/hz_icon_idlegame_3~"] = () => GetIdleIconIdentifier(3),
        ["dot/wizard_portal~/wizard_portal~"] = () => EventTownPortalSprites.GetDotIdentifier(IADungeonType.Wizard),
        ["monsters~/m12345~/monster12345"] = () => MonsterSprites.GetIdentifier(12345),
        ["monsters_dot~/m0007_dot~/monster7"] = () => MonsterSprites.GetIdentifier(7, dot: true),
        ["monsters/backgrounds/monsterbackgroundgiantmonsters/MonsterBackgroundsGiantMonsters"] = () => MonsterBackgroundSprites.GetIdentifier(1175),
        ["monsters/backgrounds/monsterbackgroundsguild/MonsterBackgroundsGuild"] = () => MonsterBackgroundSprites.GetIdentifier(1049),
    };

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>
    /// Only the keys go to the test runner; the test finds the function by its key.
    /// </summary>
    public static TheoryData<string> Rows => [.. Names.Keys];

    [Theory]
    [MemberData(nameof(Rows))]
    public void Pictures_lie_where_the_bundles_have_them(string name)
    {
        // Needs SD graphics to be off at the start, which Dispose sees to after the test before.
        Assert.Equal(name.Replace("~", ""), Path());
        Model.Settings.SdGraphics = true;
        Model.Settings.ApplyGraphics();
        Assert.Equal(name.Replace("~", "_sd"), Path());

        // Looks the name up again on each call, so the second call sees the changed setting. The
        // pattern only names the result, so that one lookup supplies both halves.
        string Path() => Names[name]() is var identifier ? $"{identifier.AssetBundle}/{identifier.AssetName}" : "";
    }

    [Fact]
    public void The_town_wears_snow_from_December_to_February()
    {
        // Set before the lookups, which have to see a winter date.
        _world.Stage.Start = new(2027, 1, 5, 12, 0, 0, TimeSpan.Zero);
        Assert.Equal("town/townwintersprites", GetIdentifier(typeof(TownSprites)).AssetBundle);
        Assert.Equal("mushroomdealer/crazywinter_day", GetDealerBackground(Daytime.Day, SpecialEvent.None, true).AssetBundle);
    }

    /// <summary>
    /// Folder and file share the class number, and the mode gives the folder's second number and
    /// the last letter. A mage's weapon 68 in attack becomes class 2, picture 12, folder 0, letter
    /// s; a critical hit shares folder 0 but ends in k. A druid with a mage's weapon sounds like
    /// class 1, and index 999 ends at picture 1.
    /// </summary>
    [Theory]
    [InlineData(ItemType.Weapon, 68, Class.Mage, WeaponMode.Attack, Class.Mage, "sounds/wpns/w2_0/wpn_2_12_s")]
    [InlineData(ItemType.Weapon, 3, Class.Scout, WeaponMode.Hit, Class.Scout, "sounds/wpns/w3_2/wpn_3_2_n")]
    [InlineData(ItemType.Weapon, 5, Class.Mage, WeaponMode.Hit, Class.Druid, "sounds/wpns/w1_2/wpn_1_2_n")]    // fights with claws
    [InlineData(ItemType.Fire, 0, Class.Warrior, WeaponMode.Block, Class.Warrior, "sounds/wpns/w1_3/wpn_1_3_b")]
    [InlineData(ItemType.Weapon, 103, Class.Warrior, WeaponMode.Critical, Class.Warrior, "sounds/wpns/w1_0/wpn_1_20_k")]
    [InlineData(ItemType.Weapon, 999, Class.Warrior, WeaponMode.None, Class.Warrior, "sounds/wpns/w1_1/wpn_1_1_?")]
    public void Weapons_sound_by_their_pictures(ItemType type, int index, Class weapon, WeaponMode mode, Class owner, string path) =>
        Assert.Equal(path, WeaponSounds.GetName(type, weapon, index, mode, owner));

    /// <summary>
    /// The colour is added only for some weapons: scout 20 with colour 2 gets "_2", scout 55 with
    /// the same colour does not, and colour 0 adds nothing. Some mage weapons borrow another
    /// number, so 68 becomes 57 and 101 becomes 54.
    /// </summary>
    [Theory]
    [InlineData(Class.Scout, 55, 2, "shot_3_55")]
    [InlineData(Class.Scout, 20, 2, "shot_3_20_2")]
    [InlineData(Class.Scout, 68, 1, "shot_3_68")]
    [InlineData(Class.Mage, 20, 0, "shot_2_20")]
    [InlineData(Class.Mage, 55, 3, "shot_2_55_3")]
    [InlineData(Class.Mage, 68, 1, "shot_2_57")]
    [InlineData(Class.Mage, 101, 1, "shot_2_54")]
    [InlineData(Class.Mage, 102, 1, "shot_2_102")]
    public void Shots_are_named_after_their_weapons(Class shooter, int index, int color, string name) =>
        Assert.Equal(name, new ShotSpriteIdentifier(shooter, index, color).ToString());

    public void Dispose()
    {
        // Done while the world still stands, as Model is read from it.
        Model.Settings.SdGraphics = false;
        Model.Settings.ApplyGraphics();
        _world.Dispose();
    }
}
