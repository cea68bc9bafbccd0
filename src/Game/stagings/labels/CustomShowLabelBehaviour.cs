namespace K7.Game;

/// <summary>A label hangs on an object, without a path on the track's own, for as long as the clip lasts.</summary>
public sealed class CustomShowLabelBehaviour : CustomBasePlayableBehaviour
{
    [Authored] public Data data = new();
    [Authored] public SceneObject? parentObject;
    [Authored] public string path = "";
    private SceneObject? m_labelObj;

    protected override void onInit(Playable playable) => DisplayStates.Resolve(ref parentObject, ref path, owner);

    protected override void onPlay()
    {
        release();
        m_labelObj = TimelineManager.Instance?.ShowLabel.GetObject(data, path == "" ? owner : parentObject);
    }

    protected override void onFinish() => release();

    protected override void onStop() => release();

    private void release()
    {
        TimelineManager.Instance?.ShowLabel.Remove(m_labelObj);
        m_labelObj = null;
    }

    /// <summary>A size below 1 is the label's own.</summary>
    [Authored]
    public sealed class Data
    {
        public int labelId;
        public int textId;
        public int fontSize;
        public int width;
        public int height;
    }
}
