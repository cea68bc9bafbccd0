/*
 * Loads and opens the first screen of a vote: DownloadPage queues the members' card pictures, the
 * event's voices and the fixed menu, and InitPage sets up that menu before it creates the main
 * page.
 */
namespace K7.Game;

/// <summary>The first screen of a vote. It brings the overlays that stay through the other two.</summary>
public sealed class SubSceneEventTopVote(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Vote")
{
    /// <summary>
    /// Looked up once, so that loading and unloading name the same sheet.
    /// </summary>
    private readonly SysSound.CueSheetInfo m_cueScheetInfo =
        SysSound.GetVoteEventTopVoice(SysMaster.GetEventVoteSection(mEvent.event_id));

    protected override FixedStringAppCategory.ID[] stringIdList => TextsWithoutProgram;

    public override void OnUnloadResource()
    {
        base.OnUnloadResource();
        // Removed by name, in addition to what the base class unloads.
        AppCueSheetManager.removeCueSheet(m_cueScheetInfo.cueSheetName);
    }

    protected override void DownloadPage()
    {
        SysDownload.Download(
            SysMaster.GetEventVoteCharaList(m_mEvent.event_id).Select(row => SysPath.GetCard20(row.card_id1)), Tag);
        SysDownload.Download(m_cueScheetInfo, Tag);
        EventStaticMenu.Download();
    }

    protected override void InitPage()
    {
        EventStaticMenu.Init(m_mEvent.event_id);
        CreatePage<EventTopVoteMain>().Init(m_mEvent, m_subTutorial);
    }
}
