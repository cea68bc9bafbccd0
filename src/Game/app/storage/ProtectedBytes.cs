namespace K7.Game;

/// <summary>
/// How the save store and the report file keep their bytes: in reverse order, every bit turned. Doing it twice gives the
/// bytes back. It hides them from a curious eye only, so the folder around them is open to this user alone.
/// </summary>
internal static class ProtectedBytes
{
    public static void Turn(ReadOnlySpan<byte> source, Span<byte> target)
    {
        for (var i = 0; i < source.Length; i++)
            target[i] = (byte)~source[^(i + 1)];
    }

    public static byte[] Turn(ReadOnlySpan<byte> source)
    {
        var target = new byte[source.Length];
        Turn(source, target);
        return target;
    }
}
