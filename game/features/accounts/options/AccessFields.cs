namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The name and password that a protected test server asks for. Only those who build the game know how to find them.</summary>
internal sealed class AccessFields : Component
{
    private const int Clicks = 7;

    private readonly Field _user = new() { HintID = "options_access_user" };
    private readonly Field _password = new() { HintID = "login_password", Mode = InputMode.Password };
    private int _clicks;

    public AccessFields() => this.With(_user.At(0, 0, 400, 84), _password.At(416, 0, 400, 84)).Hidden();

    public void Knock()
    {
        if (++_clicks < Clicks) return;
        _user.SetSilently(RequestAuthorization.User);
        _password.SetSilently(RequestAuthorization.Password);
        Node.SetActive(true);
    }

    /// <summary>Both or none.</summary>
    public void Leave()
    {
        _clicks = 0;
        if (!Node.ActiveSelf) return;
        Node.SetActive(false);
        string user = _user.Value.Trim(), password = _password.Value.Trim();
        if (user.Length > 0 && password.Length > 0) RequestAuthorization.SetCredentials(user, password, save: true);
        else RequestAuthorization.Clear();
    }
}
