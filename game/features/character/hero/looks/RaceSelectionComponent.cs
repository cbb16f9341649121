namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One button for each race, with somebody of it to look at.</summary>
public sealed partial class RaceSelectionComponent : Component
{
    public const int Races = 8;

    public Action<Race>? OnRaceChanged { get; set; }

    /// <summary>Whom the choice is for. He is changed with it.</summary>
    public ICharacter Character
    {
        get;
        set
        {
            field = value;
            UpdateRacePortraits(randomize: false);
        }
    } = new Character();

    /// <summary>All wear what the character wears.</summary>
    /// <param name="randomize">They get other faces.</param>
    public void UpdateRacePortraits(bool randomize)
    {
        if (Character.Gender == Gender.None) Character.Gender = Gender.Male;
        foreach (var sample in _samples) sample.Dress(Character, randomize);
    }

    public void SetRace(Race race)
    {
        Character.Race = race;
        _name.TextID = $"folk_name_{(int)race}";
        _description.TextID = $"folk_info_{(int)race}";
        foreach (var sample in _samples) sample.IsChosen = sample.Race == race;
        OnRaceChanged?.Invoke(race);
    }

    public void SetGender(Gender gender)
    {
        Character.Gender = gender == Gender.None ? Gender.Male : gender;
        UpdateRacePortraits(randomize: false);
    }
}
