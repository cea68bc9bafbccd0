/*
 * Joins the shared clip logic of CueBehaviour to the timeline's voice manager, with a record that
 * adds no fields.
 */
namespace K7.Game;

/// <summary>A voice on a timeline.</summary>
public sealed class CustomCRIVoiceBehaviour : CueBehaviour
{
    [Authored] public Data data = new();

    protected override CueData Record => data;

    protected override TimelineCriBaseManager? Manager => TimelineManager.Instance?.Voice;

    [Authored]
    public sealed class Data : CueData;
}
