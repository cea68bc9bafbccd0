using System.Globalization;
using MissionId = K7.Game.FixedStringAppStringD_Mission.ID;
using TextId = K7.Game.FixedStringAppStringLessonUnitSel.ID;

namespace K7.Game;

/// <summary>The three missions of a lesson: what each asks for, and whether it is done.</summary>
public sealed class LessonDialogMissionInfo : MonoAutoHierarchy
{
    [Part("Icon_#")] private Sprite[] ctrlMissionIcon = [];
    [Part("Label_Title_#")] private Label[] ctrlMissionlabelTitle = [];
    [Part("Label_Text_#")] private Label[] ctrlMissionlabelText = [];

    public LessonDialogMissionInfo() => IsResting = true;

    public static string endStringRemove(string str, int n) => LessonSprites.endStringRemove(str, n);

    public static uint GetClearCount(int program_id, int lesson_id, int mission_id) =>
        SysUser.GetProgramLessonObject(program_id, lesson_id)?.clear_count ?? 0;

    public void Init(int programId, int lessonId)
    {
        var plan = new LessonPlan(programId, lessonId);
        foreach (var (i, flag) in plan.MissionFlags().Index())
            if (flag == 1)
                ctrlMissionIcon[i].ShowVariant(1);

        Show(0, MissionId.Mission001, TextId.Ls_Dialog_Type01);
        Show(1, MissionId.Mission002, TextId.Ls_Dialog_Type02,
            Teams(OptionsOf(SysMaster.GetProgramLessonMissionObject(programId, lessonId, 2))));

        var last = SysMaster.GetProgramLessonMissionObject(programId, lessonId, 3);
        var wanted = OptionsOf(last)[0];
        if (last?.mission_type == (int)LessonMain.MissionType.ClearCount)
            Show(2, MissionId.Mission005,
                plan.Company == LessonCompany.Troupe ? TextId.Ls_Dialog_Type05 : TextId.Ls_Dialog_Type04,
                Math.Max(0, wanted - GetClearCount(programId, lessonId, 3)));
        else if (last?.mission_type == (int)LessonMain.MissionType.SelectCharacter)
            Show(2, MissionId.Mission003, TextId.Ls_Dialog_Type03, SysString.GetCharaFullName(wanted));
    }

    /// <summary>The numbers of a list in brackets; at least one.</summary>
    private static int[] OptionsOf(MProgramLessonMissionObject? mission) => Array.ConvertAll(
        (mission?.mission_option is [_, .. var list, _] ? list : "").Split(','),
        text => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0);

    private static string Teams(int[] counts)
    {
        string[] names = [SysString.ClassSpring, SysString.ClassSummer, SysString.ClassAutumn, SysString.ClassWinter];
        var (pair, people) = (SysString.GetDialog(FixedStringAppStringDialog.ID.Di_InfoSet04),
            SysString.GetCommon(FixedStringAppStringCmn.ID.NumPeople));
        return string.Concat(names.Zip(counts, (name, count) =>
            count > 0 ? SysString.Format(pair, name, SysString.Format(people, count)) + '\u3000' : ""));
    }

    private void Show(int index, MissionId title, TextId text, object? value = null)
    {
        ctrlMissionlabelTitle[index].Write(SysString.GetD_MissionName(title));
        ctrlMissionlabelText[index].Write(SysString.Format(SysString.GetLessonUnitSel(text), value));
    }
}
