/*
 * Keeps a list of marks along the track and gives each a sprite by whether the value has passed
 * it. UpdateTicks derives their number from Min and Max, CreateTicks adds, removes and places
 * them, and Set recolours them on each change. Marks are placed only in CreateTicks, so call
 * UpdateTicks again after changing the range. Pointer and state events are passed on to the cursor
 * helper.
 */
using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A slider with a mark for each whole value, which shows the values that are reached.</summary>
public class VantorSlider : Slider
{
    private const int MostTicks = 50;

    private readonly VantorSelectableCursorHelper<VantorSlider> _cursor;
    private readonly List<Image> _ticks = [];

    public VantorSlider() => _cursor = new(this);

    public Func<Image> TickTemplate { get; init; } = () => new Image();
    /// <summary>As long as the track.</summary>
    public Node? TickContainer { get; set; }
    public Sprite? ActiveTick { get; set; }
    public Sprite? InActiveTick { get; set; }
    public bool CreateTicksOnAwake { get; init; }
    public Image? GradientImage { get; set; }
    public Material? GradientMaterial => GradientImage?.Material;
    /// <summary>Follows when it is told to.</summary>
    public Slider? SecondarySlider { get; set; }

    public int Ticks { get => _ticks.Count; set => CreateTicks(value); }

    /// <summary>One for each value, or none where there would be too many to tell apart.</summary>
    public void UpdateTicks()
    {
        int values = (int)Max + 1 - (int)Min;
        // A range of 0 to 50 gives 51 marks, 0 to 51 gives none. Max > Min also keeps CreateTicks
        // from dividing by zero.
        CreateTicks(values <= MostTicks + 1 && Max > Min ? values : 0);
    }

    public void CreateTicks(int amount)
    {
        // Without a container nothing is made, so it must be set before OnCreated if
        // CreateTicksOnAwake is to work.
        if (TickContainer == null) return;
        for (; _ticks.Count > amount; _ticks.RemoveAt(_ticks.Count - 1)) _ticks[^1].Node.Destroy();
        while (_ticks.Count < amount)
        {
            var tick = TickTemplate();
            TickContainer.AddChild(tick);
            _ticks.Add(tick);
        }
        // Marks that were kept move too, as the range may have changed. They stand one value apart
        // whatever the amount: 0 to 4 puts them at 0, 0.25, 0.5, 0.75 and 1.
        for (int i = 0; i < _ticks.Count; i++) _ticks[i].Rect.AnchorMin = _ticks[i].Rect.AnchorMax = new(i / (Max - Min), 0.5f);
        ShowTicks();
    }

    public void ClearTicks() => CreateTicks(0);

    public void SetSecondarySlider(int value, (int Min, int Max)? bounds = null)
    {
        if (SecondarySlider == null) return;
        // The range goes first, so that the value is set within the new bounds.
        if (bounds is { } range) (SecondarySlider.Min, SecondarySlider.Max) = range;
        SecondarySlider.Value = value;
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        _cursor.OnPointerEnter();
        base.OnPointerEnter(pointer);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        _cursor.OnPointerExit();
        base.OnPointerExit(pointer);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _cursor.OnPointerExit();
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        _cursor.Refresh();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (CreateTicksOnAwake) UpdateTicks();
    }

    protected override void Set(float input, bool sendCallback = true)
    {
        // The base goes first, because ShowTicks reads Value.
        base.Set(input, sendCallback);
        ShowTicks();
    }

    private void ShowTicks()
    {
        // With Min 1 and Value 4 this is 3: the marks of 1, 2 and 3 are active, the one at 4 is
        // not.
        float reached = MathF.Floor(Value) - MathF.Ceiling(Min);
        for (int i = 0; i < _ticks.Count; i++) _ticks[i].Sprite = i < reached ? ActiveTick : InActiveTick;
    }
}
