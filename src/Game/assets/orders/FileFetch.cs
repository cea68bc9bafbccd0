using System.Buffers;
using System.Net;
using System.Net.Http.Headers;
using K7.Api;
using K7.Engine.Assets;

namespace K7.Game;

using ErrorType = AppResource.ErrorType;

/// <summary>
/// One try to bring a file from a server to the disk. It receives, writes and sums up on other threads, while the main
/// thread looks in once a frame. The file grows beside its place and moves there when it is whole and right, so whatever
/// lies in its place can be used.
/// </summary>
internal sealed class FileFetch
{
    // Hundreds may be on their way over a slow line, each with one.
    private const int BufferSize = 1 << 16;

    private readonly string _url;
    private readonly string _file;
    private readonly AppAsset? _asset;
    private readonly CancellationTokenSource _abort = new();
    private readonly Task<ErrorType> _work;
    private long _size;
    private long _sizeMax;
    private ulong _sum = Fnv64.Start;
    private bool _isOnDisk;

    /// <param name="asset">What the catalogue says of the file. Without it, the server's word on its length counts.</param>
    /// <param name="before">The try before, where this one goes on.</param>
    public FileFetch(string url, string file, AppAsset? asset, FileFetch? before)
    {
        (_url, _file, _asset) = (url, file, asset);
        _sizeMax = asset?.Size ?? 0;
        _work = Background.Run(() => Run(before));
    }

    public bool IsOver => _work.IsCompleted;

    /// <summary>How it ended; <see cref="ErrorType.None"/> when the file is in its place.</summary>
    public ErrorType Result => _work.GetAwaiter().GetResult();

    /// <summary>Bytes that lie on the disk.</summary>
    public long Size => Volatile.Read(ref _size);

    /// <summary>Bytes that the file will have; 0 while nobody knows.</summary>
    public long SizeMax => Volatile.Read(ref _sizeMax);

    /// <summary>Whether the server says that it has no such file.</summary>
    public bool IsMissing { get; private set; }

    private string Part => _file + ".part";

    /// <summary>Ends the try. A later one can go on with what it has.</summary>
    public void Cancel() => _abort.Cancel();

    /// <summary>Ends the try for good. When this returns, nothing of it is left on the disk.</summary>
    public void Discard()
    {
        _abort.Cancel();
        if (Result != ErrorType.None)
            Delete();
    }

    private async Task<ErrorType> Run(FileFetch? before)
    {
        if (before is not null)
        {
            await before._work;
            (_size, _sum) = (before._size, before._sum);
        }
        try
        {
            return await Receive(_abort.Token);
        }
        catch (OperationCanceledException) when (_abort.IsCancellationRequested)
        {
            return ErrorType.Abort;
        }
        catch (OperationCanceledException)
        {
            return ErrorType.TimeOut;
        }
        catch (Exception e) when (e is HttpRequestException || AppPath.IsStorageFailure(e))
        {
            Log.Warning($"{_url}: {e.Message}");
            return _isOnDisk ? ErrorType.Write : ErrorType.Web;
        }
    }

    private async Task<ErrorType> Receive(CancellationToken cancel)
    {
        if (!Uri.TryCreate(_url, UriKind.Absolute, out var url) || !Http.IsSafe(url))
            return Refuse("no address to download from");
        using var request = new HttpRequestMessage(HttpMethod.Get, url);
        if (_size > 0)
            request.Headers.Range = new RangeHeaderValue(_size, null);
        using var response = await Http.Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel);
        var goesOn = response.StatusCode == HttpStatusCode.PartialContent && response.Content.Headers.ContentRange?.From == _size;
        if (!goesOn)
            Restart(); // whatever was asked for: this answer is the whole file, or none
        IsMissing = response.StatusCode == HttpStatusCode.NotFound;
        if (!goesOn && response.StatusCode != HttpStatusCode.OK)
            return Refuse($"status {(int)response.StatusCode}");
        if (_asset is null)
            Volatile.Write(ref _sizeMax, _size + (response.Content.Headers.ContentLength ?? 0));
        if (PluginManager.GetStorageEmpty() is >= 0 and var free && free <= _sizeMax - _size)
            return ErrorType.Storage;
        await Save(await response.Content.ReadAsStreamAsync(cancel), cancel);
        if (_size == _sizeMax && (_asset is null || _sum == _asset.Checksum))
        {
            _isOnDisk = true;
            VirusScanner.Outlast(() =>
            {
                if (_asset is null)
                    File.Move(Part, _file, overwrite: true);
                else
                    _asset.Accept(Part);
            });
            return ErrorType.None;
        }
        Restart();
        Delete();
        return ErrorType.Hash;
    }

    private async Task Save(Stream content, CancellationToken cancel)
    {
        _isOnDisk = true;
        AppPath.CreateOwn(Path.GetDirectoryName(_file)!);
        await using var part = new FileStream(Part, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, bufferSize: 0);
        // A full disk may have taken a piece more than was counted.
        part.SetLength(_size);
        part.Seek(0, SeekOrigin.End);
        var buffer = ArrayPool<byte>.Shared.Rent(BufferSize);
        try
        {
            // Whoever sends more than the file has is not waited for.
            while (_size <= _sizeMax)
            {
                _isOnDisk = false;
                var count = await content.ReadAsync(buffer, cancel);
                if (count == 0)
                    return;
                _isOnDisk = true;
                part.Write(buffer, 0, count);
                _sum = Fnv64.Of(buffer.AsSpan(0, count), _sum);
                Volatile.Write(ref _size, _size + count);
            }
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(buffer);
        }
    }

    private ErrorType Refuse(string reason)
    {
        Log.Warning($"{_url}: {reason}");
        return ErrorType.Web;
    }

    private void Restart()
    {
        Volatile.Write(ref _size, 0);
        _sum = Fnv64.Start;
    }

    private void Delete()
    {
        try
        {
            if (File.Exists(Part))
                File.Delete(Part);
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
        }
    }
}
