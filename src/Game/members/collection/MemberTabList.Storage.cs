using static K7.Game.SysString;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The tab on which the player chooses up to twenty actors and puts them away.</summary>
public sealed partial class MemberTabList
{
    private readonly CardSelection m_selection = new();
    private SceneObject m_ctrlInfo03 = null!;
    private ButtonGrayedOut m_btnClear = null!;
    private ButtonGrayedOut m_btnStorage = null!;
    private LabelBase m_memberNum = null!;
    private LabelBase m_selectNum = null!;

    private int StorageCount => Manager.StorageCardCount + m_selection.Count;

    public void onClick(UCardObject card)
    {
        m_selection.Toggle(card);
        ShowSelectCount();
    }

    /// <summary>Explains a card that is grey only because the storage has no room for it.</summary>
    public void onGrayedOutClick(UCardObject card)
    {
        if (m_selection.IsFull || CardData.memberCardDataList.GetCardData(card) is not { grayedOutData.listStorage: false })
            return;
        AppBasicCueSheet.ClickPlay();
        Dialogs.SimpleMiYesDialogOpen(
            GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Get_Title01),
            GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Get_Text02),
            GetMember(Text.Mb_ToWaitingRoom), UIDialog.Icon.Caution, jumpStorage);
    }

    public void onClear()
    {
        m_selection.Clear();
        ShowSelectCount();
    }

    public void onMoveStorage()
    {
        if (Manager.CheckMinCardCout(CardData.memberCardDataList.GetUCardObjList(), m_selection.Cards))
            Dialogs.BelowMinMemberDialogOpen();
        else
            Dialogs.ListConfirmPartnerDialogOpen(m_selection.Cards, MemberConfirmMove.DialogType.MemberList, moveStorageAPI);
    }

    private void BindStorage()
    {
        m_ctrlInfo03 = Object.Part("Ctrl_Info03");
        (m_btnClear, m_btnStorage) = (new(Object.Part("Btn_Clear")), new(Object.Part("Btn_PutAway")));
        (m_memberNum, m_selectNum) = (new(Object.Part("Label_StorageNum")), new(Object.Part("Label_SelectNum")));
        m_btnClear.Set(onClear);
        m_btnStorage.Set(onMoveStorage);
    }

    private void ShowSelectCount()
    {
        m_selection.GrayOut(CardData.memberCardDataList, isFull: StorageCount >= Manager.MaxPossessionStorage);
        var isAny = m_selection.Count > 0;
        m_btnClear.Enable(isAny);
        m_btnStorage.Enable(isAny);
        m_memberNum.Text = Counter(StorageCount, Manager.MaxPossessionStorage);
        m_selectNum.Text = Counter(m_selection.Count, m_selection.Limit);

        string Counter(int count, int most) => isAny ? $"{LabelColor_Positive}{count}[ffffff]/{most}" : $"[ffffff]{count}/{most}";
    }

    private void moveStorageAPI() => Requests.CardStorageMovePutAway(m_selection.Cards.GetCardNoList(), () =>
    {
        CardData.memberCardDataList.Remove(m_selection.Cards);
        CardData.storageCardDataList.Add(m_selection.Cards);
        Dialogs.SimpleMiYesDialogOpen(
            GetMember(Text.Mb_Dialog_Title23), GetMember(Text.Mb_Dialog_Text16), GetMember(Text.Mb_ToWaitingRoom),
            UIDialog.Icon.Info, jumpStorage, cardReset);
    });

    private void cardReset()
    {
        onClear();
        CardData.refreshPos = true;
        m_btnSort.Init(m_btnSort.Sort());
    }
}
