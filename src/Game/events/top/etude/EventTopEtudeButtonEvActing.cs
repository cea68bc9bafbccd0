namespace K7.Game;

/// <summary>Leads to the event's lessons, or to its etude.</summary>
public sealed class EventTopEtudeButtonEvActing : EventTopButtonEvActing
{
    public override void SetMoveToDigest(int etudeId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => ActingUtil.Next_Acting_Etude_Top(m_programId, etudeId)));
}
