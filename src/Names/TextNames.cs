using System.Text;
using K7.Packer.Texts;

namespace K7.Names;

/// <summary>Makes the names under which code asks for texts: the list of categories, and an enumeration for each.</summary>
public static class TextNames
{
    private const string Head = """
        // Made by the build from content/texts.
        namespace K7.Game;


        """;

    /// <summary>Writes the files that changed, and removes those of categories that are gone.</summary>
    public static void Save(string texts, string folder)
    {
        var source = TextSource.Read(texts);
        var files = source.Categories.ToDictionary(category => $"FixedStringAppString{category.Name}.cs", MakeTexts);
        files["FixedStringAppCategory.cs"] = MakeCategories(source);
        Directory.CreateDirectory(folder);
        foreach (var old in Directory.GetFiles(folder, "*.cs"))
            if (!files.ContainsKey(Path.GetFileName(old)))
                File.Delete(old);
        foreach (var (name, code) in files)
            CodeFile.Write(Path.Combine(folder, name), code);
    }

    private static string MakeCategories(TextSource source)
    {
        var code = new StringBuilder(Head);
        code.Append($$"""
            /// <summary>The groups in which texts are loaded, and the names under which the text database keeps them.</summary>
            public static class FixedStringAppCategory
            {
                public const int CATEGORY_COUNT = {{source.Categories.Count}};


            """);
        foreach (var category in source.Categories)
            code.Append($"    public const string {category.Name} = \"{category.Name}\";\n");
        code.Append("""

                private static readonly string[] Names =
                [

            """);
        foreach (var category in source.Categories)
            code.Append($"        {category.Name},\n");
        code.Append("""
                ];

                public enum ID
                {

            """);
        foreach (var category in source.Categories)
            code.Append($"        /// <summary>{category.Purpose}</summary>\n        {category.Name} = {category.Id},\n");
        code.Append("""
                }

                /// <summary>The category's name in the text database; nothing for a value that is none.</summary>
                public static string? GetCategoryAsString(ID id) => (uint)id < CATEGORY_COUNT ? Names[(int)id] : null;
            }

            """);
        return code.ToString();
    }

    private static string MakeTexts(TextCategory category)
    {
        var code = new StringBuilder(Head);
        code.Append($$"""
            /// <summary>{{category.Purpose}}</summary>
            public static class FixedStringAppString{{category.Name}}
            {
                public const int STRING_COUNT = {{category.Entries.Count}};

                public enum ID
                {

            """);
        foreach (var entry in category.Entries.OrderBy(entry => entry.Id))
            code.Append($"        {entry.Name} = {entry.Id},\n");
        code.Append("""
                }
            }

            """);
        return code.ToString();
    }
}
