/*
 * Reads the text from left to right by recursive descent: Read starts List, List reads each Item,
 * and the first character of an item chooses a quote, a sum, a block or a word. The methods share
 * the position, and each leaves it right behind what it has read, so that Read can refuse whatever
 * remains. Names are looked up in the Scope as finished values. Within brackets, Bracket, Terms,
 * Factors and Factor work on arrays, in which a single number is an array of one.
 */
using System.Globalization;
using System.Text;
using K7.Engine.Templates;

namespace K7.Packer.Text;

/// <summary>
/// Reads a value as it stands in a content file: 12, on, word, "a text", 3,4 as a list, (a sum) and {a=1 b=2} as a block.
/// $name stands for a value by its name, anywhere, also within a word or a text; $size.x is the first number of a list.
/// </summary>
public ref struct ValueReader
{
    private readonly ReadOnlySpan<char> _text;
    private readonly Scope _scope;
    private readonly SourceLine _line;
    /// <summary>
    /// Where reading goes on. It lives in a struct, so all reading must go through one instance; a
    /// copy would move on by itself.
    /// </summary>
    private int _at;
    /// <summary>
    /// Makes blanks and "}" end a word, which elsewhere belong to it.
    /// </summary>
    private bool _isInBlock;

    private ValueReader(ReadOnlySpan<char> text, Scope scope, SourceLine line)
    {
        _text = text;
        _scope = scope;
        _line = line;
    }

    public static TemplateValue Read(string text, Scope scope, SourceLine line)
    {
        var reader = new ValueReader(text, scope, line);
        var value = reader.List();
        // Catches what follows a finished value, as in (1+2)px, where "px" is left.
        if (reader._at < text.Length)
            throw line.Error($"\"{text}\" is no value from \"{text[reader._at..]}\" on.");
        return value;
    }

    private TemplateValue List()
    {
        var first = Item();
        // A single item stays what it is; only a comma makes a list.
        if (Next != ',')
            return first;
        var items = new List<TemplateValue> { first };
        while (Next == ',')
        {
            _at++;
            items.Add(Item());
        }
        return TemplateValue.Of([.. items]);
    }

    private TemplateValue Item() => Next switch
    {
        '"' => Quote(),
        '(' => Sum(),
        '{' => Block(),
        _ => Word(),
    };

    /// <summary>
    /// Gives '\0' behind the end, so that callers can look ahead without checking the length.
    /// </summary>
    private readonly char Next => _at < _text.Length ? _text[_at] : '\0';

    /// <summary>Whether a word ends here: at a comma, or within a block at a blank or at the block's end.</summary>
    private readonly bool AtEnd => Next is ',' or '\0' || _isInBlock && Next is (' ' or '}');

    // Words and texts ------------------------------------------------------------------------------------------------

    private TemplateValue Word()
    {
        var start = _at;
        var word = new StringBuilder();
        while (!AtEnd)
        {
            if (Next != '$')
            {
                word.Append(_text[_at++]);
                continue;
            }
            var isWhole = _at == start;
            var value = Named();
            // A name that is the whole word keeps its value's kind, be it a list or a switch.
            // Otherwise its text is joined to the rest and the result is read anew: 1$n with n=5
            // becomes the number 15.
            if (isWhole && AtEnd)
                return value;
            word.Append(value);
        }
        return Plain(word.ToString());
    }

    private TemplateValue Quote()
    {
        var text = new StringBuilder();
        // Ends only at a closing quote, so the text must have one; SourceLine demands it when it
        // cuts a line into words.
        for (_at++; Next != '"';)
        {
            if (Next == '$')
            {
                text.Append(Named());
                continue;
            }
            var isEscaped = Next == '\\';
            if (isEscaped)
                _at++;
            // A backslash followed by n is a line break; before any other character it yields that
            // character, so \$ and \" lose their meaning here.
            text.Append(isEscaped && Next == 'n' ? '\n' : Next);
            _at++;
        }
        _at++;
        // Remains a text even if it looks like a number or a switch: "12" in quotes is not 12.
        return TemplateValue.Of(text.ToString());
    }

    private static TemplateValue Plain(string word)
    {
        if (word is "on" or "off")
            return TemplateValue.Of(word == "on");
        // "01" is a name that somebody gave to a thing; as a number it would lose its first digit.
        var isNumber = double.TryParse(
            word, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number)
            && !(word.Length > 1 && word[0] == '0' && char.IsAsciiDigit(word[1]));
        return isNumber ? TemplateValue.Of(number) : TemplateValue.Of(Faded(word));
    }

    /// <summary>"#8f2f45/0.5" is a colour that lets half of what is behind it through.</summary>
    private static string Faded(string word)
    {
        // Needs six characters between "#" and "/", so the share begins at index 8. Without a
        // number there, the word stays as it is.
        if (word is not ['#', _, _, _, _, _, _, '/', ..]
            || !float.TryParse(word.AsSpan(8), NumberStyles.Float, CultureInfo.InvariantCulture, out var share))
            return word;
        // Adds the share as two hex digits: 0.5 * 255 is 127.5, rounded to 128, which gives
        // #8f2f4580. Shares outside 0 to 1 are clamped.
        return $"{word[..7]}{(int)MathF.Round(Math.Clamp(share, 0, 1) * 255):x2}";
    }

    // Names ----------------------------------------------------------------------------------------------------------

    /// <summary>
    /// $name, ${name} where letters follow, $(a sum), or $$ for the sign itself. A name in braces may be put together from
    /// others.
    /// </summary>
    private TemplateValue Named()
    {
        _at++;
        if (Next == '$')
        {
            _at++;
            return TemplateValue.Of("$");
        }
        if (Next == '(')
            return Sum();
        string name;
        if (Next == '{')
        {
            _at++;
            var put = new StringBuilder();
            // Names inside are resolved first: ${icon$kind} with kind=Po looks up "iconPo".
            while (Next is not ('}' or '\0'))
                put.Append(Next == '$' ? Named().ToString() : _text[_at++].ToString());
            _at++;
            name = put.ToString();
        }
        else
        {
            var start = _at;
            // A "-" belongs to the name only between it and a letter: $bar-width is one name, but
            // $size-16 is $size followed by -16.
            while (char.IsAsciiLetterOrDigit(Next) || Next == '_'
                || Next == '-' && _at > start && _at + 1 < _text.Length && char.IsAsciiLetter(_text[_at + 1]))
                _at++;
            name = _text[start.._at].ToString();
        }
        if (!_scope.TryGet(name, out var value))
            throw _line.Error(
                $"Nothing here is called \"${name}\".{Spelling.Hint("$" + name, _scope.Names.Select(known => "$" + known))}");
        return Part(value, name);
    }

    private TemplateValue Part(in TemplateValue value, string name)
    {
        // Only a lone x, y or z counts, so $file.xml keeps its ending as text.
        if (Next != '.' || _at + 1 >= _text.Length || _text[_at + 1] is not ('x' or 'y' or 'z')
            || _at + 2 < _text.Length && char.IsAsciiLetterOrDigit(_text[_at + 2]))
            return value;
        var index = _text[_at + 1] - 'x';
        if (index >= value.Items.Length)
            throw _line.Error($"${name} is {value}, which has no {_text[_at + 1]}.");
        _at += 2;
        return value.Items[index];
    }

    // Sums -----------------------------------------------------------------------------------------------------------

    /// <summary>A sum in brackets. With a list in it, it is worked out for each number: ($size-16), ($size*(1,0.5)).</summary>
    private TemplateValue Sum()
    {
        var numbers = Bracket();
        return numbers.Length == 1 ? TemplateValue.Of(numbers[0]) : TemplateValue.Of(Array.ConvertAll(numbers, TemplateValue.Of));
    }

    private double[] Bracket()
    {
        _at++;
        var numbers = new List<double>(Terms());
        // Lists among the parts are flattened: ($size,1) with size=3,4 gives 3,4,1.
        while (Sign(',', ','))
            numbers.AddRange(Terms());
        // Needs no skipping of blanks, since Sign has passed them even when it found no comma.
        if (Next != ')')
            throw _line.Error($"\"{_text}\" cannot be worked out at \"{_text[_at..]}\".");
        _at++;
        return [.. numbers];
    }

    private double[] Terms()
    {
        var sum = Factors();
        // Sign has just passed the operator, so it stands at _at - 1 and is looked at before
        // Factors moves on. The loop works from the left: 8-3-2 is 3.
        while (Sign('+', '-'))
            sum = _text[_at - 1] == '+' ? Each(sum, Factors(), (a, b) => a + b) : Each(sum, Factors(), (a, b) => a - b);
        return sum;
    }

    /// <summary>
    /// Lies below Terms, so that * and / bind more tightly than + and -.
    /// </summary>
    private double[] Factors()
    {
        var product = Factor();
        while (Sign('*', '/'))
            product = _text[_at - 1] == '*' ? Each(product, Factor(), (a, b) => a * b) : Each(product, Factor(), (a, b) => a / b);
        return product;
    }

    private double[] Factor()
    {
        SkipBlanks();
        switch (Next)
        {
            case '-':
                _at++;
                // Calls itself, so the minus binds more tightly than * and also works before a
                // bracket or a name: -$size negates each number.
                return Array.ConvertAll(Factor(), number => -number);
            case '(':
                return Bracket();
            case '$':
                return Numbers(Named());
        }
        var start = _at;
        while (char.IsAsciiDigit(Next) || Next == '.')
            _at++;
        // Also stops whatever cannot begin a factor, such as a letter or the end of the text,
        // because nothing was gathered then.
        if (!double.TryParse(_text[start.._at], NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number))
            throw _line.Error($"\"{_text}\" cannot be worked out: \"{_text[start..]}\" does not begin with a number.");
        return [number];
    }

    private double[] Numbers(in TemplateValue value)
    {
        switch (value.Kind)
        {
            case TemplateValue.Kinds.Number:
                return [value.Number];
            // Only lists made entirely of numbers can be reckoned with; texts and switches end in
            // the error below.
            case TemplateValue.Kinds.List when Array.TrueForAll(value.Items, item => item.Kind == TemplateValue.Kinds.Number):
                return Array.ConvertAll(value.Items, item => item.Number);
            default:
                throw _line.Error($"\"{_text}\" cannot be worked out: \"{value}\" is no number.");
        }
    }

    private double[] Each(double[] a, double[] b, Func<double, double, double> join)
    {
        // Lists of equal length are joined pair by pair, and a single number with each of the
        // others: 4,6 times (1,0.5) gives 4,3, and 4,6 minus 1 gives 3,5.
        if (a.Length != b.Length && a.Length != 1 && b.Length != 1)
            throw _line.Error($"\"{_text}\" joins lists of {a.Length} and {b.Length} numbers.");
        var result = new double[Math.Max(a.Length, b.Length)];
        for (var i = 0; i < result.Length; i++)
            result[i] = join(a[a.Length == 1 ? 0 : i], b[b.Length == 1 ? 0 : i]);
        return result;
    }

    private bool Sign(char one, char other)
    {
        SkipBlanks();
        if (Next != one && Next != other)
            return false;
        _at++;
        return true;
    }

    // Blocks ---------------------------------------------------------------------------------------------------------

    private TemplateValue Block()
    {
        var fields = new List<TemplateField>();
        // Kept for the end, since a block can stand within another: after the inner one, blanks
        // must still end the words of the outer.
        var wasInBlock = _isInBlock;
        _isInBlock = true;
        for (_at++, SkipBlanks(); Next != '}'; SkipBlanks())
        {
            var length = _text[_at..].IndexOf('=');
            // Also ends the loop when the "}" is missing, as no "=" is found behind the end of the
            // text.
            if (length <= 0)
                throw _line.Error($"A block is written {{key=value key=value}}, not \"{_text}\".");
            var key = _text.Slice(_at, length).ToString();
            _at += length + 1;
            // List stops at a blank or "}", so a field can hold a list itself: {at=1,2 size=3}.
            fields.Add(new TemplateField(key, List()));
        }
        _at++;
        _isInBlock = wasInBlock;
        return TemplateValue.Of([.. fields]);
    }

    private void SkipBlanks()
    {
        while (Next == ' ')
            _at++;
    }
}
