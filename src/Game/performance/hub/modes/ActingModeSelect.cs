namespace K7.Game;

/// <summary>One program's page: its lessons, and below them the buttons of act and show where it has any.</summary>
public sealed class ActingModeSelect : CommonAnimatorObject
{
    /// <summary>The rows. The list keeps this very object, so it is filled anew in place.</summary>
    private readonly List<int> m_packing_ids = [];

    [Part("Label_Title")] private Label m_title = null!;
    [Part("Label_Blank")] private Label m_blank = null!;
    [Part] private CommonCamScrollView m_camScrollView = null!;
    [Part] private ActingModeSelectUnder? m_under;

    public void OnAwake()
    {
        SetActive(false);
        m_under?.OnAwake();
        m_camScrollView.OnStart(SysPath.Prefab.UI.Acting.Path_Acting_ModeSel_Item, m_packing_ids, AppSceneActing.TagName);
    }

    /// <param name="lesson_id">The row to scroll to.</param>
    public void In(int program_id, int? lesson_id, Action? finishDel)
    {
        m_under?.Reset(program_id);
        reset(program_id, lesson_id);
        In(finishDel);
    }

    public void DisableScrollView() => m_camScrollView.DisabledDraggableCamera();

    private void reset(int program_id, int? lesson_id)
    {
        m_title.Write(SysString.GetD_Program(SysMaster.GetProgramObject(program_id)!.program_name_id));
        var lessons = ActingUtil.GetSortedLessonList(program_id);
        m_camScrollView.OnFilter(0, true);
        m_packing_ids.Clear();
        if (SysUser.TutorialClear)
            m_packing_ids.AddRange(lessons.Select(lesson => ActingUtil.Packing_ids(program_id, lesson)));
        else
            m_packing_ids.Add(ActingUtil.Packing_ids(ActingUtil.TutorialProgramId, ActingUtil.TutorialLessonId));
        m_camScrollView.OnFilter(m_packing_ids.Count, true);
        m_blank.Object.SetActive(m_packing_ids.Count == 0); // a revival, until an event is chosen
        m_camScrollView.OnSetPos(Math.Max(0, lessons.IndexOf(lesson_id ?? 0)));
    }
}
