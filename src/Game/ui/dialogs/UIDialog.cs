using System.Collections;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// A dialog: a window with a title, content and a bar of buttons, put together by <see cref="UIDialogManager"/>. It is made
/// once, kept by its screen, and shown and hidden as often as wanted. Touches wait while it comes or goes.
/// </summary>
public partial class UIDialog : Component, ICoversScreen
{
    public UIDialogWindow window = null!;
    public UIDialogTitle? title;

    /// <summary>The content, if there is any.</summary>
    public SceneObject? ui;

    public UIDialogButton button = null!;

    /// <summary>Run after every completed <see cref="In"/>, once its own callback has run.</summary>
    public Action? FinishIn;

    /// <summary>Run after every completed <see cref="Out"/>, once its own callback has run.</summary>
    public Action? FinishOut;

    private GameObjectDelegate? _arrived, _coming;
    private bool _isComing;

    /// <summary>From the start of <see cref="In"/> to the end of <see cref="Out"/>.</summary>
    public bool IsActive { get; private set; }

    bool ICoversScreen.IsShown => IsActive;

    /// <summary>Whether there is more to press than the one button of a notice.</summary>
    private bool HasChoice => button?.GetActiveList().Count > 1 || ui?.GetComponentInChildren<BoxCollider>() is not null;

    /// <summary>Whether the dialog is coming or going and holds a level of the touch blocker.</summary>
    public bool IsCollider { get; private set; }

    /// <summary>The tag that the dialog belongs to; what it makes later belongs there, too.</summary>
    public string TagName => AppTag.GetParentTagName(Object);

    /// <param name="finishDel">Runs once the dialog stands, unless another move came between.</param>
    /// <param name="updateDel">Runs every frame until then.</param>
    public virtual void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        IsActive = true;
        Block();
        Object.SetActive(true);
        if (HasChoice)
            InputRouter.CurrentOrNone?.TakeTimeToRead();
        else
            InputRouter.CurrentOrNone?.TakeWholeClick();
        window.EnableBackCollider(true);
        enableFilter(false);
        (_arrived, _coming) = (finishDel, updateDel);
        Come();
    }

    /// <param name="finishDel">Runs once the dialog is away, unless another move came between.</param>
    /// <param name="updateDel">Runs every frame until then.</param>
    public virtual void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Block();
        _isComing = false;
        window.End();
        Move("Out", updateDel, target =>
        {
            IsActive = false;
            window.EnableBackCollider(false);
            Object.SetActive(false);
            window.ForgetCelebration();
            button?.Celebrate(false);
            enableFilter(true);
            finishDel?.Invoke(target);
            FinishOut?.Invoke();
        });
    }

    /// <summary>Shows the dialog at once.</summary>
    public virtual void On(GameObjectDelegate? finishDel = null)
    {
        Object.SetActive(true);
        Move("On", null, target => finishDel?.Invoke(target));
    }

    /// <summary>Hides the dialog at once.</summary>
    public virtual void Off(GameObjectDelegate? finishDel = null) => Move("Off", null, target =>
    {
        finishDel?.Invoke(target);
        Object.SetActive(false);
    });

    /// <summary>The picture that a celebration without goods shows.</summary>
    public Picture Prize => window.PrizesOf(TagName).Picture;

    /// <summary>
    /// Makes a celebration of the dialog's coming: what was won stands large above it, and somebody is glad of it.
    /// </summary>
    public void Celebrate(Win win)
    {
        window.Celebrate(win, TagName);
        button?.Celebrate(true);
        if (_isComing)
            Come();
    }

    /// <summary>The same for goods that the text tells of.</summary>
    public void ShowGoods(params IEnumerable<Sys.RewardItem> goods) => Celebrate(Win.Of(goods));

    /// <inheritdoc cref="ShowGoods(IEnumerable{Sys.RewardItem})"/>
    public void ShowGoods(ItemEventInfoObject[] goods) =>
        ShowGoods(goods.Select(item => new Sys.RewardItem(item.type, item.num, item.option_id)));

    public void SetTitleText(string? text)
    {
        title?.SetText(text);
        ShowHeading();
    }

    /// <summary>Writes the text of a dialog that holds nothing else.</summary>
    public void SetText(string? text) => ui!.GetComponent<UIDialogText>()!.label!.Write(text);

    public void SetTitleIcon(Icon icon) => title?.SetIcon(icon);

    /// <summary>While the tutorial dims the screen itself, the window's own filter would dim it twice.</summary>
    public void enableFilter(bool enable)
    {
        if (TutorialMainManager.Instance is { IsFilter: true })
            window.filter?.SetActive(enable);
    }

    /// <summary>A dialog that is hidden or destroyed on its way must not leave the screen blocked.</summary>
    protected override void Hidden()
    {
        Object.Pace = null;
        Unblock();
    }

    private void Come()
    {
        _isComing = true;
        ShowHeading();
        if (window.IsCelebration)
            Run(Hush());
        Move(window.IsCelebration ? "Celebrate" : "In", _coming, target =>
        {
            _isComing = false;
            _arrived?.Invoke(target);
            FinishIn?.Invoke();
        });
    }

    /// <summary>Nothing begins before those who celebrate are there. The rarer the news, the longer the breath before it.</summary>
    private IEnumerator Hush()
    {
        Object.Pace = 0;
        yield return Wait.Until(() => !_isComing || !window.AwaitsSomebody);
        if (window.IsRare)
        {
            Object.Pace = 0.4f;
            yield return Wait.Seconds(0.75);
        }
        Object.Pace = null;
    }

    /// <summary>
    /// A dialog that says nothing in its heading has none, sign included, unless its content has one for the window's bar.
    /// </summary>
    private void ShowHeading()
    {
        var text = title?.label?.Text ?? "";
        title?.Object.SetActive(text != "");
        if (text == "" && window.linkUI.GetComponentInChildren<UIDialogTitle>(includeInactive: true)?.label is { } own)
            text = own.Text = Sys.GetFixedString(own) ?? own.Text;
        window.ShowHeading(text);
    }

    /// <summary>Takes the place of a move under way, whose callbacks are dropped.</summary>
    private void Move(string state, GameObjectDelegate? updateDel, GameObjectDelegate finished) =>
        window.Anime.PlayInstead(state, target =>
        {
            Unblock();
            finished(target);
        }, updateDel);

    private void Block()
    {
        if (IsCollider)
            return;
        IsCollider = true;
        AppUICollider.On(this);
    }

    private void Unblock()
    {
        if (!IsCollider)
            return;
        IsCollider = false;
        AppUICollider.Off(this);
    }
}
