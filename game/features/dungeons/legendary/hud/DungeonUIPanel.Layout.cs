/*
 * Builds the panel's widgets and places them for a wide or an upright screen. The constructor adds
 * what both share, then LayOutWide or LayOutUpright places it and adds the board at the foot.
 * PlaceChoices and PlaceTutorial are called later and ask for the orientation themselves, so their
 * numbers must agree with those of the two layouts.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Above: the place and what has been found. Below: how the hero is. Between them the narrator and the two choices.</summary>
public sealed partial class DungeonUIPanel
{
    /// <summary>What a room shows at its side ends above the foot.</summary>
    public const float FootTop = 1252, UprightFootTop = 1188;

    /// <summary>
    /// Both layouts reckon the width of a row as two steps and a slot, 2 * 104 + 92 = 300. Another
    /// count needs that sum changed as well.
    /// </summary>
    private const int SlotCount = 3;
    /// <summary>
    /// The row of choices must end above the foot: 1116 + 120 = 1236 against 1252, and upright 1064
    /// + 120 = 1184 against 1188.
    /// </summary>
    private const float RowTop = 1116, UprightRowTop = 1064, RowHeight = 120, Slot = 92, SlotStep = 104, Inset = 40, BelowHead = 164;
    private const float LifeWidth = 880, KeysWidth = 172;

    /// <summary>
    /// Half the size is taken off so that the picture stands centred. ResetReceivedBuff returns it
    /// here after each flight.
    /// </summary>
    private static readonly Vector2 ReceivedPlace = new(StageGrid.Middle - ReceivedBuff.Size / 2, 420);

    private readonly DungeonCurtain _curtain = new();
    private readonly Signboard _floorName = new(Sign.Dungeons);
    // Upright, the head has no room for the signboard. The name stands in the narrator's place while he is silent.
    private readonly Ribbon _floorRibbon = new();
    private readonly Icon _keyImage = new(Sign.Key, 56);
    private readonly Caption _keys = new();
    private readonly ActiveGemsOfFateDisplay _gemOfFateDisplay = new(ShowGemOfFateOverview);
    private readonly Tool _mapButton = new Tool(Sign.Flag).Tip("dot_map").OnClick(OnMapClicked);
    private readonly HeroLifeBar _life = new();
    private readonly EnemyBoard _enemy = new();
    /// <summary>
    /// Each array runs from left to right, and its index is the index in the dungeon's own list.
    /// </summary>
    private readonly DungeonBuffComponent[] _buffs = Slots(isBuff: true), _debuffs = Slots(isBuff: false);
    private readonly ReceivedBuff _receivedBuff = new();
    private readonly NarratorStrip _roomDescription = new();
    private readonly TutorialBox _tutorialBox = new();
    private readonly SwipeOption _leftOption = new(isLeft: true), _rightOption = new(isLeft: false);
    /// <summary>
    /// Empty points without size, at which the floating numbers of a health change start.
    /// </summary>
    private readonly Group _playerHealthChangePosition = new(), _enemyHealthChangePosition = new();

    public DungeonUIPanel()
    {
        var keys = Artwork.Frame("plate").With(_keyImage.At(20, 16), _keys.Fill(80, 0, 20, 4)).Tip("dot_keys_tooltip");
        this.Fill().Hidden().With(
            _curtain, keys.Sized(KeysWidth, RunHead.Height), _gemOfFateDisplay, _roomDescription.Hidden(), _enemy, _tutorialBox.Hidden(),
            _leftOption, _rightOption, _playerHealthChangePosition, _enemyHealthChangePosition);
        // Asked once, when the panel is built. The widgets keep this arrangement afterwards.
        if (ScreenManager.IsPortrait) LayOutUpright(keys);
        else LayOutWide(keys);
        // Added after the boards, so the flying picture comes later among the children than the
        // slots it flies to.
        this.With(_receivedBuff.Hidden(), DungeonCursor);
    }

    /// <summary>The two choices of a door or a room always have the same places. They belong to the screen.</summary>
    public static Stage PlaceChoices(WordButton left, WordButton right)
    {
        // Columns 0 to 2 and 9 to 11. The narrator has the six between them in the same row, so
        // none of them overlap.
        if (!ScreenManager.IsPortrait)
            return new(left.OnColumns(0, 3, RowTop, RowTop + RowHeight), right.OnColumns(9, 3, RowTop, RowTop + RowHeight));
        // Two halves and the gap fill the pane exactly.
        const float half = (Upright.Pane - Gap.Row) / 2;
        left.At(Upright.Left, UprightRowTop, half, RowHeight).Node.Add(new FollowsBottomBar());
        right.At(Upright.Left + half + Gap.Row, UprightRowTop, half, RowHeight).Node.Add(new FollowsBottomBar());
        return new(left, right);
    }

    private void LayOutWide(Image keys)
    {
        const float height = StageGrid.Bottom - FootTop, slots = 2 * SlotStep + Slot, label = 150;
        // The bar of life is centred on the board, and what stands on either side mirrors the
        // other: blessings begin 40 from the left edge, and curses end 40 from the right.
        float width = StageGrid.Span(12), lifeLeft = (width - LifeWidth) / 2;
        keys.At(1472, RunHead.Top);
        _gemOfFateDisplay.At(1660, RunHead.Top);
        _roomDescription.OnColumns(3, 6, RowTop, RowTop + RowHeight);
        _enemy.OnColumns(8, 4, BelowHead, 500);
        // Measured from the bar's left edge, so the number rises near it. The bar's own position
        // counts from the board, hence the added X(0).
        _playerHealthChangePosition.At(StageGrid.X(0) + lifeLeft + 200, RowTop - 60, 0, 0);
        _enemyHealthChangePosition.At(StageGrid.X(9), 520, 0, 0);
        this.With(_floorName, _mapButton.At(RunHead.LastTool, RunHead.Top), new Board(
            Row(_buffs, Inset, (height - Slot) / 2), new Note("dot_blessings").At(Inset + slots + Gap.Row, 0, label, height),
            _life.At(lifeLeft, 22, LifeWidth, HeroLifeBar.Height),
            new Note("dot_curses").ToRight().At(width - Inset - slots - Gap.Row - label, 0, label, height),
            Row(_debuffs, width - Inset - slots, (height - Slot) / 2)).OnColumns(0, 12, FootTop));
    }

    private void LayOutUpright(Image keys)
    {
        // What is left between the two rows of slots once their insets and gaps are taken off;
        // both names have to fit into it.
        const float slots = 2 * SlotStep + Slot, slotsTop = 104, between = Upright.Pane - 2 * (Inset + slots + Gap.Sign);
        keys.At(Upright.Left, RunHead.Top);
        _gemOfFateDisplay.At(Upright.Left + Upright.Pane - ActiveGemsOfFateDisplay.Width, RunHead.Top);
        // Narrator and enemy share one column below the head, with the narrator on top.
        var belowHead = new Column(_roomDescription.High(RowHeight), _enemy).OnPage(146, 700);
        _playerHealthChangePosition.At(Upright.Left + 260, UprightRowTop - 40, 0, 0);
        _enemyHealthChangePosition.At(StageGrid.Middle + 240, 620, 0, 0);
        var divider = new Image { Color = Dye.Ochre }.Wide(2).High(48);
        var names = new Line(new Note("dot_blessings"), Flow.Spring(), divider, Flow.Spring(), new Note("dot_curses"))
        { Spacing = 0, Across = Engine.Layout.Align.Center };
        // The ribbon goes in here where the wide layout has the signboard and the map button. It
        // starts hidden, because it covers the narrator's strip.
        this.With(_floorRibbon.Hidden().At(StageGrid.Middle - 400, 160, 800, 104), belowHead, new Board(
            _life.At(Inset - 10, 6, Upright.Pane - 2 * Inset + 10, HeroLifeBar.Height),
            Row(_buffs, Inset, slotsTop), Row(_debuffs, Upright.Pane - Inset - slots, slotsTop),
            names.At(Inset + slots + Gap.Sign, slotsTop, between, Slot)).AboveBar(UprightFootTop));
    }

    /// <summary>On the floor: before the two doors, or below the torch beside what stands in a room. Upright, always above it.</summary>
    private void PlaceTutorial(bool isAtDoors)
    {
        const float width = 580, height = 900, foot = RowTop + RowHeight;
        // Upright the box fills from the top. Wide it fills from below, so a short hint still ends
        // at the foot and leaves the space above it free.
        _tutorialBox.Along = ScreenManager.IsPortrait ? Engine.Layout.Align.Start : Engine.Layout.Align.End;
        // Upright isAtDoors makes no difference. Wide, the box at the doors reaches down to 1236,
        // between the two choices, while in a room it stands at the right and ends above their
        // row.
        if (ScreenManager.IsPortrait) _tutorialBox.OnPage(146, height);
        else if (isAtDoors) _tutorialBox.OnColumns(3, 6, foot - height, foot);
        else _tutorialBox.At(StageGrid.Right - StageGrid.Margin - width, RowTop - Gap.Sign - height, width, height);
    }

    /// <summary>
    /// A change of zero does not get this far, so whatever is not a gain is a loss.
    /// </summary>
    private static void StyleHealthChange(FloatingText number, bool isGain)
    {
        (number.Text.Color, number.Rect.Scale) = (isGain ? new SKColor(0xFF8CF060) : new SKColor(0xFFFF5A46), new(2.2f));
        (number.MoveSpeedFactor, number.FadeSpeedFactor) = (9, 2.4f);
    }

    /// <summary>
    /// Static, because field initializers call it before there is an instance to use.
    /// </summary>
    private static DungeonBuffComponent[] Slots(bool isBuff) => [.. Enumerable.Range(0, SlotCount).Select(_ => new DungeonBuffComponent(isBuff))];

    /// <summary>
    /// With a left edge of 40 the slots begin at 40, 144 and 248.
    /// </summary>
    private static Stage Row(DungeonBuffComponent[] slots, float left, float top) =>
        new([.. slots.Select((slot, i) => slot.At(left + i * SlotStep, top, Slot, Slot).Node)]);
}
