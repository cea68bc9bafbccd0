using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace K7.Api;

/// <summary>The value of "X-Cnonce": only who knows the device id can make the one that goes with a request id.</summary>
public static class RequestNonce
{
    public static long Of(string uuid, long requestId)
    {
        var id = requestId.ToString(CultureInfo.InvariantCulture);
        return BinaryPrimitives.ReadInt64BigEndian(HMACSHA256.HashData(Encoding.UTF8.GetBytes(uuid), Encoding.UTF8.GetBytes(id)));
    }
}
