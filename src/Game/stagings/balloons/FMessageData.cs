/*
 * Holds the authored settings of one balloon for FMessageEvent, and turns them into the
 * BalloonOrder that the message manager works from.
 */
namespace K7.Game;

/// <summary>Who says which line, in what balloon, and where that stands.</summary>
[Authored]
public sealed class FMessageData
{
    public FMessageOwner m_target;
    public SceneObject? m_otherObj;
    public string m_otherPath = "";
    public int m_messageId;
    public int m_fontSize = 24;
    public FMessageType m_type;
    public Vector2 m_localPos = new(0, 240);
    public float m_rotateZ;
    public bool m_reverseAll;
    public bool m_reverseText;
    public FMessageAction m_action;

    /// <summary>
    /// The owner speaks only if neither a path nor an object is given; a path without a result
    /// means no balloon.
    /// </summary>
    internal BalloonOrder Order(SceneObject? owner) => new(
        (int)m_target, m_otherPath == "" ? m_otherObj ?? owner : m_otherObj, m_type.ToString(), m_messageId, m_fontSize,
        m_localPos, m_rotateZ, m_reverseAll, m_reverseText);
}
