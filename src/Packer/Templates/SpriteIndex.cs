using System.Numerics;
using K7.Engine.Assets;
using K7.Packer.Text;

namespace K7.Packer.Templates;

/// <summary>
/// Knows on which sheet each sprite lies and how large it is, so that a template need only name it. Read once, then only
/// looked at.
/// </summary>
public sealed class SpriteIndex
{
    private readonly Dictionary<string, List<(string Sheet, Vector2 Size)>> _sprites = [];
    private readonly HashSet<string> _sheets = new(StringComparer.OrdinalIgnoreCase);

    public void Add(string sheet, IEnumerable<SpriteData> sprites)
    {
        _sheets.Add(sheet);
        foreach (var sprite in sprites)
        {
            if (!_sprites.TryGetValue(sprite.Name, out var places))
                _sprites.Add(sprite.Name, places = []);
            places.Add((sheet, new Vector2(sprite.Width, sprite.Height) / sprite.PixelsPerUnit));
        }
    }

    /// <summary>
    /// Finds the sprite that a line names, on the sheet if it names one. Nothing when that sheet is drawn elsewhere.
    /// </summary>
    internal (string Sheet, Vector2 Size)? Find(string name, string sheet, SourceLine line)
    {
        if (_sheets.Count == 0 || sheet != "" && !_sheets.Contains(sheet))
            return null;
        var places = _sprites.GetValueOrDefault(name)?.FindAll(
            place => sheet == "" || place.Sheet.Equals(sheet, StringComparison.OrdinalIgnoreCase)) ?? [];
        return places.Count switch
        {
            1 => places[0],
            0 => throw line.Error(
                $"There is no sprite \"{name}\"{(sheet == "" ? "" : $" on {sheet}")}.{Spelling.Hint(name, _sprites.Keys)}"),
            _ => throw line.Error($"The sprite \"{name}\" is on {string.Join(" and ", places.Select(place => place.Sheet))}: " +
                $"say which with atlas=."),
        };
    }
}
