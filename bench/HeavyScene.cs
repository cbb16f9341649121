/*
 * Measures one frame of a crowded scene, in milliseconds or in bytes. Fill builds the same scene
 * for each measurement. Frame draws it in a real window and, unless it is cached, turns the
 * pictures before each frame, so that no two frames are alike. The two idle measurements draw into
 * a bitmap and change nothing between frames.
 */
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Text;
using VantorGames.Engine.Window;

namespace VantorGames.Bench;

/// <summary>A background as large as the window, 250 pictures of 48 pixels and 60 texts, at 1280 x 720.</summary>
internal static class HeavyScene
{
    private static readonly SKSizeI Size = new(1280, 720);

    public static Figure Frame(bool usesGraphicsCard, bool isCached = false)
    {
        using var window = GameWindow.Open("Measuring", Size, Size, usesGraphicsCard ? DrawingPath.OpenGl : DrawingPath.Memory);
        if (window == null) return Figure.NoDisplay;
        using var display = new WindowDisplay(window, waitsForDisplay: false);
        using var loop = new GameLoop(TimeProvider.System, display, window);
        // Fill hands back the 250 pictures alone, so the background and the texts stay still while
        // these turn.
        var things = Fill(loop.Scene.Root);
        if (isCached) loop.Scene.Root.Add(new PictureCache());
        return Figure.Milliseconds(() =>
        {
            window.Collect(loop.Input);
            // A cached scene is marked instead of turned: its things keep their places, and the
            // frame is the one of a resting scene.
            if (isCached) loop.Scene.MarkPicture();
            else foreach (var thing in things) thing.Rect.Turn += 1;
            loop.Frame();
        });
    }

    public static Figure IdleFrame()
    {
        using var loop = new GameLoop(TimeProvider.System, new BitmapDisplay(Size.Width, Size.Height));
        Fill(loop.Scene.Root);
        return Figure.Milliseconds(loop.Frame);
    }

    public static Figure IdleBytes()
    {
        using var loop = new GameLoop(TimeProvider.System, new BitmapDisplay(Size.Width, Size.Height));
        Fill(loop.Scene.Root);
        return Figure.Bytes(loop.Frame);
    }

    private static List<Image> Fill(Node root)
    {
        var background = new Image(new Sprite(Paint(2560, 1440)));
        background.Rect.Stretch();
        root.AddChild(background);
        List<Image> pictures = [];
        Sprite[] sprites = [.. Enumerable.Range(0, 30).Select(_ => new Sprite(Paint(256, 256)))];
        for (int i = 0; i < 250; i++)
        {
            // 250 pictures share 30 sprites, so picture 30 uses the sprite of picture 0 again.
            // They stand in rows of 20: picture 45 is in column 5 of row 2, at x = -1200 + 5 * 126
            // = -570 and y = -600 + 2 * 84 = -432.
            var picture = new Image(sprites[i % sprites.Length]);
            (picture.Rect.Size, picture.Rect.Position) = (new(96), new(-1200 + i % 20 * 126, -600 + i / 20 * 84));
            root.AddChild(picture);
            pictures.Add(picture);
        }
        for (int i = 0; i < 60; i++)
        {
            var text = new TextBlock { Value = $"The {i}th rumour of the tavern", Size = 40 };
            (text.Rect.Size, text.Rect.Position) = (new(700, 60), new(-900 + i % 4 * 600, -600 + i / 4 * 84));
            root.AddChild(text);
        }
        return pictures;
    }

    private static Texture Paint(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(170, 120, 60) };
        // Only the background is wider than 256 and gets an opaque ground. The corners around the
        // oval of a picture stay transparent, so pictures have to be blended with what lies
        // beneath them.
        surface.Canvas.Clear(width > 256 ? SKColors.DarkSlateGray : SKColors.Transparent);
        surface.Canvas.DrawOval(width / 2f, height / 2f, width / 2f - 4, height / 2f - 4, paint);
        return new Texture("thing", surface.Snapshot());
    }
}
