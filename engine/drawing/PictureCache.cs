namespace VantorGames.Engine.Drawing;

/// <summary>
/// Keeps what is below as one picture in the window's own pixels until something in it changes. For what is costly to draw and
/// seldom changes: backgrounds, frames, long texts. It may be moved by an object above; moving this object itself draws it anew.
/// </summary>
public sealed class PictureCache : Component;
