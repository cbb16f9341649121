namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Whoever reads what was said before stays there, until he says something himself. Everybody else sees the newest line.</summary>
public sealed partial class ChatPanel
{
    private const float NearEnd = 50;

    private (float Log, float Room) _heights;
    private bool _isAtEnd = true;
    private int _lineCount;

    private void ShowNewest()
    {
        _lines.VerticalNormalizedPosition = 0;
        _isAtEnd = true;
    }

    /// <summary>Only the player leaves the end. New lines, the bar that makes them narrower, and a lower window do not lead away from it.</summary>
    private void FollowNewest()
    {
        var (log, room) = (_lines.Content.Rect, _lines.Viewport.Rect.Height);
        if ((log.Height, room) == _heights) _isAtEnd = log.Height - log.Position.Y - room < NearEnd;
        else if (_isAtEnd) ShowNewest();
        _heights = (log.Height, room);
    }

    /// <summary>A full log loses its oldest line with each new one, and all others move up. Here that line can still be measured.</summary>
    private void KeepPlace(int lineCount)
    {
        var log = _lines.Content.Rect;
        if (lineCount == _lineCount && !_isAtEnd) log.Position = log.Position with { Y = Math.Max(0, log.Position.Y - _log.FirstLineHeight) };
        _lineCount = lineCount;
    }
}
