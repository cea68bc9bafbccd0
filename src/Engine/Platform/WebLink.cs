using System.ComponentModel;
using System.Diagnostics;

namespace K7.Engine.Platform;

/// <summary>Hands an address to the system's own program for it. The address never becomes part of a command line.</summary>
internal static class WebLink
{
    public static void Check(Uri url)
    {
        if (!url.IsAbsoluteUri || url.Scheme is not ("http" or "https" or "mailto"))
            throw new ArgumentException($"Only web and mail addresses can be opened, not {url}.", nameof(url));
    }

    /// <summary>False when no program on this machine takes the address.</summary>
    public static Task<bool> Open(Uri url)
    {
        Check(url);
        return Start(OperatingSystem.IsWindows() ? new ProcessStartInfo(url.AbsoluteUri) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open") { ArgumentList = { url.AbsoluteUri } });
    }

    private static async Task<bool> Start(ProcessStartInfo start)
    {
        try
        {
            using var program = Process.Start(start);
            // There it is the browser itself, if it is anything. Elsewhere it is a helper, which fails if it finds none.
            if (program is null || OperatingSystem.IsWindows())
                return true;
            await program.WaitForExitAsync();
            return program.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
