using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Lets the letters of the label beside it appear one after another: by itself, or stepped by whoever keeps the time.
/// </summary>
public sealed class TextAnimation : Component
{
    [Authored] private float _lettersPerSecond = 40;

    /// <summary>When given, the whole text takes so long, however many letters it has.</summary>
    [Authored] private float _seconds;

    [Authored] private bool _isAutomatic = true;

    /// <summary>It plays whenever its object is switched on, for stagings that can do no more than that.</summary>
    [Authored] private bool _playsWhenShown;

    private Label? _label;
    private Action? _whenSet;
    private float _time;

    public Label Label => _label ??= Object.GetOrAddComponent<Label>();

    public string Text => Label.Text;

    /// <summary>Whether it steps itself in every frame.</summary>
    public bool IsAutomatic
    {
        get => _isAutomatic;
        set => _isAutomatic = value;
    }

    public bool IsPaused { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Puts the text on the label, unseen until it is played; the same text again, too.</summary>
    /// <param name="whenSet">Called once, before the next step or the next picture.</param>
    public void SetText(string text, Action? whenSet = null)
    {
        Label.Text = text;
        _whenSet = whenSet;
        Rewind();
    }

    public void Play(float delay = 0) => (_time, IsPlaying, IsPaused, Label.VisibleCharacters) = (-delay, true, false, 0);

    /// <summary>No letter is seen.</summary>
    public void Rewind() => (_time, IsPlaying, Label.VisibleCharacters) = (0, false, 0);

    /// <summary>All letters are seen.</summary>
    public void Finish() => (IsPlaying, Label.VisibleCharacters) = (false, int.MaxValue);

    public void Step(float seconds)
    {
        TellSet();
        if (!IsPlaying || IsPaused)
            return;
        _time += seconds;
        var letters = _time * (_seconds > 0 ? Text.Length / _seconds : _lettersPerSecond);
        Label.VisibleCharacters = (int)Math.Clamp(letters, 0, Text.Length);
        // One that is stepped by hand may be stepped back.
        if (letters >= Text.Length && _isAutomatic)
            Finish();
    }

    protected override void Shown()
    {
        if (_playsWhenShown)
            Play();
    }

    protected override void LateTick() => Step(_isAutomatic ? World.Current.Time.Delta * Object.WorldPace : 0);

    private void TellSet()
    {
        var whenSet = _whenSet;
        _whenSet = null;
        whenSet?.Invoke();
    }
}
