/*
 * Fills the heading and the rows of a voice set from master data. Init rebuilds m_list and starts
 * the scroll view with it, handing the set's asset on for the rows; Hidden ends the scroll view
 * again.
 */
namespace K7.Game;

/// <summary>A set of voices: its year, its name, and a row for each line.</summary>
public sealed class UIDialogVoiceSetScrollMain : MonoAutoHierarchy
{
    private readonly List<int> m_list = [];

    [Part("Label_Type")] private CommonLabelObject m_label_year = null!;
    [Part("Label_Title")] private CommonLabelObject m_label_title = null!;
    [Part] private CommonCamScrollView m_scrollView = null!;

    public void Init(ItemEventInfoObject voiceSet, MenuVoiceDataSet? voiceAsset)
    {
        OnFilter(0);
        m_list.Clear();
        var voices = SysMaster.GetVoiceObjectList(voiceSet.option_id ?? 0) ?? [];
        // The first voice, before any sorting, gives the year for the whole set; an empty set
        // shows none.
        m_label_year.SetLabel(voices is [var first, ..]
            ? SysString.Format(
                SysString.GetCommon(FixedStringAppStringCmn.ID.Year0), Sys.GetYearCount(SysRequest.StringToDate(first.op_date)))
            : "");
        m_label_title.SetLabel(SysString.GetRewardItem(
            voiceSet.type, voiceSet.option_id, SysString.CardNameType.CardNameOnly, SysString.TitleNameType.TwoLine));
        // Rows follow ascending voice ids, whatever order the master data gives.
        m_list.AddRange(voices.Select(voice => voice.voice_id).Order());
        m_scrollView.OnStartWithObject(
            SysPath.Prefab.UI.Dialog.Path_DialogContM_VoiceSet_Item, m_list, voiceAsset, AppTag.GetParentTagName(Object));
    }

    public void OnFilter(int count) => m_scrollView.OnFilter(count, true);

    protected override void Hidden() => m_scrollView.OnEnd();
}
