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

    public static void Open(Uri url)
    {
        Check(url);
        var start = OperatingSystem.IsWindows() ? new ProcessStartInfo(url.AbsoluteUri) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open") { ArgumentList = { url.AbsoluteUri } };
        try
        {
            Process.Start(start)?.Dispose();
        }
        catch (System.ComponentModel.Win32Exception e)
        {
            throw new PlatformException($"No program on this machine opens {url.Scheme} addresses.", e);
        }
    }
}
