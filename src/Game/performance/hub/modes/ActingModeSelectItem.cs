/*
 * Fills one row of a lesson list and decides what a tap on it starts. InsideCallBack gets one
 * packed id, unpacks it and calls Init, which looks the lesson up, sets the tap and then draws
 * first what belongs to the lesson and then what the player has done in it. Init can also be
 * called directly, with another tap handler or with none. The handler for the screen of programs
 * keeps nothing itself: it reads the tutorial flag and the unfinished lesson at the moment of the
 * tap.
 */
using System.Globalization;
using CommonText = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>A lesson in a list: what it costs, its three missions as crowns, and how much is learned as flowers.</summary>
public sealed class ActingModeSelectItem : CommonCamScrollViewItem
{
    /// <summary>
    /// The placeholder takes the mission's clear flag itself, so a flag of 0 gives Ac_IconAct01_0
    /// and a flag of 1 gives Ac_IconAct01_1.
    /// </summary>
    public const string SpriteNameCrown = "Ac_IconAct01_{0}";
    public const string IconClassName = "Ac_IconClass0{0}";
    public const string OffFlowerName = "Ac_IconAct02_0";
    public const string OnFlowerName = "Ac_IconAct02_1";
    public const int FirstLearning = 30;
    public const int SecondLearning = 60;
    public const int LastLearning = 100;

    /// <summary>
    /// The share of learning that lights each flower, by the flower's index. With learning at 60
    /// the first two are lit and the third, which needs 100, stays off.
    /// </summary>
    private static readonly int[] Learnings = [FirstLearning, SecondLearning, LastLearning];

    [Part("ClassIcon")] private Sprite m_icon_ClassIcon = null!;
    [Part("SpecialIcon")] private Sprite m_icon_SpecialIcon = null!;
    [Part("Label_Title")] private Label m_labelTitle = null!;
    [Part("Ctrl_Lp01")] private SceneObject m_ctrl_Lp01 = null!;
    [Part("Ctrl_Lp02")] private SceneObject m_ctrl_Lp02 = null!;
    [Part("Ctrl_Lp01/Label_LpNum")] private Label m_LpNum01 = null!;
    [Part("Ctrl_Lp02/Label_LpNum")] private Label m_LpNum02 = null!;
    [Part("Label_Limit")] private Label m_limit02 = null!;
    [Part("Crowns/*")] private Sprite[] m_spriteCrowns = [];
    [Part("Flowers/*")] private Sprite[] m_spriteFlowers = [];
    [Part] private UnfinishedMark m_continue = null!;
    [Part("Ctrl_Crear")] private SceneObject m_rootClear = null!;

    /// <summary>What a tap does on the screen of programs: it begins the lesson, unless one is left unfinished.</summary>
    public static void onClickModeSelect(int program_id, int lesson_id)
    {
        // Before the tutorial is done a left lesson isn't looked at. Afterwards there are three
        // cases: nothing left begins this lesson, this same lesson left is resumed, and another
        // one left first brings up a dialog, which is given Begin and the way back to the left
        // lesson.
        if (!SysUser.TutorialClear)
        {
            AppSceneActing.OffCursorFilter();
            ActingUtil.RequestNextTutorial(Begin);
        }
        else if (ActingUtil.ContinueObject is not { program_id: { } leftProgram, lesson_id: { } leftLesson })
            Begin();
        else if ((leftProgram, leftLesson) == (program_id, lesson_id))
            ActingUtil.RequestResume(ActingUtil.Next_Acting_Lesson_Game);
        else
            ActingDialogManager.Instance?.InStopLessonDialog(
                leftProgram, leftLesson, Begin, ActingUtil.Next_Acting_Lesson_Game, AppSceneActing.TagName);

        // Keeps the tapped ids, so a dialog that calls it later still begins the lesson that was
        // tapped.
        void Begin() => AppSceneActing.Next_LessonUnitSel(program_id, lesson_id);
    }

    public override void InsideCallBack(int id)
    {
        // The id holds both numbers, as a list item is given only one.
        var (program_id, lesson_id) = ActingUtil.UnPacking_ids(id);
        Init(program_id, lesson_id, onClickModeSelect);
    }

