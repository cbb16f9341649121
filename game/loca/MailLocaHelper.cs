using System.Globalization;
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Mails of the game itself carry a number as their subject, and get their words here.</summary>
public static class MailLocaHelper
{
    private const string Admin = "admin";
    private const int LongestNumber = 2;

    /// <summary>The number of a mail of the game, or 0 for the mail of a player.</summary>
    public static int GetSystemMessageID(string subject) =>
        subject.Length <= LongestNumber && int.TryParse(subject, NumberStyles.None, CultureInfo.InvariantCulture, out int number)
            ? Math.Max(1, number)
            : 0;

    /// <summary>The game writes as "admin", and its partners as "admin" with their number.</summary>
    public static string LocalizeSender(string sender)
    {
        if (!sender.StartsWith(Admin, StringComparison.OrdinalIgnoreCase)) return sender;
        if (sender.Length == Admin.Length) return Localize("game_title");
        _ = int.TryParse(sender.AsSpan(Admin.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int promoter);
        return Localize($"promoter_name_{promoter.ToLeadingZeroesString(2)}");
    }

    public static string LocalizeSubject(string subject)
    {
        subject = PlainText.Original(subject).RemoveTags();
        if (GetKnownNumber(subject) is not (> 0 and var number)) return subject;
        string text = Localize($"system_message_subject_{number.ToLeadingZeroesString(2)}");
        // These scripts have no room for the sign in front.
        return CurrentLanguage is "el" or "ko" or "ja" or "zh" && text.Contains("<sprite", StringComparison.Ordinal) ? text.GetAfter(">") : text;
    }

    public static string LocalizeBody(Message message)
    {
        int number = GetKnownNumber(message.Subject);
        if (number == 0)
        {
            string heading = message.IsAdmin
                ? $"{HZRichTextHelper.ToSize(message.Subject.Bold().Colorize($"#{HZRichTextHelper.InfoColor}"), 125)}<br><br>"
                : "";
            return heading + LinkCreator.MakeLinksClickable(message.Text, trustSource: message.IsAdmin);
        }

        var model = GameModelManager.CurrentGameModel;
        string textID = BodyTextID(number);
        // Any player can give his mail a number as its subject, so the text is a stranger's here too.
        string text = PlainText.From(TagStripper.StripBadTags(message.Text));
        string body = number is 1 or 3 or 5
            ? Localize(textID, number == 1 && message.Sender == Admin ? model.Players.Own.Name : message.Sender, text)
            : Localize(textID, text);
        var tournament = model.GuildTournament;
        bool isDuringTournament = tournament.Joined && tournament.StartTime <= message.Date && message.Date <= tournament.EndTime;
        return number <= 4 && isDuringTournament ? $"{body}<br><br>{Localize("gt_kick_info", $"{GuildTournament.NoContributionTimeKick}")}" : body;
    }

    /// <summary>Whom the player fought: a player's name, or the number of a monster or raid.</summary>
    public static string GetOpponentText(string opponent, FightType fightType)
    {
        if (!long.TryParse(opponent, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)) return opponent;
        return FightKind.Of(fightType).Opponent switch
        {
            FightOpponent.Raid => Localize(RaidLocaHelper.RaidTitleTextID(number), LocaSettings.FirstPart),
            FightOpponent.Monster => Localize(QuestLocaHelper.MonsterTextID(number), LocaSettings.FirstPart),
            _ => opponent,
        };
    }

    /// <summary>A number that the game has no words for is a subject like any other.</summary>
    private static int GetKnownNumber(string subject) =>
        GetSystemMessageID(subject) is > 0 and var number && HasLoca(BodyTextID(number)) ? number : 0;

    private static string BodyTextID(int number) => $"system_message_body_{number.ToLeadingZeroesString(2)}";
}
