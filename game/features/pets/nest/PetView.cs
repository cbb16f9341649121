/*
 * A button for one pet of a habitat, which can also be fed by dropping a fruit on it. SetPetData
 * has to supply the pet; it derives whether the pet is owned, seen or unknown, and colours, badge,
 * question mark and meals follow from that. A click on an owned pet is announced through the event
 * bus, and the tile does not mark itself: Selected is set from outside. Hovering and the landing
 * bounce both work on the scale of the pet's image.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tile of a pet: in colour and with its level when it is owned, grey when it was seen, and else a dark shape.</summary>
public sealed class PetView : VantorButton, IGround
{
    public const float Width = 160, Height = 184;
    /// <summary>So many pets of a habitat are known from the start.</summary>
    public const int AlwaysSeen = 3;

    private const float Foot = 44, MealsLeft = 58, MealsWidth = 98, MealSize = 38, ScaleSeconds = 0.4f;
    // Pale pets need a darker ground.
    private const byte PaleCoatShine = 60;

    private static readonly SKColorF ColorGiven = SKColors.White, ColorFree = new(0.45f, 0.45f, 0.45f, 0.55f);
    private static readonly SKColorF Seen = new(0.75f, 0.75f, 0.75f, 0.75f), Unseen = new(0, 0, 0, 0.7f);

    private readonly Image _backgroundImage = new(), _shine = PetLook.Shine(), _foot = new() { Color = Veil.Color(0.62f) };
    private readonly GrayscaleImage _petImage = new() { PreserveAspect = true, Brightness = 1.6f };
    private readonly Icon _question = new(Sign.Help, 56);
    private readonly Caption _levelText = new Caption("", Sizes.SmallButton).ToLeft();
    /// <summary>
    /// Created once for the largest number of meals a day; ShowMeals then shows as many as the
    /// current limit asks for.
    /// </summary>
    private readonly Image[] _fruits = [.. Enumerable.Range(0, Pets.MaxFeedsPerDayEvent).Select(_ => new Image { PreserveAspect = true })];
    private readonly Image _selectedImage = Artwork.Frame("focus").Hidden();
    private Pet? _pet;
    private bool _isSeen;

    public PetView()
    {
        Transition = Transition.None;
        // The low pivot makes the picture grow mostly away from one edge when it is highlighted or
        // bounces.
        _petImage.At(4, 2, Width - 8, Width - 8).Rect.MovePivot(new(0.5f, 0.2f));
        this.With(new DyedWood("tray").Fill(), _backgroundImage.Fill(6), _shine.Fill(0, 0, 0, Gap.Row), _petImage, _question.At(Width / 2 - 28, 60),
            _foot.Fill(6, Height - Foot + 2, 6, 6), _levelText.At(12, Height - Foot, 64, 38)).Sized(Width, Height);
        // Nine of them overlap, and those that were eaten must lie on top.
        foreach (var fruit in Enumerable.Reverse(_fruits)) this.With(fruit);
        this.With(_selectedImage.Fill(-10)).OnClick(Choose);
        PetSlot = Node.Add(new PetSlot());
        Node.Add(new ToolTip { GetText = Describe, DynamicMode = false, Offset = new(0, -Height / 2 - Gap.Sign) });
        (OnEnterAction, OnExitAction) = (() => Highlight(IsOwned), () => Highlight(false));
    }

    public Roles Roles => Roles.OnWood;
    /// <summary>
    /// 0 until a pet has been set.
    /// </summary>
    public int Id => _pet?.ID ?? 0;
    public bool Selected { get => _selectedImage.Shown; set => _selectedImage.Shown = value; }
    public PetSlot PetSlot { get; }

    private bool IsOwned => _pet is { Level: > 0 };

    /// <param name="dungeonLevel">Floors beaten in its habitat.</param>
    /// <param name="fruitsMax">How many fruits it eats a day.</param>
    public void SetPetData(Pet pet, int dungeonLevel, int fruitsMax)
    {
        PetSlot.Pet = _pet = pet;
        // With 0 floors beaten the places 0 to 2 count as seen, with 7 floors the places 0 to 6.
        // An owned pet or one in an egg is seen whatever its place.
        _isSeen = IsOwned || pet.HasEgg || pet.Place < Math.Max(dungeonLevel, AlwaysSeen);
        MonsterBackgroundSprites.LoadMonsterBackground(_backgroundImage, pet.MonsterID, pet.Type);
        MonsterSprites.LoadMediumPet(_petImage, pet.MonsterID);
        _backgroundImage.Color = IsOwned ? new SKColorF(0.62f, 0.58f, 0.66f) : new SKColorF(1, 1, 1, 0.14f);
        // An owned pet gets a cream shine, weaker for the Light element; the others get the colour
        // of their habitat, strong behind a dark shape and faint behind a grey picture.
        _shine.Color = IsOwned ? Caption.Cream.WithAlpha(pet.Type == PetType.Light ? PaleCoatShine : byte.MaxValue)
            : PetLook.HabitatColorOf(pet.Type).WithAlpha(_isSeen ? 0.2f : 0.8f);
        (_petImage.IsGrayscale, _petImage.Color) = (_isSeen && !IsOwned, IsOwned ? SKColors.White : _isSeen ? Seen : Unseen);
        _question.Shown = !_isSeen;
        _foot.Shown = _levelText.Shown = IsOwned;
        _levelText.Text = PetsLocaHelper.PetText(pet);
        // Grey tells that the pet has had all its fruits for the day.
        _levelText.Color = pet.Status >= fruitsMax ? ColorProvider.FontColors.Grey : Caption.Cream;
        // The row of meals appears only after the first fruit; passing 0 hides all of it.
        ShowMeals(pet, IsOwned && pet.Status > 0 ? fruitsMax : 0);
    }

    /// <summary>A pet that has just landed here bounces.</summary>
    public void ScaleEffectAnimationRoutine() =>
        this.Move(ScaleSeconds, Ease.Linear, passed => _petImage.Rect.Scale = new(1 + 0.45f * Ease.Arc(passed)));

    /// <summary>
    /// Brings the scale back to 1, so a tile hidden while highlighted does not return enlarged.
    /// </summary>
    protected override void OnHidden()
    {
        base.OnHidden();
        Highlight(false);
    }

    private void ShowMeals(Pet pet, int meals)
    {
        // Runs over all images, not just the needed ones, so that those left from a higher limit
        // are hidden again.
        for (int i = 0; i < _fruits.Length; i++)
        {
            _fruits[i].Shown = i < meals;
            if (i >= meals) continue;
            // Spreads the meals so that the last one ends at the right edge of the row. Three
            // meals are 60 / 2 = 30 apart, at 58, 88 and 118, and end at 156; nine are only 7.5
            // apart and overlap.
            float step = (MealsWidth - MealSize) / (meals - 1);
            // Meals already eaten come first and are in full colour, the remaining ones are
            // dimmed.
            _fruits[i].At(MealsLeft + i * step, Height - Foot, MealSize, MealSize).Color = i < pet.Status ? ColorGiven : ColorFree;
            ItemSprites.LoadItem(_fruits[i], PetHelper.FruitOf(pet.Type));
        }
    }

    private void Highlight(bool isOn) => _petImage.Rect.Scale = new(isOn ? 1.08f : 1);

    /// <summary>
    /// Pets that are not owned ignore the click, which also covers a tile without a pet.
    /// </summary>
    private void Choose()
    {
        if (IsOwned) EventBus.Instance?.OnPetChanged(_pet!);
    }

    /// <summary>
    /// An egg is named before anything else is considered; in the other cases _isSeen is passed on
    /// so that the description can depend on it.
    /// </summary>
    private string Describe() => _pet == null ? ""
        : _pet is { HasEgg: true, Level: 0 } ? LocaProvider.Localize("pet_in_egg") : PetsLocaHelper.Describe(_pet, _isSeen);
}
