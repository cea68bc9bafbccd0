/*
 * Shows the buttons that fit a program and opens the screen that each leads to. OnAwake ties the
 * buttons to their handlers once, and Reset is called for each program to be shown: it stores the
 * ids, switches the buttons and sets the badge. The handlers read the stored ids only when tapped,
 * so they follow the latest Reset.
 */
namespace K7.Game;

/// <summary>The buttons below a program's lessons: act or etude, and the show or the schedule.</summary>
public sealed class ActingModeSelectUnder : MonoAutoHierarchy
{
    [Part("Btn_Show")] private CommonButton m_btnShow = null!;
    [Part("Btn_Digest")] private ActingModeSelectButton m_btnDigest = null!;
    [Part("Btn_Schedule")] private CommonButton m_btnSchedule = null!;
    [Part("Btn_Etude")] private ActingModeSelectButton m_btnEtude = null!;
    [Part("Ctrl_Etude")] private SceneObject m_btnEtudeRoot = null!;
    [Part] private Grid m_row = null!;

    private int m_currentProgramID;
    private int m_currentPerformanceID;
    /// <summary>
    /// Keeps its former value when a program has no etude for the player.
    /// </summary>
    private int m_currentEtudeID;

    public void OnAwake()
    {
        m_btnShow.SetDelegate(onClick_performance);
        m_btnDigest.SetDelegate(onClick_digest);
        m_btnEtude.SetDelegate(onClick_etude);
        m_btnSchedule.SetDelegate(onClick_schedule);
    }

    public void Reset(int program_id)
    {
        m_currentProgramID = program_id;
        m_currentPerformanceID = SysUser.Get_currentOpen_id(program_id);
        m_currentEtudeID = SysUser.GetEventEtudeProgramObject(program_id)?.etude_id ?? m_currentEtudeID;
        // For an outing, or a program without traits, the buttons stay as they are. The ids above
        // have been replaced by then.
        if (SysMaster.GetProgramObject(program_id)?.Traits is not { Acts: not ActForm.Outing } traits)
            return;
        var isEtude = traits.Acts == ActForm.Etude;
        m_btnShow.SetActive(traits.HasShow);
        // Act and etude exclude each other, so at most one of the two buttons shows.
        m_btnDigest.SetActive(traits.Acts != ActForm.None && !isEtude);
        m_btnSchedule.SetActive(traits.Company == LessonCompany.TwoTeachers);
        m_btnEtudeRoot.SetActive(isEtude);
        // Comes after the switching, so that the row is laid out for the buttons that are now
        // active.
        m_row.LayOut();

        var pop = ActingUtil.GetPopType(program_id);
        var act = isEtude ? m_btnEtude : m_btnDigest;
        // A locked act stays visible but grey and deaf to taps, while its badge tells the state.
        Offer(act, !ActingUtil.IsLocked(pop));
        act.SetPop(pop);
        Offer(m_btnShow, SysMaster.GetProgramTheaterObject_01(program_id) is not null);
    }

    private static void Offer(CommonButton button, bool isOpen)
    {
        button.EnableCollider(isOpen);
        button.SetGreyedOut(!isOpen);
    }

    private void onClick_performance(CommonButton.State state) =>
        AppSceneActing.EndScreen(() => ActingUtil.Next_Acting_Performance_Top(m_currentProgramID));

    private void onClick_digest(CommonButton.State state) =>
        AppSceneActing.EndScreen(() => ActingUtil.Next_Acting_Digest_Top(m_currentProgramID, m_currentPerformanceID));

    private void onClick_etude(CommonButton.State state) =>
        AppSceneActing.EndScreen(() => ActingUtil.Next_Acting_Etude_Top(m_currentProgramID, m_currentEtudeID));

    private void onClick_schedule(CommonButton.State state)
    {
        // Without an event for the program the tap does nothing.
        if (SysMaster.GetEventObject(m_currentProgramID) is { } held)
            ActingDialogManager.Instance?.InWebViewLessonSchedule(held.event_id);
    }
}
