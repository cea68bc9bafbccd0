/*
 * Pads the sound with silence, writes the three Vorbis headers, then feeds the encoder block by
 * block and moves finished packets into Ogg pages and pages into memory.
 */
using OggVorbisEncoder;

namespace K7.Packer.Sound;

/// <summary>Encodes finished sound as Ogg Vorbis, so that decoding gives back every frame at its place.</summary>
internal static class VorbisWriter
{
    /// <summary>The decoder leaves out the first half block.</summary>
    private const int Swallowed = 1024;

    public static byte[] Encode(Stereo sound, float quality)
    {
        // The silence in front is what the decoder drops, so the sound's first frame comes out
        // first. The 4096 frames behind keep the last ones clear of the stream's end.
        var frames = Swallowed + sound.Frames + 4 * Swallowed;
        var padded = new float[2][];
        padded[0] = new float[frames];
        padded[1] = new float[frames];
        sound.Left.CopyTo(padded[0], Swallowed);
        sound.Right.CopyTo(padded[1], Swallowed);

        using var file = new MemoryStream();
        var info = VorbisInfo.InitVariableBitRate(2, Stereo.Rate, quality);
        var pages = new OggStream(1);
        pages.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        pages.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        pages.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        // Flushes the page even if it isn't full, as Vorbis audio must begin on a fresh page.
        WritePages(pages, file, true);

        var state = ProcessingState.Create(info);
        for (var at = 0; at < frames; at += 1024)
        {
            state.WriteData(padded, Math.Min(1024, frames - at), at);
            WritePackets(state, pages, file);
        }
        // Only after this does the encoder give out its last packets, so both must be drained once
        // more.
        state.WriteEndOfStream();
        WritePackets(state, pages, file);
        WritePages(pages, file, true);
        return file.ToArray();
    }

    private static void WritePackets(ProcessingState state, OggStream pages, Stream file)
    {
        while (!pages.Finished && state.PacketOut(out var packet))
        {
            pages.PacketIn(packet);
            WritePages(pages, file, false);
        }
    }

    private static void WritePages(OggStream pages, Stream file, bool all)
    {
        while (pages.PageOut(out var page, all))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
