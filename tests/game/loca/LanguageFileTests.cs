/*
 * Loads the English language file into a LocaProvider and asks whether the ids that the helpers
 * compose have a text in it. One test gathers ids from albums, enums and number ranges and reports
 * those without a text. The other draws random quests and searches their title and description for
 * the bracket that marks a missing text. The constructor puts the provider into the scene, adds
 * the file and then chooses English, so both tests work with real texts and not with registered
 * ones.
 */
using VantorGames.HarnockAndZindle.AlbumModel;
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.TutorialModel;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

/// <summary>The compiler knows the texts whose ids stand in the code. Here are those whose ids are put together.</summary>
public sealed class LanguageFileTests : IDisposable
{
    /// <summary>
    /// Enum.GetValues gives a value once for each name it has, so Distinct drops the aliases.
    /// Negative members are left out, which keeps the number (int)type + 1 used below at 1 or more.
    /// </summary>
    private static readonly DungeonType[] Dungeons = Enum.GetValues<DungeonType>().Where(type => type >= 0).Distinct().ToArray();

    private readonly TestWorld _world = new();

    public LanguageFileTests()
    {
        // Field initialisers run before this body, so the world already exists when the loop is
        // asked for its scene.
        GameLoop.Current.Scene.Root.AddChild(new LocaProvider());
        // If the file is missing, reading it throws here and both tests fail, instead of running
        // against an empty language.
        LocaProvider.AddLocalization(Localization.FromBytes("en", File.ReadAllBytes(Path.Combine(RequestLanguageCommand.Folder, "en"))));
        LocaProvider.CurrentLanguage = "en";
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Whatever_has_a_number_has_a_text()
    {
        var album = _world.Model.Album;
        AItemAlbum[] chapters = [album.GeneralItemAlbum, album.WarriorAlbum, album.MageAlbum, album.ScoutAlbum];
        // The ids come from the helpers themselves, so a new enum member without a text is noticed
        // without a change here. Range takes a start and a count: Range(1, 150) runs from 1 to
        // 150, and a dungeon's levels run from 1 to its highest. The life values 1, 0.6, 0.3 and
        // 0.1 are spread out because the id of a fight result depends on the share of life left.
        // Fight types with an empty text id are skipped there.
        string[] ids =
        [
            .. from chapter in chapters from entry in chapter.Entries select ItemLocaHelper.ItemNameTextID(entry.Item),
            .. from page in album.LegendaryAlbum.Pages from item in page.Items select ItemLocaHelper.ItemNameTextID(item),
            .. from page in new MonsterAlbum().Pages from id in page.Monsters where id != MonsterPage.Nobody select QuestLocaHelper.MonsterTextID(id),
            .. from id in Enumerable.Range(MonsterSprites.PetStartIndex, 200) select QuestLocaHelper.MonsterTextID(id),
            .. Enumerable.Range(1, 150).Select(level => RaidLocaHelper.RaidTitleTextID(level)),
            .. from type in Dungeons
               from isShadow in new[] { true, false }
               from level in Enumerable.Range(1, DungeonHelper.GetMaxLevel(type, isShadow))
               select DungeonLocaHelper.DungeonDescriptionTextID(type, level, isShadow),
            .. Dungeons.Select(type => DungeonLocaHelper.DungeonNameTextID((int)type + 1)),
            .. Enum.GetValues<FightType>().Select(FightLocaHelper.GetFightTypeTextID),
            .. from type in Enum.GetValues<FightType>()
               where FightLocaHelper.GetFightTypeTextID(type).Length > 0
               from life in new[] { 1, 0.6f, 0.3f, 0.1f }
               from won in new[] { true, false }
               select QuestLocaHelper.FightResultTextID(type, life, won),
            .. Enum.GetValues<BuildingType>().SelectMany(type => new[]
            {
                FortressLocaHelper.GetBuildingNameTextID(type), FortressLocaHelper.GetBuildingDescriptionTextID(type),
                FortressLocaHelper.GetBuildingCapabilitiesTextID(type), FortressLocaHelper.GetBuildingNextCapabilitiesTextID(type),
            }),
            .. Enum.GetValues<EventIconType>().Select(IngameEventLocaHelper.GetEventNameKey),
            .. Enum.GetValues<EventIconType>().Select(IngameEventLocaHelper.GetEventDescriptionKey),
            .. Enum.GetValues<RewardTrackTaskType>().Select(RewardTrackLocaHelper.GetTaskDescriptionKey),
            .. Enum.GetValues<DungeonGemOfFate>().Select(DotLocaHelper.GetGemOfFateNameKey),
            .. Enum.GetValues<AchievementType>().Where(type => type != AchievementType.None).Select(type => $"album_ach_{(int)type:000}_text"),
            .. Enum.GetValues<TutorialCategory>().SelectMany(TutorialConfig.GetTutorials).SelectMany(hint => new[] { hint.Title, hint.Text }),
            .. LocaProvider.SupportedLanguages.Select(language => $"language_name_{language.Replace('-', '_')}"),
        ];
        // An empty id means that a helper has no text for this case, and that is allowed.
        // Filtering down to the missing ids lets a failed assertion print them.
        Assert.Empty(ids.Where(id => id.Length > 0 && !LocaProvider.HasLoca(id)).Distinct());
    }

    [Fact]
    public void Every_quest_has_a_title_and_a_story() => CsCheck.Check.Sample(
        CsCheck.Gen.Select(
            CsCheck.Gen.Int[1, QuestScenes.Foes], CsCheck.Gen.Int[1, QuestScenes.Places], CsCheck.Gen.Int[0, 5000], CsCheck.Gen.Int[1, 6]), values =>
        {
            var (enemy, location, gold, type) = values;
            // Gold alone varies among the amounts; it is part of the sum from which a quest's
            // texts are picked, so it is enough to reach different ones. The bounds of the
            // generators are inclusive.
            var quest = new Quest(Duration: 300, enemy, XP: 100, gold, Level: 9, location, Reward: null, (QuestType)type);
            // A missing text comes back as its id in brackets, such as [quest_title_fetch_14]. The
            // check therefore relies on real quest texts having no "[" of their own.
            Assert.DoesNotContain('[', LocaProvider.Localize(QuestLocaHelper.QuestTitleTextID(quest)) + QuestLocaHelper.QuestDescription(quest));
        });
}
