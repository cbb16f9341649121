/*
 * Shows the guild's portal with its demon, the demon's remaining life and the button for the daily
 * fight. SetDemonInfo does the work: it takes guild and player, derives who may fight and sets
 * pictures, text and button from that. The button's state is the one record of the result, which
 * CanFight reads and the check mark and the grey demon follow. A click hands the fight to the open
 * guild screen, which asks the server.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The demon that all members fight, one after another and each once a day.</summary>
public sealed class DemonPortalTabView : Component
{
    /// <summary>
    /// The first level that may fight: 98 is too low, 99 is enough.
    /// </summary>
    private const int NeededLevel = 99;

    private readonly GrayscaleImage _demon = new() { PreserveAspect = true };
    private readonly Image _portal = new() { PreserveAspect = true }, _demonShadow = new()
    {
        PreserveAspect = true, Color = new SKColor(0, 0, 0, 110)
    };
    private readonly SpriteFrameAnimation _portalAnimation = new() { TimePerSprite = 0.1f };
    private readonly SmallBar _demonLifeBar = new(Dye.Plum);
    private readonly Paragraph _portalText = new Paragraph("", Sizes.Note).Centered();
    private readonly MainButton _enterButton = new MainButton("fight_free").Sized(300, 120);
    private readonly Icon _portalChecked = new(Sign.Check, 72);

    public DemonPortalTabView()
    {
        _portal.Node.Add(_portalAnimation);
        var gate = new Tray(_portal.Fill(8), _demonShadow.Fill(26, 34, 10, -4), _demon.Fill(18), _portalChecked.At(Gap.Sign, Gap.Sign));
        var state = new Column(new Caption("guild_portal"), gate.High(0).Grows(), _demonLifeBar, _portalText).Apart(Gap.Sign);
        this.With(new Panel().Holding(state.Grows(), _enterButton.OnClick(OnPortalBattleClicked)).Fill());
        (_demonLifeBar.Min, _demonLifeBar.Max) = (0, 100);
    }

    /// <summary>
    /// Means something only after SetDemonInfo has run for the guild in question.
    /// </summary>
    public bool CanFight => _enterButton.IsInteractable;

    public void SetDemonInfo(Guild guild, GameModel model)
    {
        // Locked before the test below, so that another guild's portal can never be entered with a
        // state left from one's own. For such a guild the rest of the view stays unchanged.
        _enterButton.Interactable = false;
        if (!guild.IsOwnGuild) return;
        bool isNewcomer = !model.Players.Own.CanGuildAttack, isLow = model.Players.Own.Character.Level < NeededLevel,
            hasDemon = !guild.PortalCompleted;
        _demonLifeBar.Value = guild.PortalEnemyLifePercent;
        _demonLifeBar.Text.Text = LocaProvider.Localize("guild_life_percent", $"{guild.PortalEnemyLifePercent}");
        MonsterSprites.Load(_demon, guild.CurrentPortalMonsterID);
        // The shadow is the same monster in a see-through black, so both must always load the same
        // ID.
        MonsterSprites.Load(_demonShadow, guild.CurrentPortalMonsterID);
        foreach (Component part in (Component[])[_demonLifeBar, _demon, _demonShadow]) part.Shown = hasDemon;
        // Without loaded or with empty pictures the animation keeps what it had, and the portal is
        // then drawn only if that was something.
        if (ContentManager.GetContent<AnimatedOverlaySprites>() is { BluePortalFrameSprites.Length: > 0 } overlays)
            _portalAnimation.LoadAnimation(overlays.BluePortalFrameSprites, play: true);
        _portal.Enabled = _portalAnimation.HasAnimationSprites;
        string demon = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(guild.CurrentPortalMonsterID), LocaSettings.FirstPart);
        _portalText.Values = [[$"{guild.PortalAct}", $"{guild.PortalFloor}", demon]];
        // The first match wins, so the order ranks the reasons: a newcomer of level 50 reads about
        // his level, not about being new. A guild without a portal gets the level text too.
        _portalText.TextID = !guild.HasPortal || isLow ? "guild_portal_label_level_too_low"
            : isNewcomer ? "guild_portal_label_no_hop_delay"
            : !hasDemon ? "guild_portal_label_all_completed"
            : guild.FoughtPortalToday ? "guild_portal_label_already_fought"
            : "guild_portal_label_can_fight";
        // Must agree with the chain above: it is true exactly when the text says that one can
        // fight.
        _enterButton.Interactable = guild.HasPortal && hasDemon && !guild.FoughtPortalToday && !isLow && !isNewcomer;
        // Needs the button's new state, so it follows that line. A member of level 120 who has
        // fought today sees the check mark while the demon still lives.
        _portalChecked.Shown = !_enterButton.Interactable && !isLow && hasDemon;
        _demon.IsGrayscale = !_enterButton.Interactable;
    }

    /// <summary>
    /// Does nothing when no guild screen is open. The button is passed along with the command to
    /// the screen's Ask.
    /// </summary>
    public void OnPortalBattleClicked() => GuildInfoScreen.Current?.Ask(_enterButton, new EnterGuildPortalCommand());
}
