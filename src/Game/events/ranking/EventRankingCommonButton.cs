namespace K7.Game;

/// <summary>A button with a second line.</summary>
public sealed class EventRankingCommonButton : CommonButton
{
    [Part("Label_Btn02")] private Label? m_label2;

    public void SetLabel2(string? text) => m_label2?.Write(text);
}
