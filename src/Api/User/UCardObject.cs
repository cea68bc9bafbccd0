namespace K7.Api.User;

/// <summary>One card the player owns.</summary>
public sealed class UCardObject
{
    public long card_no; // key; names this very card, above 0
    public int card_id; // what card it is (m_card)
    public uint card_exp; // all experience ever gained
    public int card_level; // from 1
    public int star_level; // level of the lead skill
    public int star_exp; // skill experience; every 100 points make a star level
    public int specialtraining; // steps of special training done, 0 to 3; the ad-lib skill's level is one more
    public int favorite_flag; // 1 while locked against sale and use as material
    public int ultimate; // stage of the ultimate evolution, 0 for none
}
