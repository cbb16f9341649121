using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Runs the command of a key when it is let go, at most one a frame.</summary>
public sealed class KeyInputHandler : SingletonBehaviour<KeyInputHandler>, IFrameStep
{
    private readonly OrderedDictionary<Key, ACommand> _generalBindings = [], _screenBindings = [];

    /// <summary>The shortcuts of the whole game, in the order in which they count. They come before those of the screen.</summary>
    public IReadOnlyDictionary<Key, ACommand> GeneralBindings => _generalBindings;
    public IReadOnlyDictionary<Key, ACommand> ScreenBindings => _screenBindings;

    private static InputState Input => GameLoop.Current.Input;

    /// <summary>Fills the general bindings.</summary>
    public static Action<KeyInputHandler> BindShortcuts { get; set; } = _ => { };

    public void BindGeneralKeys(Key key, ACommand command) => _generalBindings[key] = command;
    public void BindScreenKey(Key key, ACommand command) => _screenBindings[key] = command;
    public void ClearGeneralKeys() => _generalBindings.Clear();
    public void ClearScreenKeys() => _screenBindings.Clear();

    public void Frame()
    {
        if (ToggleFullScreen()) return;
        if (ScreenManager.Instance is not { } screens) return;
        var model = GameModelManager.CurrentGameModel;
        if (model.Server.IsConnected && model.Players.Own.ID != 0 && InputHandler.ListenToKeys(screens.CurrentDialog ?? screens.CurrentScreen))
        {
            if (!Run(_generalBindings) && !GameLoop.Current.Focus.IsOnControl) Run(_screenBindings);
        }
        // A video blocks all keys but the one that ends it. Whatever else blocks them reads Escape itself.
        else if (!InputHandler.BlockKeyInputs || screens.CurrentScreenType == ScreenType.VideoPlayer) HandleEsc();
    }

    /// <summary>The way back stays open while a text is written, and without a player.</summary>
    public static void HandleEsc()
    {
        if (!Input.WentUp(Key.Escape)) return;
        // On a phone it puts the keyboard away first, and what has been written stays.
        if (DeviceInfo.HasSoftwareKeyboard && VantorInputField.ActiveInputField != null) GameLoop.Current.Focus.Select(null);
        else new CloseCurrentScreenAction().Execute();
    }

    public static bool ToggleFullScreen()
    {
        if (!DeviceInfo.IsStandalone || !Input.WentDown(Key.Return) || !InputHandler.IsAltHeld) return false;
        Input.Take(Key.Return);
        FullScreenToggler.Toggle();
        return true;
    }

    private static bool Run(OrderedDictionary<Key, ACommand> bindings)
    {
        for (int i = 0; i < bindings.Count; i++)
        {
            var (key, command) = bindings.GetAt(i);
            if (!Input.WentUp(key)) continue;
            command.Execute();
            return true;
        }
        return false;
    }
}
