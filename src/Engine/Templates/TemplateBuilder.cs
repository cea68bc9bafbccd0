/*
 * Builds a tree of scene objects from TemplateNode data and converts each value to the type of the
 * field that takes it. Fill makes objects and components and notes them in _built, which SetFields
 * walks before and after BindParts. Convert chooses by the field's type; ToArray and ToBlock come
 * back to it for items and inner fields. A name that leads nowhere is logged and answers null, so
 * the build goes on, but a wrong is= throws.
 */
using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;

namespace K7.Engine.Templates;

/// <summary>
/// Turns a template's data into a prototype: a branch of objects that never wakes and that <see cref="Copying"/> makes
/// instances after. Fields receive their values first, then components bind their parts by name, then the values are set
/// again, so that the template has the last word.
/// </summary>
public sealed class TemplateBuilder(IAssetSource assets)
{
    /// <summary>
    /// Each component with its data, in the order of the tree. It is shared by the steps of Build,
    /// so one builder makes one template at a time.
    /// </summary>
    private readonly List<(Component Component, TemplateComponent Data)> _built = [];

    public SceneObject Build(TemplateNode template)
    {
        _built.Clear();
        var root = SceneObject.CreateRoot(template.Name, active: false);
        Fill(root, template);
        // The whole tree must stand by now, since a field may name an object that comes later.
        // Values go in before binding so that Reset can work from them.
        SetFields();
        BindParts(root);
        // Binding may have put null or a found part over a given value. Blocks and lists from the
        // template are made anew here, so what Reset changed inside the first ones is lost.
        SetFields();
        return root;
    }

    /// <summary>A record of the game from a data asset. Its type says which fields there are; others are logged.</summary>
    public object BuildRecord(Type type, TemplateField[] fields) => ToBlock(TemplateValue.Of(fields), type, null);

    private void Fill(SceneObject target, TemplateNode node)
    {
        target.LocalPosition = node.Position;
        target.LocalScale = node.Scale;
        target.LocalEuler = node.Turn;
        target.Alpha = node.Alpha;
        if (node.Layer != "")
            target.Layer = Layers.Find(node.Layer);
        foreach (var data in node.Components)
        {
            if (ComponentTypes.Find(data.Type) is not { } type)
            {
                Log.Missing("component", data.Type);
                continue;
            }
            var component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
            component.Enabled = data.IsEnabled;
            target.Attach(component);
            _built.Add((component, data));
        }
        foreach (var child in node.Children)
            Fill(new SceneObject(child.Name, target), child);
        target.SetActive(node.IsActive);
    }

    private static void BindParts(SceneObject at)
    {
        // A bindable component has to call PartBinding.Bind in its own Reset. An object's
        // components go before those of its children.
        foreach (var component in at.Components)
            if (component is IBindable bindable)
                bindable.Reset();
            else
                PartBinding.Bind(component);
        foreach (var child in at.Children)
            BindParts(child);
    }

    private void SetFields()
    {
        foreach (var (component, data) in _built)
            foreach (var field in data.Fields)
                SetField(component, component, field);
    }

    /// <summary>
    /// For fields inside blocks the component stays the outer one: names are looked up from it and
    /// the log points to it. It is null for a record.
    /// </summary>
    private void SetField(object target, Component? component, in TemplateField data)
    {
        var field = AuthoredFields.Find(target.GetType(), data.Name);
        if (field is null)
        {
            Log.Missing("field", $"{target.GetType().Name}.{data.Name}{Place(component)}");
            return;
        }
        // A name that was not found gives null too, but then the field keeps what it has:
        // icon=none empties a bound field, while a misspelt name is logged and leaves it.
        var value = Convert(data.Value, field.FieldType, component);
        // "none" takes away what the component found by itself.
        if (value is not null || data.Value.Text == "none")
            field.SetValue(target, value);
    }

