using VantorGames.HarnockAndZindle.Common.Helper;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.Tests;
using VantorGames.World;

namespace VantorGames.Bench.Road;

/// <summary>A hero who lives in the local world by requests alone, without a window.</summary>
internal sealed partial class Life : IDisposable
{
    /// <summary>What each quest takes beside its way: the fight, a level-up, a look at the shops.</summary>
    private const int SecondsAround = 20;
    private const int Shift = 10;

    /// <summary>They begin on different days of a week, so that never all of them have a weekend with an event.</summary>
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 0, 0, 0, TimeSpan.Zero);

    private readonly TestStage _stage;
    private readonly LocalWorld _world;
    private readonly GameModel _model;
    private readonly Habits _habits;
    private readonly Journey _journey;
    private readonly Random _chance;
    /// <summary>How often the next foe of a dungeon has beaten him, and at which level the last time.</summary>
    private readonly Dictionary<DungeonType, (int Times, int Level)> _defeats = [];
    private double _now, _played;

    /// <param name="number">Nobody has the luck of another.</param>
    public Life(Habits habits, Class type, int number, Journey journey)
    {
        (_habits, _journey, _chance) = (habits, journey, new Random(number + 1));
        _stage = new() { Start = Monday.AddDays(8 * number) };
        _model = GameModelManager.CurrentGameModel;
        _world = new LocalWorld(Worlds.Settings with { Start = HeroStart.New, Clock = new StageTime(), Seed = number + 1 });
        Pass(habits.GetVisits().First().Begin);
        Worlds.Enter(_world, type);
        Here.Arrive(0, 0);
    }

    private OwnPlayer Own => _model.Players.Own;
    private int Level => Own.Character.Level;
    private Stretch Here => _journey[Level];
    private double Days => (_now - _habits.GetVisits().First().Begin) / Periods.Day;

    /// <summary>Until he has reached the end of the road.</summary>
    public void Live()
    {
        foreach (var (begin, end, isLastOfDay) in _habits.GetVisits())
        {
            Pass(Math.Max(0, begin - _now));
            DoDailyThings();
            while (_now < end && Level < Journey.LastLevel)
            {
                if (_model.Tavern.AdventureTimeLeft) DoQuest();
                // Who can quest no more today looks in again for every free fight.
                else if (_now + Pauses.Dungeon < end) Pass(Pauses.Dungeon);
                else break;
                Spend();
                Fight();
            }
            if (Level >= Journey.LastLevel) return;
            if (isLastOfDay) Do(new PlayerWorkStartRequest(Shift));
        }
    }

    public void Dispose()
    {
        _world.Dispose();
        _stage.Dispose();
    }

    private void Pass(double seconds)
    {
        _now += seconds;
        _stage.Frame(seconds);
    }

    private void DoDailyThings()
    {
        Do(new PollRequest());
        if (_model.GameStateMachine.ActionStatus == ActionStatus.Working) Do(new PlayerWorkFinishedRequest());
        if (_model.Calendar.CanClaimBonus) Do(new PlayerOpenCalenderRequest());
        if (_model.Wheel.HasFreeTurn) Do(new WheelOfFortuneRequest(WheelTurnType.FreeTurn));
    }

    private void DoQuest()
    {
        var quests = _model.Tavern.Quests;
        if (!_model.Tavern.IsGoldEvent && !_model.Tavern.IsPetEvent) Here.NoteOffers(quests, GetPrice(Own.Character.MainAttribute), PriceOfWare);
        Here.NoteWares(GetFreshWares());
        int chosen = _habits.IsCareful
            ? quests.Index().MaxBy(quest => quest.Item.XP * Math.Sqrt(quest.Item.Gold) / (quest.Item.Duration + SecondsAround)).Index
            : _chance.Next(quests.Length);
        double seconds = quests[chosen].Duration + SecondsAround;
        Do(new PlayerAdventureStartRequest(chosen + 1, ignoreFullBackpack: true));
        Pass(seconds);
        _played += seconds;
        var here = Here;
        Do(new PlayerAdventureFinishedRequest());
        here.NoteQuest(_model.Battles.CurrentBattle!);
        foreach (var unlock in Own.FeatureUnlocks.ToArray())
        {
            Do(new UnlockFeatureRequest(unlock));
            _journey.NoteOpening(unlock.Type == UnlockType.Dungeon ? $"{(DungeonType)(unlock.ID - 1)}" : $"{unlock.Type}", Days);
        }
        if (_model.Tavern.CanDoDailyQuests && _model.Tavern.CanClaimDailyQuestReward) Do(new PlayerCollectDailyQuestRequest());
    }

    private void Fight()
    {
        if (_model.Arena.HasFreeTry)
        {
            Do(new PlayerArenaEnemyRequest());
            var here = Here;
            Do(new PlayerArenaFightRequest($"{_model.Arena.Enemies[1]}", SkipFlag.None));
            here.NoteArena(_model.Battles.CurrentBattle!);
        }
        while ((_model.Dungeons.HasFreeTry || PaysForTries) && Level < Journey.LastLevel && FightInDungeon()) Spend();
    }

    /// <summary>A mushroom is well spent on a fight that need not wait.</summary>
    private bool PaysForTries => _habits.IsCareful && _model.Ressources.Mushrooms > 0;

    /// <summary>He goes to the weakest foe that he knows, and does not come back to one who has beaten him before he has grown.</summary>
    /// <returns>Whether there was anybody to fight.</returns>
    private bool FightInDungeon()
    {
        var beaten = _model.Dungeons.DungeonProgressLight;
        var dungeon = _model.Dungeons.CurrentLightEnemies
            .Where(foe => foe.Key.IsOnMap() && beaten[foe.Key] < DungeonKeys.Foes && _defeats.GetValueOrDefault(foe.Key).Level < Level)
            .OrderBy(foe => foe.Value.Level).Select(foe => foe.Key).FirstOrDefault(DungeonType.None);
        if (dungeon == DungeonType.None) return false;
        var (level, foe, defeats) = (Level, beaten[dungeon] + 1, _defeats.GetValueOrDefault(dungeon).Times);
        Do(new PlayerDungeonBattleRequest(dungeon, useCoin: !_model.Dungeons.HasFreeTry));
        bool won = _model.Battles.CurrentBattle!.Won;
        _journey.NoteFightInDungeon(dungeon, foe, _model.Battles.CurrentBattle);
        _defeats[dungeon] = won ? default : (defeats + 1, level);
        if (won) _journey.NoteFoe(dungeon, foe, level, defeats + 1);
        return true;
    }

    private void Do(ARequest request)
    {
        int level = Level;
        Worlds.Send(request);
        while (level < Math.Min(Level, Journey.LastLevel)) _journey[++level].Arrive(Days, _played / Periods.Hour);
    }
}
