using K7.Engine.Graphics;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>The favourite who stands on the home screen. The season behind is that of their team.</summary>
public sealed class MypageCharacter : Component
{
    [Authored] private Animator m_chrAnimation = null!;
    [Authored] private BoxCollider m_chrPos = null!;
    [Authored] private Picture m_imgChr = null!;

    /// <param name="balloonAction">What a tap on them does.</param>
    public void Initialize(int slot, Action? balloonAction)
    {
        m_chrPos.Object.OnSilentTap(() =>
        {
            GameRun.Current.Figures.Nod(m_imgChr);
            balloonAction?.Invoke();
        });
        loadTexture(slot);
    }

    public void loadTexture(int slot) => m_imgChr.Texture = mypageCharaTexture(slot);

    public Texture? mypageCharaTexture(int slot)
    {
        var scene = AppSceneMypage.Instance!;
        if (scene.CharaIn(slot) is not { } chara)
            return null;
        StaticMenu.Instance?.BgChange((Sys.TeamType)chara.team_type, true);
        return AppResourceManager.Load<Texture>(SysPath.GetCard20(scene.CardIn(slot)), AppSceneMypage.TagName);
    }

    public void In(Action? action) => m_chrAnimation.Move("In", action);

    public void Out(Action? action) => m_chrAnimation.Move("Out", action);

    /// <summary>One goes, and the slot's comes.</summary>
    public void chrChangeAnimation(int slot, Action? action, Action? ballonInAction, Action? ballonOutAction)
    {
        ballonOutAction?.Invoke();
        Out(() =>
        {
            loadTexture(slot);
            In(ballonInAction + action);
        });
    }
}
