namespace K7.Engine.Templates;

/// <summary>
/// A plain object within a component or a record that has a life of its own: a copy takes its authored fields and starts
/// afresh in all others. Where a list holds several kinds, each block names its type with <c>is=</c>.
/// </summary>
public interface IAuthoredPart;
