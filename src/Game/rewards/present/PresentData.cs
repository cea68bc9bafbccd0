/*
 * Turns the server's replies for the box and the history into rows, and holds them for the screen.
 * A connect method fetches a reply through PresentManager, then create builds the list from
 * SysRequest.Store and waits for the pictures it needs before it reports success. Each list is a
 * map of rows plus a list of ids that gives their order; Index fills both and queues an icon for
 * each row. Both lists share one DownloadManager, which create empties before each use.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The box and its history for one visit. Ids only ever leave their lists; the rows stay.</summary>
public sealed partial class PresentData(Component mono, string tagName)
{
    public const string PathMain = "Prefab/UI/Present/Present";
    public const string PathItem = "Prefab/UI/Present/Present_Item";
    public const string PathFilterPresent = "Prefab/UI/Present/DialogContL_PresentFilter";
    public const string PathFilterHistory = "Prefab/UI/Present/DialogContM_PresentFilter";
    public const int ZurodCard = 361;
    public const int ZurodChara = 41;

    private readonly DownloadManager m_download = new();
    /// <summary>
    /// True until the first list is built, so that the prefabs and the navigator's picture are
    /// queued once for this object.
    /// </summary>
    private bool m_first = true;

    public enum ListType
    {
        Box,
        History,
    }

    public static string PathZurod => SysPath.GetCard20(ZurodCard);
    public static string[] Paths => [PathMain, PathItem, PathFilterPresent, PathFilterHistory, PathZurod];
    public static Api.Box.List.Response.Root? ResBox => SysRequest.Store.BoxList;
    public static Api.Box.History.Response.Root? ResHistory => SysRequest.Store.BoxHistory;
    public static UBoxObject[]? UBox => ResBox?.body?.u_box;
    public static UBoxHistoryObject[]? UHistory => ResHistory?.body?.u_box_history;

    public string TagName => tagName;
    public Dictionary<long, ItemData> Box { get; private set; } = [];
    /// <summary>
    /// In the order of the reply. The filter keeps places in this list and not ids, so its result
    /// is out of date once an id is removed.
    /// </summary>
    public List<long> BoxIdList { get; private set; } = [];

    /// <summary>By their places in the reply.</summary>
    public Dictionary<long, ItemData> History { get; private set; } = [];
    public List<long> HistoryIdList { get; private set; } = [];

    public void UpdateBox(Action? success, Action<enStatusCode>? error) => connectBox(success, error);

    public void UpdateHistory(Action? success, Action<enStatusCode>? error) => connectHistory(success, error);

    public void connectBox(Action? success, Action<enStatusCode>? error) =>
        PresentManager.ConnectBoxList(() => create(createBoxList, success), error);

    public void connectHistory(Action? success, Action<enStatusCode>? error) =>
        PresentManager.ConnectBoxHistory(() => create(createHistoryList, success), error);

    /// <summary>
    /// Null removes nothing, and an id that isn't in the list is passed over.
    /// </summary>
    public void RemoveBox(List<long>? ids)
    {
        foreach (var id in ids ?? [])
            BoxIdList.Remove(id);
    }

    public void download(string[] paths) => Array.ForEach(paths, path => download(path, null));

    public void download(string path, Action<string>? finish) =>
        m_download.Add(AppResourceManager.Download(path, TagName, finish));

    /// <summary>
    /// A reward without an icon path, null or empty, queues nothing.
    /// </summary>
    public void downloadIcon(int itemType, int? optionId)
    {
        if (SysPath.GetIcon(itemType, optionId) is { Length: > 0 } path)
            download(path, null);
    }

    /// <summary>
    /// The order matters: the old requests are cleared first, createList queues the icons, and only
    /// then does the wait begin. The error callback of the connect methods belongs to the
    /// connection; a failed download still ends in success, as Start finishes either way.
    /// </summary>
    private void create(Action createList, Action? success)
    {
        AppLoading.On(mono);
        m_download.Clear();
        if (m_first)
            download(Paths);
        m_first = false;
        createList();
        mono.Run(m_download.Start(() =>
        {
            AppLoading.Off(mono);
            success?.Invoke();
        }));
    }

    private void createBoxList()
    {
        // Read once, so that all rows count their time from the same moment.
        var now = AppUser.Date;
        (Box, BoxIdList) = Index((UBox ?? []).Select(row => new ItemData
        {
            presentId = row.box_no,
            newFlg = row.new_flag > 0,
            itemType = row.type,
            optionId = row.option_id,
            num = row.num,
            remainDate = new DateData(now, row.limit_date),
            getDateString = row.in_date,
            message = row.message,
            btnDisp = true,
        }));
    }

    /// <summary>
    /// The reply's index serves as the id here. Without remainDate, newFlg and btnDisp, a row shows
    /// no time left, no mark and no button.
    /// </summary>
    private void createHistoryList() => (History, HistoryIdList) = Index((UHistory ?? []).Select((row, i) => new ItemData
    {
        presentId = i,
        itemType = row.type,
        optionId = row.option_id,
        num = row.num,
        getDateString = row.in_date,
        message = row.message,
    }));

    /// <summary>
    /// Going through rows is what builds them, since Select is lazy. If an id came twice, the map
    /// would keep the later row and the list would hold the id twice.
    /// </summary>
    private (Dictionary<long, ItemData>, List<long>) Index(IEnumerable<ItemData> rows)
    {
        var (map, ids) = (new Dictionary<long, ItemData>(), new List<long>());
        foreach (var row in rows)
        {
            map[row.presentId] = row;
            ids.Add(row.presentId);
            downloadIcon(row.itemType, row.optionId);
        }
        return (map, ids);
    }

    /// <summary>A row of either list.</summary>
    public sealed class ItemData
    {
        public long presentId;

        /// <summary>Loaded when the row is first shown.</summary>
        public Texture? texture;
        public bool newFlg;
        public int itemType;
        public int? optionId;
        public int num;

        /// <summary>The history has none.</summary>
        public DateData? remainDate;
        public string? getDateString;
        public string? message;
        /// <summary>
        /// True for the box only. It shows the button that takes the present and chooses the title
        /// above the date.
        /// </summary>
        public bool btnDisp;

        private DateTime? m_getDate;

        /// <summary>
        /// Parsed at the first read and kept, so a later change of getDateString has no effect.
        /// </summary>
        public DateTime getDate => m_getDate ??= SysRequest.StringToDate(getDateString);
    }

    /// <summary>The downloads that a list waits for.</summary>
    public sealed class DownloadManager
    {
        /// <summary>
        /// Limits how many finished requests are taken off in one frame. With 40 finished at once,
        /// 15, 15 and 10 go, and finish is called after two yields.
        /// </summary>
        private const int MostInAFrame = 15;

        private readonly List<AppResourceManager.Request?> m_requestList = [];

        public bool IsError { get; private set; }

        public void Add(params AppResourceManager.Request?[] requests) => m_requestList.AddRange(requests);

        /// <summary>
        /// Forgets the requests and the error; nothing here stops a download that is under way.
        /// </summary>
        public void Clear()
        {
            m_requestList.Clear();
            IsError = false;
        }

        /// <summary>Ends after a failure, too: the player has been asked about that, and mustn't be left waiting.</summary>
        public IEnumerator Start(Action? finish)
        {
            while (true)
            {
                for (var pass = 0; pass < MostInAFrame; pass++)
                {
                    // A null request counts as finished, or the wait would never end.
                    var done = m_requestList.FindIndex(static request => request is null || request.IsDone);
                    if (done < 0)
                        break;
                    // Once set, the error stays until Clear, whatever the later requests bring.
                    IsError |= m_requestList[done] is { IsError: true };
                    m_requestList.RemoveAt(done);
                }
                // Tested before the yield, so an empty list finishes without waiting a frame.
                if (m_requestList.Count == 0)
                    break;
                yield return null;
            }
            finish?.Invoke();
        }
    }
}
