using System.Globalization;
using static K7.Game.FixedStringAppStringActing.ID;
using CommonText = K7.Game.FixedStringAppStringCmn.ID;
using PopType = K7.Game.ActingUtil.PopType;

namespace K7.Game;

/// <summary>A program in the list, in a small look and a large one. Only the large one can be chosen.</summary>
public sealed class ActingActSelectItem : ProgramEntry
{
    private const int m_kWeekCount = 7;
    private const string m_kIconWeekFormat = "Ac_IconWeek0{0}";

    [Part("Small")] private ItemS itemS = null!;
    [Part("Large")] private ItemL itemL = null!;

    /// <summary>Whether it is dimmed, as a weekly program is on the other days.</summary>
    public bool IsFilter => itemL.IsFilter;

    public override void Init(int program_id, Action<int>? onClick)
    {
        ProgramID = program_id;
        Object.OnSilentTap(() => Choose(onClick));
        var program = SysMaster.GetProgramObject(program_id)!;
        itemS.Show(program);
        itemL.Show(program);
    }

    public void HideNew()
    {
        itemS.HideNew();
        itemL.HideNew();
    }

    private void Choose(Action<int>? onClick)
    {
        if (!Place.IsLarge)
            return;
        AppBasicCueSheet.ClickPlay();
        // What is under way can be finished on any day.
        if (IsFilter && ActingUtil.ContinueObject?.program_id == ProgramID)
        {
            ActingUtil.RequestResume(ActingUtil.Next_Acting_Lesson_Game);
            return;
        }
        if (IsFilter)
        {
            ActingDialogManager.Instance?.InClosedLesson(
                Renewals.NextHeld(SysMaster.GetProgramObject(ProgramID)!.week_bit, AppUser.Date));
            return;
        }
        HideNew();
        onClick?.Invoke(ProgramID);
    }

    /// <summary>What both looks show.</summary>
    [Authored]
    public class Item
    {
        [Part("Label_Title")] public Label m_labelTitle = null!;
        [Part("ClassIcon")] public Sprite m_spriteIcon = null!;
        [Part("WeekendIcon")] public SceneObject m_spriteWeekIcon = null!;
        [Part("Ctrl_Clear")] public SceneObject m_clearGo = null!;
        [Part("Ctrl_New")] public SceneObject m_newGo = null!;
        [Part("FilterMain")] public SceneObject m_filterMain = null!;

        public bool IsFilter => m_filterMain.ActiveSelf;

        public virtual void Show(MProgramObject program)
        {
            var own = SysUser.GetProgramObject(program.program_id);
            var isOfWeek = program.program_type == (int)ProgramKind.Week;
            m_labelTitle.Write(program.Traits.Acts == ActForm.Outing
                ? SysString.GetActing(Ac_ToOutingMap)
                : SysString.GetD_Program(program.program_name_id));
            m_newGo.SetActive(own is { new_flag: 1 });
            m_clearGo.SetActive(own is { clear_flag: 1 });
            if (isOfWeek)
                SetWeekIcon(program.week_bit);
            else
                SetIcon(program.team_type);
            EnableFilterMain(isOfWeek && !Renewals.IsHeld(program.week_bit, AppUser.Date));
        }

        public virtual void EnableFilterMain(bool enable) => m_filterMain.SetActive(enable);

        public void HideNew() => m_newGo.SetActive(false);

        public void SetIcon(int team_type) => ShowIcon(ActingModeSelectItem.IconClassName, team_type);

        public void SetWeekIcon(uint bit)
        {
            ShowIcon(m_kIconWeekFormat, bit == 0 ? 0 : m_kWeekCount - BitOperations.TrailingZeroCount(bit));
            var isWeekend = (bit & ActingUtil.Weekend) == ActingUtil.Weekend;
            m_spriteWeekIcon.SetActive(isWeekend);
            m_spriteIcon.Object.SetActive(!isWeekend);
        }

        private void ShowIcon(string format, int number)
        {
            m_spriteWeekIcon.SetActive(false);
            m_spriteIcon.Object.SetActive(true);
            m_spriteIcon.SpriteName = string.Format(CultureInfo.InvariantCulture, format, number);
            m_spriteIcon.MakeNaturalSize();
        }
    }

    [Authored]
    public sealed class ItemS : Item;

    /// <summary>The large look adds how the act and the lessons stand.</summary>
    [Authored]
    public sealed class ItemL : Item
    {
        [Part("Ctrl_Digest")] public SceneObject m_ctrlDigest = null!;
        [Part("Filter")] public SceneObject? m_filter;
        [Part("Label_PlayType")] public Label m_labelPlayType = null!;
        [Part("Label_Digest")] public Label m_labelDigest = null!;
        [Part("Ctrl_Lesson")] public SceneObject m_lessonObject = null!;
        [Part("Label_Crown")] public Label m_labelCrown = null!;
        [Part("Label_Flower")] public Label m_labelFlower = null!;
        [Part("Ctrl_Outing")] public SceneObject m_outingObject = null!;
        [Part("Label_SpotNum")] public Label m_labelSpotNum = null!;
        [Part] public UnfinishedMark m_practiceNow = null!;

        public override void Show(MProgramObject program)
        {
            base.Show(program);
            var (id, acts) = (program.program_id, program.Traits.Acts);
            ShowAct(acts, ActingUtil.GetPopType(id));
            m_lessonObject.SetActive(acts != ActForm.Outing);
            m_outingObject.SetActive(acts == ActForm.Outing);
            if (acts == ActForm.Outing)
            {
                var (released, all) = ActingUtil.GetSpotReleaseRateNumPair(SysMaster.GetEventObject(id)?.event_id ?? 0);
                m_labelSpotNum.Write(
                    string.Format(CultureInfo.InvariantCulture, AppSceneActing.Format_SpotReleaseRate, released, all));
            }
            else
            {
                var (crowns, flowers) = ActingUtil.GetLessonStatusNumPair(id, ActingUtil.LessonType.Normal);
                m_labelCrown.Fill(crowns);
                m_labelFlower.Fill(flowers);
            }
            m_practiceNow.Show(ActingUtil.ContinueIn(id));
        }

        private void ShowAct(ActForm acts, PopType pop)
        {
            var (kind, isOff, off, on) = acts switch
            {
                ActForm.Outing => (CommonText.Digest, pop == PopType.CloseOutingAct, Ac_EtudeOff, Ac_EtudeOn),
                ActForm.Etude => (CommonText.Etude, pop == PopType.DigestByRandomLesson, Ac_EtudeOff, Ac_EtudeOn),
                _ => (CommonText.Digest, ActingUtil.IsLocked(pop), Ac_Suspend, Ac_Staged),
            };
            m_ctrlDigest.SetActive(acts != ActForm.None);
            m_labelPlayType.Write(SysString.GetCommon(kind));
            m_labelDigest.Write(SysString.GetActing(isOff ? off : on));
            m_filter?.SetActive(isOff);
        }
    }
}
