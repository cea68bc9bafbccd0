namespace K7.Engine.Templates;

/// <summary>
/// A component that finds its parts by the names of the objects below it. That happens once, when the template is
/// built, before anything wakes; what the template says itself wins.
/// </summary>
public interface IBindable
{
    void Reset();
}
