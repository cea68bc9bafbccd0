using System.Reflection;
using K7.Engine.Scene;

namespace K7.Engine.Templates;

/// <summary>
/// The components and parts that content can name, by their plain names. The game adds its own assembly at start.
/// </summary>
public static class ComponentTypes
{
    private static readonly Dictionary<string, Type> Types = [];
    private static readonly HashSet<Assembly> Known = [];

    static ComponentTypes() => Add(typeof(ComponentTypes).Assembly);

    public static void Add(Assembly assembly)
    {
        lock (Types)
        {
            if (!Known.Add(assembly))
                return;
            foreach (var type in assembly.GetTypes())
                if (!type.IsAbstract && !type.IsGenericTypeDefinition && IsNamed(type))
                    Types[type.Name] = type;
        }
    }

    private static bool IsNamed(Type type) => type.IsSubclassOf(typeof(Component)) || type.IsAssignableTo(typeof(IAuthoredPart));

    public static Type? Find(string name)
    {
        lock (Types)
            return Types.GetValueOrDefault(name);
    }
}
