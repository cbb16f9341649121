/*
 * Shows a foe of a nearby level as a small framed picture, with marks for beaten, epic reward and
 * key. DungeonScreen keeps a row of these and calls Show for the face and UpdateData for the
 * rewards; neither touches the marks of the other, so both are needed when a preview changes its
 * foe.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The monster of a level nearby, and the reward that it guards.</summary>
internal sealed class DungeonMonsterPreviewUI : Component
{
    public const float Side = 132;
    private const float Rim = 8;

    private readonly Image _monsterBackground = new(), _keyIcon = new() { PreserveAspect = true, TakesHits = true };
    private readonly GrayscaleImage _monsterPortrait = new() { PreserveAspect = true };
    private readonly PortraitComponent _characterPortrait = new(PortraitFrame.None);
    private readonly Icon _epicIcon = new(Sign.Chest, 56) { TakesHits = true }, _beaten = new(Sign.Check, 56);
    private readonly ToolTip _name = new() { Settings = LocaSettings.FirstPart }, _keyTooltip = new();

    /// <param name="isNext">The one who is fought next.</param>
    public DungeonMonsterPreviewUI(bool isNext)
    {
        // The mask cuts the place down to the 132 - 2 * 8 = 116 inside the rim; -102 centres its
        // width of 320 there.
        var face = new Mask().Fill(Rim).With(_monsterBackground.At(-102, -24, 320, 180), _monsterPortrait.Fill(), _characterPortrait.Fill());
        face.Node.Add(_name);
        // Only a mirror image of the hero ever lives in a dungeon.
        _characterPortrait.Rect.Scale = new(-1, 1);
        _keyIcon.Node.Add(_keyTooltip);
        this.With(Artwork.Frame("slot", isNext ? Dye.Ochre : Rarity.Plain).Fill(), face).Sized(Side, Side);
        // Set once here and not in Show, so the preview of the next fight has to keep its place in
        // the row.
        if (isNext) this.With(Artwork.Frame("focus").Fill(-8));
        this.With(_beaten.At(Side - 46, Side - 50), _epicIcon.Tip("dungeon_epic_reward").At(-14, -14), _keyIcon.At(Side - 46, -14, 60, 60));
    }

    /// <param name="place">Where the fight takes place.</param>
    public void Show(int monster, bool isBeaten, ContentIdentifier place, GameModel model)
    {
        // Hero and monster have separate portraits, and exactly one is shown. The hero gets no
        // name tip, so the text left from an earlier monster does no harm.
        bool isHero = monster == MonsterPictures.OwnHero;
        (_monsterPortrait.Shown, _characterPortrait.Shown, _name.Enabled) = (!isHero, isHero, !isHero);
        _monsterPortrait.IsGrayscale = _beaten.Shown = isBeaten;
        _monsterBackground.Sprite = ContentManager.GetContent<Sprite>(place);
        if (isHero)
        {
            _characterPortrait.SetPlayer(model.Players.Own, ScreenType.Dungeon);
            return;
        }
        MonsterSprites.Load(_monsterPortrait, monster);
        _name.ToolTipTextID = QuestLocaHelper.MonsterTextID(monster);
    }

    /// <param name="keyIndex">The picture of the key; 0 for none.</param>
    public void UpdateData(GameModel model, bool hasEpic, int keyIndex)
    {
        _epicIcon.Shown = hasEpic;
        _keyIcon.Shown = keyIndex > 0;
        // The old key picture stays loaded but hidden.
        if (keyIndex < 1) return;
        var key = new Item(new ItemIdentifier(ItemType.Key, keyIndex));
        ItemSprites.LoadItem(_keyIcon, key.Identifier);
        ItemToolTipHelper.SetItemToolTip(_keyTooltip, model, key, model.Players.Own.Character.Class, showPrice: false, compare: false);
    }
}
