namespace K7.Game;

/// <summary>How many tapes the player has.</summary>
public sealed class EventAnnivTapeExchangeInfo : MonoAutoHierarchy
{
    [Authored] private Label m_labelTapeNum = null!;

    public override void Reset() => setHierarchy(ref m_labelTapeNum!, "Label_TapeNum", true);

    public void Refresh() => m_labelTapeNum.Text = $"{SysUser.GetItemNum(Sys.ItemID.kAnnivTape)}";
}
