/*
 * Puts loaded pictures on the places of the tavern. SetFaceAndBackgroundSprites runs once at
 * opening for the room and its fixed guests, while LoadQuestgiverImages runs with each model
 * change, as the quest giver can change or leave. Content that is not there is skipped, and its
 * image keeps what it had.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the room and its guests.</summary>
public sealed partial class TavernScreen
{
    private void SetFaceAndBackgroundSprites()
    {
        if (ContentManager.GetContent<BaseTavernSprites>() is { } room)
        {
            _room.Sprite = room.BackgroundImageSprite;
            _barkeeper.Show(room.BarkeeperOverlaySprite);
            _shellGamer.Show(room.ShellGamerOverlaySprite);
            _cityGuard.Show(room.GuardOverlaySprite);
            _toilet.Show(room.ToiletOverlaySprite);
        }
        _dayWindow.Shown = IsDay;
        if (IsDay)
        {
            _dayWindow.Sprite = ContentManager.GetContent<Sprite>(ContentIdentifierHelper.TavernWindow);
            _dayWindow.AsPainted();
        }
        if (ContentManager.GetContent<TavernLifeSprites>() is { } life) _fire.Show(life.Fire);
        // This returns early, so steps that do not need TavernAssets belong above it.
        if (ContentManager.GetContent<TavernAssets>() is not { } things) return;
        (_dailyQuest.Sprite, _calendar.Sprite) = (things.DailyQuestSprite, things.AdentCalendar);
    }

    /// <summary>Shows one quest giver, or an empty place.</summary>
    private void LoadQuestgiverImages(int index)
    {
        _questGiver.Shown = index >= 0;
        // A negative index means that nobody is there; it must not reach Identify.
        if (index < 0) return;
        var guest = QuestGivers.Identify(index);
        // The picture may arrive after this method has returned, whereas the name below is set at
        // once.
        ContentManager.LoadContent(guest, () =>
        {
            if (ContentManager.GetContent<QuestGiverSprite>(guest) is { } looks) _questGiver.Show(looks.BodySprite);
        });
        _questGiver.Name = QuestLocaHelper.QuestGiverTitleTextID(index);
    }
}
