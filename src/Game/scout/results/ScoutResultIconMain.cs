/*
 * Fills one card of a draw's result from its data and wires its tap or hold to the card's detail
 * dialog. ScoutResultMain calls Setup for each icon it shows, then sets Size when it lays out the
 * rows.
 */
namespace K7.Game;

/// <summary>One card among the results. Tapped or held, it shows its details.</summary>
public sealed class ScoutResultIconMain : MonoAutoHierarchy
{
    [Part] private CommonLinkIcon? m_linkIcon;

    public float Size
    {
        // One value scales all three axes; ScoutResultMain passes unit * share / 126, so 1 means
        // an icon 126 wide.
        set => m_linkIcon!.Object.LocalScale = Vector3.One * value;
    }

    public void Setup(AppSceneScoutMain.ScoutResultCardInfo resultCardInfo) => setupCardIcon(resultCardInfo);

    private void setupCardIcon(AppSceneScoutMain.ScoutResultCardInfo card)
    {
        var icon = m_linkIcon!.GetIcon(AppSceneScoutMain.TagName);
        icon.SetTexture(card.card_id, false, AppSceneScoutMain.TagName);
        if (card.bloom > 0)
        {
            icon.EnableRarity(true);
            icon.SetRarity((Sys.Rarity)card.rarity, card.bloom, 0);
        }
        ScoutCardIcon.Mark(icon, card.attr_type, card.team_type);
        // The list decides whether a badge shows and is captured by Open, so icon and detail
        // agree.
        var badges = SysMaster.GetSeasonBadgeList([.. SysMaster.Instance.m_event_boost_card ?? []], card.card_id);
        icon.EnableSeasonBadge(badges.Count > 0);
        if (badges.Count > 0)
            icon.SetSeasonBadge(badges, false);
        icon.EnableNew(card.new_flag == 1);
        icon.Object.OnTapOrHold(Open);

        void Open() => StaticDialog.CardDetail_InScoutCard(card.card_id, null, null, badges);
    }
}
