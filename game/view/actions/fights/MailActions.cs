/*
 * Builds the context menus for past fights and for listed friends or ignored players, and opens
 * the inbox, mails, letters and web pages. Menu entries hand over to other commands, so attacks go
 * through AttackPlayerCommand and revenge goes through OpenFortressAttackScreen. Letters run in
 * two steps: ShowMessageCommand sends a read request, whose follow-up runs OpenMailCommand, and
 * that looks the message up in the model by its id. The records at the end carry the chosen mode
 * and data to the screens.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What can be done with a fight of the past.</summary>
/// <param name="rewatch">Shows it again.</param>
public sealed class OpenCombatLogContextMenuAction(CombatLogEntry combatLogEntry, Action? rewatch) : AContextMenuAction
{
    protected override string Title
    {
        get
        {
            // The size tag is opened after the opponent and not closed here, so the result and the
            // time below it belong to the smaller text.
            var (colors, type) = (ColorProvider.FontColors, combatLogEntry.FightType);
            var time = GameModel.Server.ToWallClock(combatLogEntry.Date);
            return string.Join('\n',
                $"{Artwork.InText(CombatItem.SignsOf(type).Sign)} {LocaProvider.Localize(FightLocaHelper.GetFightTypeTextID(type))}"
                    .Colorize(colors.Default),
                MailLocaHelper.GetOpponentText(combatLogEntry.Enemy, type) + "<size=75%>",
                LocaProvider.Localize(combatLogEntry.Won ? "lists_won" : "lists_lost").Colorize(combatLogEntry.Won ? colors.Green : colors.Red),
                TimeLocaHelper.LocalizeListTime(time).Colorize(colors.Disabled));
        }
    }

    protected override IEnumerable<ContextEntry> Entries
    {
        get
        {
            // Entries are made one after the other while the menu reads them. Rewatching comes
            // first because it does not depend on the kind of fight.
            yield return Entry(Sign.Video, "rewatch_fight", rewatch);
            // The id of the log entry makes the attack screen ask the server for the enemy of that
            // fight, not for the next enemy in line. This stands before the check for a player, so
            // the entry does not depend on it.
            if (combatLogEntry.FightType == FightType.FortDefend)
                yield return Entry(Sign.Catapult, "revenge", new OpenFortressAttackScreen(combatLogEntry.ID));
            // Viewing and attacking need a person. When the opponent of this kind of fight is not
            // a player, the menu ends here.
            if (FightKind.Of(combatLogEntry.FightType).Opponent != FightOpponent.Player) yield break;
            var source = new HZSourceScreenInfo { InboxScreenMode = InboxScreenMode.Battles };
            yield return Entry(Sign.Hero, "view_character", new ShowPlayerCommand(
                combatLogEntry.Enemy, ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source));
            yield return Entry(Sign.Arena, "attack_player_countdown", FindAndAttack, LocaProvider.Localize("lists_fight_type_0"));
        }
    }

    /// <summary>
    /// The log entry holds a name, but the attack needs the player's data. If the lookup returns
    /// true, the attack goes on at once. Otherwise it is left to the callback that the lookup was
    /// given.
    /// </summary>
    private void FindAndAttack()
    {
        var attack = WhileChosen<Player?>(combatLogEntry, Attack);
        if (GameModel.Players.TryGetPlayer(combatLogEntry.Enemy, attack, out var enemy)) Attack(enemy);
    }

    /// <summary>
    /// A null enemy may be passed on, since AttackPlayerCommand answers it with a message and opens
    /// no dialog.
    /// </summary>
    private static void Attack(Player? enemy) => new AttackPlayerCommand(enemy, FightOrigin.BattleLog).Execute();
}

/// <summary>What can be done with somebody on the lists of friends and of those who are ignored.</summary>
/// <param name="onFriendChanged">The lists have changed.</param>
public sealed class OpenFriendContextMenuAction(Player player, Action? onFriendChanged = null) : AContextMenuAction
{
    protected override string Title
    {
        get
        {
            string level = LocaProvider.Localize("level", player.Character.Level.ToNumberString());
            // Without a guild the line is left out altogether, so no empty brackets appear. A
            // member of "Wolves" gets a third line, "[Wolves]".
            string guild = player.GuildName.Length > 0 ? $"\n[{player.GuildName}]" : "";
            return $"{player.Name}\n<size=75%>{(level + guild).Colorize(ColorProvider.FontColors.Default)}";
        }
    }

    protected override IEnumerable<ContextEntry> Entries
    {
        get
        {
            // Somebody who is not found, or who has another status, counts as no friend. He gets
            // no entry for writing, and the last entry speaks of ignoring instead of friendship.
            bool isFriend = GameModel.Friends.GetFriendByID(player.ID) is { FriendStatus: FriendStatus.Friend };
            var source = new HZSourceScreenInfo { InboxScreenMode = InboxScreenMode.Friends };
            yield return Entry(Sign.Hero, "view_character", new ShowPlayerCommand(
                player.Name, ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source));
            if (isFriend) yield return Entry(Sign.Write, "compose", new OpenMailCommand(MailScreenMode.Create, player.Name));
            yield return Entry(Sign.Arena, "attack_player", new AttackPlayerCommand(player, FightOrigin.FriendsList));
            if (GameModel.Underworld.CanLure)
                yield return Entry(Sign.Lure, "lure_hero_button", new LurePlayerCommand(
                    player, new OpenFightScreenCommand(FightType.Underworld, FightOrigin.FriendsList) { UserTriggered = true }));
            // Both titles lead to the same step: the status goes back to Neutral, whether he was a
            // friend or ignored. The lists are told from the callback, not when the entry is
            // tapped.
            yield return Warning(
                Sign.Bin, isFriend ? "unfriend_player_confirmation_title" : "unignore_player_confirmation_title",
                new SetFriendStatusCommand(FriendStatus.Neutral, player.ID, _ => onFriendChanged?.Invoke()));
        }
    }
}

/// <summary>Opens the inbox, and the list of things to do in the town, by turns.</summary>
public sealed class OpenInboxCommand(InboxScreenMode mode = InboxScreenMode.None) : AUIAction
{
    private static readonly ScreenType[] Screens = [ScreenType.Inbox, ScreenType.ToDo];

    /// <summary>For ways back and links, which never mean the to-do list.</summary>
    public bool ForceInbox { get; init; }

    protected override void DoExecute()
    {
        // This comes before the choice by turns, so a tap during a transition does not ask for the
        // next screen.
        if (ScreenManager.Transition.Current != ScreenTransition.None) return;
        // ForceInbox passes the choice by turns over. The to-do list is then reached through the
        // town, and the mode is used for the inbox alone.
        var target = ForceInbox ? ScreenType.Inbox : ScreenManager.Choices.Cycle(Screens, includeDialogs: true);
        if (target == ScreenType.ToDo) new OpenTownCommand(checkCalendar: false, openTodo: true).Execute();
        else Open(ScreenType.Inbox, new InboxScreenProperties(mode));
    }
}

/// <summary>Reads or writes a mail.</summary>
/// <param name="playerName">To whom a new one goes. Without a name the last draft comes back.</param>
public sealed class OpenMailCommand(MailScreenMode mode, long id = 0, string playerName = "") : AUIAction
{
    public OpenMailCommand(MailScreenMode mode, string playerName) : this(mode, 0, playerName) { }

    protected override void DoExecute()
    {
        // What is being written is stored first, because the pane opened below may show another
        // message, and because GetNewMessage may bring the stored draft back.
        MailScreen.PersistCurrentInput();
        // What is shown can differ from what was asked, so mode stays as it is and the check at
        // the end can still use it.
        var shown = mode;
        Message? message = null;
        // With an unknown id the landscape layout falls back to a new mail, while portrait opens
        // the asked mode with a null message. Such a fallback from Read does not bring up the
        // notice about sending, because mode is still Read.
        if (mode is MailScreenMode.Reply or MailScreenMode.Read)
        {
            message = GameModel.Messages.GetMessageFromID(id);
            // Beside the inbox there is always something to do.
            if (message == null && !ScreenManager.IsPortrait) (shown, message) = (MailScreenMode.Create, GetNewMessage());
        }
        else if (mode == MailScreenMode.Create && Restrictions.CanSendMail(GameModel)) message = GetNewMessage();
        // The message is null for Sent and Empty, for a Create by somebody who may not send, and
        // for an unknown id in portrait. The screen has to cope with that.
        OpenPane(ScreenType.Mail, new MailScreenProperties(shown, message));
        // Before anything is written in vain.
        if (mode is MailScreenMode.Create or MailScreenMode.Reply && !Restrictions.CanSendMail(GameModel)) Say("mail_title", "mail_too_young");
    }

    /// <summary>
    /// A given name wins over the draft, so writing to a friend starts an empty mail. The Sender
    /// field holds the addressee here.
    /// </summary>
    private Message GetNewMessage() =>
        playerName.Length == 0 && GameModel.Messages.NewMessageData is { } draft ? draft : new Message { Sender = playerName };
}

/// <summary>Shows a letter, after fetching its text if that is not here.</summary>
public sealed class ShowMessageCommand(long id) : AUIAction
{
    protected override void DoExecute()
    {
        // The callback is made before the request goes out, so it belongs to the choice of this
        // letter and not to whatever is chosen when the reply comes.
        var read = WhileChosen<long>(id, chosen => new OpenMailCommand(MailScreenMode.Read, chosen).Execute(), ScreenPosition.Right);
        new ReadMessageCommand(id, new ExecuteActionAction(() => read(id))).Execute();
    }
}

public sealed class OpenHTMLDialogAction(string url, string fallback)
    : OpenDialogAction<HTMLDialogProperties>(ScreenType.HTML, new HTMLDialogProperties(url, fallback));

public enum InboxScreenMode { None = 0, Inbox = 1, Battles = 2, Friends = 3, ToggleBattlesAndFriends = 4 }

public sealed record InboxScreenProperties(InboxScreenMode Mode) : IScreenProperties;

public enum MailScreenMode { None = 0, Create = 1, Reply = 2, Read = 3, Sent = 4, Empty = 5 }

/// <summary>
/// Message may be null, so Mode alone does not promise that there is something to show.
/// </summary>
public sealed record MailScreenProperties(MailScreenMode Mode, Message? Message) : IScreenProperties;

/// <summary>A page from the web, another one if there is none, or a text.</summary>
public sealed record HTMLDialogProperties(string URL = "", string FallbackURL = "", string PlainText = "") : IScreenProperties;
