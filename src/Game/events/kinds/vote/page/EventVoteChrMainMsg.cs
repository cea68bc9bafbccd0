/*
 * Shows the letter of thanks over the page and puts it away again. The profile panel makes it,
 * plays Off and then calls Init, which fills in the pictures and texts; its button later calls In,
 * and a tap on the background calls Out. The background's collider is enabled only once the
 * entrance has ended, so that a tap can't cut it short.
 */
namespace K7.Game;

/// <summary>The favorite's letter of thanks, over the whole page. A tap puts it away.</summary>
public sealed class EventVoteChrMainMsg : EventVoteChrMainBase
{
    [Authored] private AnimeMain m_animeMain = null!;
    [Authored] private Bg m_imgBg = null!;
    [Authored] private Chr m_imgChr = null!;
    [Authored] private Msg m_ctrlMsg = null!;

    public void Init(Action? finishDel)
    {
        m_imgBg.ImgBg.SetTexture(Load(Page.Path.PathMsgBgTexture));
        // Without a thanks card there is no picture to load, and the figure keeps what the prefab
        // gave it.
        if (Page.Path.PathMsgChrTexture is { } picture)
            m_imgChr.imgChr.SetTexture(Load(picture));
        m_ctrlMsg.labelMsg.SetLabel(Words.EventVoteMsgChr);
        m_ctrlMsg.labelName.SetLabel(Words.CharaNameTitle);
        m_imgBg.button.SetDelegate(() => Out(), Button.ButtonType.Click);
        // Nothing above waits, so this is called before Init returns; the profile's own Init is
        // held up until then.
        finishDel?.Invoke();
    }

    public override void In(GameObjectDelegate? finDel = null)
    {
        // Wake has hidden the three parts, and this shows them before the animation starts.
        Show(true);
        GameRun.Current.Figures.Say(Page.SceneData.CharaId, Words.EventVoteMsgChr);
        AppUICollider.On(this);
        m_animeMain.In(target =>
        {
            AppUICollider.Off(this);
            m_imgBg.button.SetCollider(true);
            finDel?.Invoke(target);
        });
    }

    public override void Out(GameObjectDelegate? finDel = null)
    {
        AppUICollider.On(this);
        // Played by name, not through Anime.Out, which would switch off the animated object at the
        // end. The letter can be opened again from the profile's button.
        m_animeMain.Play("Out", target =>
        {
            AppUICollider.Off(this);
            finDel?.Invoke(target);
            // With the letter gone, its background mustn't go on catching taps meant for the page.
            m_imgBg.button.SetCollider(false);
        });
    }

    public override void Off(GameObjectDelegate? finDel = null) => m_animeMain.Play("Off", target =>
    {
        finDel?.Invoke(target);
        m_imgBg.button.SetCollider(false);
    });

    protected override void Wake() => Show(false);

    private void Show(bool isShown)
    {
        m_imgBg.SetActive(isShown);
        m_imgChr.SetActive(isShown);
        m_ctrlMsg.SetActive(isShown);
    }

    [Authored]
    public sealed class AnimeMain : Anime;

    [Authored]
    public class Go
    {
        public SceneObject m_gameObject = null!;

        public void SetActive(bool enable) => m_gameObject.SetActive(enable);
    }

    [Authored]
    public sealed class Bg : Go
    {
        public Tex ImgBg = null!;
        public Button button = null!;
    }

    [Authored]
    public sealed class Chr : Go
    {
        public Tex imgChr = null!;
    }

    [Authored]
    public sealed class Msg : Go
    {
        public Label labelMsg = null!;
        public Label labelName = null!;
    }
}
