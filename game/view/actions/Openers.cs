/*
 * Turns calls to ScreenManager into actions, so that opening a screen, dialog, pane or popup can
 * be prepared in one place and run in another. The properties are handed over when the action is
 * built, while the current screen is looked up when it runs. More specific commands derive from
 * these classes and supply the screen type and its properties.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <param name="userTriggered">Hides the chat.</param>
public class OpenScreenAction<T>(ScreenType screen, T properties, bool userTriggered = true, ScreenPosition position = ScreenPosition.Default)
    : AUIAction where T : IScreenProperties
{
    protected override void DoExecute() => ScreenManager.OpenScreen(screen, properties, userTriggered, position);
}

public class OpenDialogAction<T>(
    ScreenType screenType, T properties, PopupType popupType = PopupType.UserTriggered, bool hideChat = true, bool stopVoice = true)
    : AUIAction where T : IScreenProperties
{
    /// <summary>
    /// The dialog may be queued instead of opened, so code after Execute cannot count on its being
    /// on the screen.
    /// </summary>
    protected override void DoExecute() => ScreenManager.OpenOrQueueDialog(screenType, properties, popupType, hideChat, stopVoice);
}

/// <summary>A message or a question.</summary>
public class OpenDialogAction(
    DialogScreenProperties properties, PopupType popupType = PopupType.UserTriggered, bool hideChat = true, bool stopVoice = true)
    : OpenDialogAction<DialogScreenProperties>(ScreenType.Dialog, properties, popupType, hideChat, stopVoice)
{
    public OpenDialogAction(string titleTextID, string contentTextID, PopupType popupType = PopupType.UserTriggered)
        : this(new DialogScreenProperties { TitelTextID = titleTextID, ContentTextID = contentTextID }, popupType) { }
}

/// <summary>A pane of the current screen.</summary>
public class OpenSubscreenAction<T>(ScreenType screen, T properties, ScreenPosition position) : AUIAction where T : IScreenProperties
{
    /// <summary>The pane, which may still be loading.</summary>
    public AScreen<T>? OpenScreen() => ExecuteWithSubcreenAsParent(ScreenManager.CurrentScreen);

    /// <summary>
    /// Without a parent nothing opens and the result is null; OpenScreen passes that on when there
    /// is no current screen.
    /// </summary>
    public AScreen<T>? ExecuteWithSubcreenAsParent(AScreen? parent) => parent?.OpenSubscreen(screen, properties, position);

    /// <summary>
    /// Drops the pane; a caller who wants to work with it calls OpenScreen instead.
    /// </summary>
    protected override void DoExecute() => OpenScreen();
}

/// <summary>Something that lies on the current screen.</summary>
public class OpenSubscreenPopupAction<T>(ScreenType screen, T properties, ScreenPosition position) : AUIAction where T : IScreenProperties
{
    public AScreen<T>? OpenScreen() => ScreenManager.CurrentScreen?.OpenPopup(screen, properties, position);

    protected override void DoExecute() => OpenScreen();
}

public sealed class CloseSubscreenAction(ScreenType screen) : AUIAction
{
    /// <summary>
    /// The type alone says what to close, so the caller needs no reference to the pane.
    /// </summary>
    protected override void DoExecute() => AScreen.CloseSubscreen(screen);
}
