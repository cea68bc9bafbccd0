/*
 * Plays an effect's motions on a main animator and, if there is one, on a second animator. In,
 * InOut, Out, On and Off go through Start, which records the type, plays the state of that name
 * and hands an optional state to playSubAnime; Play takes a free state name instead. Both ways end
 * in PlayMain, which keeps IsAnimePlaying and tells the caller when the motion is over.
 */
namespace K7.Game;

/// <summary>An effect. Its main animator brings it in and out; what goes round and round is the second one's.</summary>
public sealed class StoryEffectMain : StoryView
{
    [Authored] private Animator m_animator = null!;
    [Authored] private Animator? m_animatorSub;
    [Authored] private SoundPlayerEffectSe? m_soundPlayerEffectSe;
    [Authored] private SceneObject? m_filter;

    /// <summary>The states of the main animator, by their names.</summary>
    public enum EffectAnimeTypeEnum
    {
        None,
        In,
        InOut,
        Out,
        On,
        Off,
        Play,
    }

    public Animator Animator => m_animator;

    public Animator? AnimatorSub => m_animatorSub;

    public string? subAnimeName { get; private set; }

    /// <summary>
    /// Written only by Play and not cleared by the other motions, so it names the current state
    /// only while EffectAnimeType is Play.
    /// </summary>
    public string? playAnimeName { get; private set; }

    public bool IsAnimePlaying { get; set; }

    public EffectAnimeTypeEnum EffectAnimeType { get; private set; }

    public bool IsFilter => m_filter is { ActiveSelf: true };

    /// <summary>The sounds that a row names for its effect's motions, which play them by their places.</summary>
    public static SoundPlayerEffectSe.CueSheetSet[] SoundsOf(StoryScenarioData row, StoryDataLoader loader) =>
    [
        .. row.mVoice.Split(',').Select(loader.soundDatas.GetValueOrDefault).Select(sound => new SoundPlayerEffectSe.CueSheetSet
        {
            cueSheetName = sound?.mCueSheet ?? "",
            cueName = sound?.mCueName ?? "",
        }),
    ];

    public void In(string? subState, Action? onFinish) => Start(EffectAnimeTypeEnum.In, subState, onFinish);

    public void InOut(string? subState, Action? onFinish) => Start(EffectAnimeTypeEnum.InOut, subState, onFinish);

    public void Out(Action? onFinish) => Start(EffectAnimeTypeEnum.Out, null, onFinish);

    public void On(string? subState) => Start(EffectAnimeTypeEnum.On, subState, null);

    public void Off(Action? onFinish) => Start(EffectAnimeTypeEnum.Off, null, onFinish);

    public void Play(string state, Action? onFinish)
    {
        (playAnimeName, EffectAnimeType) = (state, EffectAnimeTypeEnum.Play);
        PlayMain(state, onFinish);
    }

    public void playSubAnime(string state)
    {
        subAnimeName = state;
        AnimatorHelper.Get(m_animatorSub)?.PlayInstead(state);
    }

    public void SetPosition(StoryLayerData layer)
    {
        // A tween still under way would go on moving the object away from the layer's place, so it
        // is stopped first.
        StopTween();
        Object.LocalPosition = layer.Position();
    }

    /// <summary>"On" mirrors it along that axis.</summary>
    public void SetLocalScale(string x, string y) =>
        Object.LocalScale = new Vector3(x == StorySetting.On ? -1 : 1, y == StorySetting.On ? -1 : 1, 1);

    public void SetFilter(bool isActive) => m_filter?.SetActive(isActive);

    /// <summary>
    /// The motions find a sound by its place, so SoundsOf keeps a set with empty names for an
    /// unknown one: "a,x,b" without x in soundDatas still gives three sets, and b stays third.
    /// </summary>
    public void SetcueSheet(SoundPlayerEffectSe.CueSheetSet[] table) => m_soundPlayerEffectSe?.SetcueSheet(table);

    private void Start(EffectAnimeTypeEnum type, string? subState, Action? onFinish)
    {
        EffectAnimeType = type;
        // The enum member's name is the animator state's name, so renaming a member means renaming
        // the state as well.
        PlayMain(type.ToString(), onFinish);
        // A blank name only clears subAnimeName; the second animator gets no order here.
        if (string.IsNullOrWhiteSpace(subState))
            subAnimeName = null;
        else
            playSubAnime(subState);
    }

    private void PlayMain(string state, Action? onFinish)
    {
        IsAnimePlaying = true;
        AnimatorHelper.Get(m_animator)!.PlayInstead(state, _ =>
        {
            onFinish?.Invoke();
            IsAnimePlaying = false;
        });
    }
}
