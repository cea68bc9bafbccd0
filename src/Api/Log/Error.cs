namespace K7.Api.Log.Error.Response;

/// <summary>Part of the schema; no operation answers with it.</summary>
public sealed class Root : Reply;
