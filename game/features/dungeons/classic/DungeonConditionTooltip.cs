/*
 * Explains a shut dungeon in a tip that hangs on its button. Show fills in text, key and
 * conditions, sizes the frame to them and remembers the button's state image; LateFrame then moves
 * the tip after that image until Show names another.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells under a shut dungeon what it is, which key it wants and what brings that key. It follows the dungeon when the map moves.</summary>
internal sealed class DungeonConditionTooltip : Component, ILateStep, IGround
{
    private const float KeySide = 120, Inset = 30, Indent = Inset + KeySide + 20, LineHeight = 48;

    private readonly float _width = ScreenManager.IsPortrait ? 900 : 720;
    private readonly Image _keyImage = new() { PreserveAspect = true };
    private readonly Paragraph _text = new("", ScreenManager.IsPortrait ? 38 : 30);
    private readonly DungeonCondition[] _conditions = [new(), new()];
    private readonly Group _group = new() { TakesHits = false };
    private Node? _followed;

    public DungeonConditionTooltip()
    {
        Node.Add(_group);
        this.With(Artwork.Frame("tooltip").Fill(), _keyImage.At(Inset, Inset, KeySide, KeySide), _text, _conditions[0], _conditions[1]).Hidden();
    }

    public Roles Roles => Roles.OnWood;

    public void Show(DungeonButton button, bool isShadow)
    {
        _followed = button.StateImage;
        var (title, description) = button.GetTitleAndDescription(isShadow);
        var conditions = DungeonLocaHelper.GetUnlockConditions(button.Type, isShadow);
        string headline = LocaProvider.Localize(DungeonLocaHelper.GetDungeonConditionHeadLine(button.Type, isShadow));
        _text.Text = LocaProvider.Localize("dungeon_popup", title, Core.Tools.StringExtensions.RemoveBreaks(description), headline.MakeWhite())
            .TrimEnd();
        ItemSprites.LoadItem(_keyImage, new ItemIdentifier(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(button.Type, isShadow)));

        // The text gets what is left beside the key: 900 - 170 - 30 = 700 in portrait, 520 in
        // landscape. The conditions begin below the key or the text, whichever reaches further
        // down.
        float width = _width - Indent - Inset, height = _text.Measure(_text.Text, width).Y, top = Inset + Math.Max(KeySide, height) + Gap.Sign;
        _text.At(Indent, Inset, width, height);
        for (int i = 0; i < _conditions.Length; i++)
            _conditions[i].At(Indent, top + i * LineHeight, width, LineHeight).UpdateCondition(conditions.ElementAtOrDefault(i));
        // Only lines that are filled add height; more conditions than the two lines are not shown.
        this.Sized(_width, top + Math.Min(conditions.Length, _conditions.Length) * LineHeight + Inset).Shown = true;
        // Places the tip at once, so that it does not appear for a frame at its former spot.
        LateFrame();
    }

    public void LateFrame()
    {
        if (_followed.Alive() is not { } dungeon || Node.Parent is not { } parent) return;
        var point = dungeon.Rect.WorldPosition;
        // Made transparent and not hidden while the dungeon is outside the root, so it comes back
        // when the map moves on.
        _group.Alpha = Node.Scene!.Root.Rect.Contains(point) ? 1 : 0;
        var place = ToolTip.GetTooltipPosition(Rect, parent.Rect, parent.Rect.WorldToLocal(point), new(0, -64), new(0.5f),
            ToolTipOffsetMode.Border, dynamicMode: false, left: false, top: false);
        // It stays over the map, since the pane beside that would cover it.
        float middle = (float)StagePage.Left - StageGrid.Right / 2, play = (Upright.Pane - _width) / 2;
        // Math.Clamp throws when its lower bound exceeds the upper, so the pane must be at least
        // as wide as the tip.
        Rect.LocalPosition = place with { X = Math.Clamp(place.X, middle - play, middle + play) };
    }
}
