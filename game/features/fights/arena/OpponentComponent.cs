/*
 * Fills the card with an opponent and compares him with the player. SetOpponent writes the visible
 * rows at once, while GetToolTipText builds the full table when the tooltip asks for it, out of
 * the Enemy and _model kept from the last call. Clicks lead on to the dialog before the fight or
 * to the ranking, and do nothing on an empty card.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The card of an opponent: who he is, and how he compares.</summary>
public sealed partial class OpponentComponent : Component
{
    private GameModel? _model;

    /// <summary>Nobody until he is known.</summary>
    public Player? Enemy { get; private set; }
    public bool IsHighlighted { set => _highlight.Shown = value; }
    /// <summary>Otherwise the fight costs a mushroom.</summary>
    public bool IsFree { set => _fight.Price = value ? Price.Free : Price.OneMushroom; }

    /// <summary>
    /// May be called again with another opponent, or with null. Null hides _known, locks the fight
    /// button and returns early; the old level, guild and numbers stay in their hidden rows until
    /// the next opponent overwrites them.
    /// </summary>
    public void SetOpponent(Player? enemy, GameModel model)
    {
        (Enemy, _model) = (enemy, model);
        _fight.Interactable = _known.Shown = enemy != null;
        _nobody.Shown = enemy == null;
        _portrait.SetPlayer(enemy, ScreenType.Arena);
        _name.Text.Text = enemy?.Name ?? LocaProvider.Localize("arena_nobody");
        if (enemy == null) return;
        _level.Text = enemy.Character.Level.ToNumberString();
        _guild.Text = enemy.GuildName.Length > 0 ? enemy.GuildName : LocaProvider.Localize("arena_no_guild");
        _classImage.Sign = Signs.Of(enemy.Character.Class);
        var own = model.Players.Own;
        _life.Value = enemy.LifeBarValue.ToNumberString();
        for (int i = 0; i < _stats.Length; i++)
        {
            int his = CalculatedStats.GetShownAttribute(enemy, (AttributeType)i), mine = CalculatedStats.GetShownAttribute(own, (AttributeType)i);
            _stats[i].Value = his.ToNumberString();
            // Seen from the player: with 120 against 150 the row gets -30.
            _stats[i].Compare(mine - his);
        }
    }

    /// <summary>
    /// Public because the arena screen calls it for the keyboard too. That way goes past the button
    /// and its lock, so the test for an opponent is needed here.
    /// </summary>
    public void OnFightOpponentClicked()
    {
        if (Enemy != null)
            new OpenDialogAction<PvPPrefightScreenProperties>(ScreenType.PvPPrefightDialog, new PvPPrefightScreenProperties(Enemy, FightType.PVP))
                .Execute();
    }

    private void OnPlayerNameClicked()
    {
        // An opponent without a name is passed over, since the ranking is searched by name.
        if (Enemy is { Name.Length: > 0 } enemy)
            new OpenRankingForPlayerCommand(enemy.Name, RankingType.Heroes, openIfPlayerNotFound: false).Execute();
    }

    /// <summary>Line by line, the player beside the other one.</summary>
    private string GetToolTipText()
    {
        // The tooltip can ask before SetOpponent has run or while the card is empty.
        if (Enemy is not { } enemy || _model?.Players.Own is not { } own) return "";
        var text = new StringBuilder($"{Col1}{InOnePiece(own.Name)}{Col2}{InOnePiece(enemy.Name)}\n");
        // Plain, because a smaller rank is the better one and the colours would say the opposite.
        AppendStatLine("guild_member_list_heading_rank", own.HeroRank, enemy.HeroRank, isPlain: true);
        AppendStatLine("level", own.Character.Level, enemy.Character.Level);
        AppendStatLine("life", own.LifeBarValue, enemy.LifeBarValue);
        for (int i = 0; i < _stats.Length; i++)
            AppendStatLine(AttributeLocaHelper.GetAttributeTextID((AttributeType)i), CalculatedStats.GetShownAttribute(own, (AttributeType)i),
                CalculatedStats.GetShownAttribute(enemy, (AttributeType)i));
        return text.ToString().TrimEnd();

        // A column ends with the first word that stands in it.
        static string InOnePiece(string name) => name.Replace(' ', '\u00A0');

        void AppendStatLine(string textID, long mine, long his, bool isPlain = false)
        {
            // 150 against 120 gives a green +30, 120 against 150 a red -30. The minus comes with
            // the number, the plus has to be added, and 0 stays without sign or colour.
            long difference = mine - his;
            string written = difference > 0 ? $"+{difference.ToNumberString()}" : difference.ToNumberString();
            text.Append(LocaProvider.Localize(textID, "")).Append(Col1).Append(mine.ToNumberString()).Append(Col2)
                .Append(his.ToNumberString()).Append(Col3)
                .Append(isPlain || difference == 0 ? written : difference > 0 ? written.MakeGreen() : written.MakeRed()).Append('\n');
        }
    }
}
