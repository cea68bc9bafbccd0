namespace K7.Api;

public static class ApiType
{
    /// <summary>The path of an operation, or null for a number that names none.</summary>
    public static string? GetApiPath(enApiType apiType) =>
        (uint)apiType < (uint)ApiOperations.All.Length ? ApiOperations.Get(apiType).Path : null;
}
