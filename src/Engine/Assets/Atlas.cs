using System.Diagnostics.CodeAnalysis;
using K7.Engine.Graphics;

namespace K7.Engine.Assets;

/// <summary>
/// A sheet of many small pictures, found by their names. A large one has several pages, each a texture; those after the first
/// take up memory only once one of their sprites is asked for.
/// </summary>
public sealed class Atlas : IDisposable
{
    private readonly Dictionary<string, (SpriteData Place, Texture Page)> _sprites = [];
    private readonly Texture[] _pages;

    public Atlas(string path, Texture texture, SpriteData[] sprites) : this(path, [(texture, sprites)]) { }

    public Atlas(string path, (Texture Texture, SpriteData[] Sprites)[] pages)
    {
        Path = path;
        _pages = Array.ConvertAll(pages, page => page.Texture);
        foreach (var (texture, sprites) in pages)
            foreach (var sprite in sprites)
                _sprites[sprite.Name] = (sprite, texture);
    }

    public string Path { get; }

    public IReadOnlyCollection<string> Names => _sprites.Keys;

    public bool TryGet(string name, out SpriteData sprite, [NotNullWhen(true)] out Texture? page)
    {
        var isThere = _sprites.TryGetValue(name, out var found);
        (sprite, page) = found;
        return isThere;
    }

    /// <summary>Says that the sprite will be drawn, so that its page is there in time.</summary>
    public void Fetch(string name) => _sprites.GetValueOrDefault(name).Page?.Fetch();

    public void Dispose() => Array.ForEach(_pages, page => page.Dispose());
}
