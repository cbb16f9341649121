namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Whose reminder has which number at the device's scheduler.</summary>
public readonly record struct ScheduledNotification(int PlayerID, int ServerID, int NotificationID);

/// <summary>
/// What is known of the reminders after a restart. Its file is a row of little-endian 32-bit numbers: the last id that was handed out,
/// the count of entries, and three for each entry.
/// </summary>
public sealed class NotificationState
{
    private const int IDLimit = 65535;

    public int LastID { get; private set; }
    public List<ScheduledNotification> ScheduledNotifications { get; } = [];

    /// <summary>Of a damaged file, all counts that stands before the damage.</summary>
    public static NotificationState Load(string path)
    {
        var state = new NotificationState();
        try
        {
            if (!File.Exists(path)) return state;
            using var file = new BinaryReader(File.OpenRead(path));
            state.LastID = file.ReadInt32();
            for (int left = file.ReadInt32(); left > 0; left--)
            {
                var entry = new ScheduledNotification(file.ReadInt32(), file.ReadInt32(), file.ReadInt32());
                if (entry is { PlayerID: > 0, ServerID: > 0, NotificationID: > 0 }) state.ScheduledNotifications.Add(entry);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Failed to read push notification data: {error.Message}");
        }
        return state;
    }

    public int TakeID() => LastID = (LastID + 1) % IDLimit;

    public void Save(string path)
    {
        try
        {
            string fresh = path + ".new";
            using (var file = new BinaryWriter(File.Create(fresh)))
            {
                file.Write(LastID);
                file.Write(ScheduledNotifications.Count);
                foreach (var (playerID, serverID, notificationID) in ScheduledNotifications)
                {
                    file.Write(playerID);
                    file.Write(serverID);
                    file.Write(notificationID);
                }
            }
            // A program that is killed while it writes leaves the last state whole.
            File.Move(fresh, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Failed to write push notification data: {error.Message}");
        }
    }
}
