/*
 * Downloads the card images of the stages and one voice sheet, builds the page with that sheet,
 * and removes it again on unloading.
 */
namespace K7.Game;

/// <summary>The first screen of the anniversary.</summary>
public sealed class SubSceneEventTopAnniv2nd(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Anniv")
{
    /// <summary>
    /// Worked out once, at construction, so that the download, the page and the removal by name all
    /// use the same sheet.
    /// </summary>
    private readonly SysSound.CueSheetInfo m_cueScheetInfo =
        EventTopAnniv2ndButtonCharaVoice.GetCueScheetInfo(mEvent.IsOpen, mEvent.EndOfPlay);

    protected override bool NeedsStanding => false;

    public override void OnUnloadResource()
    {
        base.OnUnloadResource();
        AppCueSheetManager.removeCueSheet(m_cueScheetInfo.cueSheetName);
    }

    protected override void DownloadPage()
    {
        SysDownload.Download(
            SysMaster.GetEventAnniv2ndStageObjectList(m_mEvent.event_id).Select(row => SysPath.GetCard20(row.card_id)), Tag);
        SysDownload.Download(m_cueScheetInfo, Tag);
    }

    protected override void InitPage() => CreatePage<EventTopAnniv2ndMain>().Init(m_mEvent, m_subTutorial, m_cueScheetInfo);
}
