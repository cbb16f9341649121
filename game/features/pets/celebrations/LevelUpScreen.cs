/*
 * Celebrates the level just reached with a star that fills up behind a pulsing number, and picks
 * what follows. OnOpenScreen takes the level from the game model, chooses the text and restarts
 * the animation by setting _start; Frame derives each value of the animation from the time passed
 * since then. When the screen is closed, AfterCloseClickedAction gets the next command from Next,
 * which reads the level from the model again.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Celebrates a new level. What it opens comes next.</summary>
public sealed class LevelUpScreen : ASpecialScreen
{
    /// <summary>
    /// Below this level Next does not offer to save the account.
    /// </summary>
    private const int FirstSavedLevel = 5;
    private const int StarSize = 400;
    /// <summary>
    /// How many general texts there are, numbered from 1. GetTextID goes round them by level % 21 +
    /// 1: level 20 gives text 21, level 21 gives text 1 again.
    /// </summary>
    private const int Texts = 21;
    // It pulses up to half as large again, and stays on the star.
    private const float NumberSize = 90, LongNumberSize = 72;

    /// <summary>
    /// Three equal stars on one another: a dim one that stays whole, and a lit one and its glow
    /// that fill together.
    /// </summary>
    private readonly Image _unlit = Star(), _star = Star(), _glow = Star();
    private readonly Caption _level = new("", NumberSize);
    private readonly Paragraph _text = new("level_up_text_1", TextSize);
    private double _start;

    public override ScreenType Type => ScreenType.LevelUp;
    public override bool OutlastsScreens => true;
    /// <summary>
    /// Each read runs Next, which at the fortress level also sends a tracking command.
    /// </summary>
    public override ACommand? AfterCloseClickedAction => Next(GameModel.Players.Own.Character.Level);

    protected override Node BuildLayout()
    {
        // With all of its light the star would be white.
        (_glow.Material, _glow.Color) = (new Material("level", Effects.Glow), new(0.33f, 0.33f, 0.33f));
        _unlit.Color = new(0.3f, 0.3f, 0.36f);
        (_star.Kind, _star.FillDirection) = (_glow.Kind, _glow.FillDirection) = (ImageKind.Filled, FillDirection.FromBottom);
        // The body of a star lies below the middle of its points.
        _level.Margins = new(0, Gap.Group, 0, 0);
        return CelebrateWithHero("level_up_title", Flow.InMiddle(StarSize, StarSize, _unlit, _star, _glow, _level), _text);
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        int level = GameModel.Players.Own.Character.Level;
        PlayerPrefHandling.SetCurrentPlayerInt("level", GameModel, level);
        // Level 99 has two digits and keeps the large size; level 100 gets the smaller one, so
        // that the pulsing number still fits.
        string number = level.ToString(CultureInfo.InvariantCulture);
        (_level.Text, _level.Size, _start) = (number, number.Length < 3 ? NumberSize : LongNumberSize, Clock.GameTime);
        (_star.FillAmount, _glow.FillAmount) = (0, 0);
        _text.SetValues(number);
        _text.TextID = GetTextID(level);
        // Only these two levels are reported for attribution, while the analytics event below goes
        // out for each level.
        if (level is 2 or 10)
        {
            Dictionary<string, string> values = new() { [TrackAttributionCommand.AF_Level] = number };
            new TrackAttributionCommand(TrackAttributionCommand.AF_Level_Achieved, values).Execute();
        }
        HZAnalyticsHelper.LevelUpEvent(GameModel);
    }

    public override void Frame()
    {
        float passed = (float)(Clock.GameTime - _start);
        // Grows evenly from 0 and is held at 1, since passed goes on growing while the screen is
        // open.
        _star.FillAmount = _glow.FillAmount = Math.Min(1, passed);
        // Swings between 0.5 and 1.5 times the size, starting from 1; the first peak comes when
        // passed is about 0.31.
        _level.Rect.Scale = new(1 + 0.5f * MathF.Sin(passed * 5));
        // The opacity runs between 0 and 1, twice as fast as the number pulses.
        _glow.Tint = new(1, 1, 1, 0.5f + 0.5f * MathF.Sin(passed * 10));
        base.Frame();
    }

    /// <summary>Some levels know what the next one brings.</summary>
    private static string GetTextID(int level) => (level + 1) switch
    {
        OpensAt.Album => "level_up_text_before_album",
        OpensAt.Dungeons => "level_up_text_before_dungeons",
        OpensAt.Fortress => "level_up_text_before_fortress",
        _ => $"level_up_text_{level % Texts + 1}"
    };

    /// <summary>
    /// The first match wins: a level with a fixed follow-up, then a celebration still due, then the
    /// offer to save the account, then leaving a fight. Null means that nothing follows.
    /// </summary>
    private ACommand? Next(int level)
    {
        // Each case returns, so at these levels neither a due celebration nor the offer to save is
        // looked at.
        switch (level)
        {
            case Restrictions.GuildTutorialLevel: return GameModel.Guilds.HasOwnGuild ? Leave() : new ShowTutorialAction(TutorialCategory.Guild);
            case Restrictions.FortressUnlockLevel:
                new TrackAttributionCommand("fortress_unlock").Execute();
                return Unlock(UnlockType.Fortress);
            case Restrictions.WitchUnlockLevel: return Unlock(UnlockType.Witch);
            case Restrictions.BlacksmithUnlockLevel: return Unlock(UnlockType.Blacksmith);
            case Restrictions.ToiletTutorialLevel: return new ShowTutorialAction(TutorialCategory.Toilet);
            case Restrictions.IdleGameUnlockLevel: return Unlock(UnlockType.IdleGame);
        }
        if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration)) return celebration;
        // The preferences are asked only once the level is high enough.
        bool isUnsaved = level >= FirstSavedLevel && PlayerPrefHandling.IsUnsaved(GameModel);
        return isUnsaved ? new OpenSaveAccountCommand(PopupType.Automatic) : Leave();
    }

    private static Image Star() => new(Artwork.Of(Sign.Experience, StarSize));

    /// <summary>
    /// The index -1 marks a feature that came with the level: FeatureUnlockScreen.UnlockFeature
    /// sends no request for it, and FeatureNews.Of ignores the index for the types used here.
    /// </summary>
    private static OpenFeatureUnlockedCommand Unlock(UnlockType feature) => new(feature, -1);

    /// <summary>A fight that was only waiting for this is over.</summary>
    private static LeaveScreenAction? Leave() => ScreenManager.IsOpen(ScreenType.Fight) ? new LeaveScreenAction() : null;
}
