namespace K7.Game;

/// <summary>What the favourite says. Each line that it shows is also heard.</summary>
public sealed class MypageBalloon : Component
{
    [Authored] private Animator m_ballonAnimation = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelText = null!;

    private bool startFlag;
    private int m_selectCharaNumber;

    public static string charaFirstName(int slot) =>
        AppSceneMypage.Instance?.CharaIn(slot) is { } chara ? SysString.GetD_FirstName(chara.chara_first_name_id) : "";

    public void Initialize()
    {
    }

    public void In(int slot)
    {
        if (!startFlag)
            setBallonLabel(slot, false);
        startFlag = true;
        m_ballonAnimation.Move("In");
    }

    /// <summary>Before the first <see cref="In"/> nothing happens, and <paramref name="action"/> doesn't run.</summary>
    public void Out(Action? action)
    {
        if (startFlag)
            m_ballonAnimation.Move("Out", action);
    }

    public void ChangeCharacter(int slot)
    {
        m_ballonAnimation.Move("In");
        setBallonLabel(slot, true);
    }

    public void Auto() => TapChangeMessage(m_selectCharaNumber);

    public void TapChangeMessage(int slot) => m_ballonAnimation.Move("Out", () =>
    {
        setBallonLabel(slot, false);
        m_ballonAnimation.Move("In");
    });

    public void setBallonLabel(int slot, bool changeFlag)
    {
        m_selectCharaNumber = slot;
        m_labelName.Text = charaFirstName(slot);
        m_labelText.Text = MypageVoiceManager.Instance?.VoicePlay(slot, changeFlag) ?? "";
    }
}
