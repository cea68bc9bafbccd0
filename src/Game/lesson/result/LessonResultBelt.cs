/*
 * Fills one member's belt on the result of a lesson from values the caller hands in, with the
 * colour and the limits looked up in the master data. ShowMember sets who it is and ShowStart the
 * state before the lesson. ShowLevels writes over the level label that ShowStart filled, so it has
 * to come after it. No method here compares before with after: whether a belt shows a rise is for
 * the caller to decide.
 */
using TovarLib;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

/// <summary>What one member has from a lesson: their level and closeness, and their values if the level has risen.</summary>
public sealed class LessonResultBelt : MonoAutoHierarchy
{
    [Part("Season")] public Sprite CtrlInfoSeason = null!;
    [Part("Level/Gauge")] public Sprite CtrlInfoCtrlLevelGauge = null!;
    [Part("Values")] public SceneObject CtrlInfoAnimation = null!;
    [Part("LevelUp")] public SceneObject CtrlLevelUpAnimation = null!;
    [Part("LevelMax")] public SceneObject CtrlInfoCtrlLevelLabelSMax = null!;
    [Part("ClosenessMax")] public SceneObject CtrlInfoCtrlClosenessLabelSMax = null!;
    [Part("Closer")] public SceneObject CtrlInfoCtrlClosenessLabelInfo = null!;
    [Part("Label_Level")] public Label CtrlInfoCtrlLevelLabelLevelNum = null!;
    [Part] public ClosenessHearts Hearts = null!;

    public LessonResultBelt() => IsResting = true;

    /// <summary>Who it is, in the colour of their season.</summary>
    public void ShowMember(AppSceneLesson.unitChrSpriteDecal member)
    {
        Object.Part<Picture>("Img_Chr").Texture = member.texture;
        // Team types 1 to 9 come down to four colours: 1 to 4 stay as they are, 5 shares colour 1,
        // and 6 to 9 lose five, so 7 becomes 2.
        var colour = SysMaster.GetCharaObjectFromCardID(member.cardID)!.team_type switch
        {
            5 => 1,
            >= 6 and <= 9 and var ensemble => ensemble - 5,
            var team => team,
        };
        Object.Part<Sprite>("Ground").ShowVariant(colour);
        // The ground's variants count from 1, these colour containers from 0: colour 2 is variant
        // 2 but index 1.
        Object.Part<UILabelColorContainer>("Label_Byname").ApplyColorIndex = colour - 1;
        Object.Part<WidgetColorContainer>("BynameBase").ApplyColorIndex = colour - 1;
        Object.Part<Label>("Label_Byname").Text = $"[{member.chrByName}]";
        Object.Part<Label>("Label_Name").Text = member.chrName;
    }

    /// <summary>How far they were before the lesson.</summary>
    public void ShowStart(AppSceneLesson.unitChrSpriteDecal member, uint gain, float levelShare)
    {
        var most = SysMaster.GetIntimacyMax_01(member.cardID);
        // The highest level depends on the card and on its ultimate, so both are asked. Reaching
        // the limit exactly counts as being there.
        CtrlInfoCtrlLevelLabelSMax.SetActive(member.chrLevel >= SysMaster.GetCardMaxLevel(member.cardID, member.ultimate));
        CtrlInfoCtrlLevelLabelLevelNum.Text = $"{SysString.LabelColor_Black}{member.chrLevel}";
        Object.Part<Label>("Label_Exp").Text = SysString.Format(SysString.GetLessonMain(TextId.Lsm_Card_Exp), gain);
        CtrlInfoCtrlLevelGauge.FillAmount = levelShare;
        Hearts.Show(member.crosenessValue, most, init: true);
        CtrlInfoCtrlClosenessLabelSMax.SetActive(member.crosenessValue >= most);
        CtrlInfoCtrlClosenessLabelInfo.SetActive(false);
    }

    public void ShowLevels(int before, int after)
    {
        Object.Part("Lv").SetActive(false); // the text has its own
        CtrlInfoCtrlLevelLabelLevelNum.Object.Move("Risen");
        CtrlInfoCtrlLevelLabelLevelNum.Text = SysString.Format(SysString.GetLessonMain(TextId.Lsm_Card_Lv), before, after);
    }

    public void ShowValues(SysMaster.CardParamator before, SysMaster.CardParamator after)
    {
        // The labels are told apart by position alone: comedy, action, serious, in that order.
        var labels = Object.Parts<Label>("Label_Value", 3);
        labels[0].Fill(before.comedy, after.comedy);
        labels[1].Fill(before.action, after.action);
        labels[2].Fill(before.serious, after.serious);
    }
}
