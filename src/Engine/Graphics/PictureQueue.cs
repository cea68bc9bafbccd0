using System.Diagnostics;
using K7.Engine.Scene;
using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>
/// Brings pictures from their files to the graphics card: they are unpacked beside the frames, and each frame hands over as
/// many as it has time for, and large ones piece by piece. One that is drawn before its turn holds up that frame, so that nothing
/// is ever seen missing.
/// </summary>
public sealed class PictureQueue
{
    /// <summary>So many are unpacked ahead, and less of the largest; more would only take up memory.</summary>
    private const int Ahead = 8, BytesAhead = 24 << 20;

    /// <summary>Of those that nobody waits for. The cores are busy with the frame.</summary>
    private const int BytesBeside = 4 << 20;

    private const int MostPassed = 4;

    /// <summary>What is added to a frame of such a length is seen.</summary>
    private static readonly TimeSpan Long = TimeSpan.FromMilliseconds(8);

    private readonly GraphicsDevice _device;
    private readonly List<Waiting> _waiting = [];

    /// <summary>How many frames in a row have left their turn to the next.</summary>
    private int _passed;

    internal PictureQueue(GraphicsDevice device) => _device = device;

    /// <summary>While nobody can see the screen, a picture that isn't there yet is left out rather than waited for.</summary>
    public bool IsScreenCovered { get; set; }

    /// <summary>While the next screen waits for its pictures, more of them are unpacked at once.</summary>
    public bool IsAwaited { get; set; }

    public bool IsEmpty => _waiting.Count == 0;

    /// <summary>The number of the picture that was asked for last.</summary>
    public long Ticket { get; private set; }

    /// <summary>The loaded pictures that have parts to be laid into them.</summary>
    public List<Texture> Changing { get; } = [];

    /// <summary>What a frame may spend on handing over.</summary>
    private TimeSpan Share => TimeSpan.FromMilliseconds(IsScreenCovered ? 10 : 3);

    /// <summary>Whether all pictures up to that <see cref="Ticket"/> have arrived.</summary>
    public bool HasServed(long ticket) => IsEmpty || _waiting[0].Ticket > ticket;

    /// <summary>
    /// A frame's turn. One that has taken some time already leaves it to the next, but only a long one does so again and again.
    /// Those that were dropped go first, so that never both take up memory.
    /// </summary>
    public void Serve(TimeSpan spent)
    {
        foreach (var picture in Changing)
            picture.LayFetched();
        var passes = (!IsEmpty || _device.HasDropped)
            && (spent > Share / 2 && _passed == 0 || spent > Long && _passed < MostPassed);
        _passed = passes ? _passed + 1 : 0;
        if (passes)
            return;
        var start = Stopwatch.GetTimestamp();
        if (!_device.FreeDropped(Long))
            return;
        for (var i = 0; i < _waiting.Count && Stopwatch.GetElapsedTime(start) < Share;)
            if (_waiting[i].Pixels is { IsCompleted: true })
                HandOverPiece(i);
            else
                i++;
    }

    /// <summary>
    /// The frame is drawn. What is unpacked now has the cores to itself until the next one begins, and is seldom in its way.
    /// </summary>
    public void Rest()
    {
        if (!_device.HasDropped)
            UnpackAhead();
    }

    /// <summary>For a game that is stepped by hand, and should play the same on any machine.</summary>
    public void ServeAll()
    {
        _device.FreeDropped(TimeSpan.MaxValue);
        while (!IsEmpty)
        {
            UnpackAhead();
            HandOver(0);
        }
        foreach (var picture in Changing)
            picture.LayFetched(wait: true);
    }

    /// <summary>Leaves in their files what was asked for after that <see cref="Ticket"/>, until somebody asks again.</summary>
    public void Withdraw(long ticket)
    {
        while (!IsEmpty && _waiting[^1].Ticket > ticket)
            _waiting[^1].Texture.PutAway();
    }

    internal bool Awaits(Texture texture) => IndexOf(texture) >= 0;

    /// <summary>Nothing is unpacked before the frame's turn: what is made to stand by is often put away again at once.</summary>
    internal void Ask(Texture texture)
    {
        if (!Awaits(texture))
            _waiting.Add(new Waiting(texture, ++Ticket));
    }

    /// <summary>It is about to be drawn.</summary>
    internal void Hurry(Texture texture)
    {
        Ask(texture);
        if (IsScreenCovered)
            return;
        // What else this frame draws has mostly been asked for, too.
        UnpackAhead(BytesAhead);
        HandOver(IndexOf(texture));
    }

    /// <summary>Those behind it still wait for the frame's turn: they may be put away next.</summary>
    internal void Cancel(Texture texture)
    {
        if (IndexOf(texture) is >= 0 and var index)
            Free(Take(index).Pixels);
    }

    private void HandOver(int index)
    {
        while (!HandOverPiece(index))
        {
        }
    }

    /// <returns>Whether it was the last.</returns>
    private bool HandOverPiece(int index)
    {
        var waiting = _waiting[index];
        var isDone = true;
        try
        {
            waiting.Pixels ??= Task.FromResult(waiting.Texture.Unpack());
            return isDone = waiting.Texture.Arrive(waiting.Pixels.Result);
        }
        finally
        {
            // One that the card doesn't take is given up.
            if (isDone)
                Free(Take(index).Pixels);
        }
    }

    private Waiting Take(int index)
    {
        var waiting = _waiting[index];
        _waiting.RemoveAt(index);
        return waiting;
    }

    private void UnpackAhead() => UnpackAhead(IsAwaited ? BytesAhead : BytesBeside);

    private void UnpackAhead(long most)
    {
        var bytes = 0L;
        for (var i = 0; i < Math.Min(Ahead, _waiting.Count) && bytes < most; i++)
        {
            _waiting[i].Pixels ??= Background.Prepare(_waiting[i].Texture.Unpack);
            bytes += _waiting[i].Texture.Size;
        }
    }

    private int IndexOf(Texture texture) => _waiting.FindIndex(waiting => waiting.Texture == texture);

    /// <summary>Giving megabytes back to the system takes its time, too.</summary>
    private static void Free(Task<SKBitmap[]>? pixels) =>
        pixels?.ContinueWith(static sizes => Array.ForEach(sizes.Result, size => size.Dispose()), TaskScheduler.Default);

    private sealed record Waiting(Texture Texture, long Ticket)
    {
        public Task<SKBitmap[]>? Pixels { get; set; }
    }
}
