namespace K7.Game;

/// <summary>Shows which cards are about to be used up, or were chosen for the player.</summary>
public sealed class MemberConfirmPartner : Component
{
    [Authored] private Label labelText = null!;
    [Authored] private MemberCardGrid m_cards = null!;

    public void OnStart(List<PartnerInfo> partnerInfoList, string label)
    {
        labelText.Write(label);
        m_cards.Show(partnerInfoList);
    }

    /// <param name="level">Nothing for a practice card.</param>
    public sealed record PartnerInfo(int cardId, int ultimate, int? level);
}
