using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Gives an object's clicks a sound, and the listener to which the caller adds what the click does: the sound comes first.
/// </summary>
public static class AppClickSoundEvent
{
    public static TouchListener Get(SceneObject go, AppSound.BasicSeCue cueName)
    {
        var helper = AppClickSoundHelper.Get(go, cueName);
        var listener = go.GetOrAddComponent<TouchListener>();
        listener.Clicked += helper.OnClickSound;
        return listener;
    }
}

public static class AppClickSoundEventClick
{
    public static TouchListener Get(SceneObject go) => AppClickSoundEvent.Get(go, AppSound.BasicSeCue.Click);
}

public static class AppClickSoundEventOk
{
    public static TouchListener Get(SceneObject go) => AppClickSoundEvent.Get(go, AppSound.BasicSeCue.Ok);
}

public static class AppClickSoundEventClose
{
    public static TouchListener Get(SceneObject go) => AppClickSoundEvent.Get(go, AppSound.BasicSeCue.Close);
}

public static class AppClickSoundEventTab
{
    public static TouchListener Get(SceneObject go) => AppClickSoundEvent.Get(go, AppSound.BasicSeCue.Tab);
}
