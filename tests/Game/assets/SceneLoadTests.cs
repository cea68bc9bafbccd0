/*
 * Loads two scenes with the same content through MultiSceneManager and checks which are there
 * after each request. The scene files are served and downloaded first, so that a request needs no
 * more than the single Step that After grants it.
 */
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Packer.Packing;
using TovarLib;
using static TovarLib.MultiSceneManager;

namespace K7.Game.Tests.assets;

/// <summary>The framework's scenes, from their files.</summary>
public sealed class SceneLoadTests : AssetGame
{
    [Fact]
    public void A_scene_comes_beside_the_others_or_in_their_place_within_a_frame()
    {
        var root = new TemplateNode { Components = { new() { Type = nameof(MultiSceneRoot) } } }.ToBytes();
        PackedFile[] scenes = [new("Scene/Foyer.prefab", root), new("Scene/Wings.prefab", root)];
        Serve(scenes);
        FetchManifest();
        Array.ForEach(scenes, scene => Ask(scene.Path));
        StepUntil(() => !AppResourceManager.IsDownload);
        var manager = new SceneObject("MultiSceneManager").AddComponent<MultiSceneManager>();
        Step();

        Assert.Equal(["Foyer"], After("Foyer", RequestOp.LoadAdd));
        Assert.Equal(["Foyer", "Wings"], After("Wings", RequestOp.LoadAdd));
        var wings = manager.GetRootList()["Wings"];
        Assert.Equal(["Wings"], After("Wings", RequestOp.Load));
        // The names alone can't tell a reloaded scene from one that stayed, so the root from
        // before the Load is compared with the one after it.
        Assert.NotSame(wings, manager.GetRootList()["Wings"]);

        string[] After(string name, RequestOp op)
        {
            manager.Request(name, op);
            Step();
            // Names are sorted because the keys of the root list promise no order, and only those
            // that isExistScene confirms are counted.
            return [.. manager.GetRootList().Keys.Where(manager.isExistScene).Order()];
        }
    }
}
