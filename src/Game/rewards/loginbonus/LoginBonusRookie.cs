/*
 * Shows a new player's board: today's character with a message, today's gift, and the row of days.
 * Init expects a day that AppSceneLoginBonus has accepted, since it takes the answer's count and
 * the master row as given. The voice starts from an event in the opening motion, or in stand at
 * the latest, and plays once.
 */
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

    /// <summary>
    /// Set by the first playVoice and not cleared again, so the motion's event and stand can both
    /// call it.
    /// </summary>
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
        m_label.Fill(RewardWords.Line(today.type, today.num, today.option_id));
        m_itemList.Init();
    }

    /// <summary>
    /// The speech motion comes after the days are marked, and its end calls on. A board without
    /// today or tomorrow skips that step and still gets here.
    /// </summary>
    protected override void open() =>
        m_anime.Move("In", () => markDays((today, next) => today.InStamp(next), () => m_animeSelif.Move("In", on)));

    protected override void stand()
    {
        // A tap may cut the opening short before its event has fired, and the voice would
        // otherwise be lost.
        playVoice();
        m_anime.Move("On");
        m_animeSelif.Move("On");
    }

    /// <summary>
    /// The voice may go on while the board leaves, and is stopped when that motion ends, before the
    /// next step runs.
    /// </summary>
    protected override void close() => m_anime.Move("Off", () =>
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
        GameRun.Current.Figures.Say(AppSceneLoginBonus.Instance!.rookieCharaID, AppSceneLoginBonus.Instance.rookieMessage);
    }
}
