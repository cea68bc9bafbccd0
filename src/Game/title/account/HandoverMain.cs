using static K7.Game.DialogNetworkError;
using TextId = K7.Game.FixedStringAppStringHandover.ID;

namespace K7.Game;

/// <summary>The two pages of the account screen, and the tabs between them.</summary>
public sealed class HandoverMain : Component
{
    private const int BackupTab = 0;
    private const int CodeTab = 1;

    /// <summary>The kind of the rookie mission that asks for a look at the code.</summary>
    private const int RookieTaskType = 9;

    [Authored] private CommonTab m_tab = null!;
    [Authored] private HandoverBackup m_backup = null!;
    [Authored] private HandoverCodeIssue m_codeIssue = null!;

    public void Init()
    {
        StaticMenu.Instance!.SetTitleBarText(
            SysString.GetHandover(TextId.Ho_Title01), SysString.GetHandover(TextId.Ho_Title01_FlowText01),
            SysString.GetHandover(TextId.Ho_Title01_FlowText02), SysString.GetHandover(TextId.Ho_Title01_FlowText03));
        m_backup.Init();
        m_codeIssue.Init();
        m_tab.SetDelegate(BackupTab, _ => Show(m_backup, isFirst: false));
        m_tab.SetDelegate(CodeTab, _ => Show(m_codeIssue, isFirst: false));
    }

    public void Play(AppScreen.ScreenType screen)
    {
        if (SysMaster.GetTaskRookieObject_02(RookieTaskType) is { } task
            && SysUser.GetTaskRookieObject(task.task_rookie_id) is not { clear_flag: not 0 })
            SysRequestHandover.Confirmation(OrTop(ReadBindings));
        else
            ReadBindings();

        void ReadBindings() => SysRequestHandover.getBindingInfo(OrTop(() =>
        {
            var isCode = screen == AppScreen.ScreenType.Menu_Migration_Code;
            m_backup.setData();
            m_tab.EnableColor(isCode ? CodeTab : BackupTab, true);
            m_tab.In();
            Show(isCode ? m_codeIssue : m_backup, isFirst: true);
        }));
    }

    private void Show(CommonAnimatorObject page, bool isFirst)
    {
        (page == m_backup ? m_codeIssue : (CommonAnimatorObject)m_backup).Off();
        if (isFirst)
            page.In();
        else
            page.On();
        MenuScreen.SetLeaving(next =>
        {
            m_tab.Out();
            page.Out(next);
        });
        if (page == m_backup)
            AppSceneHandover.SubTutorialBackUpIn();
    }
}
