using K7.Engine.Input;

namespace K7.Game;

/// <summary>The picture of a reward in a list. That of a card shows the card when it is tapped or held.</summary>
public sealed class RewardPicture : CommonTextureObject
{
    public static void Download(ItemEventInfoObject?[]? goods, string tagName)
    {
        SysDownload.DownloadItemEventInfoArray(goods, tagName);
        foreach (var good in goods ?? [])
            if (CardOf(good) is { } cardId)
                SysDownload.DialogCardDetail(cardId, tagName);
    }

    public void Show(ItemEventInfoObject good, string tagName)
    {
        SetTexture(SysPath.GetIcon(good.type, good.option_id), tagName);
        Action? open = CardOf(good) is { } cardId ? () => StaticDialog.CardDetail_InScoutCard(cardId) : null;
        Object.OnTapOrHold(open);
        GetComponent<BoxCollider>()!.Enabled = open is not null; // other pictures leave the touch to their row
    }

    private static int? CardOf(ItemEventInfoObject? good) => good?.type == (int)Sys.ItemType.Card ? good.option_id : null;
}
