using K7.Engine.Assets;
using K7.Engine.Graphics;

namespace TovarLib;

/// <summary>A ring of sprites around which a light runs: something is busy.</summary>
public sealed class Spinner : Component
{
    private readonly List<Sprite> m_spriteAry = [];
    [Authored] private Atlas? m_atlas;
    [Authored] private string m_spriteName = "";
    [Authored] private Vector2 m_size = new(8, 8);
    [Authored] private int m_depth;
    [Authored] private int m_count = 8;
    [Authored] private float m_radius = 24;
    [Authored] private float m_rotate;
    [Authored] private float m_speed = 0.02f;
    [Authored] private float m_colorUpper = 1;
    [Authored] private float m_colorLower = 0.2f;
    [Authored] private EnSpinDir m_spinDir;
    [Authored] private bool m_makeFlg = true;

    public enum EnSpinDir
    {
        Clockwise,
        CounterClockwise,
    }

    public bool IsMakedSpinner => Object.Children.Count > 0;

    /// <summary>Makes the ring, each sprite a little darker than the one before.</summary>
    public void Make()
    {
        for (var i = 0; i < m_count; i++)
        {
            var place = m_spinDir == EnSpinDir.Clockwise ? i : m_count - 1 - i;
            var holder = new SceneObject("Holder", Object) { LocalAngle = 360f / m_count * place };
            var sprite =
                new SceneObject(m_spriteName, holder) { LocalPosition = new Vector3(0, m_radius, 0) }.AddComponent<Sprite>();
            (sprite.Atlas, sprite.SpriteName, sprite.Size, sprite.Depth) = (m_atlas, m_spriteName, m_size, m_depth);
            Show(sprite, m_colorUpper - (m_colorUpper - m_colorLower) / m_count * i);
            m_spriteAry.Add(sprite);
        }
        Object.LocalAngle += m_rotate;
    }

    /// <summary>Takes the ring away; the spinner itself stays.</summary>
    public new void Remove()
    {
        foreach (var sprite in m_spriteAry)
            sprite.Object.Parent?.Destroy();
        m_spriteAry.Clear();
    }

    protected override void Tick()
    {
        if (m_makeFlg)
        {
            m_makeFlg = false;
            Remove();
            Make();
        }
        foreach (var sprite in m_spriteAry)
        {
            var grey = sprite.Color.R - m_speed;
            Show(sprite, grey < m_colorLower ? m_colorUpper : grey);
        }
    }

    private static void Show(Sprite sprite, float grey) => sprite.Color = new Color(grey, grey, grey);
}
