/*
 * Fills one row of the guest list from a GuestItemInfo. Init writes the row in one pass and
 * branches on whether the guest is the camp partner: titles and friend points give way to the camp
 * note, and the skill text goes to a label of its own. What Init leaves unfilled sits in a part it
 * hides, so a row can be filled again for another guest. The card icon is not touched by Init;
 * callers reach it through Icon.
 */
using GuestType = K7.Game.Sys.DigestGuestType;

namespace K7.Game;

/// <summary>A row of the list of guests. The camp's partner has a note where players have their titles.</summary>
public sealed class UIDialogGuestItem : MonoAutoHierarchy
{
    [Authored] public SceneObject linkIcon = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelTotalNum = null!;
    [Authored] private CommonLabelObject[] m_ctrlAttrType = []; // comedy, action, serious
    [Authored] private SceneObject[] m_ctrlGuestType = []; // stranger, friend, camp partner
    [Authored] private CtrlTitle m_ctrlTitle = new();
    [Authored] private CommonLabelObject m_ctrlFriendPt = null!;
    [Authored] private CtrlSkill m_ctrlSkill = new();
    [Authored] private CtrlCampInfo m_ctrlCampInfo = new();
    [Authored] private Sprite m_base = null!;
    private UICardIcon? m_uicardIcon;

    public UIDialogGuestItem() => IsResting = true;

    /// <summary>
    /// Looked up on first use and then kept. Inactive children count too, so a hidden icon is also
    /// found.
    /// </summary>
    public UICardIcon Icon => m_uicardIcon ??= linkIcon.GetComponentInChildren<UICardIcon>(includeInactive: true)!;

    public void Init(GuestItemInfo info, Sys.DigestType digestType, string tagName)
    {
        var isPartner = info.guestType == GuestType.CampMember;
        m_base.SpriteName = isPartner ? "Plate01_01" : "Plate01";
        (m_labelName.Text, m_labelTotalNum.Text) = (info.labelnName, $"{info.numTotal}");
        // The order has to match m_ctrlAttrType: comedy, action, serious. The markers count from 0
        // and the enum from 1, so an attrType of 2 leaves only the action marker, index 1, active.
        foreach (var (i, value) in ((int[])[info.numCo, info.numAc, info.numSr]).Index())
        {
            m_ctrlAttrType[i].SetActive(i + 1 == (int)info.attrType);
            m_ctrlAttrType[i].SetLabel(value);
            m_ctrlAttrType[i].SetColor(info.season ? 1 : 0);
        }
        foreach (var (i, marker) in m_ctrlGuestType.Index())
            marker.SetActive(i + 1 == (int)info.guestType);

        // A partner passes null for both titles, so Show gets no path, whatever ids the info
        // holds.
        ShowTitle(m_ctrlTitle.m_textureTitle, isPartner ? null : info.titleId1, tagName);
        ShowTitle(m_ctrlTitle.m_textureTitle2, isPartner ? null : info.titleId2, tagName);
        m_ctrlFriendPt.SetActive(!isPartner);
        // Null means there is no number to show and gives "--" in colour 1; 0 points are still a
        // number and read "0".
        m_ctrlFriendPt.SetLabel(info.numFriendPt is { } points ? $"{points}" : "--");
        m_ctrlFriendPt.SetColor(info.numFriendPt is null ? 1 : 0);

        m_ctrlCampInfo.m_ctrlCampInfo.SetActive(isPartner);
        if (isPartner)
        {
            // Falls back to 0 if any link of this chain is missing.
            m_ctrlCampInfo.m_labelLabelSCampInfo.Fill(SysMaster.InstanceLowData?.performance?.add_training_card_appear ?? 0);
            m_ctrlCampInfo.m_filter.SetActive(digestType == Sys.DigestType.Emergency);
        }

        (m_ctrlSkill.m_labelSSkill.Text, m_ctrlSkill.m_labelSkillLevelInfo.Text) = (info.labelSkill, info.labelSkillLevel);
        m_ctrlSkill.m_labelSkillInfo.Object.SetActive(!isPartner);
        m_ctrlSkill.m_labelSkillInfoCamp.Object.SetActive(isPartner);
        if (isPartner)
            m_ctrlSkill.m_labelSkillInfoCamp.Fill(info.labelSkillInfo);
        else
            m_ctrlSkill.m_labelSkillInfo.Text = info.labelSkillInfo;
    }

    /// <summary>A list that still rolls shows other guests before their plates are here. It is filled anew after that.</summary>
    private static void ShowTitle(Picture plate, int? titleId, string tagName)
    {
        // Null, 0 and negative ids all count as no title, since a comparison with null is false.
        var path = titleId > 0 ? SysPath.GetTitle(titleId.Value) : null;
        plate.Show(path is not null && AppResourceManager.IsDownloaded(path) ? path : null, tagName);
    }

    public sealed class GuestItemInfo
    {
        public GuestType guestType;
        public Sys.AttrType attrType; // the act's
        public string labelnName = "";
        public int numTotal, numAc, numCo, numSr;
        public string labelSkill = "", labelSkillInfo = "", labelSkillLevel = "";
        public int? numFriendPt;
        public bool season; // whether the event raises the values
        public int titleId1;
        public int? titleId2;
    }

    [Authored]
    private sealed class CtrlTitle
    {
        public Picture m_textureTitle = null!, m_textureTitle2 = null!;
    }

    [Authored]
    private sealed class CtrlSkill
    {
        public Label m_labelSSkill = null!, m_labelSkillLevelInfo = null!, m_labelSkillInfo = null!, m_labelSkillInfoCamp = null!;
    }

    [Authored]
    private sealed class CtrlCampInfo
    {
        public SceneObject m_ctrlCampInfo = null!, m_filter = null!;
        public Label m_labelLabelSCampInfo = null!;
    }
}
