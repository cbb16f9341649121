using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Everything that a battle has brought or taken, line by line.</summary>
public sealed partial class FightResultStats : Component
{
    public const float Width = 840;

    private const int MostLines = 14;
    private const float Spacing = 8, TournamentLineHeight = 78;

    private readonly ResultLine[] _lines = [.. Enumerable.Range(0, MostLines).Select(_ => new ResultLine())];
    private readonly RewardLine _reward, _unlocked = new("fight_unlocked");
    private readonly Paragraph _tournament = new("", 56);
    private readonly Scroller _scroller;
    private int _count;

    public FightResultStats()
    {
        _reward = new("fight_in_backpack", OnRewardItemClicked);
        // The things come first, so that nobody has to scroll to them.
        var list = new Stack(Axis.Vertical) { Spacing = Spacing, Stretch = true }.With(_reward, _unlocked);
        foreach (var line in _lines) list.With(line);
        this.With((_scroller = new Scroller(list)).Fill(), _tournament.Centered().Fill(0, 10, 0, 0));
        ResetElements();
    }

    /// <summary>How much room it needs to show everything at once.</summary>
    public float Height { get; private set; }

    /// <summary>Nothing of the last battle is left over.</summary>
    protected override void OnHidden() => ResetElements();

    public void SetStats(Battle battle, GameModel model, bool isReplay, Item? unlockItem)
    {
        ResetElements();
        if (battle is { Won: true, LastFight.FightType: FightType.GuildTournament })
        {
            SetTournamentRewards(model.GuildTournament.ReceivedRewards);
            return;
        }
        SetProgress(battle, model, isReplay);
        _reward.SetItem(model, battle.RewardItem);
        _unlocked.SetItem(model, unlockItem);
        SetLoot(battle, model, isReplay);
        int things = (_reward.Shown ? 1 : 0) + (_unlocked.Shown ? 1 : 0);
        Height = _count * (ResultLine.Height + Spacing) + things * (RewardLine.Height + Spacing);
        _scroller.ScrollToTop();
    }

    private void SetTournamentRewards(IReadOnlyList<GuildTournamentReward> rewards)
    {
        string[] texts = [.. rewards.Select(reward => GuildTournamentTools.GetRewardText(reward.Type, reward.Amount)).Where(text => text.Length > 0)];
        _tournament.Text = string.Join('\n', texts);
        Height = texts.Length * TournamentLineHeight + 20;
    }

    private void ResetElements()
    {
        (_count, _heroOfTheDay, _tournament.Text) = (0, null, "");
        foreach (var line in _lines) line.Shown = false;
        _reward.Shown = _unlocked.Shown = false;
    }

    private void Add(Sign sign, string nameID, long amount) => Add(sign, nameID, Signed(amount), amount > 0);

    private ResultLine Add(Sign sign, string nameID, string amount, bool isGood = true, string note = "", SKColorF? color = null)
    {
        var line = _lines[_count++];
        line.Show(sign, nameID, amount, isGood, note, color);
        return line;
    }

    private static string Signed(long amount) => amount.ToString("+#,0;-#,0", LocaProvider.CurrentCultureInfo);

    /// <summary>It can be put on from here, as long as it lies in the backpack.</summary>
    private void OnRewardItemClicked()
    {
        if (_reward.Item is not { } item || !item.Type.IsEquippable()) return;
        var inventory = GameModelManager.CurrentGameModel.Players.Own.OwnInventory;
        if (!inventory.TryGetItemAreaAndSlot(item, out var area, out int slot, out var held))
        {
            if (ScreenManager.IsPortrait) ItemCompareMenu.Open(DragDropArea.None, 0, item);
        }
        else if (ScreenManager.IsPortrait) ItemCompareMenu.Open(area, slot, held);
        else new OpenItemContextMenuAction(area, slot, held).Execute();
    }
}
