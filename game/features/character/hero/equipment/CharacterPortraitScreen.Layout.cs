/*
 * Builds the portrait pane and holds the small methods that write into it. BuildLayout stacks an
 * empty note, the shopkeepers and the character group in one pane; several parts share the same
 * room, and SetContainers later decides which of them is seen. ShowTitle fills name, guild, class
 * and level, while ShowExperience and ShowTraining both feed the one bar through ShowProgress. The
 * shopkeepers' picture is made on first use.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class CharacterPortraitScreen
{
    // A whole mirror only shimmers, so that its seams do not lie across the face.
    private const float WholeMirrorAlpha = 0.2f;

    private readonly InventoryView _inventory = new();
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly CompanionPortrait _companion = new(PortraitFrame.Carved);
    private readonly MirrorPanel _mirror = new();
    /// <summary>
    /// Groups let several parts be hidden or faded together: the mirror is dimmed through _glass,
    /// and the bar and the doll's hint vanish together with _progress.
    /// </summary>
    private readonly Group _glass = new(), _character = new(), _shopkeepers = new(), _progress = new();
    private readonly Hotspot _editFace = new(), _nameButton = new(), _guildButton = new();
    private readonly WearPlace _wear = new();
    private readonly Icon _calling = new(Sign.Warrior, 72);
    private readonly Badge _level = new(Dye.Denim);
    private readonly Ribbon _name = new();
    private readonly Label _guild = new Label { Role = Role.Link }.Centered();
    private readonly Tool _previous = new(Sign.Previous, 60), _next = new(Sign.Next, 60), _chest = new(Sign.Chest, 76), _swap = new(Sign.Swap, 76);
    private readonly SmallButton _train = new("companion_train", Sign.Level);
    private readonly Note _dollHint = new Note("character_doll_hint").Centered();
    private readonly SmallBar _experience = new(Dye.Teal);
    private readonly ToolTip _levelToolTip = new() { ToolTipTextID = "exp_bar_popup" },
        _editToolTip = new() { ToolTipTextID = "character_edit_face" };
    private readonly CharacterActionButtons _actionButtons = new();
    private readonly Image _goldInventoryOverlay = Artwork.Frame("gold_frame");
    private readonly EmptyNote _nobody = new(Sign.Hero);
    private readonly Panel _pane = new();

    /// <summary>
    /// Runs before any sitter is known, so it wires clicks and tooltips but leaves texts and
    /// visibility to Refresh.
    /// </summary>
    protected override Node BuildLayout()
    {
        _editFace.Node.Add(_wear);
        _editFace.Node.Add(_editToolTip);
        _experience.Node.Add(_levelToolTip);
        // The text is made when it is asked for, so the count follows the inventory without a
        // refresh.
        _chest.Node.Add(new ToolTip { GetText = () => LocaProvider.Localize("character_chest", CountChest()) });
        _actionButtons.FriendChangeEvent += OnFriendChanged;
        _actionButtons.ExpandActionsEvent += OnExpandAction;
        // Portrait and companion fill the same square, which works because ShowsPlayer and
        // ShowsCompanion exclude each other. The glass is set 38 inside it on every side: 348 - 2
        // * 38 = 272. The training button likewise lies across the line of the guild, which is
        // empty for a companion.
        _character.Fill().With(
            _goldInventoryOverlay.Fill(),
            _companion.At(300, 52, 348, 348), _portrait.At(300, 52, 348, 348),
            _glass.At(338, 90, 272, 272).With(_mirror.Fill()),
            _editFace.At(336, 88, 276, 276).OnClick(OnPortraitClicked),
            _inventory.Fill(),
            _calling.At(594, 60), _level.At(306, 68),
            _previous.At(212, 336).Tip("character_previous").OnClick(() => GoTo(-1)),
            _next.At(676, 336).Tip("character_next").OnClick(() => GoTo(1)),
            _name.At(200, 388, 548, 104), _nameButton.At(290, 396, 368, 72).OnClick(OnPlayerNameClicked),
            _guild.At(200, 496, 548, 42), _guildButton.At(274, 496, 400, 42).OnClick(OnGuildNameClicked),
            _train.At(314, 474, 320, 72).OnClick(OnLevelUpClicked),
            _chest.At(226, 578).OnClick(OnTreasureChestClicked),
            _swap.At(646, 578).Tip("character_swap").OnClick(OnSwapItemsWithDollClicked),
            _progress.At(50, 698, 848, 46).With(_experience.Fill(), _dollHint.Fill()),
            _actionButtons.Fill());
        return new Stage(_pane.OnColumns(0, 6).With(_nobody.Fill(56), _shopkeepers.Fill(), _character));
    }

    private void BuildShopkeepers()
    {
        // The group's children tell whether it was built, so the repeated calls from SetContainers
        // cost nothing and add no second pair.
        if (_shopkeepers.Node.Children.Count == 0) _shopkeepers.With(Gate(), Keeper("harnock", 270), Keeper("zindle", 678));

        static Group Gate()
        {
            // The picture is far larger than the pane, so the mask added to the group has to cut
            // off what hangs over.
            var view = new Group().Fill(52).With(new Image(Artwork.Get("prestart/prestartingameassets", "background")).At(-706, -34, 2256, 1268));
            view.Node.Add(new Mask());
            return view;
        }

        // Figure and ribbon share one middle line: for middle 270 the ribbon, 400 wide, begins at
        // 70.
        static Group Keeper(string name, float middle) => new Group().Fill().With(
            new Image(Artwork.Get("prestart/prestartcommonassets", name)) { PreserveAspect = true }.Around(middle, 760, 860),
            new Ribbon($"character_{name}").At(middle - 200, 1084, 400, 104));
    }

    /// <summary>
    /// An empty guild name gives an empty text instead of a pair of brackets; companions and the
    /// doll rely on that.
    /// </summary>
    private void ShowTitle(string name, string guild, Class calling, int level)
    {
        (_name.Text.Text, _guild.Text, _calling.Sign) = (name, guild.Length > 0 ? $"[{guild}]" : "", Signs.Of(calling));
        _level.Count = level;
    }

    private void ShowExperience(long experience, long next) =>
        ShowProgress(experience, next, $"{Artwork.InText(Sign.Experience)} {experience.ToNumberString()} / {next.ToNumberString()}");

    /// <summary>A companion who gathers no experience is trained, up to the level of his hero.</summary>
    private void ShowTraining(int level, int highest) =>
        ShowProgress(level, highest, LocaProvider.Localize("companion_level", level.ToNumberString(), Math.Max(level, highest).ToNumberString()));

    /// <summary>
    /// Takes numbers and text apart, since training counts levels and experience counts points.
    /// </summary>
    private void ShowProgress(long value, long most, string text)
    {
        // Sets the bar visible again as well, which undoes the hiding done by SetDoll.
        _experience.Shown = most > 0;
        // Keeps the maximum above zero even while the bar is hidden: a goal of 0 hides it and
        // leaves Max at 1.
        _experience.Max = Math.Max(1, most);
        _experience.Value = value;
        _experience.Text.Text = text;
    }
}
