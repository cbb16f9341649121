/*
 * Shows the daily task with its progress, its XP reward and one of two buttons, all filled in by
 * InitScreen. That method runs on opening, on refocusing and when the tavern model reports a
 * change, and it rereads every value from GameModel, so nothing is cached between calls. While the
 * counter is below the target the player sees the button that closes; once it gets there, the one
 * that claims. Claiming executes the request, logs the XP and closes the dialog.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The task of the day, which the cat of the tavern gives out: how far it is, and its reward.</summary>
public sealed class DailyQuestScreen : AHZScreen<NullScreenProperties>
{
    private const int Variants = 5;

    private readonly Image _face = new();
    private readonly Paragraph _words = new();
    private readonly Bar _progress = new(Dye.Leaf);
    private readonly Amount _reward = new(Sign.Experience, "quest_experience");
    private readonly MainButton _claim = new("daily_quest_claim"), _later = new("ok");

    public override ScreenType Type => ScreenType.DailyQuest;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets))];

    private Tavern Tavern => GameModel.Tavern;
    /// <summary>
    /// The pattern also fails on a null guild, so a player without a guild, or with a guild without
    /// a pet, gets 0 and the bonus line stays out of the tooltip.
    /// </summary>
    private long HydraBonus => GameModel.Guilds.Own is { PetID: > 0 } ? Tavern.DailyQuestHydraBonus : 0;

    protected override Node BuildLayout() => Dialog.Middle("daily_quest_title",
        [_words, new Line(new Column(_progress) { Along = Engine.Layout.Align.Center }.Grows(), _reward.Wide(300)).Apart(Gap.Group)],
        _claim.OnClick(OnClaimRewardsClicked), _later.OnClick(OnCloseClicked)).About(new PictureFrame(_face)).OfScene();

    protected override void RegisterEvents() => Listen(Tavern, InitScreen);
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen() => InitScreen();
    public override void OnRefocusScreen() => InitScreen();

    private void InitScreen()
    {
        bool isDone = Tavern.DailyQuestCounter >= Tavern.DailyQuestTarget;
        _face.Sprite = ContentManager.GetContent<TavernAssets>()?.DailyQuestPortraitSprite;
        _words.Values = [[DescribeTask().Bold().Colorize(Dye.Wine)]];
        // The day of the month picks one of the texts 1 to 5, so the wording holds for a whole
        // server day: day 14 gives 14 % 5 + 1 = 5, day 15 gives 1. Variants has to match the
        // number of localized texts.
        _words.TextID = isDone ? "daily_quest_solved_text" : $"daily_quest_text_{GameModel.Server.EstimatedServerDateTime.Day % Variants + 1}";
        _progress.Text.Text = $"{Tavern.DailyQuestCounter.ToNumberString()} / {Tavern.DailyQuestTarget.ToNumberString()}";
        // A target of 0 would divide by zero, so the bar stays empty then. The clamp keeps an
        // overfilled counter at a full bar: 7 of 5 gives 1, not 1.4.
        _progress.Value = Tavern.DailyQuestTarget > 0 ? Math.Clamp((float)Tavern.DailyQuestCounter / Tavern.DailyQuestTarget, 0, 1) : 0;
        _reward.Value = Tavern.DailyQuestXp.ToNumberString();
        // Cream is set back explicitly, because the same label is refreshed when an XP event ends
        // while the dialog is open.
        _reward.Color = Tavern.IsXPEvent ? SpecialEventProvider.GetSubEventColor(SpecialSubEvent.XP) : Caption.Cream;
        (_reward.ToolTip.Enabled, _reward.ToolTip.ToolTipTextID, _reward.ToolTip.GetValues) =
            (HydraBonus > 0 || Tavern.IsXPEvent, "quest_experience_bonuses", DescribeBonuses);
        _claim.Shown = isDone;
        _later.Shown = !isDone;
    }

    /// <summary>
    /// A task with a place above 0 shares one sentence that takes the count and the localized name
    /// of the place. The others have a sentence of their own, whose key ends in the task type.
    /// </summary>
    private string DescribeTask()
    {
        string count = Tavern.DailyQuestTarget.ToNumberString();
        return DailyTasks.PlaceOf(Tavern.DailyQuestType) is > 0 and var place
            ? LocaProvider.Localize("daily_quest_description_place", count, LocaProvider.Localize($"quest_text_location_{place}"))
            : LocaProvider.Localize($"daily_quest_description_{Tavern.DailyQuestType}", count, "");
    }

    /// <summary>
    /// The result has four entries whatever applies, so each bonus keeps its position in the text.
    /// The line break belongs to the entry itself, which is why a missing bonus leaves no blank
    /// line. A multiplier of 1.5 is written as (1.5 - 1) * 100 = 50%.
    /// </summary>
    private string[] DescribeBonuses()
    {
        string line = "\n" + HZRichTextHelper.CorrectRichText("<tab:10>");
        return
        [
            HydraBonus > 0
                ? $"{line}{HydraBonus * DailyTasks.PercentOfStep}% {LocaProvider.Localize("monster_name_208", LocaSettings.FirstPart)}"
                : "",
            Tavern.IsXPEvent
                ? line + LocaProvider.Localize("event_bonus", $"{(SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.XP) - 1) * 100}%")
                : "",
            "", ""
        ];
    }

    private void OnClaimRewardsClicked()
    {
        // The flight starts from the reward label, so it is launched while the dialog is still
        // open; closing comes last.
        Flight.Reward(Sign.Experience, _reward, pieces: 6);
        new PlayerCollectDailyQuestRequest().Execute();
        HZAnalyticsHelper.XPGainedEvent(XPSourceType.DailyQuest, GameModel.Players.Own.Character.Level, GameModel.Tavern.DailyQuestXp);
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        OnCloseClicked();
    }
}
