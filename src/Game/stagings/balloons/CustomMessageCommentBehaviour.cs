/*
 * Shows a speech balloon while the director's time is inside a clip. On play it asks the hub's
 * message manager for a balloon dressed from Data, m_balloon holds it, and onProcess keeps its
 * animation at the clip's time. Finishing plays the closing state and only then releases the
 * balloon, while a stop releases it at once.
 */
namespace K7.Game;

/// <summary>A figure says a line for as long as the clip lasts.</summary>
public sealed class CustomMessageCommentBehaviour : CustomBasePlayableBehaviour
{
    [Authored] public Data data = new();
    private readonly ShownDisplay m_balloon = new();

    /// <summary>
    /// Cast to int, the first six are indexes into the manager's figures and Other is 6, so the
    /// order matters.
    /// </summary>
    public enum MsgOwner { Charactor_1, Charactor_2, Charactor_3, Charactor_4, Charactor_5, Charactor_6, Other }

    public enum MsgType { Ballon_Default, Ballon_Inner, Ballon_Shout, Ballon_Angry }

    public enum MsgAction { On_Off, On_Out, In_Off, In_Out }

    protected override void onInit(Playable playable) => findOther();

    protected override void onPlay()
    {
        m_balloon.Release();
        findOther();
        if (TimelineManager.Instance is not { } hub || hub.Message.GetScript(data, owner) is not { } script)
            return;
        m_balloon.Hold(script.Object, script.ctrlBalloonAnimator, hub, hub.Message.Remove);
        if (DisplayStates.Opening((int)data.action) is { } state)
            m_balloon.animePlay(state, null);
    }

    protected override void onProcess(double time) => m_balloon.playSync(time);

    protected override void onFinish()
    {
        if (DisplayStates.Closing((int)data.action) is { } state)
            m_balloon.animePlay(state, m_balloon.Release);
    }

    protected override void onStop() => m_balloon.Release();

    private void findOther()
    {
        // An object once found is kept while it lives, and looked up by its path again when it is
        // gone.
        if (data.target == MsgOwner.Other && !Alive(data.otherObj))
            data.otherObj = ScenePath.Find(data.otherPath, owner);
    }

    [Authored]
    public sealed class Data
    {
        public MsgOwner target;
        public SceneObject? otherObj;
        public string otherPath = "";
        public MsgAction action;
        public int messageId;
        public int fontSize = 24;
        public MsgType type;
        public Vector2 localPos = new(0, 240);
        public float rotateZ;
        public bool reverseAll;
        public bool reverseText;
        public bool isShake;

        /// <summary>
        /// The owner steps in only when no path is given; a path that finds nothing leaves no
        /// speaker, so no balloon appears.
        /// </summary>
        internal BalloonOrder Order(SceneObject? owner) => new(
            (int)target, otherPath == "" ? otherObj ?? owner : otherObj, type.ToString(), messageId, fontSize, localPos,
            rotateZ, reverseAll, reverseText);
    }
}
