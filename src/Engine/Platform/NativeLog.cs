using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace K7.Engine.Platform;

/// <summary>
/// What the window library has to say. It reports failures in words only, so whoever calls something that can fail
/// listens meanwhile; the rest of the time it is silent.
/// </summary>
internal sealed unsafe class NativeLog : IDisposable
{
    private static NativeLog? s_listener;

    private readonly StringBuilder _text = new();
    private readonly Action<string>? _onMessage;

    private NativeLog(Action<string>? onMessage) => _onMessage = onMessage;

    /// <summary>The warnings and errors heard so far, in one line.</summary>
    public string Text => _text.ToString();

    public static NativeLog Listen(Action<string>? onMessage = null)
    {
        s_listener = new NativeLog(onMessage);
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        return s_listener;
    }

    public void Dispose()
    {
        s_listener = null;
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* format, sbyte* arguments)
    {
        if (s_listener is not { } listener)
            return;
        var message = Logging.GetLogMessage((nint)format, (nint)arguments).ReplaceLineEndings(" ").Trim();
        if (listener._text.Length > 0)
            listener._text.Append("; ");
        listener._text.Append(message);
        listener._onMessage?.Invoke(message);
    }
}
