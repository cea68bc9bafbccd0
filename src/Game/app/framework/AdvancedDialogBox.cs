/*
 * Builds a window from the kind that the settings choose, and scrolls its body. On opening, the
 * base calls ReflectSettingParams, then SetForm, which makes decorations and buttons, sets the
 * view and ties the actions to the buttons by name; after that the base hangs up the body and
 * raises the panels. Drags on the body or on its parent end in UpdateScrollView, which works only
 * while scrolling is enabled and both a view and a body are there. The button actions are dropped
 * when the box is destroyed.
 */
using K7.Engine.Assets;
using K7.Engine.Input;
using K7.Game;

namespace TovarLib;

/// <summary>
/// A window with a title, a body that may scroll, buttons and decorations, in one of the kinds that its template lists.
/// </summary>
public sealed class AdvancedDialogBox : AdvancedDialogBase
{
    public const string BUTTON_SET_1_NAME = "Ctrl_BtnSet01";
    public const string BUTTON_SET_2_NAME = "Ctrl_BtnSet02";
    public const string BUTTON_SET_3_NAME = "Ctrl_BtnSet03";
    public const string BUTTON_TAG_OK_NAME = "Window_TagOk";
    public const string BUTTON_TAG_CANCEL_NAME = "Window_TagCancel";
    public const string BUTTON_TAG_CLOSE_NAME = "Window_TagClose";
    public const string BUTTON_TAG_YES_NAME = "Window_TagYes";
    public const string BUTTON_TAG_NO_NAME = "Window_TagNo";
    public const string BUTTON_TAG_AGREE_NAME = "Window_TagAgree";
    public const string BUTTON_TAG_DISAGREE_NAME = "Window_TagDisagree";
    public const string BUTTON_TAG_LIST_NAME = "Window_TagList";
    public const string BUTTON_TAG_PROTOCOL_NAME = "Window_TagTos";
    public const string WEB_VIEW_PREFAB_NAME = "DialogBoxParts_WebView";

    private const string TagName = "Tag";
    private const string ThumbName = "ForeGround";

    [Authored] private SceneObject TitleParent = null!;
    [Authored] private SceneObject BtnParent = null!;
    [Authored] private SceneObject DecorationParent = null!;

    /// <summary>Holds the sprite "ForeGround", which moves, and what lies behind it.</summary>
    [Authored] private SceneObject? ScrollBar;

    [Authored] private DialogBoxType[] DialogBoxKindAry = [];

    private Dictionary<string, Action> m_dicBtnAction = [];
    /// <summary>
    /// Null until SetForm finds a view; without it nothing clips or scrolls here.
    /// </summary>
    private ScrollViewParam? m_scrollView;
    private DialogBoxSettingParams? m_dialogBoxSettingParam;
    private Clipping m_clipping = Clipping.SoftClip;
    private bool m_isEnableScroll;

    /// <summary>What becomes of the part of the body that lies outside its view.</summary>
    public enum Clipping
    {
        None,
        HardClip,
        SoftClip,
    }

    /// <summary>The page that is wanted in the box, if one is.</summary>
    public string? Url { get; private set; }

    protected override enDialogType DialogType => enDialogType.Box;

    /// <summary>How one kind of box looks.</summary>
    [Authored]
    public sealed class DialogBoxType
    {
        public Atlas? BaseSpriteAtlas;
        public string BaseSpriteName = "";
        public Vector2 BaseSpriteSize;
        public ScrollViewParam[] ScrollViewParams = [];
        public Vector2 TitleElementPos;
        public AdvancedDialogElement[] Buttons = [];
        public AdvancedDialogElement[] Decorations = [];
    }

    /// <summary>The part of the window through which the body is seen, and where its bar is.</summary>
    [Authored]
    public sealed class ScrollViewParam
    {
        public Atlas? Atlas;
        public string ForeSpriteName = "";
        public string BackSpriteName = "";
        public Vector2 Offset;
        public Vector2 ViewCenter;
        public Vector2 ViewSize;
        public Vector2 Softness;
        public Vector2 ScrollBarPos;
        public Vector2 ScrollBarSize;
    }

    public sealed class DialogBoxSettingParams : DialogBaseSettingParams
    {
        public int DialogBoxTypeIndex { get; init; }

        /// <summary>
        /// Counts within the ScrollViewParams of the chosen kind, so the same number can mean
        /// another view in another kind.
        /// </summary>
        public int ScrollViewIndex { get; init; }

