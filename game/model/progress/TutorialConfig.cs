/*
 * Holds the fixed table of hints, from which Tutorial picks what to show. It walks the array of a
 * category from the front and returns the first item whose bit, Step - 1, is not set in Status.
 * The order in an array is therefore the order of showing, while the step number decides which bit
 * is tested.
 */
namespace VantorGames.HarnockAndZindle.TutorialModel;

/// <summary>A hint with the ids of its texts, and the button that it points at.</summary>
public sealed record TutorialItem(int Step, string Title, string Text, NavigationSection NavSection);

/// <summary>The hints of each feature, in the order in which a player sees them.</summary>
public static class TutorialConfig
{
    /// <summary>
    /// Step numbers must be unique across all categories, since they share one Status: a repeated
    /// one would count as seen in both places. With Status 1, Town skips step 1 and returns step
    /// 13, whose bit is 4096. AllTutorialsCompletetd has 28 bits, so it covers steps 1 to 28.
    /// </summary>
    private static readonly Dictionary<TutorialCategory, TutorialItem[]> Steps = new()
    {
        [TutorialCategory.Town] = [Hint("town", 1, NavigationSection.Tavern), Hint("town", 13, NavigationSection.HallOfFame)],
        [TutorialCategory.Tavern] = [Hint("tavern", 2), Hint("tavern", 5)],
        [TutorialCategory.Questing] = [Hint("quest", 3)],
        [TutorialCategory.WeaponShop] = [Hint("weapon_shop", 4)],
        [TutorialCategory.Arena] = [Hint("arena", 6)],
        [TutorialCategory.Witch] = [Hint("witch", 7)],
        [TutorialCategory.Fortress] = [Hint("fortress", 9)],
        [TutorialCategory.Tower] = [Hint("tower", 10, NavigationSection.Dungeons)],
        [TutorialCategory.MagicShop] = [Hint("magic_shop", 11)],
        [TutorialCategory.Pets] = [Hint("pets", 12)],
        [TutorialCategory.Achievement] = [Hint("achievement", 14)],
        [TutorialCategory.HolyGrail] = [Hint("holy_grail", 15)],
        [TutorialCategory.Underworld] = [Hint("underworld", 17, NavigationSection.Fortress)],
        [TutorialCategory.TimeMachine] = [Hint("time_machine", 18)],
        [TutorialCategory.Guild] = [Hint("guild", 19, NavigationSection.Guild)],
        [TutorialCategory.Blacksmith] = [Hint("blacksmith", 20)],
        [TutorialCategory.CanBuildFortress] = [Hint("can_build_fortress", 21, NavigationSection.Fortress)],
        [TutorialCategory.Toilet] = [Hint("toilet", 23, NavigationSection.Toilet)],
        [TutorialCategory.ArenaManager] = [Hint("arena_manager", 24)],
        [TutorialCategory.Doll] = [Hint("doll", 25)],
        [TutorialCategory.Stable] = [Hint("stable", 26)],
        [TutorialCategory.Wheel] = [Hint("wheel", 27)],
    };

    /// <summary>
    /// A category without a row gives an empty array, not null, so callers can loop at once.
    /// </summary>
    public static TutorialItem[] GetTutorials(TutorialCategory category) => Steps.GetValueOrDefault(category, []);

    /// <summary>
    /// Hint("town", 13) builds the ids tutorial_town_step_13_title and tutorial_town_step_13_text.
    /// </summary>
    private static TutorialItem Hint(string feature, int step, NavigationSection section = NavigationSection.None) =>
        new(step, $"tutorial_{feature}_step_{step}_title", $"tutorial_{feature}_step_{step}_text", section);
}
