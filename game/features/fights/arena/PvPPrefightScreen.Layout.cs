namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PvPPrefightScreen
{
    private static readonly (Sign Sign, string TextID)[] Attributes =
        [(Sign.Strength, "attribute_1"), (Sign.Dexterity, "attribute_2"), (Sign.Intelligence, "attribute_3"), (Sign.Constitution, "attribute_4"),
            (Sign.Luck, "attribute_5")];

    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly Ribbon _name = new("", Dye.Royal);
    private readonly Badge _level = new(Dye.Denim);
    private readonly Icon _classImage = new(Sign.Warrior, 84);
    private readonly Note _guild = new Note().Centered();
    private readonly Caption _title = new("", 46);
    private readonly Paragraph _content = new("", 34);
    private readonly NumberRow[] _stats = [.. Attributes.Select(attribute => new NumberRow(attribute.Sign, attribute.TextID))];
    private readonly WoodButton _cancel = new("cancel"), _findHero = new("prefight_find_hero");
    private readonly MainButton _ok = new("arena_fight");

    protected override Node BuildLayout()
    {
        var numbers = new Panel();
        for (int i = 0; i < _stats.Length; i++) numbers.With(_stats[i].At(50, 50 + i * 66, 470, 62));
        return Dialog.Large(new Parchment(
            _portrait.At(110, 96, 430, 430), _level.At(126, 118), _classImage.At(474, 100), _name.At(76, 506, 498, 104), _guild.At(96, 618, 458, 44),
            _title.ToLeft().At(640, 84, 960, 70), new Scroller(_content).At(640, 170, 420, 470), numbers.At(1080, 160, 570, 424),
            new Tool(Sign.Close).OnClick(OnCloseClicked).At(1646, -30),
            _cancel.OnClick(OnCloseClicked).At(640, 706, 300, 100), _findHero.OnClick(OnRankingClicked).At(964, 706, 300, 100),
            _ok.OnClick(OnOkClicked).At(1288, 694, 340, 120)));
    }
}
