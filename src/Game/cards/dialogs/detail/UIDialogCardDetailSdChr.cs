namespace K7.Game;

/// <summary>The card's character in person, small and alive.</summary>
public sealed class UIDialogCardDetailSdChr : MonoAutoHierarchy
{
    public void CreateSd(string tagName)
    {
    }

    public void Init(int card_id, string tagName)
    {
    }

    public void Enable(bool enable) => SetActive(enable);
}
