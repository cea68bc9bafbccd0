namespace K7.Game;

/// <summary>The stage. What stands on it is made when a row first names it, and from then on only shown and hidden.</summary>
public sealed class Story3DMain : Component
{
    [Authored] public SceneObject storyContainerChr = null!, storyContainerBg = null!;
    [Authored] public SceneObject storyContainerObj = null!, storyContainerEffect = null!;
    [Authored] public SceneObject? storyEffectReflection, storyEffectBlossom;
    public SceneObject? storyEffectSpeedLine, storyEffectCornerFilter;
    public SceneObject? storyBaseChr, storyBaseBg, storyBaseBg02, storyBaseObj, storyBaseObj02, storyBaseIllust;

    public readonly List<StoryChrMain> storyChrMainList = [];
    public readonly List<StoryBgMain> storyBgMainList = [];
    public readonly List<StoryObjMain> storyObjMainList = [];
    public readonly List<StoryIllustMain> storyIllustMainList = [];
    public readonly List<StoryEffectMain> storyEffectMainList = [];

    private string m_currentTalkCharaName = "";

    public Animator? SpeedLineAnimator => storyEffectSpeedLine?.GetComponent<StoryEmoMain>()?.animator;

    /// <summary>A new view of that name, hidden.</summary>
    public static T Create<T>(SceneObject? template, SceneObject container, List<T> views, string label) where T : StoryView
    {
        var view = AppUIManager.CreateInstance(template, container, AppSceneStoryMain.TagName).GetComponent<T>()!;
        view.Object.Name = label;
        view.Hide();
        views.Add(view);
        return view;
    }

    public StoryChrMain GetCharactor(string label) =>
        StoryView.Named(storyChrMainList, label) ?? Create(storyBaseChr, storyContainerChr, storyChrMainList, label);

    /// <summary>All but the speaker step back into the shade. When the player or nobody speaks, all stand in the light.</summary>
    public void CharaTalk(string label)
    {
        m_currentTalkCharaName = label;
        foreach (var chara in storyChrMainList)
            chara.SetGreyedOut(label is not ("" or StorySetting.kReplacePlayerName) && chara.Object.Name != label, true);
    }

    public void RefreshCharaTalk() => CharaTalk(m_currentTalkCharaName);
}
