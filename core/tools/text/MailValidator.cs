using System.Diagnostics.CodeAnalysis;

namespace VantorGames.Core.Tools;

/// <summary>Whether a text may be a mail address. Only a mail can prove that it is one.</summary>
public static class MailValidator
{
    public static bool IsValidMail([NotNullWhen(true)] string? mail) =>
        mail != null && mail.AsSpan().IndexOfAny(", ") < 0 && mail.Split('@') is [var name, var domain] && IsValidName(name) && IsValidDomain(domain);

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
