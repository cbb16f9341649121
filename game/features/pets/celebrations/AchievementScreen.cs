using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that few have done, or that few have tried.</summary>
public sealed class AchievementScreen : ASpecialScreen
{
    private const float Size = 300;

    private readonly Image _medal = new() { PreserveAspect = true };
    private readonly Caption _title = new("", 56);
    private readonly Paragraph _text = new("", 36);

    public override ScreenType Type => ScreenType.Achievement;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [new(typeof(Sprite), $"achievements/ach_icon_{Number}", $"ach_icon_{Number}")];

    private string Number => Properties.AchievementIndex.ToLeadingZeroesString(3);

    protected override Node BuildLayout() => Celebrate("achievement_title", 920, hasHero: false,
        _medal.At((PanelWidth - Size) / 2, 126, Size, Size), _title.At(84, 450, PanelWidth - 168, 70),
        _text.Centered().At(84, 536, PanelWidth - 168, 170));

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        _medal.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        _title.TextID = $"album_ach_{Number}_title";
        _text.Values = AchievementLocaHelper.GetAchievementValues((AchievementType)Properties.AchievementIndex) is { } values ? [values] : null;
        _text.TextID = $"album_ach_{Number}_text";
    }
}
