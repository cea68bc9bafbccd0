/*
 * Holds the skill tables and the guests for the cast screen. The scene loads each table by its
 * path, and Skills bundles two of them for the rules. SetGuestList rebuilds the guests from the
 * server's players and, in a camp, the partner; each passes through Add, which works out the
 * card's values, and the list is sorted last. All this reads DigestUnitSelUtil.Act, so the act has
 * to be set before the guests are.
 */
using GuestInfo = K7.Game.DigestData.GuestInfo;
using GuestType = K7.Game.Sys.DigestGuestType;

namespace K7.Game;

/// <summary>What the choice of a cast looks things up in: the numbers of the skills, and who can come as a guest.</summary>
public sealed class DigestUnitSelDataManager : MonoSingleton<DigestUnitSelDataManager>
{
    private GuestInfo? m_currentGuestInfo;

    public SkillStarDataSet? SkillStarData { get; private set; }

    public SkillLinkDataSet? SkillLinkData { get; private set; }

    public SkillAdlibDataSet? SkillAdlibData { get; private set; }

    public SkillEventDataSet? SkillEventData { get; private set; }

    /// <summary>The event's favourites, the camp's partner, friends, strangers; of each the strongest first.</summary>
    public List<GuestInfo> GuestInfoList { get; private set; } = [];

    /// <summary>The guest chosen last, who stays in the list whoever else comes.</summary>
    public GuestInfo? SetcurrentGuestInfo
    {
        // Only stored here; the next SetGuestList puts the guest back if the new list lacks them.
        set => m_currentGuestInfo = value;
    }

    /// <summary>The lead skills and the ad-libs, as the rules read them.</summary>
    public SkillBook Skills => new()
    {
        Leads = SkillStarData?.skillStarDataList ?? [],
        LeadEffects = SkillStarData?.skillStarEffectDataList ?? [],
        Adlibs = SkillAdlibData?.skillAdlibDataList ?? [],
        AdlibRates = SkillAdlibData?.skillAdlibLevelProbabilityDataList ?? [],
        AdlibEffects = SkillAdlibData?.skillAdlibLevelEffectDataList ?? [],
    };

    private static int Attribute => DigestUnitSelUtil.Act.BasicInfo.attrType;

    /// <summary>
    /// While this table is missing, Skills gives empty lists for the lead skills, so its readers
    /// need no null check.
    /// </summary>
    public void SetSkillStarData(string path, string tagName) =>
        SkillStarData = AppResourceManager.Load<SkillStarDataSet>(path, tagName);

    public void SetSkillLinkData(string path, string tagName) =>
        SkillLinkData = AppResourceManager.Load<SkillLinkDataSet>(path, tagName);

    /// <summary>
    /// As with the lead skills, a missing table shows up in Skills as empty lists.
    /// </summary>
    public void SetSkillAdlibData(string path, string tagName) =>
        SkillAdlibData = AppResourceManager.Load<SkillAdlibDataSet>(path, tagName);

    public void SetSkillEventData(string path, string tagName) =>
        SkillEventData = AppResourceManager.Load<SkillEventDataSet>(path, tagName);

    /// <summary>
    /// Compares the playerId alone and gives null if nobody has it. The camp's partner is entered
    /// without one being set.
    /// </summary>
    public GuestInfo? GetGuestPlayerInfo(uint guestPlayerId) => GuestInfoList.Find(guest => guest.playerId == guestPlayerId);

    public void SetGuestList(FriendListObject[]? friendListObjects, FriendListObject[]? guestListObjects, bool eventFlag)
    {
        // A new list is made, not the old one emptied, so whoever still holds the old list sees no
        // change and has to read the property again.
        GuestInfoList = [];
        setGuestList(friendListObjects, GuestType.Friend);
        setGuestList(guestListObjects, GuestType.Guest);
        if (DigestUnitSelUtil.IsEventCamp)
            setCampMember(DigestUnitSelUtil.Act.Digest.CampInfo.beforeCardObject);
        // The chosen guest returns as the same object, with the values worked out earlier, because
        // this doesn't go through Add. It happens before the sort, so the guest lands in the right
        // place.
        if (m_currentGuestInfo is { } chosen && GetGuestPlayerInfo(chosen.playerId) is null)
            GuestInfoList.Add(chosen);
        GuestInfoList = [.. GuestInfoList.Order(Comparer<GuestInfo>.Create(compareSortEvent))];
    }

