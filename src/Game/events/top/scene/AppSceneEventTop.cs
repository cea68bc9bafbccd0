using System.Collections;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The first screen of an event. It holds nothing itself, and hands every step to the sub-scene of the event's kind.
/// </summary>
public sealed class AppSceneEventTop : AppScene<AppSceneEventTop>
{
    public const string kTagName = "EventTop";
    public const string kEventIdKey = "event_id";

    private SubSceneEventTopBase? m_subScene;

    public override AppScreen.ScreenType? Detour => m_subScene is null ? ScreenType.Mypage_Top : m_subScene.Detour;

    public int EventId => m_subScene?.EventId ?? 0;

    public static void SceneNext(int eventId) => AppSceneManager.Next(
        EventLook.Of(SysMaster.GetEventObjectPassEventId(eventId)).Screen,
        new KeyValuePair<string, object?>(kEventIdKey, eventId));

    /// <summary>Brings the page up to date, if one is shown.</summary>
    public static void Refresh() => Instance?.OnRefresh();

    /// <summary>Takes the shown page out, and then goes on.</summary>
    public static void Leave(Action next) => Instance?.OnEndScene(next);

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        if (args?.GetValueOrDefault(kEventIdKey) is int eventId)
            setInitData(eventId);
    }

    public override void FromBack(int enumId) => setInitData(enumId);

    public override IEnumerator DownloadResource() => m_subScene!.OnDownloadResource();

    public override void UnloadResource()
    {
        EventTopDialogManager.DeleteInstance();
        m_subScene?.OnUnloadResource();
    }

    public override IEnumerator Init() => m_subScene!.OnInit();

    public override void UpdateStart() => m_subScene!.OnUpdateStart();

    public void OnEndScene(Action? finishDel) => m_subScene?.OnEndScene(finishDel);

    public void OnRefresh() => m_subScene?.OnRefresh();

    /// <summary>The dialogs must not outlive a game that ends on this screen.</summary>
    protected override void onDestroy() => EventTopDialogManager.DeleteInstance();

    private void setInitData(int eventId)
    {
        StaticMenu.Instance?.BgSetEvent(eventId);
        m_subScene = SubSceneEventTopBase.CreateSubScene(eventId);
    }
}
