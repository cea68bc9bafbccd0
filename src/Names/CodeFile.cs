using K7.Api;

namespace K7.Names;

/// <summary>A file of code as the compiler likes it: one that stays the same keeps its time, and needs no compiling.</summary>
public static class CodeFile
{
    public static void Write(string path, string code)
    {
        if (File.Exists(path) && File.ReadAllText(path) == code)
            return;
        // Another build may be at it, too, or read it.
        var draft = $"{path}.{Environment.ProcessId}";
        File.WriteAllText(draft, code);
        VirusScanner.Outlast(() => File.Move(draft, path, overwrite: true));
    }
}
