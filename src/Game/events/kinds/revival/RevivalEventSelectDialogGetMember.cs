namespace K7.Game;

/// <summary>Up to three rare cards of an event, and how many of each the player won in its first run.</summary>
public sealed class RevivalEventSelectDialogGetMember : Component
{
    [Authored] private Table m_grid = null!;
    [Authored] private RevivalWonCard[] m_slots = [];

    public void Initialize(List<RevivalEventSelectDialogManager.RewardClass> rewardClassList)
    {
        var cards = rewardClassList.GroupBy(reward => reward.cardId).ToList();
        foreach (var (i, slot) in m_slots.Index())
        {
            slot.Object.SetActive(i < cards.Count);
            if (i < cards.Count)
                slot.Show([.. cards[i]]);
        }
    }

    public void Reposition() => m_grid.LayOut();
}
