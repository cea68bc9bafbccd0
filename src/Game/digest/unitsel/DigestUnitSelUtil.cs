using TextId = K7.Game.FixedStringAppStringDigestUnitSel.ID;

namespace K7.Game;

/// <summary>What all parts of the cast screen ask about the act that is being cast.</summary>
public static partial class DigestUnitSelUtil
{
    public static DigestData.Info Act => AppSceneDigest.Instance!.data;

    /// <summary>Nothing until one is chosen.</summary>
    public static DigestData.GuestInfo? Guest =>
        Act.PlayInfo.IsGuest() ? DigestUnitSelDataManager.Instance!.GetGuestPlayerInfo(Act.PlayInfo.GuestPlayerId) : null;

    public static bool IsEventOuting => Act.BasicInfo.IsEventOuting();

    public static bool IsEventEtude => Act.BasicInfo.IsEventEtude();

    public static bool IsEventAnniv => Act.BasicInfo.IsEventAnniv();

    public static bool IsEventCamp => Act.BasicInfo.IsEventCamp();

    public static bool IsEventSeason => Act.BasicInfo.IsEventSeason();

    public static bool IsEventRevivalEtude => Act.BasicInfo.IsEventRevivalEtude();

    public static bool IsEvent => Act.BasicInfo.IsEvent();

    /// <summary>Whether it is a surprise act.</summary>
    public static bool EmergencyFlag =>
        Act.Digest.BasicInfo.type == (IsEventOuting ? (int)Sys.OutingType.VeryHard : (int)Sys.DigestType.Emergency);

    /// <summary>Whether it is the act that stays when an outing is over. It can't be stopped.</summary>
    public static bool IsClosing => Act.Digest.BasicInfo.type == (int)Sys.OutingType.Close;

    /// <summary>Who stands beside the unit: the face of the act, or the leader of the rivals.</summary>
    public static string FacePath => IsEventEtude
        ? SysPath.GetEtudeRival20(Act.Etude.BasicInfo.rivalLeader)
        : SysPath.GetCard20(Act.Digest.BasicInfo.cardId);

    /// <summary>Cards are favoured in the acts of every event, and in no others.</summary>
    private static bool checkSeason => IsEvent;

    public static string Text(TextId id) => SysString.GetDigestUnitSel(id);

    public static MEventBoostCardObject? GetBoostCardInfo(int cardId) =>
        checkSeason ? SysMaster.GetBoostCardObject(Act.EventInfo.boostCardList, cardId) : null;

    public static UICardIcon.SeasonBadge GetSeasonBadgeType(int cardId) =>
        (UICardIcon.SeasonBadge)(GetBoostCardInfo(cardId)?.boost_type ?? 0);

    public static List<SysUser.BoostCardParamator> GetBoostCardParamator(int unitNo) =>
        checkSeason ? SysUser.GetBoostCardObjectList(unitNo, Act.EventInfo.boostCardList) : [];

    /// <summary>The cards of the deck at that place in the player's record, as in "11_12__14_15".</summary>
    public static string GetUnitNumString(int index) => string.Join('_', SysUser.Instance.u_deck_performance![index].GetCards());

    /// <summary>The lesson that the player left unfinished.</summary>
    public static ContinueMainObject? GetContinueObject() => SysUser.Instance.u_continue?.continue_main;

    public static int? GetContinueObjectProgramId() => GetContinueObject()?.program_id;

    /// <summary>The name of a lead skill; empty for a card that has none.</summary>
    public static string getSkillName(int? skill_star_id) => SysMaster.GetSkillStarObject(skill_star_id ?? 0) is { } skill
        ? SysString.GetD_LeadSkill(skill.skill_star_name_id)
        : "";

    public static string getAdlibName(int? skill_adlib_id) => SysMaster.GetSkillAdlibObject(skill_adlib_id ?? 0) is { } skill
        ? SysString.GetD_AdlibSkill(skill.skill_adlib_name_id)
        : "";
}
