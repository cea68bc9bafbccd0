using K7.Engine.Audio;

namespace K7.Game;

/// <summary>When a face blinks, where it looks, and whether its mouth is open while a voice is heard.</summary>
internal sealed class Liveliness(Random dice)
{
    private const double Blink = 0.13, Syllable = 0.07;
    private const float Loud = 0.1f;

    private double _untilBlink = 1 + dice.NextDouble() * 3, _untilLook, _sinceMouth;
    private Eyes _wanted, _gaze;

    public Eyes Eyes => _untilBlink < 0 ? Eyes.Closed : _gaze;

    public bool IsSpeaking { get; private set; }

    /// <summary>Where somebody looks to see a thing.</summary>
    /// <param name="near">What lies no farther to a side is before them, and so between them and the player.</param>
    public static Eyes Towards(float thing, float own, float near) =>
        thing < own - near ? Eyes.Left : thing > own + near ? Eyes.Right : Eyes.Ahead;

    public void Nod() => _untilBlink = 0;

    /// <returns>Whether the face has changed.</returns>
    public bool Update(double seconds, Playback voice, Eyes wanted)
    {
        var (eyes, spoke) = (Eyes, IsSpeaking);
        // A mouth can't follow every sample.
        _sinceMouth += seconds;
        if (voice.Loudness > Loud != IsSpeaking && _sinceMouth >= Syllable)
            (IsSpeaking, _sinceMouth) = (!IsSpeaking, 0);
        _untilBlink -= seconds;
        if (_untilBlink < -Blink)
            // Now and then twice.
            _untilBlink = dice.Next(6) == 0 ? 0.12 : 1.8 + dice.NextDouble() * 4;
        Look(seconds, wanted);
        return (eyes, spoke) != (Eyes, IsSpeaking);
    }

    /// <summary>Nobody follows at once, nor two at the same time, and the lids fall while the eyes move.</summary>
    private void Look(double seconds, Eyes wanted)
    {
        if (wanted != _wanted)
            (_wanted, _untilLook) = (wanted, 0.1 + dice.NextDouble() * 0.35);
        _untilLook -= seconds;
        if (_untilLook > 0 || _gaze == _wanted)
            return;
        _gaze = _wanted;
        if (_untilBlink >= 0)
            _untilBlink = -Blink / 4;
    }
}
