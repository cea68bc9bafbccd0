using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// All that the troupe has, on three tabs: its actors, its stacks of practice cards, and the actors again, to put some away.
/// </summary>
public sealed partial class MemberTabList : MemberSortBtn
{
    private ScrollViewCtrlGroup m_scrollViewGroup = null!;

    public enum TabType
    {
        Member,
        Warehouse,
        Storage,
    }

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title08, Text.Mb_Title08_FlowText01, Text.Mb_Title08_FlowText02, Text.Mb_Title08_FlowText03);
        Requests.CardStorageList(createCard);
    }

    public void jumpStorage() => JumpTo(AppSceneMember.Jump.Storage);

    protected override void Wake() => m_scrollViewGroup = new(Object);

    private void createCard() => m_scrollViewGroup.Init(() => AnimInAll(), jumpStorage);
}
