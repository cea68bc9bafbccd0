using System.Numerics;
using System.Text;
using HarfBuzzSharp;
using K7.Engine.Graphics;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Lets the player write into a label: the one on its object or the first below it. A tap on its collider selects it,
/// a tap elsewhere, Enter or Escape ends that, and Tab goes on to its next one. Only the selected one reads the keyboard. With
/// a <see cref="Done"/> a tap elsewhere ends it only while nothing is written, which would be lost.
/// </summary>
public sealed class TextInput : Drawable, IBindable
{
    private const double BlinkSeconds = 1;

    [Authored] private Label? _label;
    [Authored] private int _limit;
    [Authored] private bool _masked;
    [Authored] private TextInput? _next;
    [Authored] private Color _caretColor = new(0.2f, 0.2f, 0.2f);
    [Authored] private Color _selectionColor = new(0.3f, 0.5f, 0.9f, 0.35f);
    private Texture? _plain;
    private string _value = "";
    private string _valueBefore = "";
    private string _composition = "";
    private int _caret;
    private int _anchor;
    private double _movedAt;

    public TextInput() => IsResting = true;

    /// <summary>
    /// Asked for every character that is typed or pasted, with the text so far and the place in it. It returns the
    /// character to take, or '\0' for none.
    /// </summary>
    public Func<string, int, char, char>? Validate;

    /// <summary>Told the text whenever it has changed, by the player or by code.</summary>
    public Action<string>? Changed;

    /// <summary>Told the text when the player presses Enter; by then the input is not selected any more.</summary>
    public Action<string>? Submitted;

    /// <summary>Told when Escape has ended the writing, for whoever wants it to do more than that.</summary>
    public Action? Escaped;

    public Label? Label => _label.OrNone() ?? (_label = Object.GetComponentInChildren<Label>(includeInactive: true));

    /// <summary>How many characters the player may write, or 0 for any number. Code may set longer texts.</summary>
    public int CharacterLimit
    {
        get => _limit;
        set => _limit = value;
    }

    /// <summary>Whether it holds a password: it then shows a dot for each character, and lets none be copied.</summary>
    public bool IsMasked
    {
        get => _masked;
        set
        {
            _masked = value;
            Show();
        }
    }

    public string Value
    {
        get => _value;
        set => Write(value, _caret == _value.Length ? value.Length : _caret);
    }

    public bool IsSelected { get; private set; }

    /// <summary>A button that is as good as Enter.</summary>
    public SceneObject? Done { get; set; }

    public override Box LocalExtent => Box.Empty;

    public void Reset() => _label ??= Object.GetComponentInChildren<Label>(includeInactive: true);

    /// <summary>Takes the keyboard, with the caret at the end of the text.</summary>
    public void Select()
    {
        if (IsSelected)
            return;
        var router = InputRouter.Current;
        if (router.KeyFocus is TextInput other)
            other.Deselect();
        IsSelected = true;
        _valueBefore = _value;
        router.KeyFocus = this;
        router.Everywhere.Pressed += EndElsewhere;
        IsResting = false;
        MoveCaret(_value.Length);
        Show();
        Stage.Current.Platform.BeginTyping(PlaceInWindow(), _masked);
    }

    /// <summary>Marks the whole text, so that typing replaces it.</summary>
    public void SelectAll() => (_anchor, _caret) = (0, _value.Length);

    public void Deselect()
    {
        if (!IsSelected)
            return;
        IsSelected = false;
        IsResting = true;
        Compose("");
        Stage.CurrentOrNone?.Platform.EndTyping();
        if (InputRouter.CurrentOrNone is not { } router)
            return;
        router.Everywhere.Pressed -= EndElsewhere;
        if (router.KeyFocus == this)
            router.KeyFocus = null;
    }

    protected override void Wake()
    {
        var listener = Object.GetOrAddComponent<TouchListener>();
        listener.Pressed += OnPressed;
        listener.Dragged += OnDragged;
    }

    protected override void Hidden() => Deselect();

    protected override void Destroyed() => _plain?.Dispose();

