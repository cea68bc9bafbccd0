namespace K7.Engine.Templates;

/// <summary>
/// An authored field that holds a part of its component's template. It takes the first that suits its type, on the
/// component's object or below it, hidden or not; an array takes all. With a name it looks only at objects called so:
/// <list type="bullet">
/// <item><c>"Box/Label"</c> is a Label somewhere within the first Box;</item>
/// <item><c>*</c> stands for any letters, as in <c>"Label_*"</c>;</item>
/// <item><c>"Slot_#"</c> gives an array Slot_1, Slot_2 and so on, as far as they go.</item>
/// </list>
/// A field for a block of values gets one whose own parts are looked for in the same way, on that object and below it.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PartAttribute(string name = "*") : AuthoredAttribute
{
    public string Name { get; } = name;
}
