namespace K7.Server;

/// <summary>Faults and other days to try a client with. All are off at first; any can change while the server runs.</summary>
public sealed class ServerSwitches
{
    private long _ahead;

    /// <summary>Answer this in place of serving the request, say 432 or 481.</summary>
    public enStatusCode? Status { get; set; }

    /// <summary>The text that goes with status 530.</summary>
    public string? Message { get; set; }

    /// <summary>
    /// The one operation that the faults below and <see cref="Status"/> meet, such as "api/scout/play"; null for all.
    /// </summary>
    public string? Operation { get; set; }

    /// <summary>How long to keep an answer back.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>Send half of each answer and hang up. Assets are cut too.</summary>
    public bool CutBodies { get; set; }

    /// <summary>Serve the request, then hang up without a word.</summary>
    public bool DropAnswers { get; set; }

    /// <summary>Decides for each answer and file, by its path, what befalls it. The answer is kept back until then.</summary>
    public Func<string, Task<Mishap>>? Line { get; set; }

    /// <summary>The end of the path of a file on the asset server that arrives damaged.</summary>
    public string? DamagedAsset { get; set; }

    /// <summary>A folder that lies over the one of the assets: an update has come, with a manifest and what it changes.</summary>
    public string? NewerAssets { get; set; }

    /// <summary>Send assets whole, whatever part was asked for.</summary>
    public bool IgnoreRanges { get; set; }

    /// <summary>How fast assets are sent; 0 for as fast as can be.</summary>
    public int AssetBytesPerSecond { get; set; }

    /// <summary>Announce the end of the service.</summary>
    public bool IsRefund { get; set; }

    /// <summary>Let new players begin with the tutorial behind them.</summary>
    public bool SkipTutorial { get; set; }

    /// <summary>Fixes the dice: with one seed, players who do the same meet the same.</summary>
    public int? DiceSeed { get; set; }

    /// <summary>Lets fixed dice follow from what a player has reached, however often they have asked for a list.</summary>
    public bool SteadyDice { get; set; }

    /// <summary>Decides all that happens by a chance in percent, such as a drop or a great success: always, or never.</summary>
    public bool? Luck { get; set; }

    /// <summary>How far the server's clock runs ahead. It only ever goes forward.</summary>
    public TimeSpan ClockAhead
    {
        get => new(Interlocked.Read(ref _ahead));
        set => Interlocked.Exchange(ref _ahead, Math.Max(value.Ticks, Interlocked.Read(ref _ahead)));
    }

    internal bool Concern(ApiOperation operation) => Operation is null || Operation == operation.Path;

    internal Task<Mishap> Befall(string path) => Line?.Invoke(path) ?? Task.FromResult(Mishap.None);
}
