/*
 * Connects the buttons of the hub's template to screens and dialogs by the names of their objects.
 * AppSceneMenu calls OnAwake once the scene instance exists, and OnStart later for the opening
 * animation. Every button handler is attached through setDialog; those that leave the hub run
 * endScene first, so the change of screen waits for the closing animation.
 */
using K7.Engine.Input;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The hub's buttons: ten lead to screens, the others open dialogs.</summary>
public sealed class MenuMain : MonoAutoHierarchy
{
    /// <summary>Where buttons lead, by their names in the template. The others are in <see cref="setupButton"/>.</summary>
    private static readonly Dictionary<string, ScreenType> Screens = new()
    {
        ["Btn_Shop"] = ScreenType.Menu_Shop_Top,
        ["Btn_Exchange"] = ScreenType.Menu_Exchange,
        ["Btn_Profile"] = ScreenType.Menu_Profile_User,
        ["Btn_Items"] = ScreenType.Menu_Item_Param,
        ["Btn_Titles"] = ScreenType.Menu_Degree,
        ["Btn_Actors"] = ScreenType.Menu_MemberAlbum,
        ["Btn_Pictures"] = ScreenType.Menu_IllustAlbum,
        ["Btn_Voices"] = ScreenType.Menu_Voice_Chara,
        ["Btn_Jukebox"] = ScreenType.Menu_Jukebox,
        ["Btn_Account"] = ScreenType.Menu_Migration_Backup,
    };

    [Authored] private Animator m_animeMain = null!;
    [Part] private BoxCollider[] m_buttonArray = [];

    public MenuMain() => IsResting = true;

    public static void setDialog(BoxCollider button, Action onPress) =>
        AppClickSoundEventClick.Get(button.Object).Clicked += _ => onPress();

    public void OnAwake()
    {
        AppSceneMenu.SetTitleBar();
        setupButton();
        var menu = StaticMenu.Instance!;
        // Leaving by way of the static menu also passes through endScene, and menu.Finish runs
        // when the animation is over.
        menu.SetBeginDelegate(() => endScene(menu.Finish));
        menu.SetPageTop(null);
    }

    public void setupButton()
    {
        // These actions belong to the present scene instance, so the table is built here and can't
        // be static like Screens.
        var scene = AppSceneMenu.Instance!;
        Dictionary<string, Action> dialogs = new()
        {
            ["Btn_Options"] = scene.InOption,
            ["Btn_Support"] = scene.InSupport,
            ["Btn_Help"] = scene.InHelpDialog,
            ["Btn_CleanUp"] = scene.InCacheClearDialog,
            ["Btn_TitleScreen"] = () => scene.InTitleBack(jumpTop),
            ["Btn_Movie"] = scene.InMovieDialog,
            ["Btn_Download"] = () => DownloadAllManager.Instance!.InAllCheckDialog(AppSceneMenu.TagName, scene.InAllIsHere),
        };
        // A button whose name is in neither table throws KeyNotFoundException here, so a button
        // added to the template needs an entry in one of them.
        foreach (var button in m_buttonArray)
            if (Screens.TryGetValue(button.Object.Name, out var screen))
                setNext(button, screen);
            else
                setDialog(button, dialogs[button.Object.Name]);
    }

    /// <summary>
    /// The press starts the closing animation, and the next scene is asked for in its callback.
    /// </summary>
    public void setNext(BoxCollider button, ScreenType screenType) =>
        setDialog(button, () => endScene(() => AppSceneManager.Next(screenType)));

    /// <summary>
    /// The While guard lasts until the "In" animation calls done.
    /// </summary>
    public void OnStart() => AppUICollider.While(this, done => m_animeMain.Move("In", done));

    public void endScene(Action? finishDel)
    {
        // Input is held before the animation starts, so a second press can't begin another way out
        // while this one plays.
        AppUICollider.UntilNextScreen(this);
        m_animeMain.Move("Out", finishDel);
    }

    public void jumpTop() => endScene(AppSceneManager.JumpTop);
}
