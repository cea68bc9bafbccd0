namespace K7.Game;

/// <summary>The cards that a confirmation is about, in twenty places, and how many they are.</summary>
public sealed class MemberCardGrid : MonoAutoHierarchy
{
    [Part] private CommonLinkIcon[] m_places = [];
    [Part] private Label m_labelCardNum = null!;

    public void Show(List<UCardObject> cards) =>
        Show(cards.ConvertAll(card => new MemberConfirmPartner.PartnerInfo(card.card_id, card.ultimate)));

    public void Show(List<MemberConfirmPartner.PartnerInfo> cards)
    {
        foreach (var (i, place) in m_places.Index())
            place.SetActive(i < cards.Count);
        foreach (var (place, (cardId, ultimate)) in m_places.Zip(cards))
        {
            var icon = place.GetIcon(AppSceneMember.TagName);
            icon.SetTexture(cardId, false, AppSceneMember.TagName);
            icon.SetUltimateFrame(SysMaster.GetCardObject(cardId)?.rarity ?? 0, ultimate);
            icon.EnableUltimateFrame(ultimate > 0);
        }
        m_labelCardNum.Write($"{cards.Count}/{m_places.Length}");
    }
}
