using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a battle has ended, and what it has brought.</summary>
public sealed class FightOutcome : Component
{
    private const float Left = 1530, Inset = 54, KeepHeight = 84, FootHeight = 180, UprightHeight = 994;
    // The ribbon hides the panel's upper corners with their brass.
    private const float RibbonTop = 164, RibbonRise = 72, Top = RibbonTop + RibbonRise, UnderRibbon = 64;
    private const float StoryTop = 144, StoryWidth = 828, StoryLine = 50;

    private readonly FightScene _scene;
    private readonly FightResultComponent _banner = new();
    private readonly FightResultStats _stats = new();
    private readonly Paragraph _story = new("", 34);
    private readonly Component _panel;

    /// <param name="scene">Where the winner cheers.</param>
    public FightOutcome(FightScene scene)
    {
        _scene = scene;
        _panel = new Panel(_story.Centered().At(60, StoryTop, StoryWidth, 2 * StoryLine), _banner.Enemy, _stats, Keep, GoOn);
        this.With(_banner.Sky, _panel.Hidden(), _banner.At(Left - 56, RibbonTop, 1060, 240).Hidden());
    }

    /// <summary>Whether the fight is remembered. How it is set at first tells who wins, so it is seen only here.</summary>
    public Switch Keep { get; } = new("fight_keep");
    public MainButton GoOn { get; } = new("fight_go_on");

    public void Hide()
    {
        _panel.Shown = false;
        _banner.Hide();
    }

    public void Show(Battle battle, Fight last, FightScreenProperties fight, FightPlace winner)
    {
        var enemy = battle.Won ? _scene.OpponentOf(winner) : winner;
        _stats.SetStats(battle, GameModelManager.CurrentGameModel, fight.IsReplay, UnlockedBy(battle, fight));
        _story.Text = fight.IsOfOthers
            ? LocaProvider.Localize("fight_watched", winner.Board.Name)
            : LocaProvider.Localize(QuestLocaHelper.FightResultTextID(last.FightType, RemainingLife(battle, last), battle.Won));
        _panel.Shown = true;
        float height = Place(battle.Won), top = ScreenManager.IsPortrait ? StageGrid.Bottom - height : Top;
        _panel.At(ScreenManager.IsPortrait ? Upright.Left : Left, top, Upright.Pane, height);
        if (ScreenManager.IsPortrait) _banner.At(StageGrid.Middle - Upright.Width / 2, top - RibbonRise, Upright.Width, 240);
        _scene.ShowResult(battle.Won, winner, edge: ScreenManager.IsPortrait ? top + UnderRibbon : top + height);
        _banner.ShowEndFX(battle.Won, enemy.Board.Life.Maximum, enemy.Board.Life.TargetLife, enemy.Board.Name);
    }

    /// <summary>The panel is as high as its lines need; what goes beyond its room scrolls.</summary>
    private float Place(bool won)
    {
        float story = StoryTop + StoryLine * (_story.PreferredSize.X > StoryWidth ? 2 : 1) + Gap.Group;
        // Upright the switch stands beside the button, which leaves the winner more room.
        bool isBeside = Keep.Shown && ScreenManager.IsPortrait;
        float top = story + (won ? 0 : FightResultComponent.EnemyHeight), foot = FootHeight + (Keep.Shown && !isBeside ? KeepHeight : 0);
        float room = (ScreenManager.IsPortrait ? UprightHeight : StageGrid.Bottom - Top) - top - foot - Gap.Row;
        float lines = Math.Min(_stats.Height, room), end = top + lines + Gap.Row;
        _banner.Enemy.At(Inset, story);
        _stats.At(Inset, top, FightResultStats.Width, lines);
        float button = end + foot - FootHeight, aside = isBeside ? LayoutWish.Of(Keep.Node, Axis.Horizontal).Preferred + Gap.Section : 0;
        if (isBeside) Keep.At(Inset + Gap.Row, button + 30);
        else Keep.At(70, end);
        GoOn.At(Inset + aside, button, FightResultStats.Width - aside, 120);
        return end + foot;
    }

    /// <summary>Of the whole side that has won: those who had nothing to do are as fresh as before.</summary>
    private static float RemainingLife(Battle battle, Fight last)
    {
        var winners = last.HasRightWon ? battle.FightersRight : battle.FightersLeft;
        return winners.Count == 0
            ? last.RemainingLifeWinner
            : (last.RemainingLifeWinner + winners.Count(fighter => fighter.IsAdditional)) / winners.Count;
    }

    private static Item? UnlockedBy(Battle battle, FightScreenProperties fight)
    {
        if (battle.Unlock is not { } unlock || fight.IsReplay) return null;
        bool isOfDungeon = FightKind.Of(fight.FightType).WayBack == WayBack.Dungeon;
        return unlock.Type is UnlockType.PetNest or UnlockType.Pet || (isOfDungeon && unlock.Type is (UnlockType.Dungeon or UnlockType.ShadowDungeon))
            ? ItemHelper.UnlockToItem(unlock)
            : null;
    }
}
