using System.Reflection;
using K7.Engine.Scene;

namespace K7.Engine.Templates;

/// <summary>The component types that templates can name, by their plain names. The game adds its own assembly at start.</summary>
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
                if (!type.IsAbstract && !type.IsGenericTypeDefinition && type.IsSubclassOf(typeof(Component)))
                    Types[type.Name] = type;
        }
    }

    public static Type? Find(string name)
    {
        lock (Types)
            return Types.GetValueOrDefault(name);
    }
}
