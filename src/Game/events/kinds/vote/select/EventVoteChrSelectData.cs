/*
 * Gathers what the screen of candidates shows and downloads the files it needs. Update sends the
 * request, Take turns the reply, the master data and the player's own records into fields, and
 * Download then fetches files in two rounds and sets Favorite. Take has to come first, because the
 * paths depend on the candidates, the favorite's card and the section it finds. Until success
 * runs, Favorite may be null and the icons may not be there.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>What the choice of candidates shows: who stands, the player's favorite with a line, and the dates.</summary>
/// <param name="mono">Runs the wait for the downloads.</param>
public sealed class EventVoteChrSelectData(Component mono, int eventId, string tagName)
{
    public const string PathMain = "Prefab/UI/Event/Event_Vote_ChrSelect.prefab";
    public const string PathListItem = "Prefab/UI/Event/Event_Vote_ChrSelect_Item.prefab";
    /// <summary>
    /// The id is padded to three digits: character 7 gives VoteIcon_007.png.
    /// </summary>
    public const string PathIcon = "Img/VoteIcon/VoteIcon_{0:000}.png";
    public const string PathAsset = "ScriptableObject/EventVoteChrSelect/select_{0:000}.asset";
    public const string PathAcb = "Sound/{0}/{1}.acb";
    public const string PathAwb = "Sound/{0}/{1}.awb";

    /// <summary>The usher, who is the favorite until the player has cheered for somebody.</summary>
    public const int ZurodChara = 41, ZurodCard = 361;

    public static readonly string[] Paths = [PathMain, PathListItem];

    private CharaData[] m_charas = [];
    private int m_fcharaId = ZurodChara;
    private int m_fcardId = ZurodCard;

    public int EventId => eventId;

    public string TagName => tagName;

    public int Count => m_charas.Length;

    public FavoriteData Favorite { get; private set; } = null!;

    /// <summary>
    /// The id alone decides: 41 counts as no member, whether it is the default or the favorite on
    /// record.
    /// </summary>
    public bool IsMember => m_fcharaId != ZurodChara;

    public Sys.VoteSection Section { get; private set; }

    public string UpDateTime { get; private set; } = "";

    public string MiddleResultDate { get; private set; } = "";

    /// <summary>The interim result is out.</summary>
    public bool ResultInterval { get; private set; }

    public bool ResultFinal { get; private set; }

    /// <param name="success">Runs when all is there that will come.</param>
    /// <param name="error">Never runs: a refusal leads back to the title.</param>
    public void Update(Action success, Action? error) => SysRequestEventCheer.EventCheer(eventId, DialogNetworkError.OrTop(() =>
    {
        Take(SysRequest.Store.MypageEventcheer?.body);
        mono.Run(Download(success));
    }));

    /// <summary>
    /// An index below zero or past the end gives null, which the list item takes as nothing to
    /// show.
    /// </summary>
    public CharaData? GetChara(int index) => m_charas.ElementAtOrDefault(index);

    public Texture? GetIcon(int charaId) => AppResourceManager.Load<Texture>(SysString.Format(PathIcon, charaId), tagName);

    /// <summary>
    /// A missing date counts as not yet come, and the exact moment counts as come.
    /// </summary>
    private static bool HasCome(string? date) => date is not null && AppUser.Date >= SysRequest.StringToDate(date);

    private void Take(Api.Mypage.Eventcheer.Response.Main? reply)
    {
        // Without a favorite on record both ids fall back to the usher, so there is a card to load
        // either way.
        var (vote, favorite) = (SysMaster.GetEventObjectPassEventId(eventId), SysUser.GetEventVoteFavorite(eventId));
        (m_fcharaId, m_fcardId) = (favorite?.chara_id ?? ZurodChara, favorite?.card_id2 ?? ZurodCard);
        // An unknown vote gives an empty list. A candidate missing from the ranking gets rankUp 0.
        // One the player has no record for compares null with the border, which is false; with a
        // border of 1000, exactly 1000 points earn the title.
        m_charas = vote is null ? [] : [.. SysMaster.GetEventVoteCharaList(eventId).Select(row => new CharaData(
            row.chara_id,
            row.card_id2,
            reply?.ranking_info?.FirstOrDefault(place => place.chara_id == row.chara_id)?.up_flag ?? 0,
            SysUser.GetEventVoteChara(eventId, row.chara_id)?.cheer_point >= vote.title_border_point))];
        UpDateTime = Comm.Utils.ToLocalString(reply?.vote_ranking_date, "MM/dd HH:mm");
        MiddleResultDate = Comm.Utils.ToLocalString(vote?.middle_report_date, "MM/dd HH:mm");
        Section = SysMaster.GetEventVoteSection(eventId);
        (ResultInterval, ResultFinal) = (HasCome(vote?.middle_report_date), HasCome(vote?.final_report_date));
    }

    private IEnumerator Download(Action success)
    {
        var asset = SysString.Format(PathAsset, eventId);
        var faces = m_charas.Select(chara => SysString.Format(PathIcon, chara.charaId));
        // The favorite's line is inside the asset, so the voice files can't be named until this
        // first round is done.
        yield return new DownloadWait().Add([.. faces, SysPath.GetCard20(m_fcardId), asset, .. Paths], tagName);

        // Takes the favorite's first entry for the current section. Empty slots are skipped, and
        // if the asset, the sheet or the entry is missing, a blank line stands in, so Favorite is
        // still set.
        var line = AppResourceManager.Load<EventVoteChrSelectScriptableObject>(asset, tagName)?.sheetList
            .FirstOrDefault(sheet => sheet?.charaId == m_fcharaId)?.charaData
            .FirstOrDefault(entry => entry?.section == Section) ?? new();
        Favorite = new(m_fcardId, m_fcharaId, line.text, line.voiceType, line.voiceCueSheet, line.voiceCueName);
        // No cue sheet means no voice files. Otherwise type "a" and sheet "b" ask for
        // Sound/a/b.acb, and for Sound/a/b.awb too when the line streams.
        string[] voice = line.voiceCueSheet == "" ? [] : line.voiceStreaming ? [PathAcb, PathAwb] : [PathAcb];
        yield return new DownloadWait()
            .Add(voice.Select(path => SysString.Format(path, line.voiceType, line.voiceCueSheet)), tagName);
        success();
    }

    /// <param name="getTitle">The player has cheered enough for the title.</param>
    public sealed record CharaData(int charaId, int cardId, int rankUp, bool getTitle);

    /// <summary>The texts are empty where the favorite has nothing to say.</summary>
    public sealed record FavoriteData(
        int cardId, int charaId, string text, string voiceType, string voiceCueSheet, string voiceCueName);
}
