namespace K7.Game;

/// <summary>
/// Chooses and speaks the favourites' lines. What belongs to the day and the hour is said first, each line once; after that
/// they chat. Day and hour are the player's, at which the visit began.
/// </summary>
public sealed class MypageVoiceManager : MonoSingleton<MypageVoiceManager>
{
    private readonly DateTime now = Comm.Utils.Now;
    private readonly Dictionary<int, AppCueSheet> charaCueSheetDic = [];
    private readonly Dictionary<int, Queue<MVoiceObject>> priorityVoiceDic = [];
    private AppCueSheet? m_playing;

    public enum TimeZone
    {
        Morning = 1,
        Noon,
        Night,
        LateNight,
    }

    public enum VoicePriority
    {
        General = 0,
        UserBirthday = 30,
        CharaBirthday = 40,
        Special = 50,
        Login = 60,
    }

    /// <summary>By slot: the sheets that hold its lines.</summary>
    public Dictionary<int, List<SysSound.CueSheetInfo>> charaCueSheetInfoDic { get; } = [];

    /// <summary>By slot: what can be said in this visit, by priority.</summary>
    public Dictionary<int, List<MVoiceObject>> charaVoiceDic { get; } = [];

    private TimeZone Hour => now.Hour switch
    {
        >= 4 and < 10 => TimeZone.Morning,
        >= 10 and < 16 => TimeZone.Noon,
        >= 16 and < 22 => TimeZone.Night,
        _ => TimeZone.LateNight,
    };

    public void Initialize()
    {
        var scene = GetComponent<AppSceneMypage>()!;
        for (var slot = 0; slot < scene.favoriteUnitArray.Length; slot++)
            if (scene.CharaIn(slot) is { } chara && getMypageVoiceObjectList(chara.chara_id) is { } lines)
                setVoiceList(slot, lines);
    }

    /// <summary>Nothing when there is no table of lines.</summary>
    public List<MVoiceObject>? getMypageVoiceObjectList(int charaId) => SysMaster.Instance.m_voice is { Length: > 0 } all
        ? [.. all.Where(line => line.chara_id == charaId && IsInSeason(line) && Fits(line)).OrderBy(line => line.priority)]
        : null;

    public void AddCueSheet()
    {
        foreach (var info in charaCueSheetInfoDic.Values.SelectMany(sheets => sheets))
            if (AppCueSheetManager.addCueSheetList(info) is { } sheet)
                charaCueSheetDic[charaCueSheetDic.Count] = sheet;
    }

    public void RemoveCueSheet()
    {
        foreach (var sheet in charaCueSheetDic.Values.Where(sheet => sheet.IsAlive))
            AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        charaCueSheetDic.Clear();
    }

    /// <summary>
    /// Speaks the slot's next line in place of what is being said, and gives its text; empty when there is none.
    /// </summary>
    public string VoicePlay(int charaNumber, bool changeFlag)
    {
        VoiceStop(priorityVoiceDic.Count, charaNumber, changeFlag);
        if (NextLine(charaNumber) is not { } line)
            return "";
        m_playing = AppCueSheetManager.getCueSheet(SysSound.GetMyPageVoice(line).cueSheetName);
        m_playing?.playVoice($"{line.queue_name}");
        return line.serif ?? "";
    }

    /// <summary>Silences whoever spoke last, in whichever slot they stand.</summary>
    public void VoiceStop(int priorityVoiceDicCount, int charaNumber, bool changeFlag) => m_playing?.stop();

    // Not every way out passes the screen's exit.
    protected override void onDestroy() => RemoveCueSheet();

    private static Sys.MypageVoiceType? TypeOf(MVoiceObject line) =>
        (Sys.MypageVoiceType?)SysMaster.GetVoicePackageObject(line.voice_package_id)?.voice_type;

    private bool IsInSeason(MVoiceObject line)
    {
        var (first, last) = (SysRequest.StringToDate(line.op_date), SysRequest.StringToDate(line.ed_date));
        // The first day keeps the year that names its sheet. What comes back every year began within the year before its last day.
        if ((VoicePriority)line.priority is VoicePriority.CharaBirthday or VoicePriority.Special)
        {
            first = first.AddYears(last.Year - first.Year);
            if (first > last)
                first = first.AddYears(-1);
        }
        return first <= now && now <= last;
    }

    private bool Fits(MVoiceObject line) => (VoicePriority)line.priority switch
    {
        VoicePriority.UserBirthday => userBirthdayCheck(),
        VoicePriority.General => true,
        VoicePriority.Login when line.time_period_type == (int)Hour => true,
        _ => TypeOf(line) is not (null or Sys.MypageVoiceType.General),
    };

    private bool userBirthdayCheck()
    {
        if (string.IsNullOrEmpty(SysUser.Instance.birthday))
            return false;
        // Counted from the first of the month, the 29th of February is the first of March in most years.
        var born = SysRequest.StringToDate(SysUser.Instance.birthday);
        return new DateTime(now.Year, born.Month, 1).AddDays(born.Day - 1) == now.Date;
    }

    private void setVoiceList(int slot, List<MVoiceObject> lines)
    {
        charaVoiceDic[slot] = lines;
        priorityVoiceDic[slot] = new(lines.Where(line => line.priority != (int)VoicePriority.General)
            .GroupBy(line => line.priority).SelectMany(TakeTurns));
        charaCueSheetInfoDic[slot] = [.. lines.Select(line => SysSound.GetMyPageVoice(line)).Distinct()];
    }

    /// <summary>Nobody begins a visit with the words they ended the last one with, also when the game was closed.</summary>
    private static IEnumerable<MVoiceObject> TakeTurns(IEnumerable<MVoiceObject> equals)
    {
        MVoiceObject[] lines = [.. equals];
        var said = AppSaveDataManager.GetInt(KeyOfSaid(lines[0]));
        var first = (Array.FindIndex(lines, line => line.voice_id == said) + 1) % lines.Length;
        return [.. lines[first..], .. lines[..first]];
    }

    /// <summary>Where the device keeps which of the lines for an occasion or an hour the member has said last.</summary>
    private static string KeyOfSaid(MVoiceObject line) =>
        $"Mypage_Said_{line.chara_id}_{line.priority}_{line.time_period_type}";

    private MVoiceObject? NextLine(int slot)
    {
        if (!charaVoiceDic.TryGetValue(slot, out var lines))
            return null;
        if (priorityVoiceDic[slot].TryDequeue(out var due))
        {
            AppSaveDataManager.SetInt(KeyOfSaid(due), due.voice_id);
            AppSaveDataManager.Save();
            return due;
        }
        var chat = lines.FindAll(line => line.priority != (int)VoicePriority.Login);
        return chat.Count == 0 ? null : chat[AppRandom.Shared.Next(chat.Count)];
    }
}
