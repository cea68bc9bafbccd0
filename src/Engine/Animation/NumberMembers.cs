using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Animation;

/// <summary>
/// Sets a component's property or field that is known by its name only, without boxing the number. The few instructions
/// for it are made once for each type and name.
/// </summary>
internal static class NumberMembers
{
    private static readonly ConcurrentDictionary<(Type, string), Action<Component, float>?> Setters = [];

    /// <summary>Nothing when the type has no such member, or one that is no number and no switch.</summary>
    public static Action<Component, float>? SetterOf(Type type, string name)
    {
        if (!Setters.TryGetValue((type, name), out var setter))
            Setters[(type, name)] = setter = Make(type, name);
        return setter;
    }

    private static Action<Component, float>? Make(Type type, string name)
    {
        const BindingFlags anyCase =
            BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.IgnoreCase;
        // A property may have more to do than its field, so it goes first.
        var setMethod = type.GetProperty(name, anyCase)?.SetMethod;
        var field = setMethod is null ? AuthoredFields.Find(type, name) ?? type.GetField(name, anyCase) : null;
        var valueType = setMethod?.GetParameters()[0].ParameterType ?? field?.FieldType;
        if (valueType is null || !valueType.IsPrimitive && !valueType.IsEnum)
            return null;

        var method =
            new DynamicMethod("", null, [typeof(Component), typeof(float)], typeof(NumberMembers).Module, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, (setMethod?.DeclaringType ?? field!.DeclaringType)!);
        code.Emit(OpCodes.Ldarg_1);
        if (valueType == typeof(bool))
        {
            code.Emit(OpCodes.Ldc_R4, 0.5f);
            code.Emit(OpCodes.Cgt);
        }
        else if (valueType == typeof(double))
        {
            code.Emit(OpCodes.Conv_R8);
        }
        else if (valueType != typeof(float))
        {
            code.Emit(valueType == typeof(long) ? OpCodes.Conv_I8 : OpCodes.Conv_I4);
        }
        if (setMethod is not null)
            code.Emit(OpCodes.Callvirt, setMethod);
        else
            code.Emit(OpCodes.Stfld, field!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<Component, float>>();
    }
}
