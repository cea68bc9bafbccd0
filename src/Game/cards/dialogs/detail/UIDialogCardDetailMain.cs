namespace K7.Game;

/// <summary>The pages of the card detail: what the card can do, with its picture, and who its character is, in person.</summary>
public sealed class UIDialogCardDetailMain : MonoAutoHierarchy
{
    private const int StatusPage = 0, ProfilePage = 1;

    [Part] private CommonDialogTab? m_tabs;
    [Part] private UIDialogCardDetailName? m_cardName;
    [Part] private UIDialogCardDetailStatus? m_cardStatus;
    [Part] private UIDialogCardDetailProfile? m_cardProfile;
    [Part] private UIDialogCardDetailZoom? m_zoom;
    [Part] private UIDialogCardDetailSdChr? m_sdChr;
    private string m_tagName = "";

    /// <summary>Whether the card is locked, as far as the server has confirmed it; nothing for one that can't be.</summary>
    public bool? Lock => m_cardName?.Lock;

    /// <summary>Whether that is something else than when the dialog opened.</summary>
    public bool IsLockChange => m_cardName is { IsChange: true };

    public void Additional(string tagName)
    {
        m_tagName = tagName;
        m_tabs?.SetDelegate(StatusPage, _ => Show(StatusPage));
        m_tabs?.SetDelegate(ProfilePage, _ => Show(ProfilePage));
        m_zoom?.Setup();
        m_sdChr?.CreateSd(tagName);
    }

    /// <summary>Runs when the card's picture begins to grow.</summary>
    public void SetOnStart(Action onStart)
    {
        if (m_zoom is not null)
            m_zoom.OnStart = onStart;
    }

    /// <summary>Runs when the card's picture is back in its place.</summary>
    public void SetOnEnd(Action onEnd)
    {
        if (m_zoom is not null)
            m_zoom.OnEnd = onEnd;
    }

    public void init(UIDialogCardDetailValues values, Action<string>? onSuccessLock)
    {
        m_tabs?.SelectOneButton(StatusPage);
        Show(StatusPage);
        m_cardName?.Init(values, onSuccessLock);
        m_cardStatus?.Init(values, m_tagName);
        m_cardProfile?.Init(values.Card);
        m_zoom?.Init(values.Card, values.Ultimate);
        m_sdChr?.Init(values.Card);
    }

    private void Show(int page)
    {
        m_cardStatus?.SetActive(page == StatusPage);
        m_zoom?.SetActive(page == StatusPage);
        m_cardProfile?.SetActive(page == ProfilePage);
        m_sdChr?.Enable(page == ProfilePage);
    }
}
