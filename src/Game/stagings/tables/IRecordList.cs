namespace K7.Game;

/// <summary>A table of a staging, whichever of the two players it was declared for.</summary>
public interface IRecordList<out T>
{
    /// <summary>In their order, without empty slots.</summary>
    IEnumerable<T> Records { get; }
}
