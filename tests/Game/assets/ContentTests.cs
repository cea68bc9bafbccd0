/*
 * Checks that code and content fit together. One test downloads everything in the manifest, looks
 * up each complete path found among the game assembly's strings, then loads all templates and
 * inspects the component fields that should hold objects. The other checks that each scene type
 * said to have a class names one that exists and is an IAppScene.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Game.Tests.assets;

/// <summary>Holds the code against the content that it names.</summary>
public sealed class ContentTests : StartedGame
{
    private const string Tag = "Test";

    private readonly NullabilityInfoContext _nullability = new();

    [Fact]
    public void What_the_code_names_is_there_and_whole()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        var assets = AppResourceManager.AssetManager!.Assets;
        // Everything must be here first, as the templates are loaded below without waiting.
        SysDownload.Download(assets.Keys, Tag);
        Driver.WaitUntil(() => !AppResourceManager.IsDownload, "all files", 120);
        Assert.DoesNotContain(NamedPaths(), path => !assets.ContainsKey(path.ToLowerInvariant()) && !IsBuiltIn(path));

        // Clears what the start of the game has logged, so that MissingThings tells only of the
        // templates loaded below.
        Log.Forget();
        var lacking = new List<string>();
        // Tells for each nullable field whether at least one template fills it.
        var optional = new Dictionary<string, bool>();
        foreach (var path in assets.Keys.Where(path => path.EndsWith(".prefab")))
            foreach (var component in AppResourceManager.Load<SceneObject>(path, Tag)!.GetComponentsInChildren<Component>(
                includeInactive: true))
                foreach (var part in PartsOf(component))
                {
                    // The field's declared nullability decides: an empty field that isn't nullable
                    // is an error in that template, while a nullable one only has to be filled
                    // somewhere.
                    var (name, isFilled) = ($"{part.DeclaringType!.Name}.{part.Name}", part.GetValue(component) is not null);
                    if (_nullability.Create(part).ReadState == NullabilityState.Nullable)
                        optional[name] = isFilled || optional.GetValueOrDefault(name);
                    else if (!isFilled)
                        lacking.Add($"{name} in {path}");
                }
        Assert.Empty(Log.MissingThings);
        Assert.Empty(lacking);
        // A nullable field that stays empty everywhere is legal, so it is written to the test's
        // output and fails nothing.
        foreach (var (name, _) in optional.Where(part => !part.Value))
            TestContext.Current.TestOutputHelper!.WriteLine($"No template has {name}.");
    }

    [Fact]
    public void Every_scene_has_its_class() =>
        Assert.All(Enum.GetValues<AppSceneType.SceneType>().Where(AppSceneType.HasClass).Select(AppSceneType.ClassNameOf),
            name => Assert.True(ComponentTypes.Find(name)?.IsAssignableTo(typeof(IAppScene)), name));

    /// <summary>The complete paths among all texts of the game's code.</summary>
    private static IEnumerable<string> NamedPaths()
    {
        // Reads the assembly as a file, because reflection doesn't list the string literals inside
        // methods.
        using var file = new PEReader(File.OpenRead(typeof(App).Assembly.Location));
        var code = file.GetMetadataReader();
        // Offset 0 of this heap holds the empty entry, so the walk starts at 1 and ends at the nil
        // handle. "Prefab/Box.prefab" is taken; "Prefab/Box" has no ending, and
        // "Prefab/{0}.prefab" is only a pattern, so both are passed over.
        for (var at = MetadataTokens.UserStringHandle(1); !at.IsNil; at = code.GetNextHandle(at))
            if (code.GetUserString(at) is var text && text.Contains('/') && !text.Contains('{')
                && Path.GetExtension(text) is ".prefab" or ".asset" or ".motion")
                yield return text;
    }

    /// <summary>The fields of the game's own components that hold other objects or components.</summary>
    private static IEnumerable<FieldInfo> PartsOf(Component component) => AuthoredFields.Of(component.GetType()).Where(field =>
        field.DeclaringType!.Assembly == typeof(App).Assembly
        && (field.FieldType == typeof(SceneObject) || field.FieldType.IsAssignableTo(typeof(Component))));

    private static bool IsBuiltIn(string path) => GameRun.Current.BuiltIn.Paths.Contains(path, StringComparer.OrdinalIgnoreCase);
}
