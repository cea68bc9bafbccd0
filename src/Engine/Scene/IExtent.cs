namespace K7.Engine.Scene;

/// <summary>
/// A component that takes up room: it can be seen or touched there. It tells its object when its extent changes.
/// </summary>
public interface IExtent
{
    /// <summary>The room it takes, in its object's own space.</summary>
    Box LocalExtent { get; }
}
