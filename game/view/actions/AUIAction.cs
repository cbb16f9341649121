using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Where a click, a key or a link leads: it looks at the model, asks the server if it must, and opens a screen or says why not.</summary>
public abstract class AUIAction : ACommand<GameModel>
{
    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected static ScreenManager ScreenManager => ScreenManager.Instance!;

    protected static bool IsOpen(ScreenType screen) => ScreenManager.IsOpen(screen);

    protected static void Open(ScreenType screen) => Open(screen, NullScreenProperties.Properties);

    /// <summary>One of the places of the game, on a screen of its own.</summary>
    protected static void Open<T>(ScreenType screen, T properties, ScreenPosition position = ScreenPosition.Default) where T : IScreenProperties =>
        new OpenScreenAction<T>(screen, properties, userTriggered: true, position).Execute();

    protected static void OpenDialog(ScreenType dialog) => OpenDialog(dialog, NullScreenProperties.Properties);

    protected static void OpenDialog<T>(ScreenType dialog, T properties) where T : IScreenProperties =>
        new OpenDialogAction<T>(dialog, properties).Execute();

    /// <summary>Details have a screen of their own when the game is upright, and a pane beside the current one when not.</summary>
    protected static void OpenPane<T>(ScreenType pane, T properties, ScreenPosition position = ScreenPosition.Right) where T : IScreenProperties
    {
        if (ScreenManager.IsPortrait) Open(pane, properties);
        else new OpenSubscreenAction<T>(pane, properties, position).Execute();
    }

    /// <summary>Says no in a few red words, without a dialog.</summary>
    protected static void Refuse(string textID, params string[] values) =>
        FloatingTextManager.CreateLocalized(FloatingTextManager.Center, textID, values)?.Text.Color = ColorProvider.FontColors.Red;

    protected static void Say(string titleTextID, string contentTextID, PopupType popupType = PopupType.UserTriggered) =>
        new OpenDialogAction(titleTextID, contentTextID, popupType).Execute();
}

/// <summary>Lets a plain callback stand where a command is wanted.</summary>
public sealed class ExecuteActionAction(Action? action) : AUIAction
{
    protected override void DoExecute() => action?.Invoke();
}
