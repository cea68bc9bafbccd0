/*
 * Lists the assets the screen has to fetch, then loads its data and the card icon. DownloadList is
 * static and reads the user and master tables directly, so it doesn't depend on Create having run.
 */
using System.Collections;

namespace K7.Game;

/// <summary>Says what the choice of the pair needs, and holds its data.</summary>
public sealed class ArbeitUnitSelDataManager : MonoSingleton<ArbeitUnitSelDataManager>
{
    private const string m_tagName = AppSceneArbeitUnitSel.TagName;
    private const string PathIcon = "Prefab/UI/CardIcon/CardIcon.prefab";

    public ArbeitUnitSelData Data { get; } = new(m_tagName);

    public SceneObject? IconPrefab { get; private set; }

    public static List<string> DownloadList() =>
    [
        PathIcon,
        .. ArbeitUnitSelData.Paths,
        .. from spot in SysUser.Instance.u_workspot ?? []
           let row = ArbeitUnitSelData.ArbeitData.MasterOf(spot)
           where row is not null && SysUser.Instance.u_status?.player_rank >= row.spot_open_rank
           from drop in row.random_reward_item?.item_event_info ?? []
           select SysPath.GetIcon(drop.type, drop.option_id),
        .. (SysUser.Instance.u_chara ?? []).Select(chara => SysPath.GetVoteIcon(chara.chara_id)),
    ];

    /// <summary>
    /// Has to finish before ArbeitUnitSelMain.Create, which makes its slots from IconPrefab and
    /// reads Data.
    /// </summary>
    public IEnumerator Create()
    {
        yield return Data.Create();
        IconPrefab = AppResourceManager.Load<SceneObject>(PathIcon, m_tagName);
        yield return null;
    }
}
