/*
 * Fills the panel that fits the lesson's kind. ShowStage turns one of four panels on and wraps it
 * in a StageInfoObj, which looks a part up at the moment it is asked for. A troupe's lesson goes
 * on to ShowPlace for its spot, while the other kinds show their teachers by picture and name.
 * Mastery, missions and the button for the mission list are filled for each kind alike.
 */
using K7.Engine.Graphics;
using TextId = K7.Game.FixedStringAppStringLessonUnitSel.ID;

namespace K7.Game;

// The panel above the units: who teaches, how much is mastered, and which missions are done.
public sealed partial class LessonUnitSelMain
{
    /// <summary>
    /// Made at the first press and used again after that.
    /// </summary>
    private UIDialogLessonPartner? m_partnerDialog;

    public static string endStringRemove(string text, int number) => LessonSprites.endStringRemove(text, number);

    private void ShowStage()
    {
        // The value of Company serves as the index of its panel, so the order of that enum and the
        // numbering of the panels have to agree.
        var shown = (int)Plan.Company;
        var panels = m_stage.Parts("StageInfo", 4);
        foreach (var (i, panel) in panels.Index())
            panel.SetActive(i == shown);
        var stage = new StageInfoObj(panels[shown]);

        stage.lessonName.Text = Plan.Name;
        if (Plan.Company == LessonCompany.Troupe)
            ShowPlace(stage);
        else
            foreach (var partner in Plan.Partners())
            {
                // Position 0 is the first teacher's place, and any other position goes to the
                // second.
                var number = partner.Position == 0 ? 1 : 2;
                stage.imgChr(number).Texture = AppResourceManager.Load<Texture>(partner.Icon, Tag);
                stage.partnerChrName(number).Text = SysString.GetCharaFullName(partner.CharaId);
            }

        stage.partnerIcons.LightMarks(Plan.Progress?.learning ?? 0);
        // Zip stops at the shorter of the two. A flag other than 1 leaves the mark as the prefab
        // has it.
        foreach (var (mark, flag) in stage.missionIcons.Zip(Plan.MissionFlags()))
            if (flag == 1)
                mark.ShowVariant(1);
        stage.btnInfo.SetDelegate(_ => LessonDialogs.ShowMissions(
            Plan, SysString.GetLessonMain(FixedStringAppStringLessonMain.ID.Lsm_MissionProgress), SysString.Cancel, Tag));
    }

    private void ShowPlace(StageInfoObj stage)
    {
        // Set before the spot is looked at, so that the button works without one, too.
        stage.partnerBtnInfo.SetDelegate(_ =>
            (m_partnerDialog ??= UIDialogManager.CreateLessonPartner(App.UI.Front, Tag, null)).In(Plan.ProgramId, Plan.LessonId));
        if (Plan.Spot is not { } spot)
            return;
        stage.stagePlate.Write(SysString.Format(Text(TextId.LessonStage), spot.spot_id));
        // Types 1 to 4 have an icon, so 3 gives Ac_IconClass03. Others get an empty name.
        stage.partnerClassIcon.SpriteName = spot.tmp_team_type is >= 1 and <= 4 ? $"Ac_IconClass0{spot.tmp_team_type}" : "";
        stage.partnerTeamName.Text = SysString.GetD_Lesson(spot.team_name_id);
    }

    /// <summary>The parts of one of the four panels. Each has only those that its kind of lesson asks for.</summary>
    private sealed class StageInfoObj(SceneObject panel)
    {
        public Label lessonName => panel.Part<Label>("Label_Lesson");

        public CommonButton btnInfo => panel.Part<CommonButton>("Btn_Missions");

        public CommonButton partnerBtnInfo => panel.Part<CommonButton>("Btn_Partners");

        public Label stagePlate => panel.Part<Label>("Label_Place");

        public Sprite partnerClassIcon => panel.Part<Sprite>("ClassIcon");

        public Label partnerTeamName => panel.Part<Label>("Label_Team");

        public Sprite[] partnerIcons => panel.Parts<Sprite>("Mark", 3);

        public Sprite[] missionIcons => panel.Parts<Sprite>("Mission", 3);

        public Picture imgChr(int number) => panel.Part<Picture>($"Img_Chr_{number}");

        public Label partnerChrName(int number) => panel.Part<Label>($"Label_Name_{number}");
    }
}
