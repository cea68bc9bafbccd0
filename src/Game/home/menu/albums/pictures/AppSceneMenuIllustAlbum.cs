/*
 * Runs the album of story pictures: it downloads both sizes of each picture the player has, then
 * builds the screen, the zoom and the items. Init makes one inactive shelf per part below the main
 * screen and fills it with small pictures. m_partList and m_partObj are filled together, so the
 * same index gives a part's ids and its shelf. UpdateStart hands over to MenuIllustAlbumMain once
 * all this exists.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The album of the pictures that the player has come across in stories, in up to four parts.</summary>
public sealed class AppSceneMenuIllustAlbum : MenuScene<AppSceneMenuIllustAlbum>
{
    public const string TagName = "IllustAlbum";

    private const string PathMain = "Prefab/UI/Menu/Menu_Illust";
    private const string PathItem = "Prefab/UI/Menu/Menu_Illust_Item";
    private const string PathZoom = "Prefab/UI/Menu/Menu_Illust_Zoom";

    /// <summary>
    /// The order here sets the index in m_partList and m_partObj, which isn't the tab's number:
    /// OtherPart is 10 but stands at index 3.
    /// </summary>
    private static readonly (TabId Tab, string Name)[] Parts =
    [
        (TabId.FirstPart, "firstPartObj"), (TabId.SecondPart, "secondPartObj"), (TabId.ThirdPart, "thirdPartObj"),
        (TabId.OtherPart, "otherObj"),
    ];

    /// <summary>
    /// The values are compared with tab_id in the master data, so they can't be renumbered freely.
    /// </summary>
    public enum TabId
    {
        FirstPart = 1,
        SecondPart,
        ThirdPart,
        OtherPart = 10,
    }

    public MenuIllustAlbumMain IllustAlbum { get; private set; } = null!;

    public MenuIllustAlbumZoom IllustAlbumZoom { get; private set; } = null!;

    /// <summary>The pictures of each part.</summary>
    public List<List<int>> m_partList { get; } = [];

    /// <summary>Where the items of each part wait while another is shown.</summary>
    public List<SceneObject> m_partObj { get; } = [];

    protected override string Tag => TagName;

    protected override FixedStringAppCategory.ID[] Texts { get; } =
        [FixedStringAppCategory.ID.D_StoryIllust, FixedStringAppCategory.ID.Illust];

    /// <summary>
    /// Pictures without a master row are dropped by OfType, so they are neither downloaded nor
    /// shown.
    /// </summary>
    private static IEnumerable<MIllustAlbumObject> Owned => (SysUser.Instance.u_illust_album ?? [])
        .Select(row => SysMaster.GetIllustAlbumObject(row.illust_album_id)).OfType<MIllustAlbumObject>();

    /// <summary>
    /// Without a usable file name the id is padded to three digits: 7 gives
    /// "StoryIllust01_007.png".
    /// </summary>
    public static string PathWhole(int illustId) => $"Img/StoryIllust01/StoryIllust01_{FileOf(illustId)}.png";

    public static string PathSmall(int illustId) => $"Img/StoryIllust02/StoryIllust02_{FileOf(illustId)}.png";

    public override IEnumerator DownloadResource()
    {
        // Made into a list because it is used twice, once for each size.
        var ids = Owned.Select(picture => picture.illust_album_id).ToList();
        SysDownload.Download([PathMain, PathItem, PathZoom, .. ids.Select(PathWhole), .. ids.Select(PathSmall)], TagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        // The texts must be loaded first, as the items look up their titles while they are being
        // made.
        yield return LoadTexts();
        IllustAlbum = CreateScreen<MenuIllustAlbumMain>(PathMain);
        IllustAlbumZoom = AppUIManager.CreateInstance(PathZoom, App.UI.Front, TagName).GetComponent<MenuIllustAlbumZoom>()!;
        IllustAlbumZoom.Object.SetActive(false);
        // Needs the main screen, whose object is the parent of the shelves.
        menuIllustAlbumItemInit();
        yield return null;
    }

    public override void UpdateStart() => IllustAlbum.OnStart();

    /// <summary>A name comes from the server, and may not lead into another folder.</summary>
    private static string FileOf(int illustId) =>
        SysMaster.GetIllustAlbumObject(illustId)?.file_name is { Length: > 0 } name && !name.AsSpan().ContainsAny('/', '\\')
            ? name
            : $"{illustId:000}";

    private void menuIllustAlbumItemInit()
    {
        foreach (var (tab, name) in Parts)
        {
            var shelf = new SceneObject(name, IllustAlbum.Object);
            shelf.SetActive(false);
            m_partObj.Add(shelf);
            // A part without pictures still gets an empty list, which keeps the indices aligned. A
            // picture whose tab_id matches no part appears on no shelf.
            m_partList.Add([.. Owned.Where(picture => picture.tab_id == (int)tab).Select(picture => picture.illust_album_id)]);
            foreach (var id in m_partList[^1])
            {
                var item = AppUIManager.CreateInstance(PathItem, shelf, TagName);
                item.GetComponent<MenuIllustAlbumItemMain>()!.AlbumItemInit(id);
                item.SetLayerChildren(AppUIManager.GetLayer(App.UI.MainScrollView), true);
            }
        }
    }
}
