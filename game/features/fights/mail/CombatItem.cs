/*
 * Draws one fight of the log as a row with opponent, kind, outcome and pin, and maps a fight to
 * its signs and to the command that shows the opponent. UpdateItem refills the row and keeps a
 * callback for the entry's id. A click on the pin runs that callback, and the inbox then changes
 * the mark and fills the list again. The inbox also uses EnemyOf and ShowCombat for the selected
 * fight.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A fight of the past. It can be pinned, and is not forgotten then.</summary>
public sealed class CombatItem : LetterRow
{
    private const string OwnHero = "-1";
    private const float PinSize = 82, OutcomeWidth = 138, SealSize = 78;

    private readonly Hotspot _pin = new();
    private readonly GrayscaleImage _pinImage = new() { Sprite = Artwork.Of(Sign.Pin), Brightness = 2.4f };
    private readonly Caption _outcome = new("", 30);
    private readonly Image _fightTypeGlow = new();
    private readonly Icon _fightTypeRevenge = new(Sign.Attack, 36);
    /// <summary>
    /// Null until UpdateItem has had an entry; a click on the pin does nothing before that.
    /// </summary>
    private Action? _mark;

    /// <summary>
    /// Keeps 82 + 138 = 220 free before the date. Pin and outcome are placed in that room, measured
    /// from the right edge.
    /// </summary>
    public CombatItem() : base(beforeDate: PinSize + OutcomeWidth)
    {
        this.With(_fightTypeGlow.At(11, 7, SealSize, SealSize));
        // The order makes the layers of the seal: the glow behind, the icon brought over it, and
        // the small second sign added after both.
        Icon.At(23, 19, 54, 54).Node.ToFront();
        this.With(_fightTypeRevenge.At(54, 52),
            _outcome.AtRight(RightInset + DateWidth + PinSize, 24, OutcomeWidth, 48),
            _pin.With(_pinImage.Sized(56, 56)).OnClick(OnMarkedChanged).AtRight(RightInset + DateWidth, 7, PinSize, PinSize));
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <param name="mark">Pins the fight of this id, or takes its pin out.</param>
    public void UpdateItem(CombatLogEntry? entry, bool canPin, Action<long> mark)
    {
        if (entry == null) return;
        // Replaced with each entry, so that a click on the pin names the fight the row shows now.
        _mark = () => mark(entry.ID);
        string opponent = entry.Enemy == OwnHero ? EnemyOf(entry) : MailLocaHelper.GetOpponentText(entry.Enemy, entry.FightType);
        WriteAt(opponent, LocaProvider.Localize(FightLocaHelper.GetFightTypeTextID(entry.FightType)), entry.Date);
        // FortDefend gives Fortress with Attack as second sign. FortAttack gives Catapult and no
        // second, so the small sign is hidden and merely receives the first one as a value.
        var (sign, second) = SignsOf(entry.FightType);
        (Icon.Sign, _fightTypeRevenge.Shown, _fightTypeRevenge.Sign) = (sign, second != null, second ?? sign);
        bool isBlue = Model.Settings.RedGreenAccessibility;
        var winColor = isBlue ? Dye.Pale(Dye.Pale(Dye.Denim)) : Roles.OnWood[Role.Good];
        (_outcome.TextID, _outcome.Color) = entry.Won ? ("lists_won", winColor) : ("lists_lost", Roles.OnWood[Role.Bad]);
        // A lost fight is Wine in both colour settings; only the colour of a won one changes, as
        // it does for the outcome text.
        _fightTypeGlow.Sprite = Artwork.Part("seal", !entry.Won ? Dye.Wine : isBlue ? Dye.Denim : Dye.Leaf);
        (_pinImage.IsGrayscale, _pinImage.Rect.Turn) = entry.IsMarked ? (false, 0) : (true, -40);
        // When no more pins are allowed, a pinned fight can still be clicked, or no pin could be
        // taken out to make room. The tip below follows the same three cases.
        _pin.Interactable = entry.IsMarked || canPin;
        _pin.Tip(entry.IsMarked ? "mail_unpin" : canPin ? "mail_pin" : "mail_pins_full");
    }

    /// <summary>The log does not name the hero who met the own mirror image.</summary>
    public static string EnemyOf(CombatLogEntry entry) => entry.Enemy == OwnHero ? Model.Players.Own.Name : entry.Enemy;

    /// <summary>Whoever was fought, beside the list. Some have no picture of their own.</summary>
    public static ACommand? ShowCombat(CombatLogEntry entry) => FightKind.Of(entry.FightType).Opponent switch
    {
        FightOpponent.Player => new ShowPlayerCommand(EnemyOf(entry), ScreenPosition.Right, CharacterScreenMode.Other),
        FightOpponent.Monster => new ShowMonsterCommand(entry.Enemy, entry.FightType, ScreenPosition.Right),
        FightOpponent.Guild => new ShowGuildCommand(entry.Enemy),
        FightOpponent.Raid => new ShowMonsterCommand(RequestHelper.AsString(GetRaidMonster(entry.Enemy)), FightType.Raid, ScreenPosition.Right),
        FightOpponent.Stranger => new ShowPlayerCommand(EnemyOf(entry), ScreenPosition.Right, CharacterScreenMode.None),
        _ => null
    };

    /// <summary>Later raids meet the monsters of the first fifty again.</summary>
    public static int GetRaidMonster(string enemy)
    {
        // The lookup gets one less than the number in the text: "51" passes on 50. Text that is no
        // number leaves 0 and passes on -1.
        _ = int.TryParse(enemy, System.Globalization.CultureInfo.InvariantCulture, out int number);
        return GuildFights.GetRaidMonster(number - 1);
    }

    private void OnMarkedChanged() => _mark?.Invoke();

    /// <summary>The second sign tells who attacked, or that revenge can be taken.</summary>
    public static (Sign Sign, Sign? Second) SignsOf(FightType type) => type switch
    {
        FightType.PVP => (Sign.Arena, null),
        FightType.Quest => (Sign.Tavern, null),
        FightType.Battle => (Sign.Guild, null),
        FightType.Raid => (Sign.Raid, null),
        FightType.ClassicDungeon or FightType.Tower or FightType.Shadow or FightType.DungeonOfTerror => (Sign.Dungeons, null),
        FightType.PlayerPortal or FightType.GuildPortal => (Sign.Portal, null),
        FightType.FortAttack => (Sign.Catapult, null),
        FightType.FortDefend => (Sign.Fortress, Sign.Attack),
        FightType.FortDefendNoRevenge => (Sign.Fortress, null),
        FightType.PetsDungeon => (Sign.Egg, null),
        FightType.PetsAttack => (Sign.Pet, Sign.Attack),
        FightType.PetsDefend => (Sign.Pet, Sign.Defend),
        FightType.GuildPet => (Sign.Pet, null),
        FightType.GuildTournament => (Sign.Tournament, null),
        FightType.Underworld => (Sign.Lure, null),
        _ => (Sign.Attack, null)
    };
}
