/*
 * Turns an error message of the server into a title id, a text id and the values that the text
 * needs. Title and text are looked up separately, but both try the Irregular table first, then the
 * locks and an id generated from the message, and end in a fallback. The caller has to look at
 * hasLocalizedError, because the message may come back as raw words instead of an id. Generated
 * ids are used only if LocaProvider has them.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The server names its errors in plain words. Their texts carry the same words in their ids, but for a few.</summary>
public static class ErrorLocaHelper
{
    /// <summary>
    /// The space at the end belongs to the prefix: what follows it is parsed as a number, starting
    /// at the length of this constant.
    /// </summary>
    private const string AdminLock = "admin lock ";
    private const string PaymentLock = "payment lock ";
    /// <summary>Says that something went wrong, for errors that nobody has described.</summary>
    private const string UnknownTitle = "raid_name_049";

    /// <summary>
    /// Keys must match the whole message, including case and underscores. The two spellings of the
    /// full backpack are therefore separate entries, and they lead to different texts.
    /// </summary>
    private static readonly Dictionary<string, (string Title, string Text)> Irregular = new()
    {
        ["sessionStringLength"] = ("error_sessionid_invalid_title", "error_sessionid_invalid_text"),
        ["name_is_not_avaible"] = ("error_name_not_available_title", "error_name_not_available_text"),
        ["name_is_not_available"] = ("error_name_not_available_title", "error_name_not_available_text"),
        ["mail not avaible"] = ("error_mail_not_available_title", "error_mail_not_available_text"),
        ["groupname is not available"] =
            ("found_guild_error_groupname_is_not_available_title", "found_guild_error_groupname_is_not_available_text"),
        ["no free workers"] = ("fort_error_no_free_workers_title", "fort_error_no_free_workers_text"),
        ["fortress cannot exceed store limit"] = ("error_sandbox_error_title", "fort_secret_resource_depot_error_over_capacity"),
        ["group is full"] = ("other_player_error_group_is_full_title", "other_player_error_group_is_full_text"),
        ["description too long"] = (
            "error_description_may_not_be_more_then_240_characters_title", "error_description_may_not_be_more_then_240_characters_text"),
        ["your_backpack_is_full"] = ("error_need_free_backpack_slot_title", "error_need_free_backpack_slot_text"),
        ["your backpack is full"] = ("error_need_a_free_slot_title", "error_need_a_free_slot_text"),
        ["speedserver is finished soon"] = ("error_speedserver_is_finished_title", "error_speedserver_is_finished_soon_text"),
        ["too many messages"] = ("message_send_error_title", "message_send_error_too_many_messages"),
        ["recipient not found"] = ("other_player_error_player_not_found_title", "error_send_pm_player_not_found"),
    };

    /// <summary>
    /// Compares only the beginning, because the end of the lock follows in the same message.
    /// </summary>
    public static bool IsAdminLockError(Response response) => response.ErrorMessage.HasPrefix(AdminLock);
    public static bool IsPaymentLockError(Response response) => response.ErrorMessage.HasPrefix(PaymentLock);

    public static string GetErrorTitle(Response response)
    {
        // The dictionary does not accept a null key, so a missing message is looked up as an empty
        // one, which has no entry.
        if (Irregular.TryGetValue(response.ErrorMessage ?? "", out var irregular)) return irregular.Title;
        // Both kinds of lock share one title, and this comes before the generated id, so a lock
        // never gets a title of its own.
        if (IsAdminLockError(response) || IsPaymentLockError(response)) return "character_locked";
        return GetGeneratedID(response, "_title") is { Length: > 0 } title ? title : UnknownTitle;
    }

    /// <summary>The id of the text, or the server's own words when it has none.</summary>
    public static string GetErrorMessage(Response response, out bool hasLocalizedError)
    {
        string error = response.ErrorMessage ?? "";
        // Set before the early returns, each of which yields an id. Only the raw message at the
        // end takes it back.
        hasLocalizedError = true;
        if (Irregular.TryGetValue(error, out var irregular)) return irregular.Text;
        // A message ending in "-1" means a lock without end. For any other, GetErrorMessageValues
        // supplies the time at which it ends.
        if (IsAdminLockError(response))
            return error.EndsWith("-1", StringComparison.Ordinal) ? "error_admin_lock_permanent_text" : "error_admin_lock_time_text";
        // Stands before the payment lock, so a text written for one exact lock message wins over
        // the general one. Admin locks have returned by now.
        if (GetGeneratedID(response, "_text") is { Length: > 0 } text) return text;
        if (IsPaymentLockError(response)) return "error_payment_lock_text";
        hasLocalizedError = false;
        return error;
    }

    /// <summary>What the text of an error needs to know.</summary>
    public static string[]? GetErrorMessageValues(Response response, GameModel model)
    {
        switch (response.ErrorMessage)
        {
            case "not 24 hours member":
                // The waiting time ends one day after the player joined the guild, so that moment
                // is shown and not the join date.
                return [LocalTime(model, model.Players.Own.GuildJoinDate + Periods.Day)];
            // Two errors share this case because both texts take the same number.
            case "pet is not hungry" or "this pet is not in your collection":
                return [model.Pets.MaxFruitFeedCount.ToString(CultureInfo.InvariantCulture)];
            case "speedserver is finished":
                // The config may be missing, and so may its link. An empty string is passed on
                // then, so the array still holds one value.
                return [LinkCreator.MakeLinksClickable(model.Config?.link_speed_hof ?? "", trustSource: false)];
            // The message has to start with the prefix and the rest must parse as a whole number.
            // If it does not, the switch goes on to the default and no value is given.
            case { } error when IsAdminLockError(response)
                && long.TryParse(error.AsSpan(AdminLock.Length), NumberStyles.Integer, CultureInfo.InvariantCulture, out long end):
                return [LocalTime(model, end)];
            // Null tells the caller that the text takes no values.
            default:
                return null;
        }
    }

    /// <summary>The part of the game that failed may have a text of its own.</summary>
    private static string GetGeneratedID(Response response, string suffix)
    {
        if (response.ErrorMessage is not { Length: > 0 } error) return "";
        // Spaces become underscores, so "gold low" from the group "fort" gives error_gold_low_text
        // and, more specific, fort_error_gold_low_text.
        string id = $"error_{error.Replace(' ', '_')}{suffix}", ofGroup = $"{response.Group.Replace(' ', '_')}_{id}";
        // The group's text wins if it exists, then the general one. An empty result means that
        // neither does, and both callers test its length to go on to their next choice.
        return response.Group.Length > 0 && LocaProvider.HasLoca(ofGroup) ? ofGroup : LocaProvider.HasLoca(id) ? id : "";
    }

    /// <summary>With its day: a lock can last for weeks, and a newcomer waits until tomorrow.</summary>
    private static string LocalTime(GameModel model, long timestamp) =>
        TimeLocaHelper.LocalizeListsTime(model.Server.ToWallClock(timestamp));
}
