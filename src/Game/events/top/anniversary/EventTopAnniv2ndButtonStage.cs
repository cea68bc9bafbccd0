/*
 * Leaves the event's top page first and goes to the unit selection from the callback.
 */
namespace K7.Game;

/// <summary>Leads to the members' stages.</summary>
public sealed class EventTopAnniv2ndButtonStage : CommonButton
{
    public void Init(int eventId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneEventAnnivUnitSel.SceneNext(eventId)));
}
