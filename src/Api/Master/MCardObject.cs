namespace K7.Api.Master;

/// <summary>A card there is in the game.</summary>
public sealed class MCardObject
{
    public int card_id; // key
    public int card_name_id; // text (D_CardName)
    public int variation_no; // with chara_id names the card's pictures
    public int? sd_variation_no; // variation of the small figure; null: the troupe's generic figure
    public int bloom_group_id; // the cards of a group are the stages of one card
    public int chara_id; // character shown on the card (m_chara)
    public int attr_type; // Sys.AttrType: Comedy 1, Action 2, Serious 3
    public int rarity; // Sys.Rarity: N 1, R 2, SR 3, SSR 4
    public int action; // base action parameter at level 1
    public int comedy; // base comedy parameter at level 1
    public int serious; // base serious parameter at level 1
    public int? skill_star_id; // card's lead skill (m_skill_star); null: none
    public int? skill_adlib_id; // card's ad-lib skill (m_skill_adlib); null: none
    public int bloom; // 0: no bloom stages, 1: first stage, 2: bloomed stage
    public int backstage_name_id; // text (D_StoryBack)
    public int flavor_id; // text (D_Flavor)
    public int? scout_serif_id; // text; null: none
    public int album_flag; // 1: listed in the card album
    public int section_id; // part of the story the card belongs to
    public int profile_id; // with chara_id and section_id the key of the profile shown
    public ItemEventInfoRootObject? specialtraining1; // what the first step of special training consumes
    public ItemEventInfoRootObject? specialtraining2; // the second
    public ItemEventInfoRootObject? specialtraining3; // the third
}
