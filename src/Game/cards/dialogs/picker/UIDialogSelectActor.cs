namespace K7.Game;

/// <summary>A tap chooses a card for the place, unless the card is greyed out.</summary>
public class UIDialogSelectActor : UIDialogMemberChange
{
    protected override void onClick(UCardObject u_card) => Out(_ =>
    {
        m_selectFinishDel?.Invoke(u_card.card_no);
        m_finishDel?.Invoke();
    });
}
