namespace K7.Engine.Templates;

/// <summary>
/// Marks what belongs to the design of an object and not to its life: the fields that a template may fill and that a
/// copy of the object takes over. Everything else starts afresh in each copy. On a class or struct it marks a block of
/// such values, which every copy gets for itself.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class | AttributeTargets.Struct)]
public class AuthoredAttribute : Attribute;