    public override void OutsideCallBack(int id)
    {
    }

    public void Init(int program_id, int lesson_id, Action<int, int>? onClick)
    {
        // The tutorial's lesson comes from its own lookup, and further down it is shown without
        // any progress.
        var isTutorial = (program_id, lesson_id) == (ActingUtil.TutorialProgramId, ActingUtil.TutorialLessonId);
        var lesson = isTutorial
            ? SysMaster.GeTTutorialtProgramLessonObjectList()
            : SysMaster.GetProgramLessonObject(program_id, lesson_id);
        // An unknown lesson leaves the row as it was, with its former name, tap and texts.
        if (lesson is null)
            return;
        Object.Name = $"Lesson{lesson_id}";
        Object.OnSilentTap(() =>
        {
            onClick?.Invoke(program_id, lesson_id);
            AppBasicCueSheet.ClickPlay();
        });
        ShowLesson(lesson);
        // A null record means no progress, which ShowProgress draws as an untouched lesson.
        ShowProgress(isTutorial ? null : SysUser.GetProgramLessonObject(program_id, lesson_id));
    }

    private static string Numbered(string format, int number) => string.Format(CultureInfo.InvariantCulture, format, number);

    /// <summary>The season of the partner's team. The ensembles go with the seasons that they belong to.</summary>
    private static int IconOf(MProgramLessonObject lesson) => (lesson.pre_filename1 is { } partner
        ? SysMaster.GetCharaObject(partner % 100)?.team_type
        : SysMaster.GetProgramLessonSpotObject(lesson.program_id, lesson.lesson_id)?.tmp_team_type) switch
    {
        2 or 7 => 2,
        3 or 8 => 3,
        4 or 9 => 4,
        _ => 1,
    };

    private void ShowLesson(MProgramLessonObject lesson)
    {
        var isSpecial = lesson.lesson_type == (int)Sys.LessonType.Daily;
        m_icon_ClassIcon.Object.SetActive(!isSpecial);
        m_icon_SpecialIcon.Object.SetActive(isSpecial);
        // The season's icon is set for a daily lesson too, though its object was switched off just
        // above.
        m_icon_ClassIcon.SpriteName = Numbered(IconClassName, IconOf(lesson));
        m_labelTitle.Write(string.Format(SysString.GetActing(FixedStringAppStringActing.ID.LessonChrName),
            SysString.GetCommon(isSpecial ? CommonText.DayLesson : CommonText.Lesson),
            SysString.GetD_Lesson(lesson.lesson_name_id)));
        m_ctrl_Lp01.SetActive(!isSpecial);
        m_ctrl_Lp02.SetActive(isSpecial);
        // Both labels get the same cost, because only one of the two holders is active: the second
        // for a daily lesson, the first for all others.
        m_LpNum01.Text = m_LpNum02.Text = lesson.need_lp.ToString(CultureInfo.InvariantCulture);
        m_limit02.Write(ActingUtil.EndOf(lesson) is { } end
            ? Sys.GetFixedString(m_limit02, Comm.Utils.ToLocalString(end, "MM/dd HH:mm"))
            : "");
    }

    private void ShowProgress(UProgramLessonObject? own)
    {
        // Without a record all three flags count as 0. The crowns and flowers in the layout must
        // number at least three, as the loop indexes both by mission.
        int[] missions = own is null ? [0, 0, 0] : [own.mission1_clear_flag, own.mission2_clear_flag, own.mission3_clear_flag];
        for (var i = 0; i < missions.Length; i++)
        {
            m_spriteCrowns[i].SpriteName = Numbered(SpriteNameCrown, missions[i]);
            // Without a record the comparison is with null and so false, which leaves the flower
            // off.
            m_spriteFlowers[i].SpriteName = own?.learning >= Learnings[i] ? OnFlowerName : OffFlowerName;
        }
        m_continue.Show(own is null ? null : ActingUtil.ContinueIn(own.program_id, own.lesson_id));
        m_rootClear.SetActive(own is { lesson_clear_flag: 1 });
    }
}
