using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>The card that trains in a camp, as the player has it, or as it begins where they have none.</summary>
public readonly record struct TrainingCard(UEventTrainingCardObject Own, MCardObject? Kind)
{
    public bool HasJoined => Own.get_flag == 1;

    public string JoinedText => SysString.GetDialog(HasJoined ? DialogId.Di_JoinedText01 : DialogId.Di_JoinedText02);

    public static TrainingCard Of(int eventId)
    {
        var own = SysUser.GetEventTrainingCardObject(eventId) ?? new()
        {
            event_id = eventId,
            card_id = SysMaster.GetEventObjectPassEventId(eventId)?.training_card_id ?? 0,
            card_level = 1,
            star_level = 1,
        };
        return new(own, SysMaster.GetCardObject(own.card_id));
    }

    /// <summary>Whether a reward of this type is the camp's card, or the promise of it.</summary>
    public static bool IsReward(int type) => (Sys.ItemType)type is Sys.ItemType.TrainingCardTicket or Sys.ItemType.TrainingCard;

    /// <summary>Its picture, its rarity, and whether it has joined. The icon takes no touches.</summary>
    public UICardIcon ShowAt(CommonLinkIcon link, string tagName, bool hasEnded = false, bool isLoadAsync = true)
    {
        var icon = link.GetIcon(tagName);
        icon.DisabledScrollViewItem();
        icon.col?.Enabled = false;
        icon.SetTexture(Own.card_id, isLoadAsync, tagName);
        icon.EnableRarity(true);
        icon.SetRarity((Sys.Rarity)(Kind?.rarity ?? 1), Kind?.bloom ?? 0, 0);
        icon.EnableJoin(true);
        icon.SetJoin((HasJoined, hasEnded) switch
        {
            (true, false) => UICardIcon.JoinType.Joined,
            (true, true) => UICardIcon.JoinType.EventEnd_Joined,
            (false, false) => UICardIcon.JoinType.NotJoin,
            (false, true) => UICardIcon.JoinType.EventEnd_NotJoin,
        });
        return icon;
    }
}
