/*
 * Connects the 3D map with the panel, and decides what happens once the panel has come in. The
 * constructor sets the title, readies the panel, builds the spots and, if the newest one is still
 * to be opened, prepares the announcing band. UpdateStart then chooses between the guide, the
 * opening of that spot on the server, and the plain effect. The spot data stays as it was on
 * arrival, so a spot counts as new for the whole visit, even after the server has opened it.
 */
using TextId = K7.Game.FixedStringAppStringOutingSpotSel.ID;

namespace K7.Game;

/// <summary>Joins the map to its panel, and does what is due on arrival: the guide, or the opening of the next spot.</summary>
public sealed class OutingMapMain
{
    private readonly OutingMapControlMain m_outingMapControlMain;
    private readonly OutingMapControl3D m_outingMapControl3D;
    private readonly OutingMapControlFront? m_outingMapReleaseCutin;
    private readonly OutingMapSpotData m_newestSpotData;

    public OutingMapMain(OutingMapControl3D map, OutingMapControlMain panel)
    {
        (m_outingMapControl3D, m_outingMapControlMain) = (map, panel);
        SetTitle();
        panel.Init();
        // Subscribed between the two Init calls: the panel must be ready to receive a spot, and
        // map.Init already raises the event for the default one.
        map.onClickSpotEvent += panel.OnClickSpot;
        var spots = OutingMapSpotData.CreateCollection(Scene.EventId, Scene.OutingMapEventData);
        map.Init(spots);
        m_newestSpotData = spots.GetNewestSpotData();
        if (!m_newestSpotData.IsNew)
            return;
        m_outingMapReleaseCutin = AppUIManager.CreateInstance(
                OutingMapResourceManager.Instance.PrefabPathData.Path_OutingSpotSel_ReleaseCutin, App.UI.Front,
                AppSceneOutingMap.TagName)
            .GetComponent<OutingMapControlFront>()!;
        m_outingMapReleaseCutin.Init();
    }

    private static AppSceneOutingMap Scene => AppSceneOutingMap.Instance!;

    public void UpdateStart()
    {
        m_outingMapControlMain.In(() =>
        {
            // The guide takes precedence, so a new spot is not opened during a tutorial visit.
            if (Scene.IsTutorial)
                startTutorial();
            else if (!m_newestSpotData.IsNew || Scene.IsEventEnd)
                m_outingMapControl3D.PlayReleaseEffect();
            else
                startReleaseCutin(m_outingMapControl3D.PlayReleaseEffect);
        });
    }

    public void OnEndScreen(Action finishDel) => m_outingMapControlMain.Out(finishDel);

    private static string Text(TextId id) => SysString.GetOutingSpotSel(id);

    private static void SetTitle()
    {
        if (Scene.IsEventEnd)
            StaticMenu.Instance?.SetTitleBarText(
                Text(TextId.Ot_Title01), SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Title03_FlowText02),
                Text(TextId.Ot_Title01_FlowText05));
        else
            StaticMenu.Instance?.SetTitleBarText(
                Text(TextId.Ot_Title01), Text(TextId.Ot_Title01_FlowText01), Text(TextId.Ot_Title01_FlowText02),
                Text(TextId.Ot_Title01_FlowText03));
    }

    private static void startTutorial()
    {
        // Saved as the guide starts, so that the next arrival in this event finds no tutorial due.
        OutingMapUtil.SaveAccessedEvent(Scene.EventId);
        var guide = TutorialMainManager.Instance!;
        guide.InNavi(TutorialMainDef.ID.Outing_Lesson_1, () => guide.InCursor(TutorialMainDef.CursorType.OutingLesson));
    }

    /// <summary>
    /// The band is there whenever this runs, because UpdateStart comes here only for a new spot,
    /// the condition under which the constructor made it. The release effect is passed along to
    /// follow the reward dialog.
    /// </summary>
    private void startReleaseCutin(Action finishDel) =>
        SysRequestOuting.Open(Scene.EventId, (int)m_newestSpotData.OutingSpot, DialogNetworkError.OrTop(() =>
        {
            if (SysRequest.Store.OutingOpen?.body?.outing_spot_open?.item_event_info is [{ } reward, ..])
                m_outingMapReleaseCutin!.Cutin(reward, finishDel);
        }));
}
