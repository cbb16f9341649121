using System.Text;

namespace VantorGames.World.Web;

/// <summary>What a session hears by itself, whenever it has changed.</summary>
internal static class Reports
{
    public static List<string> Write(Session session, Realm realm, Hero hero, Report? untold = null)
    {
        string? save = WriteSave(session, hero);
        var news = WriteOnly(Catalogue.Reports, session, realm, hero, untold);
        if (save != null) news.Insert(0, save);
        return news;
    }

    public static List<string> WriteOnly(Report[] reports, Session session, Realm realm, Hero hero, Report? untold = null)
    {
        List<string> news = [];
        foreach (var report in reports)
        {
            string? text = report(realm, hero);
            if (session.Heard.GetValueOrDefault(report) == text) continue;
            // Also that there is nothing to tell any more, so that the same is news the next time.
            session.Heard[report] = text;
            if (text != null && report != untold) news.Add(text);
        }
        return news;
    }

    /// <summary>Whole at first, and later only the numbers that differ.</summary>
    private static string? WriteSave(Session session, Hero hero)
    {
        var numbers = hero.Numbers;
        if (session.HeardSave is not { } heard)
        {
            session.HeardSave = numbers.ToArray();
            return $"ownplayersave.playersave:{hero}";
        }
        var changes = new StringBuilder("#ownplayersave:");
        int empty = changes.Length;
        for (int i = 0; i < heard.Length; i++)
        {
            if (heard[i] == numbers[i]) continue;
            if (changes.Length > empty) changes.Append('/');
            changes.Append(i).Append('/').Append(numbers[i]);
            heard[i] = numbers[i];
        }
        return changes.Length > empty ? changes.ToString() : null;
    }
}
