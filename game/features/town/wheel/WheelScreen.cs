using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A wheel with ten prizes, and a man who suffers from each of them.</summary>
public sealed partial class WheelScreen : AHZScreen<NullScreenProperties>
{
    // They tell the prize, and so wait until the wheel has stopped.
    private static readonly string[] HeldBack = ["ownplayersave", "achievement", "resources"];

    private FortuneGuyMood _mood;
    private long[] _result = [];

    public override ScreenType Type => ScreenType.Wheel;
    protected override NavigationSection NavigationSection => NavigationSection.Wheel;
    protected override string AmbientSound => "wheel";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(WheelSprites)), Place];

    private static ContentIdentifier Place => ContentIdentifierHelper.GetIdentifier(BackgroundType.Wheel, 0);
    private Wheel Wheel => GameModel.Wheel;
    /// <summary>From the click until the wheel stands.</summary>
    private bool IsSpinning => IsHoldingBack;
    private WheelType Kind => GameModel.Players.Own.WheelType;

    protected override void RegisterEvents()
    {
        Wheel.Register(ShowTurns);
        GameModel.Ressources.Register(ShowTurns);
    }

    protected override void UnregisterEvents()
    {
        Wheel.Unregister(ShowTurns);
        GameModel.Ressources.Unregister(ShowTurns);
    }

    public override void OnOpenScreen()
    {
        _spinner.IsAnimated = !GameModel.Settings.SkipWheelAnimation;
        _spinner.Stopped = Finish;
        PaintTent();
        ShowMood(FortuneGuyMood.Normal);
        ShowTurns();
        PanelManager.Instance?.TVPanel?.OpenPanel();
        if (!GameModel.Tutorial.HasTutorial(TutorialCategory.Wheel)) Greet();
    }

    public override void OnRefocusScreen() => ShowTurns();
    public override void OnCloseScreen() => PanelManager.Instance?.TVPanel?.ClosePanel();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!new ShowTutorialAction(TutorialCategory.Wheel).TryExecute()
            && GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.WheelOfFortune) is { } wheel)
            new OpenFeatureUnlockedCommand(wheel.Type, wheel.ID).Execute();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed && _spin.IsInteractable) OnSpinClicked();
    }

    protected override void OnAskingChanged() => ShowTurns();

    private void OnSpinClicked()
    {
        if (!IsSpinning) Spin();
        else if (_result is [var field, ..])
        {
            _spinner.SetWheelTo((int)field);
            Finish();
        }
    }

    private void Spin()
    {
        if (GameModel.Players.Own.OwnInventory.InventoryFull)
        {
            new OpenDialogAction("error_need_a_free_slot_title", "error_need_a_free_slot_text").Execute();
            return;
        }
        _result = [];
        ShowMood(FortuneGuyMood.Waiting);
        var payment = Wheel.HasFreeTurn ? WheelTurnType.FreeTurn : GameModel.Ressources.HasEnoughLuckyCoins ? WheelTurnType.LuckyCoins
            : WheelTurnType.UseMushroom;
        Ask(new WheelOfFortuneRequest(payment), OnWheelResponse, HeldBack);
    }

    private void OnWheelResponse(Response response)
    {
        if (!response.Success || response.Messages.GetValueOrDefault("wheelresult") is not LongArrayDataType { Value: { Length: > 0 } result })
        {
            ReleaseMessages();
            if (response.ErrorMessage == "no more turns today") Wheel.LuckyTurnsToday = Wheel.MaxTurns;
            ShowMood(FortuneGuyMood.Normal);
            return;
        }
        _result = result;
        if (_spinner.IsAnimated) _spinner.SpinTowards((int)_result[0]);
        else
        {
            _spinner.SetWheelTo((int)_result[0]);
            Finish();
        }
    }

    /// <summary>The wheel stands, and what it has brought arrives.</summary>
    private void Finish()
    {
        if (!IsSpinning || _result.Length == 0) return;
        ReleaseMessages();
        string prize = WheelPrizes.NameOf((int)_result[0], Kind);
        ShowMood(WheelPrizes.MoodOf(prize));
        React();
        ShowPrize(prize, _result.ElementAtOrDefault(1));
        ShowTurns();
    }

    private void Greet()
    {
        if (Wheel.ReachedMaxTurns) new PlayVoiceAction("wheel/limit", "limit", "wheelLimit").Execute();
        else new PlayGreetingVoiceAction("wheel/greeting", "wheelguy").Execute();
    }

    private void React()
    {
        string mood = _mood switch { FortuneGuyMood.Happy => "mood_happy", FortuneGuyMood.SuperAngry => "mood_superangry", _ => "mood_angry" };
        new PlayVoiceAction("wheel/" + mood, mood).Execute();
    }

    private static void OpenCalendar() => new OpenCalendarAction().Execute();
}
