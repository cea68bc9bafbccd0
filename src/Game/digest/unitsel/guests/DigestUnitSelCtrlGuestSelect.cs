using TovarLib;
using static K7.Game.DigestUnitSelUtil;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The list of guests, on the screen and in its dialog. At an outing it has a frame in the colour of the spot.</summary>
public sealed class DigestUnitSelCtrlGuestSelect : CommonAnimatorObject
{
    public const string Path_Item = "Prefab/UI/Dialog/DialogContW_Item_GuestSel.prefab";
    public const string Path_CardIcon = "Prefab/UI/CardIcon/CardIcon.prefab";

    private const string Tag = AppSceneDigest.TagName;

    [Authored] private CommonButton? m_btnUpdate;
    [Authored] private SceneObject m_parent = null!;
    [Authored] private SceneObject m_parentOuting = null!;
    [Authored] private UIScrollViewCamera m_scrollViewCamera = null!;
    [Authored] private UIScrollViewCamera m_scrollViewCameraOuting = null!;
    [Authored] private CommonLabelObject m_labelOuting = null!;
    [Authored] private WidgetColorContainer m_spriteOuting = null!;
    private UIScrollViewCamera m_currentCamera = null!;

    public Action<uint, Sys.DigestGuestType>? onClickItem { get; set; }

    private static List<DigestData.GuestInfo> Guests => DigestUnitSelDataManager.Instance!.GuestInfoList;

    public void OnAwake(Action<uint, Sys.DigestGuestType> onClickItem, Action? onClickUpdate)
    {
        m_parent.SetActive(!IsEventOuting);
        m_parentOuting.SetActive(IsEventOuting);
        m_currentCamera = IsEventOuting ? m_scrollViewCameraOuting : m_scrollViewCamera;
        if (IsEventOuting)
            ShowSpot(Act.Digest.OutingInfo.spot_id);
        if (onClickUpdate is not null)
        {
            m_btnUpdate?.SetTimer(DigestUnitSelCtrlUpdateBtn.RestSeconds);
            m_btnUpdate?.SetDelegate(_ => onClickUpdate());
        }
        this.onClickItem = onClickItem;

        var row = AppUIManager.CreateInstance(Path_Item, m_currentCamera.LinkItem, Tag);
        var icon = AppUIManager.CreateInstance(Path_CardIcon, row.GetComponent<UIDialogGuestItem>()!.linkIcon, Tag);
        setupCardIcon(icon.GetComponent<UICardIcon>()!);
        m_currentCamera.OnStart(row, Guests.Count, Tag, insideCallBack, removeGuestItem);
        SetActive(true);
    }

    /// <summary>Shows the guests that there are now, from where the list stands.</summary>
    public void OnFilter() => m_currentCamera.OnFilter(Guests.Count, false);

    private static void setupCardIcon(UICardIcon icon) => icon.SetTexture(0, false, Tag);

    private static void removeGuestItem(int index, SceneObject row)
    {
        var icon = row.GetComponent<UIDialogGuestItem>()!.Icon;
        if (icon.Request is { IsDone: false } late)
            late.Abort();
        setupCardIcon(icon);
    }

    private static UIDialogGuestItem.GuestItemInfo Describe(DigestData.GuestInfo guest, MCardObject card) => new()
    {
        guestType = guest.guestType,
        attrType = (Sys.AttrType)Act.BasicInfo.attrType,
        labelnName = guest.playerName,
        numTotal = guest.paramTotal,
        numCo = guest.paramComedy,
        numAc = guest.paramAction,
        numSr = guest.paramSerious,
        labelSkill = SysString.GetCommon(IsEventEtude ? CommonId.Adlib : CommonId.Skill),
        labelSkillLevel = $"{(IsEventEtude ? SysUser.GetAdlibSkillLevel(guest.specialtraining) : guest.starSkillLevel)}",
        labelSkillInfo = IsEventEtude ? getAdlibName(card.skill_adlib_id) : getSkillName(card.skill_star_id),
        titleId1 = guest.titleId,
        titleId2 = guest.titleIdSub,
        season = guest.parameterCoefficient > 1.0,
        numFriendPt = guest.addFriendPoint,
    };

    private void ShowSpot(int spotId)
    {
        var team = SysMaster.GetProgramLessonSpotObjectBySpotId(Act.BasicInfo.programId, spotId)?.tmp_team_type ?? 0;
        m_labelOuting.SetFixedString(spotId);
        m_labelOuting.SetColor(team);
        m_spriteOuting.ApplyColorIndex = team;
        m_spriteOuting.ApplyColor();
    }

    private void insideCallBack(int index, SceneObject row)
    {
        // The list may be drawn between a shorter answer and its own refresh.
        if (Guests.ElementAtOrDefault(index) is not { } guest)
            return;
        var (card, item) = (SysMaster.GetCardObject(guest.cardId)!, row.GetComponent<UIDialogGuestItem>()!);
        row.Name = $"{guest.playerId}";
        item.Init(Describe(guest, card), (Sys.DigestType)Act.Digest.BasicInfo.type, Tag);

        var (icon, isChosen, badge) = (item.Icon, Act.PlayInfo.IsChoosing(guest.playerId), GetSeasonBadgeType(guest.cardId));
        icon.EnableFilter(isChosen);
        icon.EnableRibbon(isChosen);
        icon.SetRibbon(UICardIcon.Ribbon.Set);
        icon.EnableGroup(guest.guestType == Sys.DigestGuestType.CampMember);
        if (guest.guestType == Sys.DigestGuestType.CampMember)
            icon.SetGroup((UICardIcon.Group)card.attr_type);
        icon.SetTexture(guest.cardId, true, Tag);
        icon.EnableUltimateFrame(guest.ultimate == 1);
        icon.SetUltimateFrame(card.rarity, guest.ultimate);
        icon.EnableSeasonBadge(badge != UICardIcon.SeasonBadge.None);
        icon.SetSeasonBadge([badge], false);
        icon.SetLongTap(() => DigestUnitSelDialogManager.Instance!.InGuestCard(guest));

        foreach (var touched in (SceneObject[])[row, icon.Object])
            touched.OnTap(() => onClickItem?.Invoke(guest.playerId, guest.guestType), AppSound.BasicSeCue.Ok);
    }
}
