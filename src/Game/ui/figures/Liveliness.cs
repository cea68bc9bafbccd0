using K7.Engine.Audio;

namespace K7.Game;

/// <summary>When a face blinks, and whether its mouth is open while a voice is heard.</summary>
internal sealed class Liveliness(Random dice)
{
    private const double Blink = 0.13, Syllable = 0.07;
    private const float Loud = 0.1f;

    private double _untilBlink = 1 + dice.NextDouble() * 3, _sinceMouth;

    public bool IsBlinking => _untilBlink < 0;

    public bool IsSpeaking { get; private set; }

    public void Nod() => _untilBlink = 0;

    /// <returns>Whether the face has changed.</returns>
    public bool Update(double seconds, Playback voice)
    {
        var (blinked, spoke) = (IsBlinking, IsSpeaking);
        // A mouth can't follow every sample.
        _sinceMouth += seconds;
        if (voice.Loudness > Loud != IsSpeaking && _sinceMouth >= Syllable)
            (IsSpeaking, _sinceMouth) = (!IsSpeaking, 0);
        _untilBlink -= seconds;
        if (_untilBlink < -Blink)
            // Now and then twice.
            _untilBlink = dice.Next(6) == 0 ? 0.12 : 1.8 + dice.NextDouble() * 4;
        return (blinked, spoke) != (IsBlinking, IsSpeaking);
    }
}
