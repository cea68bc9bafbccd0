namespace K7.Game;

/// <summary>A picker's list with two cards beside it.</summary>
public sealed class UIDialogCompareActorMain : UIDialogSelectActorMain
{
    [Authored] private CardDetail? m_before;
    [Authored] private CardDetail? m_after;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_before, "Before", true);
        setHierarchy(ref m_after, "After", true);
    }

    /// <param name="onLongTap">Told a card whose icon is held.</param>
    public void Setup(string tagName, Action<UCardObject> onLongTap)
    {
        m_before?.Setup(tagName, onLongTap);
        m_after?.Setup(tagName, onLongTap);
    }

    /// <param name="after">Told apart from the other card by arrows, if there is one.</param>
    /// <param name="boostList">What the cards count with; nothing for what they are worth by themselves.</param>
    public void Draw(UCardObject? before, UCardObject? after, List<MEventBoostCardObject>? boostList)
    {
        var boosts = new CardBoosts(boostList);
        m_before?.Draw(before, boosts);
        m_after?.Draw(after, boosts);
        if (after is not null && m_before is not null)
            m_after?.CompareWith(m_before);
    }
}
