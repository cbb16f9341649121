/*
 * Builds the show as queues of steps, one queue for each cup and one for the ball, before they are
 * played. CurrentPosition therefore runs ahead of the picture: it is where a cup will stand after
 * the steps queued so far, and later moves start from it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The moves of the show. Each gives all three cups and the ball the same number of steps, so that they stay in step.</summary>
internal sealed partial class CupTable
{
    private const int Passes = 8, GatheringPass = 4;

    /// <summary>Layout units a second.</summary>
    private static int Speed => ScreenManager.IsPortrait ? 1125 : 1500;

    /// <summary>
    /// Leaves the two other views, in the order of the cups; Switch counts on exactly two.
    /// </summary>
    private AnimationView[] Others(AnimationView one) => [.. _cups.Select(cup => cup.View).Where(view => view != one)];

    private void ShowAll()
    {
        foreach (var cup in _cups) cup.View.AddUpAnimation(playSound: cup == _cups[0]);
        // Right only after a Reset, when the middle cup stands at Homes[1].
        _ball.AddShowAtAnimation(Homes[1]);
    }

    private void HideAll()
    {
        foreach (var cup in _cups) cup.View.AddDownAnimation(playSound: cup == _cups[0]);
        _ball.AddWaitAnimation();
    }

    /// <summary>He lets the player see the ball once more, wherever it suits him.</summary>
    private void Show() => ShowOne(Scatter.OneOf(_cups).View);

    private void ShowOne(AnimationView theOne)
    {
        theOne.AddUpAnimation(playSound: true);
        theOne.AddDownAnimation(playSound: true);
        // Uses the planned place, so the ball appears under the cup even when a shuffle is queued
        // before.
        _ball.AddShowAtAnimation(theOne.CurrentPosition);
        _ball.AddWaitAnimation();
        foreach (var other in Others(theOne))
        {
            other.AddWaitAnimation();
            other.AddWaitAnimation();
        }
    }

    private void Shuffle()
    {
        for (int pass = 0; pass < Passes; pass++)
        {
            // Pass 4 gathers and parts the cups in two steps, and the other seven passes swap a
            // pair, which makes nine steps a shuffle.
            if (pass == GatheringPass)
            {
                MoveToMiddle();
                MoveAppart();
            }
            else Switch(resting: Scatter.OneOf(_cups).View, playShuffle: pass == 0);
        }
    }

    private void Switch(AnimationView resting, bool playShuffle)
    {
        var pair = Others(resting);
        (pair[0].CurrentPosition, pair[1].CurrentPosition) = (pair[1].CurrentPosition, pair[0].CurrentPosition);
        // The places were exchanged above, so each cup now heads for the other's. From end to end
        // that is 640 units, about 0.43 seconds at 1500.
        foreach (var cup in pair) cup.AddMoveAnimation(cup.CurrentPosition, Speed);
        resting.AddWaitAnimation(playShuffle ? SoundPaths.CupMove : null);
        _ball.AddHideAnimation();
    }

    private void MoveToMiddle()
    {
        // Gives all cups the same planned place, so MoveAppart must follow before the next Switch,
        // which would otherwise exchange equal places.
        foreach (var cup in _cups) cup.View.AddMoveAndWaitAnimation(cup.View.CurrentPosition = Homes[1], Speed);
        _ball.AddHideAnimation();
    }

    private void MoveAppart()
    {
        for (int i = 0; i < _cups.Length; i++) _cups[i].View.AddMoveAnimation(_cups[i].View.CurrentPosition = Homes[i], Speed);
        _ball.AddHideAnimation();
    }
}
