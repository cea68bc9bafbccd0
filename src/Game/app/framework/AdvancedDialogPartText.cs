using System.Diagnostics.CodeAnalysis;
using K7.Engine.Text;

namespace TovarLib;

/// <summary>Makes the texts of dialogs in the kinds that its template lists.</summary>
public sealed class AdvancedDialogPartText : Component
{
    [Authored] private SceneObject LabelObj = null!;
    [Authored] private UILabelParams[] LabelParams = [];

    [Authored]
    public sealed class UILabelParams
    {
        public Vector2 Position;
        public int MaxLines;
        public Vector2 WidgetSize;
        public float FontSize;
        public TextEffect LabelEffect;
        public Vector2 Pivot = new(0.5f);
    }

    /// <summary>Makes a label of that kind; false when there is no such kind.</summary>
    public bool MakeTextPart(int kindIndex, string text, [NotNullWhen(true)] out SceneObject? obj)
    {
        obj = null;
        if ((uint)kindIndex >= LabelParams.Length)
            return false;
        var kind = LabelParams[kindIndex];
        var part = obj = LabelObj.Copy(Object, active: true);
        if (part.GetComponent<Label>() is { } label)
        {
            (label.Pivot, label.Size, label.MaxLines) = (kind.Pivot, kind.WidgetSize, kind.MaxLines);
            (label.TypeSize, label.Effect, label.Text) = (kind.FontSize, kind.LabelEffect, text);
        }
        // Its place counts from where the dialog puts it, which happens after this call.
        World.Current.AfterFrame(() => part.LocalPosition = new Vector3(kind.Position, 0));
        return true;
    }
}
