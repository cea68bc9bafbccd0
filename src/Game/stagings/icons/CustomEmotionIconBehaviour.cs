/*
 * Borrows an icon from the hub when the clip starts, poses it by the clip's time and gives it back
 * afterwards. The ShownDisplay keeps hold of the icon between these calls, and the name of its
 * motion set is the prefix for the states to play.
 */
namespace K7.Game;

/// <summary>A figure shows a feeling for as long as the clip lasts.</summary>
public sealed class CustomEmotionIconBehaviour : CustomBasePlayableBehaviour
{
    [Authored] public Data data = new();
    private readonly ShownDisplay m_icon = new();
    private string m_cotrollerName = "";

    public enum IconOwner { Charactor_1, Charactor_2, Charactor_3, Charactor_4, Charactor_5, Charactor_6, Other }

    public enum IconType
    {
        EmoIcon01, EmoIcon02, EmoIcon03, EmoIcon04, EmoIcon05, EmoIcon06, EmoIcon07, EmoIcon08, EmoIcon09, EmoIcon10,
        EmoIcon11, EmoIcon12, EmoIcon13, EmoIcon14, EmoIcon15, EmoIcon16, EmoIcon17, EmoIcon18, EmoIcon19, EmoIcon20,
    }

    public enum IconAction { In_Off }

    protected override void onInit(Playable playable)
    {
        // The path is searched only when the target is Other and its object is not alive.
        if (data.target == IconOwner.Other && !Alive(data.otherObj))
            data.otherObj = ScenePath.Find(data.otherPath, owner);
    }

    protected override void onPlay()
    {
        // An icon still held is played again rather than a second one taken. Without a hub or
        // script nothing is held, and animePlay then does nothing.
        if (!m_icon.IsHeld && TimelineManager.Instance is { } hub && hub.EmoIcon.GetScript(data, owner) is { } script)
        {
            m_icon.Hold(script.Object, script.ctrlFukiBaseAnimator, hub, hub.EmoIcon.Remove);
            m_cotrollerName = script.ctrlFukiBaseAnimator?.MotionSet?.Name ?? "";
        }
        // For a motion set named A this plays A_In, then A_On, which stays because it has no
        // completion.
        if (data.action == IconAction.In_Off)
            m_icon.animePlay(m_cotrollerName + "_In", () => m_icon.animePlay(m_cotrollerName + "_On", null));
    }

    protected override void onProcess(double time) => m_icon.playSync(time);

    protected override void onFinish()
    {
        // Starting _Off also stops the watcher of _In, so _On can't cut in; the icon goes back
        // once _Off ends.
        if (data.action == IconAction.In_Off)
            m_icon.animePlay(m_cotrollerName + "_Off", m_icon.Release);
    }

    /// <summary>
    /// Gives the icon back at once, without waiting for _Off.
    /// </summary>
    protected override void onStop() => m_icon.Release();

    [Authored]
    public sealed class Data
    {
        public IconOwner target;
        public SceneObject? otherObj;
        public string otherPath = "";
        public IconAction action;
        public IconType type;
        public Vector2 localPos;
        public bool reverse;
    }
}
