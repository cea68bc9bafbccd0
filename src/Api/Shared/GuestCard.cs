namespace K7.Api.Shared;

/// <summary>A card of another player. The four lists that carry such cards each have a type of their own, all alike.</summary>
public abstract class GuestCard
{
    public int card_id;
    public int card_level;
    public int star_level; // level of the lead skill
    public int specialtraining; // steps of special training; the ad-lib skill's level is one more
    public int intimacy;
    public int ultimate; // 1 after the ultimate evolution
}
