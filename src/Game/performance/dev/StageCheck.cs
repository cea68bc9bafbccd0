namespace K7.Game;

/// <summary>Compares the props on the stage of a work scene with those that the show's table lists.</summary>
public static class StageCheck
{
    /// <summary>Logs each prop that the table lacks. Returns the props by what they hang on; nothing without a stage.</summary>
    public static Dictionary<SceneObject, List<SceneObject>>? Run(PerformanceDownloadScriptableObject? table)
    {
        if (ScenePath.Find("3D/All")?.GetComponent<PerformanceStageAllMain>()?.linkObj is not { } link)
            return null;
        if (table is not null)
            foreach (var name in Unlisted(link.Children.Select(prop => prop.Name), table))
                App.LogError($"<<< {name} >>> master not found.");
        return new() { [link] = [.. link.Children] };
    }

    /// <summary>Each entry of the table answers for one prop.</summary>
    public static List<string> Unlisted(IEnumerable<string> props, PerformanceDownloadScriptableObject table)
    {
        var listed = table.placeList.Where(group => group.type == kPerformanceDownloadType.Link_Obj)
            .SelectMany(group => group.dataList)
            .Select(entry =>
                entry.objectName.Length > 1 ? entry.objectName : Path.GetFileNameWithoutExtension(entry.resourcePath))
            .ToList();
        return [.. props.Where(name => !listed.Remove(name))];
    }
}
