/*
 * Fills the common celebration with the medal, title, text and worth of one achievement.
 * Everything hangs on Properties.AchievementIndex, padded to three digits, which names the picture
 * and both texts: 7 becomes ach_icon_007 and album_ach_007_title. BuildLayout creates the empty
 * parts, and OnOpenScreen fills them for the current index.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Celebrates an achievement, and tells what it is worth.</summary>
public sealed class AchievementScreen : ASpecialScreen
{
    private const float Size = 300;

    private readonly Image _medal = new() { PreserveAspect = true };
    private readonly Caption _title = new("", NameSize);
    private readonly Paragraph _text = new("", TextSize);
    private readonly Caption _worth = new("achievement_worth", TextSize);

    public override ScreenType Type => ScreenType.Achievement;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [new(typeof(Sprite), $"achievements/ach_icon_{Number}", $"ach_icon_{Number}")];

    private string Number => Properties.AchievementIndex.ToLeadingZeroesString(3);

    protected override Node BuildLayout() => Celebrate("achievement_title", Flow.InMiddle(Size, Size, _medal), _title, _text, _worth);

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // Uses the identifier from the preload list, so the picture loaded and the one shown can't
        // differ.
        _medal.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        _worth.SetValues(Achievements.Worth.ToNumberString());
        _title.TextID = $"album_ach_{Number}_title";
        // Null where the achievement has no values to put into its text.
        _text.Values = AchievementLocaHelper.GetAchievementValues((AchievementType)Properties.AchievementIndex) is { } values ? [values] : null;
        _text.TextID = $"album_ach_{Number}_text";
    }
}
