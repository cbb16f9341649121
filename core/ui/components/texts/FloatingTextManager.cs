using VantorGames.Core.Loca;

namespace VantorGames.Core.UI.Components;

/// <summary>Lets floating texts rise and fade, and lends them out again.</summary>
public sealed class FloatingTextManager : SingletonBehaviour<FloatingTextManager>, IFrameStep
{
    // Units and shares a second.
    private const float MoveSpeed = 10;
    private const float FadeOutSpeed = 0.275f;

    /// <summary>They lie on it.</summary>
    public required Node Screen { get; init; }

    public static bool HasFloatingTexts => Instance?.FloatingTexts.Count > 0;
    /// <summary>The middle of the window, for messages that belong to nothing in it. An upright one shows only a part of the screens.</summary>
    public static Node Center => Instance?.Screen ?? ScreenManager.ScreenContainer;

    private List<FloatingText> FloatingTexts { get; } = [];
    private Stack<FloatingText> Pool { get; } = new();

    /// <summary>One that shows nothing yet.</summary>
    /// <inheritdoc cref="Create(Node, string)"/>
    public static FloatingText? Create(Node parent)
    {
        if (Instance is not { } manager) return null;
        if (!manager.Pool.TryPop(out var floating)) manager.Screen.AddChild(floating = new FloatingText());
        floating.Alpha = floating.MoveSpeedFactor = floating.FadeSpeedFactor = 1;
        // The middle of a wide window may be far from where the player looks.
        floating.Rect.Scale = new Vector2(ScreenManager.IsPortrait ? 1.5f : parent == Center ? 2 : 1);
        floating.Rect.LocalPosition = manager.Screen.Rect.WorldToLocal(parent.Rect.LocalToWorld(parent.Rect.Center));
        floating.Node.ToFront();
        manager.FloatingTexts.Add(floating);
        return floating;
    }

    /// <param name="parent">What it floats over.</param>
    public static FloatingText? Create(Node parent, string text)
    {
        if (text.Length == 0) return Miss("trying to create null/empty floating text");
        var floating = Create(parent);
        floating?.SetText(text);
        return floating;
    }

    /// <inheritdoc cref="Create(Node, string)"/>
    public static FloatingText? CreateLocalized(Node parent, string textID, ValuesSelection values = default)
    {
        if (textID.Length == 0) return Miss("trying to create null/empty floating text");
        var floating = Create(parent);
        floating?.SetText(textID, values);
        return floating;
    }

    /// <inheritdoc cref="Create(Node, string)"/>
    public static FloatingText? Create(Node parent, Sprite? sprite, SKColorF? color = null, float scaleFactor = 1)
    {
        if (sprite == null) return Miss("trying to create empty floating image");
        var floating = Create(parent);
        floating?.SetSprite(sprite, scaleFactor, color ?? SKColors.White);
        return floating;
    }

    /// <summary>All are gone at once.</summary>
    public static void HideAll()
    {
        foreach (var floating in Instance?.FloatingTexts ?? [])
            if (floating.HasValidReferences) (floating.Alpha, floating.Shown) = (0, false);
    }

    public void Frame()
    {
        for (int i = FloatingTexts.Count - 1; i >= 0; i--)
        {
            var floating = FloatingTexts[i];
            if (floating.HasValidReferences)
            {
                floating.Move(new(0, Clock.SmoothDelta * floating.MoveSpeedFactor * MoveSpeed));
                floating.Alpha -= Clock.SmoothDelta * floating.FadeSpeedFactor * FadeOutSpeed;
                if (floating.Alpha >= 0.01f) continue;
                floating.Shown = false;
                Pool.Push(floating);
            }
            FloatingTexts.RemoveAt(i);
        }
    }

    private static FloatingText? Miss(string warning)
    {
        Log.Warning(warning);
        return null;
    }
}
