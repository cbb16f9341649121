/*
 * Lets the player choose how much of one material to move from the secret store to the public one.
 * Typing, the button for the largest amount, a reset and new store figures all end in
 * HandleEnteredAmount, which keeps the amount and redraws bars, buttons and warning from it. The
 * transfer itself is left to the callback given at construction, and the owner supplies fresh
 * figures through Show.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How much of one material comes out of the secret depot. Both stores show at once what they would hold afterwards.</summary>
public sealed partial class FortressSecretDepotAmountSelection : Column
{
    private readonly ResourceType _resource;
    private readonly FortressDepotResourceBar _secretBar, _publicBar;
    private readonly Field _field = new("fort_depot_amount") { MaxLength = 13 };
    private readonly SmallButton _max = new("fort_depot_all");
    private readonly WoodButton _collect = new("fort_depot_take");
    private readonly Label _warning = new("", Sizes.Note) { Role = Role.Bad };
    private readonly Action<ResourceType, long> _onCollect;
    private (long Amount, long Capacity) _secret, _public;
    /// <summary>
    /// The amount asked for, which may be more than can be moved; CanCollect decides whether it
    /// counts.
    /// </summary>
    private long _entered;

    public FortressSecretDepotAmountSelection(ResourceType resource, Action<ResourceType, long> onCollect)
    {
        (_resource, _onCollect) = (resource, onCollect);
        (_secretBar, _publicBar) = (new(resource), new(resource));
        this.With(new Tray().Holding(
            new Column(new Note("fort_secret_resource_depot_title"), _secretBar, new Note("fort_public_resource_depot_title"), _publicBar).Apart(0),
            _field.OnChange(OnTextValueChanged).OnSubmit(_ => OnCollectClicked()), _max.OnClick(OnMaxClicked),
            new Column(_collect.OnClick(OnCollectClicked), _warning.Centered().High(40)).Apart(0)));
    }

    private bool CanInput => _secret.Amount > 0 && _public.Amount < _public.Capacity;
    /// <summary>
    /// Capped by the secret store's capacity too: with 700 held and a capacity of 500, at most 500
    /// can be taken.
    /// </summary>
    private bool IsMoreThanThereIs => _entered > Math.Min(_secret.Amount, _secret.Capacity);
    private bool IsMoreThanFits => _entered > 0 && _public.Amount + _entered > _public.Capacity;
    private bool CanCollect => CanInput && _entered > 0 && !IsMoreThanThereIs && !IsMoreThanFits;

    public void Show((long Amount, long Capacity) secret, (long Amount, long Capacity) open)
    {
        (_secret, _public) = (secret, open);
        // Runs the amount already entered against the new figures, so a change in the stores
        // doesn't wipe what was typed.
        HandleEnteredAmount(_entered, setText: true);
    }

    public void ResetEnteredAmount() => HandleEnteredAmount(0, setText: true);

    private void HandleEnteredAmount(long amount, bool setText)
    {
        _entered = CanInput ? amount : 0;
        // An amount that can't be collected leaves both bars without a preview. With 500 of 1000
        // in secret and 900 of 1000 in public, entering 200 would make 1100, so moved is 0 and the
        // warning about capacity appears, though the field keeps 200.
        long moved = CanCollect ? _entered : 0;
        _secretBar.Show(_secret.Amount, _secret.Capacity, _secret.Amount - moved);
        _publicBar.Show(_public.Amount, _public.Capacity, _public.Amount + moved);
        _field.Interactable = _max.Interactable = CanInput;
        _collect.Interactable = CanCollect;
        // The order matters: a full public store is reported before a shortage in the secret one,
        // and that before an amount that doesn't fit.
        _warning.TextID = _public.Amount >= _public.Capacity ? "floating_text_storage_full"
            : IsMoreThanThereIs ? _resource == ResourceType.Wood ? "fort_error_need_more_wood_title" : "fort_error_need_more_stone_title"
            : IsMoreThanFits ? "fort_secret_resource_depot_error_over_capacity" : "";
        // Written silently because this also runs from the field's own change handler.
        if (setText || !CanInput) _field.SetSilently(_entered == 0 ? "" : _entered.ToNumberString());
    }

    /// <summary>Only the digits count.</summary>
    private void OnTextValueChanged(string text)
    {
        // Signs and separators are dropped, so "1.250" counts as 1250. An empty text or a number
        // too large for a long becomes 0.
        long amount = long.TryParse(NoDigit().Replace(text, ""), CultureInfo.InvariantCulture, out long typed) ? typed : 0;
        HandleEnteredAmount(amount, setText: true);
    }

    private void OnMaxClicked() =>
        HandleEnteredAmount(Math.Min(Math.Min(_secret.Amount, _secret.Capacity), Math.Max(0, _public.Capacity - _public.Amount)), setText: true);

    private void OnCollectClicked()
    {
        // Submitting the field leads here too, past the state of the button, so the condition is
        // checked again.
        if (!CanCollect) return;
        // Stays off until HandleEnteredAmount runs again, which the owner brings about with Show
        // or a reset.
        _collect.Interactable = false;
        _onCollect(_resource, _entered);
    }

    [GeneratedRegex(@"\D")]
    private static partial Regex NoDigit();
}
