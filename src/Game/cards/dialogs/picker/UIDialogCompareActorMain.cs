namespace K7.Game;

/// <summary>A picker's list with two cards beside it.</summary>
public sealed class UIDialogCompareActorMain : UIDialogSelectActorMain
{
    [Part("Before")] private CardDetail? m_before;
    [Part("After")] private CardDetail? m_after;

    /// <param name="onLongTap">Told a card whose icon is held.</param>
    public void Setup(string tagName, Action<UCardObject> onLongTap)
    {
        m_before?.Setup(tagName, onLongTap);
        m_after?.Setup(tagName, onLongTap);
    }

    /// <param name="boostList">What an event does for cards.</param>
    /// <param name="isBoostParam">Whether the card counts with that.</param>
    public void DrawBefore(UCardObject? u_card, List<MEventBoostCardObject>? boostList, bool isBoostParam) =>
        m_before?.Draw(u_card, new CardBoosts(isBoostParam ? boostList : null));

    /// <summary>The same for the other side, which is told apart from the first by arrows.</summary>
    public void DrawAfrer(UCardObject? u_card, List<MEventBoostCardObject>? boostList, bool isBoostParam)
    {
        m_after?.Draw(u_card, new CardBoosts(isBoostParam ? boostList : null));
        if (u_card is not null && m_before is not null)
            m_after?.CompareWith(m_before);
    }
}
