using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// How one kind of room looks and answers the player. The server decides every outcome; a room sends the choice and replays what the reply
/// has written into the model. The screen keeps one object of each kind and uses it again.
/// </summary>
public abstract partial class ADungeonRoom(DungeonRoomScreen screen)
{
    private DotInfo? _dungeonInfo;
    private bool _isOver;
    // Stands until the player chooses another place.
    private Core.UI.Screens.Choice _stay;

    public DungeonStep Type { get; set; }
    /// <summary>Like the next two, it makes a death wait until the replay has shown how it came about.</summary>
    public bool IsFighting { get; set; }
    public bool IsFleeing { get; set; }
    public bool WasOpened { get; set; }
    /// <summary>The hero is on the way out, and the next screen waits for that.</summary>
    public bool DoingPassThrough { get; set; }
    public bool DeathHandled { get; private set; }
    public virtual bool HasUpArrowInteraction => false;
    /// <summary>How dark the hall is, from 0 to 1.</summary>
    public virtual float Gloom => 0.25f;

    protected static bool IsLandscape => ScreenManager.IsLandscape;
    protected static DungeonUIPanel Hud => PanelManager.Instance!.DungeonUIPanel;

    protected DungeonRoomScreen Screen => screen;
    protected DotCamera Camera => screen.Camera;
    protected DungeonRoomZoomPoints ZoomPoints => screen.ZoomPoints;
    protected Image BackgroundImage => screen.BackgroundImage;
    protected DotInfo DungeonInfo => _dungeonInfo!;
    protected Dungeons Dungeons => screen.GameModel.Dungeons;
    protected bool LessAnimations => screen.GameModel.Settings.DotLessAnimations;
    protected bool IsDead => Dungeons.Status == DungeonStatus.Dead;
    protected DotSpecialRoomSprites? Sprites =>
        DotSpecialRoomSprites.Of(Dungeons) is { } id ? ContentManager.GetContent<DotSpecialRoomSprites>(id) : null;

    public virtual void GetContentIdentifier(List<ContentIdentifier> ids)
    {
        if (DotSpecialRoomSprites.Of(Dungeons) is { } id) ids.Add(id);
    }

    public abstract void SetBackground(DotRoomSprites roomSprites);
    public virtual void OnLeftClicked() => OnInteract();
    public virtual void OnRightClicked() => OnIgnore();
    public virtual void OnLeftArrow() => OnInteract();
    public virtual void OnRightArrow() => OnRightClicked();
    public virtual void OnUpArrow() { }
    public abstract void OnInteract();
    public virtual void OnIgnore() { }
    public abstract void LeaveRoom();

    /// <summary>The room has been dealt with earlier, and only its reward is left.</summary>
    public virtual void OnRewardChosen() => Loot();

    public void OnEnterRoom(DotInfo dungeonInfo)
    {
        (_dungeonInfo, _stay) = (dungeonInfo, ScreenManager.Instance!.Choices.Latest);
        DeathHandled = IsFighting = IsFleeing = DoingPassThrough = WasOpened = _isOver = false;
    }

    /// <summary>Leads on when the status says that the room is over, and tells whether it has taken over. A room ends only once.</summary>
    public bool EndRoom(DungeonStatus status)
    {
        if (_isOver) return true;
        switch (status)
        {
            case DungeonStatus.DungeonCompleted when !IsFighting:
                GoOn(openedFromInteraction: false);
                return true;
            case DungeonStatus.Dead when !(IsFighting || IsFleeing || WasOpened):
                DeathHandled = _isOver = true;
                screen.DisallowInteraction();
                Hud.SetPlayerDeath(Dungeons);
                DotTools.OpenDeathDialog();
                return true;
            case DungeonStatus.Decision:
                if (!DoingPassThrough) GoOn(openedFromInteraction: true);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Opens the screen that the run has come to.</summary>
    public void GoOn(bool openedFromInteraction)
    {
        if (_isOver) return;
        _isOver = true;
        var next = new EnterDungeonAction(isRespawn: false, openedFromInteraction);
        if (_stay.Stands || !screen.Visible) next.Execute();
        else screen.Run(GoOnUnlessLeft(next));
    }

    /// <summary>After a request that was refused or lost: nothing is replayed, and the player chooses again.</summary>
    /// <param name="inDialog">In the panel of the room.</param>
    public void OnError(bool inDialog = false)
    {
        IsFighting = IsFleeing = DoingPassThrough = false;
        screen.OfferChoicesAgain(inDialog);
    }

    /// <inheritdoc cref="DungeonRoomScreen.SendRequest"/>
    protected void SendInteraction(DungeonInteractionType interaction, Action onSuccess, bool holdBack = false) =>
        screen.SendRequest(new DungeonInteractRequest(interaction), onSuccess, holdBack: holdBack);

    protected Wait Await(IEnumerator<Wait> steps) => screen.Await(steps);

    /// <summary>The player has chosen another place, and the answer that leads him there may still be on its way.</summary>
    private static IEnumerator<Wait> GoOnUnlessLeft(EnterDungeonAction next)
    {
        yield return Wait.Until(() => ARequest.RequestCount == 0 && !ScreenManager.Instance!.IsLoading);
        next.Execute();
    }

    /// <summary>Tells how long a recording of the narrator is; nothing where it is missing or empty.</summary>
    protected void LoadVoice(string set, string file, Action<float?> then)
    {
        string path = $"{PlayVoiceAction.GetSetPath(set)}/{file}";
        (bool IsDone, SoundClip? Clip) load = default;
        AssetBundleManager.LoadAsset<SoundClip>(path, clip => load = (true, clip), screen, () => load = (true, null));
        screen.Run(WhenLoaded());

        IEnumerator<Wait> WhenLoaded()
        {
            yield return Wait.Until(() => load.IsDone);
            then(load.Clip is { Seconds: > 0 } clip ? (float)clip.Seconds : null);
        }
    }
}
