/*
 * Holds the picture, texts and three buttons inside the title dialog. The dialog writes the texts
 * at each opening and drives every button through a BtnInfo, which sets whether it is enabled and
 * what a press does.
 */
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

    /// <summary>
    /// Each read wraps the same button in a new value, so a caller needn't keep it: two reads act
    /// on one button.
    /// </summary>
    public BtnInfo btnGet => new(m_get);

    public BtnInfo btnMain => new(m_main);

    public BtnInfo btnSub => new(m_sub);

    public void SetTitle(string title) => m_imgName.Write(title);

    public void SetTexture(Texture? texture) => m_img.Texture = texture;

    public void SetReward(string reward) => m_reward.Write(reward);

    public void SetHowto(string howto) => m_howto.Write(howto);

    public readonly record struct BtnInfo(CommonButton btn)
    {
        public void Enable() => btn.Enable();

        public void Disable() => btn.Disable();

        /// <summary>Takes the place of what a press did for the title before.</summary>
        public void AddEventClick(Action? click) => btn.SetDelegate(_ => click?.Invoke());
    }
}
