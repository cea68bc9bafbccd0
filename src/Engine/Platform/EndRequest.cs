using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace K7.Engine.Platform;

/// <summary>
/// Hears when the system or the terminal ends the program: at a logoff, a shutdown, Ctrl+C, or the terminal's own end. The program
/// is only asked to leave then, and has until this is disposed.
/// </summary>
public sealed class EndRequest : IDisposable
{
    /// <summary>Whoever takes longer hangs, and is ended as if nobody had listened.</summary>
    private static readonly TimeSpan LongestLeaving = TimeSpan.FromSeconds(10);

    private static readonly PosixSignal[] Signals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT];

    private readonly CancellationTokenSource _asked = new();
    private readonly ManualResetEventSlim _hasLeft = new();
    private readonly PosixSignalRegistration[] _registrations;
    private int _interrupts;

    public EndRequest() => _registrations = Array.ConvertAll(Signals, signal => PosixSignalRegistration.Create(signal, Take));

    /// <summary>Cancelled when the program is to leave.</summary>
    public CancellationToken Asked => _asked.Token;

    /// <summary>
    /// At a logoff, Windows sends a program with a window no signal, but a message, which a hidden window hears. After its first
    /// window a program can't ask for the screen's own pixels any more, and the game would be enlarged, and blurred. So this is
    /// to be called when the game's own window is there.
    /// </summary>
    public void HearLogoff()
    {
        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded += Leave;
    }

    public void Dispose()
    {
        _hasLeft.Set();
        foreach (var registration in _registrations)
            registration.Dispose();
        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded -= Leave;
    }

    private void Take(PosixSignalContext signal)
    {
        // Who presses Ctrl+C again doesn't want to wait. The other signals often come in pairs by themselves.
        if (signal.Signal != PosixSignal.SIGINT || Interlocked.Increment(ref _interrupts) == 1)
            signal.Cancel = Leave();
    }

    private void Leave(object sender, SessionEndedEventArgs session) => Leave();

    /// <summary>Runs beside the program, and waits for it: Windows ends it when this returns.</summary>
    private bool Leave()
    {
        _asked.Cancel();
        return _hasLeft.Wait(LongestLeaving);
    }
}
