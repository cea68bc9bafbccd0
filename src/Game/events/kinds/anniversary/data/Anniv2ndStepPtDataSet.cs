namespace K7.Game;

/// <summary>The steps of an anniversary stage, by the track points that were given to it.</summary>
[Authored]
public sealed class Anniv2ndStepPtDataSet
{
    private const string m_kScriptablePathAsset = "ScriptableObject/Anniv2nd/StepPt/StepPt.asset";

    private List<StepPtData> m_stepPtDataList = [];

    public enum kAnniv2ndEventStep
    {
        Step0, Step1, Step2, Step3, Step4, Step5, Step6, Step7, Step8, Step9,
        Step10, Step11, Step12, Step13, Step14, Step15, Step16, Step17, Step18, Step19,
    }

    public IReadOnlyList<StepPtData> stepPtDataList => m_stepPtDataList;

    public static AppResourceManager.Request Download(string tagName) =>
        AppResourceManager.Download(m_kScriptablePathAsset, tagName);

    public static Anniv2ndStepPtDataSet? Load(string? tagName) =>
        AppResourceManager.Load<Anniv2ndStepPtDataSet>(m_kScriptablePathAsset, tagName);

    /// <summary>The first step whose range holds the points. Points that are in none belong to the last one.</summary>
    public StepPtData? SearchStep(long trackPoint) =>
        m_stepPtDataList.Find(step => step.min <= trackPoint && trackPoint <= step.max) ?? m_stepPtDataList.LastOrDefault();

    public void Add(StepPtData data) => m_stepPtDataList.Add(data);

    public void Clear() => m_stepPtDataList = [];

    [Authored]
    public sealed class StepPtData
    {
        public kAnniv2ndEventStep step;
        public long min;
        public long max;
    }
}
