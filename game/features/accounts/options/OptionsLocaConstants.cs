/*
 * Names the text IDs for the title, the group headings, the first tab and the language list of the
 * options.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

internal static class OptionsLocaConstants
{
    public const string Title = "options_title", HeadingConfig = "options_heading_config", HeadingVisual = "options_heading_visual",
        HeadingBrightness = "options_heading_brightness", HeadingChat = "options_heading_chat", HeadingLanguage = "options_heading_language",
        HeadingLoggedIn = "options_heading_logged_in";
}
