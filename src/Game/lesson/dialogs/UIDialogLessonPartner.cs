namespace K7.Game;

/// <summary>Shows who joins the lessons at a place of an outing.</summary>
public sealed class UIDialogLessonPartner : UIDialog
{
    private UIDialogLessonPartnerMain? m_main;

    public void In(int programId, int lessonId)
    {
        (m_main ??= ui!.GetComponent<UIDialogLessonPartnerMain>()!).Refresh(programId, lessonId, TagName);
        In();
    }
}
