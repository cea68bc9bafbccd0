namespace K7.Game;

/// <summary>
/// A card in full: what it can do, who its character is, and its picture as large as the screen. There is one for the whole run,
/// which <see cref="StaticDialog"/> holds; each opening fills it anew. The player can lock his own cards here.
/// </summary>
public sealed class UIDialogCardDetail : UIDialog
{
    /// <summary>What the pictures belong to while the dialog is open.</summary>
    public const string CardTextureTagName = "CardTexture";

    private UIDialogCardDetailMain m_item = null!;
    private UCardObject? m_u_card;
    private bool m_isStorage;

    /// <summary>Called once, by whoever built the dialog.</summary>
    public void Additional()
    {
        m_item = ui!.GetComponent<UIDialogCardDetailMain>()!;
        m_item.Additional(TagName);
        // A card that fills the screen is put back before the dialog closes.
        m_item.SetOnStart(() => button.EnableColliderOnly(CommonDialogButton.Position.Center, false));
        m_item.SetOnEnd(() => button.EnableColliderOnly(CommonDialogButton.Position.Center, true));
    }

    // Whose card it is -----------------------------------------------------------------------------------------------

    public void InUserCard(
        long cardNum, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, double? parameter_coefficient,
        List<UICardIcon.SeasonBadge>? seasonBadges)
    {
        if (SysUser.GetCardObject(cardNum) is { } u_card)
            InUserCard(u_card, finishDel, updateDel, parameter_coefficient, seasonBadges);
    }

    public void InUserCard(
        UCardObject u_card, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, double? parameter_coefficient,
        List<UICardIcon.SeasonBadge>? seasonBadges)
    {
        m_isStorage = false;
        In(UIDialogCardDetailValues.Of(u_card, parameter_coefficient), finishDel, updateDel, seasonBadges);
    }

    /// <param name="onSuccessLock">Told the server's word when the player has locked or unlocked the card.</param>
    public void InUserStorageCard(
        UCardObject u_card, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, Action<string>? onSuccessLock,
        double? parameter_coefficient, List<UICardIcon.SeasonBadge>? seasonBadges)
    {
        m_isStorage = true;
        In(UIDialogCardDetailValues.Of(u_card, parameter_coefficient), finishDel, updateDel, seasonBadges, onSuccessLock);
    }

    public void InAlbumCard(
        int cardID, int ultimate, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel,
        List<UICardIcon.SeasonBadge>? seasonBadges) =>
        In(UIDialogCardDetailValues.Of(cardID, ultimate), finishDel, updateDel, seasonBadges);

    public void InScoutCard(
        int cardID, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, List<UICardIcon.SeasonBadge>? seasonBadges) =>
        In(UIDialogCardDetailValues.Of(cardID, ultimate: 0), finishDel, updateDel, seasonBadges);

    /// <summary>Another player's card, as the server tells of it.</summary>
    public void InOtherCard(
        int cardID, int cardLevel, int numIntimacy, int ultimate, int numSpecialTraining, int numStarSkillLevel,
        int numAdlibSkillLevel, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, double? parameter_coefficient,
        List<UICardIcon.SeasonBadge>? seasonBadges)
    {
        if (SysMaster.GetCardObject(cardID) is not { } card)
            return;
        var paramator = SysMaster.GetCardParamator(cardID, cardLevel, numSpecialTraining, parameter_coefficient);
        In(
            new UIDialogCardDetailValues(
                card, cardLevel, paramator, numIntimacy, ultimate, numSpecialTraining, numStarSkillLevel, numAdlibSkillLevel)
            {
                Coefficient = parameter_coefficient,
            },
            finishDel, updateDel, seasonBadges);
    }

    public override void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => base.Out(
        target =>
        {
            if (m_u_card is { } u_card && m_item.Lock is { } isLocked && m_item.IsLockChange)
                TellLock(u_card, isLocked);
            AppResourceManager.ReleaseTags(CardTextureTagName);
            m_u_card = null;
            finishDel?.Invoke(target);
        },
        updateDel);

    private void In(
        UIDialogCardDetailValues? values, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel,
        List<UICardIcon.SeasonBadge>? seasonBadges, Action<string>? onSuccessLock = null)
    {
        if (values is null)
            return;
        m_u_card = values.OwnCard;
        In(finishDel, updateDel);
        m_item.init(values with { SeasonBadges = seasonBadges }, onSuccessLock);
    }

    /// <summary>Lists that show the card must know that it was locked or unlocked.</summary>
    private void TellLock(UCardObject u_card, bool isLocked)
    {
        // The reply brought new records of the player's cards, but not of those in storage.
        var changed = m_isStorage ? u_card : SysUser.GetCardObject(u_card.card_no) ?? u_card;
        changed.favorite_flag = isLocked ? 1 : 0;
        if (CardIconManager.Instance is { } grid && grid.IsList())
            grid.SetLock(changed, changed.favorite_flag);
        if (MemberCardDataManager.Instance is { } members)
            (m_isStorage ? members.storageCardDataList : members.memberCardDataList).Update(changed);
    }
}
