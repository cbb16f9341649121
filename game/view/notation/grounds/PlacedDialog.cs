namespace VantorGames.HarnockAndZindle.View;

/// <summary>A panel or a parchment in the middle of the stage, with everything behind it veiled.</summary>
public sealed class PlacedDialog : Component
{
    private const float TabsInset = 24;

    private readonly Node _whole = new() { Name = "whole" };
    private readonly Ground _ground;
    private readonly Veil _veil = new();

    private PlacedDialog(Ground ground, float width, float height)
    {
        Rect.Stretch();
        _ground = ground.At(StageGrid.Middle - width / 2, (StageGrid.Height - height) / 2, width, height);
        _whole.Rect.Stretch();
        _whole.AddChild(_ground);
        this.With(_veil, _whole);
    }

    /// <summary>For a question.</summary>
    public static PlacedDialog Small(Ground ground) => new(ground, 948, 590);

    /// <summary>For one thing with its numbers and its price.</summary>
    public static PlacedDialog Middle(Ground ground) => new(ground, 1110, 760);

    /// <summary>For a face with its story.</summary>
    public static PlacedDialog Large(Ground ground) => new(ground, 1720, 880);

    /// <summary>The dialog belongs to the scene behind it: the cabinet stays in use.</summary>
    public PlacedDialog OfScene()
    {
        _veil.SparesCabinet = true;
        return this;
    }

    /// <summary>Above its upper edge, from a distance to its left edge.</summary>
    public PlacedDialog Under(Tabs tabs, float left, float width)
    {
        _whole.AddChild(tabs.At(StageGrid.Middle - _ground.Rect.Width / 2 + left, (StageGrid.Height - _ground.Rect.Height) / 2 - 76, width, 92))
            .ToBack();
        return this;
    }

    /// <summary>For one that sometimes has less to tell. What stands at its right edge moves along.</summary>
    public void Widen(float width)
    {
        if (ScreenManager.IsPortrait) return;
        _ground.At(StageGrid.Middle - width / 2, (StageGrid.Height - _ground.Rect.Height) / 2, width, _ground.Rect.Height);
    }

    /// <summary>For an upright window. Where the top bar stays in use, its tool closes the dialog.</summary>
    public void Narrow()
    {
        foreach (var part in _whole.Children) Upright.Narrow(part, part == _ground.Node ? Upright.Left : Upright.Left + TabsInset,
            part == _ground.Node ? Upright.Pane : Upright.Pane - 2 * TabsInset);
        if (_veil.SparesCabinet) HideCloseTool();
    }

    /// <summary>For one that is laid out anew in an upright window.</summary>
    public PlacedDialog OnPage(float top, float bottom, Tabs? tabs = null)
    {
        _ground.OnPage(top, bottom);
        tabs?.At(Upright.Left + TabsInset, top - 76, Upright.Pane - 2 * TabsInset, 92);
        HideCloseTool();
        return this;
    }

    private void HideCloseTool() => _ground.Node.GetAllBelow<Tool>(hidden: true).Find(tool => tool.Icon!.Sprite == IconProvider.CloseIcon)?.Hidden();

    protected override void OnShown() => this.Move(0.16f, Ease.OutCubic, passed => _whole.Rect.Scale = new(0.96f + 0.04f * passed));
}
