using System.Text;

namespace K7.Names;

/// <summary>
/// Makes the names under which code asks for templates: a class for each folder below content/Prefab, with a constant for
/// each template and the list of them.
/// </summary>
public static class TemplatePaths
{
    private const string Dialogs = "UI/Dialog";

    /// <param name="folder">Where the game keeps its paths: the list of those it fetches by the folder, and this code.</param>
    public static void Save(string templates, string folder) =>
        CodeFile.Write(Path.Combine(folder, "SysPath.Prefab.cs"),
            Make(templates, File.ReadAllLines(Path.Combine(folder, "templates.txt"))));

    private static string Make(string templates, string[] lists)
    {
        var root = new Folder("Prefab");
        foreach (var file in Directory.EnumerateFiles(templates, "*.prefab", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal))
        {
            var path = Path.GetRelativePath(templates, file).Replace('\\', '/');
            root.At(Path.GetDirectoryName(path)!).Files.Add(Path.GetFileNameWithoutExtension(path));
        }
        var at = root;
        foreach (var line in lists.Where(line => line.Length > 0 && line[0] != '#'))
            if (line[0] == ' ')
                at.Listed.AddRange(line.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Entry.Parse));
            else
                at = root.At(line.Trim());

        var code = new StringBuilder("""
            // Made by the build from content/Prefab and templates.txt.
            using System.Collections.ObjectModel;

            namespace K7.Game;

            public static partial class SysPath
            {

            """);
        root.Write(code, 1);
        code.Append($$"""

                /// <summary>The parts that all dialogs share, by short names.</summary>
                public static class Dialog
                {
                    public static class Prefab
                    {

            """);
        foreach (var entry in root.At(Dialogs).Listed.Where(entry => entry.HasShortName))
            code.Append($"            public const string {entry.Name} = SysPath.Prefab.UI.Dialog.Path_{entry.Name};\n");
        return code.Append("        }\n    }\n}\n").ToString();
    }

    /// <summary>A template that code fetches with its whole folder, whether there is such a file yet or not.</summary>
    private sealed record Entry(string Name, string File, bool HasShortName)
    {
        public static Entry Parse(string word)
        {
            var names = word.TrimStart('-').Split('=');
            return new Entry(names[0], names[^1], word[0] != '-');
        }
    }

    private sealed class Folder(string path)
    {
        private readonly SortedDictionary<string, Folder> _folders = new(StringComparer.Ordinal);

        public readonly List<string> Files = [];
        public readonly List<Entry> Listed = [];

        public Folder At(string below)
        {
            var at = this;
            var full = path;
            foreach (var name in below.Replace('\\', '/').Split('/', StringSplitOptions.RemoveEmptyEntries))
            {
                full += "/" + name;
                at = at._folders.TryGetValue(name, out var next) ? next : at._folders[name] = new Folder(full);
            }
            return at;
        }

        public void Write(StringBuilder code, int depth)
        {
            var indent = new string(' ', 4 * depth);
            var listed = Listed.Count > 0 ? Listed : Files.ConvertAll(file => new Entry(file, file, false));
            var others = Files.Except(listed.Select(entry => entry.File)).Select(file => new Entry(file, file, false));
            code.Append($"{indent}public static class {NameOf(path[(path.LastIndexOf('/') + 1)..])}\n{indent}{{\n");
            foreach (var entry in listed.Concat(others))
                code.Append($"{indent}    public const string {ConstantOf(entry)} = \"{path}/{entry.File}.prefab\";\n");
            if (listed.Count > 0)
            {
                code.Append($"\n{indent}    public static readonly ReadOnlyCollection<string> Paths = new(\n{indent}    [\n");
                foreach (var entry in listed)
                    code.Append($"{indent}        {ConstantOf(entry)},\n");
                code.Append($"{indent}    ]);\n");
            }
            var isFirst = listed.Count == 0;
            foreach (var folder in _folders.Values)
            {
                if (!isFirst)
                    code.Append('\n');
                isFirst = false;
                folder.Write(code, depth + 1);
            }
            code.Append($"{indent}}}\n");
        }

        private static string ConstantOf(Entry entry) => "Path_" + entry.Name.Replace(" ", "");

        private static string NameOf(string folder) => char.IsAsciiDigit(folder[0]) ? "_" + folder : folder;
    }
}
