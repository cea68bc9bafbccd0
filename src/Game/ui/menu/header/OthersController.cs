/*
 * Writes one count with digit sprites and separators, the kind of count being chosen by m_type.
 * OnUpdate looks the count up and hands it to SetNumber, which can also be called directly with a
 * number from elsewhere, as the home header does for rank and percentage. ChangeTicket matters for
 * the Ticket type, where it selects the season that is counted.
 */
namespace K7.Game;

/// <summary>Shows how much of one thing the player has, with separators. It changes only when it is told to look.</summary>
public sealed class OthersController : MonoAutoHierarchy
{
    private const string TicketName = "IconTicket0{0}";

    [Part] private Table? m_table;
    [Part("Num_#")] private Sprite?[] m_number = [];
    [Part("Comma_#")] private Sprite?[] m_comma = [];
    [Authored] private OthersType m_type;
    [Authored] private Sprite? m_ticket;
    [Authored] private SceneObject? m_unit;
    private CommonHeaderManager.TicketType m_ticketType;

    public enum OthersType
    {
        Jewel,
        Coin,
        Ticket,
        Rank,
        Tension,
        ScoutLetter,
        ScoutLetterS,
        AllDayTicket,
    }

    /// <summary>Nothing while the player isn't known; the rank is written by whoever shows it.</summary>
    private int? Count => m_type switch
    {
        OthersType.Ticket => TicketCount,
        _ when SysUser.Instance.u_status is null => null,
        OthersType.Jewel => SysUser.DiamondCount,
        OthersType.Coin => SysUser.CoinCount,
        OthersType.Tension => SysUser.Instance.u_status.tension,
        OthersType.ScoutLetter => SysUser.ScoutLetterCount,
        OthersType.ScoutLetterS => SysUser.ScoutLetterS_Count,
        OthersType.AllDayTicket => SysUser.GetItemNum(Sys.ItemID.kAllDayTicket),
        _ => null,
    };

    /// <summary>
    /// Mix falls under the last case, as would a value outside the enum.
    /// </summary>
    private int TicketCount => m_ticketType switch
    {
        CommonHeaderManager.TicketType.Normal => SysUser.TicketCount,
        CommonHeaderManager.TicketType.Spring => SysUser.TicketSpringCount,
        CommonHeaderManager.TicketType.Summer => SysUser.TicketSummerCount,
        CommonHeaderManager.TicketType.Autumn => SysUser.TicketAutumnCount,
        CommonHeaderManager.TicketType.Winter => SysUser.TicketWinterCount,
        _ => SysUser.TicketMixCount,
    };

    /// <summary>
    /// Without a count the digits stay as they are. That is so for Rank, and for the other types
    /// except Ticket while u_status is null.
    /// </summary>
    public void OnUpdate()
    {
        if (Count is { } count)
            SetNumber(count);
    }

    public void SetNumber(int num)
    {
        var face = m_type == OthersType.Rank ? NumberFace.Rank : NumberFace.Gauge;
        // Write returns the count of digits, which decides on the separators: 12345 has five, so
        // the first comma shows and the second, which needs seven, is hidden. The table is laid
        // out last, when it is settled which sprites are visible.
        NumberFace.ShowCommas(m_comma, face.Write(m_number, num));
        m_table?.LayOut();
    }

    public void ChangeTicket(CommonHeaderManager.TicketType type)
    {
        // Set before OnUpdate, which would otherwise count the previous kind of ticket.
        m_ticketType = type;
        OnUpdate();
        // The enum's number is part of the sprite name: Normal gives IconTicket00, Mix
        // IconTicket05.
        if (m_ticket is not null)
            m_ticket.SpriteName = string.Format(null, TicketName, (int)type);
    }

    protected override void Begin() => m_unit?.SetActive(true);
}
