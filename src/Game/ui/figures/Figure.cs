using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>One large figure: its face changes as it blinks, speaks and feels.</summary>
internal sealed class Figure
{
    private const double Blink = 0.13, Syllable = 0.07;
    private const float Loud = 0.1f;

    /// <summary>Whoever comes this long after something was said still has its face.</summary>
    private const double Late = 1;

    private readonly Random _dice;

    /// <summary>The face, and what lies over it: closed eyes, an open mouth.</summary>
    private readonly string[] _parts = ["", "", ""];

    private readonly double _came;
    private Feeling? _feeling;
    private double _untilBlink, _sinceMouth;
    private bool _speaks;
    private string _closed = "", _open = "";

    public Figure(Texture picture, Random dice, double now)
    {
        (Picture, _dice, _came) = (picture, dice, now);
        // Whose figure it is, and the face that it has by itself
        var subject = picture.Parts!.Subject.Split(' ');
        (Who, Face) = (int.Parse(subject[0], CultureInfo.InvariantCulture), subject[1]);
        _untilBlink = 1 + dice.NextDouble() * 3;
    }

    public Texture Picture { get; }

    public int Who { get; }

    public string Face { get; private set; }

    public void Nod() => _untilBlink = 0;

    public void Update(double seconds, Feeling? feeling)
    {
        var (face, blinks, speaks) = (Face, _untilBlink < 0, _speaks);
        if (feeling is not null && feeling != _feeling && (feeling.Since > _came - Late || feeling.Voice.Position > 0))
            (_feeling, Face) = (feeling, feeling.Face);
        Speak(seconds);
        _untilBlink -= seconds;
        if (_untilBlink < -Blink)
            // Now and then twice.
            _untilBlink = _dice.Next(6) == 0 ? 0.12 : 1.8 + _dice.NextDouble() * 4;
        if ((face, blinks, speaks) != (Face, _untilBlink < 0, _speaks))
            Show();
    }

    private void Show()
    {
        if (_parts[0] != Face)
            (_parts[0], _closed, _open) = (Face, $"{Face}-closed", $"{Face}-open");
        (_parts[1], _parts[2]) = (_untilBlink < 0 ? _closed : "", _speaks ? _open : "");
        Picture.Lay(_parts);
    }

    /// <summary>A mouth can't follow every sample.</summary>
    private void Speak(double seconds)
    {
        _sinceMouth += seconds;
        var speaks = _feeling?.Voice.Loudness > Loud;
        if (speaks != _speaks && _sinceMouth >= Syllable)
            (_speaks, _sinceMouth) = (speaks, 0);
    }
}
