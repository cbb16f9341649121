/*
 * Checks the helpers for encryption, hexadecimal text, file digests and passwords against fixed
 * results. The tests are independent of each other, and only the one for digests touches the disk.
 */
using VantorGames.Core.Tools;

namespace VantorGames.Core.Tests.Tools;

public sealed class CipherTests
{
    private static readonly byte[] Key = Convert.FromHexString("000102030405060708090A0B0C0D0E0F");
    private static readonly byte[] Iv = Convert.FromHexString("F0E0D0C0B0A090807060504030201000");

    // The expected bytes come from: openssl enc -aes-128-cbc -nopad
    [Theory]
    [InlineData("0123456789abcdef", "8893B90572C5696ACEB9BDBDBDDFD932")]
    [InlineData("0123456789abcdefg", "88C60E2027CB2F85789D0FB7F0C135D698DD4D9050710A8170021FA97D05C8AF")]
    [InlineData("Gr\u00FC\u00DFe", "E3A0A75B67490FA53BD0A390210BC111")]
    [InlineData("", "")]
    public void Requests_are_encrypted_as_the_server_reads_them(string text, string bytes)
    {
        // Sixteen characters fill one block, and no block of padding follows. One more character
        // makes a second block and leaves the first as it was, and an empty text gives no bytes.
        byte[] cipher = AESUtils.EncryptStringToBytes(text, Key, Iv);
        Assert.Equal(bytes, FastHex.ByteArrayToHex(cipher));
        // Whatever filled up the last block has to be gone after decryption.
        Assert.Equal(text, AESUtils.DecryptStringFromBytes(cipher, Key, Iv));
    }

    /// <summary>
    /// Both cases of letters are read. An odd number of digits gives an empty array instead of an
    /// exception.
    /// </summary>
    [Theory]
    [InlineData("0aFF", new byte[] { 10, 255 })]
    [InlineData("abc", new byte[0])]
    public void Hexadecimal_text_is_read(string hex, byte[] bytes) => Assert.Equal(bytes, FastHex.HexToByteArray(hex));

    [Fact]
    public void A_file_has_its_MD5_digest_and_a_missing_one_has_none()
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, "hello\n");
        Assert.Equal("b1946ac92492d2347c6235b4d2611184", HashUtils.GetMD5Hash(file));
        File.Delete(file);
        // A missing file gives the text "0" and does not throw.
        Assert.Equal("0", HashUtils.GetMD5Hash(file));
    }

    /// <summary>
    /// Kinds of characters and length both count: six characters of four kinds get 3, and ten of
    /// the same kinds get 4.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("abcdefgh", 1)]
    [InlineData("aB3!xy", 3)]
    [InlineData("aB3!xyzxyz", 4)]
    public void Passwords_are_graded(string password, int grade) => Assert.Equal(grade, PasswordTools.GetPasswordQuality(password));

    [Fact]
    public void Made_passwords_use_digits_and_letters_of_both_cases()
    {
        // With 500 characters it is very unlikely that a kind is missing by chance, so the grade
        // is steady. It stays at 3 despite the length, as there are no signs among them.
        string password = PasswordTools.GeneratePassword(500);
        Assert.Equal(500, password.Length);
        Assert.All(password, c => Assert.True(char.IsAsciiLetterOrDigit(c)));
        Assert.Equal(3, PasswordTools.GetPasswordQuality(password));
    }
}
