using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The eggs of the shown habitat hatch one after the other, and those of the others make their tabs blink.</summary>
public sealed partial class PetsScreen
{
    private readonly bool[] _isTabBlinking = new bool[Pets.Elements];
    // An egg whose hatching the server has refused, or never heard of, is not tried again before the next visit.
    private readonly HashSet<int> _triedEggs = [];
    private Hatching? _hatching;

    private void UpdateTabBlinking()
    {
        for (int tab = 0; tab < Pets.Elements; tab++)
        {
            _eggs[tab].Shown = _isTabBlinking[tab] = tab != (int)_currentTab && Own.GetPetsWithEgg((PetType)tab).Exists(egg => egg.Pet.Level < 1);
            if (!_isTabBlinking[tab] && tab != (int)_currentTab) _tabController.SetTabTextColor(tab, Caption.Cream);
        }
    }

    private void BlinkTabs()
    {
        float light = 1 - 2 * MathF.Abs((float)(Clock.GameTime % 1) - 0.5f);
        for (int tab = 0; tab < Pets.Elements; tab++)
            if (_isTabBlinking[tab]) _tabController.SetTabTextColor(tab, ((SKColorF)Caption.Cream).Mix(Rarity.Epic, light));
    }

    /// <summary>It waits for whatever dialog is open, and is tried again when that has closed.</summary>
    private void TryUnlockNewPet()
    {
        if (_hatching != null || !Visible || IsBeingLeft || ScreenManager.CurrentDialog != null) return;
        var (pet, egg) = Own.GetPetsWithEgg(_currentTab).Find(entry => !_triedEggs.Contains(entry.Pet.ID));
        if (pet == null) return;
        _triedEggs.Add(pet.ID);
        if (IsOverlayShown) ToggleAttackPortrait();
        var hatching = _hatching = new Hatching(pet);
        new OpenElementUnlockScreenCommand(egg, from => Fly(hatching, from), OnPopupClosed, OnUnlocked).Execute();

        void OnUnlocked()
        {
            hatching.IsUnlocked = true;
            TryFinish(hatching);
        }

        // Another dialog may have closed it before the egg was opened.
        void OnPopupClosed()
        {
            if (hatching.Flight != null) return;
            hatching.HasLanded = true;
            Run(FinishLater(hatching));
        }
    }

    /// <summary>The dialog that has cut the hatching short is not open yet, and the next egg must see it.</summary>
    private IEnumerator<Wait> FinishLater(Hatching hatching)
    {
        yield return Wait.Frame;
        TryFinish(hatching);
    }

    private void Fly(Hatching hatching, LayoutRect from)
    {
        if (hatching != _hatching || FindPetView(hatching.Pet.ID) is not { } tile) return;
        hatching.Flight = Flight.To(tile.Node, from.WorldCenter, from.Width, tile.Rect.Width, Land);
        MonsterSprites.LoadMediumPet(hatching.Flight?.Image, hatching.Pet.MonsterID);

        void Land()
        {
            hatching.HasLanded = true;
            tile.ScaleEffectAnimationRoutine();
            TryFinish(hatching);
        }
    }

    /// <summary>Once, when the pet has landed and the server has answered, in either order.</summary>
    private void TryFinish(Hatching hatching)
    {
        if (hatching != _hatching || !hatching.HasLanded || !hatching.IsUnlocked) return;
        _hatching = null;
        OnOwnPetsChanged();
        Select(hatching.Pet.Level > 0 ? hatching.Pet : CurrentPet!);
    }

    private void ForgetHatching()
    {
        if (_hatching is { HasLanded: false, Flight: { } flight }) flight.Shown = false;
        _hatching = null;
        _triedEggs.Clear();
    }

    private sealed class Hatching(Pet pet)
    {
        public Pet Pet => pet;
        public FlyingImage? Flight { get; set; }
        public bool HasLanded { get; set; }
        public bool IsUnlocked { get; set; }
    }
}
