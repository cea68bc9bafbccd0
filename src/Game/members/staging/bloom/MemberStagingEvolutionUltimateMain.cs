/*
 * Stages a full bloom in two calls: Init fills figure, message, sounds and dialogs and leaves
 * everything off, then OnStart plays the entrance. Its end or a tap leads to onInFinish, where a
 * touch opens the result. Closing that leads back to the full bloom screen, or first to a notice
 * if the needed item has run out.
 */
using static K7.Game.MemberStagingFrame;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The staging of a full bloom, which ends with a message from the actor.</summary>
public sealed class MemberStagingEvolutionUltimateMain : CommonAnimatorObject
{
    private const string Tag = AppSceneMemberStaging.TagName;

    [Part("Img_Chr")] private SpriteTexture m_imgChr = null!;
    [Part("Img_ChrEff")] private SpriteTexture m_imgChrEff = null!;
    [Part("Label_Msg")] private CommonLabelObject m_labelMsg = null!;
    [Part] private SoundPlayerVoice m_soundPlayerVoice = null!;
    [Part] private SoundPlayerSe m_soundPlayerSe = null!;
    private UIDialog m_dialogResult = null!;
    private UIDialog? m_dialogHasNoCurry;

    public void Init(long cardNo)
    {
        var card = new AfterCardData(cardNo);
        m_imgChr.Texture = m_imgChrEff.Texture = AppSceneMemberStaging.LoadFigure(card.CardId);
        // The label gets null if the asset does not load, and an empty text if it has no message
        // for this character.
        m_labelMsg.SetLabel(StagingEvolutionUltimateDataScriptableObject.Load(Tag)?.SearchMessageText(card.CharaId));
        m_soundPlayerSe.CueSheetName = Load(SysSound.GetUltimateSe());
        // Characters of the main type alone get a voice sheet; for others none is loaded.
        m_soundPlayerVoice.CueSheetName = SysMaster.GetCharaObject(card.CharaId)?.chara_type == (int)Sys.CharaType.Main
            ? Load(SysSound.GetCardVoice(card.CharaId))
            : "";
        // The item count is read here, once; what changes later does not alter which way onClose
        // takes.
        createDialogs(cardNo, hasCurry: SysUser.GetItemNum(MemberManager.UltimateItemId) > 0);
        Off();

        static string Load(SysSound.CueSheetInfo sheet) => AppCueSheetManager.addCueSheetList(sheet)?.cueSheetName ?? "";
    }

    public void OnStart()
    {
        OnTap(onInFinish);
        In(onInFinish, colliderOff: false, colliderOn: false);
    }

    private void onInFinish()
    {
        On();
        // The dialog is looked up at the touch, so Init must have run by then.
        WaitForTouch(() => m_dialogResult.In());
    }

    private void createDialogs(long cardNo, bool hasCurry)
    {
        m_dialogResult = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Info, SysString.GetMember(Text.Mb_Dialog_Title29),
            AppSceneMemberStaging.m_kPathMemberStagingEvolutionUltimateResult, UIDialog.Button.S_Mi, UIDialog.ButtonLabel.Close,
            _ => onClose(), App.UI.Front, Tag);
        m_dialogResult.ui!.GetComponent<MemberStagingResultEvolutionUltimate>()!.Init(cardNo);
        // The notice exists just when no item is left, and onClose takes its presence as the sign.
        if (!hasCurry)
            m_dialogHasNoCurry = UIDialogManager.CreateSimple_Close(
                UIDialog.Icon.None, SysString.GetMember(Text.Mb_Dialog_Title30), SysString.GetMember(Text.Mb_Dialog_Text30),
                _ => Leave(m_dialogHasNoCurry!, AppSceneMember.JumpTop), App.UI.Front, Tag);
    }

    private void onClose()
    {
        // With a notice, the result goes out without Leave, so the sounds are given back once,
        // when the notice itself closes.
        if (m_dialogHasNoCurry is { } notice)
            m_dialogResult.Out(_ => notice.In());
        else
            Leave(m_dialogResult, AppSceneMember.JumpEvolutionUltimateScreen);
    }
}
