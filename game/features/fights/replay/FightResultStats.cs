/*
 * Shows the outcome of a battle as a scrolling list of items and lines, or as a grid of trays
 * after a won guild tournament. SetStats is the way in: it clears everything, fills the lines
 * through SetProgress and SetLoot, and lets PlaceLines spread them over one or two columns. Lines
 * and trays are created once and reused, and _count tells how many lines are taken. Height is
 * valid only after SetStats, as it depends on what was filled in.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Everything that a battle has brought or taken, line by line.</summary>
public sealed partial class FightResultStats : Component
{
    public const float Width = 840;

    /// <summary>
    /// Add does not check this limit, and one line too many would throw. A battle now needs 12 at
    /// most: seven from SetProgress, where hero and portal exclude each other, and five from
    /// SetLoot.
    /// </summary>
    private const int MostLines = 14, TraysInRow = 3;
    /// <summary>
    /// Two halves and the gap fill the width: 416 + 8 + 416 = 840.
    /// </summary>
    private const float Spacing = 8, HalfWidth = (Width - Spacing) / 2, TrayHeight = 124;

    private readonly ResultLine[] _lines = [.. Enumerable.Range(0, MostLines).Select(_ => new ResultLine())];
    private readonly RewardLine _reward, _unlocked = new();
    private readonly Caption[] _tournamentRewardTexts = [.. Enumerable.Range(0, 2 * TraysInRow).Select(_ => new Caption("", 50))];
    private readonly Tray[] _trays;
    private readonly Stack _single = new(Axis.Vertical) { Spacing = Spacing, Stretch = true };
    private readonly Columns _pairs = new() { Spacing = Spacing, Narrowest = HalfWidth };
    private readonly Scroller _scroller;
    /// <summary>
    /// Also the index of the line that Add takes next.
    /// </summary>
    private int _count;

    public FightResultStats()
    {
        // Only the found item reacts to a click; the unlocked one gets no handler. An instance
        // method cannot be named in a field initializer, so this is done here.
        _reward = new(OnRewardItemClicked);
        // The things come first, so that nobody has to scroll to them.
        var list = new Stack(Axis.Vertical) { Spacing = Spacing, Stretch = true }.With(_reward, _unlocked, _single, _pairs);
        this.With((_scroller = new Scroller(list)).Fill());
        _trays = [.. _tournamentRewardTexts.Select(text => new Tray(text.Fill(Gap.Row)))];
        foreach (var tray in _trays) this.With(tray);
        ResetElements();
    }

    /// <summary>How much room it needs to show everything at once.</summary>
    public float Height { get; private set; }

    /// <summary>Nothing of the last battle is left over.</summary>
    protected override void OnHidden() => ResetElements();

    public void SetStats(Battle battle, GameModel model, bool isReplay, Item? unlockItem)
    {
        ResetElements();
        // A lost tournament goes on to the ordinary lines below.
        if (battle is { Won: true, LastFight.FightType: FightType.GuildTournament })
        {
            SetTournamentRewards(model.GuildTournament.ReceivedRewards);
            return;
        }
        SetProgress(battle, model, isReplay);
        // Hourglasses may be among the others already.
        bool isInBackpack = !isReplay && battle.RewardItem?.Type != ItemType.Hourglass;
        _reward.SetItem(model, battle.RewardItem, isInBackpack ? "fight_in_backpack" : "fight_found_then");
        _unlocked.SetItem(model, unlockItem, "fight_unlocked");
        SetLoot(battle, model, isReplay);
        // Every row brings its gap along, the last one too.
        Height = PlaceLines() * (ResultLine.Height + Spacing);
        foreach (var thing in (RewardLine[])[_reward, _unlocked])
            if (thing.Shown) Height += thing.Height + Spacing;
        _scroller.ScrollToTop();
    }

    /// <summary>Upright, two stand beside each other, which leaves the winner more room. Of an odd number the first stands alone.</summary>
    /// <returns>How many rows there are.</returns>
    private int PlaceLines()
    {
        ResultLine[] lines = [.. _lines.Take(_count)];
        // The name of a hero may come late, and nobody knows how long it is.
        bool arePaired = ScreenManager.IsPortrait && _heroOfTheDay == null && lines.All(line => line.LeastStackedWidth <= HalfWidth);
        // One line that is too wide stacks all the pairs, so that they look alike.
        bool areStacked = arePaired && lines.Any(line => line.LeastWidth > HalfWidth);
        // Seven lines in pairs give one alone and three rows of two, four rows in all; unpaired
        // they give seven.
        int single = arePaired ? _count % 2 : _count;
        foreach (var (i, line) in lines.Index())
        {
            line.IsStacked = areStacked && i >= single;
            (i < single ? (Component)_single : _pairs).Node.AddChild(line);
        }
        (_single.Shown, _pairs.Shown) = (single > 0, single < _count);
        return single + (_count - single) / 2;
    }

    private void SetTournamentRewards(IReadOnlyList<GuildTournamentReward> rewards)
    {
        // Empty texts are dropped before the cut, so they take no tray away from a real reward.
        string[] texts =
        [
            .. rewards.Select(reward => GuildTournamentTools.GetRewardText(reward.Type, reward.Amount)).Where(text => text.Length > 0)
                .Take(_trays.Length)
        ];
        // At least one column, as the count divides below even when there are no rewards.
        int columns = Math.Clamp(texts.Length, 1, TraysInRow);
        // The extra gap makes the last tray end at the full width: with two columns the step is
        // 424 and each tray 416 wide.
        float step = (Width + Spacing) / columns;
        foreach (var (i, text) in texts.Index())
        {
            _tournamentRewardTexts[i].Text = text;
            _trays[i].At(i % columns * step, i / columns * (TrayHeight + Spacing), step - Spacing, TrayHeight).Shown = true;
        }
        // Rounded up to whole rows: four texts in three columns give two rows, 264 high, and none
        // gives 0.
        Height = (texts.Length + columns - 1) / columns * (TrayHeight + Spacing);
    }

    /// <summary>
    /// Also cuts the tie to a hero whose name is still awaited.
    /// </summary>
    private void ResetElements()
    {
        (_count, _heroOfTheDay) = (0, null);
        foreach (var tray in _trays) tray.Shown = false;
        foreach (var line in _lines) line.Shown = false;
        _reward.Shown = _unlocked.Shown = false;
    }

    /// <summary>
    /// Callers leave out zero, which would appear as +0 and count as bad.
    /// </summary>
    private void Add(Sign sign, string nameID, long amount) => Add(sign, nameID, Signed(amount), amount > 0);

    private ResultLine Add(Sign sign, string nameID, string amount, bool isGood = true, string note = "", SKColorF? color = null)
    {
        var line = _lines[_count++];
        line.Show(sign, nameID, amount, isGood, note, color);
        return line;
    }

    /// <summary>
    /// The signs stand in the format itself, so the culture changes only the grouping of digits and
    /// AddWithEvent can rely on '-'.
    /// </summary>
    private static string Signed(long amount) => amount.ToString("+#,0;-#,0", LocaProvider.CurrentCultureInfo);

    /// <summary>It can be put on from here, as long as it lies in the backpack.</summary>
    private void OnRewardItemClicked()
    {
        if (_reward.Item is not { } item || !item.Type.IsEquippable()) return;
        var inventory = GameModelManager.CurrentGameModel.Players.Own.OwnInventory;
        // An item no longer in the inventory can still be compared when upright; otherwise the
        // click does nothing. If it is found, the item held there is used, not the one shown.
        if (!inventory.TryGetItemAreaAndSlot(item, out var area, out int slot, out var held))
        {
            if (ScreenManager.IsPortrait) ItemCompareMenu.Open(DragDropArea.None, 0, item);
        }
        else if (ScreenManager.IsPortrait) ItemCompareMenu.Open(area, slot, held);
        else new OpenItemContextMenuAction(area, slot, held).Execute();
    }
}
