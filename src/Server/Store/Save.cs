namespace K7.Server.Store;

/// <summary>What one request leaves behind. All of it is written, or nothing.</summary>
/// <param name="Device">Whose request it was; null when that doesn't matter.</param>
/// <param name="Owner">The player that the device had then, 0 for none. The save counts only if that is still so.</param>
/// <param name="Changes">The changes themselves.</param>
internal sealed record Save(byte[]? Device, uint Owner, IReadOnlyList<Statement> Changes)
{
    public readonly TaskCompletionSource<bool> Done = new(TaskCreationOptions.RunContinuationsAsynchronously);
}
