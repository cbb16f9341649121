/*
 * Sends one very strong hero through tournament, tower, dungeons, quests, portals, raids and
 * shops, collecting every thing and foe he meets. Do sends the requests one by one and keeps the
 * hero supplied; Take enters things in his album and in _things, while foes go to _foes. At the
 * end the album must be full, and everything collected must have a name and a picture. The
 * collecting has to be complete before the checks, since they look only at these two sets.
 */
using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.SpecialEventModel;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

/// <summary>A walk through all that exists, by somebody who beats everybody and buys everything.</summary>
public sealed class WalkTests : IDisposable
{
    private const int Floors = 150, Tries = 20, Quests = 400, Days = 55, Restocks = 10_000;

    // A guild tournament begins.
    private readonly Road _game = Road.WithHero(HeroStart.Grown, new(2026, 5, 7, 12, 0, 0, TimeSpan.Zero));
    private readonly HashSet<ItemIdentifier> _things = [];
    private readonly HashSet<int> _foes = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void One_hero_can_fill_his_album_and_whatever_he_meets_has_a_name_and_a_picture()
    {
        _game.Arrange((hero, realm) =>
        {
            // Strength enough to win, so that no fight stops the walk.
            hero.Attribut.Fill(10_000_000);
            // Both progress tables go back to zero, so that he meets the foes from the first floor
            // on.
            hero.GetProgress(isShadow: false).AsSpan(0, DungeonMap.Count).Clear();
            hero.GetProgress(isShadow: true).AsSpan(0, DungeonMap.Count).Clear();
            var guild = realm.Guilds.Find(hero.GroupID)!;
            (guild.RaidLevel, guild.PortalLevel) = (0, 0);
        });
        Do(new GroupTournamentJoinRequest());
        // All three requests are built before the first is sent, so the tower floor is one above
        // those completed in the round before.
        for (int floor = 0; floor < Floors; floor++)
            Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.Mushroom), new PlayerShadowBattleRequest(DungeonType.YTDungeon, true),
                new PlayerTowerBattleRequest((int)Road.Model.Towers.Own.CompletedLevels + 1, true));
        for (var dungeon = DungeonType.DesecratedCatacombs; (int)dungeon < DungeonMap.Count; dungeon++)
            for (int i = 0; i < Tries; i++) Do(new PlayerDungeonBattleRequest(dungeon, true));
        for (int i = 0; i < Quests; i++)
        {
            // Prefers a quest whose foe has not been met. Requests count from 1: index 2 becomes
            // 3, and -1, when all are known, becomes 1.
            int unknown = Array.FindIndex(Road.Model.Tavern.Quests, quest => !_foes.Contains((int)quest!.Enemy));
            Do(new PlayerAdventureStartRequest(Math.Max(0, unknown) + 1, true), new PlayerAdventureFinishedRequest(SkipFlag.Paid));
        }
        for (int day = 0; day < Days; day++)
        {
            _game.Stage.Frame(86_400);
            Do(new PlayerPortalBattleRequest(), new GroupPortalBattleRequest(), new GroupRaidDeclareRequest());
            // The hour lies between declaring the raid and asking for its battle.
            _game.Stage.Frame(3600);
            Do(new PollRequest(), new GroupGetBattleRequest(true));
        }
        _game.Arrange((hero, realm) =>
        {
            hero.Bonuses = SpecialSubEvent.EpicShop;
            for (int i = 0; i < Restocks; i++)
            {
                // Restocks the shops directly, without a day going by, so that thousands of
                // assortments can be seen.
                ShopRules.BeginDay(hero, realm.Chance);
                for (int place = 0; place < Hero.Wares; place++) Take(hero, hero.WeaponWare(place), hero.MagicWare(place));
            }
        });
        // Take has noted the things on the world's side; the client's album learns of them only
        // through this request.
        Do(new PlayerPollScrapbookRequest());
        Assert.Equal(Road.Model.Album.AlbumItems, Road.Model.Album.AlbumCount);
        string[] names = [.. _things.Select(ItemLocaHelper.ItemNameTextID), .. _foes.Select(foe => QuestLocaHelper.MonsterTextID(foe))];
        Assert.DoesNotContain(names, name => !LocaProvider.HasLoca(name));
        Assert.DoesNotContain(_foes, foe =>
            Artwork.Source!.AssetsOf(MonsterSprites.GetIdentifier(MonsterSprites.PictureOf(foe)).AssetBundle).Count == 0);
        // A thing without a picture is an error, and that ends the test.
        foreach (var thing in _things) ItemSprites.LoadItem(static _ => { }, thing);
        _game.Stage.Settle();
    }

    /// <summary>
    /// Empties the storage before each request, so there is room for what it brings. That yield is
    /// collected at the start of the next request, which is why Take comes before Clear.
    /// </summary>
    private void Do(params ReadOnlySpan<ARequest> requests)
    {
        foreach (var request in requests)
        {
            var hero = _game.Realm.Heroes.Values.Single();
            Take(hero, [.. hero.GetThings()]);
            for (int place = 0; place < hero.StorageSize; place++) hero.Stored(place).Clear();
            hero.Thirst = 1000;
            hero.Gain(Resource.Mushrooms, 10);
            request.Execute();
            _game.Stage.Frame(0.01);
            // A negative mouth stands for a monster and is its number negated: -5 adds foe 5.
            // Without a battle the pattern does not match, and a battle seen twice adds nothing to
            // the set.
            if (Road.Model.Battles.CurrentBattle?.LastFight?.RightCombatant.Portrait.Mouth is < 0 and var foe) _foes.Add(-foe);
        }
    }

    /// <summary>
    /// Empty slots are passed to the album rules too, but only real things are kept for the checks
    /// of name and picture.
    /// </summary>
    private void Take(Hero hero, params ReadOnlySpan<World.Players.Slot> things)
    {
        foreach (var thing in things)
        {
            AlbumRules.Note(hero, thing);
            if (!thing.IsEmpty) _things.Add(thing.ToItem().Identifier);
        }
    }
}
