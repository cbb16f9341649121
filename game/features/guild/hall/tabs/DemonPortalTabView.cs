/*
 * Shows the state of the guild's portal demon and starts the fight. SetDemonInfo turns guild and
 * player data into life bar, pictures, text and button; CanFight, the check mark and the demon's
 * colour then follow the button's state. A click and FightByKey both end in OnPortalBattleClicked,
 * which asks the open guild screen to send the command.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The demon that all members fight, one after another and each once a day.</summary>
public sealed partial class DemonPortalTabView : Component
{
    public bool CanFight => _enterButton.IsInteractable;

    public void SetDemonInfo(Guild guild, GameModel model)
    {
        // A foreign guild returns next, so CanFight must already be false by then.
        _enterButton.Interactable = false;
        if (!guild.IsOwnGuild) return;
        var own = model.Players.Own;
        bool isNewcomer = !own.CanGuildAttack, isLow = own.Character.Level < OpensAt.Portal, hasDemon = !guild.PortalCompleted;
        _demonLifeBar.Value = guild.PortalEnemyLifePercent;
        _demonLifeBar.Text.Text = LocaProvider.Localize("guild_life_percent", $"{guild.PortalEnemyLifePercent}");
        MonsterSprites.Load(_demon, guild.CurrentPortalMonsterID);
        MonsterSprites.Load(_demonShadow, guild.CurrentPortalMonsterID);
        foreach (Component part in (Component[])[_demonLifeBar, _demon, _demonShadow]) part.Shown = hasDemon;
        // Frames are loaded once; while the sprites are missing the portal stays disabled and the
        // next call tries again.
        if (!_portalAnimation.HasAnimationSprites && ContentManager.GetContent<AnimatedOverlaySprites>() is { } overlays)
            _portalAnimation.LoadAnimation(overlays.BluePortalFrameSprites, play: true);
        _portal.Enabled = _portalAnimation.HasAnimationSprites;
        string demon = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(guild.CurrentPortalMonsterID), LocaSettings.FirstPart);
        _portalText.Values = [[$"{guild.PortalAct}", $"{guild.PortalFloor}", demon]];
        // The first reason that applies wins, and can_fight is reached under exactly the
        // conditions that enable the button below.
        _portalText.TextID = !guild.HasPortal || isLow ? "guild_portal_label_level_too_low"
            : isNewcomer ? "guild_portal_label_no_hop_delay"
            : !hasDemon ? "guild_portal_label_all_completed"
            : guild.FoughtPortalToday ? "guild_portal_label_already_fought"
            : "guild_portal_label_can_fight";
        _enterButton.Interactable = guild.HasPortal && hasDemon && !guild.FoughtPortalToday && !isLow && !isNewcomer;
        _portalChecked.Sign = isNewcomer ? Sign.Clock : Sign.Check;
        _portalChecked.Shown = !_enterButton.Interactable && !isLow && hasDemon;
        _demon.IsGrayscale = !_enterButton.Interactable;
    }

    public void FightByKey()
    {
        if (_enterButton.TakesKey()) OnPortalBattleClicked();
    }

    private void OnPortalBattleClicked() => GuildInfoScreen.Current?.Ask(_enterButton, new EnterGuildPortalCommand());
}
