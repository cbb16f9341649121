/*
 * Shows one pet large in its nest, with arrows that leaf through the hero's pets and the fruits
 * beside it. SetPet is the way in: it stores the pet in the slot, and feeding, leafing, the
 * tooltip and the fruit list read it back from there through Pet. GoTo only hands the neighbour to
 * the callback given to the constructor, so the nest itself changes when SetPet is called again.
 * Frame lets the figure breathe independently of that.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The chosen pet sits in its nest beside the five fruits. It breathes, and hops when it has been fed.</summary>
internal sealed class PetNest : Component, IFrameStep
{
    public const float Bottom = 740;

    private const float Middle = 380, NestWidth = 540, NestHeight = 202, NestTop = 336, Figure = 500, FruitsLeft = 770;
    private const float Breath = 0.012f, HopSeconds = 0.45f, HopHeight = 46;
    private const int StepsPerSecond = 10, Sparkles = 6;

    private readonly Image _petImage = new() { PreserveAspect = true }, _shine = PetLook.Shine();
    private readonly Group _figure = new();
    private readonly PetSlot _petSlot = new();
    private readonly PetFruitsView _petFruitView;
    private readonly Ribbon _name = new();
    private readonly Badge _level = new(Dye.Denim);
    private readonly Icon _calling = new(Sign.Warrior, 64);
    /// <summary>
    /// What the last SetPet displayed. Comparing against it is how a rise in level is noticed.
    /// </summary>
    private (int ID, int Level) _shown;
    private int _step;

    /// <param name="choose">Gets the pet before or after the shown one.</param>
    public PetNest(Action<Pet> choose)
    {
        Choose = choose;
        _petFruitView = new PetFruitsView(fruit => PetSlot.Feed(Pet, fruit));
        // The pivot lies at a tenth of the height, so the scaling in Frame leaves that point still
        // and the rest of the body swells around it.
        _figure.At(Middle - Figure / 2, -22, Figure, Figure).With(_petImage.Fill()).Rect.MovePivot(new(0.5f, 0.1f));
        // The area that takes dropped fruits and shows the tooltip: from 380 - 270 = 110 it is 540
        // wide and 336 + 140 = 476 high, so it covers the pet as well as the straw.
        var place = new Group().At(Middle - NestWidth / 2, 0, NestWidth, NestTop + 140);
        place.Node.Add(_petSlot);
        place.Node.Add(new ToolTip { GetText = Describe, DynamicMode = false, Offset = new(0, -NestTop) });
        _calling.Node.Add(new ToolTip { GetText = () => LocaProvider.Localize($"class_name_{(int)Pet!.Class}") });
        float tool = ScreenManager.IsPortrait ? 88 : 72;
        // The order of the children is the order of drawing: the figure has to stay between the
        // two halves of the straw to sit in the nest.
        this.With(
            _shine.At(Middle - 400, -110, 800, 700), Straw(0), _figure, Straw(1), place,
            new Tool(Sign.Previous, tool).At(8, 230).Tip("pets_previous").OnClick(() => GoTo(-1)),
            new Tool(Sign.Next, tool).At(2 * Middle - 8 - tool, 230).Tip("pets_next").OnClick(() => GoTo(1)),
            _name.At(Middle - 320, 478, 640, 104), _level.At(Middle - 226, 496), _calling.At(Middle + 164, 488),
            _petFruitView.At(FruitsLeft, 4));
        _name.Text.Fill(170, 8, 160, 24);

        static Image Straw(int half) => new Image(Artwork.Get("pets", $"nest/{half}")).At(Middle - NestWidth / 2, NestTop, NestWidth, NestHeight);
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private Action<Pet> Choose { get; }
    private Pet? Pet => _petSlot.Pet;

    public void SetPet(Pet pet)
    {
        bool isOwned = pet.Level > 0;
        // Must run before _shown is overwritten. Level 4 to 5 of the same pet hops; 0 to 1 does
        // not, nor does a change to another pet or the first call after hiding, when _shown is
        // zero.
        if (pet.ID == _shown.ID && pet.Level > _shown.Level && _shown.Level > 0) Hop();
        (_petSlot.Pet, _shown) = (pet, (pet.ID, pet.Level));
        _petImage.Shown = _shine.Shown = isOwned;
        if (isOwned) MonsterSprites.Load(_petImage, pet.MonsterID);
        _shine.Color = PetLook.ColorOf(pet.Type).Mix(Caption.Cream, 0.5f);
        _name.Text.Text = isOwned ? PetsLocaHelper.GetName(pet.MonsterID) : LocaProvider.Localize("pets_nest_empty");
        _level.Count = pet.Level;
        (_calling.Shown, _calling.Sign) = (isOwned && pet.Class != Class.None, Signs.Of(pet.Class));
        SetFruits();
    }

    public void SetFruits()
    {
        _petFruitView.SetFruits(Model);
        _petFruitView.CurrentFruit = Pet?.Type ?? PetType.None;
    }

    /// <summary>Through all pets that the hero has, round and round.</summary>
    public void GoTo(int step)
    {
        if (Pet is not { } pet) return;
        // Only the sign of the step counts, so -1 and -5 both go one pet back, and 0 goes forward.
        var next = step < 0 ? Model.Pets.Own.GetPrevIndex(pet) : Model.Pets.Own.GetNextPet(pet);
        if (next != pet) Choose(next);
    }

    public void Frame()
    {
        // Ten poses a second are enough. At 2.37 seconds the step is 23, the sine of 5.52 is about
        // -0.69, and the scale becomes about 1.004 wide and 0.992 high.
        int step = (int)(Clock.GameTime * StepsPerSecond);
        // While a dialog is open _step is left alone, so breathing resumes with the first frame
        // after it closes.
        if (step == _step || ScreenManager.Instance?.CurrentDialog != null) return;
        _step = step;
        float breath = Breath * MathF.Sin(step * 2.4f / StepsPerSecond);
        _figure.Rect.Scale = new(1 - breath / 2, 1 + breath);
    }

    /// <summary>
    /// Clearing _shown keeps a level gained meanwhile from causing a hop on return, and the
    /// position is reset in case a hop was cut off in mid-air.
    /// </summary>
    protected override void OnHidden() => (_shown, _petImage.Rect.Position) = (default, default);

    private void Hop()
    {
        // The hop moves the image inside the figure while Frame scales the figure itself, so
        // neither overwrites the other.
        this.Move(HopSeconds, Ease.Linear, passed => _petImage.Rect.Position = new(0, HopHeight * Ease.Arc(passed)));
        for (int i = 0; i < Sparkles; i++)
            UIParticleManager.SpawnRisingSparkle(this, _figure.Rect.WorldCenter + Scatter.Around(1.2f, 0.8f) * UIParticleManager.World);
    }

    private string Describe() => Pet is not { Level: > 0 } pet ? LocaProvider.Localize("no_pets_text")
        : PetsLocaHelper.Describe(pet, isSeen: true) + "\n" + LocaProvider.Localize("pets_attrib_boost_popup",
            PetsLocaHelper.GetPetTabName(pet.Type), PetsLocaHelper.GetPetBonusAttribute(pet.Type)).MakeGreen();
}
