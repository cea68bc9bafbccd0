namespace K7.Game;

/// <summary>A stack of practice cards in the troupe's list, with how many the player has.</summary>
public sealed class MemberTabListItem : MonoAutoHierarchy
{
    [Part] private MemberStackIcon m_icon = null!;
    [Part("Label_HaveNum")] private Label m_cardNum = null!;

    public MemberTabListItem() => IsResting = true;

    public void OnInit(MaterialCardData stack)
    {
        m_icon.Show(stack, opensOnTap: true);
        m_cardNum.Write(stack.HeldText);
    }
}
