using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Tests.Input;
using K7.Engine.Ui;

namespace K7.Engine.Tests.Ui;

public sealed class TextInputTests : StageTest
{
    private readonly TextInput _input;
    private readonly Label _label;
    private readonly List<string> _told = [];

    public TextInputTests()
    {
        var field = Add("field");
        _label = field.AddComponent<Label>();
        field.AddComponent<BoxCollider>();
        _input = field.AddComponent<TextInput>();
        _input.Changed = text => _told.Add(text);
        _input.Submitted = text => _told.Add($"{text}!");
    }

    /// <summary>Letters are typed, names in brackets are keys, and "+" holds the first one down.</summary>
    [Theory]
    [InlineData("abc", "abc")]
    [InlineData("abc<Left><Backspace>x", "axc")]
    [InlineData("abc<Home><Delete>x<End>y", "xbcy")]
    [InlineData("abcd<Shift+Left><Shift+Left>x", "abx")]
    [InlineData("abcd<Shift+Home><Left>x", "xabcd")]
    [InlineData("ab<Control+A><Control+C><End><Control+V><Control+V>", "ababab")]
    [InlineData("abcd<Left><Shift+Left><Control+X><Home><Control+V>", "cabd")]
    [InlineData("a😀b<Left><Left>x<Right><Backspace>", "axb")]
    [InlineData("ą<Control+Alt+A>ć", "ąć")]
    [InlineData("<Backspace><Delete><Left>", "")]
    [InlineData("123456789😀", "123456789")]
    [InlineData("e\u0302\u0301ta\u0308", "ếtä")]
    [InlineData("[ff0000]\n", "[ff0000]")]
    public void Keys_edit_the_text(string keys, string expected)
    {
        _input.CharacterLimit = 10;
        _input.Select();
        Feed(keys);
        Assert.Equal((expected, expected, false), (_input.Value, _label.Text, expected != "" && _label.Markup));
    }

    [Fact]
    public void The_change_is_told_once_for_each_text_even_when_the_listener_corrects_it()
    {
        _input.Changed = text =>
        {
            _told.Add(text);
            _input.Value = text.Replace('x', '■');
        };
        _input.Select();
        Feed("axb");
        Assert.Equal(["a", "ax", "a■", "a■b"], _told);
        _input.Value = "a■b";
        Assert.Equal(4, _told.Count);
    }

    [Fact]
    public void Only_allowed_characters_are_taken()
    {
        _input.Validate = static (text, at, c) => char.IsAsciiDigit(c) || c == '-' && at == 0 && !text.Contains('-') ? c : '\0';
        _input.Select();
        Platform.Clipboard = "a-1-2b3";
        Feed("<Control+V>-x4");
        Assert.Equal("-1234", _input.Value);
    }

    [Fact]
    public void Tap_enter_and_escape_begin_and_end_it()
    {
        Feed("lost");
        Tap(0);
        Assert.True(_input.IsSelected);
        Feed("hi<Enter>lost");
        Assert.Equal(["h", "hi", "hi!"], _told);

        Tap(0);
        Platform.Input.PressKey(Key.Escape);
        Settle();
        Assert.Equal((false, false), (_input.IsSelected, Router.BackPressed));
        Platform.Input.ReleaseKey(Key.Escape);
        Platform.Input.PressKey(Key.Escape);
        Settle();
        Assert.True(Router.BackPressed);

        Tap(0);
        Tap(300);
        Assert.False(_input.IsSelected);
        _input.Select();
        _input.Object.SetActive(false);
        Assert.False(_input.IsSelected);
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied()
    {
        _input.IsMasked = true;
        _input.Select();
        Feed("open<Control+A><Control+C>");
        Assert.Equal(("open", "••••", ""), (_input.Value, _label.Text, Platform.Clipboard));
    }

    [Fact]
    public void What_is_being_composed_is_shown_and_counts_only_when_it_is_done()
    {
        _input.Select();
        Feed("caf!<Left>");
        Platform.Input.Compose("´");
        Feed("<Enter>");
        Assert.Equal(("caf!", "caf´!", true), (_input.Value, _label.Text, _input.IsSelected));

        Platform.Input.Compose("");
        Feed("é");
        Assert.Equal(("café!", "café!"), (_input.Value, _label.Text));

        // The key that ends it arrives together with its text.
        Platform.Input.Compose("か");
        Settle();
        Platform.Input.PressKey(Key.Enter);
        Platform.Input.Compose("");
        Feed("花");
        Assert.Equal(("café花!", true), (_input.Value, _input.IsSelected));

        Platform.Input.Compose("´");
        Settle();
        _input.Deselect();
        Assert.Equal("café花!", _label.Text);
    }

    private void Tap(float x)
    {
        Point(x);
        Platform.Input.PressPointer();
        Platform.Input.ReleasePointer();
        Settle();
    }

    private void Feed(string keys)
    {
        for (var i = 0; i < keys.Length; i++)
        {
            if (keys[i] != '<')
            {
                var length = char.IsHighSurrogate(keys[i]) ? 2 : 1;
                Platform.Input.Type(keys.AsSpan(i, length));
                i += length - 1;
            }
            else
            {
                var end = keys.IndexOf('>', i);
                var held = Array.ConvertAll(keys[(i + 1)..end].Split('+'), Enum.Parse<Key>);
                Array.ForEach(held, Platform.Input.PressKey);
                Settle();
                Array.ForEach(held, Platform.Input.ReleaseKey);
                i = end;
            }
            Settle();
        }
    }
}
