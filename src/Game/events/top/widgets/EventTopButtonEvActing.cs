/*
 * Holds a program id and turns the press into one of two ways out of the event scene.
 */
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>Leads to the event's lessons, or to its act.</summary>
public class EventTopButtonEvActing : CommonButton
{
    protected int m_programId;

    public void Init(int programId) => m_programId = programId;

    /// <summary>
    /// The program is requested first. The scene is left only in the callback, with the id handed
    /// to it.
    /// </summary>
    public void SetMoveToActing() => SetDelegate(_ => ActingUtil.RequestSelectProgram(m_programId, programId =>
        AppSceneEventTop.Leave(() => AppSceneManager.Next(
            ScreenType.Acting_Event, new KeyValuePair<string, object?>(ActingUtil.Key_program_id, programId)))));

    public virtual void SetMoveToDigest(int performanceId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => ActingUtil.Next_Acting_Digest_Top(m_programId, performanceId)));
}
