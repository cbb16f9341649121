/*
 * Greets the player with news of the tournament and offers yesterday's chests if they can still be
 * claimed. OnOpenScreen reads that once and derives the chest board, the button and the text from
 * it. Claiming sends a request: success leads on to the level-up dialog, failure closes this one.
 * While the request runs, OnAskingChanged keeps the claim button disabled.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The keeper of the stall says good morning, and hands over the chests that are left from yesterday.</summary>
public sealed class GuildTournamentDailyScreen : AHZScreen<NullScreenProperties>
{
    private readonly Image _portraitImage = new();
    private readonly Paragraph _descriptionText = new();
    private readonly GuildTournamentDailyChest[] _chests = [new(), new(), new()];
    private readonly Board _chestContainer = new();
    private readonly MainButton _okButton = new("ok"), _claimButton = new("gt_collect");

    public override ScreenType Type => ScreenType.GuildTournamentDailyDialog;

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(GTDailyRewardSprites)), ContentManager.IdentifierHelper(typeof(GTInteractionFrameSprites))];

    private GuildTournament Tournament => GameModel.GuildTournament;

    protected override Node BuildLayout() => Dialog.Middle("gt_daily_title",
        [new Scroller(_descriptionText), _chestContainer.Holding(new Columns(_chests[0], _chests[1], _chests[2]) { Narrowest = 200 })],
        _okButton.OnClick(OnCloseClicked), _claimButton.OnClick(OnClaimYesterdayClicked)).About(new PictureFrame(_portraitImage));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        bool canClaim = Tournament.CanClaimDailyRewardYesterday;
        _portraitImage.Sprite = ContentManager.GetContent<GTInteractionFrameSprites>()!.Shopkeeper;
        // The chests are filled even if nothing can be claimed; the board around them is then
        // hidden as a whole. Of the two buttons just one is shown, which HandleKeyInput relies on.
        GuildTournamentDailyChest.ShowAll(_chests, Tournament.DailyRewardYesterday, ContentManager.GetContent<GTDailyRewardSprites>()!);
        (_chestContainer.Shown, _claimButton.Shown, _okButton.Shown) = (canClaim, canClaim, !canClaim);
        _descriptionText.Text = string.Join("\n\n", Paragraphs(canClaim));
        // Called by hand, so that the claim button matches IsAsking from the start and not first
        // after the next change.
        OnAskingChanged();
    }

    public void OnClaimYesterdayClicked() => Ask(new GroupTournamentClaimDailyYesterdayRequest(), OnClaimResponse);

    public void OnClaimResponse(Response response)
    {
        // The source type passed on success is how the next dialog knows that this was yesterday's
        // reward.
        if (!response.Success) OnCloseClicked();
        else new OpenDialogAction<SpecialScreenProperties>(ScreenType.GuildTournamentDailyLevelUpDialog, new() { SourceScreenType = Type }).Execute();
    }

    protected override void OnAskingChanged() => _claimButton.Interactable = !IsAsking;

    protected override void HandleKeyInput()
    {
        if (!IsConfirmed) return;
        // The confirm key does what the visible button does.
        if (_claimButton.Shown) OnClaimYesterdayClicked();
        else OnCloseClicked();
    }

    /// <summary>
    /// Gives one to four paragraphs, the first in either case. In an active tournament without a
    /// bonus, with EndLevel 3 yesterday and chests to claim, there are two: gt_daily_text and
    /// gt_chests_earned_yesterday.
    /// </summary>
    private IEnumerable<string> Paragraphs(bool canClaim)
    {
        yield return Tournament.IsActive
            ? LocaProvider.Localize("gt_daily_text", Tournament.LevelStartToday.ToNumberString())
            : LocaProvider.Localize("gt_daily_closed");
        // The bonus needs a running tournament and both a type and a power above 0.
        if (Tournament is { IsActive: true, BonusEffectPower: > 0, BonusEffectType: > 0 })
            yield return LocaProvider.Localize("gt_daily_bonus_effect", Tournament.BonusEffectPower.ToNumberString());
        if (Tournament.DailyRewardYesterday.EndLevel >= 1)
            yield return LocaProvider.Localize("gt_chests_earned_yesterday", Tournament.DailyRewardYesterday.EndLevel.ToNumberString());
        // Whoever has no guild is not told that chests are missing.
        if (!canClaim && GameModel.Guilds.Own != null) yield return LocaProvider.Localize("gt_no_chests_from_yesterday");
    }
}
