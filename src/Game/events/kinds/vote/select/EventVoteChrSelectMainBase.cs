namespace K7.Game;

/// <summary>Base of the panels on the screen of the candidates.</summary>
public abstract class EventVoteChrSelectMainBase : MonoAutoHierarchy
{
    [Part] protected AnimatorObject m_anim = null!;

    public abstract void SetUp(EventVoteChrSelectData data);

    public virtual void In(Action? finishDel = null) => m_anim.In(finishDel);

    public virtual void Out(Action? finishDel = null) => m_anim.Out(finishDel);

    /// <summary>A dialog around one of the server's pages on this vote.</summary>
    protected static UIDialogWebView CreatePage(
        EventVoteChrSelectData data, Func<AppWebViewManager, string> address, string title)
    {
        const UIDialog.ParameterType Type = UIDialog.ParameterType.EventVote;
        AppWebViewManager.WebViewInit();
        var url = address(AppWebViewManager.Instance!);
        var page = UIDialogManager.CreateWebViewParameter(null, Type, url, data.EventId, data.TagName);
        page.SetTitleText(title);
        page.Additional(UIDialogWebView.GetUrlParameter(Type, url, data.EventId));
        return page;
    }

    /// <summary>Something that comes and goes; without an animator it is there at once.</summary>
    [Authored]
    public class AnimatorObject
    {
        [Part] public Animator? m_anime;

        public void In(Action? finishDel = null) => Play("In", finishDel);

        public void Out(Action? finishDel = null) => Play("Out", finishDel);

        public void On(Action? finishDel = null) => Play("On", finishDel);

        public void Off(Action? finishDel = null) => Play("Off", finishDel);

        private void Play(string state, Action? finishDel)
        {
            if (AnimatorHelper.Get(m_anime) is { } helper)
                helper.PlayInstead(state, _ => finishDel?.Invoke());
            else
                finishDel?.Invoke();
        }
    }
}
