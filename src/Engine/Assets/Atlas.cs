using K7.Engine.Graphics;

namespace K7.Engine.Assets;

/// <summary>One texture with many small pictures on it, found by their names.</summary>
public sealed class Atlas : IDisposable
{
    private readonly Dictionary<string, SpriteData> _sprites;

    public Atlas(string path, Texture texture, SpriteData[] sprites)
    {
        Path = path;
        Texture = texture;
        _sprites = new Dictionary<string, SpriteData>(sprites.Length);
        foreach (var sprite in sprites)
            _sprites[sprite.Name] = sprite;
    }

    public string Path { get; }

    public Texture Texture { get; }

    public IReadOnlyCollection<string> Names => _sprites.Keys;

    public bool TryGet(string name, out SpriteData sprite) => _sprites.TryGetValue(name, out sprite);

    public void Dispose() => Texture.Dispose();
}
