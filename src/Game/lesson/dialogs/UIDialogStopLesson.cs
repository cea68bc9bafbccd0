/*
 * Fills the two texts of a warning for the given program and lesson, then opens it. The texts are
 * built again only when the ids differ from those of the last call that got to the end.
 */
using TextId = K7.Game.FixedStringAppStringActing.ID;

namespace K7.Game;

/// <summary>Says which lesson is still under way, and what is lost by beginning another.</summary>
public sealed class UIDialogStopLesson : UIDialog
{
    private int? m_programId;
    private int? m_lessonId;

    /// <summary>Stays away if no lesson is under way.</summary>
    public void In(int program_id, int lesson_id)
    {
        if (m_programId != program_id || m_lessonId != lesson_id)
        {
            var texts = ui!.GetComponent<UIDialogText2BlockMain>()!;
            texts.SetMainText(SysString.Format(SysString.GetActing(TextId.Ac_Dialog_Text09),
                SysString.GetD_Program(SysMaster.GetProgramObject(program_id)!.program_name_id),
                new LessonPlan(program_id, lesson_id).Name));
            // Leaving here skips both the keeping of the ids and In(), so nothing opens and the
            // next call starts over.
            if (ActingUtil.ContinueObject is not { } lesson)
                return;
            // A rank below StoryExpRank with a ticket flag of 1 gives Text12; from StoryExpRank
            // on, the same flag gives Text13.
            texts.SetSubText(SysString.GetActing((AppUser.Rank >= LessonMain.StoryExpRank, lesson.all_day_ticket_flag == 1) switch
            {
                (false, false) => TextId.Ac_Dialog_Text10,
                (true, false) => TextId.Ac_Dialog_Text11,
                (false, true) => TextId.Ac_Dialog_Text12,
                (true, true) => TextId.Ac_Dialog_Text13,
            }));
            (m_programId, m_lessonId) = (program_id, lesson_id);
        }
        button.EnableLater(CommonDialogButton.Position.Left);
        In();
    }
}
