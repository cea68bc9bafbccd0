namespace K7.Server.Store;

/// <summary>What the server knows of a device that has a player.</summary>
/// <param name="Reply">What the very same request was answered before, or null.</param>
internal sealed record Device(uint PlayerId, byte[]? Reply);
