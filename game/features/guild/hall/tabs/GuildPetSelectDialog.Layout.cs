/*
 * Lays out the dialog for choosing the guild's pet: its current picture, a tab for each pet type,
 * and the pets of that type in front of their habitat. BuildLayout connects tab changes to
 * ShowPets and swipes to OnPetsScrollerChanged.
 */
using VantorGames.Engine.Layout;
using VantorGames.HarnockAndZindle.PetsModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildPetSelectDialog
{
    private readonly Image _guildPet = new() { PreserveAspect = true }, _guildPetBackground = new();
    private readonly Tabs _tabController = new([.. Pets.Types.Select(PetsLocaHelper.GetTabTextID)]);
    private readonly Image _habitat = new() { Color = new SKColor(0xFFD0D0D0) };
    private readonly Grid _pets = new() { CellSize = new(GuildPetView.Width, GuildPetView.Height), Align = Align.Center };
    private readonly Scroller _petsScrollRect;
    private readonly Column _nothing = new(
        new SideBySide(new Group().Sized(400, 150).With(Straw(0), Straw(1))).High(150),
        new Card().Holding(new Paragraph("guild_pet_none").Centered()))
    {
        Along = Align.End
    };

    /// <summary>
    /// Assigned here because a field initializer cannot refer to another instance field, _pets.
    /// </summary>
    public GuildPetSelectDialog() => _petsScrollRect = new Scroller(_pets);

    protected override Node BuildLayout()
    {
        // List and empty nest get the same height, so the dialog keeps its size when ShowPets
        // swaps them.
        var tray = new Tray(new Mask().Fill(6).With(_habitat.At(ScreenManager.IsPortrait ? -152 : -70, -170, 1110, 624)).Floating())
            .Holding(_petsScrollRect.High(GuildPetView.Height), _nothing.High(GuildPetView.Height));
        tray.Node.Add(new Swipe(OnPetsScrollerChanged));
        if (ScreenManager.IsLandscape)
            foreach (var (type, text) in Pets.Types.Zip(_tabController.TabTexts)) text.PostProcess = words => $"{PetLook.SignInText(type)} {words}";
        // The faded sign lies at the back and shows when ShowGuildPet hides the two images above
        // it.
        var picture = new Group().With(new Icon(Sign.Pet) { IsFaded = true }.Fill(40), _guildPetBackground.Fill(12), _guildPet.Fill(16),
            Artwork.Frame("rim", Dye.Brass).Fill());
        return Dialog.Middle("guild_pet_choose", [new Paragraph("guild_pet_choose_text"), _tabController.OnChange(ShowPets).Over(tray)])
            .About(picture);
    }

    private static Image Straw(int half) => new Image(Artwork.Get("pets", $"nest/{half}")).Fill();
}
