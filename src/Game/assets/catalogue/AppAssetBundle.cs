using K7.Engine.Assets;

namespace K7.Game;

/// <summary>
/// A file of the asset server that the game loads as an object. All who load it share the one object; it lives as long as
/// any tag holds it, be it for itself or for another asset that needs it.
/// </summary>
public sealed class AppAssetBundle(string name, ulong checksum, uint size, bool isProtect) : AppAsset(name, checksum, size)
{
    // Neither frees the object when it ends: the manager does, once both have.
    private readonly AppTagPointer m_tagObject = new(null);
    private readonly AppTagPointer m_tagDependencyOpen = new(null);
    private AppAssetBundle[] m_dependencies = [];
    private AppAssetBundle[]? _needs;
    private Task<DecodedAsset?>? _reading;

    /// <summary>The object, while it is loaded.</summary>
    public object? Obj { get; internal set; }

    /// <summary>Set while the object is built, which may ask for others that ask for this one.</summary>
    internal bool IsInTheMaking { get; set; }

    internal bool IsHeld => m_tagObject.IsUse || m_tagDependencyOpen.IsUse;

    /// <summary>What the manifest says that this asset names.</summary>
    internal AppAssetBundle[] Dependencies
    {
        set
        {
            m_dependencies = value;
            _needs = null;
        }
    }

    /// <summary>All that must be there to load this one, what others build on first.</summary>
    internal AppAssetBundle[] Needs
    {
        get
        {
            if (_needs is not null)
                return _needs;
            var found = new List<AppAssetBundle>();
            Collect(found, [this]);
            return _needs = [.. found];
        }
    }

    /// <summary>Takes one hold for the tag, and keeps all that the object needs until the tag is released.</summary>
    internal void Hold(string tagName)
    {
        m_tagObject.Add(tagName);
        foreach (var need in Needs)
            if (!need.m_tagDependencyOpen.Has(tagName))
                need.m_tagDependencyOpen.Add(tagName);
    }

    /// <summary>Gives one hold back.</summary>
    internal void ReleaseObject(string tagName) => m_tagObject.Sub(tagName);

    /// <summary>Gives all of the tag's holds back.</summary>
    internal void ReleaseTag(string tagName)
    {
        m_tagObject.Clear(tagName);
        m_tagDependencyOpen.Sub(tagName);
    }

    /// <summary>Gives all holds back.</summary>
    internal void Release()
    {
        m_tagObject.Clear();
        m_tagDependencyOpen.Clear();
    }

    /// <summary>Reads and unpacks the file beside the frames, and all that it needs at the same time.</summary>
    internal Task BeginReading()
    {
        foreach (var need in Needs)
            need.ReadAhead();
        ReadAhead();
        return Background.All(Needs.Append(this).Select(asset => asset._reading ?? Task.CompletedTask));
    }

    /// <summary>What was read, handed over once; nothing when the file is missing or damaged. Waits when it must.</summary>
    internal DecodedAsset? TakeRead()
    {
        var read = _reading is null ? Read() : _reading.GetAwaiter().GetResult();
        _reading = null;
        return read;
    }

    internal void ForgetRead() => _reading = null;

    private void ReadAhead()
    {
        if (Obj is null)
            _reading ??= Background.Run(Read);
    }

    private DecodedAsset? Read()
    {
        if (ReadVerified() is not { } bytes)
            return null;
        if (isProtect && bytes.Length >= Container.Signature.Length)
            Container.Signature.CopyTo(bytes);
        return DecodedAsset.Read(bytes);
    }

    private void Collect(List<AppAssetBundle> found, HashSet<AppAssetBundle> seen)
    {
        foreach (var asset in m_dependencies)
        {
            if (!seen.Add(asset))
                continue;
            asset.Collect(found, seen);
            found.Add(asset);
        }
    }
}
