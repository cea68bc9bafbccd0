/*
 * Fills a card icon and two name labels from one card, or blanks them for an empty place. Show
 * first resets the shared icon and writes what both cases have, then returns early without a card,
 * and otherwise switches on the marks and the one belt that the caller asked for.
 */
namespace K7.Game;

/// <summary>
/// The head of a panel that tells how a card will grow: its icon, which can be held for the detail, and its names.
/// </summary>
public sealed class MemberCardHead : MonoAutoHierarchy
{
    [Part] private CommonLinkIcon m_linkIcon = null!;
    [Part("Label_ByName")] private Label m_labelByName = null!;
    [Part("Label_Name")] private Label m_labelName = null!;

    public MemberCardHead() => IsResting = true;

    /// <summary>What the icon tells on its foot.</summary>
    public enum Belt
    {
        Level,
        Evolution,
        Training,
    }

    public UICardIcon Icon => m_linkIcon.GetIcon(AppSceneMember.TagName);

    /// <param name="card">Nothing for an empty place.</param>
    public void Show(UCardObject? card, Belt belt)
    {
        // kind is the card's master row. It is null without a card, and the lines below treat a
        // missing row as an empty place too.
        var (icon, kind) = (Icon, card is null ? null : SysMaster.GetCardObject(card.card_id));
        // The icon is used again for each card, so the marks of the former one must go first; the
        // early return below relies on this.
        icon.DisableAll();
        icon.DisabledScrollViewItem();
        icon.SetTexture(kind?.card_id ?? 0, false, AppSceneMember.TagName);
        // The card is looked up again when the icon is held, so the detail shows the player's
        // present record. The card given here serves if there is none.
        icon.SetLongTap(card is null ? null : () =>
            MemberDialogManager.Instance?.ProfileDialogOpen(SysUser.GetCardObject(card.card_no) ?? card));
        m_labelByName.Write(SysString.LabelColor_Black + (kind is null ? "" : SysString.GetCardName_bracket(kind.card_id)));
        m_labelName.Write(SysString.LabelColor_Black + (kind is null ? "" : SysString.GetCharaFullName(kind.chara_id)));
        Object.Find("Label_Hint")?.SetActive(kind is null);
        if (card is null || kind is null)
            return;

        icon.SetGroup((Sys.AttrType)kind.attr_type);
        icon.SetClass((Sys.TeamType)(SysMaster.GetCharaObject(kind)?.team_type ?? 0));
        icon.SetRarity((Sys.Rarity)kind.rarity, kind.bloom, card.ultimate);
        icon.EnableGroup(true);
        icon.EnableClass(true);
        icon.EnableRarity(true);
        icon.SetLevel(card.card_level);
        icon.SetEvolution(kind.bloom, kind.bloom_group_id);
        icon.SetTraining(card.specialtraining);
        // At most one of level, evolution and training is switched on, although all three values
        // are set above. The mark for the highest level goes with the level belt only.
        icon.EnableLevel(belt == Belt.Level);
        icon.EnableLevelMax(belt == Belt.Level && SysMaster.IsCardLevelMax(card.card_id, card.ultimate, card.card_level));
        icon.EnableEvolution(belt == Belt.Evolution);
        icon.EnableTraining(belt == Belt.Training);
    }
}
