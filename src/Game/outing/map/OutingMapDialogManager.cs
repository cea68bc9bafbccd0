/*
 * Gives the map screen its dialogs, each built by the first call that needs it and reused by later
 * ones. The instance belongs to one visit: the scene drops it on Init and again on unloading, and
 * the next access to Instance starts with no dialogs.
 */
namespace K7.Game;

/// <summary>The map's four dialogs. Each is made when it is first needed, and kept for the visit.</summary>
public sealed class OutingMapDialogManager
{
    private static readonly PerGame<OutingMapDialogManager?> s_instance = new();

    private UIDialogStopLesson? m_stopLessonDialog;
    private UIDialogLessonPartner? m_lessonPartnerDialog;
    private UIDialogRewardList? m_rewardListDialog;
    private UIDialogReward? m_rewardDialog;
    private Action? m_destructLessonDel, m_resumeLessonDel;

    public static OutingMapDialogManager Instance => s_instance.Value ??= new();

    public static void deleteInstance() => s_instance.Value = null;

    public void InStopLessonDialog(int program_id, int lesson_id, Action? destructLesson, Action? resumeLesson, string tagName)
    {
        // The dialog is built once but its two answers differ with each call, so the delegates
        // given to it look up the fields at the moment of the press. Passing destructLesson and
        // resumeLesson directly would tie it to the first lesson asked about.
        m_stopLessonDialog ??=
            UIDialogManager.CreateStopLesson(() => m_destructLessonDel?.Invoke(), () => m_resumeLessonDel?.Invoke(), tagName);
        (m_destructLessonDel, m_resumeLessonDel) = (destructLesson, resumeLesson);
        m_stopLessonDialog.In(program_id, lesson_id);
    }

    public void InLessonPartnerDialog(int program_id, int lesson_id, string tagName)
    {
        m_lessonPartnerDialog ??= UIDialogManager.CreateLessonPartner(App.UI.Front, tagName, null);
        m_lessonPartnerDialog.In(program_id, lesson_id);
    }

    public void InRewardListDialog(Sys.OutingSpot spot, string tagName)
    {
        // The event is fixed for the visit and goes in at creation; the spot changes and is given
        // each time the list is shown.
        m_rewardListDialog ??=
            UIDialogManagerEvent.CreateGetEventRewardList(AppSceneOutingMap.Instance!.EventId, null, App.UI.Front, tagName);
        m_rewardListDialog.InOutingMap(spot);
    }

    /// <summary>What opening a spot has brought. Its picture must have been fetched.</summary>
    public void InRewardItemDialog(ItemEventInfoObject itemInfo, Action? finishDel, string tagName)
    {
        m_rewardDialog ??= UIDialogManager.CreateReward(
            SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Title18), itemInfo.type, itemInfo.num, itemInfo.option_id,
            finishDel, App.UI.Front, tagName);
        m_rewardDialog.In();
    }
}
