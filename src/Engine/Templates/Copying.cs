using System.Collections;
using K7.Engine.Scene;

namespace K7.Engine.Templates;

/// <summary>
/// Makes a new object like an existing one: a template's prototype or an item in a list. References that stay within
/// the branch point into the copy. The copy wakes when it takes its place, unless its own switch is off.
/// </summary>
public static class Copying
{
    /// <summary>Copies a branch of the scene below <paramref name="parent"/>.</summary>
    public static SceneObject Copy(this SceneObject original, SceneObject parent, bool active)
    {
        var twins = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyBranch(original, null, twins);
        foreach (var (from, to) in twins)
            if (from is Component)
                CopyFields(from, to, twins);
        copy.SetActive(active);
        copy.SetParent(parent);
        return copy;
    }

    /// <summary>Copies a branch of the scene below <paramref name="parent"/>; the copy's own switch is the original's.</summary>
    public static SceneObject Copy(this SceneObject original, SceneObject parent) =>
        original.Copy(parent, original.ActiveSelf);

    /// <summary>A fresh one with the same authored fields.</summary>
    public static T CopyPart<T>(T original) where T : class, IAuthoredPart => (T)CopyValue(original, [])!;

    private static SceneObject CopyBranch(SceneObject original, SceneObject? parent, Dictionary<object, object> twins)
    {
        var copy = parent is null ? SceneObject.CreateRoot(original.Name, active: false) : new SceneObject(original.Name, parent);
        copy.CopyPlace(original);
        twins.Add(original, copy);
        foreach (var component in original.Components)
        {
            if (!component.IsAlive)
                continue;
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            twin.Enabled = component.Enabled;
            copy.Attach(twin);
            twins.Add(component, twin);
        }
        foreach (var child in original.Children)
            if (child.IsAlive)
                CopyBranch(child, copy, twins);
        return copy;
    }

    private static void CopyFields(object from, object to, Dictionary<object, object> twins)
    {
        foreach (var field in AuthoredFields.Of(from.GetType()))
            field.SetValue(to, CopyValue(field.GetValue(from), twins));
    }

    private static object? CopyValue(object? value, Dictionary<object, object> twins)
    {
        switch (value)
        {
            case null or string:
                return value;
            case SceneObject or Component:
                return twins.GetValueOrDefault(value, value);
            case Array array:
                var items = (Array)array.Clone();
                if (!HoldsPlainValues(array.GetType().GetElementType()!))
                    for (var i = 0; i < items.Length; i++)
                        items.SetValue(CopyValue(items.GetValue(i), twins), i);
                return items;
            case IList list:
                var copies = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list)
                    copies.Add(CopyValue(item, twins));
                return copies;
        }
        var type = value.GetType();
        if (type.IsPrimitive || type.IsEnum || value is not IAuthoredPart && !AuthoredFields.IsBlock(type))
            return value;
        var block = Activator.CreateInstance(type, nonPublic: true)!;
        CopyFields(value, block, twins);
        return block;
    }

    private static bool HoldsPlainValues(Type type) => type.IsPrimitive || type.IsEnum || type == typeof(string);
}
