/*
 * Gives the wheel types and fortune guy moods their numbers.
 */
namespace VantorGames.HarnockAndZindle.WheelModel;

public enum WheelType { Normal = 0, New = 1, NewWithFruit = 2 }

public enum FortuneGuyMood { Normal = 0, Waiting = 1, Angry = 2, Happy = 3, SuperAngry = 4 }
