namespace K7.Api.User;

/// <summary>A stock of material cards of one kind.</summary>
public sealed class UCardMaterialObject
{
    public int card_id; // key; a card of a material character
    public int num;
}
