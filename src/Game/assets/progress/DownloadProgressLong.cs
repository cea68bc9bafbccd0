using System.Collections;
using System.Globalization;
using K7.Engine.Graphics;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The full screen of a long download. A member of the troupe passes the time with the player, who can tap for another.
/// When all is here, the pictures of cards are checked on other threads, and the scene goes on.
/// </summary>
public sealed class DownloadProgressLong : DownloadProgress
{
    public const string MainPath = "Prefab/UI/Download/Download.prefab";

    private const int MaxDraws = 100;

    private const int FullBloom = 2;

    [Authored] private Label? m_pinkLabelTitle;
    [Authored] private SceneObject? m_sakura;
    [Authored] private Guide m_guid = new();

    private readonly List<Info> m_infos = [];
    private int m_lastInfoIndex;
    private AppCueSheet? m_cueSheet;
    private IEnumerator? m_enumerator;
    private VerifyThread? m_threadObject;

    /// <summary>Runs once when everything is done.</summary>
    public Action? FinishDel { get; set; }

    private static bool HasFetchedAll => AppSaveDataManager.GetString(AppSceneDownloadShortTop.SAVE_KEY_IKKATU_FLAG, "0") == "1";

    public void Init(DownloadInfoScriptableObject? dataInfo, string tagName, Action finishDel, Action downloadDel)
    {
        var hasFetchedAll = HasFetchedAll;
        SetCaption(hasFetchedAll ? FixedStringAppStringCmn.ID.Dl_Text01 : FixedStringAppStringCmn.ID.Dl_Text03);
        if (hasFetchedAll)
            m_sakura.OrNone()?.SetActive(false);
        var voice = SysSound.GetDownloadVoice();
        m_cueSheet ??= AppCueSheetManager.addCueSheetList(voice);
        m_infos.Clear();
        foreach (var data in dataInfo?.datas ?? [])
            m_infos.Add(
                new Info(AppResourceManager.Load<Texture>(SysPath.GetVoteIcon(data.charaId), tagName), data.text, data.cueId));
        if (Alive(m_guid.m_button))
            m_guid.m_button.Clicked = _ =>
            {
                AppBasicCueSheet.ClickPlay();
                ChangeGuide();
            };
        ChangeGuide();
        Show();
        downloadDel();
        FinishDel = finishDel;
    }

    public void DownloadStart()
    {
        m_enumerator = Wait();
        m_proc.Func = () =>
        {
            if (m_enumerator?.MoveNext() == false)
                m_enumerator = null;
        };
    }

    /// <summary>Gives the voices back.</summary>
    public void Resource()
    {
        AppCueSheetManager.removeCueSheet(SysSound.GetDownloadVoice().cueSheetName);
        FinishDel = null;
    }

    protected override void Destroyed()
    {
        FinishDel = null;
        m_threadObject?.AbortThread();
    }

    private void ChangeGuide()
    {
        if (m_infos.Count == 0)
            return;
        m_cueSheet?.stop(NameOf(m_infos[m_lastInfoIndex]), true);
        var next = m_infos.Count == 1 ? 0 : m_lastInfoIndex;
        for (var i = 0; i < MaxDraws && next == m_lastInfoIndex && m_infos.Count > 1; i++)
            next = AppRandom.Shared.Next(m_infos.Count);
        m_lastInfoIndex = next;
        if (Alive(m_guid.m_icon))
            m_guid.m_icon.Texture = m_infos[next].icon;
        if (Alive(m_guid.m_text))
            m_guid.m_text.Text = m_infos[next].text;
        m_cueSheet?.playVoice(NameOf(m_infos[next]), null);
    }

    private static string NameOf(Info info) => info.cueId.ToString(CultureInfo.InvariantCulture);

    private IEnumerator Wait()
    {
        while (AppResourceManager.IsDownload)
            yield return null;
        // Before the first troupe nobody knows of any cards.
        if (SysRequest.Store.masterData.m_card is { Length: > 0 })
        {
            var cards = UncheckedCards();
            m_threadObject = VerifyThread.Check(cards.Count, i => SysDownload.VerifyCard(cards[i].Card, cards[i].Path));
            SetCaption(FixedStringAppStringCmn.ID.Dl_Text03);
            while (m_threadObject.IsAlive)
            {
                SetProgress(m_threadObject.Progress, 1, m_threadObject.Progress, 1, 0, 1);
                yield return null;
            }
            SetProgress(1, 1, 1, 1, 0, 1);
        }
        m_proc.Func = null;
        if (!AppFade.IsDone)
            AppFade.FadeOff();
        var finish = FinishDel;
        FinishDel = null;
        finish?.Invoke();
    }

    /// <summary>The cards whose pictures are here and were not looked at in this run.</summary>
    private static List<(MCardObject Card, string Path)> UncheckedCards()
    {
        var cards = new List<(MCardObject, string)>();
        foreach (var card in SysRequest.Store.masterData.m_card ?? [])
        {
            if (card.bloom == FullBloom)
                continue;
            var path = SysPath.GetCardIcon(card.chara_id, card.variation_no);
            if (AppResourceManager.IsNeedVerify(path))
                cards.Add((card, path));
        }
        return cards;
    }

    private void SetCaption(FixedStringAppStringCmn.ID text)
    {
        if (Alive(m_pinkLabelTitle))
            m_pinkLabelTitle.Text = SysString.GetCommon(text);
    }

    /// <summary>What one member has to say.</summary>
    private sealed record Info(Texture? icon, string text, int cueId);

    /// <summary>Where the member stands, and what the player taps for another.</summary>
    [Authored]
    private sealed class Guide
    {
        public Picture? m_icon = null;
        public Label? m_text = null;
        public TouchListener? m_button = null;
    }
}
