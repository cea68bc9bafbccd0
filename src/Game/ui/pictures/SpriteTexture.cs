using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Shows a picture, or a cell cut out of it, in any size. What hangs below its object grows with it.
/// </summary>
public class SpriteTexture : Component
{
    [Authored] private Texture? m_texture;
    [Authored] private int m_cellU;
    [Authored] private int m_cellV;
    [Authored] private int m_cellW;
    [Authored] private int m_cellH;
    [Authored] private int m_width;
    [Authored] private int m_height;
    private Picture? m_spriteRenderer;

    public Picture Renderer => m_spriteRenderer ??= Object.GetOrAddComponent<Picture>();

    public Texture? Texture
    {
        get => m_texture;
        set
        {
            if (m_texture == value)
                return;
            m_texture = value;
            Build();
        }
    }

    /// <summary>Whether there is all that it takes to show something.</summary>
    public virtual bool IsSetting => m_texture is not null;

    /// <summary>The cell's left edge, in pixels.</summary>
    public int CellU { get => m_cellU; set => SetCell(value, m_cellV, m_cellW, m_cellH); }

    /// <summary>The cell's lower edge, in pixels from the bottom.</summary>
    public int CellV { get => m_cellV; set => SetCell(m_cellU, value, m_cellW, m_cellH); }

    public int CellWidth { get => m_cellW; set => SetCell(m_cellU, m_cellV, value, m_cellH); }

    public int CellHeight { get => m_cellH; set => SetCell(m_cellU, m_cellV, m_cellW, value); }

    public int Width { get => m_width; set => SetSize(value, m_height); }

    public int Height { get => m_height; set => SetSize(m_width, value); }

    public void SetCellUV(int u, int v) => SetCell(u, v, m_cellW, m_cellH);

    public void SetCellSize(int w, int h) => SetCell(m_cellU, m_cellV, w, h);

    /// <summary>Without a width and height the cell is the whole picture.</summary>
    public void SetCell(int u, int v, int w, int h)
    {
        (m_cellU, m_cellV, m_cellW, m_cellH) = (u, v, w, h);
        Build();
    }

    /// <summary>Without a width and height the cell is as large as the whole picture.</summary>
    public void SetSize(int w, int h)
    {
        (m_width, m_height) = (w, h);
        Build();
    }

    protected virtual void onAwake()
    {
    }

    protected void Build()
    {
        if (!IsSetting || m_texture is not { } texture)
        {
            Renderer.Texture = null;
            return;
        }
        var whole = new Vector2(texture.Width, texture.Height);
        var from = new Vector2(m_cellU, m_cellV);
        var cell = m_cellW == 0 && m_cellH == 0 ? whole : new Vector2(m_cellW, m_cellH);
        cell = Vector2.Max(Vector2.Min(cell, whole - from), Vector2.One);
        Renderer.Texture = texture;
        Renderer.SetPart(from / whole, (from + cell) / whole);
        Renderer.Size = cell;
        var size = m_width == 0 && m_height == 0 ? whole : new Vector2(m_width, m_height);
        Object.LocalScale = new Vector3(size / cell, 1);
    }

    protected sealed override void Wake()
    {
        onAwake();
        Build();
    }
}
