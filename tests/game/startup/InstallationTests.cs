using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Tests.Startup;

public sealed class InstallationTests
{
    [Fact]
    public void Each_installation_has_secrets_of_its_own_and_keeps_them()
    {
        string[] folders = [Directory.CreateTempSubdirectory().FullName, Directory.CreateTempSubdirectory().FullName];
        var (first, again, other) = (Installation.Open(folders[0]), Installation.Open(folders[0]), Installation.Open(folders[1]));
        Assert.Equal((first.PasswordSalt, Convert.ToHexString(first.RequestKey)), (again.PasswordSalt, Convert.ToHexString(again.RequestKey)));
        Assert.NotEqual((first.PasswordSalt, Convert.ToHexString(first.RequestKey)), (other.PasswordSalt, Convert.ToHexString(other.RequestKey)));
        foreach (string folder in folders) Directory.Delete(folder, recursive: true);
    }
}
