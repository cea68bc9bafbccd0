using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Text;

namespace K7.Engine.Ui;

/// <summary>A text in its rectangle. It is set anew only when something about it changed and it is in view.</summary>
public sealed class Label : Widget
{
    private static readonly PerGame<Font?> UsualFont = new();

    [Authored] private string _text = "";
    [Authored] private Font? _font;
    [Authored] private int _weight = 500;
    [Authored] private float _type = 18;
    [Authored] private TextAlign _align = TextAlign.Center;
    [Authored] private TextOverflow _overflow;
    [Authored] private int _lines;
    [Authored] private float _letterSpacing;
    [Authored] private float _lineSpacing;
    [Authored] private bool _markup = true;
    [Authored] private TextEffect _effect;
    [Authored] private Color _effectColor = Color.Black;
    [Authored] private float _effectSize = 2;
    [Authored] private Color? _gradientTop;
    [Authored] private Color? _gradientBottom;
    private TextLayout? _layout;
    private Dictionary<string, TextLayout>? _turns;
    private int _visibleCharacters = int.MaxValue;

    /// <summary>The font of labels that name none.</summary>
    public static Font? DefaultFont { get => UsualFont.Value; set => UsualFont.Value = value; }

    public string Text
    {
        get => _text;
        set => Set(ref _text, value ?? "");
    }

    public Font? Font
    {
        get => (_font ?? DefaultFont) is { IsDisposed: false } font ? font : null;
        set => Set(ref _font, value);
    }

    public float TypeSize
    {
        get => _type;
        set => Set(ref _type, value);
    }

    public int Weight
    {
        get => _weight;
        set => Set(ref _weight, value);
    }

    public TextAlign Align
    {
        get => _align;
        set => Set(ref _align, value);
    }

    public TextOverflow Overflow
    {
        get => _overflow;
        set
        {
            Set(ref _overflow, value);
            ExtentChanged();
        }
    }

    public int MaxLines
    {
        get => _lines;
        set => Set(ref _lines, value);
    }

    /// <summary>Whether [RRGGBB] codes colour the text. Off for what players typed.</summary>
    public bool Markup
    {
        get => _markup;
        set => Set(ref _markup, value);
    }

    public TextEffect Effect
    {
        get => _effect;
        set => Set(ref _effect, value);
    }

    public Color EffectColor
    {
        get => _effectColor;
        set => Set(ref _effectColor, value);
    }

    public Color? GradientTop
    {
        get => _gradientTop;
        set => Set(ref _gradientTop, value);
    }

    public Color? GradientBottom
    {
        get => _gradientBottom;
        set => Set(ref _gradientBottom, value);
    }

    /// <summary>How many characters are shown, for text that appears letter by letter.</summary>
    public int VisibleCharacters
    {
        get => _visibleCharacters;
        set
        {
            _visibleCharacters = value;
            if (_layout is not null)
                _layout.VisibleCharacters = value;
        }
    }

    /// <summary>The text with every glyph in its place, or nothing without a font.</summary>
    public TextLayout? Layout
    {
        get
        {
            if (_layout is not null || Font is not { } font)
                return _layout;
            _layout = font.Layout(_text, Format);
            _layout.VisibleCharacters = _visibleCharacters;
            return _layout;
        }
    }

    /// <summary>What the text itself takes, which may be less or more than the label's rectangle.</summary>
    public Vector2 PrintedSize => Layout is { } layout ? new Vector2(layout.LineWidth, layout.Size.Y) : default;

    /// <summary>Where the middle of <see cref="Layout"/> lies, in the object's own space.</summary>
    public Vector2 TextMiddle
    {
        get
        {
            if (Layout is not { } layout)
                return Middle;
            // A text that is lower than its rectangle stands at the pivot's side: at the top under a top pivot.
            var box = IsFree ? layout.Size : Size;
            var middle = (new Vector2(0.5f) - Pivot) * box;
            middle.Y += (Pivot.Y - 0.5f) * (box.Y - layout.Size.Y);
            return middle;
        }
    }

    public override Box LocalExtent
    {
        get
        {
            // A free label is as large as its text; only then must the text be set to know it.
            if (!IsFree || Layout is not { } layout)
                return base.LocalExtent;
            var corner = -Pivot * layout.Size;
            return new Box(new Vector3(corner, 0), new Vector3(corner + layout.Size, 0));
        }
    }

    /// <summary>Shows one of a few texts that take turns. Each is set only once, until anything else changes.</summary>
    public void TakeTurn(string text)
    {
        var turns = _turns ?? [];
        if (_layout is not null)
            turns[_text] = _layout;
        Text = text;
        (_layout, _turns) = (turns.GetValueOrDefault(text), turns);
        VisibleCharacters = _visibleCharacters;
    }

    protected internal override void Draw(in DrawContext context)
    {
        if (_text == "" || Layout is not { } layout)
            return;
        var world = Object.WorldMatrix;
        world.Translation = Vector3.Transform(new Vector3(TextMiddle, 0), world);
        layout.Draw(context.Canvas, world, Color.WithAlpha(Color.A * Object.WorldAlpha), context.PixelScale);
    }

    protected override void Changed() => (_layout, _turns) = (null, null);

    /// <summary>Whether the rectangle follows the text.</summary>
    private bool IsFree => _overflow is TextOverflow.ResizeFreely or TextOverflow.ResizeHeight;

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        (_layout, _turns) = (null, null);
        if (IsFree)
            ExtentChanged();
    }

    private TextFormat Format => new()
    {
        Weight = _weight,
        Size = _type,
        Align = _align != TextAlign.Automatic ? _align
            : Pivot.X < 0.5f ? TextAlign.Left : Pivot.X > 0.5f ? TextAlign.Right : TextAlign.Center,
        Width = _overflow == TextOverflow.ResizeFreely ? 0 : Width,
        Height = IsFree ? 0 : Height,
        Overflow = _overflow,
        MaxLines = _lines,
        LetterSpacing = _letterSpacing,
        LineSpacing = _lineSpacing,
        Markup = _markup,
        Effect = _effect,
        EffectColor = _effectColor,
        EffectSize = _effectSize,
        GradientTop = _gradientTop,
        GradientBottom = _gradientBottom,
    };
}
