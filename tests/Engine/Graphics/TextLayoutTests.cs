using System.Numerics;
using K7.Engine.Platform;
using K7.Engine.Text;
using K7.Packer.Fonts;

namespace K7.Engine.Tests.Graphics;

public sealed class TextLayoutTests : IDisposable
{
    private readonly GamePlatform _platform = GamePlatform.Headless();
    private readonly Font _font;

    public TextLayoutTests() => _font = Font.Load(_platform, InterFont.Load());

    public void Dispose()
    {
        _font.Dispose();
        _platform.Dispose();
    }

    /// <summary>A bar stands where a line ends. Where lines begin, the caret tells that a tap left of them puts down.</summary>
    [Theory]
    [InlineData("Shall we rehearse?", 90, "Shall we |rehearse?")]
    [InlineData("Back at level\u00A01", 120, "Back at |level\u00A01")]
    [InlineData("one\n\ntwo", 200, "one\n|\n|two")]
    [InlineData("Unbelievable!", 50, "Unbe|lieva|ble!")]
    [InlineData("「はい」と、言った。", 60, "「は|い」|と、|言っ|た。")]
    [InlineData("花は“はい”と'言'う", 60, "花は|“はい”|と'言'|う")]
    [InlineData("하늘 바다", 60, "하늘 |바다")]
    [InlineData("", 60, "")]
    public void Lines_break_where_a_reader_expects_it(string text, float width, string expected)
    {
        var layout = _font.Layout(text, new TextFormat { Size = 18, Width = width, Overflow = TextOverflow.ResizeHeight });

        var lines = new List<string>();
        var lineHeight = layout.Size.Y / layout.Lines;
        int[] starts =
        [
            .. Enumerable.Range(0, layout.Lines)
                .Select(i => layout.IndexAt(new Vector2(-1000, layout.Size.Y / 2 - (i + 0.5f) * lineHeight))),
            text.Length,
        ];
        for (var i = 0; i < layout.Lines; i++)
            lines.Add(text[starts[i]..starts[i + 1]]);

        Assert.Equal(expected, string.Join('|', lines));
        Assert.Equal(width, layout.Size.X);
    }

    [Fact]
    public void Overflow_decides_what_becomes_of_too_much_text()
    {
        const string text = "A label that is much longer than its box";
        var free = Set(TextOverflow.ResizeFreely);
        var shrunk = Set(TextOverflow.ShrinkContent);
        var clamped = Set(TextOverflow.ClampContent);
        var small = _font.Layout("Fits", new TextFormat { Size = 20, Width = 150, Height = 20 });

        Assert.Equal((1, 20), (free.Lines, free.TypeSize));
        Assert.True(free.Size.X > 300);
        Assert.True(shrunk.TypeSize < 20 && shrunk.LineWidth <= 150 && shrunk.Size.Y < 30);
        Assert.Equal((1, 20), (clamped.Lines, clamped.TypeSize));
        Assert.InRange(clamped.LineWidth, 100, 150);
        Assert.Equal(20, small.TypeSize);

        TextLayout Set(TextOverflow overflow) =>
            _font.Layout(text, new TextFormat { Size = 20, Width = 150, Height = 24, Overflow = overflow });
    }

    [Theory]
    [InlineData(false, 3, 20)]
    [InlineData(true, 1, 8.5)]
    public void Only_an_endless_word_that_a_player_typed_is_torn(bool markup, int lines, float size)
    {
        var format = new TextFormat { Size = 20, Width = 200, Height = 100, Markup = markup };

        var layout = _font.Layout(new string('a', 40), format);
        Assert.Equal((lines, size), (layout.Lines, layout.TypeSize));
        Assert.Equal(1, _font.Layout("Extraordinarily", format with { Width = 130 }).Lines);
    }

    [Fact]
    public void A_centred_text_leaves_no_word_alone_on_its_last_line()
    {
        const string text = "You can't hold any more gems. How about a tryout?";
        var format = new TextFormat { Size = 20, Width = 460, Height = 100 };
        var ragged = _font.Layout(text, format with { Align = TextAlign.Left });
        var centred = _font.Layout(text, format with { Align = TextAlign.Center });

        Assert.Equal((2, 2, 20), (ragged.Lines, centred.Lines, centred.TypeSize));
        Assert.True(ragged.LineWidth > 380 && centred.LineWidth < 300);
    }

    [Fact]
    public void Justified_lines_fill_the_width_but_for_a_paragraph_s_last()
    {
        const string text = "One line goes to the very edge.\nSo it does.";
        var layout = _font.Layout(text, new TextFormat { Size = 20, Width = 200, Align = TextAlign.Justified });
        var edge = layout.CaretAt(text.IndexOf("the") + "the".Length);

        Assert.Equal(3, layout.Lines);
        Assert.Equal(100, edge.X, 2);
        Assert.True(layout.CaretAt(text.IndexOf('\n')).X < 50 && layout.CaretAt(text.Length).X < 50);
    }

    [Fact]
    public void Colour_codes_take_no_room_and_other_brackets_are_text()
    {
        var plain = _font.Layout("red [title] own", new TextFormat());
        var marked = _font.Layout("[FF0000]red[-] [title] [00ff0080]own", new TextFormat());
        var typed = _font.Layout("[FF0000]red", new TextFormat { Markup = false });

        Assert.Equal(plain.Size, marked.Size);
        Assert.Equal(15, marked.Characters);
        Assert.Equal(11, typed.Characters);
        // Behind "red" in the marked text comes its index 11, with or without the code that follows.
        Assert.Equal(plain.CaretAt(3), marked.CaretAt(11));
    }

    [Fact]
    public void A_tap_finds_the_caret_and_the_caret_the_tap()
    {
        var text = "First line,\nsecond: [3]";
        var layout = _font.Layout(text, new TextFormat { Markup = false, Align = TextAlign.Center });

        for (var i = 0; i <= text.Length; i++)
            Assert.Equal(i, layout.IndexAt(layout.CaretAt(i)));
        Assert.True(layout.CaretAt(3).Y > layout.CaretAt(15).Y);
    }
}
