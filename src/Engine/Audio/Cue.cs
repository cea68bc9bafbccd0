namespace K7.Engine.Audio;

/// <summary>
/// One named sound of a bank: a window on one of its waves, in frames. A cue that loops jumps from
/// <paramref name="LoopEnd"/> back to <paramref name="LoopStart"/>; one that doesn't plays on to <paramref name="End"/>,
/// which may hold a proper ending after the loop.
/// </summary>
public readonly record struct Cue(
    string Name, int Wave, int Start, int End, int LoopStart, int LoopEnd, bool Loops, float Volume = 1);