    private static int compareSortEvent(GuestInfo x, GuestInfo y)
    {
        // Comparing y with x puts the greatest key first. A later part of the key counts only when
        // those before it are equal, so a stranger with a boosted card stands above a friend
        // without one, however strong the friend is. The last login settles equal strength, the
        // latest first.
        return Key(y).CompareTo(Key(x));

        static (bool, GuestType, int, DateTime) Key(GuestInfo guest) => (guest.boostFlag, guest.guestType,
            Acting.Pick(Attribute, guest.paramComedy, guest.paramAction, guest.paramSerious, guest.paramComedy), guest.lastLogin);
    }

    /// <summary>Whoever has no card for the act's attribute can't come.</summary>
    private void setGuestList(FriendListObject[]? players, GuestType guestType)
    {
        foreach (var player in players ?? [])
        {
            // Attributes count from 1 and the array from 0, so attribute 2 takes the card at index
            // 1. A missing array, an index outside it or an empty place all give null, and the
            // player is left out.
            if (player.deck_performance?.ElementAtOrDefault(Attribute - 1) is not { } card)
                continue;
            Add(new GuestInfo
            {
                guestType = guestType,
                playerId = player.player_id,
                playerName = player.player_name ?? "",
                playerRank = player.player_rank,
                titleId = player.title_id,
                titleIdSub = player.title_id2,
                lastLogin = SysRequest.StringToDate(player.last_access_date),
                addFriendPoint = player.add_friend_point,
                cardId = card.card_id,
                cardLevel = card.card_level,
                starSkillLevel = card.star_level,
                adlibSkillLevel = SysUser.GetAdlibSkillLevel(card.specialtraining),
                specialtraining = card.specialtraining,
                intimacy = card.intimacy,
                ultimate = card.ultimate,
                team = SysMaster.GetCharaObjectFromCardID(card.card_id)?.team_type ?? 0,
            });
        }
    }

    /// <summary>
    /// The partner is named after the card's character, not after a player. Rank, titles, intimacy,
    /// ultimate and the ad-lib level are not set and keep their defaults.
    /// </summary>
    private void setCampMember(UEventTrainingCardObject card) => Add(new GuestInfo
    {
        guestType = GuestType.CampMember,
        playerName = SysString.GetCharaFullName(SysMaster.GetCardObject(card.card_id)?.chara_id ?? 0),
        cardId = card.card_id,
        cardLevel = card.card_level,
        starSkillLevel = card.star_level,
        specialtraining = card.specialtraining,
    });

    /// <summary>Works out what the guest's card can do in this act.</summary>
    private void Add(GuestInfo guest)
    {
        // A card that the master data doesn't know has no values to work out, so the guest is left
        // out without a message.
        if (SysMaster.GetCardObject(guest.cardId) is null)
            return;
        var boost = DigestUnitSelUtil.GetBoostCardInfo(guest.cardId);
        (guest.attr, guest.boostFlag) = (Attribute, boost is not null);
        // Set before the values are asked for, since they are worked out with it; the sort thus
        // compares strength with the event's boost included.
        guest.parameterCoefficient = Tables.Number(boost?.parameter_coefficient);
        var values = SysMaster.GetCardParamator(guest.cardId, guest.cardLevel, guest.specialtraining, guest.parameterCoefficient);
        (guest.paramComedy, guest.paramAction, guest.paramSerious) = (values.comedy, values.action, values.serious);
        guest.paramTotal = values.comedy + values.action + values.serious;
        GuestInfoList.Add(guest);
    }
}
