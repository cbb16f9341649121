using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Where a click, a key or a link leads: it looks at the model, asks the server if it must, and opens a screen or says why not.</summary>
public abstract class AUIAction : ACommand<GameModel>
{
    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>A logout aborts requests and closes screens; what would follow those must not open anything.</summary>
    public override bool CanExecute => base.CanExecute && !GameModel.Server.IsLoggingOut;

    protected static ScreenManager ScreenManager => ScreenManager.Instance!;

    /// <summary>This action as the follow-up of a request: it does nothing when the player has chosen another screen by then.</summary>
    public AUIAction UnlessLate()
    {
        var choice = ScreenManager.Choices.Latest;
        return new ExecuteActionAction(() =>
        {
            if (choice.Stands) Execute();
        });
    }

    /// <summary>Asks the server for what a screen needs. The answer is dropped when the player has chosen something else by then.</summary>
    protected static void Fetch(ARequest request, Action<Response> open, ScreenPosition side = ScreenPosition.Default)
    {
        // The answer to the first of two clicks counts for both: a neighbour is found, or a door unlocked, only once.
        string question = request.ToString();
        var asked = ARequest.Requests.FirstOrDefault(other => other.ToString() == question) ?? request;
        asked.ResponseAction += WhileChosen(request, open, side);
        if (asked == request) request.Execute();
    }

    /// <summary>The same for a look-up of the model: the callback does its work only while this subject is the last one chosen.</summary>
    protected static Action<T> WhileChosen<T>(object subject, Action<T> open, ScreenPosition side = ScreenPosition.Default)
    {
        var choice = ScreenManager.Choices.Choose(subject, side);
        return found =>
        {
            if (choice.Stands) open(found);
        };
    }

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

/// <summary>An action that is made with what it works on.</summary>
public abstract class AUIAction<T>(T properties) : AUIAction
{
    protected T Properties => properties;
}

/// <summary>Lets a plain callback stand where a command is wanted.</summary>
public sealed class ExecuteActionAction(Action? action) : AUIAction
{
    protected override void DoExecute() => action?.Invoke();
}
