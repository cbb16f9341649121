/*
 * Works out whom the pane shows and switches its parts to match. FindSitter derives one value from
 * mode, player and chosen companion; SetContainers stores it in _sitter and sets the visibility of
 * the parts from it. Refresh calls this first, because the methods that fill the parts read
 * _sitter as well.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Who sits for the portrait, and which parts of the pane that takes.</summary>
public sealed partial class CharacterPortraitScreen
{
    private Sitter _sitter;

    private enum Sitter { Nobody, Shopkeepers, Pet, Hero, Stranger, Companion, Doll }

    private bool ShowsPlayer => _sitter is Sitter.Hero or Sitter.Stranger;
    private bool ShowsCompanion => _sitter is Sitter.Companion or Sitter.Doll;

    /// <summary>
    /// Outside the own mode this is null, so another player's screen shows no companions.
    /// </summary>
    private Companion? Companion => IsOwn ? PlayerHelper.GetCompanion(GameModel, CurrentCompanion) : null;
    private Doll? Doll => IsOwn && CurrentCompanion == CompanionType.Doll ? PlayerHelper.GetDoll(GameModel) : null;

    /// <summary>
    /// The order decides. Pets and shopkeepers come before the test for a player, because Player is
    /// null for pets and may be null for the shopkeepers. Hero can also come up outside the own
    /// mode, when the player handed over is the own one.
    /// </summary>
    private Sitter FindSitter() =>
        ShowsPet ? Sitter.Pet
        : Properties.Mode == CharacterScreenMode.HarnockAndZindle ? Sitter.Shopkeepers
        : Player == null ? Sitter.Nobody
        : Companion != null ? Sitter.Companion
        : Doll != null ? Sitter.Doll
        : Player == Own ? Sitter.Hero : Sitter.Stranger;

    private void SetContainers()
    {
        // Must come first, for ShowsPlayer and ShowsCompanion read it.
        _sitter = FindSitter();
        bool isGolden = ShowsPlayer && Player!.ShowGoldFrame, hasDoll = IsOwn && Restrictions.HasDoll(GameModel);
        _pane.Shown = _sitter != Sitter.Pet;
        _nobody.Shown = _sitter == Sitter.Nobody;
        _shopkeepers.Shown = _sitter == Sitter.Shopkeepers;
        _character.Shown = _sign.Shown = ShowsPlayer || ShowsCompanion;
        _portrait.Shown = _glass.Shown = _nameButton.Shown = _levelToolTip.Enabled = ShowsPlayer;
        _companion.Shown = ShowsCompanion;
        _editFace.Interactable = _editToolTip.Enabled = _sitter == Sitter.Hero;
        _guildButton.Shown = ShowsPlayer && GuildName.Length > 0;
        _goldInventoryOverlay.Shown = isGolden;
        _inventory.SetGoldenOverlay(isGolden);
        _previous.Shown = _next.Shown = hasDoll || (IsOwn && Restrictions.HasCompanions(GameModel));
        // The pattern covers both sitters, so the doll is required for either.
        _swap.Shown = hasDoll && _sitter is Sitter.Hero or Sitter.Doll;
        _dollHint.Shown = hasDoll && _sitter == Sitter.Doll;
        // Training ends at the hero's level: a companion at 40 beside a hero at 41 can be trained,
        // at 41 no longer.
        _train.Shown = Companion is { } companion && companion.Level < Own.Character.Level;
        _chest.Shown = IsOwn && ScreenManager.IsLandscape && Own.OwnInventory.ChestSize > 0;
        if (_shopkeepers.Shown) BuildShopkeepers();
    }
}
