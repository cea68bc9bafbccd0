/*
 * Runs the bloom staging from entrance to result. OnStart builds the result dialog out of sight
 * and plays the entrance; its end or a tap leads to activeTouchScreen, and the next touch to
 * dialogOpen, which fills the dialog and brings it in. Tap area, sounds and the way out come from
 * MemberStagingFrame.
 */
using static K7.Game.MemberStagingFrame;

namespace K7.Game;

/// <summary>The staging of a bloom.</summary>
public sealed class MemberStagingEvolutionMain : Component
{
    [Authored] public SpriteTexture imgChr01 = null!;
    [Authored] public SpriteTexture imgChr02 = null!;
    [Authored] private SceneObject ctrlStagingEvolutin = null!;
    private UIDialog m_resultEvolutionDialog = null!;

    private AnimatorHelper Anime => AnimatorHelper.Get(ctrlStagingEvolutin)!;

    private SoundPlayerVoice Voice => GetComponent<SoundPlayerVoice>()!;

    public void OnStart()
    {
        // The tap is set before the entrance starts, so it can be cut short from its first frame.
        OnTap(activeTouchScreen);
        m_resultEvolutionDialog = CreateResult(
            UIDialog.Window.Middle, FixedStringAppStringMember.ID.Mb_Dialog_Title13,
            AppSceneMemberStaging.PathMemberStagingEvolutionResult, AppSceneMember.JumpEvolutionBaseScreen,
            AppSceneMember.JumpEvolutionPartnerScreen);
        AddSounds(Voice);
        Anime.Play("In", _ => activeTouchScreen());
    }

    /// <summary>For the motion to tell. An actor has a line for each bloom.</summary>
    public void SayLine() => Voice.PlayVoice(MemberStagingFrame.Scene.Card.Bloom < Sys.BloomCountMax ? "4" : "5");

    private void activeTouchScreen()
    {
        // PlayInstead drops the entrance along with its waiting end, so a tap does not bring this
        // step round a second time.
        Anime.PlayInstead("On");
        WaitForTouch(dialogOpen);
    }

    private void dialogOpen()
    {
        var (scene, card) = (MemberStagingFrame.Scene, MemberStagingFrame.Scene.Card);
        m_resultEvolutionDialog.ui!.GetComponent<MemberStagingResultEvolution>()!.OnStart(scene.baseCardNo, scene.m_rearCardId);
        // Once More needs another card of the same bloom group; the card itself is left out by its
        // number, not its id, so a second copy counts.
        var hasPartner = Array.Exists(scene.UserData.u_card!, other => other.card_no != card.CardNum
            && SysMaster.GetCardObject(other.card_id)?.bloom_group_id == card.MCardData.bloom_group_id);
        m_resultEvolutionDialog.button.EnableRight(card.Bloom < Sys.BloomCountMax && hasPartner);
        m_resultEvolutionDialog.In();
    }
}
