using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>One large figure: its face changes as it blinks, speaks, feels and looks about.</summary>
internal sealed class Figure
{
    /// <summary>Whoever comes this long after something was said still has its face.</summary>
    private const double Late = 1;

    /// <summary>So many seconds after the last word, nobody still laughs or stares.</summary>
    private const double Lasting = 5;

    /// <summary>What strong faces settle into. It fits what was said, as that may still stand on the screen.</summary>
    private static readonly Dictionary<string, string> Settled = new()
    {
        ["laugh"] = "smile",
        ["joy"] = "smile",
        ["bright"] = "smile",
        ["wink"] = "smile",
        ["surprised"] = "neutral",
        ["awe"] = "tender",
        ["pain"] = "sad",
        ["cry"] = "sad",
    };

    /// <summary>A glance at something lasts so many seconds or a little more, and the next one waits.</summary>
    private const double Glance = 0.9, Pause = 4;

    private readonly Liveliness _life;
    private readonly Random _dice;

    /// <summary>The face, and what lies over it: its eyes, its open mouth.</summary>
    private readonly string[] _parts = ["", "", ""];

    /// <summary>The names of the face's eyes, by <see cref="Eyes"/>.</summary>
    private readonly string[] _eyes = ["", "", "", ""];

    private readonly double _came;

    /// <summary>The face that the picture has by itself.</summary>
    private readonly string _own;

    private Feeling? _feeling;
    private string _open = "";
    private Eyes _glance;
    private double _untilGlance, _silent;

    public Figure(Texture picture, Random dice, double now)
    {
        (Picture, _life, _dice, _came) = (picture, new(dice), dice, now);
        var subject = picture.Parts!.Subject.Split(' ');
        (Who, Face, _own) = (int.Parse(subject[0], CultureInfo.InvariantCulture), subject[1], subject[1]);
    }

    public Texture Picture { get; }

    public int Who { get; }

    public string Face { get; private set; }

    public void Nod() => _life.Nod();

    /// <summary>Across the window, in its last frame; nothing while it isn't to be seen.</summary>
    public (float Left, float Right)? Place { get; private set; }

    public float Middle => Place is var (left, right) ? (left + right) / 2 : 0;

    /// <summary>Learns where it was drawn.</summary>
    public void Locate() => (Place, Picture.Parts!.Seen) = (Picture.Parts.Seen, null);

    /// <param name="feeling">Without any it has its own face.</param>
    /// <param name="happening">Where somebody else speaks, or something else happens that nobody misses.</param>
    /// <param name="stir">Where something draws a glance.</param>
    public void Update(double seconds, Feeling? feeling, float? happening, float? stir)
    {
        var face = Face;
        if (feeling is null)
            (_feeling, Face) = (null, _own);
        else if (feeling != _feeling && (feeling.Since > _came - Late || feeling.Voice.Position > 0))
            (_feeling, Face, _silent) = (feeling, feeling.Face, 0);
        _silent = _feeling?.Voice.Position > 0 ? 0 : _silent + seconds;
        if (_feeling is not null && _silent > Lasting && Settled.TryGetValue(Face, out var settled))
        {
            Face = settled;
            Nod();
        }
        if (_life.Update(seconds, _feeling?.Voice ?? default, Look(seconds, happening, stir)) | face != Face)
            Show();
    }

    /// <summary>When nothing happens they look at the player, but for a glance now and then.</summary>
    private Eyes Look(double seconds, float? happening, float? stir)
    {
        _untilGlance -= seconds;
        if (happening is { } place)
            return Towards(place);
        if (stir is { } thing && _untilGlance < 0)
            (_glance, _untilGlance) = (Towards(thing), Pause + Glance * (1 + _dice.NextDouble()));
        return _untilGlance > Pause ? _glance : Eyes.Ahead;
    }

    private Eyes Towards(float thing) =>
        Place is var (left, right) ? Liveliness.Towards(thing, Middle, (right - left) / 6) : Eyes.Ahead;

    private void Show()
    {
        if (_parts[0] != Face)
        {
            (_parts[0], _open) = (Face, $"{Face}-open");
            (_eyes[(int)Eyes.Left], _eyes[(int)Eyes.Right], _eyes[(int)Eyes.Closed]) =
                ($"{Face}-left", $"{Face}-right", $"{Face}-closed");
        }
        (_parts[1], _parts[2]) = (_eyes[(int)_life.Eyes], _life.IsSpeaking ? _open : "");
        Picture.Lay(_parts);
    }
}
