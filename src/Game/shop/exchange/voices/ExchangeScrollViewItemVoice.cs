/*
 * Fills a row of the voice tab from a category's id: its texts, its team icons, the number of sets
 * left and the picture. All of it comes from the category's stored state, so that must be counted
 * anew before the row is refreshed. The button opens the sets dialog for the same category.
 */
using K7.Engine.Graphics;
using TovarLib;
using ExchangeId = K7.Game.FixedStringAppStringExchange.ID;

namespace K7.Game;

/// <summary>A category of voice sets, with the teams whose sets can still be had.</summary>
public sealed class ExchangeScrollViewItemVoice : CommonCamScrollViewItem
{
    [Authored] private Picture m_iconAf = null!;
    [Authored] private Label m_labelYear = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_info = null!;
    [Authored] private Label m_labelExchangeableSets = null!;
    [Authored] private CommonButton m_button = null!;
    [Authored] private WidgetColorContainer[] m_seasonIcon = [];

    public override void InsideCallBack(int id)
    {
        // The id is that of a category, not of an offer, and must be in the scene's list.
        var category = AppSceneExchange.Instance!.exchangeVoiceCategoryDataList.Find(each => each.categoryId == id)!;
        m_labelYear.Write(category.yearName);
        m_labelName.Write(category.name);
        m_info.Write(category.explain);
        var isCast = category.voiceType == Sys.Filter.VoiceType.Cast;
        foreach (var (index, team) in m_seasonIcon.Index())
        {
            team.Object.SetActive(!isCast);
            // The icons stand in the order of the team numbers, which begin at 1: icon 0 asks for
            // team 1. Color 0 is for a team with a set left, 1 for one without.
            team.ApplyColorIndex = category.HasSetOf(index + 1) ? 0 : 1;
        }
        m_labelExchangeableSets.Write(
            ShopText.Of(isCast ? ExchangeId.Ec_ExchangeableSets : ExchangeId.Ec_Exchangeable, category.countGettable));
        m_button.SetAvailable(category.countGettable > 0);
        m_button.SetDelegate(_ => ExchangeDialogManager.Instance?.InVoicePackageDialog(category));
        // The first offer lends the category its picture, so the list must not be empty.
        var first = category.mExchangeObjList[0].Reward();
        m_iconAf.Texture =
            AppResourceManager.Load<Texture>(SysPath.GetIcon(first.type, first.option_id), AppSceneExchange.TagName);
    }

    public override void OutsideCallBack(int id)
    {
    }
}
