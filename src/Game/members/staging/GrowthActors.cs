using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Whoever grows, as a small figure, and up to three others who help or run along.</summary>
public sealed class GrowthActors : MonoAutoHierarchy
{
    public const int MostOthers = 3;

    private const string Tag = AppSceneMemberStaging.TagName;

    /// <summary>The stagings' names for them.</summary>
    private static readonly string[] Roles = ["Lead", "Coach", "Third", "Fourth"];

    [Part("SdChr_#")] private CharactorSdScript[] m_figures = [];
    private Sequence? m_sequence;

    public static string PathOf(string staging) => $"Prefab/3D/MemberLevelUp/Sequence/Growth_{staging}.prefab";

    /// <param name="cards">That of whoever grows comes first.</param>
    public void Gather(IReadOnlyList<int> cards)
    {
        foreach (var (i, figure) in m_figures.Index())
            figure.SetActive(i < cards.Count);
        var manager = GrowthFluxManager.Instance!;
        manager.SetSdChrObject([.. m_figures.Select(figure => figure.Object)],
            [.. cards.Select(card => AppResourceManager.Load<Texture>(SysPath.GetSdChr(card), Tag))]);
        manager.AddEmoIconData<FluxEmoIconScriptableObject>(AppSceneDigestMain.FeelingsPath, Tag);
    }

    /// <summary>Goes on from wherever they are.</summary>
    public void Play(string staging)
    {
        m_sequence?.Stop();
        m_sequence?.Object.Destroy();
        m_sequence = AppUIManager.CreateInstance(PathOf(staging), Object, Tag).GetComponent<Sequence>()!;
        foreach (var (role, figure) in Roles.Zip(m_figures))
            m_sequence.ReplaceOwner(role, figure.Object);
        m_sequence.Play();
    }
}
