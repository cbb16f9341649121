namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A place in the tournament: its number at the left, its points at the right. The player's own is lit, and none can be pressed.</summary>
public abstract class AStandingRow : Row
{
    private readonly Image _ownHighlight = Artwork.Frame("row_selected");
    private readonly Label _rankText = new Label().ToRight(), _scoreText = new Label().ToRight();

    /// <param name="rankWidth">Room for the largest number.</param>
    protected AStandingRow(float height, float rankWidth) : base(height)
    {
        Button!.Enabled = false;
        this.With(_ownHighlight.Fill(0, 0, 0, RowGap), _rankText.At(8, 0, rankWidth, height), _scoreText.Fill(620, 0, 26, RowGap));
    }

    /// <param name="score">With its sign.</param>
    protected void ShowStanding(string rank, string score, Role role, bool isOwn)
    {
        (_rankText.Text, _rankText.Role, _scoreText.Text, _scoreText.Role) = (rank, role, score, role);
        _ownHighlight.Shown = isOwn;
    }

    protected static string WithSign(long points, Sign sign) => $"{points.ToNumberString()} {Artwork.InText(sign)}";
}
