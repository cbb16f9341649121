/*
 * Maps the screen types of accounts, hero creation and options to functions that make the screens.
 * Building the table makes no screen: a recipe runs when it is called, and each call returns a new
 * instance.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of logging in, making a hero and the options.</summary>
internal static class AccountScreens
{
    /// <summary>
    /// The entries are set by index, so a second one for the same type would silently replace the
    /// first.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.WrongPasswordDialog] = () => new WrongPasswordScreen(),
        [ScreenType.ForgotPasswordDialog] = () => new ForgotPasswordScreen(),
        [ScreenType.RemoveLoginDialog] = () => new RemoveLoginScreen(),
        [ScreenType.SaveAccount] = () => new SaveAccountScreen(),
        [ScreenType.ChangeAccount] = () => new ChangeAccountScreen(),
        [ScreenType.WorldSelectDialog] = () => new WorldSelectScreen(),
        [ScreenType.Login] = () => new LoginScreen(),
        [ScreenType.Options] = () => new OptionsScreen(),
        [ScreenType.RegisterSelectClassScreen] = () => new RegisterSelectClassScreen(),
        [ScreenType.RegisterSelectLookScreen] = () => new RegisterSelectLookScreen(),
        [ScreenType.AutoLogin] = () => new AutoLoginScreen(),
        [ScreenType.PlayerSelect] = () => new PlayerSelectScreen(),
    };
}
