/*
 * Holds what happens when a feature is stepped or the whole face is randomized. The constructor
 * hands these handlers to the rows and to the random button. All of them go through Change, so the
 * portrait, the buttons and the listener stay in step. No handler checks a range itself; it only
 * steps the property of the portrait.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>After the last of a feature comes the first again.</summary>
public sealed partial class PortraitEditComponent
{
    private void OnPreviousColor() => Change(() => _portrait.HairColor--);
    private void OnNextColor() => Change(() => _portrait.HairColor++);
    private void OnPreviousHairClicked() => Change(() => _portrait.Hair--);
    private void OnNextHairClicked() => Change(() => _portrait.Hair++);
    private void OnPreviousBrowsClicked() => Change(() => _portrait.Brows--);
    private void OnNextBrowsClicked() => Change(() => _portrait.Brows++);
    private void OnPreviousEyesClicked() => Change(() => _portrait.Eyes--);
    private void OnNextEyesClicked() => Change(() => _portrait.Eyes++);
    private void OnPreviousEarsClicked() => Change(() => _portrait.Ears--);
    private void OnNextEarsClicked() => Change(() => _portrait.Ears++);
    private void OnPreviousNoseClicked() => Change(() => _portrait.Nose--);
    private void OnNextNoseClicked() => Change(() => _portrait.Nose++);
    private void OnPreviousMouthClicked() => Change(() => _portrait.Mouth--);
    private void OnNextMouthClicked() => Change(() => _portrait.Mouth++);
    private void OnPreviousBeardClicked() => Change(() => _portrait.Beard--);
    private void OnNextBeardClicked() => Change(() => _portrait.Beard++);
    private void OnPreviousSpecialClicked() => Change(() => _portrait.Special--);
    private void OnNextSpecialClicked() => Change(() => _portrait.Special++);
    private void OnPreviousSpecial2Clicked() => Change(() => _portrait.Special2--);
    private void OnNextSpecial2Clicked() => Change(() => _portrait.Special2++);

    /// <summary>
    /// The whole face counts as a single change, so the listener hears of it once and not for each
    /// feature.
    /// </summary>
    private void OnRandomizeFaceClicked() => Change(_portrait.Randomize);

    /// <summary>
    /// The order matters: rows read their numbers straight from the portrait, so it must be changed
    /// before the buttons are updated, and the listener comes last to find both up to date. Without
    /// a listener the last step does nothing.
    /// </summary>
    private void Change(Action change)
    {
        change();
        UpdateButtons();
        OnPortraitChanged?.Invoke();
    }
}
