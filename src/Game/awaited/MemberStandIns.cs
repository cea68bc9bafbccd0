namespace K7.Game;

// These stand where the contents of the troupe's confirmations will be: whoever brings a type of this name deletes its stand-in.

public sealed class MemberConfirmPartner : Component
{
    public void OnStart(List<PartnerInfo> partnerInfoList, string label)
    {
    }

    public sealed record PartnerInfo(int cardId, int ultimate);
}

public sealed class MemberConfirmSale : Component
{
    public void OnStart(List<UCardObject> cards, int addCoin)
    {
    }
}

public sealed class MemberConfirmMove : Component
{
    public enum DialogType
    {
        MemberList,
        StorageList,
    }

    public void OnStart(List<UCardObject> cards, DialogType type)
    {
    }
}

public sealed class MemberUltimateLimitScrollView : Component
{
    public void Init(MBloomGroupUltimateLimitedObject[] limitedBloomGroups)
    {
    }

    public void BeforeIn()
    {
    }
}
