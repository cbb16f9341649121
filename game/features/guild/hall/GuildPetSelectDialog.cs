/*
 * Shows the own pets that can become the guild's pet, one tab for each type, and sends the chosen
 * one to the server. Opening the dialog picks a tab, the tab's change calls ShowPets, and a click
 * on a card leads to Choose, which closes the dialog when the answer comes.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The leader chooses which of his grown pets belongs to everybody.</summary>
public sealed class GuildPetSelectDialog : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// A tab's index is cast straight to PetType, so this order must match the enum's values, which
    /// have to run from 0 without a gap.
    /// </summary>
    private readonly Tabs _tabController = new("pets_tab_shadow", "pets_tab_light", "pets_tab_earth", "pets_tab_fire", "pets_tab_water");
    /// <summary>
    /// Five cells and four gaps make 5 * 300 + 4 * 20 = 1580, which fits the scroller's 1600.
    /// </summary>
    private readonly Grid _pets = new() { CellSize = new(300, 330), Spacing = new(20), Columns = 5 };
    private readonly Scroller _petsScrollRect;
    private readonly Paragraph _nothing = new Paragraph("guild_pet_none", 36) { Role = Role.Quiet }.Centered();

    public GuildPetSelectDialog() => _petsScrollRect = new Scroller(_pets);

    public override ScreenType Type => ScreenType.GuildPetSelect;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(PetMediumSprites))];

    protected override Node BuildLayout() => Dialog.Large(new Panel(
        new Tool(Sign.Close).OnClick(OnCloseClicked).At(1646, -30),
        _petsScrollRect.At(64, 70, 1600, 750), _nothing.At(360, 380, 1000, 140))).Under(_tabController.OnChange(ShowPets), 60, 1100);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Set before the tab, because picking a tab is what gets the cards built.
        PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
        // Starts at the first type that has a candidate. If there is none, FindIndex gives -1 and
        // Max turns it into the first tab.
        _tabController.Tab = Math.Max(0, Array.FindIndex(Enum.GetValues<PetType>(), type => CandidatesOf((int)type).Count > 0));
    }

    protected override void HandleKeyInput()
    {
        // Adding 4 steps back by one without going negative: from 0 it gives 4, whereas -1 % 5
        // would stay -1 in C#.
        if (Keys.WentDown(Key.Left)) _tabController.Tab = (_tabController.Tab + 4) % 5;
        else if (Keys.WentDown(Key.Right)) _tabController.Tab = (_tabController.Tab + 1) % 5;
    }

    private List<Pet> CandidatesOf(int type) => GameModel.Pets.Own.GetGuildPetCandidates((PetType)type);

    private void ShowPets(int type)
    {
        // The cards of the last tab go first. The loop runs over a copy, so destroying cards
        // cannot disturb it.
        foreach (var card in _pets.Node.Children.ToArray()) card.Destroy();
        var pets = CandidatesOf(type);
        // Each card's click keeps its own pet, as foreach makes a new variable every time round.
        foreach (var pet in pets) _pets.With(new GuildPetView(pet.ID).OnClick(() => Choose(pet.ID)));
        _nothing.Shown = pets.Count == 0;
        _petsScrollRect.ScrollToTop();
    }

    /// <summary>The answer closes the dialog, whatever it is.</summary>
    private void Choose(int petID) => Ask(new SetGuildPetCommand(petID), _ => Close());
}
