/*
 * Checks the portrait editor, both while a hero is being created and later, when a new look has
 * its price. The tests click through the screens by their visible words and compare the result
 * with the texts on the stage or with the hero in the model. The private Click lets the stage
 * settle after each word, since the next word may appear only then.
 */
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Road.Tests;

public sealed class LookTests
{
    /// <summary>
    /// Asked anew at each use, so it shows the hero as the last click has left him.
    /// </summary>
    private static Character Hero => Road.Model.Players.Own.Character;

    [Theory]
    [InlineData("Human", "Female", "Hair,Hair colour,Quirk")]
    [InlineData("Human", "Male", "Hair,Hair colour,Beard,Quirk")]
    [InlineData("Goblin", "Male", "Hair,Chin,Quirk")]
    [InlineData("Demon", "Female", "Hair,Hair colour,Horns,Chin,Quirk")]
    [InlineData("Demon", "Male", "Horns,Mane colour,Chin,Quirk")]
    public void The_editor_unfolds_with_the_features_that_a_face_has(string race, string gender, string features)
    {
        string[] varying = ["Hair", "Hair colour", "Mane colour", "Beard", "Chin", "Quirk", "Horns"];
        using var road = new Road();
        Click(road, "Next", race, gender);
        Assert.Empty(road.Stage.Texts.Intersect(varying));
        Click(road, "Edit");
        // Intersect keeps the order of its first sequence, here the stage, so the features in the
        // test data must stand in the order in which the screen shows them.
        Assert.Equal(features.Split(','), road.Stage.Texts.Intersect(varying));
        Click(road, "Done");
        Assert.Empty(road.Stage.Texts.Intersect(varying));
    }

    [Fact]
    public void Upright_the_arrows_change_one_feature_and_one_that_is_gone_gives_way_to_the_first()
    {
        using var road = new Road(device: "phone");
        Click(road, "Next", "Human", "Male");
        var editor = ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<PortraitEditComponent>()!;
        var feature = editor.Node.GetBelow<WoodButton>()!;
        // Seven steps from the first feature must come to the beard, because the arrow below is
        // expected to change it.
        for (int i = 0; i < 7; i++) road.Stage.Click(feature);
        int beard = Hero.Portrait.Beard;
        road.Stage.Click(editor.Node.GetAllBelow<Tool>()[1]);
        // Beards run from 1 to 10 and start over: 3 becomes 4, and 10 becomes 1.
        Assert.Equal(beard % 10 + 1, Hero.Portrait.Beard);
        Click(road, "Female");
        // A woman's face has no beard to edit, so the editor falls back to the feature at index 0.
        Assert.Equal((Gender.Female, 0), (Hero.Gender, editor.FeatureToEditIndex));
    }

    [Fact]
    public void Only_a_new_look_costs_a_mushroom_and_both_lead_back_to_the_hero()
    {
        using var road = new Road();
        Click(road, "Next", "Human", "Male", "Hero's name");
        road.Stage.Type("Norbert");
        Click(road, "Create hero");
        long mushrooms = Road.Model.Ressources.Mushrooms;
        var own = new CharacterScreenProperties(Road.Model.Players.Own, null, CharacterScreenMode.Own, CompanionType.None);
        var open = new OpenScreenAction<CharacterScreenProperties>(ScreenType.CharacterEdit, own);
        road.Run(open);
        // Nothing has been changed, so this save must cost nothing and still lead back to the
        // hero.
        Save();
        Assert.Equal((ScreenType.Character, mushrooms), (Road.Screen, Road.Model.Ressources.Mushrooms));

        road.Run(open);
        Click(road, "Demon", "Female");
        Save();
        Assert.Equal((ScreenType.Character, Race.Demon, Gender.Female), (Road.Screen, Hero.Race, Hero.Gender));
        Assert.Equal(mushrooms - 1, Road.Model.Ressources.Mushrooms);

        void Save() => road.Click(ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<MainButton>()!);
    }

    private static void Click(Road road, params string[] texts)
    {
        foreach (string text in texts)
        {
            road.Stage.Click(text);
            road.Stage.Settle();
            road.Stage.Advance(0.3);
        }
    }
}
