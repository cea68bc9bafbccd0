using System.Buffers;
using K7.Engine.Assets;

namespace K7.Game;

/// <summary>
/// One file of the asset server: what the catalogue says of it, and whether the copy on the disk is right. A copy is read
/// and summed up once in a run. Any thread may ask for that.
/// </summary>
public class AppAsset(string name, ulong checksum, uint size)
{
    private readonly Lock _checking = new();
    private volatile bool _isVerified;

    /// <summary>The path in the catalogue, in small letters.</summary>
    public string Name { get; } = name;

    public ulong Checksum { get; } = checksum;

    public uint Size { get; } = size;

    /// <summary>Whether the copy was found right in this run.</summary>
    public bool IsVerified => _isVerified;

    public string FullName => AppAssetManager.PathResource + Name;

    /// <summary>The download under way, if any.</summary>
    internal AppAssetOrder? Order { get; set; }

    public bool IsSame(ulong checksum, uint size) => Checksum == checksum && Size == size;

    /// <summary>The sum by which the catalogue knows a file's content.</summary>
    public static ulong GetFnv64(ReadOnlySpan<byte> bytes) => Fnv64.Of(bytes);

    /// <summary>Fetches the file, unless it is here. All who ask meanwhile wait for the one download.</summary>
    /// <param name="finishDel">Runs with the file's path when it is here, at once if it is.</param>
    public AppResourceManager.Request Download(string tagName, Action<string>? finishDel)
    {
        if (Verify())
        {
            finishDel?.Invoke(Name);
            return AppResourceManager.Request.Done();
        }
        if (Order is null)
        {
            Order = new AppAssetOrder(
                Name, AppAssetManager.Url + AppAssetOrder.GetRename(Name), FullName, this, isNoUI: false);
            AppResourceManager.AssetManager!.Add(Order);
        }
        return Order.Add(tagName, finishDel, withUI: true);
    }

    /// <summary>Whether the copy is there and right. One that isn't is deleted.</summary>
    public bool Verify()
    {
        if (_isVerified)
            return true;
        lock (_checking)
            return _isVerified || Check(Sum);
    }

    /// <summary>
    /// The same before anybody asks, so that whoever does needn't wait. A copy that is wrong stays for them: by now it may be that of
    /// another catalogue.
    /// </summary>
    internal void VerifyAhead()
    {
        lock (_checking)
            _isVerified = _isVerified || IsRight(Sum);
    }

    /// <summary>The same by the size alone, which reads nothing.</summary>
    public bool SimpleVerify()
    {
        if (_isVerified)
            return true;
        lock (_checking)
        {
            var file = new FileInfo(FullName);
            if (!file.Exists)
                return false;
            if (file.Length == Size)
                return true;
            Destroy();
            return false;
        }
    }

    /// <summary>
    /// A new copy, which was found right, takes its place. Not while another thread looks for one there: it would find none, and
    /// then delete this one.
    /// </summary>
    public void Accept(string copy)
    {
        lock (_checking)
        {
            File.Move(copy, FullName, overwrite: true);
            _isVerified = true;
        }
    }

    /// <summary>Deletes the copy.</summary>
    public void Destroy()
    {
        lock (_checking)
            try
            {
                _isVerified = false;
                // Of what was never fetched, not even the folder may be there.
                if (File.Exists(FullName))
                    File.Delete(FullName);
            }
            catch (Exception e) when (AppPath.IsStorageFailure(e))
            {
                Log.Warning(e.Message);
            }
    }

    /// <summary>The copy's bytes, or nothing when it is missing or wrong. They are read once, checked or not.</summary>
    protected byte[]? ReadVerified()
    {
        lock (_checking)
        {
            byte[]? bytes = null;
            var isRight = Check(file =>
            {
                bytes = new byte[file.Length];
                file.ReadExactly(bytes);
                return _isVerified ? Checksum : GetFnv64(bytes);
            });
            return isRight ? bytes : null;
        }
    }

    private bool Check(Func<FileStream, ulong> sum)
    {
        if (!IsRight(sum))
            Destroy();
        else
            _isVerified = true;
        return _isVerified;
    }

    private bool IsRight(Func<FileStream, ulong> sum)
    {
        // Much of what is asked for was never fetched, and an exception takes its time.
        if (!File.Exists(FullName))
            return false;
        try
        {
            using var file = new FileStream(FullName, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, bufferSize: 0);
            return file.Length == Size && sum(file) == Checksum;
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
            return false;
        }
    }

    private static ulong Sum(FileStream file)
    {
        var buffer = ArrayPool<byte>.Shared.Rent(1 << 18);
        var sum = Fnv64.Start;
        for (int count; (count = file.Read(buffer)) > 0;)
            sum = Fnv64.Of(buffer.AsSpan(0, count), sum);
        ArrayPool<byte>.Shared.Return(buffer);
        return sum;
    }
}
