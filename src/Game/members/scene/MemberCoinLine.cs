using static K7.Game.SysString;

namespace K7.Game;

/// <summary>What growing a card costs, and the player's coins before and after.</summary>
public sealed class MemberCoinLine : MonoAutoHierarchy
{
    [Part("Label_CoinNum")] private Label m_labelCoinNum = null!;
    [Part("Label_RestCoin")] private Label m_labelRestCoin = null!;

    public MemberCoinLine() => IsResting = true;

    /// <summary>Tells whether the player can pay that.</summary>
    public bool Show(int cost)
    {
        var held = MemberManager.Instance!.PossessionCoin;
        var (rest, color) = (held - cost, cost == 0 ? LabelColor_Black : LabelColor_Negative);
        m_labelCoinNum.Write($"{color}{cost}");
        m_labelRestCoin.Write(Format(
            GetMember(FixedStringAppStringMember.ID.Mb_InfoSet02), $"{LabelColor_Black}{held}",
            $"{(rest < 0 ? LabelColor_Warning : color)}{rest}"));
        return rest >= 0;
    }
}
