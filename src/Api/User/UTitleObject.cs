namespace K7.Api.User;

/// <summary>A title the player has obtained.</summary>
public sealed class UTitleObject
{
    public int title_id; // key
    public int receipt_flag; // above 0 once the title's reward has been received
}
