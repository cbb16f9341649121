using VantorGames.Core.Content;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A side of the screen: its board above, its figure on the ground, and what flies between the two.</summary>
public sealed class FightPlace
{
    private const float PawSeconds = 0.1f;

    /// <summary>Who stands there: a player by his number, others below 0.</summary>
    private long _shownID;

    public FightPlace(bool isLeft)
    {
        (Board, Side, Units) = (new FighterBoard(isLeft), new FightSide(isLeft), new UnitPanel(isLeft));
        Side.BardNotes.Portrait = Board.Portrait;
    }

    /// <summary>Somebody else stands there.</summary>
    public event Action? Replaced;

    public FighterBoard Board { get; }
    public FightSide Side { get; }
    public UnitPanel Units { get; }
    public FightFigure Figure => Side.Figure;

    /// <summary>He has not walked in yet, and nobody sees him.</summary>
    public bool IsNew
    {
        get;
        set
        {
            field = value;
            Figure.Body.SetActive(!value);
        }
    }

    /// <summary>The next one walks in, even if he looks just like this one.</summary>
    public void Leave() => _shownID = 0;

    /// <param name="isFresh">His frame is asked for anew.</param>
    public void ShowPlayer(Combatant player, GameModel model, bool isFresh)
    {
        // Without a number of his own he is the player's image in the mirror.
        bool isMirrorImage = !Figure.IsLeft && player.ID == 0;
        long id = isMirrorImage ? model.Players.Own.ID : player.ID;
        bool isNew = Take(isMirrorImage ? -1 : id);
        Board.ShowPlayer(player, isMirrorImage);
        Board.Portrait.TrySetFrameAndBgAsync(model, id, useUpToDatePlayerData: isFresh);
        if (isNew) Figure.ShowHero(player, player.Weapon, player.Shield);
    }

    public void ShowUnit(Combatant unit, GameModel model, FightScreenProperties fight, bool isTroop)
    {
        int monster = Math.Abs(unit.Portrait.Mouth);
        Board.ShowUnit(monster, unit, model, fight);
        if (Take(-monster - 1)) Figure.ShowMonster(monster, isTroop, dot: fight.FightType == FightType.DungeonOfTerror);
    }

    public void ShowCompanion(Combatant companion)
    {
        if (!Take((int)companion.Class * -1_000_000L)) return;
        Board.ShowCompanion(companion, ContentManager.GetContent<CompanionSprites>()?.GetCompanion(companion.Class));
        Figure.ShowCompanion(companion);
    }

    /// <summary>False for those who stand there already.</summary>
    public bool Enter()
    {
        if (!IsNew) return false;
        IsNew = false;
        Figure.Play(Figure.Motions.Enter);
        return true;
    }

    public void ShowDruid(Combatant druid)
    {
        UpdateDruidPawImage(druid.DruidBearRage);
        if (Figure.IsBear == druid.DruidBearRage) return;
        Figure.IsBear = druid.DruidBearRage;
        for (int i = 0; i < 7; i++)
            if (UIParticleManager.SpawnDust(Side, Figure.Body.Rect.LocalToWorld(new(60 * (i - 3), 150 + 90 * (i % 3)))) is { } puff)
                puff.Rect.SizeDelta = new(260);
    }

    /// <summary>False for whoever stands there already.</summary>
    private bool Take(long id)
    {
        if (_shownID == id) return false;
        _shownID = id;
        IsNew = true;
        Replaced?.Invoke();
        return true;
    }

    /// <summary>The paw of the bear rises before the face, and sinks again.</summary>
    private void UpdateDruidPawImage(bool isShown)
    {
        var portrait = Board.Portrait;
        if (portrait.AllowClassSpecialLayer == isShown) return;
        if (isShown) portrait.AllowClassSpecialLayer = true;
        portrait.SetClassSpecialActive(true);
        var paw = portrait.ClassSpecialImage;
        var (from, to) = isShown ? (0f, 1f) : (1f, 0f);
        paw.Move(PawSeconds, Ease.OutQuad, passed =>
        {
            float share = from + (to - from) * passed;
            paw.SetAlpha(share);
            paw.Rect.Position = PortraitComponentFight.DruidPawPosition * share;
            if (passed < 1 || isShown) return;
            portrait.AllowClassSpecialLayer = false;
            portrait.SetClassSpecialActive(true);
        });
    }
}
