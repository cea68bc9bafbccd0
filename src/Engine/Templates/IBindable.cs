namespace K7.Engine.Templates;

/// <summary>
/// A component that works out more of its authored fields than <see cref="PartAttribute"/> can say. It does so when the
/// template is built, before anything wakes, and begins with <see cref="PartBinding.Bind"/> if it has parts. What
/// the template says itself wins.
/// </summary>
public interface IBindable
{
    void Reset();
}
