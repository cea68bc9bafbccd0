using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace K7.Engine.Audio;

/// <summary>
/// The computer's sound device, which draws the mixer's samples on a thread of its own. It follows the system's choice, as
/// when headphones are plugged in. While there is none, or another program keeps it, the mixer runs on by itself.
/// </summary>
public sealed unsafe class Speaker : IDisposable
{
    private const int FrameSize = 2 * sizeof(float);

    private static readonly TimeSpan s_searchEvery = TimeSpan.FromSeconds(2);

    private readonly Lock _gate = new();
    private readonly Timer _search;
    private GCHandle<Mixer> _mixer;
    private SDL_AudioStream* _stream;

    private Speaker(Mixer mixer)
    {
        _mixer = new(mixer);
        _search = new Timer(_ => Connect());
        Connect();
    }

    /// <summary>Null when this system has no sound at all.</summary>
    public static Speaker? Open(Mixer mixer)
    {
        HushAlsa();
        // Twenty milliseconds at a time: a tap is heard at once, and slower machines keep up.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "1024"u8);
        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? new Speaker(mixer) : null;
    }

    private void Connect()
    {
        lock (_gate)
        {
            if (!_mixer.IsAllocated)
                return;
            var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
            _stream = SDL_OpenAudioDeviceStream(
                SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, GCHandle<Mixer>.ToIntPtr(_mixer));
            if (_stream is null)
                _search.Change(s_searchEvery, Timeout.InfiniteTimeSpan);
            else
                SDL_ResumeAudioStreamDevice(_stream);
        }
    }

    public void Dispose()
    {
        lock (_gate)
        {
            if (!_mixer.IsAllocated)
                return;
            _search.Dispose();
            SDL_DestroyAudioStream(_stream);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            _mixer.Dispose();
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint mixer, SDL_AudioStream* stream, int bytesWanted, int bytesInAll)
    {
        const int most = 1024;
        var samples = stackalloc float[most * 2];
        for (var left = (bytesWanted + FrameSize - 1) / FrameSize; left > 0; left -= most)
        {
            var frames = Math.Min(left, most);
            GCHandle<Mixer>.FromIntPtr(mixer).Target.Render(new Span<float>(samples, frames * 2));
            SDL_PutAudioStreamData(stream, (nint)samples, frames * FrameSize);
        }
    }

    /// <summary>Without a sound card, ALSA writes pages about its search to the console, unless told where to put them.</summary>
    private static void HushAlsa()
    {
        if (OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<void*, int>)setHandler)(
                (delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>)&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format)
    {
    }
}
