using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Road.Tests;

/// <summary>A player without a plan and without patience. The same seed makes him do the same things.</summary>
internal sealed partial class RoughPlayer
{
    private const string Password = "pineapple7";
    // Who has left his world finds back by chance too seldom.
    private const int ActsWithoutWorld = 60;
    private const int ActsInHaunt = 12, ActsBetweenLogins = 100;
    private const double MostSecondsOfVeil = 20;

    private readonly Road _road;
    private readonly Random _chance;
    private readonly Targets _targets;
    private readonly List<string> _journal = [];
    private readonly SortedSet<ScreenType> _visited = [];
    private int _heroes, _actsAway;

    public RoughPlayer(Road road, int seed)
    {
        (_road, _chance) = (road, new Random(seed));
        _targets = new Targets(Stage.Loop, _chance);
        Stage.Loop.Chance = new Random(seed);
    }

    /// <summary>All that he did, one line an act.</summary>
    public IReadOnlyList<string> Journal => _journal;
    /// <summary>The screens, panes and dialogs that he has seen.</summary>
    public IReadOnlyCollection<ScreenType> Visited => _visited;

    private TestStage Stage => _road.Stage;

    /// <summary>Something is being made ready, and the player waits.</summary>
    private static bool IsVeiled => ScreenManager.Instance is { IsLoading: true } || LoadingScreen.Instance is { ForceShow: true, IsCovered: false };

    /// <param name="haunts">Ways to places that he finds too seldom. He is led along one after the other.</param>
    public void Play(int acts, params Action[] haunts)
    {
        EnterWorld();
        for (int i = 0; i < acts; i++)
        {
            if (haunts.Length > 0 && i % ActsInHaunt == 0) Lead(haunts[i / ActsInHaunt % haunts.Length]);
            Choose(Acts)(this);
            Choose(Pauses)(this);
            if (IsVeiled && _chance.Next(2) == 0) WaitForVeil();
            _visited.UnionWith(Stage.Loop.Scene.Root.GetAllBelow<AScreen>().Select(screen => screen.Type));
            if (i % ActsBetweenLogins == 0) CompareWithLogin();
            _actsAway = Road.Model.Server.IsConnected ? 0 : _actsAway + 1;
            if (_actsAway > ActsWithoutWorld) EnterWorld();
        }
    }

    /// <summary>Whatever came late or never: he sees what a new login would tell him.</summary>
    private void CompareWithLogin()
    {
        CalmDown();
        var model = Road.Model;
        if (!model.Server.IsConnected) return;
        string seen;
        do
        {
            seen = Describe();
            // A feat or the pay for a film may come only with the next poll, or with the one after that.
            _road.Wait(60);
            _road.Run(new PollRequest());
        }
        while (Describe() != seen);
        // A fight may still hold its gold back.
        if (!model.Server.IsConnected || model.PostponedResponses.PostponedMessageTypes.Count > 0) return;
        Note("logs in once more, unseen");
        model.Server.UnheardRequests.Add("Poll:");
        _road.Run(new PollRequest());
        if (model.Server.IsConnected) Assert.Equal(Describe(), seen);

        string Describe()
        {
            var (own, hero) = (model.Ressources, model.Players.Own);
            return $"{own.Coins} silver, {own.Mushrooms} mushrooms, {own.Wood} + {own.SecretWood} wood, {own.Stone} + {own.SecretStone} stone, "
                + $"{own.Souls} souls, {own.Metal} metal, level {hero.Character.Level}, strength {hero.Stats.Strength}, "
                + $"{hero.OwnInventory.Backpack.Count(item => item.Type != ItemType.None)} things, {model.GameStateMachine.ActionStatus}";
        }
    }

    /// <summary>With a hero of his own, because the last one may be deleted or have another password.</summary>
    private void EnterWorld()
    {
        string name = $"Rough {(char)('a' + _heroes / 26)}{(char)('a' + _heroes % 26)}";
        _heroes++;
        Note($"enters as {name}");
        CalmDown();
        // He may just have restarted the game from the options.
        _road.WaitFor(() => Road.Screen != ScreenType.None);
        var (gender, race, calling) = ((Gender)_chance.Next(1, 3), (Race)_chance.Next(1, 9), (Class)_chance.Next(1, 10));
        _road.Run(new AccountCreateRequest(name, Password, "", gender, race, calling, new FaceData(), 0, "", "en"));
        _road.Run(new LoginCommand(name, Password, new OpenTownCommand()));
        Assert.True(Road.Model.Server.IsConnected, $"{name} does not get in.");
    }

    private void Lead(Action way)
    {
        CalmDown();
        if (!Road.Model.Server.IsConnected) EnterWorld();
        Note("is led on");
        way();
    }

    /// <summary>On a good line, whatever loads is there after a while.</summary>
    private void WaitForVeil()
    {
        Note("waits for the game");
        CalmDown();
        _road.WaitFor(() => !IsVeiled, MostSecondsOfVeil);
    }

    private void CalmDown()
    {
        _road.Outage.Mend();
        Stage.Settle();
        Stage.Advance(1);
        Stage.Settle();
    }

    private void Note(string act) => _journal.Add($"{_journal.Count + 1,5} {Road.Top}: {act}");

    private T Any<T>(IReadOnlyList<T> choices) => choices[_chance.Next(choices.Count)];

    private T Choose<T>((int Weight, T Choice)[] choices)
    {
        int lot = _chance.Next(choices.Sum(row => row.Weight));
        return choices.First(row => (lot -= row.Weight) < 0).Choice;
    }
}
