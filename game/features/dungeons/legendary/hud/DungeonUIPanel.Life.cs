namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Which of the hero's blows it is. The final one kills.</summary>
public enum DotFightRound { None = 0, First = 1, Second = 2, Third = 3, Final = 4 }

/// <summary>The life of the hero, and of whoever stands in the way.</summary>
public sealed partial class DungeonUIPanel
{
    private const float AfterRoundSeconds = 0.5f;

    /// <summary>Set by a fight before it shows the enemy's bar.</summary>
    public long MaxEnemyHealth { get; set; }

    public void UpdateLife(Dungeons dungeons, bool immediate) =>
        _life.Show(dungeons.PlayerHealthLast, dungeons.SavePlayerHealth, dungeons.PlayerHealthMax, immediate);

    /// <summary>One round of a fight.</summary>
    /// <param name="totalDiff">What the fight has changed so far, this round included.</param>
    public void UpdateLife(Dungeons dungeons, long totalDiff, long roundDiff, bool immediate) =>
        _life.Show(dungeons.PlayerHealthLast + totalDiff - roundDiff, dungeons.PlayerHealthLast + totalDiff, dungeons.PlayerHealthMax, immediate);

    public void SetPlayerDeath(Dungeons dungeons) =>
        _life.Show(dungeons.SavePlayerHealth, dungeons.SavePlayerHealth, dungeons.PlayerHealthMax, immediate: true);

    public void ShowHealthChange(Dungeons dungeons, bool showBorder, bool immediate)
    {
        UpdateLife(dungeons, immediate);
        ShowHealthChangedEffect(_playerHealthChangePosition, dungeons.HealthDiff, showBorder);
    }

    /// <summary>One round of a fight. A blow that was too weak to take a whole point shows nothing.</summary>
    public IEnumerator<Wait> ShowHealthChange(Dungeons dungeons, long roundDiff, long totalDiff)
    {
        if (roundDiff < 0 || totalDiff < 0)
        {
            UpdateLife(dungeons, totalDiff, roundDiff, immediate: false);
            ShowHealthChangedEffect(_playerHealthChangePosition, roundDiff, showBorder: true);
        }
        else if (roundDiff > 0 || totalDiff > 0) ShowHealthChange(dungeons, showBorder: true, immediate: false);
        yield return Wait.Seconds(AfterRoundSeconds);
    }

    /// <summary>A common monster falls in two blows and a boss in four, whatever their numbers.</summary>
    public void UpdateEnemyHealth(Dungeons dungeons, DotFightRound round, bool isBossFight, bool oneHitKill)
    {
        var (quartersBefore, quartersAfter) = round switch
        {
            DotFightRound.First => (4, isBossFight ? 3 : 2),
            DotFightRound.Second => (3, 2),
            DotFightRound.Third => (2, 1),
            DotFightRound.Final => (oneHitKill ? 4 : isBossFight ? 1 : 2, 0),
            _ => (0, 0),
        };
        long from = MaxEnemyHealth * quartersBefore / 4, to = MaxEnemyHealth * quartersAfter / 4;
        UpdateEnemyLife(dungeons, to, from, show: true);
        ShowHealthChangedEffect(_enemyHealthChangePosition, to - from, showBorder: false);
    }

    public void UpdateEnemyLife(Dungeons dungeons, long health, long lastHealth, bool show)
    {
        if (show) _enemy.ShowLife(lastHealth, health, MaxEnemyHealth, DotData.Current?.Info.GetDungeonLevelColor(dungeons.Level, dungeons.Look));
        else
        {
            _enemy.HideLife();
            HideBossName();
        }
    }

    public void ResetEnemyHealth(Dungeons dungeons) => UpdateEnemyLife(dungeons, 0, 0, show: false);

    public void ShowMonsterName(int monsterID) => _enemy.ShowName(LocaProvider.Localize(NameID(monsterID)).Split('\n', '|')[0].Split("<br>")[0]);

    /// <summary>With all the titles that follow it.</summary>
    public void ShowBossName(int monsterID) => _enemy.ShowName(LocaProvider.Localize(NameID(monsterID)));

    public void HideBossName() => _enemy.ShowName("");

    private void ShowHealthChangedEffect(Node position, long diff, bool showBorder)
    {
        if (diff == 0) return;
        if (diff > 0) SoundPlayer.LoadAndPlay(SoundPaths.Crystals, SoundType.Effect);
        else if (showBorder) SetDamageBorder(1);
        if (FloatingTextManager.Create(position, (diff > 0 ? "+" : "") + diff.ToNumberString()) is { } number) StyleHealthChange(number, diff > 0);
    }

    private static string NameID(int monsterID) => $"monster_name_{monsterID:000}";
}
