using System.Security.Cryptography;
using System.Text;

namespace K7.Game;

/// <summary>Makes the token by which the server knows that a video was watched.</summary>
public static class DESEncrypt
{
    private const int KeyLength = 32;

    /// <summary>The key that the server has, too: from the settings, or from the folder of the server inside the game.</summary>
    public static string Key => GameSettings.Current.VideoKey ?? ReadKey();

    /// <summary>Without a key there is no token, and the server refuses the reward.</summary>
    public static string Encrypt(string Text)
    {
        var key = Encoding.UTF8.GetBytes(Key);
        if (key.Length != KeyLength)
        {
            App.LogWarning("Videos cannot pay: the setting VideoKey must hold the 32 letters of the server's video.key.");
            return "";
        }
        using var aes = Aes.Create();
        aes.Key = key;
        return Convert.ToBase64String(aes.EncryptEcb(Encoding.UTF8.GetBytes(Text), PaddingMode.PKCS7))
            .Replace("+", "%2b").Replace("/", "%2f").Replace("=", "%3d");
    }

    private static string ReadKey()
    {
        try
        {
            return File.ReadAllText(Path.Combine(GameSettings.Current.DataFolder, "Server", "video.key"));
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            return "";
        }
    }
}
