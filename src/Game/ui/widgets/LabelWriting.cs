using TovarLib;

namespace K7.Game;

/// <summary>How code writes a label that may carry a text of its template's.</summary>
public static class LabelWriting
{
    /// <summary>Writes a text that stays: the one that the template named doesn't come over it later.</summary>
    public static void Write(this Label label, string? text)
    {
        if (label.GetComponent<FixedStringTagForUILabel>() is { } tag)
            tag.Enabled = false;
        label.Text = text ?? "";
    }

    /// <summary>Fills the values into the text that the template named.</summary>
    public static void Fill(this Label label, params ReadOnlySpan<object?> values) =>
        label.Text = Sys.GetFixedString(label, values) ?? "";
}
