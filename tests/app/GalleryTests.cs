/*
 * Opens every page of the gallery and then throws 600 random inputs at it, one in each frame. An
 * exception on the way fails the test, and so does memory that has grown too much by the end.
 */
using System.Numerics;
using VantorGames.Engine.Input;
using VantorGames.Tests;

namespace VantorGames.App.Tests;

public sealed class GalleryTests
{
    /// <summary>Somebody presses, pulls, scrolls and types without any sense.</summary>
    [Fact]
    public void Random_input_breaks_nothing_and_leaves_no_garbage()
    {
        using var stage = new TestStage(640, 360);
        stage.Show(new Gallery.Gallery());
        // A fixed seed repeats the same inputs in every run, so a failure can be found again.
        var random = new Random(7);
        // Every page is shown and painted once before memory is measured, so that what is loaded
        // at first sight does not count as garbage.
        foreach (string page in Gallery.Gallery.PageNames)
        {
            stage.Click(page);
            stage.Advance(1);
            stage.Picture().Dispose();
        }
        long before = Memory();
        for (int step = 0; step < 600; step++)
        {
            Play(stage, random);
            stage.Frame();
        }
        // Only growth is limited, to 8 million bytes; memory may shrink as far as it likes.
        Assert.InRange(Memory() - before, long.MinValue, 8_000_000);
    }

    private static void Play(TestStage stage, Random random)
    {
        var input = stage.Loop.Input;
        var point = new Vector2(random.Next(640), random.Next(360));
        // Of ten numbers, 0, 8 and 9 aside, each has its own input or shares one: a lone press is
        // rarer than a lone release, and a move between them makes a drag. 8 and 9 move the
        // pointer.
        switch (random.Next(10))
        {
            case 0: input.Add(new RawInput.Pressed(input.Pointer, (PointerButton)random.Next(3))); break;
            case 1 or 2: input.Add(new RawInput.Released(input.Pointer, (PointerButton)random.Next(3))); break;
            case 3:
                input.Add(new RawInput.Pressed(point));
                input.Add(new RawInput.Released(point));
                break;
            case 4: input.Add(new RawInput.Wheel(new(random.Next(-2, 3), random.Next(-5, 6)))); break;
            case 5: input.Add(new RawInput.Typed("Żaba 中")); break;
            case 6 or 7:
                var key = (Key)random.Next(Enum.GetValues<Key>().Length);
                input.Add(new RawInput.KeyDown(key, (KeyModifiers)random.Next(8), random.Next(5) == 0));
                input.Add(new RawInput.KeyUp(key));
                break;
            default: input.Add(new RawInput.Moved(point)); break;
        }
    }

    /// <summary>
    /// Collects first, so that only what is still held counts.
    /// </summary>
    private static long Memory() => GC.GetTotalMemory(forceFullCollection: true);
}
