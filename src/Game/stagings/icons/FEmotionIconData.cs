/*
 * Holds the authored choice of figure, icon, mirroring and offset that FEmotionIconEvent hands to
 * the manager when triggered.
 */
namespace K7.Game;

/// <summary>Who shows which icon, and where.</summary>
[Authored]
public sealed class FEmotionIconData
{
    public FEmotionIconOwner m_target;
    public SceneObject? m_otherObj;
    public string m_otherPath = "";
    public FEmotionIconAction m_action;
    public FEmotionIconType m_type;
    public bool m_reverse;
    public Vector2 m_localPos;
}
