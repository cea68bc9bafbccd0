/*
 * Searches a branch of scene objects by name and type and writes what it finds into component
 * fields through reflection. Bind gets the marked fields from PartsOf, Find chooses between array,
 * list and single object by the field's type, and Collect and CollectBelow walk the tree, where
 * Take judges each object whose name fits. For a block of values Take goes back into Bind, with
 * that object as the new top.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.IO.Enumeration;
using System.Reflection;
using K7.Engine.Scene;

namespace K7.Engine.Templates;

/// <summary>
/// Fills the fields marked <see cref="PartAttribute"/>: when a template is built, and again for who changes what hangs below.
/// </summary>
public static class PartBinding
{
    private static readonly ConcurrentDictionary<Type, (FieldInfo Field, string Name)[]> Known = [];

    public static void Bind(Component component) => Bind(component, component.Object);

    /// <summary>The first T on this object or below it whose object's name fits, as a part's does.</summary>
    public static T? Find<T>(SceneObject whole, string name) where T : class => (T?)FindFirst(whole, name, typeof(T));

    /// <param name="target">A component, or a block of values within one.</param>
    private static void Bind(object target, SceneObject whole)
    {
        // Where nothing is found the field is set to null, over whatever it held before, so values
        // that must survive have to be set again after binding.
        foreach (var (field, name) in PartsOf(target.GetType()))
            field.SetValue(target, Find(whole, name, field.FieldType));
    }

    private static (FieldInfo Field, string Name)[] PartsOf(Type type) => Known.GetOrAdd(type, static type =>
    [
        .. from field in AuthoredFields.Of(type)
           let part = field.GetCustomAttribute<PartAttribute>()
           where part is not null
           select (field, part.Name),
    ]);

    private static object? Find(SceneObject whole, string name, Type type)
    {
        if (type.IsArray)
            return FindAll(whole, name, type.GetElementType()!);
        // Arrays are IList too, so they must be caught above; a list is filled from a typed array
        // through its constructor.
        if (type.IsAssignableTo(typeof(IList)))
            return Activator.CreateInstance(type, FindAll(whole, name, type.GetGenericArguments()[0]));
        return FindFirst(whole, name, type);
    }

    private static Array FindAll(SceneObject whole, string name, Type type)
    {
        var found = new List<object>();
        // With # each number takes only its first match, and the first gap ends the search:
        // Slot_1, Slot_2 and Slot_4 give two.
        if (!name.Contains('#'))
            Collect(whole, name, type, found, int.MaxValue);
        else
            while (FindFirst(whole, name.Replace("#", $"{found.Count + 1}"), type) is { } next)
                found.Add(next);
        var all = Array.CreateInstance(type, found.Count);
        ((ICollection)found).CopyTo(all, 0);
        return all;
    }

    private static object? FindFirst(SceneObject whole, string name, Type type)
    {
        var found = new List<object>(1);
        Collect(whole, name, type, found, 1);
        return found is [var first] ? first : null;
    }

    /// <summary>Adds what suits name and type, in the order of the tree, until there are so many.</summary>
    private static void Collect(SceneObject whole, string name, Type type, List<object> found, int most)
    {
        // Only the last step is collected; those before it lead to one holder, through FindFirst
        // and back here. A/B/C takes C at or below the first B within the first A.
        var step = name.LastIndexOf('/');
        if (step < 0)
            CollectBelow(whole, name, type, found, most);
        else if (FindFirst(whole, name[..step], typeof(SceneObject)) is SceneObject holder)
            CollectBelow(holder, name[(step + 1)..], type, found, most);
    }

    private static void CollectBelow(SceneObject at, string name, Type type, List<object> found, int most)
    {
        if (!at.IsAlive)
            return;
        if (Fits(name, at.Name))
            Take(at, type, found, most);
        foreach (var child in at.Children)
        {
            // Take checks the limit only for components, so it has to be checked before each
            // child.
            if (found.Count == most)
                return;
            CollectBelow(child, name, type, found, most);
        }
    }

    /// <summary>An expression by itself refuses everything without a name.</summary>
    private static bool Fits(string expression, string name) =>
        expression.AsSpan().Trim('*').IsEmpty || FileSystemName.MatchesSimpleExpression(expression, name, ignoreCase: false);

    private static void Take(SceneObject at, Type type, List<object> found, int most)
    {
        if (type == typeof(SceneObject))
        {
            found.Add(at);
        }
        else if (AuthoredFields.IsBlock(type))
        {
            // A block is made for an object whose name fits even when none of its own parts turn
            // up there.
            var block = Activator.CreateInstance(type, nonPublic: true)!;
            Bind(block, at);
            found.Add(block);
        }
        else
        {
            foreach (var component in at.Components)
                if (found.Count < most && component.IsAlive && type.IsInstanceOfType(component))
                    found.Add(component);
        }
    }
}
