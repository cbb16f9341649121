/*
 * Answers the chat commands that are listed under "/help advanced". A table leads from the command
 * word to an action, and the static Commands dictionary joins it once with the player and
 * developer tables, so a word may stand in only one of the three: a duplicate key would throw
 * while the class is initialised. TryHandleCommand fills _parameter before it runs an action and
 * clears the line afterwards, unless the action has set _keepsInput, directly or through Refuse.
 * Changes to the local settings go through ChangeSettings, which also saves and reports them.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.GuildsModel;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Commands for those who read the long list.</summary>
public sealed partial class HandleChatInputCommand
{
    private const string NoGuild = "You are not in a guild.";

    /// <summary>
    /// Plain text with no link to the table below: a new command appears in the help only when a
    /// line is added here too.
    /// </summary>
    private static readonly string[] AdvancedHelp =
    [
        "/clear - clear chat history", "/pid - quickly show player id", "/gid - quickly show guild id",
        "/coa [\"coa string\"] - get / set coat of arms", "/chatblink [0..4] - set chat blinking behavior", "/ver - display version info",
        "/hidegoldframe [0|1] - hide / unhide your golden frame", "/redgreen [1|0] - red/green accessibility mode",
        "/time - show server date and time", "/mushroomspaid - show the amount of bought mushrooms",
        "/mushroomsfree - show the amount of gained mushrooms",
    ];

    /// <summary>
    /// Being a property, it does not depend on the order in which the static fields of the partial
    /// class are set when Commands reads it. Keys are compared exactly, so "/Clear" is not found.
    /// </summary>
    private static Dictionary<string, Action<HandleChatInputCommand>> AdvancedCommands => new()
    {
        ["advanced"] = _ => ShowAdvancedHelp(),
        ["clear"] = _ => Console.Clear(),
        ["pid"] = line => Msg($"Player id is {line.GameModel.Players.Own.ID}."),
        ["gid"] = line =>
        {
            if (line.GameModel.Guilds.HasOwnGuild) Msg($"Guild id is {line.GameModel.Guilds.OwnGuildID}.");
            else line.Refuse(NoGuild);
        },
        ["coa"] = line => line.HandleCoatOfArms(),
        ["chatblink"] = line =>
        {
            // A missing, unreadable or negative number becomes 0, and one that is too high becomes
            // AllMessages, so the cast and the text ID below stay within the known modes.
            int mode = Math.Clamp(ToIntParam(line._parameter), 0, (int)ChatAlertLevel.AllMessages);
            line.ChangeSettings(settings => settings.ChatBlink = (ChatAlertLevel)mode,
                $"Chat blinking mode is {mode} ({LocaProvider.Localize($"chat_blink_setting_{mode}")})");
        },
        ["ver"] = line => Msg(LocaProvider.Localize("version_info_full", Config.AppVersion, $"{line.GameModel.Server.Version}")),
        ["hidegoldframe"] = line => new PlayerHideGoldFrameRequest(ToBoolParam(line._parameter))
        {
            ResponseAction = _ => Msg($"Golden frame is {(line.GameModel.Players.Own.HideGoldFrame ? "hidden" : "displayed")}"),
        }.Execute(),
        ["redgreen"] = line =>
        {
            // Only "1" and "on" switch it on. Anything else, even no parameter, switches it off.
            bool isOn = ToBoolParam(line._parameter);
            line.ChangeSettings(settings => settings.RedGreenAccessibility = isOn, $"red/green accessibility mode is {(isOn ? "on" : "off")}");
        },
        ["time"] = line =>
        {
            // The cast drops fractions of a second. The result has offset zero, so the time is not
            // moved into the time zone of the device.
            var time = DateTimeOffset.FromUnixTimeSeconds((long)line.GameModel.Server.EstimatedServerTime);
            Msg(string.Create(CultureInfo.InvariantCulture, $"Server time is {time:MM-dd-yyyy HH:mm:ss}."));
        },
        ["mushroomspaid"] = line => Msg($"Mushrooms bought: {line.GameModel.Players.Own.MushroomsPaid}"),
        ["mushroomsfree"] = line => Msg($"Mushrooms gained: {line.GameModel.Players.Own.MushroomsGained}"),
    };

    private static void ShowAdvancedHelp()
    {
        Heading("Advanced commands:");
        foreach (string line in AdvancedHelp) Info(line);
    }

    /// <summary>Without a parameter the arms of the guild are written into the line, to be copied.</summary>
    private void HandleCoatOfArms()
    {
        // The guild is checked first, for reading as well as for editing. When the edit succeeds,
        // no branch is left to run and TryHandleCommand clears the line.
        if (GameModel.Guilds.Own is not { } guild) Refuse(NoGuild);
        else if (_parameter.Length > 0 && !EditCoatOfArms(new COA(Name))) Refuse("Only works in own guild screen.");
        else if (_parameter.Length == 0)
        {
            // Without this, TryHandleCommand would clear the line right after SetInput has filled
            // it.
            _keepsInput = true;
            Console.SetInput($"/coa {guild.COA}");
        }
    }

    /// <summary>
    /// False when no guild screen is found, when it cannot edit arms, or when it declines. The
    /// caller gives the same answer to all three.
    /// </summary>
    private static bool EditCoatOfArms(COA coa) =>
        ScreenManager.GetScreen<GuildScreenProperties>(ScreenType.GuildInfo, searchInSubscreens: true) is IEditsCoatOfArms screen
        && screen.TryEditCoatOfArms(coa);

    /// <summary>
    /// The message is built by the caller before the change runs, so it must be made from the new
    /// value and not read from the settings.
    /// </summary>
    private void ChangeSettings(Action<Settings> change, string message)
    {
        change(GameModel.Settings);
        GameModel.Settings.SaveInPreferences();
        Msg(message);
    }
}

/// <summary>A screen on which the player can go on with a coat of arms that he has typed.</summary>
public interface IEditsCoatOfArms
{
    /// <summary>False unless it shows his own guild.</summary>
    bool TryEditCoatOfArms(COA coa);
}
