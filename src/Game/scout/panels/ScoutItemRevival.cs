/*
 * Lets the player trade a medal for an earlier card of the same rarity. The first press asks the
 * server for the scout's cards and wraps them in RevaivalData; later presses reuse them. One list
 * dialog with a tab per ButtonType serves the three buttons, and a tab's rows are filled at its
 * first opening, after the icons have been downloaded.
 */
using System.Collections;
using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Period = K7.Game.Sys.kScoutlimitedPeriodType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>The revival panel: earlier cards, each once, for a medal of their rarity.</summary>
public sealed class ScoutItemRevival : ScoutItemBase
{
    /// <summary>
    /// Tabs whose rows have been requested already; dialogViewSet skips download and filling for
    /// them.
    /// </summary>
    private readonly HashSet<ButtonType> m_filled = [];
    private RevaivalData? revaivalData;
    private UIDialog? m_scoutRevaialListDialog;
    private DialogContWScoutScroll m_dialogContWScoutScroll = null!;

    /// <summary>
    /// The order is a contract: the values index Boxes, Buttons and the dialog's tabs, and RarityOf
    /// counts down from SSR by them.
    /// </summary>
    public enum ButtonType
    {
        SSR,
        SR,
        R,
    }

    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        foreach (var type in Enum.GetValues<ButtonType>())
        {
            Boxes[(int)type].SetInfo(ScoutTexts.Number(Medals(type)),
                ScoutTexts.Of(Sc.Sc_InfoSet04, SysString.GetRarityName(RarityOf(type)), ScoutTexts.Of(Cmn.RevivalMedal)));
            Buttons[(int)type].SetDelegate(_ => Press(type));
        }
    }

    private static int RarityOf(ButtonType type) => (int)Sys.Rarity.SSR - (int)type;

    private static int Medals(ButtonType type) => type switch
    {
        ButtonType.SSR => Manager.revaivalMedalSSR,
        ButtonType.SR => Manager.revaivalMedalSR,
        _ => Manager.revaivalMedalR,
    };

    private static IEnumerator cardSet(
        DialogContWScoutScroll dialog, List<RevaivalData.CardData> cards, int medals, int scoutId, ButtonType view, Action finish)
    {
        // Waits for the icons first, so that the rows find them when they are filled; finish then
        // opens the dialog.
        yield return ScoutManager.DownloadIcons(cards.Select(card => card.CardId));
        dialog.Fill((int)view, cards.Count, (i, row) => row.CardSettingRivaival(cards[i].CardId, cards[i].Rest, medals, scoutId));
        finish();
    }

    private void Press(ButtonType type)
    {
        // Open reads the field, which is assigned only when the constructor has returned, so the
        // server's answer has to come later than that.
        if (revaivalData is null)
            revaivalData = new RevaivalData(m_scoutId, Open);
        else
            Open();

        void Open() => revaivalChoiceScoutDialogOpen(revaivalData!.Of(RarityOf(type)), m_scoutId, type, Medals(type) > 0);
    }

    private void revaivalChoiceScoutDialogOpen(List<RevaivalData.CardData> cards, int scoutId, ButtonType type, bool hasMedal)
    {
        if (m_scoutRevaialListDialog is null)
        {
            m_scoutRevaialListDialog = ScoutManager.CreateListDialog(isKept: true);
            m_dialogContWScoutScroll = m_scoutRevaialListDialog.ui!.GetComponent<DialogContWScoutScroll>()!;
            m_dialogContWScoutScroll.HideTabs();
        }
        dialogViewSet(type, cards, () => ScoutManager.OpenListDialog(m_scoutRevaialListDialog, hasMedal));
    }

    private void dialogViewSet(ButtonType type, List<RevaivalData.CardData> cards, Action finish)
    {
        m_dialogContWScoutScroll.Show((int)type);
        // Add is false for a type that is already in the set, which makes this a once-only fill.
        if (m_filled.Add(type))
            Manager.Run(cardSet(m_dialogContWScoutScroll, cards, Medals(type), m_scoutId, type, finish));
        else
            finish();
    }

    /// <summary>The scout's cards by rarity, with those that were taken at the end.</summary>
    public sealed class RevaivalData
    {
        private ILookup<int, CardData>? m_cards;

        /// <param name="finish">Runs when the server has told the cards.</param>
        public RevaivalData(int scoutId, Action finish) => SysRequestScout.ChangeList(scoutId, DialogNetworkError.OrTop(() =>
        {
            cardDataCreate(SysRequest.Store.ScoutChangelist?.body?.scout_card_id_list ?? []);
            finish();
        }));

        public List<CardData> CardDataListSSR => Of((int)Sys.Rarity.SSR);

        public List<CardData> CardDataListSR => Of((int)Sys.Rarity.SR);

        public List<CardData> CardDataListR => Of((int)Sys.Rarity.R);

        /// <summary>
        /// Rest 1 sorts before 0, then the lower ChraraId comes first. Before the answer, or for a
        /// rarity without cards, the list is empty.
        /// </summary>
        public List<CardData> Of(int rarity) =>
            [.. (m_cards?[rarity] ?? []).OrderByDescending(card => card.Rest).ThenBy(card => card.ChraraId)];

        private void cardDataCreate(int[] cardIds)
        {
            // In these rows option_id is matched with card ids; a card found here gets Rest 0, the
            // others 1.
            var taken = ScoutLimits.Used(null, Period.RevivalTrade).Select(row => row.option_id).ToHashSet();
            m_cards = cardIds.Select(SysMaster.GetCardObject).OfType<MCardObject>()
                .ToLookup(card => card.rarity,
                    card => new CardData(card.card_id, card.chara_id, taken.Contains(card.card_id) ? 0 : 1));
        }

        public sealed record CardData(int CardId, int ChraraId, int Rest);
    }
}
