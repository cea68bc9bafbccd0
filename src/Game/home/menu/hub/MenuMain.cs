using K7.Engine.Input;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The hub's buttons: ten lead to screens, the others open dialogs.</summary>
public sealed class MenuMain : MonoAutoHierarchy
{
    private static readonly ScreenType[] Screens =
    [
        ScreenType.Menu_Shop_Top, ScreenType.Menu_Exchange, ScreenType.Menu_Profile_User, ScreenType.Menu_Item_Param,
        ScreenType.Menu_Degree, ScreenType.Menu_MemberAlbum, ScreenType.Menu_IllustAlbum, ScreenType.Menu_Voice_Chara,
        ScreenType.Menu_Jukebox, ScreenType.Menu_Migration_Backup,
    ];

    [Authored] private Animator m_animeMain = null!;
    [Part] private BoxCollider[] m_buttonArray = []; // in the order of the template

    public MenuMain() => IsResting = true;

    public static void setDialog(BoxCollider button, Action onPress) =>
        AppClickSoundEventClick.Get(button.Object).Clicked += _ => onPress();

    public void OnAwake()
    {
        AppSceneMenu.SetTitleBar();
        setupButton();
        var menu = StaticMenu.Instance!;
        menu.SetBeginDelegate(() => endScene(menu.Finish));
        menu.SetPageTop(null);
    }

    public void setupButton()
    {
        var scene = AppSceneMenu.Instance!;
        Action[] dialogs =
        [
            scene.InOption, scene.InSupport, scene.InHelpDialog, scene.InCacheClearDialog, () => scene.InTitleBack(jumpTop),
            scene.InMovieDialog, () => DownloadAllManager.Instance!.InAllCheckDialog(AppSceneMenu.TagName, scene.InAllIsHere),
        ];
        foreach (var (button, screen) in m_buttonArray.Zip(Screens))
            setNext(button, screen);
        foreach (var (button, open) in m_buttonArray.Skip(Screens.Length).Zip(dialogs))
            setDialog(button, open);
    }

    public void setNext(BoxCollider button, ScreenType screenType) =>
        setDialog(button, () => endScene(() => AppSceneManager.Next(screenType)));

    public void OnStart() => AppUICollider.While(this, done => m_animeMain.Move("In", done));

    public void endScene(Action? finishDel)
    {
        AppUICollider.UntilNextScreen(this);
        m_animeMain.Move("Out", finishDel);
    }

    public void jumpTop() => endScene(AppSceneManager.JumpTop);
}
