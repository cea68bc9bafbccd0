/*
 * Adds one fading sine to the track for each note, while its pitch slides exponentially from one
 * multiple of the base pitch to another.
 */
namespace K7.Packer.Sound;

/// <summary>A single tone that falls or rises quickly into its pitch: drums, drops, pops and boings.</summary>
internal sealed class ThumpLayer : Layer
{
    private readonly double _level, _from, _to, _over, _ring, _attack, _pitch, _wobble;

    public ThumpLayer(Words words)
    {
        _level = words.Number("level", 0);
        _pitch = words.Number("pitch", 0);
        _from = words.Number("from", 2);
        _to = words.Number("to", 1);
        _over = words.Number("over", 0.03);
        _ring = words.Number("ring", 0.3);
        _attack = words.Number("attack", 0.002);
        _wobble = words.Number("wobble", 0);
    }

    public override void Play(in Note note, Stereo track)
    {
        var start = ToFrames(note.Start);
        // A note that starts after the end of the track gets a negative count, and the loop
        // doesn't run.
        var frames = Math.Min(ToFrames(_ring * 1.35), track.Frames - start);
        var hertz = _pitch > 0 ? _pitch : Note.ToHertz(note.Pitch);
        var gain = Stereo.FromDecibels(_level) * note.Force * note.Force * 0.6;
        var fall = Fall(_ring);
        double phase = 0, level = 1;
        for (var i = 0; i < frames; i++)
        {
            var time = (double)i / Stereo.Rate;
            // With from 2, to 1 and over 0.03, the factor starts at 2 and is about 1.37 after 0.03
            // seconds.
            var factor = _to + (_from - _to) * Math.Exp(-time / _over);
            factor *= 1 + _wobble * Math.Sin(time * 11 * Math.Tau);
            // The phase, in turns, is summed frame by frame, as multiplying the time by a changing
            // pitch would make the wave jump.
            phase += hertz * factor / Stereo.Rate;
            var sample = (float)(gain * level * Math.Min(1, time / _attack) * Math.Sin(phase * Math.Tau));
            level *= fall;
            track.Left[start + i] += sample;
            track.Right[start + i] += sample;
        }
    }
}
