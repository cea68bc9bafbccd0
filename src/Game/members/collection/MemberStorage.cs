using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The waiting room: the player calls up to twenty cards back into the troupe, as far as there is room.</summary>
public sealed partial class MemberStorage : MemberSortBtn
{
    private StorageScrollViewCtrl m_storageScrollViewCtrl = null!;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title10, Text.Mb_Title10_FlowText01, Text.Mb_Title10_FlowText02, Text.Mb_Title08_FlowText02);
        Requests.CardStorageList(createCard);
    }

    public void createCard() => m_storageScrollViewCtrl.Init(() => AnimInAll(), jumpMemberTop, jumpShop, jumpMemberList);

    public void jumpMemberTop() => JumpTo(AppSceneMember.Jump.Top);

    public void jumpMemberList() => JumpTo(AppSceneMember.Jump.TabList);

    public void jumpShop() => onEndScreen(() => AppSceneManager.Next(AppScreen.ScreenType.Menu_Shop_Top));

    protected override void Wake() => m_storageScrollViewCtrl = new(Object);
}
