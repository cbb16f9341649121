using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Five dice, thrown twice at most. Three of a kind win, and what they show decides what.</summary>
public sealed partial class DiceGameScreen : AHZScreen<NullScreenProperties>
{
    private const string Achievement = "achievement";

    // Held back, so that the purse does not tell before the dice do.
    private static readonly string[] Winnings = ["ownplayersave", "resources"];

    private (int Side, int Count) _prize;
    private SpecialSubEvent _shownEvents;
    private long _shownSecond;

    public override ScreenType Type => ScreenType.DiceGame;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites))];

    private Tavern Tavern => GameModel.Tavern;
    private long[] First => Tavern.DiceStatusFirstRoll;
    private long[] Second => Tavern.DiceStatusSecondRoll;
    private bool IsBetween => First.Length > 0 && Second.Length == 0;
    private bool IsOver => Second.Length > 0;
    private bool HasWon => _prize.Count > 0;
    private bool IsFreeRollAvailable => GameModel.Server.EstimatedServerTime > GameModel.RerollTimes.FreeDiceRoll;

    private string RewardText => (_prize.Side, Amount: Tavern.DiceRewardAmount) switch
    {
        (1, var amount) when Tavern.IsEpicGambleEvent => LocaProvider.Localize($"dice_epic_reward_{amount}"),
        (1, var amount) => ResourceLocaHelper.LocalizeCoinsIconFirst(amount, showSilver: true),
        (2, var amount) => ResourceLocaHelper.LocalizeStoneSmall(amount),
        (3, var amount) => ResourceLocaHelper.LocalizeWoodSmall(amount),
        (4, var amount) => ResourceLocaHelper.LocalizeSouls(amount, showZero: true),
        (5, var amount) => ResourceLocaHelper.LocalizeArcaneIconFirst(amount, showZero: true),
        (6, var amount) => ResourceLocaHelper.LocalizeHourglassIconFirst(amount),
        _ => ""
    };

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        if (ContentManager.GetContent<TavernSubScreenSprites>() is { } pictures) _table.Paint(pictures);
        _table.Lay(First.Length > 0
            ? First
            : [.. Enumerable.Range(0, DiceDataUtils.Dice).Select(_ => (long)GameLoop.Current.Chance.Next(DiceDataUtils.Sides) + 1)]);
        ShowEvents();
        ReadPrize();
        Refresh();
        new PlayGreetingVoiceAction("shellgamer/greeting", "gamble").Execute();
    }

    public override void OnRefocusScreen() => ShowEvents();

    public override void Frame()
    {
        base.Frame();
        long now = (long)GameModel.Server.EstimatedServerTime;
        if (now == _shownSecond) return;
        _shownSecond = now;
        if (_shownEvents != Tavern.SpecialSub) ShowEvents();
        bool isFree = IsFreeRollAvailable, counts = !isFree && !IsBetween && Tavern.DiceRollToday > 0;
        if (_nextFree.Node.ActiveSelf && isFree) ShowButtons();
        _nextFree.Shown = counts;
        if (counts)
            _nextFree.Text = LocaProvider.Localize("dice_next_free", TimeLocaHelper.LocalizeDuration(GameModel.RerollTimes.FreeDiceRoll - now));
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed && _table.IsPlaying) _table.Skip();
    }

    protected override void OnAskingChanged()
    {
        if (IsAsking || _table.IsPlaying) ShowButtons();
        else Refresh();
    }

    private void OnDiceClicked()
    {
        if (IsAsking || _table.IsPlaying) return;
        long[] kept = IsBetween ? _table.Kept : [];
        var roll = IsBetween
            ? new RollDiceRequest(DiceDataUtils.ToSecondDiceRollRequestData(First, kept))
            : new RollDiceRequest(isPaid: !IsFreeRollAvailable);
        if (!IsBetween)
        {
            Tavern.ResetDiceState();
            _table.Clear();
        }
        Ask(roll, response => OnRolled(response, kept), holdBack: [.. Winnings, Achievement]);
    }

    /// <summary>When nothing was thrown, all is as it was and can be tried again.</summary>
    private void OnRolled(Response response, long[] kept)
    {
        if (response.Success && IsOver) _table.Throw(DiceDataUtils.ToDiceDataWithoutKept(Second, kept), OnAnimationFinished);
        else if (response.Success && First.Length > 0)
        {
            _table.Clear();
            _table.Throw(First, OnAnimationFinished);
        }
        else ReleaseMessages();
    }

    private void OnAnimationFinished()
    {
        ReadPrize();
        if (HasWon)
        {
            new PlayVoiceAction("shellgamer/dicewin", "dicewin").Execute();
            SoundPlayer.LoadAndPlay(SoundPaths.Crystals, SoundType.Effect, 0.3f);
        }
        else
        {
            ReleaseMessages(Winnings);
            if (IsOver) new PlayVoiceAction("shellgamer/loss", "loss").Execute();
        }
        Refresh();
    }

    /// <summary>After the first throw the world has to hear of it; after the second the reward is the player's already.</summary>
    private void OnClaimRewardClicked()
    {
        if (IsAsking) return;
        if (IsBetween) Ask(new RollDiceRequest(First) { ResponseAction = OnClaimed });
        else TakeReward();
    }

    /// <summary>The game is over also when the dialog has been closed meanwhile.</summary>
    private void OnClaimed(Response response)
    {
        if (response.Success) TakeReward();
    }

    private void TakeReward()
    {
        ReleaseMessages(Winnings);
        if (Visible && HasWon)
        {
            var place = _prizes[_prize.Side - 1];
            if (_prize.Side == 1 && Tavern.IsEpicGambleEvent && GameModel.Players.Own.OwnInventory.Backpack.FirstOrDefault() is { } item)
                ItemSprites.LoadItem(sprite => FloatingTextManager.Create(place, sprite), item.Identifier);
            else FloatingTextManager.Create(place, RewardText);
            Flight.Reward(place.Sign, place, pieces: 6);
            SoundPlayer.LoadAndPlay(SoundPaths.Sale, SoundType.Effect);
        }
        Tavern.ResetDiceState();
        _prize = default;
        if (!Visible) return;
        Refresh();
        Run(CelebrateLater());
    }

    private IEnumerator<Wait> CelebrateLater()
    {
        yield return Wait.Seconds(1);
        ReleaseMessages(Achievement);
    }

    private static void PlayCups() => new OpenShellGameCommand(forceShellGamer: true).Execute();

    private void ReadPrize() => _prize = DiceDataUtils.Read(IsOver ? Second : First);
}
