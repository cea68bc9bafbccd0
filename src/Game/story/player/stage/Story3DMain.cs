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

    /// <summary>Somebody who stands no farther to the side than this is before the other.</summary>
    private const float Near = 20;

    private string m_currentTalkCharaName = "";

    /// <summary>Who spoke last, and who before them. The player counts, and so do those one can't see.</summary>
    private string m_speaker = "", m_answered = "";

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

    /// <summary>A page begins. Whoever speaks now answers the one before them.</summary>
    public void BeginPage(StoryScenarioData row)
    {
        TurnTo(row.mArg1 != "" ? row.mArg1 : row.mArg2);
        CharaTalk(row.mArg1);
    }

    /// <summary>The player is asked something, and all wait for the answer.</summary>
    public void AskPlayer() => TurnTo(StorySetting.kReplacePlayerName);

    /// <summary>
    /// All look at who speaks, and the speaker at the one they answer. While the player speaks, or nobody does, it is the player.
    /// </summary>
    internal Eyes EyesOf(StoryChrMain chara)
    {
        if (m_currentTalkCharaName == "" || m_speaker == StorySetting.kReplacePlayerName)
            return Eyes.Ahead;
        if (chara.Object.Name != m_speaker && OnStage(m_speaker) is null)
            // A voice from beside the stage, and always from the same side.
            return m_speaker.Length % 2 == 0 ? Eyes.Left : Eyes.Right;
        var other = chara.Object.Name != m_speaker ? OnStage(m_speaker)
            : m_answered == StorySetting.kReplacePlayerName ? null
            : OnStage(m_answered) ?? NearestTo(chara);
        return other is null ? Eyes.Ahead : Liveliness.Towards(PlaceOf(other), PlaceOf(chara), Near);
    }

    /// <summary>All but the speaker step back into the shade. When the player or nobody speaks, all stand in the light.</summary>
    public void CharaTalk(string label)
    {
        m_currentTalkCharaName = label;
        foreach (var chara in storyChrMainList)
            chara.SetGreyedOut(label is not ("" or StorySetting.kReplacePlayerName) && chara.Object.Name != label, true);
    }

    public void RefreshCharaTalk() => CharaTalk(m_currentTalkCharaName);

    private static float PlaceOf(StoryChrMain chara) => chara.Object.LocalPosition.X;

    private void TurnTo(string speaker)
    {
        if (speaker != "" && speaker != m_speaker)
            (m_answered, m_speaker) = (m_speaker, speaker);
    }

    private StoryChrMain? OnStage(string name)
    {
        foreach (var chara in storyChrMainList)
            if (chara.Object.ActiveSelf && chara.Object.Name == name)
                return chara;
        return null;
    }

    private StoryChrMain? NearestTo(StoryChrMain one)
    {
        StoryChrMain? nearest = null;
        foreach (var chara in storyChrMainList)
            if (chara != one && chara.Object.ActiveSelf
                && (nearest is null || MathF.Abs(PlaceOf(chara) - PlaceOf(one)) < MathF.Abs(PlaceOf(nearest) - PlaceOf(one))))
                nearest = chara;
        return nearest;
    }
}
