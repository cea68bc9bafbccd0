/*
 * Gathers the asset paths for the member scene and requests them under TagName. DownloadResource
 * fills m_downloadPath, partly through the helpers for cards, icons and items, and hands the list
 * over in one call near its end, so a path must be added before that. StorageCardDownLoad works
 * apart from the list: it fetches the cards it is given and then runs a callback.
 */
using System.Collections;
using Help = K7.Game.TutorialSubDef.ScreenType;

namespace K7.Game;

/// <summary>All that a sub-screen may need is fetched before the first one shows; only stored cards are known later.</summary>
public sealed partial class AppSceneMember
{
    /// <summary>
    /// Bare names: DownloadResource puts the template folder before each and the prefab ending
    /// after it.
    /// </summary>
    private static readonly string[] TemplateNames =
    [
        "Member", "Member_Unit", "Member_Unit_Item", "Member_Unit_Item2", "Member_LevelUp", "Member_ParamUp", "Member_Evolution",
        "Member_List", "Member_Sale", "Member_TapArea", "Member_LevelUp_Item", "Member_List2", "Member_Storage",
        "Member_EvolutionUltimate", "DialogContW_ConfirmPartner", "DialogContW_ConfirmSale", "DialogContW_ConfirmMove",
        "DialogContL_RecommendDigest", "DialogContM_RecommendLesson", "DialogContL_RecommendLesson", "DialogContS_InputUnit",
        "DialogContL_RecommendLevelUp", "DialogContL_UltimateLimitChr_Scroll", "DialogContL_UltimateLimitChr_Item",
    ];

    private readonly List<string> m_downloadPath = [];

    public override IEnumerator DownloadResource()
    {
        m_downloadPath.AddRange(TemplateNames.Select(name => $"{Templates}{name}.prefab"));
        SysDownload.DialogMemberChange(TagName);
        SysDownload.UserMaterialCards(TagName);
        card05DownLoad();
        limitedUltimateCardIconDownLoad();
        itemDownLoad();
        m_downloadPath.AddRange(
        [
            "Prefab/UI/Dialog/DialogContL_LinkSkill_Item.prefab", "ScriptableObject/Skill/SkillLink.asset",
            "ScriptableObject/Skill/SkillEvent.asset", "Shader/SpriteDecal.shader", TutorialSubInfoScriptableObject.AssetPath,
        ]);
        SysDownload.CreateInput(TagName);
        // A help manager is made only for the screens that IsSub accepts, so the others get no
        // entry in m_helps here.
        foreach (var help in (Help[])[Help.Member_Top, Help.Practice, Help.Training, Help.Evolution])
            if (SysRequestTutorial.IsSub(help))
                (m_helps[help] = new TutorialSubManager(help, TagName)).DownloadResource();
        SysDownload.Download(m_downloadPath, TagName);
        // Yields a single step; waiting for the downloads to end is not done here.
        yield return null;
    }

    public void card05DownLoad()
    {
        // A missing card list counts as empty, and the picture for id 0 is added in either case.
        m_downloadPath.AddRange((UserData.u_card ?? []).Select(card => SysPath.GetCard05(card.card_id)));
        m_downloadPath.Add(SysPath.GetCard05(0));
    }

    public void limitedUltimateCardIconDownLoad()
    {
        // Only the card at bloom 2 gives an icon; a group without one adds nothing, and a missing
        // table counts as empty.
        foreach (var group in SysMaster.Instance.m_bloom_group_ultimate_limited ?? [])
            if (SysMaster.GetBloomGroupCardObjectList(group.bloom_group_id).Find(card => card.bloom == 2) is { } last)
                m_downloadPath.Add(SysPath.GetCardIcon(last.card_id));
    }

    public void itemDownLoad()
    {
        // Goes through the master table and not the player's own items, so training items he
        // doesn't have are included.
        foreach (var item in SysMaster.Instance.m_item ?? [])
            if (item.item_category == (int)Sys.ItemCategory.Training)
                m_downloadPath.Add(SysPath.GetItem(item.item_id));
        m_downloadPath.AddRange([SysPath.GetItem01_Default(), SysPath.GetItem(MemberManager.UltimateItemId)]);
    }

    /// <param name="finishDel">Runs when nothing is being downloaded any more.</param>
    public void StorageCardDownLoad(List<UCardObject> cards, Action? finishDel)
    {
        // The steps sit in a local iterator because this method returns nothing and can't yield
        // itself.
        Run(Fetch());

        IEnumerator Fetch()
        {
            // A null or failed result costs one step of waiting, after which the loop goes on to
            // the next card without asking again.
            foreach (var card in cards)
                if (AppResourceManager.Download(SysPath.GetCard05(card.card_id), TagName) is null or { IsError: true })
                    yield return null;
            SysDownload.UserStorageCards(cards, TagName);
            // The flag isn't limited to these cards, so other running downloads delay the callback
            // too. An empty list or a failed picture doesn't keep it from running.
            while (AppResourceManager.IsDownload)
                yield return null;
            finishDel?.Invoke();
        }
    }
}
