/*
 * Lets a swipe on the stage step through the tabs, wrapping round at both ends.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class QuestGiverScreen
{
    protected override void LayOutUpright(Node stage)
    {
        stage.Add(new Swipe(step => _tabs.SetTab((_tabs.Tab + Quests + step) % Quests)));
        _thirst.Node.Add(new FollowsBottomBar());
    }
}
