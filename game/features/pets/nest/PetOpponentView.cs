/*
 * Presents the rival in two layouts, a tall panel when upright and a flat board otherwise, with
 * one attack button per element. The constructor fixes the layout and binds each button to the
 * attack callback. Afterwards SetEnemy fills in who the rival is and SetFights what he defends
 * with and which attacks are spent. The two are independent, so the fight data can be shown while
 * the player is still being fetched.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The player whose pets can be fought, and a button for each element, which may attack once a day.</summary>
internal sealed class PetOpponentView : Component
{
    private readonly PortraitComponent _portrait = new(PortraitFrame.None);
    private readonly Badge _level = new Badge(Dye.Denim).Hidden();
    private readonly Caption _title = new Caption("", 36).ToLeft();
    private readonly Label _description;
    private readonly PetAttackButton[] _buttons;

    public PetOpponentView(Action<PetType> attack)
    {
        bool isLarge = ScreenManager.IsPortrait;
        var (inset, face) = isLarge ? (56f, 250f) : (36f, 184f);
        float beside = inset + face + Gap.Group, width = Upright.Pane - beside - inset;
        // The buttons keep the order of Pets.Types, which also decides which one FirstReady finds
        // first.
        _buttons = [.. Pets.Types.Select(type => new PetAttackButton(type, isLarge).OnClick(() => attack(type)))];
        _description = isLarge ? new Paragraph() : new Note();
        _title.Node.Add(new LinkText(_title));
        Ground ground = isLarge ? new Panel() : new Board();
        this.With(ground.Fill().With(
            _portrait.At(inset + 10, inset + 10, face - 20, face - 20), Artwork.Frame("rim").At(inset, inset, face, face),
            _level.At(inset - 4, inset + face - 48),
            _title.At(beside, inset - 6, width, 48), _description.At(beside, isLarge ? 116 : 76, width, isLarge ? 140 : 40)));
        if (isLarge) ground.With(new Note("pets_rival_choose").At(beside, inset + face - 46, width, 44));
        // Upright the row starts below the portrait, at 56, 225, 394 and so on; otherwise it
        // starts to the right of the portrait in narrower steps.
        var (left, step) = isLarge ? (inset, 169f) : (beside, 135.5f);
        foreach (var (i, button) in _buttons.Index()) ground.With(button.At(left + i * step, isLarge ? 332 : 126));
    }

    /// <summary>The first element that can still attack.</summary>
    public PetType? FirstReady => Array.Find(_buttons, button => button.Interactable)?.Type;

    /// <summary>
    /// Null stands for a rival who is not known yet: the level becomes 0 and the title the unknown
    /// text. PetsScreen passes null first and the player once he is there.
    /// </summary>
    public void SetEnemy(Player? player)
    {
        _portrait.SetPlayer(player, ScreenType.Pets);
        _level.Count = player?.Character.Level ?? 0;
        _title.Text = player == null
            ? LocaProvider.Localize("pets_rival_unknown")
            : LocaProvider.Localize("pets_rival", player.Name.ToPlayerNameLink());
    }

    public void SetFights(OwnPetsData own)
    {
        // Only a count of exactly 1 takes the singular; 0 uses the plural text.
        string count = LocaProvider.Localize(own.PvPEnemyPetCount == 1 ? "pets_singular" : "pets_plural", own.PvPEnemyPetCount.ToNumberString());
        // A defence type that is not one of the listed elements is replaced by Shadow, so the text
        // and the buttons below have an element to work with.
        var defence = Pets.Types.Contains(own.PetsDefenseType) ? own.PetsDefenseType : PetType.Shadow;
        string level = LocaProvider.Localize("pets_rival_level", own.PvPEnemyLevelTotal.ToNumberString()).DontBreak();
        _description.Text = PetLook.SignInText(defence) + " "
            + LocaProvider.Localize("pets_rival_defends", PetsLocaHelper.GetPetTabName(defence), count, level);
        foreach (var button in _buttons)
        {
            // The defence is the same for all buttons, while the total level and the spent attack
            // belong to the element of each.
            button.SetDefenseType(defence);
            button.SetPetsTotalLevel(own.GetTotalLevel(button.Type));
            button.SetStatus(own.HasAttacked(button.Type));
        }
    }
}