    private object? Convert(in TemplateValue value, Type type, Component? component)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return value.ToString();
        if (type == typeof(bool))
            return value.Number != 0;
        if (type == typeof(float))
            return (float)value.Number;
        if (type == typeof(double))
            return value.Number;
        if (type == typeof(Vector2))
            return new Vector2(At(value, 0), At(value, 1));
        if (type == typeof(Vector3))
            return new Vector3(At(value, 0), At(value, 1), At(value, 2));
        if (type.IsEnum)
            return ToEnum(value, type, component);
        // The fraction is dropped, so 3.7 gives 3, and a number outside the type's range throws,
        // such as 300 for a byte.
        if (type.IsPrimitive)
            return System.Convert.ChangeType((long)value.Number, type);
        if (type == typeof(SceneObject))
            return FindObject(value.Text, component);
        if (type.IsInterface || type.IsSubclassOf(typeof(Component)) || type == typeof(Component))
            return FindComponent(value.Text, type, component);
        if (type.IsArray)
            return ToArray(value, type.GetElementType()!, component);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return Activator.CreateInstance(type, ToArray(value, type.GetGenericArguments()[0], component));
        if (value.Kind == TemplateValue.Kinds.Block)
            return ToBlock(value, type, component);
        return TextValues.Parse(type, value.Text) ?? assets.Load(type, value.Text) ?? Missing(type.Name, value.Text, component);
    }

    /// <summary>
    /// A single number fills the first place alone, and places without an item are 0: 5 gives (5,
    /// 0, 0) and 1,2 gives (1, 2, 0).
    /// </summary>
    private static float At(in TemplateValue value, int index) =>
        index < value.Items.Length ? (float)value.Items[index].Number : index == 0 ? (float)value.Number : 0;

    private static object? ToEnum(in TemplateValue value, Type type, Component? component)
    {
        if (value.Kind == TemplateValue.Kinds.Number)
            return Enum.ToObject(type, (long)value.Number);
        return Enum.TryParse(type, value.Text, ignoreCase: true, out var member)
            ? member
            : Missing(type.Name, value.Text, component);
    }

    private object ToArray(in TemplateValue value, Type element, Component? component)
    {
        // A single value is a list of one: fields=A and fields=A,B read alike.
        var items = value.Kind == TemplateValue.Kinds.List
            ? value.Items
            : value.Kind == TemplateValue.Kinds.Nothing ? [] : [value];
        var array = Array.CreateInstance(element, items.Length);
        // An item that comes to null keeps its place, as null or the element type's default, so
        // the others keep their indexes.
        for (var i = 0; i < items.Length; i++)
            array.SetValue(Convert(items[i], element, component), i);
        return array;
    }

    private object ToBlock(in TemplateValue value, Type type, Component? component)
    {
        var fields = value.Fields.AsSpan();
        // Only as the first field does is= choose the type; elsewhere it is looked up like any
        // field. A field of an abstract type needs it to receive a block.
        if (fields is [{ Name: "is" } kind, .. var rest])
        {
            fields = rest;
            type = ComponentTypes.Find(kind.Value.Text) is { } named && named.IsAssignableTo(type)
                ? named
                : throw new InvalidDataException($"\"{kind.Value.Text}\" is no {type.Name}{Place(component)}.");
        }
        var block = Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var field in fields)
            SetField(block, component, field);
        return block;
    }

    /// <summary>
    /// An object by name or path: the first one below the component's object, else below the nearest object above it. A path may
    /// leave out objects between its steps.
    /// </summary>
    private SceneObject? FindObject(string name, Component? component)
    {
        if (name is "" or "none")
            return null;
        if (component is null)
            return (SceneObject?)Missing("object", name, component);
        if (name == ".")
            return component.Object;
        // Each level is tried twice before going up: the whole name by Find, then step by step by
        // FindDeep. For Box/Label that is a Box, then a Label from there; a failed step passes
        // null on, and the parent is next.
        for (var at = component.Object; at is not null; at = at.Parent)
            if ((at.Find(name) ?? name.Split('/').Aggregate((SceneObject?)at, (from, step) => from?.FindDeep(step))) is { } found)
                return found;
        return (SceneObject?)Missing("object", name, component);
    }

    private object? FindComponent(string name, Type type, Component? component)
    {
        // FindObject has logged the failure already. Below, only the found object's own components
        // count, not those of its children.
        if (FindObject(name, component) is not { } holder)
            return null;
        foreach (var candidate in holder.Components)
            if (type.IsInstanceOfType(candidate))
                return candidate;
        return Missing(type.Name, name, component);
    }

    /// <summary>
    /// The answer is always null, so that callers can end an expression with it. An empty name is
    /// not logged.
    /// </summary>
    private static object? Missing(string kind, string name, Component? component)
    {
        if (name != "")
            Log.Missing(kind, $"{name}{(component is null ? "" : $", for {component.GetType().Name}")}{Place(component)}");
        return null;
    }

    private static string Place(Component? component) => component is null ? "" : $" on {component.Object.Path}";
}
