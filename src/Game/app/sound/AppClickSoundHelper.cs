using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Makes the clicks on its object heard. Authored in a template it hooks itself up on its first frame; code uses
/// <see cref="AppClickSoundEvent"/>.
/// </summary>
public sealed class AppClickSoundHelper : Component
{
    [Authored] private AppSound.BasicSeCue cueNameEnum;
    private string m_cueName = "";

    public AppSound.BasicSeCue CueName
    {
        get => cueNameEnum;
        set
        {
            cueNameEnum = value;
            m_cueName = AppSound.GetCueNameBasicSe(value);
        }
    }

    public static AppClickSoundHelper Get(SceneObject go) => go.GetOrAddComponent<AppClickSoundHelper>();

    public static AppClickSoundHelper Get(SceneObject go, AppSound.BasicSeCue cueName)
    {
        var helper = Get(go);
        helper.CueName = cueName;
        return helper;
    }

    /// <summary>A button that is switched off is silent.</summary>
    public void OnClickSound(SceneObject go)
    {
        if (GetComponent<BoxCollider>() is { Enabled: true })
            AppAnimationSoundManager.PlaySe(AppSound.BasicSeCueSheetName, AppSound.BasicSeCueSheetPath, m_cueName);
    }

    protected override void Begin()
    {
        if (m_cueName != "")
            return;
        CueName = cueNameEnum;
        Object.GetOrAddComponent<TouchListener>().Clicked += OnClickSound;
    }
}
