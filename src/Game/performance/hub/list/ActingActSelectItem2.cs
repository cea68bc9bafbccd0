using static K7.Game.FixedStringAppStringActing.ID;
using CommonText = K7.Game.FixedStringAppStringCmn.ID;
using LessonType = K7.Game.ActingUtil.LessonType;
using PopType = K7.Game.ActingUtil.PopType;

namespace K7.Game;

/// <summary>A program with day lessons in the list: it tells of its act, of its usual lessons and of those of the day.</summary>
public sealed class ActingActSelectItem2 : ProgramEntry
{
    [Part("Large/Label_Title")] private Label m_labelDigest = null!;
    [Part("Small/Label_Title")] private Label m_labelSmall = null!;
    [Part("Ctrl_Digest")] private StatusDigest m_digestStatus01 = null!;
    [Part("Ctrl_Lesson01")] private StatusLesson m_lessonStatus01 = null!;
    [Part("Ctrl_Lesson02")] private StatusLesson m_lessonStatus02 = null!;

    public override void Init(int program_id, Action<int>? onClick)
    {
        ProgramID = program_id;
        Object.OnSilentTap(Choose);
        Object.Find("Small")!.OnSilentTap(Choose);
        var program = SysMaster.GetProgramObject(program_id)!;
        m_labelDigest.Write(SysString.GetD_Program(program.program_name_id));
        m_labelSmall.Write(m_labelDigest.Text);
        m_digestStatus01.Init(program_id, program);
        m_lessonStatus01.Init(program_id, program, isDaily: false);
        m_lessonStatus02.Init(program_id, program, isDaily: true);

        void Choose()
        {
            hideNew();
            AppBasicCueSheet.ClickPlay();
            onClick?.Invoke(program_id);
        }
    }

    public void hideNew()
    {
        m_lessonStatus01.m_rootNew.SetActive(false);
        m_lessonStatus02.m_rootNew.SetActive(false);
    }

    [Authored]
    public sealed class StatusDigest
    {
        [Part("Label_PlayType")] public Label m_labelDigestType = null!;
        [Part("Label_Digest")] public Label m_labelDigestStatus = null!;
        [Part("Filter")] public SceneObject m_rootFilter = null!;

        public void Init(int program_id, MProgramObject master)
        {
            var pop = ActingUtil.GetPopType(program_id);
            var (kind, isOn, on, off) = master.Traits.Acts == ActForm.Etude
                ? (CommonText.Etude, pop == PopType.OpenBattle, Ac_EtudeOn, Ac_EtudeOff)
                : (CommonText.Digest, pop <= PopType.OpenEmergencyDigest, Ac_Staged, Ac_Suspend);
            m_labelDigestType.Write(SysString.GetCommon(kind));
            m_labelDigestStatus.Write(SysString.GetActing(isOn ? on : off));
            m_rootFilter.SetActive(!isOn);
        }
    }

    [Authored]
    public sealed class StatusLesson
    {
        [Part("Ctrl_New")] public SceneObject m_rootNew = null!;
        [Part("Ctrl_Clear")] public SceneObject m_rootClear = null!;
        [Part("Ctrl_Content")] public SceneObject m_rootContent = null!;
        [Part("Ctrl_LessonOff")] public SceneObject m_rootLessonOff = null!;
        [Part] public UnfinishedMark m_break = null!;
        [Part("Label_Crown")] public Label m_labelNumCrown = null!;
        [Part("Label_Flower")] public Label m_labelNumFlower = null!;
        [Part("Label_Kind")] public Label m_labelTitle = null!;

        public void Init(int program_id, MProgramObject master, bool isDaily)
        {
            var type = isDaily ? LessonType.Daily : LessonType.Normal;
            var own = SysUser.GetProgramObject(program_id);
            var (crowns, flowers) = ActingUtil.GetLessonStatusNumPair(program_id, type);
            m_labelNumCrown.Fill(crowns);
            m_labelNumFlower.Fill(flowers);
            m_break.Show(ActingUtil.GetContinueObjectType() == type ? ActingUtil.ContinueIn(program_id) : null);
            if (!isDaily)
            {
                m_rootNew.SetActive(own is null or { new_flag: 1 });
                m_rootClear.SetActive(own is { clear_flag: 1 });
                return;
            }
            var lessons = ActingUtil.GetMasterLessonList(program_id, type);
            var seen = string.IsNullOrEmpty(own?.last_program_access_date)
                ? DateTime.MinValue
                : SysRequest.StringToDate(own.last_program_access_date);
            m_rootNew.SetActive(lessons.Exists(lesson => SysRequest.StringToDate(lesson.op_date) > seen));
            m_rootClear.SetActive((crowns, flowers) == (100, 100));
            m_labelTitle.Write(
                lessons is [var only] ? SysString.GetD_Lesson(only.lesson_name_id) : SysString.GetCommon(CommonText.DayLesson));
            m_rootContent.SetActive(lessons.Count > 0);
            m_rootLessonOff.SetActive(lessons.Count == 0);
        }
    }
}
