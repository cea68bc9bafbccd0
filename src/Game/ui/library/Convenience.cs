using System.Diagnostics.CodeAnalysis;

namespace TovarLib;

/// <summary>Finds objects by name or type, and does small sums.</summary>
public static class Convenience
{
    private const string CloneSuffix = "(Clone)";

    public record struct Size(int Width, int Height);

    /// <summary>The first object of that name below the parent, in the order of the tree.</summary>
    public static bool GetChildObjectAtNameRecursive(string name, SceneObject parent, [NotNullWhen(true)] out SceneObject? child)
    {
        foreach (var candidate in parent.Children)
            if (IsNamed(candidate, name))
            {
                child = candidate;
                return true;
            }
            else if (GetChildObjectAtNameRecursive(name, candidate, out child))
            {
                return true;
            }
        child = null;
        return false;
    }

    public static bool GetChildObjectAtName(string name, SceneObject parent, [NotNullWhen(true)] out SceneObject? child)
    {
        child = null;
        foreach (var candidate in parent.Children)
            if (IsNamed(candidate, name))
            {
                child = candidate;
                return true;
            }
        return false;
    }

    /// <summary>Adds every object below the parent that carries a component of that type, by its plain name.</summary>
    public static bool GetChildObjectAtTypeRecursive(string componentTypeName, SceneObject parent, List<SceneObject> list)
    {
        var before = list.Count;
        foreach (var child in parent.Children)
        {
            foreach (var component in child.Components)
                if (component.GetType().Name == componentTypeName)
                {
                    list.Add(child);
                    break;
                }
            GetChildObjectAtTypeRecursive(componentTypeName, child, list);
        }
        return list.Count > before;
    }

    /// <summary>Puts an object right where its parent is.</summary>
    public static void InitTransform(SceneObject target)
    {
        target.LocalPosition = default;
        target.LocalRotation = Quaternion.Identity;
        target.LocalScale = Vector3.One;
    }

    public static void SetVector3(SceneObject target, float x, float y, float z) => target.LocalPosition = new Vector3(x, y, z);

    /// <summary>How many frames there are meant to be in so many seconds.</summary>
    public static int GetFrameAtSec(float seconds) => (int)(Stage.Current.Platform.TargetFrameRate * seconds);

    /// <summary>A value of one range as the value at the same place of another.</summary>
    public static float RangeConversion(float value, (float From, float To) target, (float From, float To) source)
    {
        var factor = (target.To - target.From) / (source.To - source.From);
        return factor * value + (target.From - source.From * factor);
    }

    private static bool IsNamed(SceneObject target, string name) =>
        target.Name.StartsWith(name, StringComparison.Ordinal) && target.Name.AsSpan(name.Length) is "" or CloneSuffix;
}
