namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pattern of a large dialog: who speaks stands above it, in the scene, and the parchment keeps what he offers.</summary>
public sealed partial class QuestGiverScreen
{
    private const float Inset = 66, Inner = Upright.Pane - 2 * Inset, FaceSize = 200, SheetTop = 444, SheetBottom = 1240;
    private const float RewardsTop = 344, RewardPitch = 276, WayTop = 486, ItemSize = 114, FootTop = 612;

    protected override void LayOutUpright(Node stage)
    {
        var speech = new Card(_name.ToLeft().At(32, 16, 660, 50), _words.ToLeft().At(32, 66, 670, 116));
        stage.Get<PlacedDialog>()!.OnPage(SheetTop, SheetBottom, _tabs).With(
            _portrait.At(Upright.Left, StageGrid.Top, FaceSize, FaceSize),
            speech.At(Upright.Left + FaceSize + 16, StageGrid.Top + 4, Upright.Pane - FaceSize - 16, FaceSize - 8));
        stage.Add(new Swipe(step => _tabs.SetTab((_tabs.Tab + Quests + step) % Quests)));
        _rule.Hidden();
        _title.At(Inset, 52, Inner, 60);
        _story.Size = Sizes.Body;
        _storyRoom.At(Inset, 110, Inner, 222);
        Amount[] rewards = [_gold, _experience, _way];
        for (int i = 0; i < rewards.Length; i++) rewards[i].At(Inset + i * RewardPitch, RewardsTop);
        (_travel.Wraps, _found.Wraps) = (true, true);
        _travel.At(Inset, WayTop, 2 * RewardPitch - 40, ItemSize);
        _item.At(Inset + 2 * RewardPitch, WayTop, ItemSize, ItemSize);
        _found.At(Inset + 2 * RewardPitch + ItemSize + 16, WayTop, 134, ItemSize);
        _mount.At(Inset, FootTop + 10, 380, 100);
        foreach (var main in (MainButton[])[_setOut, _beer]) main.At(Inset + Inner - 412, FootTop, 412, 120);
        Upright.Narrow(_thirst.At(0, SheetBottom + 8), Upright.Left, Upright.Pane);
        _thirst.Node.Add(new FollowsBottomBar());
    }
}
