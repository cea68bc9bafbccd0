using System.Runtime.InteropServices;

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

    public void Dispose()
    {
        _hasLeft.Set();
        foreach (var registration in _registrations)
            registration.Dispose();
    }

    /// <summary>Runs beside the program. On Windows the end of a terminal doesn't wait for more than this.</summary>
    private void Take(PosixSignalContext signal)
    {
        // Who presses Ctrl+C again doesn't want to wait. The other signals often come in pairs by themselves.
        if (signal.Signal == PosixSignal.SIGINT && Interlocked.Increment(ref _interrupts) > 1)
            return;
        _asked.Cancel();
        signal.Cancel = _hasLeft.Wait(LongestLeaving);
    }
}
