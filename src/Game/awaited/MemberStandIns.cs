namespace K7.Game;

// These stand where the screens of the members will be: whoever brings a type of this name deletes its stand-in here.

public sealed class MemberCardData;

public sealed class MemberCardDataManager : MonoSingleton<MemberCardDataManager>
{
    public List<MemberCardData> memberCardDataList { get; } = [];

    public List<MemberCardData> storageCardDataList { get; } = [];
}

public static class MyMemberCardDataExtensions
{
    /// <summary>Takes over what has changed about the card.</summary>
    public static void Update(this List<MemberCardData> cards, UCardObject u_card)
    {
    }
}
