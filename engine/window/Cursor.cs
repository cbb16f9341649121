namespace VantorGames.Engine.Window;

public enum CursorShape { Arrow, Hand, Text, Grab, Grabbing, NotAllowed }

/// <summary>What the mouse looks like: a shape of the system, or a picture with the point of it that clicks, in its pixels.</summary>
public sealed record Cursor(CursorShape Shape, Sprite? Picture = null, Vector2 HotSpot = default)
{
    public static readonly Cursor Default = new(CursorShape.Arrow);
}
