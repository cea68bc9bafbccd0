using static K7.Game.SysString;

namespace K7.Game;

/// <summary>Shows which cards are about to leave, and the coins that the player will have.</summary>
public sealed class MemberConfirmSale : Component
{
    public const int PossessionCoinMax = 999999999;

    [Authored] private Label coinNum = null!;
    [Authored] private MemberCardGrid m_cards = null!;

    public void OnStart(List<UCardObject> cards, int addCoin)
    {
        var (held, after) = (SysUser.CoinCount, (long)SysUser.CoinCount + addCoin);
        m_cards.Show(cards);
        coinNum.Write(Sys.GetFixedString(
            coinNum, $"{LabelColor_Black}{(after > PossessionCoinMax ? held : after)}",
            $"{LabelColor_Black}({LabelColor_Positive}+{addCoin}{LabelColor_Black})"));
    }
}
