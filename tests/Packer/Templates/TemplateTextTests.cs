/*
 * Compiles short template texts against one small style and kit, and checks either the tree that
 * comes out or the fault that is thrown. Becomes passes its text to Compile, has Tree write the
 * nodes as one line, and compares that line with the expected one. ToldWithItsLine goes through
 * the same Compile but expects a ContentException, and compares its message and its line. Both
 * theories share Style and Kit, so a new default, colour or even an added line there can shift the
 * expected values below.
 */
using System.Globalization;
using System.Numerics;
using K7.Engine.Templates;
using K7.Packer.Templates;
using K7.Packer.Text;

namespace K7.Packer.Tests.Templates;

/// <summary>What a person writes in a template, and the tree of objects that comes of it.</summary>
public class TemplateTextTests
{
    /// <summary>
    /// Values that kits and templates reach with a $. One may build on another: inset is $gap*2 =
    /// 16, which is why a button of 200,50 holds a text of 184,34.
    /// </summary>
    private const string Style = """
        wine   #8f2f45
        title  24
        gap    8
        inset  ($gap*2)
        ink-Po $wine
        """;

    private const string Kit = """
        piece text text="" size=100,20 type=18
          Label Text text=$text size=$size type=$type

        piece title text
          text text=$text type=$title color=$wine

        piece button text="OK" kind=Po size=200,50
          object Button
            + CommonButton type=$kind
            Sprite Base sprite=Btn_$kind size=$size
            text text=$text size=($size-$inset) color=${ink-$kind}

        piece panel size=300,200 icon=""
          Sprite Panel size=$size
            if $icon
              Sprite Icon sprite=$icon
            else
              object Blank
            object Content at=0,($size.y/2)
              slot
                text text="nothing"

        piece digits count=3
          object Digits
            for i=1..$count
              Sprite Num_$i at=(-20*$i),0

        piece framed
          panel icon=Star
            slot

        piece endless
          endless
        """;

    /// <summary>
    /// An object without a name at the top is called Test, after the file that Compile names;
    /// inside a tree it keeps the name from its piece. The row case, worked out: the widths 100, 40
    /// and 20 with two gaps of 10 make 180, so the row begins at -90 and A has its middle at -40. B
    /// turns on its left edge and so stands at 20. C fills 70 to 90 with its middle at 80, but its
    /// content reaches from -7 to 13, around 3, so it stands at 80-3 = 77.
    /// </summary>
    [Theory]
    // Objects, their places and switches
    [InlineData("object", "Test")]
    [InlineData("object Root at=1,2 scale=2 alpha=0.5 layer=Main off", "Root @1,2 x2 alpha 0.5 on Main off")]
    [InlineData("object Root\n  object A\n    object B\n  object C turn=90", "Root { A { B } C turned 90 }")]
    [InlineData("object Root # a remark\n# another\n  at=1,2\n  object A", "Root @1,2 { A }")]
    // Components
    [InlineData("Sprite Base sprite=Panel size=10,20", "Base [Sprite sprite=Panel size=10,20]")]
    [InlineData("Sprite Base\n  + AppTap off\n  + AppBox sides=1,2 parts={a=1 b=\"x y\"},{a=2}",
        "Base [Sprite] [AppTap (off)] [AppBox sides=1,2 parts=a=1 b=x y,a=2]")]
    [InlineData("Sprite Base sprite=A\n  + Sprite sprite=B", "Base [Sprite sprite=B]")]
    // Values
    [InlineData("Label A \"Say \\\"hi\\\",\\nplease\"", "A [Label text=Say \"hi\",\nplease]")]
    [InlineData("Label A text=01 type=$title color=$wine/0.5", "A [Label text=01 type=24 color=#8f2f4580]")]
    [InlineData("Label A size=((10,20)*2-$gap) text=\"$gap px\"", "A [Label size=12,32 text=8 px]")]
    // Pieces: defaults, parameters, what goes on to the first object
    [InlineData("text", "Test [Label text= size=100,20 type=18]")]
    [InlineData("title Head \"Hello\" align=Left at=1,1 off",
        "Head [Label text=Hello size=100,20 type=24 color=#8f2f45 align=Left] @1,1 off")]
    [InlineData("object R\n  button Go \"Go!\" size=100,40\n    + CommonButton type=Ne\n    + LongTap",
        "R { Go [CommonButton type=Ne] [LongTap] { Base [Sprite sprite=Btn_Po size=100,40] Text [Label text=Go! size=84,24 " +
        "type=18 color=#8f2f45] } }")]
    // Slots
    [InlineData("panel P", "P [Sprite size=300,200] { Blank Content @0,100 { Text [Label text=nothing size=100,20 type=18] } }")]
    [InlineData("panel P size=10,10\n  object Own\n    object Deep",
        "P [Sprite size=10,10] { Blank Content @0,5 { Own { Deep } } }")]
    [InlineData("framed P\n  object Own", "P [Sprite size=300,200] { Icon [Sprite sprite=Star] Content @0,100 { Own } }")]
    [InlineData("button B\n  object Own", "B [CommonButton type=Po] { Base [Sprite sprite=Btn_Po size=200,50] Text [Label " +
        "text=OK size=184,34 type=18 color=#8f2f45] Own }")]
    // Repetitions and choices
    [InlineData("digits D count=2", "D { Num_1 [Sprite] @-20,0 Num_2 [Sprite] @-40,0 }")]
    [InlineData("object R\n  for kind=Po,Ne\n    if $kind=Ne\n      object $kind", "R { Ne }")]
    // Rows and columns
    [InlineData("row R gap=10\n  Sprite A size=100,50\n  Sprite B size=40,20 pivot=0,0.5\n  column C gap=2\n    Sprite D " +
        "size=20,10 at=3,0\n    Sprite E size=10,30",
        "R { A [Sprite size=100,50] @-40,0 B [Sprite size=40,20 pivot=0,0.5] @20,0 C @77,0 { D [Sprite size=20,10] @3,16 E " +
        "[Sprite size=10,30] @0,-6 } }")]
    public void Becomes(string text, string tree) => Assert.Equal(tree, Tree(Compile(text)));

