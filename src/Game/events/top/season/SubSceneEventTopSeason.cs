/*
 * Gives the base class's steps what a season needs: texts with point names, the keepsake's picture
 * besides the main visual, and EventTopSeasonMain as the page.
 */
namespace K7.Game;

/// <summary>The first screen of a season's event.</summary>
public sealed class SubSceneEventTopSeason(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Normal")
{
    protected override FixedStringAppCategory.ID[] stringIdList => TextsWithPointName;

    protected override void DownloadPage()
    {
        base.DownloadPage();
        EventTopSeasonImgEvItem.DownloadTexture(m_mEvent.item_icon_id ?? 0);
    }

    protected override void InitPage() => CreatePage<EventTopSeasonMain>().Init(m_mEvent, m_subTutorial);
}
