namespace K7.Game;

/// <summary>A set of voices that tapes can be exchanged for.</summary>
public sealed record TapeOffer(MExchangeObject Row, ItemEventInfoObject Cost, ItemEventInfoObject VoiceSet, int PackageId)
{
    /// <summary>How often the player has taken it.</summary>
    public UExchangeObject? Done => SysUser.GetExchangeObject(Row.exchange_id);

    /// <summary>Who speaks first stands for the set.</summary>
    public string PathOfFace =>
        SysPath.GetVoteIcon(SysMaster.GetVoiceObjectList(PackageId) is [var first, ..] ? first.chara_id : 0);

    public string PathOfCost => SysPath.GetIcon(Cost.type, Cost.option_id);

    public static IEnumerable<TapeOffer> All() => SysMaster.GetEventAnniv2ndVoiceIdList().Select(Of).OfType<TapeOffer>();

    public static TapeOffer? Of(int exchangeId) => SysMaster.GetExchangeObject(exchangeId)
        is { from.item_event_info: [var cost, ..], to.item_event_info: [{ option_id: { } package } voiceSet, ..] } row
        ? new(row, cost, voiceSet, package)
        : null;

    public bool IsOf(Sys.Filter.Class team) =>
        team == Sys.Filter.Class.All || SysMaster.GetVoicePackageObject(PackageId)?.team_type % 5 == (int)team;
}
