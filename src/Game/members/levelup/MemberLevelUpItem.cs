namespace K7.Game;

/// <summary>A stack of practice cards on the level-up screen: how many the player has, and how many of them he uses.</summary>
public sealed class MemberLevelUpItem : CommonCamScrollViewItem
{
    [Part] private MemberStackIcon m_icon = null!;
    [Part("Label_ByName")] private Label m_labelByName = null!;
    [Part("Label_Name")] private Label m_labelName = null!;
    [Part("Label_HaveNum")] private Label m_haveNum = null!;
    [Part("Label_SelectNum")] private Label m_selectNum = null!;
    [Part("Btn_Minus")] private CommonButton m_minusButton = null!;
    [Part("Btn_Plus")] private CommonButton m_plusButton = null!;

    public MemberLevelUpItem() => IsResting = true;

    private static LevelUpSelectData? Selection => MemberManager.Instance?.levelUpSelectData;

    // Each change of the selection has all rows filled anew, so a button needs to do no more than make it.
    public override void InsideCallBack(int cardId)
    {
        var stack = MemberCardDataManager.Instance!.materialCardDataList.Find(stack => stack.CardId == cardId)!;
        m_icon.Show(stack, opensOnTap: false);
        m_labelByName.Write(SysString.GetCardName_bracket(cardId));
        m_labelName.Write(SysString.GetCharaFullName(stack.CharaId));
        m_haveNum.Write(stack.HeldText);
        m_selectNum.Write(
            $"{(stack.SelectNum != 0 ? SysString.LabelColor_Positive : SysString.LabelColor_Black)}{stack.SelectNum}");
        m_minusButton.SetAvailable(stack.SelectNum > 0);
        m_minusButton.SetDelegate(_ => Selection?.RemoveSelectCardData(cardId));
        m_plusButton.SetAvailable(
            Selection is { IsMaxSelect: false, IsStatusMax: false } && !stack.LevelMaxFlag && stack.SelectNum < stack.Num);
        m_plusButton.SetDelegate(_ => Selection?.AddSelectCardData(cardId));
    }

    public override void OutsideCallBack(int index)
    {
    }
}
