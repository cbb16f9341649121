/*
 * Draws one slot for a blessing or curse, and the large picture of one that has just been
 * received. A slot needs Setup for its background, and after that ShowBuff switches it between
 * filled and empty. ReceivedBuff is driven from outside: Show gives it its content, then Appear
 * and Fly are called with the passed share of their time, from 0 to 1.
 */
using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The place of one blessing or curse, with how long it lasts.</summary>
internal sealed class DungeonBuffComponent : Component
{
    private const float EmptyAlpha = 0.35f;

    private readonly bool _isBuff;
    private readonly ToolTip _toolTip = new();
    private readonly Image _container = new(), _icon = new();
    private readonly Badge _durationText;

    /// <summary>
    /// The kind is fixed here for good: it decides the colour of the badge, the background and the
    /// tooltip of the empty slot.
    /// </summary>
    public DungeonBuffComponent(bool isBuff)
    {
        (_isBuff, _durationText) = (isBuff, new Badge(isBuff ? Dye.Royal : Dye.Wine));
        this.With(_container.Fill(), _icon.Fill(), _durationText.At(54, 58)).Node.Add(_toolTip);
        ShowEmptySlot();
    }

    /// <summary>
    /// Handed out so that the panel can make the icon swell. ShowBuff puts its scale back to one
    /// when it fills the slot.
    /// </summary>
    public LayoutRect IconRect => _icon.Rect;

    public void Setup(DotBuffSprites sprites) => _container.Sprite = _isBuff ? sprites.EmptyBuffSlot : sprites.EmptyDebuffSlot;

    public void ShowBuff(DotBuffSprites sprites, DungeonBuff buff)
    {
        // The background picture stays as Setup left it; an empty slot only makes it paler.
        if (buff.Type == DungeonBuffType.None)
        {
            ShowEmptySlot();
            return;
        }
        (_icon.Sprite, _icon.Shown, IconRect.Scale, _container.Color) = (sprites.GetBuffSprite(buff.Type), true, Vector2.One, SKColors.White);
        (_toolTip.UseText, _toolTip.ToolTipTextID) = (true, DotLocaHelper.GetTooltipText(buff));
        _durationText.Count = buff.Duration;
    }

    private void ShowEmptySlot()
    {
        (_container.Color, _icon.Shown, _durationText.Count) = (new(1, 1, 1, EmptyAlpha), false, 0);
        (_toolTip.UseText, _toolTip.ToolTipTextID) = (false, _isBuff ? "dot_buff_tooltip" : "dot_debuff_tooltip");
    }
}

/// <summary>A blessing or curse that has just been received, large and with its name, on the way to its slot.</summary>
internal sealed class ReceivedBuff : Component
{
    /// <summary>
    /// The panel needs this to centre the picture.
    /// </summary>
    public const float Size = 300;

    /// <summary>
    /// At the end of the flight 300 has shrunk to 90, about the size of a slot.
    /// </summary>
    private const float SizeAtSlot = 0.3f;

    private readonly Group _group = new() { TakesHits = false };
    private readonly Image _light = new(Artwork.Particle("glow")), _icon = new();
    private readonly Caption _name = new("", 64);

    public ReceivedBuff() => this.Sized(Size, Size).With(_light.Fill(-220), _icon.Fill(), _name.At(-300, Size + 8, Size + 600, 84)).Node.Add(_group);

    public void Show(Sprite icon, string name, bool isDebuff)
    {
        (_icon.Sprite, _name.Text, _name.Shown, Shown) = (icon, name, true, true);
        _light.Color = isDebuff ? new SKColor(0xA0BF5EFF) : new SKColor(0xA010CCFC);
    }

    /// <summary>
    /// It is fully opaque after half the time, while the scale runs to the end and overshoots a
    /// little on the way.
    /// </summary>
    public void Appear(float passed) => (_group.Alpha, Rect.Scale) = (Ease.Smooth(Math.Min(1, 2 * passed)), new(Ease.OutBack(passed)));

    /// <summary>
    /// The fading is held back by the cube: halfway 0.875 of the opacity is left, so it vanishes
    /// mostly near its goal. The name is hidden at once, and Show brings it back the next time.
    /// </summary>
    public void Fly(Vector2 point, float passed)
    {
        (Rect.WorldPosition, Rect.Scale) = (point, new(float.Lerp(1, SizeAtSlot, passed)));
        (_group.Alpha, _name.Shown) = (1 - Ease.InCubic(passed), false);
    }
}
