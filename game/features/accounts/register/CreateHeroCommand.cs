using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Brings a new hero into the current world, and him into the town. His password is made here; until the player chooses one of his own,
/// this device is the only one that knows it.
/// </summary>
/// <param name="onRefused">Runs when he does not get in, with the answer about his name if that was the reason.</param>
/// <param name="onCreating">Runs when the name is free, before he is sent.</param>
internal sealed class CreateHeroCommand(ICharacter hero, Action<Response?> onRefused, Action onCreating) : AUIAction
{
    private const int PasswordLength = 10, MailSuffixLength = 5;
    private const string MailDomain = "guests.harnock.localhost";

    /// <summary>Was sent, and nobody knows whether it arrived.</summary>
    private static NewAccount? _lost;

    private sealed record NewAccount(string Name, string World, string Password, string Mail);

    private string World => GameModel.Server.CurrentServerDomain;

    protected override void DoExecute() => new AccountCheckRequest(hero.Name) { ResponseAction = OnRegisterAccountCheckResponse }.Execute();

    private void OnRegisterAccountCheckResponse(Response response)
    {
        var lost = _lost is { } account && (account.Name, account.World) == (hero.Name, World) ? _lost : null;
        if (response.Success)
            CreateUnsavedAccount(lost ?? new(hero.Name, World, PasswordTools.GeneratePassword(PasswordLength), GenerateTempAccountMail(hero.Name)));
        else if (lost != null && response.ErrorMessage == "character exists")
        {
            response.ErrorHandled = true;
            Keep(lost);
        }
        else if (response.ErrorMessage == "character exists" && PlayerPrefHandling.FindPlayer(hero.Name, World) is { IsNew: true } made)
        {
            response.ErrorHandled = true;
            LogIn(made.Password, mail: "");
        }
        else onRefused(response);
    }

    private void CreateUnsavedAccount(NewAccount account)
    {
        string language = BetaHelper.IsBeta ? "en" : GameModel.Settings.Language;
        onCreating();
        new CreateAccountCommand(hero, account.Password, account.Mail, recruitmentID: 0, language, response =>
        {
            _lost = response.IsLost ? account : null;
            if (response.Success) Keep(account);
            else onRefused(null);
        }).Execute();
    }

    /// <summary>Whatever happens from here on, he can be entered again.</summary>
    private void Keep(NewAccount account)
    {
        _lost = null;
        // Another world may have given a new name to whoever had this one. The world on this device never does, so he is gone.
        if (GameModel.Server.HomeWorld?.Domain == account.World && PlayerPrefHandling.FindPlayer(hero.Name, account.World) is { } gone)
            PlayerPrefHandling.DeleteProfile(gone.PlayerID, gone.Server);
        PlayerPrefHandling.AddNewPlayer(hero, account.World, account.Password, account.Mail);
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        LogIn(account.Password, account.Mail);
    }

    private void LogIn(string password, string mail) => new LoginCommand(hero.Name, password, new OpenTownCommand())
    {
        Email = mail, SetUnsavedFlag = true, FailedAction = () => onRefused(null)
    }.Execute();

    /// <summary>An address that nobody reads, since every account needs one.</summary>
    public static string GenerateTempAccountMail(string name) =>
        $"{string.Concat(name.Where(char.IsAsciiLetterOrDigit))}_{PasswordTools.GeneratePassword(MailSuffixLength)}@{MailDomain}";
}
