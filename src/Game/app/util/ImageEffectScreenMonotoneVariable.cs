using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Lets the camera on its object show everything in one hue, such as the brown of an old photograph.</summary>
public sealed class ImageEffectScreenMonotoneVariable : Component
{
    /// <summary>"Shader/Monotone.shader" is made for it.</summary>
    [Authored] public Shader? shader;

    /// <summary>How far the hue lies from grey towards blue and towards red, from -0.5 to 0.5.</summary>
    [Authored] public float Cb, Cr;

    private Material? m_material;

    protected override void Shown()
    {
        if (shader is null || GetComponent<Camera>() is not { } camera)
        {
            Enabled = false;
            return;
        }
        camera.Effect = m_material ??= new Material(shader);
        Tick();
    }

    protected override void Hidden() => GetComponent<Camera>()?.Effect = null;

    protected override void Tick()
    {
        m_material?.SetFloat("_Cb", Cb);
        m_material?.SetFloat("_Cr", Cr);
    }
}
