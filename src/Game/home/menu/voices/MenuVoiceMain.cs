namespace K7.Game;

/// <summary>The gallery's two views. The choice of members leads: it opens the list and takes over from it.</summary>
public sealed class MenuVoiceMain : Component
{
    [Authored] private MenuVoiceMainSelect m_select = null!;
    [Authored] private MenuVoiceMainList m_list = null!;

    public void onAwake()
    {
        m_select.Init(this, AppSceneMenuVoice.TagName);
        m_list.Init(this, AppSceneMenuVoice.TagName);
    }

    public void onStart(int charaId)
    {
        AppUICollider.On(this);
        m_select.Create(begin, charaId, m_list);
    }

    public void Out(Action finish) => m_select.Out(finish);

    public void RemoveData()
    {
        m_select.RemoveData();
        m_list.RemoveData();
    }

    private void begin() => m_select.In(animeEnd);

    private void animeEnd() => AppUICollider.Off(this);
}
