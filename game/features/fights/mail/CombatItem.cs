namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A fight of the past. It can be pinned, and is not forgotten then.</summary>
public sealed class CombatItem : LetterRow
{
    private const string OwnHero = "-1";
    private const int FirstRaidMonster = 192;

    private readonly Tool _pin = new(Sign.Pin, 60);
    private readonly Image _outcome = new();
    private long _id;

    public CombatItem()
    {
        _pin.OnClick(() => Marked?.Invoke(_id));
        this.With(_outcome.At(6, 14, 8, 68), _pin.At(540, 16));
        (_pin.Rect.AnchorMin, _pin.Rect.AnchorMax, _pin.Rect.Position) = (new(1, 0.5f), new(1, 0.5f), new(-190, 2));
    }

    public event Action<long>? Marked;

    public void Show(CombatLogEntry entry, GameModel model, bool canPin)
    {
        _id = entry.ID;
        WriteAt(OpponentOf(entry, model), LocaProvider.Localize(FightLocaHelper.GetFightTypeTextID(entry.FightType)), entry.Date);
        Icon.Sign = SignOf(entry.FightType);
        var (won, lost) = model.Settings.RedGreenAccessibility ? (Dye.Royal, Dye.Ochre) : (Dye.Leaf, Dye.Brick);
        _outcome.Color = entry.Won ? won : lost;
        _pin.Interactable = entry.IsMarked || canPin;
        ((Icon)_pin.Icon!).IsFaded = !entry.IsMarked;
        _pin.Tip(_pin.Interactable ? entry.IsMarked ? "mail_unpin" : "mail_pin" : "mail_pins_full");
    }

    /// <summary>The hero himself, when he was his own opponent.</summary>
    public static string OpponentOf(CombatLogEntry entry, GameModel model) =>
        entry.Enemy == OwnHero ? model.Players.Own.Name : MailLocaHelper.GetOpponentText(entry.Enemy, entry.FightType);

    /// <summary>Whoever was fought, beside the list. Some have no picture of their own.</summary>
    public static ACommand? ShowOpponent(CombatLogEntry entry) => entry.FightType switch
    {
        FightType.PVP or FightType.FortAttack or FightType.FortDefend or FightType.PetsAttack or FightType.PetsDefend or FightType.Underworld
            or FightType.FortDefendNoRevenge =>
            new ShowPlayerCommand(entry.Enemy, ScreenPosition.Right, CharacterScreenMode.Other),
        FightType.Quest or FightType.ClassicDungeon or FightType.Tower or FightType.PlayerPortal or FightType.GuildPortal or FightType.Shadow
            or FightType.PetsDungeon or FightType.GuildTournament =>
            new ShowMonsterCommand(entry.Enemy, entry.FightType, ScreenPosition.Right),
        FightType.Battle => new ShowGuildCommand(entry.Enemy),
        FightType.Raid => new ShowMonsterCommand(RequestHelper.AsString(GetRaidMonster(entry.Enemy)), FightType.Raid, ScreenPosition.Right),
        FightType.DungeonOfTerror or FightType.Empty2 => new ShowPlayerCommand(entry.Enemy, ScreenPosition.Right, CharacterScreenMode.None),
        _ => null
    };

    /// <summary>Later raids meet the monsters of the first fifty again.</summary>
    public static int GetRaidMonster(string enemy)
    {
        _ = int.TryParse(enemy, System.Globalization.CultureInfo.InvariantCulture, out int number);
        return FirstRaidMonster + number switch { >= 101 => number - 100, >= 51 => number - 50, _ => number };
    }

    private static Sign SignOf(FightType type) => type switch
    {
        FightType.PVP => Sign.Arena,
        FightType.Quest => Sign.Tavern,
        FightType.Battle => Sign.Guild,
        FightType.Raid => Sign.Raid,
        FightType.ClassicDungeon or FightType.Tower or FightType.Shadow => Sign.Dungeons,
        FightType.PlayerPortal or FightType.GuildPortal => Sign.Portal,
        FightType.FortAttack => Sign.Attack,
        FightType.FortDefend or FightType.FortDefendNoRevenge => Sign.Fortress,
        FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend => Sign.Pet,
        FightType.GuildTournament => Sign.Tournament,
        FightType.Underworld => Sign.Lure,
        _ => Sign.Attack
    };
}
