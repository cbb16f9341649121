/*
 * Turns text into whole AES blocks and back with the key and IV the caller passes, so both calls
 * need the same pair to restore the text.
 */
using System.Security.Cryptography;
using System.Text;

namespace VantorGames.Core.Tools;

/// <summary>The cipher of the requests: AES in CBC mode over UTF-8, filled up to whole blocks with "|".</summary>
public static class AESUtils
{
    private const char PadChar = '|';
    private const int BlockSize = 16;

    public static byte[] EncryptStringToBytes(string plainText, byte[] key, byte[] iv)
    {
        int length = Encoding.UTF8.GetByteCount(plainText);
        // Rounds up to whole blocks, as PaddingMode.None requires: 20 bytes give 35 / 16 * 16 =
        // 32, while 16 stay 16 without filling.
        byte[] padded = new byte[(length + BlockSize - 1) / BlockSize * BlockSize];
        padded.AsSpan(length).Fill((byte)PadChar);
        Encoding.UTF8.GetBytes(plainText, padded);
        using var aes = Aes.Create();
        aes.Key = key;
        return aes.EncryptCbc(padded, iv, PaddingMode.None);
    }

    public static string DecryptStringFromBytes(byte[] cipherText, byte[] key, byte[] iv)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return Encoding.UTF8.GetString(aes.DecryptCbc(cipherText, iv, PaddingMode.None)).TrimEnd(PadChar);
    }
}
