namespace K7.Server.Store;

/// <summary>A change to the database, to be made together with others. The values stand for $1, $2 and so on.</summary>
internal readonly record struct Statement(string Sql, params object?[] Values);
