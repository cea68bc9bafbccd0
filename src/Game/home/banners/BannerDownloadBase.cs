using System.Collections;
using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Base of what shows banners: it fetches their pictures from the image server, and follows their links. The pictures belong to
/// no tag; they go with this component, so one that overrides <see cref="Destroyed"/> calls this one, too.
/// </summary>
public class BannerDownloadBase : MonoAutoHierarchy
{
    /// <summary>The banner whose page is told who comes.</summary>
    private const int SurveyBanner = 999;

    private readonly Dictionary<Picture, Texture> m_pictures = [];
    private UIDialogWebView? m_webViewDialog;
    private Action? m_infoViewAction;

    public enum TransitionType
    {
        NextScene = 1,
        OpenURL,
        InfoView,
        ParamScene,
    }

    public enum Search
    {
        ScreenId,
        Type,
        Param,
    }

    /// <summary>
    /// One entry of a link such as <c>screen_id=41990&amp;type=event&amp;param=12</c>; the whole link when it has none.
    /// </summary>
    public static string? TransitionSearch(string? str, Search search)
    {
        var key = search switch
        {
            Search.ScreenId => "screen_id=",
            Search.Type => "type=",
            Search.Param => "param=",
            _ => "",
        };
        if (str?.IndexOf(key, StringComparison.Ordinal) is not (>= 0 and var at))
            return str;
        var rest = str[(at + key.Length)..];
        return rest.IndexOf('&') is > 0 and var end ? rest[..end] : rest;
    }

    /// <summary>
    /// Shows the blank picture, and the banner once it is here. Run it on something that stays shown meanwhile.
    /// </summary>
    /// <param name="indicator">Is hidden when the banner shows.</param>
    /// <param name="pathName">The name of its file in the cache.</param>
    /// <param name="isWanted">Whether it can be seen soon. If not, <see cref="Expect"/> brings it.</param>
    public IEnumerator BannerResorceDownload(
        Picture imgBnr, SceneObject? indicator, string pathName, string blankImgPath, string? bannerUrl, string tagName,
        Func<bool>? isWanted = null)
    {
        imgBnr.Texture = AppResourceManager.Load<Texture>(blankImgPath, tagName);
        Texture? banner = null;
        yield return ServedPicture.Fetch(bannerUrl, $"banner/{pathName}.png", tagName, made =>
        {
            banner = made;
            if (Alive(imgBnr))
                Keep(imgBnr, made);
            else
                made.Dispose();
        }, isWanted);
        if (banner is not { IsDisposed: false })
            yield break;
        imgBnr.Texture = banner;
        indicator?.SetActive(false);
    }

    /// <param name="sceneNextDelegate">Plays the screen's exit, and then runs what it is handed.</param>
    /// <param name="subBannerEventId">The event, for a plain link to the events' screen.</param>
    /// <param name="infoViewAction">Runs when a page has been closed again.</param>
    public void TapBannerSceneNext(
        int transitionType, long? transitionLink, string? url, int bannerID, Action<Action> sceneNextDelegate,
        int subBannerEventId, Action? infoViewAction, string tagName)
    {
        switch ((TransitionType)transitionType)
        {
            case TransitionType.NextScene when (ulong?)transitionLink is { } screenId:
                AppSceneMypage.Follow(
                    screenId == AppScreen.ScreenId_Mypage_EventTop
                        ? AppSceneMypage.WayToEvent(subBannerEventId)
                        : AppSceneMypage.WayToScreen(screenId),
                    sceneNextDelegate);
                break;
            case TransitionType.OpenURL:
                PluginManager.OpenUrl(
                    bannerID == SurveyBanner ? $"{AddressOf(url)}?id={SysUser.Instance.public_id}" : AddressOf(url));
                break;
            case TransitionType.InfoView when tagName == AppSceneMypage.TagName:
                MypageDialogManager.Instance?.CreateInformationDialog(null, sceneNextDelegate, AddressOf(url));
                break;
            case TransitionType.InfoView:
                ShowPage(AddressOf(url), infoViewAction, tagName);
                break;
            case TransitionType.ParamScene:
                AppSceneMypage.ParamSceneNext(
                    ScreenIn(url) ?? 0, EntryOf(url, Search.Type), sceneNextDelegate, EntryOf(url, Search.Param));
                break;
        }
    }

    protected static ulong? ScreenIn(string? link) =>
        ulong.TryParse(TransitionSearch(link, Search.ScreenId), CultureInfo.InvariantCulture, out var id) ? id : null;

    /// <summary>Says that the banner can be seen soon.</summary>
    protected void Expect(Picture place) => m_pictures.GetValueOrDefault(place)?.Fetch();

    protected override void Destroyed()
    {
        foreach (var picture in m_pictures.Values)
            picture.Dispose();
    }

    /// <summary>An address without a host is a page of the game's server.</summary>
    private static string AddressOf(string? url) =>
        !string.IsNullOrEmpty(url) && Uri.TryCreate(AppWebViewManager.Server, url, out var whole) ? whole.AbsoluteUri : "";

    /// <summary>Nothing where the link has no such entry.</summary>
    private static string? EntryOf(string? link, Search search) =>
        TransitionSearch(link, search) is var entry && entry != link ? entry : null;

    private void Keep(Picture place, Texture banner)
    {
        m_pictures.GetValueOrDefault(place)?.Dispose();
        m_pictures[place] = banner;
    }

    private void ShowPage(string url, Action? closed, string tagName)
    {
        m_infoViewAction = closed;
        // Without a tag of its own it goes with the screen.
        m_webViewDialog = m_webViewDialog.OrNone() ?? UIDialogManager.CreateWebView(
            () => m_infoViewAction?.Invoke(), AppWebViewManager.webViewType.Other, tagName == "" ? AppTag.Dynamic : tagName);
        AppWebViewManager.SetOnPressCallBack(null);
        m_webViewDialog.Additional(url);
        m_webViewDialog.In();
    }
}
