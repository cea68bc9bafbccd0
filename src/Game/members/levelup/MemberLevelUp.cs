using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// Where the player chooses who helps an actor practice: other actors on one tab, practice cards on the other, twenty in all. The
/// panel beside them tells what that comes to.
/// </summary>
public sealed partial class MemberLevelUp : MemberSortBtn
{
    private ScrollViewCtrlGroup m_scrollViewCtrl = null!;

    public enum m_kTabType
    {
        Member,
        Warehouse,
    }

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title04, Text.Mb_Title04_FlowText01, Text.Mb_Title04_FlowText02, Text.Mb_Title04_FlowText03);
        m_scrollViewCtrl.Init(onEndScreen, () => AnimInAll());
    }

    public override void back() => JumpToList(AppSceneMember.ListType.LevelUp);

    protected override void Wake() => m_scrollViewCtrl = new(Object);

    protected override void release()
    {
        m_scrollViewCtrl.Release();
        base.release();
    }
}
