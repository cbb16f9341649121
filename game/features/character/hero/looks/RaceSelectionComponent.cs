namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One button for each race, with somebody of it to look at.</summary>
public sealed partial class RaceSelectionComponent : Component
{
    public const int PortraitCount = 8;

    public Action<Race>? OnRaceChanged { get; set; }

    /// <summary>Whom the choice is for. Race and gender are written into it.</summary>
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
    /// <param name="randomize">They get other faces, as they do with another gender.</param>
    public void UpdateRacePortraits(bool randomize)
    {
        if (Character.Gender == Gender.None) Character.Gender = Gender.Male;
        foreach (var sample in _samples)
        {
            var face = randomize || sample.Portrait.Gender != Character.Gender
                ? FaceVariety.Friendly(sample.Race, Character.Gender)
                : sample.Portrait.Character.Portrait;
            sample.Portrait.Character = new Character { Race = sample.Race, Gender = Character.Gender, Class = Character.Class, Portrait = face };
            sample.Button.TextID = CharacterLocaHelper.GetFolkTextID(sample.Portrait.Character);
        }
    }

    public void SetRace(Race race)
    {
        Character.Race = race;
        SetRaceDescription(race);
        foreach (var sample in _samples) sample.Button.IsChosen = sample.Race == race;
        OnRaceChanged?.Invoke(race);
    }

    public void SetGender(Gender gender)
    {
        Character.Gender = gender == Gender.None ? Gender.Male : gender;
        UpdateRacePortraits(randomize: false);
    }

    private void SetRaceDescription(Race race) => (_name.TextID, _description.TextID) = ($"folk_name_{(int)race}", $"folk_info_{(int)race}");
}
