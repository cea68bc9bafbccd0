/*
 * Guards, downloads and builds the first screen of a revival. DownloadPage fetches the poster, the
 * level dialogs' prefabs and the guide, InitPage readies the guide and creates the page, and
 * OnUpdateStart sets off its welcome.
 */
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>Base of the first screens of revivals, which only the player who chose them can enter.</summary>
public abstract class SubSceneEventTopRevival<TMain>(MEventObject mEvent, string template)
    : SubSceneEventTopBase(mEvent, template) where TMain : EventTopRevivalPage
{
    /// <summary>
    /// Null lets the player in. Having chosen another event, or none, leads to the selection
    /// instead, and the page's Init relies on a choice being there.
    /// </summary>
    public override AppScreen.ScreenType? Detour =>
        SysUser.Instance.u_event_revival_select?.event_id == m_mEvent.event_id ? null : ScreenType.Mypage_RevivalEventSelect;

    public override void OnUnloadResource()
    {
        base.OnUnloadResource();
        TutorialMainManager.UnloadResource();
    }

    public override void OnUpdateStart() => (m_main as TMain)?.UpdateStart(m_mEvent);

    protected override void DownloadPage()
    {
        EventTopRevivalImgMainVisual.DownloadTexture(m_mEvent.event_resource_no);
        SysDownload.Download(
            [EventTopDialogManager.PathLvSelect, EventTopRevivalDrumrollLvSelect.PathItem, EventTopDialogManager.PathLvConfirm],
            Tag);
        TutorialMainManager.DownloadResource();
    }

    protected override void InitPage()
    {
        // Created only if absent, but initialised each time.
        if (TutorialMainManager.Instance is null)
            TutorialMainManager.Create();
        TutorialMainManager.Init();
        CreatePage<TMain>().Init(m_mEvent, m_subTutorial);
    }
}
