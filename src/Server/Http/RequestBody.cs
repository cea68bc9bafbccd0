using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>Reads the record of a request, so that no handler has to look for what no client ever sends.</summary>
internal static class RequestBody
{
    private const int SmallBody = 64 * 1024;

    /// <summary>The bytes of a request, in no more memory than they take.</summary>
    public static async Task<byte[]> Receive(HttpRequest request)
    {
        if (request.ContentLength is not { } length || length >= SmallBody)
        {
            using var body = new MemoryStream();
            await request.Body.CopyToAsync(body);
            return body.ToArray();
        }
        var bytes = new byte[length];
        await request.Body.ReadExactlyAsync(bytes);
        return bytes;
    }

    /// <summary>Tells two requests apart.</summary>
    public static byte[] Digest(ApiOperation operation, byte[] body)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(operation.Path));
        hash.AppendData(body);
        return hash.GetHashAndReset();
    }

    /// <summary>The record; null for an operation that is sent without one.</summary>
    public static object? Read(ApiOperation operation, byte[] body)
    {
        if (operation.Request is null)
            return null;
        var request = operation.Request.Unpack(body) ?? throw new Refusal(enStatusCode.BadRequest, "The request is empty.");
        return HasGap(request) ? throw new Refusal(enStatusCode.BadRequest, "A list has a nil among its rows.") : request;
    }

    private static bool HasGap(object? value) => value switch
    {
        null or string or ValueType => false,
        object?[] rows => Array.Exists(rows, row => row is null || HasGap(row)),
        Array => false,
        _ => Array.Exists(value.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance),
            field => !field.FieldType.IsValueType && HasGap(field.GetValue(value))),
    };
}
