/*
 * Animates one picture by the seconds handed to Update. The constructor turns the place number
 * into one fraction, which decides how full the house must be for this person to come, how late a
 * new mood shows and where the sway starts. Update settles mood and arrival before it writes
 * position and angle from both.
 */
namespace K7.Game;

/// <summary>Somebody in the audience.</summary>
internal sealed class Spectator
{
    /// <summary>The golden section spreads any number of people evenly.</summary>
    private const float Section = 0.618f;

    private const float SlowestToJoin = 0.45f, TimeToSit = 0.5f;

    private readonly Sprite _picture;
    private readonly string[] _states;
    private readonly Vector3 _seat;
    private readonly Vector2 _from;
    private readonly float _own;

    private AudienceMood _wanted, _mood;
    private float _untilMood, _time, _height;
    private float? _here;

    /// <param name="from">From where they come to their place.</param>
    public Spectator(Sprite picture, int place, Vector2 from)
    {
        (_picture, _seat, _from) = (picture, picture.Object.LocalPosition, from);
        // Keeps the name up to its last hyphen, or nothing without one, so "a-watch" yields
        // "a-laugh" and so on, indexed by mood.
        var name = picture.SpriteName[..(picture.SpriteName.LastIndexOf('-') + 1)];
        _states = Array.ConvertAll(Enum.GetNames<AudienceMood>(), mood => name + mood.ToLowerInvariant());
        // Place 0 gets 0.618, place 1 gets 0.236; staying below 1 means fullness 1 seats
        // everybody.
        _own = (place + 1) * Section % 1;
        _time = _own * 10;
    }

    /// <summary>Has the picture ready for that mood.</summary>
    public void Fetch(AudienceMood mood) => _picture.Atlas?.Fetch(_states[(int)mood]);

    public void Update(float seconds, float fullness, AudienceMood mood)
    {
        _time += seconds;
        // Each change restarts the delay, 0.278 seconds at place 0; a mood withdrawn before then
        // never shows.
        if (mood != _wanted)
            (_wanted, _untilMood) = (mood, _own * SlowestToJoin);
        if (_mood != _wanted && (_untilMood -= seconds) <= 0)
        {
            _mood = _wanted;
            _picture.SpriteName = _states[(int)_mood];
            _picture.MakeNaturalSize();
        }
        Come(seconds, fullness > _own);
        var (height, angle) = _mood switch
        {
            AudienceMood.Laugh => (6 * MathF.Abs(MathF.Sin(_time * 8)), 3 * MathF.Sin(_time * 4)),
            AudienceMood.Weep => (-4, 2 * MathF.Sin(_time * 1.6f)),
            AudienceMood.Cheer => (22 + 12 * MathF.Abs(MathF.Sin(_time * 5.5f)), 2 * MathF.Sin(_time * 5.5f)),
            _ => (0f, 1.2f * MathF.Sin(_time * 1.1f)),
        };
        // The cap at 1 keeps a long frame from overshooting the target height.
        _height += (height - _height) * Math.Min(1, seconds * 14);
        var way = 1 - Ease.OutCubic.At(_here ?? 0);
        _picture.Object.LocalPosition = _seat + new Vector3(_from.X * way, _from.Y * way + _height, 0);
        _picture.Object.LocalAngle = angle;
    }

    /// <summary>Whoever is there when the scene begins has been sitting for long.</summary>
    private void Come(float seconds, bool isExpected)
    {
        // The first update covers the whole way at once, later ones take half a second.
        var way = _here is null ? 1 : seconds / TimeToSit;
        _here = Math.Clamp((_here ?? 0) + (isExpected ? way : -way), 0, 1);
        if (_picture.Object.ActiveSelf != _here > 0)
            _picture.Object.SetActive(_here > 0);
    }
}
