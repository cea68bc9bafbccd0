using TovarLib;

namespace K7.Game;

/// <summary>
/// The player's main panel: message window, menu, title cards and the answers of a choice. Its template names the parts.
/// </summary>
public sealed class StoryMain : Component
{
    [Authored] public Animator menuBarAnimator = null!, menuAnimator = null!, menuAutoStopAnimator = null!;
    [Authored]
    public SceneObject menuBtnBack = null!, menuBtnSkip = null!, menuBtnAuto = null!, menuBtnLog = null!,
        menuBtnDisp = null!;

    /// <summary>The first closes the menu, the second opens it.</summary>
    [Authored] public SceneObject menuBtnMenu = null!, menuBtnMenu2 = null!;

    [Authored] public SceneObject menuBtnAutoStop = null!;
    [Authored] public WidgetColorContainer menuBtnLogBase = null!, menuBtnBackBase = null!;
    [Authored] public UILabelColorContainer menuBtnLogLabelSLog = null!, menuBtnBackLabelSLog = null!;

    [Authored] public Animator windowAnimator = null!;
    [Authored] public Label windowUILabel = null!, windowNameUILabel = null!;

    /// <summary>They keep the ruby lines for the backlog; what is seen is <see cref="windowRuby"/>.</summary>
    [Authored] public Label windowUILabelRuby = null!, windowUILabelRuby2 = null!;

    [Authored] public StoryRuby windowRuby = null!;
    [Authored] public Sprite windowNameUISprite = null!;
    [Authored] public SceneObject windowName = null!, windowVoice = null!, windowChgtxt = null!;

    [Authored] public Animator titleAnimator = null!, subTitleAnimator = null!;
    [Authored] public Label titleUILabel = null!, subTitleUILabel = null!;
    [Authored] public Table subTitleUITable = null!;
    [Authored] public Sprite subTitleNum01UISprite = null!, subTitleNum02UISprite = null!, subTitleNum03UISprite = null!;

    /// <summary>What stands before and behind the act's number, and the episode's.</summary>
    [Authored] public SceneObject txtDai01 = null!, txtMaku = null!, txtDai02 = null!, txtWa = null!;

    [Authored] public Animator choiceAnimator = null!;
    [Authored] public SceneObject choiceBase = null!, choiceBtn = null!;

    public void ClearWindowText()
    {
        windowNameUILabel.Text = windowUILabel.Text = windowUILabelRuby.Text = windowUILabelRuby2.Text = "";
        windowRuby.Clear();
    }

    public void ClearMessageWindow()
    {
        ClearWindowText();
        windowName.SetActive(false);
        windowVoice.SetActive(false);
        windowChgtxt.SetActive(false);
    }

    public void HideCards() => titleAnimator.Object.LocalScale = subTitleAnimator.Object.LocalScale = Vector3.Zero;

    public Animator CardOf(string kind) => kind is "2" or "3" ? subTitleAnimator : titleAnimator;

    /// <summary>A number that is empty is hidden, with the words around it.</summary>
    public void SetSubTitle(string text, string act, string episode)
    {
        subTitleUILabel.Text = text;
        SetDigit(subTitleNum01UISprite, "SubNum01_", act);
        SetDigit(subTitleNum02UISprite, "SubNum01_", episode.Length > 0 ? episode[..1] : "");
        SetDigit(subTitleNum03UISprite, "SubNum02_", episode.Length > 1 ? episode[1..2] : "");
        txtDai01.SetActive(act != "");
        txtMaku.SetActive(act != "");
        txtDai02.SetActive(episode != "");
        txtWa.SetActive(episode != "");
        subTitleUITable.LayOut();
    }

    private static void SetDigit(Sprite sprite, string family, string digit)
    {
        sprite.Object.SetActive(digit != "");
        if (digit != "")
            sprite.SpriteName = family + digit;
    }
}
