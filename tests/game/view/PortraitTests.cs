/*
 * The PortraitComponent is given characters and single features, and the tests read back what it
 * shows. It is placed on the stage of a TestWorld with blank artwork, so numbers and names are
 * checked and not pictures.
 */
namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class PortraitTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly PortraitComponent _portrait;

    public PortraitTests()
    {
        Artwork.Source = new BlankArtwork();
        _portrait = _world.Stage.Show(new PortraitComponent());
    }

    [Fact]
    public void Features_go_round_within_what_the_race_and_gender_have()
    {
        // The character comes first because race and gender decide the ranges. Hair 0 then goes
        // round to the last style, 13, mouth 11 passes the end and becomes 1, and a colour two
        // beyond the variety becomes 2.
        _portrait.Character = Hero(Race.Human, Gender.Male);
        (_portrait.Hair, _portrait.Mouth, _portrait.HairColor) = (0, 11, FaceVariety.HairColor + 2);
        Assert.Equal((13, 1, 2), (_portrait.Hair, _portrait.Mouth, _portrait.HairColor));
        _portrait.Gender = Gender.Female;                   // has no bald heads
        Assert.Equal(2, _portrait.Hair);
    }

    [Fact]
    public void Horns_of_a_male_demon_travel_in_their_own_place()
    {
        var demon = Hero(Race.Demon, Gender.Male);
        (demon.Portrait.Hair, demon.Portrait.Special2) = (9, 4);
        _portrait.Character = demon;
        Assert.Equal(4, _portrait.Hair);
        var face = _portrait.Character.Portrait;
        Assert.Equal((4, 4), (face.Hair, face.Special2));
    }

    [Fact]
    public void A_portrait_gives_back_what_it_was_given_and_shows_nobody_when_there_is_nobody()
    {
        var hero = Hero(Race.Elf, Gender.Female);
        (hero.Name, hero.Level, hero.Class, hero.Portrait.SpecialPortrait) = ("Anna", 12, Class.Mage, -3);
        _portrait.Character = hero;
        var shown = _portrait.Character;
        Assert.Equal(("Anna", 12, Race.Elf, Gender.Female, Class.Mage, hero.Portrait.ToString()),
            (shown.Name, shown.Level, shown.Race, shown.Gender, shown.Class, shown.Portrait.ToString()));
        // A null player must clear what the hero before him left behind, both the images and the
        // name.
        _portrait.SetPlayer(null, ScreenType.Arena);
        Assert.Equal((false, ""), (_portrait.ImagesEnabled, _portrait.Name));
    }

    public void Dispose() => _world.Dispose();

    private static Character Hero(Race race, Gender gender) => new() { Race = race, Gender = gender, Class = Class.Warrior };
}
