using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three opponents to choose from.</summary>
public sealed partial class ArenaScreen : AHZScreen<NullScreenProperties>
{
    private const double MostWaitForOpponents = 3;

    private long _offersUntil;
    private Routine? _wayIn;

    public override ScreenType Type => ScreenType.Arena;
    public override ScreenTransition Transition =>
        ScreenManager.PreviousScreen?.Type == ScreenType.IdleGame ? ScreenTransition.Crossfade : ScreenTransition.None;
    protected override NavigationSection NavigationSection => NavigationSection.Arena;
    protected override string AmbientSound => "arena";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        Background, ContentManager.IdentifierHelper(typeof(AnimatedOverlaySprites)),
        .. BgOverlayProvider.HasBundledOverlay(Background) ? [BgOverlayProvider.GetOverlayIdentifier(Background)] : (ContentIdentifier[])[]
    ];

    /// <summary>The number of the card that the keyboard has chosen, from 1; 0 for none.</summary>
    public int FocussedPlayer
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < _opponents.Length; i++) _opponents[i].IsHighlighted = i + 1 == value;
        }
    }

    private ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(IsNight ? BackgroundType.ArenaNight : BackgroundType.ArenaDay, 0);
    private bool IsNight => GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night;

    /// <summary>Opens when all three are known. Whoever cannot be found leaves his card empty.</summary>
    protected override void DoLoadData()
    {
        AskForOpponents(_ => CheckPreloadData());
        CheckPreloadData();
        _wayIn?.Stop();
        _wayIn = ScreenManager.Run(Open());

        IEnumerator<Wait> Open()
        {
            yield return Wait.RealSeconds(MostWaitForOpponents);
            OnLoadedData();
        }
    }

    protected override void CheckPreloadData()
    {
        if (Array.TrueForAll(GameModel.Arena.Enemies, id => id == 0 || GameModel.Players.HasPlayer(id))) OnLoadedData();
    }

    protected override void RegisterEvents() => GameModel.RerollTimes.Register(FindNewOpponents);
    protected override void UnregisterEvents() => GameModel.RerollTimes.Unregister(FindNewOpponents);

    public override void OnOpenScreen()
    {
        _wayIn?.Stop();
        _offersUntil = GameModel.RerollTimes.ArenaEnemy;
        _place.Sprite = ContentManager.GetContent<Sprite>(Background);
        BgOverlayProvider.SetupOverlay(Background, _overlays);
        _festival.Show(GameModel.Tavern.IsXPEvent, IsNight);
        SetOpponents();
        ShowFightsOfToday();
        FocussedPlayer = 0;
        if (ContentManager.GetContent<AnimatedOverlaySprites>() is { } overlays) _coinAnimator.LoadAnimation(overlays.CoinFrameSprites, play: false);
        _coinAnimator.CurrentAnimationFrame = 0;
        _coin.Shown = Restrictions.HasIdleGame(GameModel);
        UpdateSkipText();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        new ShowTutorialAction(TutorialCategory.Arena).TryExecute();
    }

    public override void OnCloseScreen()
    {
        _place.Sprite = null;
        BgOverlayProvider.ClearOverlay(_overlays);
    }

    public override void Frame()
    {
        UpdateSkipText();
        TurnCoin();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Left)) FocussedPlayer = (FocussedPlayer + 1) % _opponents.Length + 1;
        if (Keys.WentUp(Key.Right)) FocussedPlayer = FocussedPlayer % _opponents.Length + 1;
        if (FocussedPlayer > 0 && IsConfirmed) _opponents[FocussedPlayer - 1].Fight();
    }

    private void SetOpponents()
    {
        foreach (var card in _opponents) card.SetOpponent(null, GameModel);
        AskForOpponents(player => Show(player));
        foreach (long id in GameModel.Arena.Enemies) Show(GameModel.Players.GetPlayer(id));
    }

    private void Show(Player? player)
    {
        int place = player == null ? -1 : Array.IndexOf(GameModel.Arena.Enemies, player.ID);
        if (place >= 0 && place < _opponents.Length) _opponents[place].SetOpponent(player, GameModel);
    }

    private void AskForOpponents(Action<Player?> onArrived)
    {
        foreach (long id in GameModel.Arena.Enemies)
        {
            if (id == 0) continue;
            GameModel.Players.ClearPlayerRequest(id);
            GameModel.Players.TryGetPlayer(id, onArrived, out _, dontShowErrors: true, invokeWithNullOnError: true, useUpToDatePlayerData: true);
        }
    }

    /// <summary>Other waiting times change as well, and are none of the arena's business.</summary>
    private void FindNewOpponents()
    {
        if (GameModel.RerollTimes.ArenaEnemy == _offersUntil) return;
        _offersUntil = GameModel.RerollTimes.ArenaEnemy;
        new PlayerArenaEnemyRequest
        {
            ResponseAction = response =>
            {
                if (!response.Success || !Visible) return;
                _offersUntil = GameModel.RerollTimes.ArenaEnemy;
                SetOpponents();
                UpdateSkipText();
            }
        }.Execute();
    }

    private void ShowFightsOfToday()
    {
        int done = GameModel.Arena.XPPvPFightsToday;
        _fightsText.Text = LocaProvider.Localize("arena_fights", done.ToNumberString(), Arena.MaxDailyPVPFightsXP.ToNumberString());
        _fightsText.Color = done >= Arena.MaxDailyPVPFightsXP ? Roles.OnWood[Role.Good] : Caption.Cream;
        for (int i = 0; i < _stars.Length; i++) _stars[i].IsFaded = i >= done;
    }

    private void UpdateSkipText()
    {
        bool isFree = GameModel.Arena.HasFreeTry;
        if (_wait.Node.ActiveSelf == isFree) _wait.Shown = !isFree;
        if (!isFree)
            _premiumText.Text = LocaProvider.Localize("arena_free_fight_in", TimeLocaHelper.LocalizeDuration((long)GameModel.Arena.SecondsLeft));
        foreach (var card in _opponents) card.IsFree = isFree;
    }

    /// <summary>The coin turns over while the arena and the game behind it change places.</summary>
    private void TurnCoin()
    {
        if (!_coin.Node.ActiveSelf || _coinAnimator.FrameCount == 0) return;
        int last = _coinAnimator.FrameCount - 1;
        var transition = ScreenManager.Transition;
        int frame = transition.Current != ScreenTransition.Crossfade ? 0 : (int)MathF.Round(transition.Progress * last);
        _coinAnimator.CurrentAnimationFrame = transition.Current == ScreenTransition.Crossfade && ScreenManager.IsOpen(Type) ? last - frame : frame;
    }

    private void OnCoinClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.FlipCoin, SoundType.Effect);
        new OpenArenaCommand().Execute();
    }
}
