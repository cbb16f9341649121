using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>In a browser, the second mouse button hands a text to the page, where it can be copied.</summary>
public sealed class CopyableText(TextBlock text) : Component, IHitArea, IPointerClick
{
    /// <summary>The text goes with its markup, not only with its letters.</summary>
    public bool ShowTextPlainWebGL { get; init; }

    public bool IsHit(System.Numerics.Vector2 worldPoint) => DeviceInfo.IsWebGL && Rect.Contains(worldPoint);

    public void OnPointerClick(PointerEvent pointer)
    {
        string offered = ShowTextPlainWebGL ? text.Value : text.Letters;
        if (pointer.Button == PointerButton.Right && offered.Length > 0) new OpenTextContextMenuAction(offered).Execute();
    }
}

/// <summary>Offers a text for copying. Only a hosting page can.</summary>
public sealed class OpenTextContextMenuAction(string text) : AUIAction
{
    protected override void DoExecute() =>
        JavaScriptCalls.ShowTextOverlay(TagStripper.StripBadTags(text.Replace("<br>", "\n")).Replace("\n", "<br>"));
}
