/*
 * Builds the missions screen around one chosen tab and keeps its parts in step with it. OnAwake
 * sets up the parts for the default type, OnStart plays their entrances, and a tab press goes
 * through onPressTab to switch list, picture, voice, info and title. Those methods share
 * m_currentType, which also decides what Refresh rebuilds, what is claimed and whether the limit
 * label comes in or goes out.
 */
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>The missions' screen: four tabs, a list for each, and somebody beside it.</summary>
public sealed class ChallengeMain : Component
{
    [Authored] private ChallengeLimit m_limitInfo = null!;
    [Authored] private ChallengeTab m_tab = null!;
    [Authored] private ChallengeWindow m_window = null!;
    [Authored] private ChallengeChr m_chr = null!;
    [Authored] private ChallengeInfo m_info = null!;

    private ChallengeType m_currentType;

    public ChallengeMain() => IsResting = true;

    public void OnAwake(ChallengeType defaultType)
    {
        m_currentType = defaultType;
        m_limitInfo.OnAwake();
        m_tab.OnAwake(defaultType, onPressTab);
        selectScrollView(defaultType);
        m_chr.OnAwake(defaultType);
        m_info.Setup(defaultType, onPressReceive);
        ChallengeUtil.SetStaticMenu();
        ChallengeUtil.SetTitleBar(defaultType);
    }

    public void OnStart()
    {
        if (m_currentType == ChallengeType.Limited)
            m_limitInfo.In();
        m_tab.In();
        m_chr.In(m_chr.PlayVoice);
        m_window.In();
        // The cleared-mission notice hangs on this entrance: inAfter opens the pending help first,
        // and the notice only follows as the help's callback.
        m_info.In(inAfter);
    }

    public void Refresh()
    {
        m_tab.Refresh();
        m_info.Setup(m_currentType, null);
        m_window.OnFilter(m_currentType);
    }

    public void EndScreen(Action? finishDel)
    {
        if (m_currentType == ChallengeType.Limited)
            m_limitInfo.Out();
        m_tab.Out();
        m_chr.Out();
        m_window.Out();
        // The caller's callback goes to the info part alone, so leaving continues when that part
        // reports back, whatever the others are still doing.
        m_info.Out(finishDel);
    }

    public void RemoveCueSheet() => m_chr.RemoveCueSheet();

    /// <summary>Marks the tab, and leaves the list as it is.</summary>
    public void selectTab(ChallengeType type) => m_tab.SelectOneButton((int)type);

    private static void inAfter()
    {
        if (AppSceneChallenge.Instance!.SubTutorial is { } help)
            help.In(ChallengeUtil.InClearTask, true);
        else
            ChallengeUtil.InClearTask();
    }

    private void onPressTab(ChallengeType type, CommonTabButton.State state)
    {
        if (state == CommonTabButton.State.GreyedOut)
            ChallengeDialogManager.InCloseLimit();
        // Only a tab that was off switches the screen. A greyed-out one has shown its dialog above
        // and stops here, so m_currentType stays as it was.
        if (state != CommonTabButton.State.Off)
            return;
        m_currentType = type;
        if (type == ChallengeType.Limited)
            m_limitInfo.On();
        else
            m_limitInfo.Off();
        selectScrollView(type);
        m_chr.SetTexture(type);
        m_chr.PlayVoice();
        m_info.Setup(type, null);
        ChallengeUtil.SetTitleBar(type);
    }

    private void onPressReceive() => ChallengeUtil.RequestReceive(m_currentType);

    private void selectScrollView(ChallengeType type)
    {
        m_window.OnSelect(type);
        m_window.OnStart(type);
    }
}
