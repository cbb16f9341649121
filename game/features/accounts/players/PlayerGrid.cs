/*
 * Computes the measures of a grid of heroes and the neighbours of each for moving by direction.
 * Indices run row by row from 0 to Count - 1, and the last row may be short.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How many heroes stand in a row, how large each is, and who is beside whom. Rows and columns have no ends.</summary>
public readonly record struct PlayerGrid(int Count, bool IsUpright = false)
{
    public const float Gap = 24;

    public int PlayersPerRow => IsUpright ? Count switch { <= 1 => 1, <= 4 => 2, _ => 3 } : Count <= 3 ? 3 : 5;
    public Vector2 CellSize => IsUpright
        ? Count switch { <= 1 => new(836, 860), 2 => new(406, 660), <= 4 => new(398, 416), _ => new(254, 350) }
        : Count switch { <= 1 => new(720, 850), 2 => new(560, 810), 3 => new(476, 730), _ => new(268, 364) };
    public int Rows => (Count + PlayersPerRow - 1) / PlayersPerRow;
    public float Width => Math.Min(Count, PlayersPerRow) * (CellSize.X + Gap) - Gap;
    public float Height => Rows * (CellSize.Y + Gap) - Gap;

    public int Left(int player) => Beside(player, -1);
    public int Right(int player) => Beside(player, 1);

    public int Up(int player)
    {
        if (player >= PlayersPerRow) return player - PlayersPerRow;
        int fullRows = Count / PlayersPerRow;
        // With 7 heroes in rows of 5, player 1 wraps to 6 in the short row, while 3 has nobody
        // below and stays at 3.
        return player + PlayersPerRow * (player < Count % PlayersPerRow ? fullRows : fullRows - 1);
    }

    public int Down(int player) => player + PlayersPerRow < Count ? player + PlayersPerRow : player % PlayersPerRow;

    private int Beside(int player, int step)
    {
        int column = player % PlayersPerRow, first = player - column, length = Math.Min(PlayersPerRow, Count - first);
        // Adding length keeps the remainder from turning negative: left of 5 among 7 heroes gives
        // 5 + (0 - 1 + 2) % 2 = 6.
        return first + (column + step + length) % length;
    }
}
