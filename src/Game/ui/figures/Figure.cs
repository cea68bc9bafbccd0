using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>One large figure: its face changes as it blinks, speaks and feels.</summary>
internal sealed class Figure
{
    /// <summary>Whoever comes this long after something was said still has its face.</summary>
    private const double Late = 1;

    private readonly Liveliness _life;

    /// <summary>The face, and what lies over it: closed eyes, an open mouth.</summary>
    private readonly string[] _parts = ["", "", ""];

    private readonly double _came;
    private Feeling? _feeling;
    private string _closed = "", _open = "";

    public Figure(Texture picture, Random dice, double now)
    {
        (Picture, _life, _came) = (picture, new(dice), now);
        // Whose figure it is, and the face that it has by itself
        var subject = picture.Parts!.Subject.Split(' ');
        (Who, Face) = (int.Parse(subject[0], CultureInfo.InvariantCulture), subject[1]);
    }

    public Texture Picture { get; }

    public int Who { get; }

    public string Face { get; private set; }

    public void Nod() => _life.Nod();

    public void Update(double seconds, Feeling? feeling)
    {
        var face = Face;
        if (feeling is not null && feeling != _feeling && (feeling.Since > _came - Late || feeling.Voice.Position > 0))
            (_feeling, Face) = (feeling, feeling.Face);
        if (_life.Update(seconds, _feeling?.Voice ?? default) | face != Face)
            Show();
    }

    private void Show()
    {
        if (_parts[0] != Face)
            (_parts[0], _closed, _open) = (Face, $"{Face}-closed", $"{Face}-open");
        (_parts[1], _parts[2]) = (_life.IsBlinking ? _closed : "", _life.IsSpeaking ? _open : "");
        Picture.Lay(_parts);
    }
}
