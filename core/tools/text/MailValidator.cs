using System.Diagnostics.CodeAnalysis;

namespace VantorGames.Core.Tools;

/// <summary>Whether a text may be a mail address. Only a mail can prove that it is one.</summary>
public static class MailValidator
{
    // A slash or a bar would be escaped on the way, and the server would keep another address than the one that was written.
    private const string Forbidden = ", /|";

    public static bool IsValidMail([NotNullWhen(true)] string? mail) =>
        mail != null && mail.AsSpan().IndexOfAny(Forbidden) < 0
        && mail.Split('@') is [var name, var domain] && IsValidName(name) && IsValidDomain(domain);

    public static bool IsValidName(string name) => name switch
    {
        "" => false,
        ['"', .., '"'] => true,
        ['.', ..] or [.., '.'] => false,
        _ => !name.Contains("..") && !name.Contains('"')
    };

    public static bool IsValidDomain(string domain) =>
        domain.Length >= 3 && domain[^1] != '.' && char.IsLetterOrDigit(domain[0])
        && domain.LastIndexOf('.') is >= 0 and var dot && dot < domain.Length - 2;
}
