using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The verdict, with the picture and the last word of whoever has won.</summary>
public sealed class EtudeWinLose : Component
{
    [Authored] private Picture m_texture = null!;
    [Authored] private Label m_label = null!;
    [Authored] private SceneObject m_balloon = null!;

    public void SetLabel(string label)
    {
        m_label.Text = label;
        m_balloon.SetActive(label != "");
    }

    public void SetTexture(Texture? texture) => m_texture.Texture = texture;
}
