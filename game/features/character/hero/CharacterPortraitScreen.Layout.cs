/*
 * Lays out the pane of one character: portrait or companion picture, name, guild, inventory and
 * the buttons around them. The constructor builds the pane once and ties each button to its
 * handler; BuildLayout only sets it on the left half of the stage. Several parts share a spot, so
 * the code that shows a character has to choose which are visible. ShowFace and ShowTitle are its
 * helpers for the picture and the heading.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class CharacterPortraitScreen
{
    private readonly InventoryView _inventory = new();
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly Image _companionFace = new() { PreserveAspect = true };
    private readonly Component _companion = Artwork.Frame("picture");
    private readonly MirrorPanel _mirror = new();
    private readonly Hotspot _editFace = new(), _nameButton = new(), _guildButton = new();
    private readonly WearPlace _wear = new();
    private readonly Icon _calling = new(Sign.Warrior, 72);
    private readonly Badge _level = new(Dye.Denim);
    private readonly Ribbon _name = new();
    private readonly Label _guild = new Label { Role = Role.Link }.Centered();
    /// <summary>
    /// Chest and attack lie on one spot, swap and more on another. The first of each pair belongs
    /// to the own hero's view and the second to other players, so the visibility rules must keep
    /// them apart.
    /// </summary>
    private readonly Tool _previous = new(Sign.Previous, 60), _next = new(Sign.Next, 60), _chest = new(Sign.Chest, 76), _swap = new(Sign.Swap, 76),
        _attack = new(Sign.Attack, 76), _more = new(Sign.List, 76);
    private readonly SmallButton _train = new("companion_train", Sign.Level);
    private readonly MainButton _lure = new("underworld_lure", Sign.Lure);
    private readonly SmallBar _experience = new(Dye.Teal);
    private readonly Panel _pane;

    /// <summary>
    /// Portrait and companion picture fill the same square, with the mirror and the hotspot for
    /// editing the face inside it.
    /// </summary>
    public CharacterPortraitScreen() => _pane = new Panel(
        _companion.At(294, 40, 360, 360).With(_companionFace.Fill(38)),
        _portrait.At(294, 40, 360, 360),
        _mirror.At(332, 78, 284, 284),
        _editFace.At(330, 76, 288, 288).Tip("character_edit_face").OnClick(EditFace),
        _inventory.Fill(),
        _calling.At(600, 50), _level.At(300, 56),
        _previous.At(212, 336).Tip("character_previous").OnClick(() => GoTo(-1)), _next.At(676, 336).Tip("character_next").OnClick(() => GoTo(1)),
        _name.At(200, 388, 548, 104), _nameButton.At(290, 396, 368, 72).OnClick(GoToRank),
        _guild.At(200, 496, 548, 42), _guildButton.At(274, 496, 400, 42).OnClick(GoToGuild),
        _train.At(314, 478, 320, 72).OnClick(TrainCompanion),
        _chest.At(226, 578).Tip("character_chest").OnClick(() => EventBus.Instance?.OnChestClicked()),
        _swap.At(646, 578).Tip("character_swap").OnClick(SwapWithDoll),
        _attack.At(226, 578).Tip("attack_player").OnClick(Attack), _more.At(646, 578).Tip("character_more").OnClick(ShowActions),
        _lure.Hidden().At(304, 556, 340, 120).OnClick(Lure),
        _experience.At(50, 698, 848, 46));

    protected override Node BuildLayout()
    {
        // As a child of the hotspot the drop place covers the face and moves along with it.
        _editFace.Node.Add(_wear);
        return new Stage(_pane.OnColumns(0, 6));
    }

    /// <summary>
    /// The mirror goes with the portrait, since companions and the doll have none.
    /// </summary>
    private void ShowFace(bool isPortrait)
    {
        _portrait.Shown = isPortrait;
        _mirror.Shown = isPortrait;
        _companion.Shown = !isPortrait;
    }

    private void ShowTitle(string name, string guild, Class calling, int level)
    {
        (_name.Text.Text, _guild.Text, _calling.Sign) = (name, guild, Signs.Of(calling));
        _level.Count = level;
        // An empty guild name also takes the button away, so no click lands on a blank line.
        _guildButton.Shown = guild.Length > 0;
    }
}
