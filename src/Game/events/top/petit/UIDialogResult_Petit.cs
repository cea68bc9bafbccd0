/*
 * Shows the points gained in a small event as one coroutine. Setup stores the tag and adds the
 * sound sheet, and must come before In, which stores the values and starts the opening animation.
 * When that ends, Play counts the points up, shows the reward dialogs one after another and then
 * waits for a touch. Close plays the way out, hides the dialog and tells the caller through
 * onAfterOut.
 */
using System.Collections;
using System.Globalization;
using K7.Engine.Input;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>
/// What a lesson or an item brought in a small event: the points count up, each reward on the way has its dialog, and a touch
/// closes it all.
/// </summary>
public sealed class UIDialogResult_Petit : MonoAutoHierarchy
{
    private const string PathTouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";
    private const string CountCue = "1";

    public ItemEventInfoRootObject? m_infoRoot;
    public long m_event_point_before;
    public long m_event_point_after;
    public long? m_syun_bonus;
    public Action? onAfterOut;

    [Part] private CommonPoint m_point = null!;
    [Part("Ctrl_Info")] private CommonLabelObject m_info = null!;
    [Part("Ctrl_Result")] private CommonAnimatorObject m_result = null!;
    [Part("Ctrl_Filter")] private BoxCollider m_filter = null!;
    private App.UI m_ui;
    private string? m_tagName;
    private UIDialogEventPtReward? m_dialogReward;
    private TouchScreen? m_touchScreen;
    private AppCueSheet? m_cueSheet;

    /// <summary>
    /// Only an empty list gives false. A null one gives true, and ShowRewards then goes through no
    /// rows.
    /// </summary>
    public bool isReward => m_infoRoot?.item_event_info is not [];

    public void Setup(App.UI ui, string? tagName)
    {
        (m_ui, m_tagName) = (ui, tagName);
        m_cueSheet = AppCueSheetManager.addCueSheetList(SysSound.GeResultSe());
        m_filter.Enabled = true;
    }

    public void In(
        long event_point_before, long event_point_after, long? syun_bonus, ItemEventInfoRootObject? infoRoot, Action? OnAfterOut)
    {
        (m_event_point_before, m_event_point_after) = (event_point_before, event_point_after);
        (m_syun_bonus, m_infoRoot, onAfterOut) = (syun_bonus, infoRoot, OnAfterOut);
        in_result();
    }

    /// <summary>Plays the result from the stored values.</summary>
    public void in_result()
    {
        SetActive(true);
        m_point.SetColorContainer(0);
        // The gain comes first, then the old total: from 300 to 450 points it passes 150 and 300.
        m_point.SetNumPt(m_event_point_after - m_event_point_before, m_event_point_before);
        // A bonus of null or 0 hides the line, though its text is still set below.
        m_info.SetActive(m_syun_bonus is not (null or 0));
        m_info.SetLabel(SysString.Format(SysString.GetCommon(CommonId.ResultBoost_4), m_syun_bonus ?? 0, SysString.Exp));
        m_result.In(() => Run(Play()));
    }

    public void Log(string text)
    {
    }

    private IEnumerator Play()
    {
        yield return CountUp();
        if (isReward)
            yield return ShowRewards();
        // Made at the first use and kept, so playing the result again reuses the same touch
        // screen.
        m_touchScreen ??= AppUIManager.CreateInstance(PathTouchScreen, App.UI.Overlay, m_tagName).GetComponent<TouchScreen>()!;
        m_touchScreen.SetDelegate(Close);
        m_touchScreen.In();
    }

    private IEnumerator CountUp()
    {
        // Local copies keep the count and the tap handler on the same numbers even if the public
        // fields change meanwhile.
        var (before, after) = (m_event_point_before, m_event_point_after);
        var isSkipped = false;
        m_filter.Object.OnSilentTap(() =>
        {
            AppBasicCueSheet.ClickPlay();
            // The count is dropped midway on a tap, so the final numbers have to be set here.
            m_point.SetPoint(after - before, before, after);
            m_cueSheet.OrNone()?.stop(CountCue, false);
            isSkipped = true;
        });
        var counting = m_point.PointEffect(m_cueSheet.OrNone(), CountCue, false, after - before, before, after);
        // The effect is stepped by hand, one step a frame, so that a tap can end it early;
        // yielding it whole would leave no way out.
        while (!isSkipped && counting.MoveNext())
            yield return null;
        // Takes the handler off after either ending, or a later tap would set the points and play
        // the click again.
        m_filter.Object.OnSilentTap(null);
    }

    private IEnumerator ShowRewards()
    {
        var rewards = (m_infoRoot?.item_event_info ?? []).OfType<ItemEventInfoObject>().ToArray();
        SysDownload.DownloadItemEventInfoArray(rewards, AppTag.GetParentTagName(Object));
        // The dialogs wait for the rewards' downloads to end before the first one opens.
        yield return Wait.Until(() => !AppResourceManager.IsDownload);
        foreach (var reward in rewards)
        {
            m_dialogReward ??= UIDialogManagerEvent.CreateGetRewardEventPt(
                SysString.GetDialog(DialogId.Di_Result_Petit_Title01), null, App.UI.Overlay, m_tagName);
            // The invariant culture fixes the comma as separator: 12000 reads "12,000" whatever
            // the device's language.
            var points = string.Create(CultureInfo.InvariantCulture, $"{reward.min_event_point:#,0}");
            m_dialogReward.In(SysString.Format(SysString.GetDialog(DialogId.Di_Result_Petit_Text01), points), reward);
            // Holds the loop until the dialog has closed, which lets one dialog serve all rewards
            // in turn.
            yield return Wait.For(closed => m_dialogReward.FinishOut = closed);
        }
    }

    private void Close()
    {
        AppBasicCueSheet.ClosePlay();
        // Never null here, since Play creates the touch screen before it hands it this method.
        m_touchScreen!.Off();
        // The caller is told only after the closing animation has ended and the dialog is hidden.
        m_result.Out(() =>
        {
            SetActive(false);
            onAfterOut?.Invoke();
        });
    }
}
