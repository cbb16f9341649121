/*
 * Restarts the game by way of a scene in between. RestartGameCommand notes whether the assets are
 * to go, logs out, resets screens and sounds and loads the restart scene. GameRestarter then
 * unloads the assets if that was asked, fills its mushroom and loads the first scene. The two
 * share the static UnloadAssets, which the command therefore sets before it changes the scene.
 */
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Begins the game anew, for settings that count only from the start.</summary>
/// <param name="unloadAssets">All pictures and sounds are fetched again.</param>
public sealed class RestartGameCommand(bool unloadAssets) : AUIAction
{
    public static bool UnloadAssets { get; private set; }

    protected override void DoExecute()
    {
        UnloadAssets = unloadAssets;
        new LogoutCommand("restartGame").Execute();
        ScreenManager.UnregisterScreenManager();
        SoundPlayer.Reset();
        DotPreloader.Reset();
        GameLoop.Current.Scenes.Load(GameScenes.Restart);
    }
}

/// <summary>Stands between the end of the game and its new beginning: a mushroom fills up.</summary>
public sealed class GameRestarter : Component
{
    private readonly Icon _shade = new(Sign.Mushroom, 240) { IsFaded = true };
    private readonly Icon _mushroom = new(Sign.Mushroom, 240) { Kind = ImageKind.Filled, FillDirection = FillDirection.FromBottom, FillAmount = 0 };

    public GameRestarter()
    {
        Node.Add(new Image { Color = SceneLoader.Dusk });
        this.Fill().With(_shade, _mushroom);
    }

    private static float RestartDelay => RestartGameCommand.UnloadAssets ? 2 : 0.5f;

    protected override void OnStarted()
    {
        Log.Info("Restarting game...");
        // All unloading is done before the mushroom begins to fill, so RestartDelay comes on top
        // of the time it takes.
        if (RestartGameCommand.UnloadAssets) Unload();
        Run(Return());
    }

    private IEnumerator<Wait> Return()
    {
        yield return this.Move(RestartDelay, Ease.Linear, passed => _mushroom.FillAmount = passed).End;
        Log.Info("Returning to start scene...");
        GameLoop.Current.Scenes.Load(GameScenes.First);
    }

    private static void Unload()
    {
        Log.Info("Unloading assets...");
        ItemSprites.Reset();
        ShotSprites.Reset();
        FightSprites.Reset();
        MonsterSprites.Reset();
        MonsterBackgroundSprites.Reset();
        SpecialPortraitSprites.Reset();
        WeaponSounds.Reset();
        // Null is what makes GameRoot.LoadAssets load the sounds and the voice counts again; it
        // keeps whatever is not null.
        VantorButton.ClickSound = ChatPanel.ChatSound = null;
        PlayVoiceAction.VoiceCounts = null;
        // Content and bundles go last, after the holders above have been reset.
        ContentManager.Clear();
        AssetBundleManager.ForceUnloadAllBundles();
        Log.Info("Assets unloaded.");
    }
}
