/*
 * Fills one row of an exchange list from an offer's id, and opens the dialog that its button or
 * icons call for. InsideCallBack looks the offer up, shows its materials and reward, writes the
 * time and the count that are left, and works out how many exchanges the player can make now. That
 * number decides whether the button works and which dialog a press opens. The delegates keep the
 * values of the moment the row was filled, so after an exchange the row must be filled again.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ExchangeId = K7.Game.FixedStringAppStringExchange.ID;

namespace K7.Game;

/// <summary>One offer: what it takes, what it gives, how long and how often. A template may leave parts out.</summary>
public sealed class ExchangeScrollViewItem : CommonCamScrollViewItem
{
    [Authored] private ExchangeItemIcon m_iconBf01 = null!;
    [Authored] private ExchangeItemIcon? m_iconBf02;
    [Authored] private ExchangeItemIcon m_iconAf = null!;
    [Authored] private Label? m_labelYear;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label? m_info;
    [Authored] private ExchangeCardParam? m_param;
    [Authored] private Label m_labelLimit = null!;
    [Authored] private Label m_labelRest = null!;
    [Authored] private CommonButton m_button = null!;
    [Authored] private CommonSpriteObject? m_back;

    private static ExchangeDialogManager Dialogs => ExchangeDialogManager.Instance!;

    /// <summary>
    /// Whole days from one day up, whole hours below that: 2 days and 5 hours reads as 2 days, 5
    /// hours and 40 minutes as 5 hours. A span that has run out has negative hours, which count as
    /// 0.
    /// </summary>
    public static string getLimitedString(TimeSpan left) => left.Days < 1
        ? ShopText.Of(ExchangeId.Ec_InfoSet01, Math.Max(0, left.Hours), SysString.GetCommon(CommonId.UnitHour))
        : ShopText.Of(ExchangeId.Ec_InfoSet01, left.Days, SysString.GetCommon(CommonId.UnitDay));

    public override void InsideCallBack(int id)
    {
        var offer = SysMaster.GetExchangeObject(id)!;
        var (materials, reward, remaining) = (offer.from!.item_event_info!, offer.Reward(), offer.Remaining());
        // An offer has at least one material. Where there is no second, this gives null and Show
        // hides its icon.
        var (first, second) = (materials[0], materials.ElementAtOrDefault(1));
        Show(m_iconBf01, first);
        Show(m_iconBf02, second);
        Show(m_iconAf, reward);
        Describe(offer, reward);
        m_labelLimit.Write(offer.exchange_type == (int)AppSceneExchange.LimitType_Ex.Limited
            ? getLimitedString(SysRequest.StringToDate(offer.ed_date) - AppUser.Date)
            : ShopText.Of(ExchangeId.Ec_LimitOff));
        // Null means without limit and 0 means used up; only the other numbers are a real rest to
        // be read out.
        m_labelRest.Write(ShopText.Of(
            remaining switch { null => ExchangeId.Ec_InfoSet04, 0 => ExchangeId.Ec_InfoSet03, _ => ExchangeId.Ec_InfoSet02 },
            remaining));

        // The scarcer material decides: 10 held at 3 each allow 3 exchanges, 4 held at 2 each
        // allow 2, so the result is 2.
        var affordable = materials.Take(2).Min(Affordable);
        // Without a limit int.MaxValue stands in, so that the materials alone set the bound.
        var most = Math.Min(affordable, remaining ?? int.MaxValue);
        m_button.SetAvailable(most >= 1);
        m_button.SetDelegate(_ => onPressButton());

        void onPressButton()
        {
            // With a single exchange possible there is no number to choose, so a plain
            // confirmation is enough.
            if (most < 2)
                Dialogs.InConfirmExchange(1, id, first, second, reward);
            else
                Dialogs.InCountExchange(affordable, remaining, id, first, second, reward);
        }
    }

    public override void OutsideCallBack(int id)
    {
    }

    /// <summary>
    /// The division drops the remainder: 7 held at 3 each give 2. A cost of 0 gives 0 instead of
    /// dividing by zero, and through Min that makes the whole offer unavailable.
    /// </summary>
    private static int Affordable(ItemEventInfoObject material) =>
        material.num == 0 ? 0 : (int)(SysUser.GetRewardItemCount(material.type, material.option_id) / material.num);

    /// <summary>
    /// Either side may be missing: the template may have no such icon, or the offer no such
    /// material. An icon without a good is hidden before the return, since the row may have shown
    /// one earlier.
    /// </summary>
    private static void Show(ExchangeItemIcon? icon, ItemEventInfoObject? good)
    {
        icon?.SetActive(good is not null);
        if (icon is null || good is null)
            return;
        icon.Setup(good, AppSceneExchange.TagName);
        icon.SetDelegate(() => onClickIcon(good));
    }

    private static void onClickIcon(ItemEventInfoObject good)
    {
        // Kinds that are not listed open nothing when pressed.
        switch ((Sys.ItemType)good.type)
        {
            case Sys.ItemType.ConsumeItem or Sys.ItemType.TrainingItem or Sys.ItemType.OthersItem:
                Dialogs.InItemInfo(good);
                break;
            case Sys.ItemType.VoiceSet:
                Dialogs.InViceSet(good);
                break;
            case Sys.ItemType.Card:
                Dialogs.InCardDetail(good);
                break;
        }
    }

    /// <summary>
    /// A card shows its parameters in place of the text, so the two are switched against each
    /// other. A voice set takes its text from another table than the other goods, and adds the year
    /// and the team's background.
    /// </summary>
    private void Describe(MExchangeObject offer, ItemEventInfoObject reward)
    {
        var (type, id, textId) = ((Sys.ItemType)reward.type, reward.option_id ?? 0, (int)offer.exchange_explanation_id);
        m_labelName.Write(ExchangeOffers.NameOf(reward));
        m_param?.SetActive(type == Sys.ItemType.Card);
        m_info?.Object.SetActive(type != Sys.ItemType.Card);
        if (type == Sys.ItemType.Card)
            m_param?.Show(id, AppSceneExchange.Instance!.BoostList.Exists(boost => boost.card_id == id && boost.boost_type != 0));
        else if (type != Sys.ItemType.VoiceSet)
            m_info?.Write(SysString.GetItemText(textId));
        else
        {
            m_info?.Write(SysString.GetD_VoiceText(textId));
            m_labelYear?.Write(ExchangeOffers.YearName(ExchangeOffers.YearOf(id)));
            m_back?.SetSpriteInt(SysMaster.GetVoicePackageObject(id)?.team_type ?? 0);
        }
    }
}
