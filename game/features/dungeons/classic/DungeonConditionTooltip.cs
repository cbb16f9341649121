namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells over a shut dungeon what it is, which key it wants and what brings that key. It follows the dungeon when the map moves.</summary>
internal sealed class DungeonConditionTooltip : Component, ILateStep, IGround
{
    private const float Width = 620, KeySide = 120, Inset = 30;

    private readonly Image _key = new() { PreserveAspect = true };
    private readonly Paragraph _text = new("", 30);
    private readonly DungeonCondition[] _conditions = [new(), new()];
    private readonly Group _group = new() { TakesHits = false };
    private Node? _followed;

    public DungeonConditionTooltip()
    {
        Node.Add(_group);
        this.With(Artwork.Frame("tooltip").Fill(), _key.At(Inset, Inset, KeySide, KeySide),
            _text.At(Inset + KeySide + 20, Inset, Width - 2 * Inset - KeySide - 20, 200));
        foreach (var condition in _conditions) this.With(condition);
        Node.SetActive(false);
    }

    public Roles Roles => Roles.OnWood;

    public void Show(DungeonButton button, bool isShadow)
    {
        _followed = button.Sign;
        var (title, description) = button.GetTitleAndDescription(isShadow);
        string headline = LocaProvider.Localize(DungeonLocaHelper.GetDungeonConditionHeadLine(button.Type, isShadow));
        _text.Text = LocaProvider.Localize("dungeon_popup", title, Core.Tools.StringExtensions.RemoveBreaks(description), headline.MakeWhite())
            .TrimEnd();
        ItemSprites.LoadItem(_key, new ItemIdentifier(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(button.Type, isShadow)));

        float textWidth = Width - 2 * Inset - KeySide - 20, height = _text.Measure(_text.Text, textWidth).Y;
        _text.At(Inset + KeySide + 20, Inset, textWidth, height);
        float top = Inset + Math.Max(KeySide, height) + 12;
        var conditions = DungeonLocaHelper.GetUnlockConditions(button.Type, isShadow);
        for (int i = 0; i < _conditions.Length; i++)
        {
            var data = conditions.ElementAtOrDefault(i);
            _conditions[i].UpdateCondition(data);
            if (data == null) continue;
            _conditions[i].At(Inset + KeySide + 20, top, textWidth, 46);
            top += 50;
        }
        Rect.SizeDelta = new(Width, top + Inset - 8);
        Node.SetActive(true);
        Follow();
    }

    public void Hide() => Node.SetActive(false);

    public void LateFrame() => Follow();

    private void Follow()
    {
        if (_followed.Alive() is not { } dungeon || Node.Parent is not { } parent) return;
        var point = dungeon.Rect.WorldPosition;
        _group.Alpha = Node.Scene!.Root.Rect.Contains(point) ? 1 : 0;
        Rect.LocalPosition = ToolTip.GetTooltipPosition(Rect, parent.Rect, parent.Rect.WorldToLocal(point), new(0, -64),
            new(0.5f), ToolTipOffsetMode.Border,
            dynamicMode: false, left: false, top: false);
    }
}
