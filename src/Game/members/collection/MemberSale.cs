/*
 * Opens the sale screen and plays a farewell voice after a sale. Init requests the storage list
 * first, and the answer calls createCard, which fills the group built in Wake. The group reports a
 * character through voiceSet, which downloads and plays the voice. release removes those cue
 * sheets again and resets the selection.
 */
using System.Collections;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Farewell: up to twenty cards of both rooms leave together, and thank the player with coins.</summary>
public sealed partial class MemberSale : MemberSortBtn
{
    private const string FarewellCue = "3";

    private readonly List<int> m_voiceCharaIdList = [];
    private ScrollViewCtrlGroup m_scrollViewCtrlGroup = null!;
    private SaleInfo m_saleInfo = null!;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title09, Text.Mb_Title09_FlowText01, Text.Mb_Title09_FlowText02, Text.Mb_Title09_FlowText03);
        Requests.CardStorageList(createCard);
    }

    public void createCard() => m_scrollViewCtrlGroup.Init(() => AnimInAll(), voiceSet);

    /// <summary>Has the character say goodbye, once the voice is there.</summary>
    public void voiceSet(int charaId)
    {
        // Noted before the download starts, so that release knows the characters asked for; one
        // asked for twice is in the list twice.
        m_voiceCharaIdList.Add(charaId);
        Run(voiceDownLoad(charaId));
    }

    protected override void Wake()
    {
        m_saleInfo = new(Object.Part<Label>("Label_CoinNum"), Object.Part<Label>("Label_CountNum"));
        m_scrollViewCtrlGroup = new(Object, m_saleInfo);
    }

    protected override void release()
    {
        foreach (var charaId in m_voiceCharaIdList)
            AppCueSheetManager.removeCueSheet(SysSound.GetCardVoice(charaId).cueSheetName);
        m_voiceCharaIdList.Clear();
        m_saleInfo.Init();
        base.release();
    }

    private static IEnumerator voiceDownLoad(int charaId)
    {
        var voice = SysSound.GetCardVoice(charaId);
        yield return AppResourceManager.Download(voice.cueSheetAcbDownloadPath, AppSceneMember.TagName);
        yield return AppResourceManager.Download(voice.cueSheetAwbDownloadPath, AppSceneMember.TagName);
        // Both sound files are downloaded before the cue sheet is added; if adding gives null, no
        // voice plays.
        AppCueSheetManager.addCueSheetList(voice)?.playVoice(FarewellCue);
    }
}
