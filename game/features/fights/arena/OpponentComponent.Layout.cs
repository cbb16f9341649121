/*
 * Builds the card of an opponent once, in the constructor, with empty rows that SetOpponent fills
 * later. What makes sense only for a known opponent lies in _known and is hidden as a whole; the
 * name ribbon and the fight button stay outside it, since they are there for an empty card too.
 * Shade and highlight cover the card and start hidden, until the arena screen or IsHighlighted
 * shows them.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class OpponentComponent
{
    // Where the own value, the opponent's and their difference end in the tooltip.
    private const string Col1 = "<end=380>", Col2 = "<end=690>", Col3 = "<end=925>";

    /// <summary>
    /// The order is a rule: row i is filled with the attribute (AttributeType)i, both on the card
    /// and in the tooltip. A row moved here would show its neighbour's number.
    /// </summary>
    private static readonly (Sign Sign, string TextID)[] Attributes =
        [(Sign.Strength, "attribute_1"), (Sign.Dexterity, "attribute_2"), (Sign.Intelligence, "attribute_3"), (Sign.Constitution, "attribute_4"),
            (Sign.Luck, "attribute_5")];

    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly Badge _level = new(Dye.Denim);
    private readonly Icon _classImage = new(Sign.Warrior, 84);
    /// <summary>
    /// Made in the constructor, because its cloth comes from the parameter.
    /// </summary>
    private readonly Ribbon _name;
    private readonly VantorButton _nameButton = new() { Transition = Transition.None };
    private readonly Note _guild = new Note().Centered();
    private readonly NumberRow _life = new(Sign.Life, "life");
    private readonly NumberRow[] _stats = [.. Attributes.Select(attribute => new NumberRow(attribute.Sign, attribute.TextID))];
    private readonly MainButton _fight = new("arena_fight") { WorksWhenTooDear = true };
    private readonly Image _highlight = Artwork.Frame("focus");
    private readonly Group _known = new();
    private readonly Icon _nobody = new(Sign.Help, 200) { IsFaded = true };

    /// <summary>Lies on a card that only peeps in.</summary>
    public Image Shade { get; } = new() { Color = Veil.Color(0.42f), TakesHits = true };

    /// <param name="cloth">Of the ribbon with his name.</param>
    public OpponentComponent(SKColor cloth)
    {
        _name = new Ribbon("", cloth);
        // Transparent, but it takes hits, so the tooltip answers over the whole picture.
        var face = new Image { Color = SKColors.Transparent, TakesHits = true };
        // Below his name, so that he can be seen while he is compared.
        face.Node.Add(new ToolTip { GetText = GetToolTipText, DynamicMode = false, Offset = new(0, -280) });
        var known = _known.Fill().With(face.With(_portrait.Fill()).At(112, 44, 400, 400), _level.At(128, 66), _classImage.At(436, 50),
            _guild.At(60, 534, 504, 42), _life.At(56, 586, 512, 62), new Note("arena_lead").ToRight().At(56, 656, 494, 36));
        // The rows start at 694, 760, 826, 892 and 958. The last ends at 1020, which leaves 26
        // above the fight button at 1046; a sixth would run into it.
        for (int i = 0; i < _stats.Length; i++) known.With(_stats[i].At(56, 694 + i * 66, 512, 62));
        this.With(new Panel(known, _nobody.Around(312, 250, 200), _nameButton.With(_name.Fill()).OnClick(OnPlayerNameClicked).At(6, 430, 612, 104),
            _fight.OnClick(OnFightOpponentClicked).At(112, 1046, 400, 120)).Fill(),
            Shade.Fill(4).Hidden(), _highlight.Fill(-8).Hidden()).Sized(624, 1220);
    }
}
