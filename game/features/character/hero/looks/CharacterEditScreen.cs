/*
 * Lets the player try a race, a gender and features on a portrait, and saves the result only if it
 * differs from what he has. Opening the screen fills the portrait and both selectors from the own
 * player. After that, their callbacks lead through Redo to a random face, and OK compares, saves
 * and closes.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A new face for the hero, or a new race, for a mushroom.</summary>
public sealed partial class CharacterEditScreen : AHZScreen<CharacterScreenProperties>
{
    public override ScreenType Type => ScreenType.CharacterEdit;
    public override ACommand AfterCloseClickedAction => new OpenCharacterCommand { ForceCharacter = true };
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0)];

    protected override void RegisterEvents() => Listen(GameModel.Ressources, ShowPrice);
    protected override void UnregisterEvents() { }

    /// <summary>
    /// Both callbacks are null while the selectors are being filled. If SetRace reported a change
    /// here, Redo would replace the player's present face with a random one before he had touched
    /// anything.
    /// </summary>
    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        (_races.OnRaceChanged, _edit.OnGenderChanged) = (null, null);
        var own = GameModel.Players.Own;
        _portrait.Character = own.Character;
        _portrait.SetFrameAndBg(own);
        _races.Character = _portrait.Character;
        _races.UpdateRacePortraits(randomize: true);
        _races.SetRace(_portrait.Race);
        _edit.Visible = true;
        _edit.UpdateVisibilityInstantly();
        _edit.UpdateButtons();
        (_races.OnRaceChanged, _edit.OnGenderChanged) = (OnRaceChanged, OnGenderChanged);
        ShowPrice();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmedFor(_ok)) OnOkClicked();
    }

    private void OnRaceChanged(Race race)
    {
        _portrait.Race = race;
        Redo();
    }

    private void OnGenderChanged(Gender gender)
    {
        // The race selector has to learn the gender too, as it is kept apart from the portrait.
        _races.SetGender(gender);
        Redo();
    }

    private void Redo()
    {
        _portrait.Randomize();
        _edit.UpdateButtons();
    }

    private void ShowPrice() => _ok.Price = Price.OneMushroom;

    private void OnOkClicked()
    {
        // The key reaches this method without a click on the button, so its state is asked here
        // for both ways.
        if (!_ok.IsInteractable) return;
        if (IsNew(_portrait.Character)) new SaveCharacterCommand(_portrait.Character).Execute();
        OnCloseClicked();
    }

    /// <summary>Nobody pays a mushroom for the face that he has.</summary>
    private bool IsNew(ICharacter look)
    {
        // One difference is enough: the same race and gender with another portrait text counts as
        // new.
        var own = GameModel.Players.Own.Character;
        return (look.Race, look.Gender, look.Portrait.ToString()) != (own.Race, own.Gender, own.Portrait.ToString());
    }
}