    [Theory]
    [InlineData("object A\nobject B", 2, "A template is one object, with all else indented below it.")]
    [InlineData("", 1, "A template is one object, with all else indented below it.")]
    [InlineData("object A\n    object B\n  object C", 3,
        "The line stands between two levels. Lines of one level begin in one column.")]
    [InlineData("object A\n\tobject B", 2, "A tab. Lines are indented with blanks.")]
    [InlineData("object A\n  object B\n  at=1,2", 3,
        "The line must begin with what it is. Keys alone go on with the line above, right below it.")]
    [InlineData("object A\n  buton B", 2, "There is no piece \"buton\". Did you mean \"button\"?")]
    [InlineData("object A B", 1, "\"B\" would be a second name.")]
    [InlineData("object A size=1,2", 1, "An object by itself has no \"size\".")]
    [InlineData("object A at=1", 1, "at= takes x,y or x,y,z, not \"1\".")]
    [InlineData("Label A \"open", 1, "The quotes are not closed.")]
    [InlineData("Label A size=(1+2", 1, "A \")\" is missing.")]
    [InlineData("Label A type=(2 apples)", 1, "\"(2 apples)\" cannot be worked out at \"apples)\".")]
    [InlineData("Label A color=$win", 1, "Nothing here is called \"$win\". Did you mean \"$wine\"?")]
    [InlineData("object A\n  Label B colour=red", 2, "Label has no \"colour\". Did you mean \"color\"?")]
    [InlineData("object A\n  title B \"x\" aling=Left", 2, "Label has no \"aling\". Did you mean \"align\"?")]
    [InlineData("Label A size=(1,2)*3", 1, "\"(1,2)*3\" is no value from \"*3\" on.")]
    [InlineData("Label A align=Middle", 1, "Label.align takes one of Left, Center, Right, Justified, Automatic, not \"Middle\".")]
    [InlineData("title", 1, "The piece \"title\" needs text=.")]
    [InlineData("object A\n  endless", 33, "The piece \"endless\" is made of itself. It is used in content/Test.prefab(2).")]
    [InlineData("object A\n  slot", 2, "A slot belongs into a piece of a kit.")]
    public void ToldWithItsLine(string text, int line, string fault)
    {
        // Throws accepts exactly this type, so any other exception out of the compiler fails the
        // case too.
        var error = Assert.Throws<ContentException>(() => Compile(text));

        // The message is compared before the line, so a wrong fault is shown as such and not as a
        // wrong number.
        Assert.Equal(fault, error.Fault);
        Assert.Equal(line, error.Line);
    }

    private static TemplateNode Compile(string text)
    {
        // Each case gets fresh kits, so nothing that one compilation leaves behind can reach the
        // next.
        var kits = new Kits();
        kits.AddStyle("style", Style);
        kits.AddKit("test.kit", Kit);
        return new TemplateCompiler(kits).Compile("content/Test.prefab", text);
    }

    /// <summary>A tree in one line: names, [components], places and { children }.</summary>
    private static string Tree(TemplateNode node)
    {
        // The order of the steps below is the order within the expected strings: components,
        // place, scale, turn, alpha, layer, off, children. What has its default value is left out,
        // which keeps the cases short.
        var parts = new List<string> { node.Name };
        // A component's fields follow its type in their own order, so a case also fixes the order
        // in which the compiler sets them.
        foreach (var component in node.Components)
            parts.Add(
                "[" + string.Join(' ', component.Fields.Select(field => field.ToString())
                    .Prepend(component.Type + (component.IsEnabled ? "" : " (off)"))) + "]");
        // The invariant culture keeps the decimal point on machines that write a comma. Only x and
        // y are written, so a case cannot tell a wrong z.
        if (node.Position != default)
            parts.Add(string.Create(CultureInfo.InvariantCulture, $"@{node.Position.X},{node.Position.Y}"));
        // One number stands for the whole scale: x alone is written, as with scale=2, which
        // becomes "x2".
        if (node.Scale != Vector3.One)
            parts.Add($"x{node.Scale.X}");
        if (node.Turn != default)
            parts.Add($"turned {node.Turn.Z}");
        if (node.Alpha != 1)
            parts.Add(string.Create(CultureInfo.InvariantCulture, $"alpha {node.Alpha}"));
        if (node.Layer != "")
            parts.Add($"on {node.Layer}");
        if (!node.IsActive)
            parts.Add("off");
        // Tree calls itself for each child, so the braces nest as deep as the objects do.
        if (node.Children.Count > 0)
            parts.Add($"{{ {string.Join(' ', node.Children.Select(Tree))} }}");
        return string.Join(' ', parts);
    }
}
