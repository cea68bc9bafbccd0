/*
 * Asks for the movie that fits the screen's aspect and takes the size from the reply's headers.
 * MovieSize doesn't wait for the answer: the request runs in the background, and a successful one
 * posts the finished text.
 */
namespace K7.Game;

/// <summary>Asks the asset server how large the opening movie is. A query that fails changes nothing.</summary>
public sealed class GetMovieSize
{
    public const string MoviePath_16_9 = "movie/op_movie.usm";
    public const string MoviePath_2_1 = "movie/op_movie_2_1.usm";
    public const string MoviePath_16_9_Size = "【38.78MB】";
    public const string MoviePath_2_1_Size = "【56.26MB】";

    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(18);

    /// <summary>The answer, which also goes to <see cref="TitleMenuMain.MaxSize"/> for all who show it.</summary>
    public string? MaxSize { get; private set; }

    public void MovieSize()
    {
        var url = AppAssetManager.Url + AppAssetOrder.GetRename(AppView.IsAspectOver ? MoviePath_2_1 : MoviePath_16_9);
        // Taken before the background work starts, so that the result is posted to the world of
        // the caller.
        var world = World.Current;
        Background.Run(async () =>
        {
            try
            {
                using var patience = new CancellationTokenSource(Limit);
                // The wait ends with the headers, so the movie itself isn't read just to learn its
                // length.
                using var reply = await Http.Client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, patience.Token);
                if (!reply.IsSuccessStatusCode)
                    return;
                // 1048576 is 1024 × 1024, so a length of 40894464 bytes reads 【39.00MB】.
                var size = SysString.Format("【{0:0.00}MB】", (reply.Content.Headers.ContentLength ?? 0) / 1048576.0);
                world.Post(() => TitleMenuMain.MaxSize = MaxSize = size);
            }
            catch (Exception e) when (e is HttpRequestException or OperationCanceledException)
            {
                App.LogWarning($"The movie's size is unknown: {e.Message}");
            }
        });
    }
}
