using K7.Engine.Graphics;
using static K7.Game.AppSceneLoginBonus;

namespace K7.Game;

/// <summary>The board of a new player's first days, on each of which somebody else brings the gift.</summary>
public sealed class LoginBonusRookie : LoginBonusBoard
{
    private const string VoiceCue = "0";

    [Authored] private UITextureAlphaTransition m_chr = null!;
    [Authored] private Label m_balloonLabel = null!;
    [Authored] private Label m_nameLabel = null!;
    [Authored] private LoginBonusRookieItemList m_itemList = null!;
    [Authored] private Label m_label = null!;
    [Authored] private Picture m_texture = null!;
    [Authored] private Animator m_animeSelif = null!;

    private bool m_voiceDone;
    private AppCueSheet? m_cueSheet;

    protected override LoginBonusItemList Days => m_itemList;

    public override void Init()
    {
        m_chr.mainTexture =
            AppResourceManager.Load<Texture>(SysPath.GetCard20(AppSceneLoginBonus.Instance!.rookieCardID), TagName);
        m_balloonLabel.Text = AppSceneLoginBonus.Instance.rookieMessage;
        m_nameLabel.Text = SysString.GetCharaFirstName(AppSceneLoginBonus.Instance.rookieCharaID);
        m_anime.GetComponent<AnimationEventHelper>()!.Event = _ => playVoice();

        var today = SysMaster.GetLoginbonusRookieObject(Response.u_loginbonus_rookie!.login_count!.Value)!;
        m_texture.ShowIcon(today.type, today.option_id, TagName);
        m_label.Text = Sys.GetFixedString(m_label, RewardWords.Line(today.type, today.num, today.option_id)) ?? "";
        m_itemList.Init();
    }

    protected override void open() =>
        play(m_anime, "In", () => markDays((today, next) => today.InStamp(next), () => play(m_animeSelif, "In", on)));

    protected override void stand()
    {
        playVoice();
        play(m_anime, "On");
        play(m_animeSelif, "On");
    }

    protected override void close() => play(m_anime, "Off", () =>
    {
        m_cueSheet?.stop(VoiceCue, false);
        NextSceneCallBack?.Invoke();
    });

    private void playVoice()
    {
        if (m_voiceDone)
            return;
        m_voiceDone = true;
        m_cueSheet = AppCueSheetManager.addCueSheetList(SysSound.GetLoignVoice(AppSceneLoginBonus.Instance!.rookieCharaID));
        m_cueSheet?.playVoice(VoiceCue);
    }
}
