/*
 * Lets the player choose an amount of wood or stone and checks it against both stores. Typing, the
 * max button, a reset and new storage values all end in HandleEnteredAmount, which sets the amount
 * and then derives bars, colours, buttons and warning from it. The panel only raises
 * CollectClickedEvent; its owner moves the goods and resets the amount. While a touch keyboard is
 * up, Frame lifts the panel above it.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How much of one material comes out of the secret depot. Both stores show at once what they would hold afterwards.</summary>
public sealed partial class FortressSecretDepotAmountSelection : Column, IFrameStep
{
    private const float PanelHeight = 700;
    private const int HeapSize = 60;

    private readonly ResourceType _resourceType;
    private readonly FortressDepotResourceBar _secretBar, _storeBar;
    private readonly Field _field = new("fort_depot_amount") { MaxLength = 13 };
    private readonly SmallButton _maxButton = new("fort_depot_all");
    private readonly WoodButton _collectButton = new("fort_depot_take");
    private readonly Label _warningText = new("", Sizes.Note) { Role = Role.Bad };
    private readonly Image _portraitModePanelImage = Artwork.Frame("focus");
    private readonly Stage _panel = new();
    private long _enteredAmount;

    public FortressSecretDepotAmountSelection(ResourceType resourceType)
    {
        _resourceType = resourceType;
        (_secretBar, _storeBar) = (new(resourceType), new(resourceType) { AmountTextDisplayOrigin = BarType.Secondary });
        _field.OnChange(OnTextValueChanged).OnSubmit(_ => OnCollectClicked());
        _field.Selected.Bind(OnTextFieldSelected);
        _field.Deselected.Bind(OnTextFieldDeselect);
        var heap = new Image(Artwork.Of(resourceType == ResourceType.Wood ? Sign.Wood : Sign.Stone, HeapSize)).Sized(HeapSize, HeapSize);
        var tray = new Tray().Holding(
            new Line(heap, new Caption(ResourceLocaHelper.GetResourceTypeLocaTextID(resourceType)).ToLeft().Grows()).Apart(Gap.Sign),
            new Column(new Note("fort_secret_resource_depot_title"), _secretBar, new Note("fort_public_resource_depot_title"), _storeBar).Apart(0),
            new Column(_field, _maxButton.OnClick(OnMaxClicked)).Apart(Gap.Sign),
            new Column(_warningText.Centered().High(34), _collectButton.OnClick(OnCollectClicked)).Apart(Gap.Sign));
        // The panel lies in a place that keeps its height, so that it can rise out of it above a keyboard.
        this.With(new Engine.Drawing.Group().High(PanelHeight)
            .With(_panel.With(new Column(tray.Grows()).Fill(), _portraitModePanelImage.Fill(-6).Hidden())));
    }

    public event Action<ResourceType, long>? CollectClickedEvent;

    /// <summary>One more bar of the public store that previews the result.</summary>
    public FortressDepotResourceBar? PublicBar { get; set; }
    public (long Amount, long Capacity) SecretStorage { get; set => Store(out field, value); }
    public (long Amount, long Capacity) PublicStorage { get; set => Store(out field, value); }
    /// <summary>
    /// Both storages start as (0, 0), which counts as full, so input stays closed until real values
    /// have been set.
    /// </summary>
    public bool IsPublicStorageFull => PublicStorage.Amount >= PublicStorage.Capacity;

    /// <summary>
    /// Zero is not over any limit, even when the public store already overflows. With 900 of 1000
    /// in the public store, 150 gives 1050 and is over, while 100 still fits.
    /// </summary>
    public (bool IsSecretShort, bool IsPublicOver) IsOverLimit =>
        _enteredAmount > 0 ? (_enteredAmount > Available, PublicStorage.Amount + _enteredAmount > PublicStorage.Capacity) : default;

    private bool IsPinned => _portraitModePanelImage.Shown;
    /// <summary>
    /// What lies above the capacity of the secret store cannot be taken: 500 in a store for 400
    /// leaves 400 available.
    /// </summary>
    private long Available => Math.Min(SecretStorage.Amount, SecretStorage.Capacity);
    private bool CanInput => SecretStorage.Amount > 0 && !IsPublicStorageFull;
    private bool CanCollect => _enteredAmount > 0 && IsOverLimit == (false, false);

    public void ResetEnteredAmount() => HandleEnteredAmount(0);

    public void HandleEnteredAmount(long amount)
    {
        // This comes first, because CanCollect and IsOverLimit below read the field. The amount
        // drops to zero as soon as the secret store is empty or the public one is full.
        _enteredAmount = CanInput ? amount : 0;
        // An amount that cannot be collected is previewed as zero, so the bars then show the
        // present state.
        Preview(CanCollect ? _enteredAmount : 0);
        var (isShort, isOver) = IsOverLimit;
        _field.Interactable = _maxButton.Interactable = CanInput;
        _field.Label.Color = isShort || isOver ? Roles.OnParchment[Role.Bad] : Field.Ink;
        _field.SetSilently(_enteredAmount == 0 ? "" : _enteredAmount.ToNumberString());
        _collectButton.Interactable = CanCollect;
        // A full store forces the amount to zero and so sets neither flag, which is why it is
        // tested on its own. If an amount is both short and over, the shortage is named.
        _warningText.TextID = IsPublicStorageFull ? "error_skill_is_maxed_title"
            : isShort ? _resourceType == ResourceType.Wood ? "fort_error_need_more_wood_title" : "fort_error_need_more_stone_title"
            : isOver ? "fort_secret_resource_depot_error_over_capacity" : "";
    }

    public void Frame()
    {
        if (!IsPinned) return;
        var (loop, place) = (GameLoop.Current, _panel.Node.Parent!.Rect);
        // Keyboard pixels become scene units, measured from the middle of the scene. With a scene
        // 1000 high and 600 pixels at 1.5 per unit, the top lies at 400 - 500 = -100.
        float keyboardTop = TouchKeyboardHelper.GetTouchKeyboardAreaHeight() / loop.PixelsPerUnit - loop.Scene.Root.Rect.Height / 2;
        _panel.Rect.Position = new(0, Math.Max(0, place.WorldToLocal(new(0, keyboardTop)).Y - place.Min.Y));
    }

    protected override void OnHidden() => OnTextFieldDeselect();

    /// <summary>With a touch keyboard the panel is pinned above it, and is written in directly.</summary>
    private void OnTextFieldSelected()
    {
        if (TouchKeyboard.Instance is { } keyboard) _portraitModePanelImage.Shown = keyboard.HidesInput = true;
    }

    private void OnTextFieldDeselect()
    {
        // Both panels use the one TouchKeyboard.Instance, so a panel that is not pinned must leave
        // its HidesInput alone.
        if (!IsPinned) return;
        TouchKeyboard.Instance?.HidesInput = false;
        (_portraitModePanelImage.Shown, _panel.Rect.Position) = (false, default);
    }

    private void Store(out (long Amount, long Capacity) storage, (long Amount, long Capacity) value)
    {
        // The value has to be stored before the check, which reads it through the property. The
        // typed amount is kept and judged again.
        storage = value;
        HandleEnteredAmount(_enteredAmount);
    }

    private void Preview(long moved)
    {
        (_secretBar.Max, _secretBar.Amount, _secretBar.SecondaryAmount) =
            (SecretStorage.Capacity, SecretStorage.Amount - moved, SecretStorage.Amount);
        // Without a PublicBar the own bar is simply written twice. Moving 50 from 500 to 200 sets
        // it to 200 with a secondary amount of 250.
        foreach (var bar in (ReadOnlySpan<FortressDepotResourceBar>)[_storeBar, PublicBar ?? _storeBar])
            (bar.Max, bar.Amount, bar.SecondaryAmount) = (PublicStorage.Capacity, PublicStorage.Amount, PublicStorage.Amount + moved);
    }

    /// <summary>Only the digits count.</summary>
    private void OnTextValueChanged(string text)
    {
        // Text without digits, or with a number too large for a long, fails to parse and counts as
        // zero.
        HandleEnteredAmount(long.TryParse(NotDigit().Replace(text, ""), CultureInfo.InvariantCulture, out long typed) ? typed : 0);
        // A separator has come or gone, and the next digit still belongs at the end.
        if (_field.Value.Length != text.Length) _field.MoveCaretToEnd();
    }

    /// <summary>
    /// An overflowing public store would give negative room, so that is raised to zero. With 400
    /// available and 900 of 1000 stored, the result is 100.
    /// </summary>
    private void OnMaxClicked() => HandleEnteredAmount(Math.Min(Available, Math.Max(0, PublicStorage.Capacity - PublicStorage.Amount)));

    private void OnCollectClicked()
    {
        // Submitting the field also leads here, without the button, so the amount is checked
        // again.
        if (CanCollect) CollectClickedEvent?.Invoke(_resourceType, _enteredAmount);
        else if (CanInput) _field.WriteAnew();
    }

    [GeneratedRegex(@"\D")]
    private static partial Regex NotDigit();
}
