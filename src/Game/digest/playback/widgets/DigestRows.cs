using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>How the widgets of an act read what its record names. What isn't there stays blank.</summary>
internal static class DigestRows
{
    /// <param name="id">A number, as the record writes it.</param>
    /// <param name="line">Counted from 1.</param>
    public static string Line(Func<int, string?> texts, string id, int line = 1) =>
        (int.TryParse(id, CultureInfo.InvariantCulture, out var number) ? texts(number) : null)
        ?.Split('\n').ElementAtOrDefault(line - 1) ?? "";

    public static Texture? Picture(string path) =>
        path == "" ? null : AppResourceManager.Load<Texture>(path, AppSceneDigestMain.TagName);
}
