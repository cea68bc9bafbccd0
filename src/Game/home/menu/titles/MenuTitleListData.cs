using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A title as the list shows it: what it is called and brings, and how far the player is with it.</summary>
public sealed partial class MenuTitleListData
{
    public required int titleId { get; init; }

    public required string titleName { get; init; }

    /// <summary>How it is earned.</summary>
    public required string explain { get; init; }

    public required Sys.TitleType eventType { get; init; }

    public required int rewardType { get; init; }

    public required int? optionId { get; init; }

    public required int rewardNum { get; init; }

    public string rewardBody => Reward.GetRewardName(rewardType, optionId, rewardNum);

    public State state { get; private set; }

    /// <summary>Its plate, from the first time that it is shown.</summary>
    public Texture? texture { get; set; }

    /// <summary>All titles of a kind, in the order of the table.</summary>
    public static List<MenuTitleListData> Create(Sys.TitleType type) =>
        [.. (SysMaster.Instance.m_title ?? []).Where(title => title.title_type == (int)type).Select(create)];

    public void ReCreate() => state = createState(titleId);

    public AppResourceManager.Request[] Download() =>
        [AppResourceManager.Download(SysPath.GetTitle(titleId), AppSceneMenuTitleList.TagName)];

    /// <summary>Of several rewards only the first is told.</summary>
    private static MenuTitleListData create(MTitleObject title)
    {
        var reward = title.reward?.item_event_info?.FirstOrDefault();
        return new()
        {
            titleId = title.title_id,
            titleName = SysString.GetD_Title(title.title_name_id),
            explain = SysString.GetD_TitleText(title.get_explanation_id),
            eventType = (Sys.TitleType)title.title_type,
            rewardType = reward?.type ?? 0,
            optionId = reward?.option_id,
            rewardNum = reward?.num ?? 0,
            state = createState(title.title_id),
        };
    }

    private static State createState(int titleId)
    {
        var (user, earned) = (SysUser.Instance, SysUser.GetTitleObject(titleId));
        return new(earned is not null, user.title_id == titleId, user.title_id2 == titleId, earned is { receipt_flag: > 0 });
    }

    /// <param name="open">The player has earned it.</param>
    /// <param name="main">It is worn first.</param>
    /// <param name="sub">It is worn second.</param>
    /// <param name="get">Its reward was taken.</param>
    public readonly record struct State(bool open, bool main, bool sub, bool get)
    {
        public bool IsReceivable => open && !get;
    }
}
