/*
 * Fills the monster's page from the tournament and starts the fight. Opening the screen, a change
 * of the tournament and a change of the asking state all lead to UpdateData, which redraws
 * everything at once. A click or a key ends in OnFightButtonClicked, which sends the fight with
 * the currency that the button shows. Once the fight is granted, _waitForFightScreen freezes the
 * page until OnOpenScreen clears it. Frame only moves the chest of the daily reward.
 */
using VantorGames.Core.Content;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Whoever guards the floor, what beating him brings, and the way into the fight.</summary>
public sealed partial class GuildTournamentMonsterScreen : ALiftView
{
    private static readonly Price OneTicket = Price.Of(Good.Tickets, 1);

    /// <summary>
    /// Set by a successful answer to the fight command and cleared in OnOpenScreen. While it is
    /// set, UpdateData draws nothing and no second fight can be sent.
    /// </summary>
    private bool _waitForFightScreen;
    private Glance _glance = new(Glance.AtScene);

    public override ScreenType Type => ScreenType.GuildTournamentMonster;

    protected override IReadOnlyList<ContentIdentifier> PreloadList => GetAssets(Tournament);

    /// <summary>
    /// Worked out anew at each use. The price on the button, the command and IsUnseen all read it,
    /// so they follow the same rule: a ticket if at least one is left, else a mushroom.
    /// </summary>
    private GuildTournamentCurrency UsedCurrency =>
        Tournament.Tickets < 1 ? GuildTournamentCurrency.Mushroom : GuildTournamentCurrency.TournamentTicket;

    /// <summary>The lift loads them too, so that its doors never open on nobody.</summary>
    public static ContentIdentifier[] GetAssets(GuildTournament tournament) =>
    [
        ElementalSprites.GetContentIdentifier(), MonsterSprites.GetIdentifier(MonsterOf(tournament)),
        ContentManager.IdentifierHelper(typeof(GTDailyRewardSprites))
    ];

    protected override void RegisterEvents() => Listen(Tournament, UpdateData);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Has to come before UpdateData, which would return at once while the flag is still set.
        _waitForFightScreen = false;
        _glance.Begin();
        _chestImage.Sprite = ContentManager.GetContent<GTDailyRewardSprites>()!.GetDailyRewardSprite(0);
        UpdateData();
    }

    /// <summary>
    /// Beyond the last floor, or while the fight screen is awaited, it returns early and the page
    /// keeps what it showed before.
    /// </summary>
    public void UpdateData()
    {
        // The next monster is known before the fight is seen, and would give its end away.
        if (Tournament.Level > GuildTournament.MaxLevels || _waitForFightScreen) return;
        int monster = MonsterOf(Tournament);
        MonsterSprites.Load(_monsterPortrait, monster);
        _monsterName.Text.Text = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(monster), LocaSettings.FirstPart);
        _monsterLevel.Text = LocaProvider.Localize("level", Tournament.NextMonsterLevel.ToNumberString());
        _enemyBackground.Color = MonsterBackgroundSprites.GetGuildTournamentBackgroundColor(Tournament.Level).WithAlpha(GlowAlpha);
        ShowElement(Tournament.NextMonsterElementalType);
        ShowRewards(Tournament.MonsterRewards);
        ShowActiveSnack();
        _fightButton.Price = UsedCurrency == GuildTournamentCurrency.Mushroom ? Price.OneMushroom : OneTicket;
        // OnAskingChanged comes back here, so the button goes dead while a request runs and wakes
        // when it is answered.
        _fightButton.Interactable = !IsAsking;
        _dailyRewardHighlight.Shown = Tournament.CanClaimDailyReward;
    }

    public void OnFightButtonClicked()
    {
        // The button's state is tested here too, because the method is public and is also reached
        // by key.
        if (_waitForFightScreen || !Visible || !_fightButton.IsInteractable || IsUnseen()) return;
        Ask(new GuildTournamentFightCommand(UsedCurrency), response => _waitForFightScreen = response.Success);
    }

    public void FightByKey()
    {
        // IsUnseen is asked first, so within that short time the button is not even offered the
        // key.
        if (!IsUnseen() && _fightButton.TakesKey()) OnFightButtonClicked();
    }

    public void OnShowRewardsClicked()
    {
        Properties.ShowGuild = "";
        new OpenScreenAction<GuildTournamentScreenProperties>(ScreenType.GuildTournamentRanking, Properties).Execute();
    }

    /// <summary>The keys are those of the lift, so that one Return spends one ticket.</summary>
    public override void Frame()
    {
        // In a wide window this button is hidden, so its chest neither shakes nor rumbles.
        if (!_dailyRewardButton.Shown) return;
        if (Tournament.CanClaimDailyReward)
        {
            _dailyRewardHighlight.SetAlpha(Wave.Between(0, 1, speed: 5));
            ChestEffects.ClosedChestShake(_chestImage, ChestEffects.GetRumbleSound());
        }
        else ChestEffects.ResetImage(_chestImage);
    }

    protected override void OnAskingChanged() => UpdateData();

    /// <summary>Whoever goes through one fight after the other has not seen behind the doors that the next one takes a mushroom.</summary>
    private bool IsUnseen() => UsedCurrency == GuildTournamentCurrency.Mushroom && _glance.IsTooSoon();

    /// <summary>
    /// The sign is dropped, so -12 and 12 mean the same monster. GetAssets and UpdateData both go
    /// through here, which keeps the preloaded picture and the shown one the same.
    /// </summary>
    private static int MonsterOf(GuildTournament tournament) => (int)Math.Abs(tournament.NextMonsterFace);

    private void ShowElement(ElementalType element)
    {
        ContentManager.GetContent<ElementalSprites>(ElementalSprites.GetContentIdentifier())!
            .SetElementalInfos(element, _elementalIcon, _frameElementalIcons, _elementalIcon);
        _elementalTooltip.GetText = () => DungeonLocaHelper.GetMonsterElementalTooltip(element);
        // Comes after SetElementalInfos at each update, since BuildLayout gives the frames no
        // place of their own.
        PlaceElementFrame();
    }

    private void ShowRewards(List<GuildTournamentReward> rewards)
    {
        foreach (var (i, slot) in _rewardSlots.Index())
        {
            slot.Tray.Shown = i < rewards.Count;
            // With two rewards, slots 2 and 3 are hidden and keep their old content; reading
            // rewards[i] for them would throw.
            if (i >= rewards.Count) continue;
            GuildTournamentTools.SetRewardIcon(rewards[i].Type, slot.Icon);
            GuildTournamentTools.SetRewardText(rewards[i], slot.Amount, shorten: false);
            // Measures the text, so it has to follow SetRewardText.
            slot.Fit();
        }
    }
}
