/*
 * Plays the reveal of a multiple draw as a chain of coroutines: the set comes in, the capsules
 * roll in, each is opened in turn, and after a last tap the set goes out. Capsule i shows
 * Single.Prizes[i], so Single and its Prizes must be filled before StartAnimation runs. Grades 3
 * and 4 are handed to Single while the set is off the screen. The tap handler only raises
 * m_isTapped; the phases poll it and clear it before they listen.
 */
using System.Collections;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Up to ten capsules that roll in and open one after another. A tap hurries all but the rare ones.</summary>
public sealed class EventGachaCapsuleMulti : MonoAutoHierarchy
{
    private const float SecondsApart = 0.1f;

    [Authored] public BoxCollider capsuleSetColider = null!;
    [Authored] private Animator capsuleSetAnimation = null!;
    [Part("Place_#")] private DudiduvCapsule[] m_capsules = [];
    [Authored] private SceneObject m_touchHint = null!;
    private DudiduvCapsule[] capsuleList = [];
    private bool m_isTapped;

    /// <summary>Shows the rare ones, and knows what was drawn.</summary>
    public EventGachaCapsuleSingle Single { get; set; } = null!;

    public IEnumerator StartAnimation(int count)
    {
        // Ten capsules and a count of 4 give the first four. A count above the number of capsules
        // is cut down, as the range would throw otherwise.
        capsuleList = m_capsules[..Math.Min(count, m_capsules.Length)];
        capsuleSetColider.Object.OnSilentTap(() => m_isTapped = true);
        yield return Play("Set_In");
        yield return capsuleSetAnimationPlay();
        yield return ItemAnimationPlay();

        // Cleared again, or the tap that hurried the opening would dismiss the set as well.
        m_isTapped = false;
        m_touchHint.SetActive(true);
        yield return Wait.Until(() => m_isTapped);
        yield return OutAnimation();
    }

    private IEnumerator capsuleSetAnimationPlay()
    {
        m_isTapped = false;
        for (var i = 0; i < capsuleList.Length && !m_isTapped; i++)
        {
            capsuleList[i].CapsuleSetAnimationPlay("In");
            capsuleList[i].itemSetting(Single.Prizes[i]);
            yield return Wait.Seconds(SecondsApart);
        }
        // Runs only after a tap has broken the roll-in. It starts from 0, so capsules that never
        // got their "In" are put in place and filled too.
        for (var i = 0; i < capsuleList.Length && m_isTapped; i++)
        {
            capsuleList[i].CapsuleSetAnimationPlay("On");
            capsuleList[i].itemSetting(Single.Prizes[i]);
        }
    }

    private IEnumerator ItemAnimationPlay()
    {
        m_isTapped = false;
        var framesApart = SysOption.GetOptionPerformance() != 0 ? 60 : 30;
        foreach (var (i, capsule) in capsuleList.Index())
        {
            if (Single.Prizes[i].option2_id is 3 or 4)
                yield return ShowAlone(i);
            else
                capsule.ItemAnimationPlay("In");

            if (m_isTapped)
            {
                capsule.ItemAnimationPlay("On");
                yield return null;
                continue;
            }
            // The pause is counted in frames, and a tap ends it early; the capsule then jumps to
            // its opened state below.
            for (var frame = 0; frame < framesApart && !m_isTapped; frame++)
                yield return null;
            if (m_isTapped)
                capsule.ItemAnimationPlay("On");
        }
    }

    private IEnumerator ShowAlone(int index)
    {
        // An earlier tap ends here, so it does not hurry the capsules that follow a rare one.
        m_isTapped = false;
        yield return Play("Set_Out");
        Single.capsuleColider.Enabled = true;
        yield return Single.StartCapsuleAnimation(index, AppSceneEventGacha.PlayType.Multiple);
        Single.capsuleColider.Enabled = false;
        // Set while the set is still out, so the capsule comes back already opened.
        capsuleList[index].ItemAnimationPlay("On");
        yield return Play("Set_In");
    }

    private IEnumerator OutAnimation()
    {
        yield return Play("Set_Out");
        m_touchHint.SetActive(false);
        foreach (var capsule in capsuleList)
            capsule.CapsuleSetAnimationPlay("Off");
        capsuleList = [];
    }

    private IEnumerator Play(string state)
    {
        var set = AnimatorHelper.Get(capsuleSetAnimation)!;
        set.PlayInstead(state);
        // Holding the coroutine until the state has ended is what keeps the phases from
        // overlapping.
        yield return Wait.Until(() => !set.IsPlay);
    }

    [Authored]
    public sealed class DudiduvCapsule
    {
        [Part("Capsule")] public Animator capsuleAnimation = null!;
        [Part] public Animator ligthColorAnimation = null!;
        [Part] public SpriteTexture imgItem = null!;
        [Part] public Label labelNum = null!;

        public void CapsuleSetAnimationPlay(string suffix) => capsuleAnimation.Play("Capsule_" + suffix);

        public void CapsuleSetAnimationStop() => capsuleAnimation.Weight = 0;

        public void ItemAnimationPlay(string suffix) => capsuleAnimation.Play("Item_" + suffix);

        /// <summary>
        /// Capsule and item states run on the same animator, so stopping one stops the other.
        /// </summary>
        public void ItemAnimationStop() => CapsuleSetAnimationStop();

        public void itemSetting(ItemEventInfoObject prize)
        {
            ligthColorAnimation.Play("Rarity_" + EventGachaCapsuleSingle.ligthColorRarityStr(prize.option2_id));
            imgItem.Texture = AppSceneEventGacha.PictureOf(prize);
            AppSceneEventGacha.ShowQuantity(labelNum, prize);
        }
    }
}
