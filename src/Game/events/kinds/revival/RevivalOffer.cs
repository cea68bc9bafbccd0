using static K7.Game.FixedStringAppStringCmn.ID;
using Filter = K7.Game.Sys.Filter;
using RewardClass = K7.Game.RevivalEventSelectDialogManager.RewardClass;

namespace K7.Game;

/// <summary>The events that can be played once more: which of them a filter lets through, and their cards.</summary>
public static class RevivalOffer
{
    public static MEventRevivalObject[] All => SysMaster.Instance.m_event_revival ?? [];

    /// <summary>The kinds of event that come back.</summary>
    public static IEnumerable<Filter.EventType> Kinds => Looks.Select(look => (Filter.EventType)look.FirstRun);

    public static List<Enum> NoFilter => [Filter.Year.All, Filter.EventType.All];

    public static MEventRevivalObject? Find(int eventId) => Array.Find(All, row => row.event_id == eventId);

    /// <summary>Both the year and the kind of its first run have to be among the chosen.</summary>
    public static bool Passes(MEventRevivalObject revival, List<Enum> filter) =>
        filter.OfType<Filter.Year>()
            .Any(year => year == Filter.Year.All || (int)year == SysRequest.StringToDate(revival.original_op_date).Year)
        && filter.OfType<Filter.EventType>()
            .Any(kind => kind == Filter.EventType.All || (int)kind == revival.original_event_type);

    /// <summary>A filter in a word or two.</summary>
    public static string Summary(List<Enum> filter)
    {
        var years = Word(filter.OfType<Filter.Year>().Select(NameOf));
        var kinds = Word(filter.OfType<Filter.EventType>().Select(NameOf));
        return years == kinds ? years : $"{years}/{kinds}";

        static string Word(IEnumerable<string> names) => names.Aggregate("", (word, name) => word == "" ? name : SysString.Mix);
    }

    public static string NameOf(Filter.Year year) => year switch
    {
        Filter.Year.All => SysString.All,
        Filter.Year.y2017 => SysString.GetCommon(Year2017),
        Filter.Year.y2018 => SysString.GetCommon(Year2018),
        _ => "",
    };

    public static string NameOf(Filter.EventType kind) => kind == Filter.EventType.All
        ? SysString.All
        : Looks.FirstOrDefault(look => look.FirstRun == (EventKind)kind)?.Name ?? "";

    /// <summary>Whether it gives cards of the highest rarity, and the player won them all in its first run.</summary>
    public static bool getSSRFlag(MEventRevivalObject revival) =>
        Cards(revival).Where(reward => reward.Card.rarity > (int)Sys.Rarity.SR).ToList() is [_, ..] best
        && best.TrueForAll(reward => reward.IsWon);

    /// <summary>Its rare actors, once for each reward that gives them, the last reward first.</summary>
    public static List<RewardClass> Actors(MEventRevivalObject revival) =>
    [
        .. Cards(revival)
            .Where(reward => reward.Card.rarity > (int)Sys.Rarity.R)
            .Where(reward => (Sys.CharaType?)SysMaster.GetCharaObject(reward.Card)?.chara_type
                is not (Sys.CharaType.ExpOthers or Sys.CharaType.SkillOthers or Sys.CharaType.SellOthers))
            .Select(reward => new RewardClass(reward.Card.card_id, reward.Card.rarity, reward.IsWon))
            .Reverse(),
    ];

    private static IEnumerable<RevivalEvent> Looks =>
        Enum.GetValues<EventKind>().Select(EventLook.Of).OfType<RevivalEvent>();

    private static IEnumerable<(MCardObject Card, bool IsWon)> Cards(MEventRevivalObject revival)
    {
        var won = SysUser.GetOriginalEventRewardList(revival.original_event_id);
        foreach (var step in SysMaster.GetEventPointRewardObjectList(revival.event_id) ?? [])
            if (step.reward?.item_event_info is [{ type: (int)Sys.ItemType.Card, option_id: { } id }, ..]
                && SysMaster.GetCardObject(id) is { } card)
                yield return (card, won.Exists(row => row.event_point_reward_id == step.event_point_reward_id));
    }
}
