/*
 * Passes a sequence's narration record to getScript, which also remembers it as the panel's
 * current speaker.
 */
namespace K7.Game;

/// <summary>The narrator of sequences.</summary>
public sealed class FluxNarrationManager : NarrationManager
{
    public NarrationScript? GetScript(FNarrationData record, Action? completion) =>
        getScript(record, record.m_narrationId, record.m_fontSize, completion);
}
