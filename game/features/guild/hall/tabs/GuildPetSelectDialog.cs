using VantorGames.Core.Content;
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The leader chooses which of his grown pets belongs to everybody.</summary>
public sealed class GuildPetSelectDialog : AHZScreen<NullScreenProperties>
{
    private const float CardWidth = 300, CardHeight = 330;

    private readonly Tabs _tabController = new("pets_tab_shadow", "pets_tab_light", "pets_tab_earth", "pets_tab_fire", "pets_tab_water");
    private readonly Grid _pets = new() { CellSize = new(CardWidth, CardHeight), Align = Align.Center };
    private readonly Scroller _petsScrollRect;
    private readonly EmptyNote _nothing = new(Sign.Egg, "guild_pet_none");

    public GuildPetSelectDialog() => _petsScrollRect = new Scroller(_pets);

    public override ScreenType Type => ScreenType.GuildPetSelect;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(PetMediumSprites))];

    protected override Node BuildLayout()
    {
        var tray = new Tray().Holding(_petsScrollRect.High(CardHeight), _nothing.High(CardHeight));
        tray.Node.Add(new Swipe(OnPetsScrollerChanged));
        return Dialog.Middle("guild_pet_choose", [_tabController.OnChange(ShowPets).Over(tray)]);
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
        _tabController.Tab = (int)PetType.Shadow;
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentDown(Key.Left)) OnPetsScrollerChanged(-1);
        else if (Keys.WentDown(Key.Right)) OnPetsScrollerChanged(1);
    }

    private void OnPetsScrollerChanged(int step) => _tabController.Tab = (_tabController.Tab + step + Pets.Elements) % Pets.Elements;

    private List<Pet> CandidatesOf(int type) => GameModel.Pets.Own.GetGuildPetCandidates((PetType)type);

    private void ShowPets(int type)
    {
        foreach (var card in _pets.Node.Children.ToArray()) card.Destroy();
        var pets = CandidatesOf(type);
        foreach (var pet in pets) _pets.With(new GuildPetView(pet.ID).OnClick(() => OnPetSelected(pet.ID)));
        (_nothing.Shown, _petsScrollRect.Shown) = (pets.Count == 0, pets.Count > 0);
        _petsScrollRect.ScrollToTop();
    }

    /// <summary>The answer closes the dialog, whatever it is.</summary>
    private void OnPetSelected(int petID) => Ask(new SetGuildPetCommand(petID), _ => Close());
}