    protected override void Tick()
    {
        var keys = InputRouter.Current.State;
        if (keys.TypedText.Length > 0)
            Insert(keys.TypedText);
        var wasComposing = _composition != "";
        Compose(keys.Composition);
        // Meanwhile the keys belong to the system's help, and so does the one that ends it.
        if (wasComposing || _composition != "")
            return;
        // On Windows, Control and Alt together write letters, as AltGr does.
        var isCommand = (keys.KeyDown(Key.Control) || keys.KeyDown(Key.Command)) && !keys.KeyDown(Key.Alt);
        if (isCommand)
            Command(keys);
        var extends = keys.KeyDown(Key.Shift);
        if (keys.KeyTyped(Key.Left))
            MoveCaret(_caret != _anchor && !extends ? Math.Min(_caret, _anchor) : Before(_caret), extends);
        if (keys.KeyTyped(Key.Right))
            MoveCaret(_caret != _anchor && !extends ? Math.Max(_caret, _anchor) : After(_caret), extends);
        if (keys.KeyTyped(Key.Up))
            MoveCaret(LineAway(1), extends);
        if (keys.KeyTyped(Key.Down))
            MoveCaret(LineAway(-1), extends);
        if (keys.KeyTyped(Key.Home))
            MoveCaret(0, extends);
        if (keys.KeyTyped(Key.End))
            MoveCaret(_value.Length, extends);
        if (keys.KeyTyped(Key.Backspace))
            Remove(_caret == _anchor ? Before(_caret) : _anchor);
        if (keys.KeyTyped(Key.Delete))
            Remove(_caret == _anchor ? After(_caret) : _anchor);
        if (keys.KeyPressed(Key.Enter))
            Submit();
        else if (keys.KeyPressed(Key.Escape))
            Escape();
        else if (keys.KeyPressed(Key.Tab) && _next.OrNone() is { } next)
        {
            next.Select();
            next.SelectAll();
        }
    }

    protected internal override void Draw(in DrawContext context)
    {
        if (!IsSelected || Label is not { Layout: { } layout } label)
            return;
        _plain ??= Texture.FromPixels(Stage.Current.Platform, 1, 1, [255, 255, 255, 255]);
        var height = layout.Lines > 0 ? layout.Size.Y / layout.Lines : label.TypeSize;
        var half = new Vector2(0, height / 2);
        var origin = label.TextMiddle;
        var alpha = Object.WorldAlpha;
        var caret = _caret + _composition.Length;
        var anchor = _composition == "" ? _anchor : _caret;
        if (caret != anchor)
        {
            var shade = new QuadWriter(
                context.Canvas, _plain, null, label.Object.WorldMatrix,
                _selectionColor.WithAlpha(_selectionColor.A * alpha).Premultiplied);
            for (var i = Math.Min(caret, anchor); i < Math.Max(caret, anchor); i++)
            {
                Vector2 from = layout.CaretAt(i), to = layout.CaretAt(i + 1);
                if (from.Y == to.Y)
                    shade.Add(origin + from - half, origin + to + half, default, Vector2.One);
            }
        }
        if ((World.Current.Time.UnscaledTime - _movedAt) % BlinkSeconds >= BlinkSeconds / 2)
            return;
        var place = origin + layout.CaretAt(caret);
        var width = new Vector2(1, 0);
        new QuadWriter(
            context.Canvas, _plain, null, label.Object.WorldMatrix, _caretColor.WithAlpha(_caretColor.A * alpha).Premultiplied)
            .Add(place - half - width, place + half + width, default, Vector2.One);
    }

    private void Command(InputState keys)
    {
        var platform = Stage.Current.Platform;
        var selected = _value[Math.Min(_caret, _anchor)..Math.Max(_caret, _anchor)];
        if (keys.KeyPressed(Key.A))
            SelectAll();
        if ((keys.KeyPressed(Key.C) || keys.KeyPressed(Key.X)) && selected != "" && !_masked)
            platform.Clipboard = selected;
        if (keys.KeyPressed(Key.X))
            Remove(_anchor);
        if (keys.KeyTyped(Key.V))
            Insert(platform.Clipboard);
    }

