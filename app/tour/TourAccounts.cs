/*
 * Supplies the stops about logging in and managing accounts, which TourStops.All splices into its
 * own list right after the two register screens. A stop pairs a screen type with a lambda, so
 * building the list opens nothing; the screen comes up when the lambda is run. Some ways go
 * through a game command, others name the screen or dialog themselves and hand it its properties,
 * the dialogs by way of the private helper.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.App.Tour;

/// <summary>The way to what concerns heroes as accounts: how they come, change and leave.</summary>
internal static class TourAccounts
{
    /// <summary>
    /// The account name shared by the stops for changing an account, a wrong password, a forgotten
    /// one and removing a login. It differs from TourHero.Name, so these dialogs do not speak of
    /// the tour's own hero.
    /// </summary>
    private const string Somebody = "Borin";

    /// <summary>
    /// Built once, on first access, and the same objects are returned afterwards. The order here
    /// carries over into TourStops.All. Where a way names its screen type itself, the type stands
    /// twice in the entry, once for the stop and once for what is opened, and both must be changed
    /// together.
    /// </summary>
    public static IEnumerable<TourStop> Stops { get; } =
    [
        new(ScreenType.Login, () =>
            new OpenScreenAction<LoginScreenProperties>(ScreenType.Login, new(LoginAsGuest: false, [])).Execute()) { IsBeforeHero = true },
        new(ScreenType.WorldSelectDialog, () => Open(ScreenType.WorldSelectDialog, NullScreenProperties.Properties)) { IsBeforeHero = true },
        new(ScreenType.Options, () => new OpenOptionsCommand(OptionScreenTab.Settings).Execute()),
        new(ScreenType.SaveAccount, () => new OpenSaveAccountCommand(PopupType.UserTriggered).Execute()),
        new(ScreenType.ChangeAccount, () => new ChangeAccountCommand(new("", Somebody, ChangeAccountMode.ChangePassword)).Execute()),
        new(ScreenType.WrongPasswordDialog, () => Open(ScreenType.WrongPasswordDialog, new PasswordScreenProperties(Somebody, "", IsGuest: false))),
        new(ScreenType.ForgotPasswordDialog, () => new ForgotPasswordCommand(Somebody, "").Execute()),
        new(ScreenType.RemoveLoginDialog,
            () => Open(ScreenType.RemoveLoginDialog, new RemoveLoginScreenProperties(new PlayerData { Name = Somebody }))),
        new(ScreenType.CharacterEdit, () => new OpenScreenAction<CharacterScreenProperties>(
            ScreenType.CharacterEdit, new(null, null, CharacterScreenMode.Own, companion: default)).Execute()),
    ];

    /// <summary>
    /// T is inferred from the argument, but nothing ties it to the dialog: RemoveLoginDialog with
    /// PasswordScreenProperties would compile too, so the pair must be matched by hand.
    /// </summary>
    private static void Open<T>(ScreenType dialog, T properties) where T : IScreenProperties => new OpenDialogAction<T>(dialog, properties).Execute();
}
