namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The usual reasons why a world refuses a name. The world decides, and does not say why.</summary>
public static class NameRules
{
    /// <summary>Says what is wrong with it, or nothing.</summary>
    public static string FindFault(string name)
    {
        foreach (var letter in name.EnumerateRunes())
            if (!letter.IsBmp || !Writing.IsOfName((char)letter.Value))
                return LocaProvider.Localize("name_fault_letter", letter.ToString());
        if (name.Length is > 0 and < Writing.ShortestName) return LocaProvider.Localize("name_fault_short");
        if (name.Length > Writing.LongestName) return LocaProvider.Localize("name_fault_long");
        return name.Length == 0 || name.Any(char.IsLetter) ? "" : LocaProvider.Localize("name_fault_number");
    }
}
