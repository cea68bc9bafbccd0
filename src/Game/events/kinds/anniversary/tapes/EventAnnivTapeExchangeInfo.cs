namespace K7.Game;

/// <summary>How many tapes the player has.</summary>
public sealed class EventAnnivTapeExchangeInfo : MonoAutoHierarchy
{
    [Part("Label_TapeNum")] private Label m_labelTapeNum = null!;

    public void Refresh() => m_labelTapeNum.Text = $"{SysUser.GetItemNum(Sys.ItemID.kAnnivTape)}";
}
