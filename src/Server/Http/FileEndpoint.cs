using Microsoft.AspNetCore.Http;
using Microsoft.Net.Http.Headers;

namespace K7.Server.Http;

/// <summary>
/// Hands out files of the content folder: assets whole or from any byte on, pages and pictures. Nothing outside its folder can be
/// named.
/// </summary>
internal sealed class FileEndpoint(string root, ServerSwitches switches)
{
    private readonly string _root = Path.GetFullPath(root) + Path.DirectorySeparatorChar;

    public async Task Serve(HttpContext http, string path)
    {
        if (Find(path, http.Request.Query) is not { } file)
        {
            http.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        long size = file.Length, from = 0, count = size;
        http.Response.Headers.AcceptRanges = "bytes";
        if (!switches.IgnoreRanges
            && RangeHeaderValue.TryParse(http.Request.Headers.Range.ToString(), out var ranges)
            && ranges.Ranges.Count == 1)
        {
            var range = ranges.Ranges.First();
            from = range.From ?? Math.Max(0, size - range.To!.Value);
            count = Math.Min(range.From is null ? size - 1 : range.To ?? size - 1, size - 1) - from + 1;
            if (count <= 0)
            {
                http.Response.StatusCode = StatusCodes.Status416RangeNotSatisfiable;
                http.Response.Headers.ContentRange = $"bytes */{size}";
                return;
            }
            http.Response.StatusCode = StatusCodes.Status206PartialContent;
            http.Response.Headers.ContentRange = $"bytes {from}-{from + count - 1}/{size}";
        }
        http.Response.ContentLength = count;
        http.Response.ContentType = file.Extension switch
        {
            ".html" => "text/html; charset=utf-8",
            ".png" => "image/png",
            _ => "application/octet-stream",
        };
        if (HttpMethods.IsHead(http.Request.Method))
            return;
        var damaged = switches.DamagedAsset is { } end && path.EndsWith(end, StringComparison.OrdinalIgnoreCase);
        var mishap = await switches.Befall(path);
        var cut = switches.CutBodies || mishap == Mishap.Cut;
        if (mishap == Mishap.Dropped)
            http.Abort();
        else if (damaged || cut || switches.AssetBytesPerSecond > 0)
            await SendBadly(http, file, from, count, damaged, cut);
        else
            await http.Response.SendFileAsync(file.FullName, from, count);
    }

    // Names of letters, digits, "_", "-" and ".", none of which begins with a dot, can't lead out of the folder.
    private FileInfo? Find(string path, IQueryCollection query)
    {
        var parts = path.TrimEnd('/').Split('/');
        if (!parts.All(IsName))
            return null;
        var name = Path.Combine([_root, .. parts]);
        // The asset server's files have small letters; a few are asked for with others.
        var small = Path.Combine([_root, .. parts.Take(3), .. parts.Skip(3).Select(part => part.ToLowerInvariant())]);
        // A page can have a version for each scout or event: "scout-3.html" for "scout?scout_id=3".
        var id = query.FirstOrDefault(value => value.Key.EndsWith("_id", StringComparison.Ordinal)).Value.ToString();
        return Open(name) ?? Open(small) ?? (IsName(id) ? Open($"{name}-{id}.html") : null) ?? Open($"{name}.html");
    }

    private FileInfo? Open(string file)
    {
        if (!Path.GetFullPath(file).StartsWith(_root, StringComparison.Ordinal))
            return null;
        if (switches.NewerAssets is { } newer && Path.Combine(newer, file[_root.Length..]) is var other && File.Exists(other))
            return new FileInfo(other);
        return File.Exists(file) ? new FileInfo(file) : null;
    }

    private static bool IsName(string part) =>
        part.Length > 0 && part[0] != '.' && part.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.');

    private async Task SendBadly(HttpContext http, FileInfo file, long from, long count, bool damaged, bool cut)
    {
        var bytes = (await File.ReadAllBytesAsync(file.FullName)).AsSpan((int)from, (int)count).ToArray();
        if (damaged)
            bytes[^1] ^= 0xff;
        var end = cut ? bytes.Length / 2 : bytes.Length;
        var step = switches.AssetBytesPerSecond > 0 ? Math.Max(1, switches.AssetBytesPerSecond / 20) : end;
        for (var sent = 0; sent < end; sent += step)
        {
            await http.Response.Body.WriteAsync(bytes.AsMemory(sent, Math.Min(step, end - sent)));
            await http.Response.Body.FlushAsync();
            if (switches.AssetBytesPerSecond > 0)
                await Task.Delay(50);
        }
        if (cut)
            http.Abort();
    }
}
