using System.Text;
using K7.Packer.Art;

namespace K7.Packer.Templates;

/// <summary>
/// Writes the small figure as a piece for templates: a picture for each part, hung on its parent by the joint. It comes from the
/// table by which the figure is drawn, so the two always fit.
/// </summary>
public static class SmallKit
{
    /// <summary>Where things hang that a figure holds or wears.</summary>
    private static readonly Dictionary<string, string> Anchors = new()
    {
        ["torso"] = "Ctrl_Body",
        ["arm-right-lower"] = "Link_HandR at=0,-31",
        ["arm-left-lower"] = "Link_HandL at=0,-31",
    };

    /// <summary>The piece "small-figure", as a kit would say it.</summary>
    public static string Write(string table)
    {
        var parts = SmallPart.Read(table);
        var bareArm = Array.Find(parts, part => part.Name == SmallArt.BareArm)!;
        var kit = new StringBuilder("piece small-figure\n");
        WriteBelow("-", "  ");
        return kit.ToString();

        void WriteBelow(string parent, string indent)
        {
            for (var i = 0; i < parts.Length; i++)
            {
                var part = parts[i];
                if (part.Parent != parent || part == bareArm)
                    continue;
                // Parts are listed from back to front, whatever they hang on.
                var off = part.Name == SmallArt.Letters ? " off" : "";
                kit.Append($"{indent}Picture {part.Name}{off} at={Half(part.JointX)},{Half(-part.JointY)} {Seen(part, i + 1)}\n");
                // In a costume this is its sleeve, and the member's own arm and hand lie below.
                if (part.Name is "arm-right-lower" or "arm-left-lower")
                    kit.Append($"{indent}  Picture {bareArm.Name} off {Seen(bareArm, i, part.Name == "arm-right-lower")}\n");
                if (part.Name == "head")
                    kit.Append($"{indent}  + Animator motions=motion/small-face\n");
                if (part.Name == "face")
                    kit.Append($"{indent}  + SdFace first={From(part)} " +
                        $"size={Share(part.Width, SmallArt.SheetWidth)},{Share(part.Height, SmallArt.SheetHeight)}\n");
                if (Anchors.TryGetValue(part.Name, out var anchor))
                    kit.Append($"{indent}  object {anchor}\n");
                WriteBelow(part.Name, indent + "  ");
            }
        }
    }

    private static string Seen(SmallPart part, int depth, bool isMirrored = false)
    {
        var (left, right) = (part.X, part.X + part.Width);
        if (isMirrored)
            (left, right) = (right, left);
        return $"depth={depth} size={Half(part.Width)},{Half(part.Height)} " +
            $"pivot={Share(part.PivotX, part.Width)},{Share(part.Height - part.PivotY, part.Height)} " +
            $"uvFrom={Share(left, SmallArt.SheetWidth)},{Share(SmallArt.SheetHeight - part.Y - part.Height, SmallArt.SheetHeight)} " +
            $"uvTo={Share(right, SmallArt.SheetWidth)},{Share(SmallArt.SheetHeight - part.Y, SmallArt.SheetHeight)}";
    }

    private static string From(SmallPart part) =>
        $"{Share(part.X, SmallArt.SheetWidth)},{Share(SmallArt.SheetHeight - part.Y - part.Height, SmallArt.SheetHeight)}";

    private static string Half(int pixels) => FormattableString.Invariant($"{pixels / (float)SheetBuilder.PixelsPerUnit}");

    private static string Share(int part, int whole) => FormattableString.Invariant($"{part / (float)whole:0.######}");
}