    /// <summary>Puts characters in place of the selected ones, as far as they are allowed and there is room.</summary>
    private void Insert(ReadOnlySpan<char> typed)
    {
        var (first, last) = (Math.Min(_caret, _anchor), Math.Max(_caret, _anchor));
        var text = new StringBuilder(_value).Remove(first, last - first);
        var at = first;
        foreach (var typedCharacter in typed)
        {
            var c = char.IsControl(typedCharacter) ? '\0' : typedCharacter;
            if (c != '\0' && Validate is not null)
                c = Validate(text.ToString(), at, c);
            // Some keyboards write an accent behind its letter, and what lists the letters has only the two as one.
            if (at > 0 && UnicodeFunctions.Default.TryCompose(text[at - 1], c, out var whole))
                text[at - 1] = (char)whole;
            else if (c != '\0' && (_limit <= 0 || text.Length < _limit))
                text.Insert(at++, c);
        }
        // Half a character may be left where the room ended.
        if (at > first && char.IsHighSurrogate(text[at - 1]))
            text.Remove(--at, 1);
        Write(text.ToString(), at);
    }

    private void Remove(int to)
    {
        var (first, last) = (Math.Min(_caret, to), Math.Max(_caret, to));
        Write(_value.Remove(first, last - first), first);
    }

    private void Write(string text, int caret)
    {
        var isNew = text != _value;
        _value = text;
        MoveCaret(caret);
        if (!isNew)
            return;
        Show();
        // Whoever is told may write another text back, and is then told that one.
        Changed?.Invoke(text);
    }

    private void Submit()
    {
        Deselect();
        Submitted?.Invoke(_value);
    }

    private void Escape()
    {
        Deselect();
        Escaped?.Invoke();
    }

    private void Show()
    {
        if (Label is not { } label)
            return;
        label.Markup = false;
        var text = _value.Insert(_caret, _composition);
        label.Text = _masked ? new string('•', text.Length) : text;
    }

    /// <summary>What is being composed stands at the caret, shaded, and isn't part of the value yet.</summary>
    private void Compose(string composition)
    {
        if (composition == _composition)
            return;
        _composition = composition;
        Show();
    }

    /// <summary>The line that the text stands on, at its middle.</summary>
    private Rect PlaceInWindow()
    {
        var stage = Stage.Current;
        if (Label is not { } label || stage.CameraOf(label.Object) is not { } camera)
            return default;
        var middle = camera.WorldToScreen(Vector3.Transform(new Vector3(label.TextMiddle, 0), label.Object.WorldMatrix));
        var (at, height) = (stage.Screen.ToWindow(middle.AsVector2()), label.TypeSize * 1.5f * stage.Screen.Scale);
        return new Rect(at.X, at.Y - height / 2, 1, height);
    }

    private void MoveCaret(int to, bool extends = false)
    {
        _caret = Math.Clamp(to, 0, _value.Length);
        if (!extends)
            _anchor = _caret;
        _anchor = Math.Min(_anchor, _value.Length);
        _movedAt = World.Current.Time.UnscaledTime;
    }

    private int Before(int index) =>
        Math.Max(0, index - (index > 1 && char.IsSurrogatePair(_value, index - 2) ? 2 : 1));

    private int After(int index) =>
        Math.Min(_value.Length, index + (index + 1 < _value.Length && char.IsSurrogatePair(_value, index) ? 2 : 1));

    private int LineAway(int lines)
    {
        if (Label?.Layout is not { Lines: > 0 } layout)
            return _caret;
        return layout.IndexAt(layout.CaretAt(_caret) + new Vector2(0, lines * layout.Size.Y / layout.Lines));
    }

    private void OnPressed(SceneObject touched, bool pressed)
    {
        if (!pressed || InputRouter.Current.IsAfterthought)
            return;
        Select();
        MoveCaret(IndexAtPointer());
    }

    private void OnDragged(SceneObject touched, Vector2 way) => MoveCaret(IndexAtPointer(), extends: true);

    private int IndexAtPointer()
    {
        var router = InputRouter.Current;
        if (Label is not { Layout: { } layout } label || router.EventCamera is not { } camera)
            return _value.Length;
        var point = label.Object.ToLocal(camera.ScreenToWorld(new Vector3(router.Position, 0)));
        return layout.IndexAt(point.AsVector2() - label.TextMiddle);
    }

    private void EndElsewhere(SceneObject touched, bool pressed)
    {
        if (!pressed || touched == Object || InputRouter.Current.IsAfterthought)
            return;
        if (Done is not null && touched.IsBelow(Done))
            Submit();
        else if (Done is null || _value == _valueBefore)
            Deselect();
    }
}
