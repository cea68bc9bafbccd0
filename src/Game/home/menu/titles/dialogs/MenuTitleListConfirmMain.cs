using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>What stands in the dialog about a title.</summary>
public sealed class MenuTitleListConfirmMain : Component
{
    [Authored] private Picture m_img = null!;
    [Authored] private Label m_imgName = null!;
    [Authored] private Label m_reward = null!;
    [Authored] private Label m_howto = null!;
    [Authored] private CommonButton m_get = null!;
    [Authored] private CommonButton m_main = null!;
    [Authored] private CommonButton m_sub = null!;

    public CommonButton btnGet => m_get;

    public CommonButton btnMain => m_main;

    public CommonButton btnSub => m_sub;

    public void SetTitle(string title) => m_imgName.Write(title);

    public void SetTexture(Texture? texture) => m_img.Texture = texture;

    public void SetReward(string reward) => m_reward.Write(reward);

    public void SetHowto(string howto) => m_howto.Write(howto);
}
