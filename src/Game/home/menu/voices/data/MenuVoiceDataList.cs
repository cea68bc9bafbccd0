using System.Globalization;

namespace K7.Game;

/// <summary>
/// The lines of the members whom the player has opened on this visit, and the files that it takes to play them.
/// </summary>
public sealed class MenuVoiceDataList(Component mono, string tagName) : MenuVoiceDataBase(tagName)
{
    public const string PathItem = "Prefab/UI/Menu/Menu_Voice_Item_Voice";

    private readonly Dictionary<int, OrderedDictionary<int, ItemData>> m_list = [];
    private readonly Dictionary<int, MenuVoiceDataListSort> m_sort = [];

    public static string[] Paths => [PathItem, MenuVoiceDataListSort.PathFilter];

    public int CharaId { get; private set; }

    /// <summary>The lines of the member who is shown, by their ids, oldest first.</summary>
    public OrderedDictionary<int, ItemData> VoiceList => m_list[CharaId];

    public MenuVoiceDataListSort Sort => m_sort[CharaId];

    public MenuVoiceDataSet? menuVoiceData { get; set; }

    public static string PathImg(int charaId) => SysPath.GetCard20(charaId, 1);

    public string PathImg() => PathImg(CharaId);

    /// <summary>The portrait that goes with a line: in costume if it is spoken in a role.</summary>
    public string PathImgOf(int voiceId) =>
        RoleOf(voiceId) is { cardId: not 0 } role ? SysPath.GetCard20(role.cardId) : PathImg();

    public MenuVoiceDataSet.VoiceAdditionalInfo? RoleOf(int voiceId) =>
        VoiceList[voiceId].IsCast ? menuVoiceData?.SearchAdditionalInfo(voiceId) : null;

    public void SetUp(int charaId, Action? finish, Action? error)
    {
        CharaId = charaId;
        if (m_sort.TryAdd(charaId, new MenuVoiceDataListSort()))
        {
            m_list[charaId] = createItemList();
            download(PathImg());
        }
        updateUVoice();
        mono.Run(downloads(finish, error));
    }

    public List<int> GetSortList()
    {
        var shown =
            VoiceList.Values.Where(item => (item.getFlg || !Sort.have.IsOnly) && Sort.filter.Passes(item.year, item.Type));
        return [.. (Sort.order.IsAscend ? shown : shown.Reverse()).Select(item => item.voiceId)];
    }

    /// <summary>Fetches the line's sheet. If that fails the line stays without a sound, and the next tap tries again.</summary>
    public void VoiceDownload(int voiceId, Action finish)
    {
        if (VoiceList.GetValueOrDefault(voiceId) is not { sound: null } item)
        {
            finish();
            return;
        }
        var sound = SysSound.GetMyPageVoice(item.year, item.mVoice.chara_id, item.Type);
        var isThere = true;
        download([sound.cueSheetAcbDownloadPath, sound.cueSheetAwbDownloadPath]);
        mono.Run(downloads(() =>
        {
            item.sound = isThere ? sound : null;
            finish();
        }, () => isThere = false));
    }

    public void CastImgDownload(int voiceId, Action finish)
    {
        if (menuVoiceData?.SearchAdditionalInfo(voiceId) is { cardId: not 0 } role)
            download(SysPath.GetCard20(role.cardId));
        mono.Run(downloads(finish));
    }

    private OrderedDictionary<int, ItemData> createItemList() => new(
        from voice in GetMVoiceTarget()
        where voice.chara_id == CharaId
        let package = SysMaster.GetVoicePackageObject(voice.voice_package_id)
        where package is { voice_type: not (int)Sys.MypageVoiceType.General }
        let item = new ItemData(voice, package)
        orderby item.year, item.Type, item.opDate
        select KeyValuePair.Create(item.voiceId, item));

    private void updateUVoice()
    {
        foreach (var owned in GetUVoice())
            if (VoiceList.TryGetValue(owned.voice_id, out var item))
                (item.getFlg, item.newFlg) = (true, owned.new_flag > 0);
    }

    public sealed class ItemData(MVoiceObject mVoice, MVoicePackageObject mPackage)
    {
        public MVoiceObject mVoice { get; } = mVoice;

        public MVoicePackageObject mPackage { get; } = mPackage;

        public DateTime opDate { get; } =
            DateTime.TryParse(mVoice.op_date, CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;

        public int voiceId => mVoice.voice_id;

        /// <summary>The year of the game in which the line came out.</summary>
        public int year => opDate == DateTime.MinValue ? 1 : Sys.GetYearCount(opDate);

        public Sys.MypageVoiceType Type => (Sys.MypageVoiceType)mPackage.voice_type;

        public bool IsCast => Type == Sys.MypageVoiceType.CastVoice;

        /// <summary>Nothing until the sheet has been fetched.</summary>
        public SysSound.CueSheetInfo? sound { get; set; }

        /// <summary>Owned, and not heard yet.</summary>
        public bool newFlg { get; set; }

        /// <summary>Owned.</summary>
        public bool getFlg { get; set; }

        public bool playFlg { get; set; }
    }
}
