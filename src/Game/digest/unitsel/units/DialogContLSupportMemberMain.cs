/*
 * Fills a fixed row of icons from a list of card numbers, one place for each number in order, and
 * opens a card's details on tap or hold.
 */
namespace K7.Game;

/// <summary>Shows who helps a unit from the wings.</summary>
public sealed class DialogContLSupportMemberMain : MonoAutoHierarchy
{
    [Part("Link_#")] private CommonLinkIcon[] m_linkIconList = [];
    [Part("Label_About")] private Label m_label = null!;

    public DialogContLSupportMemberMain() => IsResting = true;

    public void SetLabel(string text) => m_label.Text = text;

    public void Init(List<long> cardNos)
    {
        foreach (var (i, place) in m_linkIconList.Index())
        {
            // Places beyond the list and numbers without a card end up null and are hidden, so a
            // shorter list leaves no icons from an earlier one. Extra numbers are ignored.
            var card = i < cardNos.Count ? SysUser.GetCardObject(cardNos[i]) : null;
            place.SetActive(card is not null);
            if (card is null)
                continue;
            var icon = place.GetIcon(AppSceneDigest.TagName);
            icon.SetTexture(card.card_id, false, AppSceneDigest.TagName);
            icon.EnableUltimateFrame(card.ultimate > 0);
            icon.SetUltimateFrame(SysMaster.GetCardObject(card.card_id)!.rarity, card.ultimate);
            icon.Object.OnTapOrHold(() =>
                DigestUnitSelDialogManager.Instance!.InUserCard(card.card_no, null, null, null, null));
        }
    }
}
