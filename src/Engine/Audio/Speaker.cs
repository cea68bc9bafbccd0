using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace K7.Engine.Audio;

/// <summary>
/// The computer's sound device, which draws the mixer's samples on a thread of its own. There is at most one open.
/// </summary>
public sealed unsafe class Speaker : IDisposable
{
    static Mixer? s_mixer;

    readonly AudioStream _stream;

    Speaker(AudioStream stream) => _stream = stream;

    /// <summary>Opens the device, or returns null when there is none; the mixer then runs on by itself.</summary>
    public static Speaker? Open(Mixer mixer)
    {
        HushAlsa();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (!Raylib.IsAudioDeviceReady())
            return null;
        s_mixer = mixer;
        var stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        return new Speaker(stream);
    }

    public void Dispose()
    {
        if (s_mixer == null)
            return;
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        s_mixer = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames) => s_mixer?.Render(new Span<float>(buffer, (int)frames * 2));

    /// <summary>Without a sound card, ALSA writes pages about its search to the console, unless told where to put them.</summary>
    static void HushAlsa()
    {
        if (OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<void*, int>)setHandler)(
                (delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>)&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format)
    {
    }
}
