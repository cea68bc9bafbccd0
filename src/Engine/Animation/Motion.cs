namespace K7.Engine.Animation;

/// <summary>One motion: how long it takes, whether it starts over, what it moves, and what it tells on the way.</summary>
/// <param name="Length">In seconds; a motion of no length is a pose.</param>
/// <param name="Next">The motion that follows by itself, or nothing: the last pose stays.</param>
public sealed record Motion(string Name, float Length, bool Loops, string Next, MotionTrack[] Tracks, MotionEvent[] Events)
{
    internal void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Length);
        writer.Write(Loops);
        writer.Write(Next);
        writer.Write7BitEncodedInt(Tracks.Length);
        foreach (var track in Tracks)
            track.Write(writer);
        writer.Write7BitEncodedInt(Events.Length);
        foreach (var e in Events)
        {
            writer.Write(e.Time);
            writer.Write(e.Name);
            writer.Write(e.Value);
            writer.Write(e.Text);
        }
    }

    internal static Motion Read(BinaryReader reader)
    {
        var (name, length, loops, next) = (reader.ReadString(), reader.ReadSingle(), reader.ReadBoolean(), reader.ReadString());
        var tracks = new MotionTrack[reader.Read7BitEncodedInt()];
        for (var i = 0; i < tracks.Length; i++)
            tracks[i] = MotionTrack.Read(reader);
        var events = new MotionEvent[reader.Read7BitEncodedInt()];
        for (var i = 0; i < events.Length; i++)
            events[i] = new MotionEvent(reader.ReadSingle(), reader.ReadString(), reader.ReadInt32(), reader.ReadString());
        return new Motion(name, length, loops, next, tracks, events);
    }
}
