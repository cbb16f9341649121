/*
 * Builds the dialog before a fight and the small parts it is made of. A Fighter shows a face with
 * name, guild, level and class, and a Duel sets one attribute of both sides against each other.
 * BuildLayout picks the arrangement for a wide or an upright window, and ShowNumbers then switches
 * between the attribute table and two larger faces with a sign between them. The other half of the
 * class fills these parts on each opening.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PvPPrefightScreen
{
    private const float FacesWidth = 1200;

    private readonly Ribbon _title = new();
    private readonly Fighter _own = new(), _enemy = new();
    /// <summary>
    /// The signs are counted on from Strength, so the five attribute signs must follow one another
    /// in Sign, in the order of AttributeType. Attribute 2, for instance, takes the second sign
    /// after Strength and the text attribute_3.
    /// </summary>
    private readonly Duel[] _stats =
    [
        .. Enumerable.Range(0, 5).Select(attribute => new Duel(Sign.Strength + attribute, $"attribute_{attribute + 1}"))
    ];
    private readonly Tray _numbers = new();
    private readonly SideBySide _against = new SideBySide(new Icon(Sign.Arena, 220)).High(Fighter.LargePicture);
    private readonly Paragraph _content = new Paragraph().Centered();
    private readonly WoodButton _cancel = new("cancel"), _findHero = new("prefight_find_hero");
    private readonly MainButton _ok = new("arena_fight") { IsRare = true };
    /// <summary>
    /// Empty until BuildLayout has run, so ShowNumbers must not be called before it.
    /// </summary>
    private Dialog _dialog = null!;

    /// <summary>Both faces, with their attributes between them or, in an upright window, below them.</summary>
    protected override Node BuildLayout()
    {
        _numbers.Holding(new Column([.. _stats]).Apart(Gap.Sign));
        // Keeps the opponent's attributes within reach when ShowNumbers has hidden the table.
        _enemy.Node.Add(new ToolTip { GetText = ListAttributes });
        Node fighters = ScreenManager.IsPortrait
            ? new Column(new Columns(_own, _enemy), _numbers)
            : new Line(_own.Wide(400), new Column(_numbers, _against).Grows(), _enemy.Wide(400)).Apart(Gap.Section);
        return _dialog = Dialog.Large(_title, [fighters, new Scroller(_content)],
            _cancel.OnClick(OnCloseClicked), _findHero.OnClick(OnRankingClicked), _video.Button, _ok.OnClick(OnOkClicked));
    }

    /// <summary>Whoever comes from the arena has just compared the attributes there.</summary>
    private void ShowNumbers(bool areShown)
    {
        (_numbers.Shown, _against.Shown, _dialog.Width) = (areShown, !areShown, areShown ? Dialog.LargeWidth : FacesWidth);
        // Size can only be set, not read; the chain hands the same value on the right to both.
        _own.Size = _enemy.Size = areShown ? Fighter.SmallPicture : Fighter.LargePicture;
    }

    /// <summary>
    /// One side of the dialog. Portrait and guard lie in the same place, and Show and ShowGuard
    /// each switch one on and the other off, so that an instance can serve both kinds of fight in
    /// turn.
    /// </summary>
    private sealed class Fighter : Column
    {
        public const float SmallPicture = 320, LargePicture = 400;

        private readonly Group _picture = new();
        private readonly PortraitComponent _portrait = new();
        private readonly Showcase _guard = new(Dye.Plum);
        private readonly Badge _level = new(Dye.Denim);
        private readonly Icon _calling = new(Sign.Warrior, 72);
        private readonly Caption _name = new();
        private readonly Note _guild = new Note().Centered();

        public Fighter()
        {
            _picture.With(_portrait.Fill(), _guard.Fill(), _level.At(20, 20), _calling);
            this.Apart(0).With(new SideBySide(_picture), _name, _guild.High(40));
            // A first size, so that the picture and the class sign have a place before ShowNumbers
            // sets the real one.
            Size = SmallPicture;
        }

        public float Size
        {
            set
            {
                // An upright window has one size for both cases and ignores the value.
                float size = ScreenManager.IsPortrait ? 240 : value;
                _picture.Sized(size, size);
                // The sign is 72 wide, so 84 from the right edge leaves a margin of 12: at 320 it
                // goes from 236 to 308. It has to move with each change of size.
                _calling.At(size - 84, 12);
            }
        }

        public void Show(Player player)
        {
            (_portrait.Shown, _guard.Shown) = (true, false);
            _portrait.SetPlayer(player, ScreenType.PvPPrefightDialog);
            (_name.Text, _guild.Text) = (player.Name, player.GuildName);
            (_level.Text, _calling.Sign) = (player.Character.Level.ToNumberString(), Signs.Of(player.Character.Class));
        }

        /// <summary>
        /// Uses the fields of a player for a guard: the unit's name, the underworld in place of the
        /// guild, and the raid sign in place of a class.
        /// </summary>
        public void ShowGuard(UnderworldUnitType kind, int picture, int level)
        {
            (_portrait.Shown, _guard.Shown) = (false, true);
            MonsterSprites.Load(_guard.Thing, picture);
            (_name.Text, _guild.Text) = (LocaProvider.Localize(UnderworldLocaHelper.GetUnitNameTextID(kind)),
                LocaProvider.Localize("underworld_title"));
            (_level.Text, _calling.Sign) = (level.ToNumberString(), Sign.Raid);
        }
    }

    /// <summary>One attribute of both. The greater number is green.</summary>
    private sealed class Duel : Line
    {
        private readonly Label _left = new(), _right = new Label().ToRight();

        public Duel(Sign sign, string textID) => this.With(_left.Grows(), new Icon(sign), new Note(textID).Wide(170), _right.Grows())
            .High(ScreenManager.IsPortrait ? 48 : 68);

        /// <summary>
        /// With 150 against 120 only the left number is green; equal numbers both keep the plain
        /// colour. The role is written each time, so no green is left from the last opponent.
        /// </summary>
        public void Show(long left, long right)
        {
            (_left.Text, _left.Role) = (left.ToNumberString(), left > right ? Role.Good : Role.Text);
            (_right.Text, _right.Role) = (right.ToNumberString(), right > left ? Role.Good : Role.Text);
        }
    }
}
