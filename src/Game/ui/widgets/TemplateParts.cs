namespace K7.Game;

/// <summary>Finds the parts of a template by their names. A part that isn't there is a slip in the template.</summary>
public static class TemplateParts
{
    public static SceneObject Part(this SceneObject whole, string name) => whole.FindDeep(name)!;

    public static T Part<T>(this SceneObject whole, string name) where T : class => whole.Part(name).GetComponent<T>()!;

    /// <summary>The parts "NAME_1", "NAME_2" and so on.</summary>
    public static SceneObject[] Parts(this SceneObject whole, string name, int count) =>
        [.. Enumerable.Range(1, count).Select(number => whole.Part($"{name}_{number}"))];

    public static T[] Parts<T>(this SceneObject whole, string name, int count) where T : class =>
        Array.ConvertAll(whole.Parts(name, count), part => part.GetComponent<T>()!);
}
