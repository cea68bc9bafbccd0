/*
 * Unpacks a sequence's label record for show, and passes the sequence hub's tag name to the base.
 */
namespace K7.Game;

/// <summary>The labels of sequences.</summary>
public sealed class FluxShowLabelManager() : ShowLabelManager(FluxManager.TagName)
{
    public SceneObject? GetObject(FShowLabelData record, SceneObject? parent) =>
        show(record.m_labelId, record.m_textId, record.m_fontSize, record.m_width, record.m_height, parent);
}
