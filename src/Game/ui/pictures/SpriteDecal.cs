using K7.Engine.Assets;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Shows a picture with a small one from a sheet over it: a figure with the face that fits the moment. The sheet tells where
/// the small one belongs: its right and lower borders are its distances from those edges of the large one. Without a large
/// picture the small one stands alone. Two more from the sheet can take the place of a part of the small one.
/// </summary>
public sealed class SpriteDecal : Component
{
    public const string ShaderPath = "Shader/SpriteDecal.shader";

    [Authored] private Texture? m_texture;
    [Authored] private Atlas? m_atlas;
    [Authored] private string m_spriteName = "";
    [Authored] private SceneObject? m_spriteLink;

    /// <summary>Added to the tint where that is half grey, so that a figure in the shade can be warm and not dull.</summary>
    [Authored] private Vector3 m_lift;

    private Picture? m_spriteRenderer;
    private Material? m_material;
    private SpriteData? m_sprite;
    private string m_first = "", m_second = "";

    public Atlas? Atlas
    {
        get => m_atlas;
        set
        {
            if (m_atlas == value)
                return;
            m_atlas = value;
            Choose();
        }
    }

    /// <summary>A name that the sheet lacks is kept for the next sheet; until then there is no small picture.</summary>
    public string SpriteName
    {
        get => m_spriteName;
        set
        {
            m_spriteName = value;
            Choose();
        }
    }

    public SpriteData? SpriteData
    {
        get => m_sprite;
        set
        {
            m_sprite = value;
            m_spriteName = value?.Name ?? m_spriteName;
            Build();
        }
    }

    public Texture? Texture
    {
        get => m_texture;
        set
        {
            m_texture = value;
            Build();
        }
    }

    /// <summary>An object that is kept on the small picture.</summary>
    public SceneObject? SpriteLink
    {
        get => m_spriteLink;
        set
        {
            m_spriteLink = value;
            Build();
        }
    }

    /// <summary>What takes the place of a part of the small picture: closed eyes, an open mouth. Unknown names stand for nothing.</summary>
    public void Change(string first, string second)
    {
        (m_first, m_second) = (first, second);
        Build();
    }

    protected override void Wake()
    {
        m_spriteRenderer = Object.GetOrAddComponent<Picture>();
        m_material = new Material(AppResourceManager.Load<Shader>(ShaderPath, AppTag.GetParentTagName(Object)));
        m_material.SetVector("_Lift", new Vector4(m_lift, 0));
        Choose();
    }

    private void Choose()
    {
        m_sprite = null;
        var name = m_spriteName != "" ? m_spriteName : m_atlas?.Names.FirstOrDefault() ?? "";
        if (m_atlas is not null && m_atlas.TryGet(name, out var sprite, out _))
            m_sprite = sprite;
        Build();
    }

    private void Build()
    {
        if (m_spriteRenderer is null || m_material is null)
            return;
        Texture? sheet = null;
        m_atlas?.TryGet(m_sprite?.Name ?? "", out _, out sheet);
        m_spriteRenderer.Texture = m_texture ?? sheet;
        m_spriteRenderer.Material = m_texture is null ? null : m_material;
        if (m_texture is null)
        {
            if (m_sprite is { } alone && sheet is not null)
                ShowAlone(alone, sheet);
            return;
        }
        Show(new Vector2(m_texture.Width, m_texture.Height), Vector2.Zero, Vector2.One);
        m_material.SecondTexture = sheet;
        var middle = Lay(m_sprite, "_DecalCell", "_DecalPos");
        Lay(Part(m_first), "_FirstCell", "_FirstPos");
        Lay(Part(m_second), "_SecondCell", "_SecondPos");
        if (m_sprite is not null && sheet is not null && Alive(m_spriteLink))
            m_spriteLink.LocalPosition = new Vector3(middle, 0) * Object.LocalScale + Object.LocalPosition;
    }

    private SpriteData? Part(string name) => m_atlas?.TryGet(name, out var part, out _) == true ? part : null;

    /// <returns>Where its middle is, from that of the large picture.</returns>
    private Vector2 Lay(SpriteData? small, string cell, string place)
    {
        if (small is not { } sprite || m_material!.SecondTexture is not { } sheet)
        {
            m_material!.SetVector(place, default);
            return default;
        }
        var middle = new Vector2(
            (m_texture!.Width - sprite.Width) / 2f - sprite.Right, sprite.Bottom - (m_texture.Height - sprite.Height) / 2f);
        var (from, share) = CellOf(sprite, sheet);
        m_material.SetVector(cell, new Vector4(from, share.X, share.Y));
        m_material.SetVector(place, new Vector4(middle, sprite.Width / 2f, sprite.Height / 2f));
        return middle;
    }

    private void ShowAlone(in SpriteData sprite, Texture sheet)
    {
        var (from, share) = CellOf(sprite, sheet);
        Show(new Vector2(sprite.Width, sprite.Height), from, from + share);
    }

    /// <summary>As shares of the sheet, from its bottom left corner.</summary>
    private static (Vector2 From, Vector2 Share) CellOf(in SpriteData sprite, Texture sheet)
    {
        var size = new Vector2(sheet.Width, sheet.Height);
        return (new Vector2(sprite.X, sheet.Height - sprite.Y - sprite.Height) / size, new Vector2(sprite.Width, sprite.Height) / size);
    }

    private void Show(Vector2 size, Vector2 from, Vector2 to)
    {
        m_spriteRenderer!.Size = size;
        m_spriteRenderer.SetPart(from, to);
    }
}
