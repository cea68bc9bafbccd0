namespace K7.Server.Accounts;

/// <summary>
/// Makes guessing slow. After a few wrong tries, by one device or at one account, the word that a try was wrong comes later and
/// later. What is right is always told at once, so nobody can shut its owner out.
/// </summary>
internal sealed class Attempts
{
    private const int Free = 3;
    private static readonly TimeSpan Memory = TimeSpan.FromMinutes(15), First = TimeSpan.FromSeconds(0.25),
        Longest = TimeSpan.FromSeconds(5);

    private readonly Dictionary<string, (int Count, DateTime Last)> _wrong = [];

    /// <summary>Notes a wrong try under some names, and tells how long it has to wait for its answer.</summary>
    public TimeSpan Fail(params ReadOnlySpan<string> names)
    {
        lock (_wrong)
        {
            if (_wrong.Count > 10_000)
            {
                foreach (var old in _wrong.Where(tries => DateTime.UtcNow - tries.Value.Last > Memory)
                    .Select(tries => tries.Key).ToArray())
                    _wrong.Remove(old);
            }
            var most = 0;
            foreach (var name in names)
            {
                (var count, var last) = _wrong.GetValueOrDefault(name);
                _wrong[name] = (count = DateTime.UtcNow - last > Memory ? 1 : count + 1, DateTime.UtcNow);
                most = Math.Max(most, count);
            }
            return most <= Free ? TimeSpan.Zero : First * Math.Min(Longest / First, Math.Pow(2, most - Free - 1));
        }
    }
}
