namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Changes a face feature by feature, as a whole by chance, and its gender. In a wide window the features stand in two panels
/// that fold away behind the face; an upright one offers one feature at a time.
/// </summary>
public sealed partial class PortraitEditComponent : Component, IFrameStep
{
    private const float FadeSpeed = 5;

    private int _featureToEditIndex;

    /// <summary>Comes after the portrait has changed.</summary>
    public Action<Gender>? OnGenderChanged { get; set; }
    public Action? OnPortraitChanged { get; set; }

    /// <summary>The side panels fade in or out from the next frame on.</summary>
    public bool Visible
    {
        get;
        set
        {
            field = value;
            (_toggle.TextID, _toggle.Sign) = value ? ("face_edit_done", Sign.Check) : ("face_edit", Sign.Brush);
        }
    }

    /// <summary>How far the side panels have faded in.</summary>
    public float Alpha { get; private set; }

    /// <summary>What the arrows of an upright window change. A feature that the face lacks gives way to the first.</summary>
    public int FeatureToEditIndex { get => _featureToEditIndex; set => ShowFeature(value); }

    /// <summary>Offers what there is for the race and the gender of the face.</summary>
    public void UpdateButtons()
    {
        var (race, gender) = (_portrait.Race, _portrait.Gender);
        var variety = FaceVariety.Of(race, gender);
        bool hasHorns = (race, gender) == (Race.Demon, Gender.Male);
        (_hair.TextID, _color.TextID) = hasHorns ? ("face_feature_9", "face_feature_10_alternative") : ("face_feature_2", "face_feature_10");
        _beard.TextID = race is Race.Goblin or Race.Demon ? "face_feature_5_alternative" : "face_feature_5";
        _color.IsOffered = (race, gender) != (Race.Goblin, Gender.Male);
        _beard.IsOffered = variety.Beard > 0;
        _special2.IsOffered = variety.Special2 > 0;
        foreach (var row in _rows) row.ShowNumber();
        int most = Math.Max(_left.RowCount, _right.RowCount);
        _left.SpaceRows(most);
        _right.SpaceRows(most);
        Fade(Alpha);
        _gender.SetSelectionOption(gender == Gender.Female ? 0 : 1);
        (_female.IsChosen, _male.IsChosen) = (gender == Gender.Female, gender != Gender.Female);
        ShowFeature(_featureToEditIndex);
    }

    public void UpdateVisibilityInstantly() => Fade(Visible && ScreenManager.IsLandscape ? 1 : 0);

    public void Frame()
    {
        if (ScreenManager.IsPortrait || Alpha == (Visible ? 1 : 0)) return;
        Fade(Math.Clamp(Alpha + (Visible ? FadeSpeed : -FadeSpeed) * Clock.UnscaledDelta, 0, 1));
    }

    private void ShowFeature(int index)
    {
        _featureToEditIndex = _rows[index].IsOffered ? index : 0;
        var row = _rows[_featureToEditIndex];
        _feature.Show("face_feature_chosen", LocaProvider.Localize(row.TextID), row.Number);
    }

    private void Fade(float alpha)
    {
        Alpha = alpha;
        _left.Fade(alpha);
        _right.Fade(alpha);
    }

    private void OnToggleEditModeClicked() => Visible = !Visible;

    private void OnSelectFeatureClicked() => FeatureToEditIndex = Math.Max(0, Array.FindIndex(_rows, FeatureToEditIndex + 1, row => row.IsOffered));

    private void OnSetFemaleClicked() => SetGender(Gender.Female);
    private void OnSetMaleClicked() => SetGender(Gender.Male);

    private void SetGender(Gender gender)
    {
        if (_portrait.Gender == gender) return;
        _portrait.Gender = gender;
        UpdateButtons();
        OnGenderChanged?.Invoke(gender);
    }
}
