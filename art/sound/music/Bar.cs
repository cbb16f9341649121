/*
 * Turns the text of one bar into timed marks. Parse reads the signs from left to right with a
 * cursor counted in steps; signs such as ! or ( set state that a later note takes up, while notes,
 * holds and rests take time. Tune.ReadPart calls it for each bar by itself, so an open slur or a
 * pending touch ends at the bar line. What crosses the line is Held, with which Score.Read
 * lengthens notes already written.
 */
namespace VantorGames.Art.Sound.Music;

/// <summary>How a note is touched.</summary>
internal enum Touch { Plain, Accent, Flick, Turn, Slide }

/// <summary>One written note. <paramref name="Sign"/> is 'n' for a scale degree, or one of the letters for chords and drums.</summary>
internal readonly record struct Mark(float Step, float Length, char Sign, int Degree, int Bend, Touch Touch, bool Joined);

/// <summary>One bar of one part. <paramref name="Held"/> is for how many steps the last note of the bar before rings on.</summary>
internal sealed record Bar(List<Mark> Marks, float Held)
{
    public static Bar Parse(string text, int steps, string where)
    {
        var marks = new List<Mark>();
        var touch = Touch.Plain;
        float step = 0, size = 1, held = 0;
        // slurBegun turns true after the first note inside the brackets, so (12) joins 2 to 1 but
        // not 1 to the note before it.
        bool slur = false, slurBegun = false, together = false;
        int ringing = 0; // how many of the last marks a hold makes longer
        for (int i = 0; i < text.Length; i++)
        {
            char sign = text[i];
            switch (sign)
            {
                case ' ':
                    break;
                case '!':
                    touch = Touch.Accent;
                    break;
                case '^':
                    touch = Touch.Flick;
                    break;
                case '~':
                    touch = Touch.Turn;
                    break;
                case '/':
                    touch = Touch.Slide;
                    break;
                case '(':
                    (slur, slurBegun) = (true, false);
                    break;
                case ')':
                    slur = false;
                    break;
                case '[':
                    (together, ringing) = (true, 0);
                    break;
                case ']':
                    together = false;
                    step += size;
                    break;
                case '<':
                    // Two signs in a group get half a step each, three get a third; an empty group
                    // counts as one sign, which avoids dividing by zero.
                    size = 1f / Math.Max(1, text[(i + 1)..text.IndexOf('>', i)].Count(IsStep));
                    break;
                case '>':
                    size = 1;
                    // Three thirds may not add up to a whole step exactly, and Score.Weight
                    // compares steps for equality.
                    step = MathF.Round(step);
                    break;
                case '.':
                    // A hold after a silence must not revive the note before it: 5.- leaves the 5
                    // one step long.
                    ringing = 0;
                    step += size;
                    break;
                case '-':
                    // Holds count only while they open the bar: --.- gives 2, since after the rest
                    // held is 2 but step is 3.
                    held += marks.Count == 0 && held == step ? size : 0;
                    for (int last = 1; last <= ringing; last++)
                        marks[^last] = marks[^last] with { Length = marks[^last].Length + size };
                    step += size;
                    break;
                case >= '1' and <= '7' or 'r' or 'f' or 'l' or 'm' or 'h' or 'c' or 'D' or 't' or 'k':
                    int degree = sign is >= '1' and <= '7' ? sign - '0' : 0, bend = 0;
                    // Moving i here keeps these signs from the outer switch, which would reject
                    // them. 1' becomes degree 8, 7, becomes 0, and 4# stays degree 4 with a bend
                    // of 1.
                    for (; i + 1 < text.Length && "',#b".Contains(text[i + 1]); i++)
                    {
                        degree += text[i + 1] == '\'' ? 7 : text[i + 1] == ',' ? -7 : 0;
                        bend += text[i + 1] == '#' ? 1 : text[i + 1] == 'b' ? -1 : 0;
                    }
                    marks.Add(new Mark(step, size, sign is >= '1' and <= '7' ? 'n' : sign, degree, bend, touch, slur && slurBegun));
                    // Counting the notes of a chord lets one hold reach them together: [15]- makes
                    // both two steps long.
                    ringing = together ? ringing + 1 : 1;
                    step += together ? 0 : size;
                    (touch, slurBegun) = (Touch.Plain, slur);
                    break;
                default:
                    throw new FormatException($"Unknown sign '{sign}' in {where}.");
            }
        }
        if (MathF.Abs(step - steps) > 0.01f)
            throw new FormatException($"{where} has {step} steps instead of {steps}: {text}");
        return new Bar(marks, held);
    }

    /// <summary>
    /// A b is a flat and takes no time, so 7b1 in a group counts as two signs.
    /// </summary>
    private static bool IsStep(char sign) => char.IsLetterOrDigit(sign) && sign != 'b' || sign is '-' or '.';
}
