namespace K7.Game;

/// <summary>
/// The header of most screens: LP and SP, and what the kind of screen is about. While it is shown, LP and SP are looked up
/// every frame; the rest when it may have changed.
/// </summary>
public sealed class CommonHeaderManager : CommonMenuPart
{
    [Authored] private LpController m_lpCont = null!;
    [Authored] private SpController m_spCont = null!;
    [Authored] private OthersController m_jewelCont = null!;
    [Authored] private OthersController m_coinCont = null!;
    [Authored] private OthersController m_ticketCont = null!;
    [Authored] private TensionController m_tensionCont = null!;

    public enum TicketType
    {
        Normal,
        Spring,
        Summer,
        Autumn,
        Winter,
        Mix,
    }

    public AppScreen.HeaderType CurrentHeaderType { get; set; }

    public void Init()
    {
        CurrentHeaderType = AppScreen.HeaderType.None;
        Off();
    }

    public void ChangeScene()
    {
        var type = AppScreen.GetHeader(AppSceneManager.NextScreen);
        if (!IsShownFor(type))
            Out();
        else if (type != CurrentHeaderType)
            In(type);
        OnUpdateOthers();
    }

    /// <summary>Shows the counters of the type, each on its own plate.</summary>
    public void SetType(AppScreen.HeaderType type)
    {
        CurrentHeaderType = type;
        m_jewelCont.SetActive(type is AppScreen.HeaderType.Jewel or AppScreen.HeaderType.Jewel_Tension);
        m_coinCont.SetActive(type == AppScreen.HeaderType.Coin);
        m_ticketCont.SetActive(type == AppScreen.HeaderType.Ticket_Tension);
        m_tensionCont.Object.SetActive(type is AppScreen.HeaderType.Ticket_Tension or AppScreen.HeaderType.Jewel_Tension);
    }

    public void In(AppScreen.HeaderType headerType, GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        SetType(headerType);
        if (headerType is AppScreen.HeaderType.None or AppScreen.HeaderType.Footer)
            return;
        Object.SetActive(true);
        Play("In", finishDel, updateDel);
    }

    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        if (CurrentHeaderType is AppScreen.HeaderType.None or AppScreen.HeaderType.Footer)
            return;
        // From now on the next header comes in anew, even while this one is still on its way out.
        CurrentHeaderType = AppScreen.HeaderType.None;
        Play("Out", finishDel, updateDel, () =>
        {
            Hide();
            SetType(AppScreen.HeaderType.None);
        });
    }

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Object.SetActive(true);
        Play("On", finishDel, updateDel);
    }

    public void Off(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("Off", finishDel, updateDel, Hide);

    public void OnUpdate()
    {
        if (!Object.ActiveInHierarchy)
            return;
        m_lpCont.OnUpdate();
        m_spCont.OnUpdate();
    }

    public void OnUpdateOthers()
    {
        m_jewelCont.OnUpdate();
        m_coinCont.OnUpdate();
        m_ticketCont.OnUpdate();
        m_tensionCont.OnUpdate();
    }

    public void ChangeTicket(TicketType type) => m_ticketCont.ChangeTicket(type);

    private static bool IsShownFor(AppScreen.HeaderType type) => type
        is AppScreen.HeaderType.Jewel or AppScreen.HeaderType.Ticket_Tension or AppScreen.HeaderType.Jewel_Tension
        or AppScreen.HeaderType.Coin;
}
