/*
 * OnAwake shows the five cards and keeps their ids, so that FallShort can later change the
 * pictures in the same slots. Before OnAwake there are no ids, and FallShort changes nothing.
 */
namespace K7.Game;

/// <summary>The five side by side, at the curtain call.</summary>
public sealed class DigestCAllChr : Component
{
    [Authored] private Picture m_chr01 = null!, m_chr02 = null!, m_chr03 = null!, m_chr04 = null!, m_chr05 = null!;

    private int[] m_cards = [];

    private Picture[] Pictures => [m_chr01, m_chr02, m_chr03, m_chr04, m_chr05];

    public void OnAwake(int chr01, int chr02, int chr03, int chr04, int chr05)
    {
        m_cards = [chr01, chr02, chr03, chr04, chr05];
        foreach (var (picture, card) in Pictures.Zip(m_cards))
            picture.Texture = DigestRows.Picture(SysPath.GetCard20(card));
    }

    /// <summary>The house wanted more: raised hands come down.</summary>
    public void FallShort()
    {
        // A card without an entry, or whose character isn't of the troupe, keeps its picture from
        // OnAwake.
        foreach (var (picture, card) in Pictures.Zip(m_cards))
            if (SysMaster.GetCardObject(card)?.chara_id is { } who && Celebrant.IsOfTroupe(who))
                picture.Texture = DigestRows.Picture(SysPath.GetCardSorry(card));
    }
}
