/*
 * Shows the grade of a password as coloured text: below 2 is bad, 2 is quiet, and above 2 is good.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells how safe a password is, while it is written.</summary>
internal sealed class PasswordQuality : Component
{
    private readonly Label _text = new("", Sizes.Note);

    public PasswordQuality() => this.With(_text.Fill());

    public void Show(string password)
    {
        int grade = PasswordTools.GetPasswordQuality(password);
        _text.Role = grade switch { < 2 => Role.Bad, 2 => Role.Quiet, _ => Role.Good };
        // An empty password shows nothing, whatever its grade.
        _text.TextID = password.Length == 0 ? "" : $"password_quality_{grade}";
    }
}
