/*
 * Checks that PlatformException.Of finds a DllNotFoundException inside a
 * TypeInitializationException, takes the one telling line from the loader's list of tried paths,
 * and answers null for an exception of another kind.
 */
using K7.Engine.Platform;

namespace K7.Engine.Tests.Window;

/// <summary>What a player reads where a library can't be loaded, of all that the system says about it.</summary>
public class MissingLibraryTests
{
    [Theory]
    [InlineData("libfontconfig.so.1: cannot open shared object file: No such file or directory")]
    [InlineData("/game/libDrawing.so: failed to map segment from shared object")]
    public void The_reason_is_told_and_not_every_place_that_was_tried(string reason)
    {
        var missing = new DllNotFoundException($"""
            Unable to load shared library 'Drawing' or one of its dependencies.
            /game/Drawing.so: cannot open shared object file: No such file or directory
            {reason}
            /game/Drawing: cannot open shared object file: No such file or directory
            """);
        // The colon right before the reason rules out the raw text, where a line break stands
        // there and another tried path follows.
        Assert.EndsWith($": {reason}", PlatformException.Of(new TypeInitializationException("Drawing", missing))?.Message);
        Assert.Null(PlatformException.Of(new IOException()));
    }
}
