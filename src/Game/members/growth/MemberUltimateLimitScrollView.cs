/*
 * Sorts the groups once and feeds them to the rows by index. Init has to run first, because
 * BeforeIn passes on the length of the array it stores, and insideCallBack looks up each row's
 * group there.
 */
namespace K7.Game;

/// <summary>The list of the cards whose full bloom opens later, the earliest first.</summary>
public sealed class MemberUltimateLimitScrollView : CommonCamScrollView
{
    private const string ItemPath = AppSceneMember.Templates + "DialogContL_UltimateLimitChr_Item.prefab";

    private MBloomGroupUltimateLimitedObject[] m_limitedBloomGroups = [];

    public void Init(IEnumerable<MBloomGroupUltimateLimitedObject> limitedBloomGroups)
    {
        // The group id settles equal dates, so their order does not depend on the order in which
        // they came in.
        m_limitedBloomGroups =
            [.. limitedBloomGroups.OrderBy(MemberUltimateLimitScrollItem.OpeningOf).ThenBy(row => row.bloom_group_id)];
        Object.Part("CamScrollView").SetActive(m_limitedBloomGroups.Length > 0);
        Object.Part("Label_About").SetActive(m_limitedBloomGroups.Length > 0);
        OnStart(ItemPath, [], AppSceneMember.TagName);
    }

    public void BeforeIn() => OnFilter(m_limitedBloomGroups.Length, true);

    protected override void insideCallBack(int index, SceneObject itemObject) =>
        itemObject.GetComponent<MemberUltimateLimitScrollItem>()?.InsideCallBack(m_limitedBloomGroups[index]);
}
