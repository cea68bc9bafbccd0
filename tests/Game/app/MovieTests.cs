/*
 * Plays a film of one second, made on the spot, through AppMovieManager, and compares the packed
 * openings with the length of their music. Create writes the film whole and damaged, adds the
 * manager and returns a player, whose status the tests follow frame by frame. The film names its
 * music by sheet and cue; a test that wants to hear it adds that sheet first, and without it the
 * film still runs to its end.
 */
using K7.Engine.Animation;
using K7.Engine.Assets;
using K7.Engine.Graphics;
using K7.Engine.Movies;
using K7.Engine.Scene;
using K7.Engine.Ui;

namespace K7.Game.Tests.app;

public sealed class MovieTests : PlayedGame
{
    private const string Sheet = "Sound003/Sound003_001_001";

    [Theory]
    [InlineData("movies/film.usm", MovieStatus.PlayEnd)]
    [InlineData("missing", MovieStatus.Error)]
    [InlineData("damaged.usm", MovieStatus.Error)]
    public void Whoever_waits_for_a_film_hears_of_its_end_once(string file, MovieStatus end)
    {
        // Both "movies/film.usm" and the bare "film" of the next test reach movie/film.usm, so
        // neither the folder nor the ending has to match.
        var (ends, player) = (0, Create(file));
        player.Play(() => ends++);
        Assert.False(player.IsPause);
        StepUntil(() => ends > 0);
        // Five more frames give a second call the chance to show itself.
        Step(5);
        Assert.Equal((1, end), (ends, player.Status));
    }

    [Fact]
    public void A_film_goes_with_its_music_and_stands_while_it_is_held()
    {
        AddSheet(Sheet, "theme");
        var player = Create("film");
        var screen = player.GetComponent<Picture>()!;
        player.Play(null);
        StepUntil(() => player.Status == MovieStatus.Playing);
        Assert.Equal(200, screen.Texture?.Width);

        var sheet = AppCueSheetManager.getCueSheet("Sound003_001_001")!;
        Wait(0.5);
        player.Pause();
        // Pausing twice needs only one Resume, as pauses aren't counted.
        player.Pause();
        Wait(2);
        // The music stands at the 500 milliseconds played before the pause, though two seconds
        // have gone by.
        Assert.Equal((MovieStatus.Playing, 500), (player.Status, sheet.getTime("theme")));
        player.Resume();
        // Half a second before the pause and 0.6 after it are more than the film's one second.
        Wait(0.6);
        Assert.Equal(MovieStatus.PlayEnd, player.Status);

        AppMovieManager.RemovePlayerAll();
        // Removing the players also takes the picture off the screen, and a removed player counts
        // as paused.
        Assert.Equal((true, false, null), (player.IsPause, screen.Enabled, screen.Texture));
        Wait(0.6);
        Assert.Equal(Engine.Audio.PlaybackState.Removed, sheet.getCueState("theme"));
    }

    [Fact]
    public void A_film_needs_a_picture_to_be_shown_on()
    {
        Managers.AddComponent<AppMovieManager>();
        Assert.Null(AppMovieManager.CreatePlayer("film", new SceneObject("Nothing")));
    }

    /// <summary>The films are cut to the beat, so a change to the music can leave them behind.</summary>
    [Theory]
    [InlineData("op_movie")]
    [InlineData("op_movie_2_1")]
    public void The_opening_ends_with_its_music(string name)
    {
        var film = Movie.FromBytes(File.ReadAllBytes(Packed($"Movie/{name}.usm")));
        var sound = Run.Mixer.Register("film", Packed($"Sound/{film.SheetPath}.acb"), null);
        // The sound's length is in milliseconds and the film's in seconds; they may differ by one
        // second either way.
        Assert.InRange(film.Length - sound.LengthOf(film.Cue) / 1000f, -1, 1);
    }

    /// <summary>
    /// Packed files bear names made from the lower-cased path, so the path must be lowered before
    /// it is renamed.
    /// </summary>
    private static string Packed(string path) =>
        Path.Combine(
            AppContext.BaseDirectory, "content", "assets", ServerNames.Resources + ServerNames.Rename(path.ToLowerInvariant()));

    /// <summary>A second of film, whole and damaged, and a player for a file.</summary>
    private AppMoviePlayer Create(string file)
    {
        using var picture = new MemoryStream();
        new PixelImage(1, 1, [1, 2, 3, 255]).SavePng(picture);
        var film = new Movie(200, 100, Sheet, "theme", [new MoviePicture(10, 10, picture.ToArray())],
            [new MovieScene(0, 1, [], [new MovieLayer(
                0, false, 1, default, [new MotionTrack("", "x", [new MotionKey(0, 5, Ease.Linear)])])])]).ToBytes();
        Directory.CreateDirectory(AppAssetManager.PathResource + "movie");
        File.WriteAllBytes(AppAssetManager.PathResource + "movie/film.usm", film);
        // Flips one bit near the end in the same array, so the whole film has to be written before
        // this.
        film[^9] ^= 1;
        File.WriteAllBytes(AppAssetManager.PathResource + "movie/damaged.usm", film);

        Managers.AddComponent<AppMovieManager>();
        var screen = new SceneObject("Screen");
        screen.AddComponent<Picture>();
        return AppMovieManager.CreatePlayer(file, screen)!;
    }

    /// <summary>
    /// Runs at most 5000 frames, with a millisecond of real time after each for work on other
    /// threads. The last check turns a wait in vain into a failure.
    /// </summary>
    private void StepUntil(Func<bool> condition)
    {
        for (var i = 0; i < 5000 && !condition(); i++, Thread.Sleep(1))
            Step();
        Assert.True(condition());
    }
}
