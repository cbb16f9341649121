/*
 * Ties the general keys of the game to ready-made commands. Bind hands a KeyInputHandler the rows
 * of one table from top to bottom, then adds two keys that open the chat with a prepared text, but
 * only on some servers. The server is looked at once, during the call, so Bind itself does not
 * react to a later change of server.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The keys that lead to a place from everywhere. The first row wins when two are let go together.</summary>
public static class Shortcuts
{
    public static void Bind(KeyInputHandler keys)
    {
        // X and Escape share this one action, so both do the same.
        var back = new CloseCurrentScreenAction();
        (Key Key, ACommand Command)[] rows =
        [
            (Key.A, new OpenArenaCommand()),
            (Key.B, new OpenInboxCommand(InboxScreenMode.Battles)),
            (Key.C, new OpenCharacterCommand()),
            (Key.D, new OpenDungeonsOverviewCommand()),
            (Key.F, new OpenFortressCommand()),
            (Key.G, new OpenOwnGuildCommand()),
            (Key.H, new OpenRankingCommand(RankingType.Toggle)),
            (Key.I, new OpenInboxCommand(InboxScreenMode.Inbox)),
            (Key.K, new OpenPetsCommand()),
            (Key.L, new OpenInboxCommand(InboxScreenMode.ToggleBattlesAndFriends)),
            (Key.M, new OpenShopCommand(ShopType.Magic)),
            (Key.O, new OpenOptionsCommand(OptionScreenTab.Settings)),
            (Key.P, new OpenInboxCommand(InboxScreenMode.Inbox)),
            (Key.Q, new TogglePlayerSelectCommand()),
            (Key.R, new OpenWheelCommand()),
            (Key.S, new OpenStableCommand()),
            (Key.T, new OpenTavernCommand()),
            (Key.U, new OpenUnderworldCommand()),
            (Key.W, new OpenShopCommand(ShopType.Weapon)),
            (Key.X, back),
            (Key.Z, new OpenCityGuardCommand()),
            (Key.Space, new ShowChatCommand(show: true)),
            (Key.Escape, back),
        ];
        foreach (var (key, command) in rows) keys.BindGeneralKeys(key, command);
        // The server must be marked not live and also be a test or dev one. A server that is none
        // of the three, or no server at all, ends the method here.
        if (GameModelManager.CurrentGameModel.Server is not ({ IsLive: false } and ({ IsTest: true } or { IsDev: true }))) return;
        var bless = new ShowChatCommand(show: true, "/bless ");
        keys.BindGeneralKeys(Key.Slash, bless);
        keys.BindGeneralKeys(Key.Minus, bless);
    }
}
