using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The steps that the first screens of all events take. A kind says which template and texts it has, what else it downloads, and
/// how its page is set up.
/// </summary>
public abstract class SubSceneEventTopBase(MEventObject mEvent, string template)
{
    protected const string Tag = AppSceneEventTop.kTagName;

    protected static readonly Category[] TextsWithoutProgram = [Category.Event, Category.D_Event, Category.D_StoryEvent];
    protected static readonly Category[] Texts = [Category.Event, Category.D_Event, Category.D_Program, Category.D_StoryEvent];
    protected static readonly Category[] TextsWithPointName = [.. Texts, Category.D_EventPointName];

    protected readonly MEventObject m_mEvent = mEvent;

    protected readonly EventTopSubTutorial m_subTutorial = new(mEvent.Kind);
    private readonly string m_path = $"Prefab/UI/Event/{template}.prefab";

    public int EventId => m_mEvent.event_id;

    /// <summary>Where the player goes instead, if the page can't be shown to them.</summary>
    public virtual AppScreen.ScreenType? Detour => null;

    protected virtual Category[] stringIdList => Texts;

    /// <summary>Whether there is no page when the server doesn't tell how the player stands.</summary>
    protected virtual bool NeedsStanding => true;

    protected EventTopPage? m_main { get; private set; }

    /// <summary>Nothing for an event that the game doesn't know.</summary>
    public static SubSceneEventTopBase? CreateSubScene(int eventId) =>
        SysMaster.GetEventObjectPassEventId(eventId) is { } row && Enum.IsDefined(row.Kind) ? EventLook.Of(row).Page(row) : null;

    public IEnumerator OnDownloadResource()
    {
        downloadCommons();
        yield return null;
        m_subTutorial.DownLoad();
        SysDownload.Download(m_path, Tag);
        DownloadPage();
        yield return null;
    }

    public virtual void OnUnloadResource()
    {
        AppTagManager.ReleaseTags(Tag);
        SysString.UnloadCategory(stringIdList);
    }

    public IEnumerator OnInit()
    {
        setStaticMenu();
        bool? hasStanding = null;
        EventTopAPIManager.StartEventTop(m_mEvent.event_id, success => hasStanding = success);
        yield return Wait.Until(() => hasStanding is not null);
        if (hasStanding == false && NeedsStanding)
            yield break;
        yield return SysString.LoadCategory(stringIdList);
        m_subTutorial.Init();
        InitPage();
    }

    public virtual void OnUpdateStart() => m_main?.UpdateStart();

    public void OnEndScene(Action? finishDel)
    {
        AppUICollider.UntilNextScreen(AppSceneEventTop.Instance!);
        if (m_main is null)
            finishDel?.Invoke();
        else
            m_main.OnEndScene(finishDel);
    }

    public virtual void OnRefresh()
    {
    }

    /// <summary>Queues what the page shows besides its template.</summary>
    protected virtual void DownloadPage() => EventTopImgMainVisual.DownloadTexture(m_mEvent.event_resource_no);

    protected abstract void InitPage();

    protected T CreatePage<T>() where T : EventTopPage =>
        (T)(m_main = AppUIManager.CreateInstance(m_path, App.UI.Main, Tag).GetComponent<T>()!);

    private void downloadCommons()
    {
        UIDialogRewardList.DownloadResource(m_mEvent.event_id, Tag);
        SysDownload.CreateGetRewardEventPt([], Tag);
    }

    private void setStaticMenu()
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        menu.SetBeginDelegate(() => OnEndScene(menu.Finish));
        menu.SetPageTop(() => OnEndScene(() => AppSceneManager.Next(ScreenType.Mypage_Top)));
        menu.ClearBack();
        menu.AddBack(m_mEvent.event_id);
    }
}
