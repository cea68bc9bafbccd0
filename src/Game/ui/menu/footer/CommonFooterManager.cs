namespace K7.Game;

public sealed class CommonFooterManager : Component
{
    public enum ButtonType { Mypage = 1, Story, Member, Acting, Arbeit, Scout, Menu }

    public enum CurrentFooter { On, Off }

    public CurrentFooter CurrentState { get; private set; } = CurrentFooter.Off;
    public Action? Next { get; set; }
    public Action? JumpSceneTop { get; set; }
    public void Init() { }
    public void ChangeScene() { }
    public void BadgeSetup(ButtonType type, bool enable, int badgeNum) { }
    public void BadgeCheckStory(bool forceBadge) { }
    public void BadgeCheckActing() { }
    public void BadgeCheckArbeit() { }
    public void BadgeCheckScout() { }
    public void CampaignCheckMenu() { }
}
