namespace K7.Game;

/// <summary>The guide with a page of what there is to say. A tap anywhere turns the page.</summary>
public sealed class TutorialNavi : TutorialAnimator, ICoversScreen
{
    [Authored] private SceneObject m_button = null!;
    [Authored] private Sprite m_face = null!;
    [Authored] private Label m_label = null!;
    private Action? m_finishDel;
    private bool m_isOut;
    private State m_state = State.Off;

    public enum State
    {
        On,
        Off,
    }

    bool ICoversScreen.IsShown => m_state == State.On;

    /// <param name="finish">Runs when the page was tapped away.</param>
    /// <param name="isOut">Whether the guide leaves after this page.</param>
    public void Setup(int faceId, int cueId, string text, Action? finish, bool isOut)
    {
        (m_finishDel, m_isOut) = (finish, isOut);
        SetActive(true);
        m_face.SpriteName = SysString.Format("Navi_Face_{0:00}", faceId);
        m_label.Write(text);
        var isNew = m_state == State.Off;
        m_state = State.On;
        if (isNew)
            In(Speak);
        else
            On(Speak);

        void Speak()
        {
            if (cueId != TutorialMainInfoScriptableObject.VoiceNone)
                TutorialMainManager.PlayVoice(cueId);
        }
    }

    protected override void onAwake() => m_button.OnTap(onTap);

    private void onTap()
    {
        if (m_state == State.Off)
            return;
        if (!m_isOut)
        {
            Finish();
            return;
        }
        m_state = State.Off;
        Out(Finish);
    }

    private void Finish()
    {
        SetActive(false);
        m_finishDel?.Invoke();
    }
}
