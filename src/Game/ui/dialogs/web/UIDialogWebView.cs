using Position = K7.Game.CommonDialogButton.Position;

namespace K7.Game;

/// <summary>
/// A dialog around a web page. It may have tabs, each with a page of its own; it always opens at the first of them.
/// </summary>
public sealed class UIDialogWebView : UIDialog
{
    /// <summary>There is one web view for all such dialogs; this one has it.</summary>
    private static readonly PerGame<UIDialogWebView?> s_shown = new();

    /// <summary>What the panel of a celebration leaves to a page.</summary>
    private static readonly Vector2 Narrow = new(616, 356);

    private string _url = "";
    private CommonDialogTab? m_tabs;
    private int m_firstTab;

    public bool hasTab => m_tabs is not null;

    /// <summary>The tab that is on, from 1; 0 without tabs.</summary>
    public int activeTabNum => m_tabs is null ? 0 : Array.IndexOf(m_tabs.button, m_tabs.currentSelectButton) + 1;

    /// <summary>Where the page lies.</summary>
    private Widget? View => ui?.Find("View")?.GetComponent<Widget>();

    /// <summary>An address with the id of what its page is about; empty for a type that there is none for.</summary>
    public static string GetUrlParameter(ParameterType type, string url, int id)
    {
        var name = type switch
        {
            ParameterType.Scout => "scout_id",
            ParameterType.EventVote or ParameterType.EventAnniv => "event_id",
            _ => "",
        };
        return name == "" ? "" : SysString.Format("{0}{1}{2}={3}", url, url.Contains('?') ? '&' : '?', name, id);
    }

    public void Additional(string? url_) => _url = url_ ?? "";

    /// <summary>Puts tabs over the page, which gives them room.</summary>
    /// <param name="tabs">What each tab says, and its page.</param>
    /// <param name="first">The tab at which the dialog opens, from 1.</param>
    public void SetTabs(CommonDialogTab strip, (string Label, string Url)[] tabs, int first)
    {
        (m_tabs, m_firstTab) = (strip, first);
        if (View is { } view && strip.GetComponent<Widget>() is { Height: var room })
        {
            view.Height -= room;
            view.Object.LocalPosition -= new Vector3(0, room / 2, 0);
        }
        for (var i = 0; i < tabs.Length; i++)
        {
            var url = tabs[i].Url;
            strip.SetLabel(i, tabs[i].Label);
            strip.SetDelegate(i, state =>
            {
                if (state == CommonDialogTabButton.State.Off)
                    AppWebViewManager.UrlLoad(url);
            });
        }
        strip.SelectOneButton(first - 1);
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        s_shown.Value = this;
        if (window.IsCelebration)
            View?.Size = Narrow;
        m_tabs?.SelectOneButton(m_firstTab - 1);
        // The layer of web pages lies over everything that blocks touches.
        button.EnableColliderOnly(Position.Center, false);
        base.In(target =>
        {
            button.EnableColliderOnly(Position.Center, true);
            AppWebViewManager.UrlLoad(_url);
            AppWebViewManager.WebviewReSize(View);
            finishDel?.Invoke(target);
        }, updateDel);
    }

    public override void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        button.EnableColliderOnly(Position.Center, false);
        base.Out(target =>
        {
            button.EnableColliderOnly(Position.Center, true);
            finishDel?.Invoke(target);
        }, updateDel);
    }

    protected override void Destroyed()
    {
        if (s_shown.Value != this)
            return;
        s_shown.Value = null;
        AppWebViewManager.Reset();
    }
}
