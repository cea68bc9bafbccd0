/*
 * Fills the summary dialog from the row whose event_id matches. Init writes the texts and hands
 * the row to ShowCast, which shows the cast either as faces or in words. Refresh is a call of its
 * own, to be made after Init once the dialog is shown, because the list can't be measured earlier.
 */
namespace K7.Game;

/// <summary>What an event's story is about, who is in it, and where it belongs in the main story.</summary>
public sealed class DialogContL_StorySummary : Component
{
    private const int MostAtFullSize = 7;

    [Authored] private UIScrollViewCamera m_camera = null!;
    [Authored] private CommonLabelObject m_label_charaInfo = null!;
    [Authored] private CommonObjects m_grid = null!;
    [Authored] private CommonLabelObject m_label_act = null!;
    [Authored] private CommonLabelObject m_label_story = null!;

    public void Init(int eventId)
    {
        // An event without a row gets an empty one: no ids, act 0 and no text, so the act label
        // and the faces are hidden.
        var summary = AppSceneStory.Instance?.getSummaryAsset?.summaryDatas.Find(row => row.event_id == eventId) ?? new();
        ShowCast(summary);
        m_label_act.SetActive(summary.act_num != 0);
        m_label_act.SetFixedString(summary.act_num);
        m_label_story.SetLabel(summary.summary_text);
    }

    public void Refresh() => m_camera.Refresh(true);

    private void ShowCast(StorySummaryScriptableObject.SummaryData summary)
    {
        var cast = summary.chara_ids;
        m_label_charaInfo.SetActive(cast.Count == 0);
        m_label_charaInfo.SetLabel(summary.chara_text);
        m_grid.SetActive(cast.Count > 0);
        m_grid.GetComponent<ScaleSwitcher>()?.SwitchScale(cast.Count > MostAtFullSize ? 1 : 0);
        // The grid's own children are filled in order: with 3 ids, children 0 to 2 get a picture
        // and the others are hidden. Ids beyond the last child aren't shown.
        foreach (var (i, face) in m_grid.Object.Children.Index())
        {
            face.SetActive(i < cast.Count);
            if (i < cast.Count)
                face.GetComponent<CommonTextureObject>()!.SetTexture(SysPath.GetSdIcon(cast[i]), AppSceneStory.TagName);
        }
        m_grid.GetComponent<Table>()?.LayOut();
    }
}
