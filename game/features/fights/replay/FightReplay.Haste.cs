namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tools for those who have no time: faster, to the next fight, or to the end.</summary>
public sealed partial class FightReplay
{
    private string SpeedFactor => $"x{(Speeds.Tiers[_speed.CurrentSelection] / FirstSpeed).ToNumberStringOptionalDecimals("0.#")}";

    /// <summary>The same tools at the foot of an upright window.</summary>
    /// <param name="refresh">Fills the bar again.</param>
    public void AddTools(FramePanel frame, Action refresh)
    {
        frame.AddBottomButton(_speed.SelectionImage!.Sprite, Hurry, SpeedFactor);
        frame.AddBottomCaption($"{Artwork.InText(Sign.Skip)} {LocaProvider.Localize("fight_to_the_end")}", OnSkipBattleClicked);
        if (_skipFight.Shown) frame.AddBottomButton(Artwork.Of(Sign.Attack), OnSkipFightClicked, LocaProvider.Localize("fight_next"));

        void Hurry()
        {
            _speed.SelectNext();
            refresh();
        }
    }

    private void ShowSpeed(int tier)
    {
        _speed.SetSelectionOption(tier);
        _speedFactor.Text = SpeedFactor;
        _left.Board.Life.Speed = _right.Board.Life.Speed = Speeds.Tiers[_speed.CurrentSelection];
    }

    private void ChooseSpeed(int tier)
    {
        ShowSpeed(tier);
        _animations.OnSpeedTierChanged(tier);
    }

    private void OnSkipFightClicked()
    {
        Stop();
        EndFight(0);
    }

    /// <summary>To the fight of the player, then to where he rises again, and at last to the end.</summary>
    private void OnSkipBattleClicked()
    {
        if (HasEnded || !_glance.IsOver) return;
        Stop();
        long own = Model.Players.Own.ID;
        int ownFight = _battle[0] is { Kind.Honour: FightHonour.Guild } ? _battle.FindFightWithPlayer(own) : -1;
        if (ownFight > _currentFight) GoTo(ownFight, round: 0);
        else if (!_battle.TryFindNextReviveAction(_currentFight, CurrentRound, own, out int fight, out int round)
            || fight < _currentFight || (fight == _currentFight && round <= CurrentRound)) End();
        else if (fight == _currentFight)
        {
            CurrentRound = round;
            _left.IsNew = _right.IsNew = false;
            CatchUp(_battle[fight]!, round);
            OnAnimationsEnded();
        }
        else GoTo(fight, round);
    }

    private void GoTo(int fight, int round)
    {
        while (_currentFight < fight - 1)
        {
            _currentFight++;
            SendNext();
        }
        EndFight(round);
    }
}
