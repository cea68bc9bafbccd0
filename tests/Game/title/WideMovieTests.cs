using K7.Game.Tests.ui;

namespace K7.Game.Tests.title;

/// <summary>The opening movie on a screen that is wider than ours ever is.</summary>
public sealed class WideMovieTests() : ScreenTest(1280, 640)
{
    [Fact]
    public void The_wide_film_is_shown_on_a_surface_of_its_own_size()
    {
        var screen = Make("MovieMain screenObj=Film\n  SpriteTexture Film");
        screen.GetComponent<MovieMain>()!.onAwake();
        var surface = screen.GetComponentInChildren<SpriteTexture>()!;
        Assert.Equal((AppSceneMovie.MoviePath_2_1, 932, 600), (AppSceneMovie.MoviePath, surface.Width, surface.Height));
    }
}
