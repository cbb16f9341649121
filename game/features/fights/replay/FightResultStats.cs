using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Everything that a battle has brought or taken, line by line.</summary>
public sealed partial class FightResultStats : Component
{
    private const int MostLines = 14;
    private const float Width = 840, NarrowWidth = 546, LineHeight = 96, TournamentLineHeight = 78, MostHeight = 672;

    private readonly ResultLine[] _lines = [.. Enumerable.Range(0, MostLines).Select(_ => new ResultLine())];
    private readonly Stack _list = new(Axis.Vertical) { Spacing = 8, Stretch = true };
    private readonly RewardTray _reward = new("fight_in_backpack"), _unlocked = new("fight_unlocked");
    private readonly Paragraph _tournament = new("", 56);
    private readonly Scroller _scroller;
    private int _count;

    public FightResultStats()
    {
        foreach (var line in _lines) _list.Node.AddChild(line);
        _scroller = new Scroller(_list);
        this.With(_scroller, _reward.At(570, 0), _unlocked.At(570, 312), _tournament.Centered().At(0, 10, Width, 650)).Sized(Width, MostHeight);
        _reward.Button.OnClick(OnRewardItemClicked);
        ResetElements();
    }

    /// <summary>How much room it needs.</summary>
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
        SetLoot(battle, model, isReplay);
        bool hasReward = _reward.SetItem(battle.RewardItem), hasUnlocked = _unlocked.SetItem(unlockItem);
        _unlocked.At(570, hasReward ? 312 : 0);
        // Without things beside them the lines have the whole width.
        float lines = Math.Min(_count * LineHeight, MostHeight), things = (hasReward ? 312 : 0) + (hasUnlocked ? 312 : 0);
        _scroller.At(0, 0, hasReward || hasUnlocked ? NarrowWidth : Width, lines);
        Height = Math.Max(lines, things);
    }

    private void SetTournamentRewards(IReadOnlyList<GuildTournamentReward> rewards)
    {
        string[] texts = [.. rewards.Select(reward => GuildTournamentTools.GetRewardText(reward.Type, reward.Amount)).Where(text => text.Length > 0)];
        _tournament.Text = string.Join('\n', texts);
        Height = Math.Min(texts.Length * TournamentLineHeight + 20, MostHeight);
    }

    private void ResetElements()
    {
        _count = 0;
        foreach (var line in _lines) line.Shown = false;
        _reward.SetItem(null);
        _unlocked.SetItem(null);
        _tournament.Text = "";
    }

    private void Add(Sign sign, string nameID, long amount, string note = "", SKColorF? color = null) =>
        Add(sign, nameID, amount.ToString("+#,0;-#,0", LocaProvider.CurrentCultureInfo), amount > 0, note, color);

    private void Add(Sign sign, string nameID, string amount, bool isGood = true, string note = "", SKColorF? color = null)
    {
        if (_count < MostLines) _lines[_count++].Show(sign, nameID, amount, isGood, note, color);
    }

    private void OnRewardItemClicked()
    {
        if (_reward.Item is { } item && item.Type.IsEquippable()) new OpenCharacterCommand().Execute();
    }
}
