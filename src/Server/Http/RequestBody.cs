using System.Reflection;

namespace K7.Server.Http;

/// <summary>Reads the record of a request, so that no handler has to look for what no client ever sends.</summary>
internal static class RequestBody
{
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
