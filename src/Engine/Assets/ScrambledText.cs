using System.Buffers;
using System.Buffers.Text;
using System.Text;

namespace K7.Engine.Assets;

/// <summary>
/// The form in which texts lie in the text database, so that nobody reads the story's end by accident: the UTF-8 bytes in
/// Base64, every character moved down by a few places, as many as the length says. Decoding allocates the text alone.
/// </summary>
public static class ScrambledText
{
    private static readonly UTF8Encoding Strict = new(false, throwOnInvalidBytes: true);

    public static string Encode(string text)
    {
        var plain = Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
        return string.Create(plain.Length, plain, static (target, source) =>
        {
            var shift = ShiftOf(source.Length);
            for (var i = 0; i < target.Length; i++)
                target[i] = (char)(source[i] - shift);
        });
    }

    /// <summary>The text again, or the empty text when the stored one is damaged.</summary>
    public static string Decode(string stored)
    {
        var bytes = ArrayPool<byte>.Shared.Rent(stored.Length);
        try
        {
            var shift = ShiftOf(stored.Length);
            for (var i = 0; i < stored.Length; i++)
            {
                var unit = stored[i] + shift;
                if (unit > 0x7f)
                    return "";
                bytes[i] = (byte)unit;
            }
            var status = Base64.DecodeFromUtf8InPlace(bytes.AsSpan(0, stored.Length), out var count);
            return status == OperationStatus.Done ? Strict.GetString(bytes, 0, count) : "";
        }
        catch (DecoderFallbackException)
        {
            return "";
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(bytes);
        }
    }

    private static int ShiftOf(int length) => 1 + length % 7;
}
