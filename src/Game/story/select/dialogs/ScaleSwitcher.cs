namespace K7.Game;

/// <summary>Gives its object one of the sizes that the template lists.</summary>
public sealed class ScaleSwitcher : Component
{
    [Authored] private Vector2[] m_vecs = [];

    public void SwitchScale(int index) => Object.LocalScale = new Vector3(m_vecs[index], 0);
}
