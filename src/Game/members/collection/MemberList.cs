/*
 * Lets the player pick one card, to practice or to bloom depending on Scene.listType. Wake builds
 * the card list and wires the Ultimate button, Init sets the title and fills the list, and a tap
 * on a card saves it in the manager and jumps to the matching screen. Wake has to come before
 * Init, which uses what it builds.
 */
using Jump = K7.Game.AppSceneMember.Jump;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The list from which the player chooses who practices, or who blooms.</summary>
public sealed partial class MemberList : MemberSortBtn
{
    private ListScrollViewCtrl m_listScrollViewCtrl = null!;
    private SceneObject m_ctrlUltimateBtn = null!;

    private static bool IsEvolution => Scene.listType == AppSceneMember.ListType.Evolution;

    public override void Init()
    {
        m_ctrlUltimateBtn.SetActive(IsEvolution && SysUser.GetItemNum(MemberManager.UltimateItemId) > 0);
        if (IsEvolution)
            staticMenuSet(Text.Mb_Title06, Text.Mb_Title06_FlowText01, Text.Mb_Title06_FlowText02, Text.Mb_Title06_FlowText03);
        else
            staticMenuSet(Text.Mb_Title03, Text.Mb_Title03_FlowText01, Text.Mb_Title03_FlowText02, Text.Mb_Title03_FlowText03);
        // The entry animation waits until the list reports that it is done, and the help waits for
        // the animation.
        m_listScrollViewCtrl.Init(() => AnimInAll(inAnimFinishDel), delegateSetting);
    }

    /// <summary>The player has chosen.</summary>
    public void delegateSetting(UCardObject uCardObj)
    {
        // Saved before the jump, since JumpTo is given only the destination and not the card.
        Manager.SaveCardNum(uCardObj);
        JumpTo(IsEvolution ? Jump.Evolution : Jump.LevelUp);
    }

    public void jumpToEvolutionUltimate() => JumpTo(Jump.EvolutionUltimate);

    protected override void Wake()
    {
        m_listScrollViewCtrl = new(Object);
        m_ctrlUltimateBtn = Object.Part("Ultimate");
        m_ctrlUltimateBtn.Part<CommonButton>("Btn_Ultimate").SetDelegate(_ => jumpToEvolutionUltimate());
    }

    private static void inAnimFinishDel() =>
        Scene.ShowHelp(IsEvolution ? TutorialSubDef.ScreenType.Evolution : TutorialSubDef.ScreenType.Practice);
}
