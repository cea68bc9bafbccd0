using FilterData = K7.Game.SortFilterCommon.FilterData;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>
/// Base of the sub-screens with a list of cards that the player sorts. The template has the kit's sort buttons, as "SortButtons",
/// and its list of cards.
/// </summary>
public abstract class MemberSortBtn : MemberCommonBase
{
    /// <summary>Base of what runs a screen's list and the buttons around it.</summary>
    public abstract class SortedList
    {
        protected readonly AnimatorObject m_ctrlSortBtn;
        protected readonly BtnSort m_btnSort;
        protected readonly BtnOrder m_btnOrder;
        protected readonly SortDisplay m_sortDisplay;

        /// <summary>Where the cards are shown; a screen with tabs has one for each.</summary>
        protected ScrollViewCtrl m_scrollViewCtrl;

        protected SortedList(SceneObject screen)
        {
            var buttons = screen.Part("SortButtons");
            (m_ctrlSortBtn, m_btnSort, m_btnOrder) = (new(buttons), new(buttons), new(buttons));
            (m_scrollViewCtrl, m_sortDisplay) = (new(screen.Part("CardList")), new(screen));
            m_btnSort.Set(m_btnSort.onBtnSortFilter);
            m_btnOrder.Set(m_btnOrder.onBtnOrder);
        }

        /// <summary>Starts the list anew with these cards, and sorts it as the player left it.</summary>
        /// <param name="sort">Sorts and shows the list, now and whenever the player asks; tells how many it lists.</param>
        /// <param name="finishDel">Runs when the sorted list is there.</param>
        /// <param name="selectList">These wear the frame and their number.</param>
        protected void ShowCards(
            List<MemberCardData> cards, Func<OrderType, SortType, FilterData, int> sort, Action<UCardObject>? onClick,
            Action? finishDel, List<UCardObject>? selectList = null, Action<UCardObject>? onGrayedOutClick = null) =>
            ShowCards(cards.GetUCardObjList(), cards.GetGrayedOutList(), sort, onClick, finishDel, selectList, onGrayedOutClick);

        protected void ShowCards(
            List<UCardObject> cards, List<UCardObject> grayedOutList, Func<OrderType, SortType, FilterData, int> sort,
            Action<UCardObject>? onClick, Action? finishDel, List<UCardObject>? selectList = null,
            Action<UCardObject>? onGrayedOutClick = null)
        {
            Icons.OnEnd();
            m_btnSort.settingSortFilterDel = m_btnOrder.settingSortFilterDel = sort;
            m_scrollViewCtrl.Init(
                cards, onClick, OnBuilt, m_btnSort.OrderType, m_btnSort.SortType, m_btnSort.FilterData, grayedOutList,
                selectList, onGrayedOutClick);

            void OnBuilt()
            {
                m_btnSort.Init(m_btnSort.Sort());
                m_btnOrder.Init();
                finishDel?.Invoke();
            }
        }

        /// <summary>The last step of a sort: hands the rows to the icons, and counts them.</summary>
        /// <param name="shown">What the icons tell.</param>
        protected int ShowSorted(List<UCardObject> rows, SortType shown, FilterData filterData)
        {
            Icons.OnSort(rows, shown, filterData, CardData.refreshPos);
            m_sortDisplay.Init(rows.Count, Scene.ShowsStorage ? SortDisplay.CardType.Storage : SortDisplay.CardType.Member);
            return rows.Count;
        }

        protected static void SetFrame(UCardObject? card, bool isOn) => Icons.SetSelectFrame(card is null ? [] : [card], isOn);

        /// <summary>Shows the list from its top again, after cards have left it.</summary>
        protected void SortAnew()
        {
            CardData.refreshPos = true;
            m_btnSort.Sort();
        }
    }

    /// <summary>Says how the list is sorted and filtered, and lets the player change both.</summary>
    public sealed class BtnSort(SceneObject buttons) : SortFilter(buttons.Part("Btn_Sort"), buttons)
    {
        private readonly LabelBase m_labelSort = new(buttons.Part("Btn_Sort"));

        public void Init(int cardCount) => m_labelSort.Text = SortFilterCommon.SortFilterLabel(SortType, FilterData);

        public void onBtnSortFilter() => Dialogs.CardSortDialogOpen(null, (sortType, filterData) =>
        {
            CardData.refreshPos = true;
            Init(settingSortFilter(OrderType, sortType, filterData));
        }, SortType, FilterData);
    }

    /// <summary>Turns the list round.</summary>
    public sealed class BtnOrder(SceneObject buttons) : SortFilter(buttons.Part("Btn_Order"), buttons)
    {
        public const string DesSpriteName = "SortBtn_Dw";
        public const string AscSpriteName = "SortBtn_Up";

        private readonly Sprite m_spriteOrder = buttons.Part("Btn_Order").Part<Sprite>("Base");

        private bool IsAscending => OrderType == SortFilterCommon.OrderType.Ascending;

        public void Init() => setOrderSprite();

        public void onBtnOrder()
        {
            OrderType = IsAscending ? SortFilterCommon.OrderType.Descending : SortFilterCommon.OrderType.Ascending;
            setOrderSprite();
            CardData.refreshPos = true;
            Sort();
        }

        private void setOrderSprite() => m_spriteOrder.SpriteName = IsAscending ? AscSpriteName : DesSpriteName;
    }
}
