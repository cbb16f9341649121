namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Changes a face feature by feature, as a whole by chance, and its gender.</summary>
public sealed partial class PortraitEditComponent : Component
{
    /// <summary>Comes after the portrait has changed.</summary>
    public Action<Gender>? OnGenderChanged { get; set; }
    public Action? OnPortraitChanged { get; set; }

    /// <summary>Offers what there is for the race and the gender of the face.</summary>
    public void UpdateButtons()
    {
        var (race, gender) = (_portrait.Race, _portrait.Gender);
        var variety = FaceVariety.Of(race, gender);
        bool hasHorns = (race, gender) == (Race.Demon, Gender.Male);
        (_hair.TextID, _color.TextID) = hasHorns ? ("face_feature_9", "face_feature_10_alternative") : ("face_feature_2", "face_feature_10");
        _beard.TextID = race is Race.Goblin or Race.Demon ? "face_feature_5_alternative" : "face_feature_5";
        foreach (var row in (FaceRow[])[_hair, _color, _brows, _eyes, _ears, _nose, _mouth, _special]) row.Update(hasChoice: true);
        _beard.Update(variety.Beard > 0);
        _special2.Update(variety.Special2 > 0);
        _special2.Shown = !hasHorns;
        _gender.SetSelectionOption(gender == Gender.Female ? 0 : 1);
    }

    private void Change(Action change)
    {
        change();
        UpdateButtons();
        OnPortraitChanged?.Invoke();
    }

    private void ChooseGender(int option)
    {
        _portrait.Gender = option == 0 ? Gender.Female : Gender.Male;
        UpdateButtons();
        OnGenderChanged?.Invoke(_portrait.Gender);
    }
}
