/*
 * Plays a training as a chain of scenes: entrance, talk, items, then the result dialog. OnStart
 * prepares the lines, the item pictures and the dialog, then starts animation01. Each scene hands
 * over to the next when its animation ends or on a tap, and sets the tap handler that fits it. The
 * queue of comments decides how long the talk lasts.
 */
using System.Collections;
using K7.Engine.Graphics;
using static K7.Game.MemberStagingFrame;

namespace K7.Game;

/// <summary>The staging of a training: the actor comes in, says a line for each tap, and takes in the items.</summary>
public sealed class MemberStagingParamUpMain : Component
{
    private const string Tag = AppSceneMemberStaging.TagName;

    /// <summary>When the last item is in their hand, and how long after that they have begun to speak.</summary>
    private const double Caught = 2.2, Spoken = 0.6;

    private readonly Queue<string> m_commentList = [];
    [Authored] public SpriteTexture img_Chr = null!;
    [Authored] public GrowthActors actors = null!;
    [Authored] private SceneObject ctrlAll = null!;
    [Authored] private SceneObject ctrlItem = null!;
    [Authored] private Label label = null!;
    [Authored] private Label labelName = null!;
    [Authored] private Animator line = null!;

    /// <summary>Catches the items.</summary>
    [Authored] private Celebrant star = null!;
    [Authored] private SpriteTexture item01 = null!;
    [Authored] private SpriteTexture item02 = null!;
    [Authored] private SpriteTexture item03 = null!;
    [Authored] private SpriteTexture item04 = null!;
    private AfterCardData m_card = null!;
    private UIDialog m_resultParamUpDialog = null!;
    private int m_itemCategoryCount;

    private AnimatorHelper AnimAll => AnimatorHelper.Get(ctrlAll)!;

    private AnimatorHelper AnimItem => AnimatorHelper.Get(ctrlItem)!;

    public void OnStart()
    {
        // The loading steps below all read m_card, so it is set first.
        m_card = MemberStagingFrame.Scene.Card;
        commentLoad();
        cardSetting();
        m_resultParamUpDialog = CreateResult(
            UIDialog.Window.Large, FixedStringAppStringMember.ID.Mb_Dialog_Title09,
            AppSceneMemberStaging.PathMemberStagingParamUpResult, AppSceneMember.JumpParamUpScreen,
            AppSceneMember.JumpParamUpScreen);
        AddSounds(GetComponent<SoundPlayerVoice>()!);
        animation01();
    }

    private void commentLoad()
    {
        var data = AppResourceManager.Load<StagingParamUpDataScriptableObject>(
            StagingParamUpDataScriptableObject.m_kPathAsset, Tag);
        // A missing asset or an actor without lines leaves the queue empty. The substitute line
        // then makes sure that the talk has at least one comment to show.
        data?.CommentsOf(m_card.CharaId, m_card.Special).ForEach(m_commentList.Enqueue);
        if (m_commentList.Count == 0)
            m_commentList.Enqueue($"chrID:{m_card.CharaId}のコメントがありませんでした。");
        labelName.Write(m_card.CharaName);
    }

    private void cardSetting()
    {
        // The limit is applied before empty needs are dropped, so a need of 0 uses up a place and
        // no later one moves up.
        var items = MemberParamUpInfo.NeedsOf(m_card.MCardData, m_card.Special).Take(MemberParamUpInfo.m_kItemMaxCount)
            .Where(item => item.num != 0).ToArray();
        m_itemCategoryCount = items.Length;
        // The number of items picks the slots, and animation03 picks its clip by the same number,
        // so change both together. Two items go to item01 and item03. With none, Zip pairs nothing
        // and no picture is loaded.
        SpriteTexture[] slots = items.Length switch
        {
            1 => [item03],
            2 => [item01, item03],
            3 => [item01, item03, item04],
            _ => [item01, item02, item03, item04],
        };
        foreach (var (slot, item) in slots.Zip(items))
            slot.Texture = AppResourceManager.Load<Texture>(SysPath.GetItem(item.option_id ?? 0), Tag);
    }

    /// <summary>The entrance</summary>
    private void animation01()
    {
        // A tap cuts the entrance short; left alone, it leads to the same talk.
        OnTap(animation02);
        actors.Play("Train");
        AnimAll.PlayInstead("All_01_In", _ => animation02());
    }

    /// <summary>The talk</summary>
    private void animation02()
    {
        // Taps are off while the talk comes in, so the first line can't be passed over before it
        // has been shown.
        OnTap(null);
        nextComment();
        AnimAll.PlayInstead("All_02_In", _ =>
        {
            AnimAll.Play("All_02_On");
            OnTap(nextComment);
        });
    }

    /// <summary>
    /// Shows one line a call, and ends the talk when called with none left. With three lines,
    /// animation02 shows the first, two taps show the others and the third tap leads on to the
    /// items.
    /// </summary>
    private void nextComment()
    {
        if (m_commentList.TryDequeue(out var comment))
        {
            label.Write(comment);
            GameRun.Current.Figures.Say(m_card.CharaId, comment);
            line.Play("Say");
            return;
        }
        // Taps are taken away first, or another tap during the exit would start it again.
        OnTap(null);
        star.ShowActor(m_card.CardId, Tag, isLonging: true);
        AnimAll.Play("All_02_Out", _ => animation03());
    }

    /// <summary>The items</summary>
    private void animation03()
    {
        // A tap skips the catching: it switches the item animation off and goes straight to the
        // wait for a touch, where the animation's end leads as well.
        OnTap(() =>
        {
            AnimItem.PlayInstead("Item_Off");
            activeTouchScreen();
        });
        if (m_itemCategoryCount > 0)
            AnimItem.Play($"Item_{m_itemCategoryCount:00}");
        AnimAll.Play("All_03_In", _ => activeTouchScreen());
        Run(Catch());
    }

    /// <summary>
    /// Runs by the clock beside the animation: the star rejoices after 2.2 seconds and the outcome
    /// is felt at 2.8.
    /// </summary>
    private IEnumerator Catch()
    {
        yield return Wait.Seconds(Caught);
        star.Rejoice();
        yield return Wait.Seconds(Spoken);
        // Whatever they say of it
        GameRun.Current.Figures.FeelOutcome(isWon: true, m_card.CharaId);
    }

    private void activeTouchScreen()
    {
        AnimAll.PlayInstead("All_03_On");
        WaitForTouch(dialogOpen);
    }

    private void dialogOpen()
    {
        // The right button, which leads to another training, is on only while the card has steps
        // left. The result is filled in before the dialog comes in.
        m_resultParamUpDialog.button.EnableRight(m_card.Special < MemberParamUpInfo.MostSteps);
        m_resultParamUpDialog.ui!.GetComponent<MemberStagingResultParamUp>()!
            .OnStart(m_card.CardNum, MemberStagingFrame.Scene.paramUpCount);
        m_resultParamUpDialog.In();
    }
}
