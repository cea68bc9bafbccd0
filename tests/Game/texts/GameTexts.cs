using System.Runtime.CompilerServices;
using K7.Engine.Scene;
using K7.Packer.Texts;
using TovarLib;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game.Tests;

/// <summary>The texts that players read, for tests that compare sentences.</summary>
internal static class GameTexts
{
    /// <param name="names">Texts that the world adds: category, number, text.</param>
    public static async Task Load(
        SceneObject managers, Category[] categories, params (Category Category, int Id, string Text)[] names)
    {
        var source = TextSource.Read(Path.GetFullPath(Path.Combine(Here(), "../../../../content/texts")));
        foreach (var (category, id, text) in names)
            source.Add($"{category}", new TextEntry($"Name{id}", id, text));
        File.WriteAllBytes(AppPath.GetPath(TextDatabase.FileName, AppPath.Type.Local), TextDatabase.Make(source));
        var texts = managers.AddComponent<FixedStringManager>();
        foreach (var category in categories.Concat(names.Select(name => name.Category)).Distinct())
        {
            texts.LoadCategoryAsync(category);
            while (!texts.IsLoaded(category))
                await Task.Delay(1);
        }
    }

    private static string Here([CallerFilePath] string file = "") => file;
}
