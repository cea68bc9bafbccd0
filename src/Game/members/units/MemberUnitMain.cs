/*
 * Runs the unit screen and its tabs. OpenTab first sends the changes of the kind in
 * Manager.selectUnit, and switches only when that request calls back. The new tab gets labelSet,
 * which it calls whenever its unit on show changes, and so the name and strength stay in step with
 * it. Leaving the screen sends the same kind once more before the base class goes on.
 */
using Tab = K7.Game.AppSceneMember.UnitTabCategory;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// Where the player puts units together, each kind on a tab. It shows the name and the strength of the unit on show, and saves
/// what was changed on a tab before another is shown and before it is left.
/// </summary>
public sealed class MemberUnitMain : MemberCommonBase
{
    /// <summary>The tabs' pictures, by category.</summary>
    private static readonly string[] TabSprites = ["Mb_Tab01", "Mb_Tab02", "Mb_Tab04"];

    /// <summary>
    /// Indexed by category, so the order must match UnitTabCategory, the tab buttons and
    /// TabSprites.
    /// </summary>
    [Authored] private MemberUnitCommon[] m_ctrlTabs = [];
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_coNum = null!;
    [Authored] private Label m_acNum = null!;
    [Authored] private Label m_srNum = null!;
    [Authored] private Label m_totalNum = null!;
    [Authored] private Sprite m_baseMain = null!;
    private MemberUnitCommon.TabBase[] m_tabs = [];
    private ButtonGrayedOut m_btnEdit = null!;
    private MemberUnitCommon? m_currentCtrlTab;
    private int m_currentUnitNum;

    /// <summary>Sends the changed units of that kind.</summary>
    public static void unitAPISetting(Sys.UnitType rearUnitType, Action? finishDel)
    {
        // The callback goes along with the request. A kind without a case sends nothing and
        // doesn't run it.
        switch (rearUnitType)
        {
            case Sys.UnitType.Performance:
                Requests.DeckPerformance(finishDel);
                break;
            case Sys.UnitType.Lesson:
                Requests.DeckLesson(finishDel);
                break;
            case Sys.UnitType.Favorite:
                Requests.DeckFavorite(finishDel);
                break;
        }
    }

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title02, Text.Mb_Title02_FlowText01, Text.Mb_Title02_FlowText02, Text.Mb_Title02_FlowText03);
        if (Scene.JumpUnitCategory is var first and not Tab.None)
        {
            // Set before OpenTab, which saves whatever kind stands here before it switches.
            Manager.selectUnit = m_ctrlTabs[(int)first].UnitType;
            OpenTab(first);
        }
        AnimInAll();
    }

    public void labelSet(int currentUnitNum, string unitName, long?[] cardNumList, bool nowLessonFlag)
    {
        // Tabs count units from 0, the name dialog from 1.
        m_currentUnitNum = currentUnitNum + 1;
        var (comedy, action, serious) = (0, 0, 0);
        // Empty places and numbers without a card drop out, so an empty unit adds up to 0.
        foreach (var card in cardNumList.OfType<long>().Select(SysUser.GetCardObject).OfType<UCardObject>())
        {
            var (co, ac, sr) = SysMaster.GetCardParamator(card.card_id, card.card_level, card.specialtraining, null);
            (comedy, action, serious) = (comedy + co, action + ac, serious + sr);
        }
        m_labelName.Write(unitName);
        m_coNum.Write($"{comedy}");
        m_acNum.Write($"{action}");
        m_srNum.Write($"{serious}");
        m_totalNum.Write($"{comedy + action + serious}");
        m_btnEdit.Enable(!nowLessonFlag);
    }

    protected override void Wake()
    {
        m_tabs = [.. Object.Parts("Tab", m_ctrlTabs.Length).Select(tab => new MemberUnitCommon.TabBase(tab))];
        foreach (var (index, tab) in m_tabs.Index())
            tab.Set(() => OpenTab((Tab)index));
        m_btnEdit = new ButtonGrayedOut(Object.Part("Btn_Edit"));
        // The dialog is given the label's Write, so a new name can be shown without redrawing the
        // tab.
        m_btnEdit.Set(() => Dialogs.UnitEditNameDialogOpen(m_currentUnitNum, m_labelName.Text, m_labelName.Write));
    }

    protected override void onEndScreen(Action next) => unitAPISetting(Manager.selectUnit, () => base.onEndScreen(next));

    protected override void release()
    {
        base.release();
        // Forgotten so that the next visit can open the same tab; OpenTab would otherwise return
        // early.
        m_currentCtrlTab = null;
        // The next visit starts on the lesson tab unless another category is set before it.
        Scene.JumpUnitCategory = Tab.Lesson;
        foreach (var tab in m_ctrlTabs)
            tab.Relase();
    }

    private void OpenTab(Tab category)
    {
        var content = m_ctrlTabs[(int)category];
        if (content == m_currentCtrlTab)
            return;
        unitAPISetting(Manager.selectUnit, () =>
        {
            // Only hidden, not released, so the tab still has its unit when the player comes back
            // to it. It has to be inactive, because its Init does nothing while it is shown.
            m_currentCtrlTab?.SetActive(false);
            m_baseMain.SpriteName = MemberUnitPerformance.PlainPanel;
            Manager.selectUnit = content.UnitType;
            // The open tab's picture ends in 1, the others' in 0, as in Mb_Tab02_1. SpriteSet also
            // picks the label colour by that last character.
            foreach (var (index, tab) in m_tabs.Index())
                tab.SpriteSet($"{TabSprites[index]}_{(index == (int)category ? 1 : 0)}");
            content.Init(labelSet);
            m_currentCtrlTab = content;
        });
    }
}
