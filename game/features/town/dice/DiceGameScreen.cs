/*
 * Leads a game of dice from the click through the server's answer and the playback to the reward.
 * The two rolls in Tavern tell the phase: none, first only, or both. A click sends a request,
 * OnRollResponse starts the playback, and OnAnimationFinished reads the reward and refreshes the
 * view. Claiming ends in GetReward, which hands the reward out and resets the table. Messages that
 * would give away the outcome are held back on the way and have to be released on each path, also
 * after a failure.
 */
using System.Numerics;
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Five dice, thrown twice at most. Three of a kind win, and what they show decides what.</summary>
public sealed partial class DiceGameScreen : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// What the view has been told of the reward, not what the model holds. It is read again only
    /// by UpdateRewardvalues, so during a playback it still describes the state before the throw.
    /// </summary>
    private int _rewardType = DiceRewards.None, _rewardFactor;
    /// <summary>
    /// The last whole second of server time for which the countdown and the events were checked.
    /// </summary>
    private long _shownSecond;
    /// <summary>
    /// The array whose dice were last put on the table. It is compared by reference, so a new array
    /// with the same numbers counts as another roll.
    /// </summary>
    private long[] _shownRoll = [];

    public override ScreenType Type => ScreenType.DiceGame;

    public bool AreDiceInteractable => IsBetween && IsIdle || Keys.IsHeld(Key.F4);

    protected override NavigationSection NavigationSection => NavigationSection.Tavern;

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites)), ContentIdentifierHelper.GetIdentifier(typeof(GamblingSprites))];

    private static TavernSubScreenSprites? TavernSubScreenSprites => ContentManager.GetContent<TavernSubScreenSprites>();

    private Tavern Tavern => GameModel.Tavern;
    private long[] FirstRoll => Tavern.DiceStatusFirstRoll;
    private long[] SecondRoll => Tavern.DiceStatusSecondRoll;
    private bool IsBetween => FirstRoll.Length > 0 && SecondRoll.Length == 0;
    private bool IsOver => SecondRoll.Length > 0;
    private bool IsIdle => !IsAsking && !_diceGame.IsPlaying;
    /// <summary>
    /// Follows _rewardType and not the rolls, so it changes only when UpdateRewardvalues has run.
    /// </summary>
    private bool HasWon => _rewardType != DiceRewards.None;
    private bool HasGamesLeft => Tavern.DiceRollToday > 0;
    /// <summary>
    /// Goes by the amount as well as by the event. A gold reward of 3 counts as epic even when the
    /// event is over, and one of 4 counts as coins even while it runs.
    /// </summary>
    private bool IsEpicReward => DiceRewards.IsEpic(_rewardType, RewardEvents);
    /// <summary>
    /// Gold that was won before an epic day stays gold, and an epic prize that is taken after it stays epic. Their amounts are small.
    /// </summary>
    private SpecialSubEvent RewardEvents => Tavern.DiceRewardAmount switch
    {
        > DiceRewards.MostEpic => Tavern.SpecialSub & ~SpecialSubEvent.EpicGamble,
        > 0 => Tavern.SpecialSub | SpecialSubEvent.EpicGamble,
        _ => Tavern.SpecialSub,
    };
    private bool IsFreeRollAvailable => GameModel.Server.EstimatedServerTime > GameModel.RerollTimes.FreeDiceRoll;

    protected override void RegisterEvents()
    {
        _diceGame.OnFinish = OnAnimationFinished;
        Listen(Tavern, FollowTable);
    }

    protected override void UnregisterEvents() => _diceGame.OnFinish = null;

    public override void OnOpenScreen()
    {
        _shuffleCupImage.Sprite = TavernSubScreenSprites?.Cup;
        if (ContentManager.GetContent<GamblingSprites>() is { } pictures) _diceGame.Paint(pictures);
        UpdateSpecialEvent();
        ShowTable();
        // Makes the next frame refresh the countdown at once instead of waiting for a new second.
        _shownSecond = 0;
        new PlayGreetingVoiceAction("shellgamer/greeting", "gamble").Execute();
    }

    public override void OnRefocusScreen() => UpdateSpecialEvent();

    public override void Frame()
    {
        base.Frame();
        Animate();
        long now = (long)GameModel.Server.EstimatedServerTime;
        // The rest needs to run once a second at most; the animation above runs every frame.
        if (now == _shownSecond) return;
        _shownSecond = now;
        // Notices an event that begins or ends while the screen is open.
        if (_diceGame.DisplayedSubEvents != Tavern.SpecialSub) UpdateSpecialEvent();
        UpdateFreeThrow(now);
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) _diceGame.SkipPlayback();
        if (!Keys.WentUp(Key.F4) || GameModel.Server is { IsTest: false, IsDev: false }) return;
        // Developers can watch a throw without playing for it.
        Tavern.ResetDiceState();
        _diceGame.SimulateDiceRoll(DiceDataUtils.GetRandomRiceData(), null, skipPlayback: false);
        UpdateButtons();
    }

    /// <summary>While the dice roll, nothing may be said of what they will show.</summary>
    protected override void OnAskingChanged()
    {
        // While a request or a playback runs, only the buttons are refreshed, and IsIdle makes
        // them inactive.
        if (IsIdle) UpdateState();
        else UpdateButtons();
    }

    /// <summary>After a lost answer, only the next login tells which dice lie there. At midnight there are new games and other prizes.</summary>
    private void FollowTable()
    {
        // A running request or playback refreshes the view itself when it ends. Doing it here
        // would show the result too early.
        if (!IsIdle) return;
        if (FirstRoll != _shownRoll) ShowFirstThrowResults();
        UpdateRewardvalues();
        UpdateState();
    }

    /// <summary>
    /// Unlike FollowTable it lays the dice unconditionally, as an opened screen has to show them in
    /// any case. The reward is read before the state that depends on it.
    /// </summary>
    private void ShowTable()
    {
        ShowFirstThrowResults();
        UpdateRewardvalues();
        UpdateState();
    }

    private void ShowFirstThrowResults()
    {
        _shownRoll = FirstRoll;
        // Without a first roll random dice lie there as decoration. The playback is skipped,
        // because nothing is being thrown.
        _diceGame.SimulateDiceRoll(
            FirstRoll.Length > 0 ? DiceDataUtils.ToLocalDiceData(FirstRoll) : DiceDataUtils.GetRandomRiceData(), null, skipPlayback: true);
    }

    private void OnDiceClicked()
    {
        if (!IsIdle || HasToLookFirst()) return;
        if (IsBetween)
        {
            // Taken before the request, so that the answer is played with the dice that were kept
            // at the click.
            int[] kept = _diceGame.GetKeptResults();
            Ask(new RollDiceRequest(DiceDataUtils.ToSecondDiceRollRequestData(FirstRoll, kept)), response => OnRollResponse(response, kept),
                holdBack: PostponedResponses.Outcome);
            return;
        }
        // A new game starts from an empty table; the finished one would otherwise still count as
        // over.
        Tavern.ResetDiceState();
        _diceGame.HideDice();
        Ask(new RollDiceRequest(isPaid: !IsFreeRollAvailable), response => OnRollResponse(response, []), holdBack: PostponedResponses.Outcome);
    }

    /// <summary>The same click would mean another throw, if the world has thrown already.</summary>
    private bool HasToLookFirst()
    {
        if (!GameModel.Server.HasMissedReply) return false;
        // The click itself is dropped. Once the poll is answered the table shows the state the
        // server knows, and the player can decide again.
        Ask(new PollAction(), _ => FollowTable());
        return true;
    }

    /// <summary>The model knows which throw it was. When there was none, all is as before and can be tried again.</summary>
    private void OnRollResponse(Response response, int[] kept)
    {
        if (!response.Success || FirstRoll.Length == 0)
        {
            ReleaseMessages();
            FollowTable();
            return;
        }
        // Marks the roll as shown before it is played, so that a later FollowTable does not lay
        // the same dice again.
        _shownRoll = FirstRoll;
        // The answer to a second throw leaves a second roll in the model. Then only the dice that
        // were not kept are played, and the kept ones are handed over beside them.
        if (IsOver) _diceGame.SimulateDiceRoll(DiceDataUtils.ToLocalDiceDataWithoutKept(SecondRoll, kept), kept, skipPlayback: false);
        else _diceGame.SimulateDiceRoll(DiceDataUtils.ToLocalDiceData(FirstRoll), null, skipPlayback: false);
    }

    /// <summary>
    /// Only now may the reward be read and shown. After a win the held messages wait until
    /// GetReward hands it out; without one the numbers are released here. The loss is spoken only
    /// after the second throw, since after the first the player can still go on.
    /// </summary>
    private void OnAnimationFinished()
    {
        UpdateRewardvalues();
        if (HasWon)
        {
            new PlayVoiceAction("shellgamer/dicewin", "dicewin").Execute();
            SoundPlayer.LoadAndPlay(SoundPaths.Crystals, SoundType.Effect, 0.3f);
        }
        else
        {
            ReleaseMessages(PostponedResponses.Numbers);
            if (IsOver) new PlayVoiceAction("shellgamer/loss", "loss").Execute();
        }
        UpdateState();
    }

    private void OnClickAreaClicked(Vector2 point)
    {
        _diceGame.OnClick(point, allowDiceInteraction: IsBetween && !IsAsking);
        // The dice button names how many dice will be thrown, which a click on a die may have
        // changed.
        UpdateButtons();
    }

    private static void OnClickAreaHoverChanged(bool diceHovered)
    {
        if (diceHovered) CursorManager.SetHand();
        else CursorManager.SetDefault();
    }

    /// <summary>After the first throw the server has to hear of it; after the second the reward is the player's already.</summary>
    private void OnClaimRewardClicked()
    {
        if (!IsIdle) return;
        if (IsBetween && HasToLookFirst()) return;
        // The first roll is sent back unchanged. A 0 would stand for a die to be thrown again, so
        // [3, 3, 3, 1, 5] keeps all five and ends the game.
        if (IsBetween) Ask(new RollDiceRequest(FirstRoll) { ResponseAction = OnClaimResponse });
        else GetReward();
    }

    /// <summary>The game is over also when the dialog has been closed meanwhile.</summary>
    private void OnClaimResponse(Response response)
    {
        if (response.Success) GetReward();
    }

    /// <summary>
    /// The order matters. HandOutReward takes the amount from Tavern and so comes before the reset,
    /// and _shownRoll follows the reset so that FollowTable sees no new roll. With the screen
    /// closed the messages are released and the table is reset, but nothing is drawn.
    /// </summary>
    private void GetReward()
    {
        ReleaseMessages(PostponedResponses.Numbers);
        if (Visible && HasWon) HandOutReward();
        Tavern.ResetDiceState();
        _shownRoll = FirstRoll;
        if (!Visible) return;
        UpdateRewardvalues();
        UpdateState();
        Run(ReleaseAchievementsLater());
    }

    private void HandOutReward()
    {
        // Coins and goods float up as text, an epic prize as the picture of the first item in the
        // backpack. With an empty backpack nothing floats.
        if (!IsEpicReward) FloatingTextManager.Create(_rewardFx, GetRewardText());
        else if (GameModel.Players.Own.OwnInventory.Backpack.FirstOrDefault() is { } item)
            ItemSprites.LoadItem(sprite => FloatingTextManager.Create(_rewardFx, sprite), item.Identifier);
        // Four of a kind sends 8 pieces flying, an epic prize a single one.
        Flight.Reward(DiceRewards.SignOf(_rewardType, RewardEvents), _rewardImage, pieces: IsEpicReward ? 1 : 2 * _rewardFactor);
        SoundPlayer.LoadAndPlay(SoundPaths.Sale, SoundType.Effect);
    }

    /// <summary>
    /// Gives the flying reward a second before achievements appear.
    /// </summary>
    private IEnumerator<Wait> ReleaseAchievementsLater()
    {
        yield return Wait.Seconds(1);
        ReleaseMessages("achievement");
    }

    private static void OnGotoShellGamerClicked() => new OpenShellGameCommand(forceShellGamer: true).Execute();
}
