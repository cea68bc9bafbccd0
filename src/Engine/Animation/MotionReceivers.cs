/*
 * Carries a motion's event to the live components of an object by reflection. Call asks Find for a
 * fitting method on each component's type, gets the arguments from ArgumentsFor and invokes it.
 * Methods and arguments stay in static dictionaries, so repeated events skip the search and the
 * conversion.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;

namespace K7.Engine.Animation;

/// <summary>Finds the operations that motions call by name. They are looked up once for each type of component.</summary>
internal static class MotionReceivers
{
    /// <summary>
    /// A null is kept as well, so that a type without the operation is not searched again for that
    /// name.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), MethodInfo?> Operations = [];

    // Loops tell the same again and again, also on screens at rest.
    private static readonly ConcurrentDictionary<(MethodInfo, MotionEvent), object?[]> Arguments = [];

    /// <summary>Calls the operation on every component of the object that has it.</summary>
    public static void Call(SceneObject target, in MotionEvent e)
    {
        var isHeard = false;
        for (var i = 0; i < target.Components.Count; i++)
        {
            var component = target.Components[i];
            if (!component.IsAlive || Find(component.GetType(), e.Name) is not { } operation)
                continue;
            isHeard = true;
            if (!Arguments.TryGetValue((operation, e), out var arguments))
                Arguments[(operation, e)] = arguments = ArgumentsFor(operation, e);
            // With this flag an exception from the operation reaches the caller as it is, not
            // wrapped in a TargetInvocationException.
            operation.Invoke(component, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
        if (!isHeard)
            Log.Missing("receiver", $"{e.Name} on {target.Path}");
    }

    private static MethodInfo? Find(Type type, string name)
    {
        if (Operations.TryGetValue((type, name), out var operation))
            return operation;
        // Overloads with parameters that CanTake refuses are passed over, and the first that fits
        // wins.
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.Name == name && CanTake(method.GetParameters()))
                return Operations[(type, name)] = method;
        return Operations[(type, name)] = null;
    }

    private static bool CanTake(ParameterInfo[] parameters) =>
        parameters is []
            || parameters is [{ ParameterType: var type }] && (type.IsPrimitive || type.IsEnum || type == typeof(string));

    private static object?[] ArgumentsFor(MethodInfo operation, in MotionEvent e)
    {
        if (operation.GetParameters() is not [{ ParameterType: var type }])
            return [];
        // The text goes first; with none, a Value of 3 arrives as "3".
        if (type == typeof(string))
            return [e.Text != "" ? e.Text : e.Value.ToString(CultureInfo.InvariantCulture)];
        // A Value of 2 becomes 2.0 for a float and true for a bool; 300 for a byte throws an
        // OverflowException.
        return [type.IsEnum ? Enum.ToObject(type, e.Value) : Convert.ChangeType(e.Value, type, CultureInfo.InvariantCulture)];
    }
}
