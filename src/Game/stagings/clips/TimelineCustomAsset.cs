namespace K7.Game;

/// <summary>A timeline that knows, for each of its outputs in turn, the path of the object to bind it to.</summary>
public sealed class TimelineCustomAsset : TimelineAsset
{
    [Authored] private List<string> m_paths = [];

    public Action? onChangeBindingInfo { get; set; }

    public int CountPath => m_paths.Count;

    public void SetOnChangeBindingInfo(Action? callback) => onChangeBindingInfo = callback;

    public void Clear() => m_paths.Clear();

    public void Add(string path) => m_paths.Add(path);

    public string? GetPath(int index) => m_paths.ElementAtOrDefault(index);

    public override Playable CreatePlayable(PlayableGraph graph, SceneObject go)
    {
        var playable = base.CreatePlayable(graph, go);
        onChangeBindingInfo?.Invoke();
        return playable;
    }
}
