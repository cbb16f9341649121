/*
 * Numbers the alert choices; Settings stores the chat level by its number.
 */
namespace VantorGames.HarnockAndZindle.SettingsModel;

public enum ChatAlertLevel { NoAlerts = 0, PrivateMessages = 1, ChatMessages = 2, AllMessages = 3 }

public enum PushNotificationLevel { NoNotifications = 0, VirbrationOnly = 1, SoundOnly = 2, SoundAndVibration = 3 }
