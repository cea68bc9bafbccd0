namespace K7.Server.Accounts;

/// <summary>Stops guessing: after ten tries that were wrong nothing more is answered for a while.</summary>
internal sealed class Attempts
{
    private const int Most = 10;
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(15);

    private readonly Dictionary<string, (int Count, DateTime Last)> _wrong = [];

    /// <summary>Refuses when any of the names has had too many wrong tries.</summary>
    public void Check(params ReadOnlySpan<string> names)
    {
        lock (_wrong)
        {
            foreach (var name in names)
            {
                if (_wrong.TryGetValue(name, out var tries) && tries.Count >= Most && DateTime.UtcNow - tries.Last < Pause)
                    throw new Refusal(enStatusCode.Conflict, "Too many tries.");
            }
        }
    }

    public void Fail(params ReadOnlySpan<string> names)
    {
        lock (_wrong)
        {
            if (_wrong.Count > 10_000)
            {
                foreach (var old in _wrong.Where(tries => DateTime.UtcNow - tries.Value.Last > Pause)
                    .Select(tries => tries.Key).ToArray())
                    _wrong.Remove(old);
            }
            foreach (var name in names)
            {
                (var count, var last) = _wrong.GetValueOrDefault(name);
                _wrong[name] = (DateTime.UtcNow - last > Pause ? 1 : count + 1, DateTime.UtcNow);
            }
        }
    }
}
