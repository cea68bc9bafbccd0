namespace K7.Packer.Packing;

/// <summary>
/// A piece of work that makes one or more files. It is done again only when its digest, which covers all that it reads and
/// the code that does it, differs from the last time. Jobs run side by side.
/// </summary>
public sealed record Job(string Name, string Digest, Func<IEnumerable<PackedFile>> Make)
{
    /// <summary>Whether others read what this job packs; they then wait for it.</summary>
    public bool IsFirst { get; init; }

    /// <summary>Whether it is a quick one that waits for the first ones, and so had better let all others go ahead.</summary>
    public bool IsLast { get; init; }
}
