/*
 * Fills one panel with a link skill and the icons of the members it links. Show finds the skill
 * through LinkRow or EventRow, which bring two differently shaped tables into one private Row,
 * then writes the texts and matches the row's targets against the members on stage. The cards
 * found are kept in Linked, from which LinkSkillCutIn decides whether to picture a pair.
 * LinkSkillCutIn also places, lays out and animates the panel, once it has been filled.
 */
using System.Globalization;
using TovarLib;

namespace K7.Game;

/// <summary>
/// One link skill of a unit: its name, what it adds to the act's kind of acting, and who it links. Its template is the piece
/// "link-panel".
/// </summary>
public class LinkSkillPanel : MonoAutoHierarchy
{
    [Part] private Animator m_linkSkillAnimator = null!;
    [Part] private CommonLinkIcon[] m_cards = [];
    [Part] private Grid m_uIGrid = null!;
    [Part("Label_SkillName")] private Label m_labelSkillName = null!;
    [Part("Label_SkillInfo")] private Label m_labelSkillInfo = null!;
    [Part] private UILabelColorContainerMaster m_uILabelColorContainerMaster = null!;

    /// <summary>
    /// Show only appends here, so a panel is meant to be filled once.
    /// </summary>
    private readonly List<int> m_linked = [];

    public LinkSkillPanel() => IsResting = true;

    /// <summary>The cards of those whom it links.</summary>
    public IReadOnlyList<int> Linked => m_linked;

    /// <summary>Needs the two tables of link skills, the members' icons and the texts of D_LinkSkili.</summary>
    public void Show(SysUser.SkillParamator skill, IReadOnlyList<LinkMember> members, int attrType, string tag)
    {
        // Decides two things that must agree: which table the id belongs to, and whether targets
        // are bloom groups or characters.
        var isEvent = skill.linkSkillType == SysUser.LinkSkillType.Event;
        var row = isEvent ? EventRow(skill.skillLinkId, tag) : LinkRow(skill.skillLinkId, tag);
        // A skill that the tables lack still has its name and its numbers.
        row ??= new(skill.comedy, skill.action, skill.serious, []);
        var (acting, factor) = (Sys.AttrType)attrType switch
        {
            Sys.AttrType.Comedy => (SysString.Comedy, row.Comedy),
            Sys.AttrType.Action => (SysString.Action, row.Action),
            Sys.AttrType.Serious => (SysString.Serious, row.Serious),
            _ => ("", 0),
        };
        // The factor is a multiplier: 1.15 shows as 15, and 1 as 0. Going through decimal keeps
        // binary rounding errors out of the product.
        var bonus = ((decimal)factor * 100 - 100).ToString("0", CultureInfo.InvariantCulture);
        m_labelSkillInfo.Fill(acting, bonus);
        m_labelSkillName.Text = SysString.GetD_LinkSkill(skill.skillLinkName_id);
        // Kinds of acting count from 1, colours from 0: Comedy, 1, takes colour 0.
        m_uILabelColorContainerMaster.ApplyColorIndex = attrType - 1;

        foreach (var (i, slot) in m_cards.Index())
        {
            // Past the end this gives (0, 0), so a skill without targets hides its slots. Targets
            // below 1 must be ruled out before matching, since an empty place on stage has charId
            // and bloomId 0.
            var (target, section) = row.Targets.ElementAtOrDefault(i);
            if (target < 1)
                slot.SetActive(false);
            else if (members.FirstOrDefault(one => isEvent ? one.bloomId == target : Is(one, target, section)) is { } found)
            {
                // The first match counts: with members in the order of LinkMember.Of, a card of
                // the unit comes before the guest's.
                ShowIcon(slot.GetIcon(tag), found, tag);
                m_linked.Add(found.cardId);
            }
        }
    }

    public void PlayAnime(string stateName) => m_linkSkillAnimator.Move(stateName);

    public void Reposition() => m_uIGrid.LayOut();

    public void SetLocalPosition(float y) => Object.LocalPosition = Object.LocalPosition with { Y = y };

    /// <summary>
    /// Target (11, 0) accepts any card of character 11, (11, 2) only one whose section_id is 2. A
    /// card missing from the master data fails a section check.
    /// </summary>
    private static bool Is(LinkMember member, int charaId, int section) =>
        member.charId == charaId && (section == 0 || SysMaster.GetCardObject(member.cardId)?.section_id == section);

    public static void ShowIcon(UICardIcon icon, LinkMember member, string tag)
    {
        icon.SetTexture(member.cardId, false, tag);
        icon.EnableUltimateFrame(member.ultimate > 0);
        // Needs a card that the master data knows. Show keeps to this, because a member gets a
        // charId or bloomId above 0 only from such a card.
        icon.SetUltimateFrame(SysMaster.GetCardObject(member.cardId)!.rarity, member.ultimate);
        icon.col?.Enabled = false;
    }

    /// <summary>
    /// The search needs rows ascending by mSkillLinkID. A missing table, an unknown id or one below
    /// 1 gives null, and Show falls back on the skill's own factors.
    /// </summary>
    private static Row? LinkRow(int id, string tag) => Sys.GetBinarySearch(
        id, AppResourceManager.Load<SkillLinkDataSet>(AppSceneDigestMain.SkillLinkAssetPath, tag)?.skillLinkDataList,
        row => row.mSkillLinkID) is { } link
        ? new(link.mComedy, link.mAction, link.mSerious,
        [
            (link.mTartget1, link.mTartget1Section), (link.mTartget2, link.mTartget2Section),
            (link.mTartget3, link.mTartget3Section), (link.mTartget4, link.mTartget4Section),
            (link.mTartget5, link.mTartget5Section), (link.mTartget6, link.mTartget6Section),
        ])
        : null;

    /// <summary>
    /// Sections are 0 merely to fit Row; for event skills Show compares bloom groups and never
    /// reads them.
    /// </summary>
    private static Row? EventRow(int id, string tag) => Sys.GetBinarySearch(
        id, AppResourceManager.Load<SkillEventDataSet>(AppSceneDigestMain.SkillEventAssetPath, tag)?.skillEventDataList,
        row => row.mSkillEventID) is { } link
        ? new(link.mComedy, link.mAction, link.mSerious,
        [
            (link.mTartget1, 0), (link.mTartget2, 0), (link.mTartget3, 0),
            (link.mTartget4, 0), (link.mTartget5, 0), (link.mTartget6, 0),
        ])
        : null;

    /// <param name="Targets">Members, or for an event's skill cards in any stage of their bloom.</param>
    private sealed record Row(double Comedy, double Action, double Serious, (int Target, int Section)[] Targets);
}
