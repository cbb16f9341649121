/*
 * Numbers mail states and contact relations; Friends lists Neutral with Ignore.
 */
namespace VantorGames.HarnockAndZindle.MessageModel;

public enum MessageStatus { Unread = 0, Read = 1, Replied = 2, Delete = 9 }

public enum FriendStatus { Ignore = -1, Neutral = 0, Friend = 1 }
