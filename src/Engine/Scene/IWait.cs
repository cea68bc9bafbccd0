namespace K7.Engine.Scene;

/// <summary>Something that a routine can wait for: a download, a load, another routine.</summary>
public interface IWait
{
    bool IsDone { get; }
}
