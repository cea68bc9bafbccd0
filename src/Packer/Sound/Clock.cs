/*
 * Adds up the seconds of 24 steps a beat once, in the constructor, so that At only looks up two
 * neighbours and goes between them.
 */
namespace K7.Packer.Sound;

/// <summary>From the beats of a section to seconds, through its swing and its slowing down.</summary>
internal sealed class Clock
{
    private const int Steps = 24;

    private readonly double[] _times;
    private readonly double _swing;

    public Clock(Score score, Section section)
    {
        var count = section.Bars * score.Beats * Steps;
        _swing = score.Swing;
        _times = new double[count + 1];
        for (var i = 0; i < count; i++)
        {
            var along = (double)i / count;
            // The slowing grows with the square of the way: at a tempo of 120 and a Slow of 0.5,
            // halfway still has 105.
            var tempo = score.Tempo * (1 - (1 - section.Slow) * along * along);
            _times[i + 1] = _times[i] + 60 / tempo / Steps;
        }
    }

    public double Length => _times[^1];

    public double At(double beat)
    {
        var whole = Math.Floor(beat + 1e-9);
        var part = beat - whole;
        // With a swing of 0.6, beat 2.5 is looked up at 2.6 and beat 2.75 at 2.8.
        part = part < 0.5 ? part * 2 * _swing : _swing + (part - 0.5) * 2 * (1 - _swing);
        var step = Math.Clamp((whole + part) * Steps, 0, _times.Length - 1);
        var index = Math.Min((int)step, _times.Length - 2);
        return _times[index] + (_times[index + 1] - _times[index]) * (step - index);
    }
}
