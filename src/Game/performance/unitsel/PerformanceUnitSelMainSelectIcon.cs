/*
 * Shows a card in an icon made from a template, and keeps its number in CardId, from which the
 * owner reads the cast. Create has to run before Change, which draws on the icon made there. The
 * ribbon is set apart from the card, since the owner decides it.
 */
namespace K7.Game;

/// <summary>One slot of the cast: its card, and a ribbon if that is the part's first player.</summary>
public sealed class PerformanceUnitSelMainSelectIcon : MonoAutoHierarchy
{
    [Part("Link_Icon")] private SceneObject m_link = null!;
    [Part("Ribbon_Original")] private SceneObject m_ribbon = null!;

    private UICardIcon m_icon = null!;
    private string m_tagName = "";

    public int CardId { get; private set; } = UICardIcon.NoNumber;

    public void Create(SceneObject? template, string tagName, Action click)
    {
        m_tagName = tagName;
        m_icon = AppUIManager.CreateInstance(template, m_link, tagName).GetComponent<UICardIcon>()!;
        m_icon.Object.OnTap(click);
    }

    public void Change(int cardId, int ultimate)
    {
        var (manager, card) = (PerformanceUnitSelManager.Instance!, SysMaster.GetCardObject(cardId));
        CardId = cardId;
        m_icon.SetTexture(cardId, true, m_tagName);
        m_icon.EnableSeasonBadge(manager.IsEventBoost(cardId));
        m_icon.SetSeasonBadge([manager.GetSeasonBadge(cardId)], false);
        m_icon.EnableUltimateFrame(card is not null && ultimate > 0);
        // Without a card row there is no rarity for the frame. Texture and badge are set before
        // this, so that an emptied slot loses the look of its last card.
        if (card is null)
            return;
        m_icon.SetUltimateFrame(card.rarity, ultimate);
        m_icon.SetLongTap(() => StaticDialog.CardDetail_InAlbumCard(CardId, seasonBadges: [manager.GetSeasonBadge(CardId)]));
    }

    public void ShowRibbon(bool isShown) => m_ribbon.SetActive(isShown);
}
