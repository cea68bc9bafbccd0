namespace K7.Game;

/// <summary>Tells how many points a member has got so far, and how many are left to give.</summary>
public sealed class EventVoteYellPtResult : EventVoteChrMainBase
{
    [Part("Label_Text")] private Label m_labelText = null!;
    [Part("Label_HaveNum")] private Label m_labelHaveNum = null!;
    [Part("Label_TotalNum")] private Label m_labelTotalNum = null!;

    public new void Init() => Show(Data.HaveCheerPoint, Data.CheerPoint, Words.DialogEventVoteYellPtResult);

    public void InitForAnniv2nd(long hasTrackPoint, long charTotalPoint, string text) =>
        Show(hasTrackPoint, charTotalPoint, text);

    private void Show(long left, long given, string text)
    {
        m_labelText.SetLabel(text);
        m_labelHaveNum.SetLabel($"{left:#,0}");
        m_labelTotalNum.SetLabel($"{given:#,0}");
    }
}
