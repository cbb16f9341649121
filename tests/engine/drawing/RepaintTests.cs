/*
 * Compares the window, which is repainted piece by piece, with a snapshot that draws the whole
 * scene at once. Play grows and changes a random tree of nodes and lets ShowsWholePicture compare
 * after each step. Grow makes a node with random parts and Change alters an existing one. The dice
 * are seeded, so a run that fails can be repeated with its number.
 */
using System.Numerics;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Drawing;

/// <summary>Only what has changed is painted, yet the picture is always the one that painting all would give.</summary>
public sealed class RepaintTests
{
    private static readonly Sprite Face = Mosaic.Sprite("AB/CD");

    [Fact]
    public void Painting_the_changes_gives_the_same_picture_as_painting_all() => Assert.All(Enumerable.Range(0, 400), Play);

    [Theory]
    [InlineData(Masking.None)]
    [InlineData(Masking.Outside)]
    public void A_picture_that_leaves_its_mask_divides_a_fading_group_also_where_it_is_not_painted(Masking masking)
    {
        using var stage = new TestStage(160, 120);
        stage.Loop.Fit = _ => 1;
        var mask = Put(stage.Loop.Scene.Root, x: 0, size: 60, new Mask());
        var group = Put(mask, x: 0, size: 40, new Group { Alpha = 0.5f });
        Put(group, x: 0, size: 40, new Image(null) { Color = new(1, 0, 0) });
        // Lies 70 to the left, beyond the mask that reaches 30 from its middle, yet shows because
        // of its masking. The later change happens far from it, so the repaint must treat the
        // group alike without painting this picture.
        Put(group, x: -70, size: 10, new Image(null) { Masking = masking });
        var upper = new Image(null);
        Put(group, x: 10, size: 10, upper);
        // The first frame paints everything. Only the change of colour after it leads to a repaint
        // of a part, which is what the test is about.
        stage.Frame();
        upper.Color = new(0, 0, 1);
        stage.Frame();
        Assert.True(ShowsWholePicture(stage));

        static Node Put(Node parent, int x, int size, Component part)
        {
            var node = new Node();
            (node.Rect.Position, node.Rect.Size) = (new(x, 0), new(size));
            node.Add(part);
            parent.AddChild(node);
            return node;
        }
    }

    private static void Play(int seed)
    {
        using var stage = new TestStage(160, 120);
        stage.Loop.Fit = _ => 1;
        // The root stays first in the list, and destroyed nodes stay in it too; drawing one of
        // those grows a new node under the root instead.
        List<Node> things = [stage.Loop.Scene.Root];
        var dice = new Random(seed);
        for (int step = 0; step < 30; step++)
        {
            var thing = things[dice.Next(things.Count)];
            if (thing.IsGone || things.Count < 4) things.Add(Grow(things[0], dice));
            else Change(thing, things, dice);
            stage.Frame();
            Assert.True(ShowsWholePicture(stage), $"The pictures differ after step {step}.");
        }
    }

    private static Node Grow(Node parent, Random dice)
    {
        var node = new Node();
        // Doubled whole numbers from 10 to 68 have whole halves, so the edges round the middle
        // fall on whole pixels.
        node.Rect.Size = 2 * new Vector2(dice.Next(5, 35), dice.Next(5, 35));
        node.Rect.Position = new(dice.Next(-70, 70), dice.Next(-50, 50));
        // Five of eight throws add a part; the other three leave a plain node.
        switch (dice.Next(8))
        {
            case 0: node.Add(new Mask { Inverted = dice.Next(2) == 0, Sprite = dice.Next(2) == 0 ? Face : null }); break;
            case 1: node.Add(new Group { Alpha = dice.Next(3) / 2f }); break;
            case 2: node.Add(new CanvasOrder { Order = dice.Next(3) }); break;
            case 3: node.Add(new PictureCache()); break;
            case 4: node.Add(new Underlay()); break;
        }
        // Pictures within a cache, on this node or above it, are kept to Inside. The parent is
        // asked directly, since the node is not attached yet.
        var masking = node.Get<PictureCache>() != null || parent.GetAbove<PictureCache>() != null ? Masking.Inside : (Masking)dice.Next(3);
        if (dice.Next(5) > 0) node.Add(new Image(dice.Next(3) > 0 ? Face : null) { Color = new(1, 0.5f, 0), Masking = masking });
        parent.AddChild(node);
        return node;
    }

    private static void Change(Node node, List<Node> things, Random dice)
    {
        bool isRoot = node.Parent == null;
        // The root only throws 0 or 1, which both grow a child, so it is never moved, hidden or
        // destroyed.
        switch (dice.Next(isRoot ? 2 : 11))
        {
            case < 3: things.Add(Grow(node, dice)); break;
            case 3: node.Rect.Position += new Vector2(dice.Next(-30, 30), dice.Next(-30, 30)); break;
            case 4: node.Rect.Turn = dice.Next(4) * 90; break;
            case 5: node.SetActive(!node.ActiveSelf); break;
            case 6: node.Destroy(); break;
            case 7: node.SiblingIndex = dice.Next(4); break;
            case 8: node.Rect.Size = new(2 * dice.Next(5, 35)); break;
            // Moves go only to the root, so a picture with another masking never comes under a
            // cache.
            case 9: node.SetParent(things[0]); break;
            case 10 when node.Get<Image>() is { } image: image.Color = new(0, 0, dice.Next(3) / 2f); break;
        }
    }

    private static bool ShowsWholePicture(TestStage stage)
    {
        using var painted = stage.Picture();
        using var whole = Snapshot.Of(stage.Loop.Scene);
        using var first = painted.PeekPixels();
        using var second = whole.PeekPixels();
        for (int y = 0; y < first.Height; y++)
            for (int x = 0; x < first.Width; x++)
            {
                // Snapshot colours are not multiplied by their alpha, so this is done before
                // comparing: red 255 at alpha 128 is 128 on the black window.
                var (a, b) = (first.GetPixelColor(x, y), second.GetPixelColor(x, y));
                // The window is black where nothing is; smooth edges may differ by their rounding.
                if (Math.Abs(a.Red - b.Red * b.Alpha / 255) > 3 || Math.Abs(a.Blue - b.Blue * b.Alpha / 255) > 3) return false;
            }
        return true;
    }
}
