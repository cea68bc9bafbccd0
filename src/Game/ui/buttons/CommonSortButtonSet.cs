namespace K7.Game;

/// <summary>The two buttons over a list: one says by what it is sorted, the other one, an arrow, turns the order round.</summary>
public sealed class CommonSortButtonSet : CommonAnimatorObject
{
    private const string SpriteNameUp = "SortBtn_Up";
    private const string SpriteNameDown = "SortBtn_Dw";

    [Part("Btn_Main")] private CommonButton? m_buttonMain;
    [Part("Btn_Sub")] private CommonButton? m_buttonSub;
    private ArrowType m_currentArrow = ArrowType.Down;
    private Action? onClickMainCallBack;
    private Action<ArrowType>? onClickSubCallBack;

    public enum ArrowType
    {
        Up,
        Down,
    }

    public void SetDelegateMain(Action? onClick)
    {
        onClickMainCallBack = onClick;
        m_buttonMain?.SetDelegate(state =>
        {
            if (state != CommonButton.State.GreyedOut)
                onClickMainCallBack?.Invoke();
        });
    }

    /// <param name="onClick">Told the new order, which the arrow shows already.</param>
    public void SetDelegateSub(Action<ArrowType>? onClick)
    {
        onClickSubCallBack = onClick;
        m_buttonSub?.SetDelegate(state =>
        {
            if (state == CommonButton.State.GreyedOut)
                return;
            SetArrow(m_currentArrow == ArrowType.Up ? ArrowType.Down : ArrowType.Up);
            onClickSubCallBack?.Invoke(m_currentArrow);
        });
    }

    public void SetLabel(string text) => m_buttonMain?.SetLabel(text);

    public void SetArrow(ArrowType type)
    {
        m_currentArrow = type;
        m_buttonSub?.SetSprite(type == ArrowType.Up ? SpriteNameUp : SpriteNameDown);
    }
}
