namespace K7.Server.Store;

/// <summary>What the server knows of a device that has a player.</summary>
/// <param name="LastRequestId">The highest id of its present run that changed anything.</param>
/// <param name="Reply">What the very same request was answered before, or null.</param>
internal sealed record Device(uint PlayerId, long LastRequestId, byte[]? Reply);
