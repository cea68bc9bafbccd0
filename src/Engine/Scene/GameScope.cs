namespace K7.Engine.Scene;

/// <summary>
/// All that one running game has of its own: what the static properties of the code name, from its world to its settings. A
/// process begins with one scope, and who runs several games begins one for each. It goes wherever a game's work goes: into
/// the tasks, threads and requests that it starts.
/// </summary>
public sealed class GameScope
{
    private static readonly GameScope First = new();

    /// <summary>Looking into a flowing value takes too long for what is asked thousands of times a frame.</summary>
    private static readonly AsyncLocal<GameScope?> Flowing = new(change => _onThisThread = change.CurrentValue);

    [ThreadStatic] private static GameScope? _onThisThread;

    private static int _fieldCount;

    private readonly Lock _making = new();
    private object?[] _fields = [];

    private GameScope()
    {
    }

    public static GameScope Current => _onThisThread ?? First;

    /// <summary>What the caller and all that it starts do from now on belongs to a game of its own.</summary>
    public static GameScope Begin()
    {
        var scope = new GameScope();
        scope.Enter();
        return scope;
    }

    /// <summary>Lets the caller go on with this game, for one that was begun elsewhere.</summary>
    public void Enter() => Flowing.Value = this;

    internal static int AddField() => Interlocked.Increment(ref _fieldCount) - 1;

    internal object? Find(int field)
    {
        var fields = _fields;
        return field < fields.Length ? fields[field] : null;
    }

    internal object FindOrMake(int field, Func<object> make)
    {
        lock (_making)
        {
            if (Find(field) is { } known)
                return known;
            var made = make();
            if (field >= _fields.Length)
                Array.Resize(ref _fields, Volatile.Read(ref _fieldCount));
            Volatile.Write(ref _fields[field], made);
            return made;
        }
    }
}
