using System.Text;
using K7.Engine.Assets;
using K7.Engine.Audio;
using K7.Engine.Graphics;
using K7.Engine.Platform;

namespace K7.Game;

/// <summary>
/// Keeps all large figures alive, on whatever screen their pictures are shown: they blink, their mouths move with their voices,
/// they have the face of what they say, and look at who speaks. A screen only shows the picture and plays the voice; for words
/// without a voice it calls <see cref="Say"/>, and for what needs no words <see cref="Feel"/>.
/// </summary>
public sealed class Figures(GamePlatform platform)
{
    /// <summary>So many seconds one reads what somebody says without a voice.</summary>
    private const double Reading = 4;

    /// <summary>So many seconds everybody looks at a gift.</summary>
    private const double Admiring = 1.6;

    private readonly List<Figure> _figures = [];
    private readonly Dictionary<int, Feeling> _feelings = [];

    /// <summary>Shown for the faces that they were drawn with.</summary>
    private readonly HashSet<Picture> _kept = [];

    private readonly Random _dice = new(7);
    private FigureFaces? _faces;
    private double _now;

    /// <summary>Who spoke last, and until when at least.</summary>
    private (int Who, double Until) _speaker;

    private double _giftUntil;

    private FigureFaces? Faces => _faces ??= AppResourceManager.LoadBuiltIn<FigureFaces>(FigureFaces.Path);

    /// <summary>What was said last, by whomever.</summary>
    internal Playback Voice { get; private set; }

    /// <summary>Nothing while no figure of theirs is there.</summary>
    public string? FaceOf(int who) => _figures.FindLast(figure => figure.Who == who)?.Face;

    public void Update(double seconds)
    {
        _now += seconds;
        for (var i = _figures.Count - 1; i >= 0; i--)
            if (_figures[i].Picture.IsDisposed)
                _figures.RemoveAt(i);
        _kept.RemoveWhere(static picture => !picture.IsAlive);
        foreach (var picture in platform.Pictures.Changing)
            if (On(picture) is null)
                _figures.Add(new Figure(picture, _dice, _now));
        Figure? speaker = null;
        foreach (var figure in _figures)
        {
            figure.Locate();
            if (figure is { Place: not null } && figure.Who == _speaker.Who && (_now < _speaker.Until || Voice.Position > 0))
                speaker = figure;
        }
        // A hand that does something draws a glance.
        var stir = platform.Input is { PointerMoved: true } or { PointerPressed: true } ? platform.Input.Pointer.X : (float?)null;
        foreach (var figure in _figures)
            figure.Update(seconds, KeepsFace(figure) ? null : _feelings.GetValueOrDefault(figure.Who),
                _now < _giftUntil ? platform.PixelWidth / 2f : speaker?.Who != figure.Who ? speaker?.Middle : null,
                speaker == figure ? null : stir);
    }

    /// <summary>Somebody is heard. Their figures speak along.</summary>
    public void Hear(string sheet, string cue, Playback voice)
    {
        Voice = voice;
        if (Faces?.OfVoice($"{sheet}/{cue}") is not { } line)
            return;
        _feelings[line.who] = new(line.face, voice, _now);
        _speaker = (line.who, _now);
    }

    /// <summary>Somebody says something that is only read.</summary>
    public void Say(int who, string words)
    {
        _speaker = (who, _now + Reading);
        if (Faces?.OfWords($"{Fnv64.Of(Encoding.UTF8.GetBytes(words)):x16}") is { } face)
            Feel(who, face);
    }

    /// <summary>Something went well for them, or it didn't. Each takes it in their own way.</summary>
    public void FeelOutcome(bool isWon, params ReadOnlySpan<int> people)
    {
        foreach (var who in people)
            if (Faces?.OfOutcome(who, isWon) is { } face)
                Feel(who, face);
    }

    /// <summary>Whoever is speaking speaks on.</summary>
    /// <param name="face">By its name in the content, such as "proud".</param>
    public void Feel(int who, string face) => _feelings[who] = new(face, _feelings.GetValueOrDefault(who)?.Voice ?? default, _now);

    /// <summary>Whether a picture is shown for its own face, which nothing changes that they say elsewhere on the screen.</summary>
    public void KeepFace(Picture picture, bool isKept)
    {
        if (isKept)
            _kept.Add(picture);
        else
            _kept.Remove(picture);
    }

    /// <summary>Something that the player gets appears in the middle of the screen.</summary>
    public void SeeGift() => _giftUntil = _now + Admiring;

    /// <summary>The figure on a picture was tapped, or has something to say, and its body shows it.</summary>
    public void Nod(Picture? picture)
    {
        picture?.GetComponent<Animator>()?.Play("Nod");
        On(picture?.Texture)?.Nod();
    }

    private bool KeepsFace(Figure figure)
    {
        foreach (var picture in _kept)
            if (picture.Texture == figure.Picture && picture.Object.ActiveInHierarchy)
                return true;
        return false;
    }

    private Figure? On(Texture? picture)
    {
        foreach (var figure in _figures)
            if (figure.Picture == picture)
                return figure;
        return null;
    }
}