        /// <summary>The buttons that are there; none without it.</summary>
        public string[] ShowBtnsName { get; init; } = [];

        /// <summary>
        /// The keys are names of button objects below BtnParent. The box uses this very dictionary,
        /// not a copy, and empties it when it is destroyed.
        /// </summary>
        public Dictionary<string, Action> BtnsNameAndAction { get; init; } = [];
    }

    public DialogBoxSettingParams? GetSettingParams() => m_dialogBoxSettingParam;

    public override void ReflectSettingParams(DialogBaseSettingParams settingParams)
    {
        base.ReflectSettingParams(settingParams);
        // Settings of another kind leave null here, and SetForm then does nothing.
        m_dialogBoxSettingParam = settingParams as DialogBoxSettingParams;
    }

    /// <summary>A body that is made to be dragged scrolls.</summary>
    public override void SetBody(SceneObject body)
    {
        base.SetBody(body);
        m_isEnableScroll = false;
        if (body.GetComponent<DragScrollView>() is { Enabled: true })
        {
            // Added to what the body's listener already does, so a drag that begins on the body
            // scrolls like one on the parent.
            body.GetOrAddComponent<TouchListener>().Dragged += (_, way) => UpdateScrollView(way.Y);
            SetIsEnableScroll(true);
        }
        // A body that comes after opening missed SetDrawPriority and is raised here by the same
        // amount. Before opening AddDepth is still 0, so nothing is raised twice.
        foreach (var panel in body.GetComponentsInChildren<Panel>(includeInactive: true))
            panel.Depth += AddDepth;
    }

    public void SetWebView(string url) => Url = url;

    public void SetScrollViewClipping(Clipping clipping)
    {
        m_clipping = clipping;
        // Before there is a view only the choice is kept; SetView calls again and applies it.
        if (m_scrollView is not { } view)
            return;
        var panel = BodyParent.GetOrAddComponent<Panel>();
        panel.ClipCenter = view.ViewCenter + view.Offset;
        panel.ClipSize = clipping == Clipping.None ? default : view.ViewSize;
        panel.ClipSoftness = clipping == Clipping.SoftClip ? view.Softness : default;
    }

    /// <summary>Takes what the buttons do from what the dialog was made with.</summary>
    public void SetButtonEvent() => m_dicBtnAction = m_dialogBoxSettingParam?.BtnsNameAndAction ?? [];

    public void SetTitle(SceneObject title) => Place(title, TitleParent);

    /// <summary>Lets each button do what its name stands for.</summary>
    public void ActivationButton()
    {
        // A button without an entry in the dictionary is left as it is.
        foreach (var button in BtnParent.Children)
            if (m_dicBtnAction.TryGetValue(button.Name, out var action))
                button.GetOrAddComponent<ButtonAction>().SetClickEvent(action);
    }

    public void ClearDelegate() => m_dicBtnAction.Clear();

    /// <summary>Shows and fades buttons by their places; a faded one still works.</summary>
    public void SetVisibleBtns(bool[] flags)
    {
        // Goes by the shorter of the two: with two flags and three buttons the third keeps its
        // alpha. Places are those among BtnParent's children, not those in ShowBtnsName.
        for (var i = 0; i < Math.Min(flags.Length, BtnParent.Children.Count); i++)
            foreach (var sprite in BtnParent.Children[i].GetComponentsInChildren<Sprite>(includeInactive: true))
                sprite.Alpha = flags[i] ? 1 : 0;
    }

    /// <summary>Lets the player drag a body that is higher than its view.</summary>
    public void SetIsEnableScroll(bool isEnabled)
    {
        m_isEnableScroll = isEnabled;
        ScrollBar?.SetActive(isEnabled);
    }

