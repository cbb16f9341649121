namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One of those who live on the levels around, and what he guards.</summary>
internal sealed class DungeonMonsterPreviewUI : Component
{
    public const float Side = 132;
    private const float Rim = 10;
    private const int OwnHero = -1;

    private readonly Image _ground = new(), _monster = new() { PreserveAspect = true }, _key = new() { PreserveAspect = true }, _rim;
    private readonly PortraitComponent _hero = new(PortraitFrame.None);
    private readonly Icon _epic = new(Sign.Chest, 56), _beaten = new(Sign.Check, 60);
    private readonly ToolTip _keyTip = new();

    /// <param name="isNext">The one who is fought next.</param>
    public DungeonMonsterPreviewUI(bool isNext)
    {
        _rim = Artwork.Frame("slot", isNext ? Dye.Ochre : Dye.Brass);
        _key.TakesHits = true;
        _key.Node.Add(_keyTip);
        _epic.TakesHits = true;
        this.With(_rim.Fill(), _ground.Fill(Rim), _monster.Fill(Rim), _hero.Fill(Rim), _beaten.At(Side - 56, Side - 56),
            _epic.Tip("dungeon_epic_reward").At(-14, -14), _key.At(Side - 46, -14, 60, 60))
            .Sized(Side, Side);
        if (isNext) this.With(Artwork.Frame("focus").Fill(-8));
    }

    public void Show(DungeonPreviewMonsterData monster, bool isBeaten, GameModel model)
    {
        bool isHero = monster.FaceId == OwnHero;
        _monster.Shown = !isHero;
        _hero.Shown = isHero;
        _beaten.Shown = isBeaten;
        _monster.Tint = isBeaten ? new SKColorF(0.55f, 0.5f, 0.55f) : SKColors.White;
        if (isHero) _hero.SetPlayer(model.Players.Own, ScreenType.Dungeon);
        else
        {
            MonsterSprites.Load(_monster, monster.FaceId);
            MonsterBackgroundSprites.Load(_ground, monster.FaceId, model, variant: 0, FightType.None, level: 0, isReplay: false);
        }
        this.Tip(QuestLocaHelper.MonsterTextID(monster.FaceId)).Node.Get<ToolTip>()!.Settings = LocaSettings.FirstPart;
    }

    /// <param name="keyIndex">The picture of the key; 0 for none.</param>
    public void UpdateData(GameModel model, bool hasEpic, int keyIndex)
    {
        _epic.Shown = hasEpic;
        _key.Shown = keyIndex > 0;
        if (keyIndex < 1) return;
        var key = new Item(new ItemIdentifier(ItemType.Key, keyIndex));
        ItemSprites.LoadItem(_key, key.Identifier);
        ItemToolTipHelper.SetItemToolTip(_keyTip, model, key, model.Players.Own.Character.Class, showPrice: false, compare: false);
    }
}
