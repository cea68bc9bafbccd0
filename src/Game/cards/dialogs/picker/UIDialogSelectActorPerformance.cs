namespace K7.Game;

/// <summary>Chooses what card a character wears in a performance.</summary>
public sealed class UIDialogSelectActorPerformance : UIDialogMemberChangeAlbum
{
    protected override void onClick(int card_id) => Out(_ =>
    {
        m_selectFinishDel?.Invoke(card_id);
        m_finishDel?.Invoke();
    });
}
