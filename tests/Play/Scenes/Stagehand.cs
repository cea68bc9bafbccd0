using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Takes the title off the layer that a staging needs, and puts all back when the gallery is cleared.</summary>
internal sealed class Stagehand : Component
{
    private readonly List<SceneObject> _title = [];

    /// <summary>Takes away what the staging has made under tags of its own.</summary>
    public Action? Strike { get; set; }

    protected override void Wake()
    {
        foreach (var shown in AppUIManager.GetPanel(App.UI.Main)!.Object.Children)
            if (shown.ActiveSelf)
                _title.Add(shown);
        _title.ForEach(shown => shown.SetActive(false));
    }

    protected override void Destroyed()
    {
        if (!World.Current.Root.IsAlive)
            return; // the game ends, and takes everything with it
        Strike?.Invoke();
        _title.ForEach(shown => shown.OrNone()?.SetActive(true));
    }
}
