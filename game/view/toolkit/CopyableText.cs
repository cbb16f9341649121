using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>In a browser, the second mouse button hands a text to the page, where it can be copied.</summary>
public sealed class CopyableText(TextBlock text) : Component, IHitArea, IPointerClick
{
    public bool IsHit(System.Numerics.Vector2 worldPoint) => DeviceInfo.IsWebGL && Rect.Contains(worldPoint);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Right && text.Letters.Length > 0) new OpenTextContextMenuAction(text.Letters).Execute();
    }
}

/// <summary>Offers a text for copying. Only a hosting page can.</summary>
public sealed class OpenTextContextMenuAction(string text) : AUIAction
{
    protected override void DoExecute() =>
        JavaScriptCalls.ShowTextOverlay(TagStripper.StripBadTags(text.Replace("<br>", "\n")).Replace("\n", "<br>"));
}
