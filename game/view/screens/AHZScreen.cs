using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What all screens of the game share: the model, their place in the menu, their ambient sound and the keys.</summary>
public abstract partial class AHZScreen<T> : AScreen<T>, IFrameStep where T : IScreenProperties
{
    // The key that opened a screen must not press something on it as well.
    private const int ChecksWithoutKeys = 3;

    /// <summary>The sound of the place begins when the screen has opened. A pane without one leaves that of its screen.</summary>
    public bool AutoStartAmbientSound { get => field && !(IsSubscreen && AmbientSound == null); set; } = true;

    public GameModel GameModel => (GameModel)Model!;

    /// <summary>Its button is highlighted while the screen is shown.</summary>
    protected virtual NavigationSection NavigationSection => NavigationSection.None;
    /// <summary>A short name like "tavern"; without one it is quiet.</summary>
    protected virtual string? AmbientSound => null;
    protected virtual float AmbientVolumeFactor => 1;
    /// <summary>Explains the place to whoever comes for the first time, after what is being celebrated.</summary>
    protected virtual TutorialCategory Tip => TutorialCategory.None;

    /// <summary>For <see cref="HandleKeyInput"/>.</summary>
    protected static InputState Keys => GameLoop.Current.Input;
    /// <summary>For <see cref="HandleKeyInput"/>: Return was let go, without Alt.</summary>
    protected static bool IsConfirmed => Keys.WentUp(Key.Return) && !InputHandler.IsAltHeld;
    /// <summary>The same for a button that may cost mushrooms or hourglasses. A second quick press was meant for what was there before.</summary>
    protected static bool IsConfirmedFor(WordButton button) => IsConfirmed && button.TakesKey();

    /// <summary>The part of the stage that an upright window shows.</summary>
    protected virtual StagePage UprightPage => StagePage.Middle;
    public sealed override float PortraitShift => StagePage.Middle - UprightPage;

    /// <summary>In a long upright window the game's name hangs in the upper right corner, unless something is to be seen there.</summary>
    protected virtual bool HasRoomForLogo => true;

    protected override void LayOutUpright(Node stage)
    {
        Upright.BringIn(stage.Get<Ground>() == null ? stage : Node, UprightPage);
        if (stage.GetBelow<Backdrop>(hidden: true) == null && stage.GetBelow<Veil>(hidden: true) == null) Node.AddChild(Upright.Room()).ToBack();
    }

    /// <summary>What the screen has to say at the foot of an upright window.</summary>
    protected virtual void SetBottomContent(FramePanel framePanel) { }

    /// <summary>
    /// Runs in every frame in which the keys are this screen's: not under a dialog, nor while a field or a control has them. Where the screen
    /// <see cref="AScreen.KeepsArrows"/>, a control has only those that it uses.
    /// </summary>
    protected virtual void HandleKeyInput() { }

    public virtual void Frame() => HandleInput();

    protected void HandleInput()
    {
        if (InputHandler.ListenToKeys(this) && (KeepsArrows || !GameLoop.Current.Focus.IsOnControl)) HandleKeyInput();
    }

    /// <summary>Binds the shortcuts of the game, where it can be played. Screens add their own after it.</summary>
    public override void SetKeyMappings()
    {
        InputHandler.IgnoreKeysTimer = ChecksWithoutKeys;
        Keys.Take(Key.Return);
        if (KeyInputHandler.Instance is not { } keys) return;
        keys.ClearScreenKeys();
        if (!GameModel.Server.AllowsGameplay) keys.ClearGeneralKeys();
        else if (keys.GeneralBindings.Count == 0) KeyInputHandler.BindShortcuts(keys);
    }

    public override void OnAfterOpenedScreen()
    {
        if (!IsDialog && AutoStartAmbientSound) StartAmbientSound();
        if (Tip != TutorialCategory.None) AfterDialogs(() => new ShowTutorialAction(Tip).TryExecute());
    }

    /// <summary>
    /// For the tips and news that a screen opens by itself. A level gained in a fight is celebrated over the next screen,
    /// and the player may have come for a dialog of his own. They would close that unseen, so they wait, as long as the screen stays.
    /// Only a screen that is shown can wait: call it from <see cref="OnAfterOpenedScreen"/>, not while the screen opens.
    /// </summary>
    protected void AfterDialogs(Action open)
    {
        if (ScreenManager.CurrentDialog != null) Run(WaitForDialogs());
        else open();

        IEnumerator<Wait> WaitForDialogs()
        {
            // Until the world knows that a feature has been celebrated, it is news. Then it may lead elsewhere.
            yield return Wait.Until(() => ScreenManager.CurrentDialog == null && !ARequest.IsRequestInProgress(RequestNames.UnlockFeature));
            if (!IsBeingLeft) open();
        }
    }

    protected void StartAmbientSound()
    {
        // It is read once, since a place may choose its loop by chance.
        string? loop = AmbientSound;
        if (string.IsNullOrEmpty(loop)) SoundPlayer.StopAmbient();
        else SoundPlayer.LoadAndStartAmbient($"sounds/ambient/{loop}/{loop}", AmbientVolumeFactor);
    }

    public override void UpdateNavigation()
    {
        if (IsSubscreen) return;
        if (!IsDialog)
        {
            PanelManager.Instance?.ButtonPanel?.CurrentNavSection = NavigationSection;
            PanelManager.Instance?.FramePanel?.HasRoomForLogo = HasRoomForLogo;
        }
        if (ScreenManager.IsPortrait && (ScreenManager.CurrentDialog ?? this) == this) FillBottomBar();
    }

    private void FillBottomBar()
    {
        // The bar is the comparison's while that lies over the screen.
        if (PanelManager.Instance?.FramePanel is not { } frame || ItemCompareMenu.IsVisible) return;
        frame.ClearBottomButtons();
        SetBottomContent(frame);
        bool choosesPlayer = ScreenManager.CurrentScreenType == ScreenType.PlayerSelect || ScreenManager.CurrentDialogType == ScreenType.PlayerSelect;
        frame.NotAvailableTooltipEnabled = !choosesPlayer && GameModel.Server is { IsConnected: true, AllowsGameplay: false }
            && frame.BottomObjectCount > 0;
    }
}
