using System.Text;

namespace VantorGames.World.Web;

/// <summary>What a session hears by itself, whenever it has changed.</summary>
internal static class Reports
{
    // The client needs them in this order.
    private static readonly (string Header, Func<Realm, Hero, string?> Write)[] All =
    [
        ("ownplayername.s", (_, hero) => hero.Name.EscapeString()),
        ("owndescription.s", (_, hero) => hero.Description.EscapeString()),
        ("resources", (_, hero) => hero.WriteResources()),
    ];

    public static List<(string Header, string Content)> Write(Session session, Realm realm, Hero hero)
    {
        List<(string, string)> news = [];
        if (WriteSave(session, hero) is { } save) news.Add(save);
        foreach (var (header, write) in All)
        {
            if (write(realm, hero) is not { } content || session.Heard.GetValueOrDefault(header) == content) continue;
            session.Heard[header] = content;
            news.Add((header, content));
        }
        return news;
    }

    /// <summary>Whole at first, and later only the numbers that differ.</summary>
    private static (string, string)? WriteSave(Session session, Hero hero)
    {
        var numbers = hero.Numbers;
        if (session.HeardSave is not { } heard)
        {
            session.HeardSave = numbers.ToArray();
            return ("ownplayersave.playersave", hero.ToString());
        }
        var changes = new StringBuilder();
        for (int i = 0; i < heard.Length; i++)
        {
            if (heard[i] == numbers[i]) continue;
            if (changes.Length > 0) changes.Append('/');
            changes.Append(i).Append('/').Append(numbers[i]);
            heard[i] = numbers[i];
        }
        return changes.Length > 0 ? ("#ownplayersave", changes.ToString()) : null;
    }
}
