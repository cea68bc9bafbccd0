using System.Runtime.CompilerServices;

namespace K7.Engine.Scene;

/// <summary>
/// A static field of which every game in the process has its own. Whatever changes while a game runs lies in one of these;
/// plain static fields are for what is the same in all games.
/// </summary>
/// <param name="first">What a game begins with; the type's default unless it is given.</param>
public sealed class PerGame<T>(Func<T>? first = null)
{
    private readonly int _field = GameScope.AddField();

    /// <summary>The running game's value. Asking costs about as much as a call.</summary>
    public ref T Value => ref Unsafe.As<Box>(GameScope.Current.Find(_field) ?? Make()).Value;

    private object Make() => GameScope.Current.FindOrMake(_field, () => new Box { Value = first is null ? default! : first() });

    private sealed class Box
    {
        public T Value = default!;
    }
}
