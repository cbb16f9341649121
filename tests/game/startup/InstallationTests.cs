/*
 * Opens installations from settings files in a temporary folder and checks that each file gets a
 * password salt and request key of its own, which a second opening finds again.
 */
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Tests.Startup;

public sealed class InstallationTests
{
    [Fact]
    public void Each_installation_has_secrets_of_its_own_and_keeps_them()
    {
        var place = Directory.CreateTempSubdirectory();
        using (var folder = new SettingsFolder(place.FullName))
        {
            // The same name twice must give equal pairs, so the first opening has to leave its
            // secrets where the second finds them.
            var (first, again, other) = (Open("one.json"), Open("one.json"), Open("other.json"));
            Assert.Equal(first, again);
            Assert.NotEqual(first.Salt, other.Salt);
            Assert.NotEqual(first.Key, other.Key);

            (string Salt, string Key) Open(string name)
            {
                var installation = Installation.Open(folder.Open(name));
                return (installation.PasswordSalt, Convert.ToHexString(installation.RequestKey));
            }
        }
        place.Delete(recursive: true);
    }
}