    /// <summary>Moves the body by so much, as far as it goes, and the bar with it.</summary>
    public void UpdateScrollView(float way = 0)
    {
        if (!m_isEnableScroll || m_scrollView is not { } view || GetBody() is not { } body)
            return;
        // The height that doesn't fit: a body of 500 in a view of 300 hides 200, so its y may run
        // from 0 to 200. A body that fits hides 0 and stays at 0.
        var hidden = Math.Max(0, WidgetBounds.Of(body, BodyParent).Size.Y - view.ViewSize.Y);
        var y = Math.Clamp(body.LocalPosition.Y + way, 0, hidden);
        body.LocalPosition = body.LocalPosition with { Y = y };
        if (ScrollBar?.Find(ThumbName)?.GetComponent<Widget>() is not { } thumb)
            return;
        // The thumb takes the visible share of the bar: 300 / (300 + 200) = 0.6, so 150 on a bar
        // of 250.
        var share = view.ViewSize.Y / (view.ViewSize.Y + hidden);
        thumb.Size = view.ScrollBarSize * new Vector2(1, share);
        // A body that fits has no way to go, and dividing by 0 must be avoided.
        var gone = hidden > 0 ? y / hidden : 0;
        // Measured from the bar's middle. On that bar the thumb stands at 50 when y is 0, at 25
        // when y is 50 and at -50 when y is 200.
        thumb.Object.LocalPosition = new Vector3(0, view.ScrollBarSize.Y * (1 - share) * (0.5f - gone), 0);
    }

    public override void SetForm()
    {
        // As uint a negative index becomes huge, so one comparison refuses both ends. The window
        // then keeps its template's looks and gets no buttons from here.
        if (m_dialogBoxSettingParam is not { } box || (uint)box.DialogBoxTypeIndex >= DialogBoxKindAry.Length)
            return;
        var kind = DialogBoxKindAry[box.DialogBoxTypeIndex];
        (BaseSprite.Atlas, BaseSprite.SpriteName, BaseSprite.Size) =
            (kind.BaseSpriteAtlas, kind.BaseSpriteName, kind.BaseSpriteSize);
        TitleParent.LocalPosition = new Vector3(kind.TitleElementPos, 0);
        foreach (var decoration in kind.Decorations)
            decoration.Create(DecorationParent);
        // Each button of the kind is made, and those that ShowBtnsName doesn't list are switched
        // off.
        foreach (var button in kind.Buttons)
            CreateButton(button, Array.IndexOf(box.ShowBtnsName, button.Name) >= 0);
        if ((uint)box.ScrollViewIndex < kind.ScrollViewParams.Length)
            SetView(kind.ScrollViewParams[box.ScrollViewIndex]);
        BodyParent.LocalPosition = default;
        // Must come after the buttons are made and before ActivationButton, which matches the
        // dictionary against the children that exist by then.
        SetButtonEvent();
        ActivationButton();
    }

    /// <summary>
    /// The huge negative way is clamped to 0, which puts a scrolling body at its start and sizes
    /// the thumb.
    /// </summary>
    protected override void OnExecOnOpenAnimStartNextFrame() => UpdateScrollView(float.MinValue);

    protected override void Destroyed()
    {
        ClearDelegate();
        base.Destroyed();
    }

    private void CreateButton(AdvancedDialogElement button, bool isShown)
    {
        if (button.Create(BtnParent) is not { } sprite)
            return;
        sprite.Object.AddComponent<BoxCollider>();
        sprite.Object.AddComponent<PressSink>().Target = sprite.Object;
        sprite.Object.AddComponent<ButtonAction>();
        sprite.Object.SetActive(isShown);
        if (button.Tag?.Create(sprite.Object) is not { } tag)
            return;
        tag.Object.Name = TagName;
        // One above the depth given for the button, so that the button's own picture doesn't cover
        // its tag.
        tag.Depth = button.Depth + 1;
    }

    private void SetView(ScrollViewParam view)
    {
        // Has to be set first, as SetScrollViewClipping returns early without a view.
        m_scrollView = view;
        SetScrollViewClipping(m_clipping);
        if (ScrollBar is not null)
        {
            ScrollBar.LocalPosition = new Vector3(view.ScrollBarPos, 0);
            // Thumb and background both get the full bar size here; UpdateScrollView shortens the
            // thumb later.
            foreach (var sprite in ScrollBar.GetComponentsInChildren<Sprite>(includeInactive: true))
            {
                (sprite.Atlas, sprite.Size) = (view.Atlas, view.ScrollBarSize);
                sprite.SpriteName = sprite.Object.Name == ThumbName ? view.ForeSpriteName : view.BackSpriteName;
            }
        }
        // Covers the same rectangle as the clipping, so drags beside a small body count too.
        var area = BodyParent.GetOrAddComponent<BoxCollider>();
        (area.Center, area.Size) = (new Vector3(view.ViewCenter + view.Offset, 0), new Vector3(view.ViewSize, 0));
        // Assigned, not added, so setting a view again doesn't scroll twice for one drag.
        BodyParent.GetOrAddComponent<TouchListener>().Dragged = (_, way) => UpdateScrollView(way.Y);
    }
}
