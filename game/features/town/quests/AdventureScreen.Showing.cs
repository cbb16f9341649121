/*
 * Fills the adventure's layout from the game's state: ShowPlace and SetQuestInfo run once per
 * opening, ShowWay in each frame of the journey as well.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class AdventureScreen
{
    private void ShowPlace()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Place);
        BgOverlayProvider.SetupOverlay(Place, _overlay);
        // Needs the sprite set above, since the hero's light is taken from it; without a picture
        // the light is white.
        _hero.Show(GameModel.Players.Own, _scene.Picture.Sprite is { } place ? SceneLight.Of(place) : SKColors.White);
        _way.Init(ContentManager.GetContent<TavernLifeSprites>()?.Snail);
    }

    private void SetQuestInfo()
    {
        // Without a quest the former face, title and story stay.
        if (Quest is not { } quest) return;
        int guest = QuestLocaHelper.QuestGiverIndex(GameModel.Tavern.Quests);
        _face.Sprite = ContentManager.GetContent<TavernAssets>()?.QuestGiverPortraitSprites.ElementAtOrDefault(guest) ?? SpriteProvider.DefaultSprite;
        _title.TextID = QuestLocaHelper.QuestTitleTextID(quest);
        _title.Color = QuestLocaHelper.IsHighStakesQuest(quest) ? ColorProvider.FontColors.SpecialQuest : Caption.Cream;
        _story.Text = QuestLocaHelper.QuestDescription(quest, $"{Roles.OnParchment.Link:X6}FF");
    }

    private void ChangeDescriptionVisibility(bool visible) => _description.Shown = visible;

    private void ShowWay()
    {
        float passed = _way.Show(State);
        // Turns the share 0 to 1 into an aim from -1 to 1: halfway, 0.5, gives 0.
        PortraitModeBackgroundOffset = _scene.Aim = 2 * passed - 1;
        _hero.IsWalking = passed < 1;
    }
}
