using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the context menu of something.</summary>
public abstract class AContextMenuAction : AUIAction
{
    protected abstract IEnumerable<ContextEntry> Entries { get; }

    protected override void DoExecute()
    {
        if (Entries.ToArray() is { Length: > 0 } entries) VantorContextMenu.OpenContextMenu(entries);
    }

    protected static ContextEntry Entry(string textID, Action? action, params string[] values) => new(LocaProvider.Localize(textID, values), action);

    protected static ContextEntry Entry(string textID, ACommand command, params string[] values) => Entry(textID, command.Execute, values);

    /// <summary>Something that the player should not do by mistake.</summary>
    protected static ContextEntry Warning(string textID, ACommand command) =>
        Entry(textID, command) with { ButtonColor = ColorProvider.FontColors.Red, NeedsConfirmation = true };
}

/// <summary>A fight of the past.</summary>
/// <param name="rewatch">Shows it again.</param>
public sealed class OpenCombatLogContextMenuAction(CombatLogEntry combatLogEntry, Action? rewatch) : AContextMenuAction
{
    protected override IEnumerable<ContextEntry> Entries
    {
        get
        {
            yield return Entry("rewatch_fight", rewatch);
            if (combatLogEntry.FightType == FightType.FortDefend) yield return Entry("revenge", new OpenFortressAttackScreen(combatLogEntry.ID));
            if (!IsAgainstPlayer(combatLogEntry.FightType)) yield break;
            var source = new HZSourceScreenInfo { InboxScreenMode = InboxScreenMode.Battles };
            yield return Entry("view_character", new ShowPlayerCommand(
                combatLogEntry.Enemy, ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source));
            yield return Entry("attack_player_countdown", FindAndAttack, LocaProvider.Localize("lists_fight_type_0"));
        }
    }

    private static bool IsAgainstPlayer(FightType type) => type
        is FightType.PVP or FightType.FortAttack or FightType.FortDefend or FightType.PetsAttack or FightType.PetsDefend or FightType.Underworld
        or FightType.FortDefendNoRevenge;

    private void FindAndAttack()
    {
        if (GameModel.Players.TryGetPlayer(combatLogEntry.Enemy, Attack, out var enemy)) Attack(enemy);
    }

    private static void Attack(Player? enemy) => new AttackPlayerCommand(enemy, FightOrigin.BattleLog).Execute();
}

/// <summary>Somebody on the lists of friends and of those who are ignored.</summary>
/// <param name="onFriendChanged">The lists have changed.</param>
public sealed class OpenFriendContextMenuAction(Player player, Action? onFriendChanged = null) : AContextMenuAction
{
    protected override IEnumerable<ContextEntry> Entries
    {
        get
        {
            bool isFriend = GameModel.Friends.GetFriendByID(player.ID) is { FriendStatus: FriendStatus.Friend };
            var source = new HZSourceScreenInfo { InboxScreenMode = InboxScreenMode.Friends };
            yield return Entry("view_character", new ShowPlayerCommand(
                player.Name, ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source));
            if (isFriend) yield return Entry("compose", new OpenMailCommand(MailScreenMode.Create, player.Name));
            yield return Entry("attack_player", new AttackPlayerCommand(player, FightOrigin.FriendsList));
            if (GameModel.Underworld.CanLure)
                yield return Entry("lure_hero_button", new LurePlayerCommand(
                    player, new OpenFightScreenCommand(FightType.Underworld, FightOrigin.FriendsList) { UserTriggered = true }));
            yield return Warning(
                isFriend ? "unfriend_player_confirmation_title" : "unignore_player_confirmation_title",
                new SetFriendStatusCommand(FriendStatus.Neutral, player.ID, _ => onFriendChanged?.Invoke()));
        }
    }
}
