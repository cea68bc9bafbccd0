namespace K7.Game;

/// <summary>The first screen of a season's event that is played again.</summary>
public sealed class SubSceneEventTopRevivalSeason(MEventObject mEvent)
    : SubSceneEventTopRevival<EventTopRevivalSeasonMain>(mEvent, "Event_Revival_Normal")
{
    protected override FixedStringAppCategory.ID[] stringIdList => TextsWithPointName;

    protected override void DownloadPage()
    {
        base.DownloadPage();
        EventTopSeasonImgEvItem.DownloadTexture(m_mEvent.item_icon_id ?? 0);
    }
}
