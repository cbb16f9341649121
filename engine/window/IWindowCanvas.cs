namespace VantorGames.Engine.Window;

/// <summary>A way to bring a picture into a window.</summary>
internal interface IWindowCanvas : IDisposable
{
    string Name { get; }
    /// <summary>Nothing, when this way does not work any more.</summary>
    SKCanvas? Begin(SKSizeI size);
    /// <summary>Shows the picture. False, when it is lost.</summary>
    bool End(ReadOnlySpan<SKRectI> changed);
}
