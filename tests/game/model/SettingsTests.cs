using VantorGames.Core.Loca;
using VantorGames.Core.Sounds;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class SettingsTests
{
    [Fact]
    public void Choices_hold_until_the_logout_and_saved_ones_beyond()
    {
        using var game = new TestStage();
        var settings = new GameModel().Settings;
        int languages = 0;
        settings.ModelChangedEvent += () => languages++;
        settings.LoadFromPreferences();
        Assert.Equal((50, 1f, 1.5f, true, ChatAlertLevel.ChatMessages, 0), Chosen());

        (settings.MasterVolume, settings.FightSpeed, settings.CompareItems) = (20, 4, false);
        settings.SetLanguage("de");
        settings.SaveInPreferences();
        settings.FightSpeed = 2.5f;
        settings.ResetModel();
        Assert.Equal((20, 1f, 4f, false, ChatAlertLevel.ChatMessages, 2), Chosen());
        Assert.Equal("de", LocaProvider.CurrentLanguage);

        (int, float, float, bool, ChatAlertLevel, int) Chosen() =>
            (settings.MasterVolume, settings.Brightness, settings.FightSpeed, settings.CompareItems, settings.ChatBlink, languages);
    }

    [Theory]
    [InlineData(0, false, 0, 0)]
    [InlineData(37, true, 0.37, 37)]
    [InlineData(150, true, 1, 100)]
    public void A_volume_is_a_switch_too(int percent, bool isOn, float volume, int shown)
    {
        var settings = new GameModel().Settings;
        settings.VoiceVolume = percent;
        Assert.Equal((isOn, volume, shown), (SoundPlayer.IsVoiceEnabled, SoundPlayer.VoiceVolume, settings.VoiceVolume));
    }
}
