/*
 * Plays a single capsule from its arrival to the departure of its prize. StartCapsuleAnimation
 * rolls the shell in and opens it, itemAnimation presents the prize, and OutAnimation clears it
 * away. The steps are held by m_waitAnimation, which is lowered by GoOn at the end of an animation
 * or by a tap. Callers must fill Prizes and enable capsuleColider first.
 */
using System.Collections;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>One capsule that has the screen to itself: that of a single draw, or a rare one among several.</summary>
public sealed class EventGachaCapsuleSingle : Component
{
    [Authored] public BoxCollider capsuleColider = null!;
    [Authored] private Animator capsuleAnimation = null!;
    [Authored] private SpriteTexture imgItem = null!;
    [Authored] private Animator ligthColorAnimation = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelNum = null!;
    /// <summary>
    /// Each step raises it before its wait, so a tap skips one step and not the next.
    /// </summary>
    private bool m_waitAnimation;

    /// <summary>What was drawn.</summary>
    public ItemEventInfoObject[] Prizes { get; set; } = [];

    private AnimatorHelper Capsule => AnimatorHelper.Get(capsuleAnimation)!;

    /// <summary>An unknown grade counts as the lowest.</summary>
    public static string ligthColorRarityStr(int? rarity) => rarity switch { 2 => "R", 3 => "SR", 4 => "SSR", _ => "N" };

    /// <summary>The best prizes hide in the capsule of the second best.</summary>
    public static string capsuleRarityStr(int? rarity) => rarity == 4 ? "SR" : ligthColorRarityStr(rarity);

    public IEnumerator StartCapsuleAnimation(int index, AppSceneEventGacha.PlayType playType)
    {
        m_waitAnimation = true;
        capsuleColider.Object.OnSilentTap(() => m_waitAnimation = false);
        var prize = Prizes[index];
        var (shell, light) = (capsuleRarityStr(prize.option2_id), ligthColorRarityStr(prize.option2_id));
        // A single draw of grade 3 arrives as "Capsule_In_N" and then turns by
        // "Capsule_Chg_NtoSR"; among several it arrives as "Capsule_In_SR" at once. Shell "N" has
        // nothing to turn into.
        if (playType == AppSceneEventGacha.PlayType.Multiple || shell == "N")
            Capsule.PlayInstead("Capsule_In_" + shell, GoOn);
        else
            Capsule.PlayInstead("Capsule_In_N", _ => Capsule.Play("Capsule_Chg_Nto" + shell, GoOn));
        yield return null;

        imgItem.Texture = AppSceneEventGacha.PictureOf(prize);
        AppSceneEventGacha.ShowQuantity(m_labelNum, prize);
        m_labelName.Text = SysString.GetRewardItem(
            prize.type, prize.option_id, SysString.CardNameType.CardNameOnly, SysString.TitleNameType.TwoLine);
        ligthColorAnimation.Play("Color_" + light);
        yield return Wait.Until(() => !m_waitAnimation);

        Capsule.PlayInstead("Capsule_On_" + shell);
        // Passes the true grade, not the shell: grade 4 has come in an "SR" shell and is revealed
        // here by "Item_In_SSR".
        yield return itemAnimation(light);
    }

    private IEnumerator itemAnimation(string light)
    {
        m_waitAnimation = true;
        Capsule.PlayInstead("Item_In_" + light, GoOn);
        yield return Wait.Until(() => !m_waitAnimation);

        // The prize stays until the player has seen enough of it.
        m_waitAnimation = true;
        // Played without GoOn, so the end of this animation does not release the wait below; a tap
        // does.
        Capsule.PlayInstead("Item_On_" + light);
        yield return Wait.Until(() => !m_waitAnimation);
        yield return OutAnimation();
    }

    private IEnumerator OutAnimation()
    {
        Capsule.PlayInstead("Item_Out");
        // Waits for the animation itself and not for the flag, so a tap cannot cut the exit short.
        yield return Wait.Until(() => !Capsule.IsPlay);
    }

    private void GoOn(SceneObject ended) => m_waitAnimation = false;
}
