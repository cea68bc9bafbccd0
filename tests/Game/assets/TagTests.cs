/*
 * Checks that objects attached to a tag end when the tag is released, and that nested scopes
 * decide which tag is current. The constructor adds AppTagManager to a fresh game, and both tests
 * work through its static methods.
 */
using K7.Engine.Scene;
using static K7.Engine.Scene.Presence;

namespace K7.Game.Tests.assets;

public sealed class TagTests : SavedGame
{
    public TagTests()
    {
        Restart();
        Managers.AddComponent<AppTagManager>();
    }

    [Fact]
    public void What_a_tag_owns_goes_with_it()
    {
        // The third object is attached with null for a tag and then hung below the "Dialog"
        // object, so it has to go along with its parent.
        var (kept, gone, below) = (Make("Screen"), Make("Dialog"), Make(null));
        below.SetParent(gone);
        var forever = Make(AppTag.Static);
        var hidden = new SceneObject("", gone);
        hidden.SetActive(false);
        AppTagManager.Attach(hidden, "Hidden");
        Assert.Equal("Dialog", AppTag.GetParentTagName(new SceneObject("", gone)));

        AppTagManager.ReleaseTags("Dialog");
        AppTagManager.ReleaseTags(AppTag.Static);
        // A frame is played before looking, so that the released objects have had the time to end.
        World.Current.Frame(0.01);
        Assert.Equal((true, false, false, true), (Alive(kept), Alive(gone), Alive(below), Alive(forever)));

        // What never woke can't report its end; it is forgotten all the same.
        AppTagManager.ReleaseTags("Nobody");
        Assert.Equal(["Screen", AppTag.Static], AppTagManager.Tags.Select(tag => tag.Tag));
        AppTagManager.ReleaseAll();
        // ReleaseAll takes "Screen" but spares the static tag, just as releasing that tag by name
        // did.
        Assert.Equal((false, true), (Alive(kept), Alive(forever)));
    }

    [Fact]
    public void Scopes_name_the_tag_of_what_names_none()
    {
        using (AppTagManager.CreateLocal("Outer"))
        {
            using (AppTagManager.CreateLocal("Inner"))
                Assert.Equal("Inner", AppTagManager.Tag);
            Assert.Equal("Outer", AppTagManager.Tag);
            // This scope is never disposed. When the outer one ends, "Forgotten" is on top where
            // "Outer" is expected, and the mismatch is written to the error report.
            AppTagManager.CreateLocal("Forgotten");
        }
        Assert.Contains("AppTagManager PopTag Error:Outer :pop: Forgotten", AppErrorReportManager.Read());
    }

    private static SceneObject Make(string? tag)
    {
        var target = new SceneObject("");
        AppTagManager.Attach(target, tag);
        return target;
    }
}
