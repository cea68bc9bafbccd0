using K7.Engine.Input;

namespace K7.Game;

/// <summary>The small things that sub-screens are made of. Each is made around an object of the screen's template.</summary>
public abstract partial class MemberCommonBase
{
    public class LabelBase(SceneObject label)
    {
        private readonly Label m_label = label.GetComponentInChildren<Label>(includeInactive: true)!;

        public string Text
        {
            get => m_label.Text;
            set => m_label.Write(value);
        }
    }

    public class ButtonBase(SceneObject button)
    {
        public BoxCollider Col { get; } = button.GetComponentInChildren<BoxCollider>(includeInactive: true)!;

        /// <summary>Adds to what a tap does; so it is called once, when the screen comes alive.</summary>
        public void Set(Action? del) => AppClickSoundEventClick.Get(Col.Object).Clicked += _ => del?.Invoke();
    }

    /// <summary>A button that takes no taps while it is greyed out.</summary>
    public class ButtonGrayedOut(SceneObject button) : ButtonBase(button)
    {
        private readonly SceneObject? m_labelSBtn = button.GetComponentInChildren<Label>(includeInactive: true)?.Object;
        private readonly SceneObject? m_btn = button.FindDeep("Base");

        public void GrayedOut() =>
            MemberManager.ButtonGrayedOutSet(Col.Object, m_labelSBtn, m_btn, MemberManager.BtnGrayedOutType.ON);

        public void GrayedOutRelease() =>
            MemberManager.ButtonGrayedOutSet(Col.Object, m_labelSBtn, m_btn, MemberManager.BtnGrayedOutType.OFF);

        public void Enable(bool enable)
        {
            if (enable)
                GrayedOutRelease();
            else
                GrayedOut();
        }
    }

    /// <summary>A part of the screen that comes in and goes out. It leaves the touch blocker alone.</summary>
    public class AnimatorObject(SceneObject part)
    {
        private readonly Animator? m_anime = part.GetComponentInChildren<Animator>(includeInactive: true);
        private Action? m_finishDel;

        public SceneObject? Obj => m_anime?.Object;

        public AnimatorHelper? Anime => AnimatorHelper.Get(m_anime);

        public void In(Action? finishDel = null) => Play("In", finishDel);

        public void Out(Action? finishDel = null) => Play("Out", finishDel);

        public void On(Action? finishDel = null) => Play("On", finishDel);

        public void Off(Action? finishDel = null) => Play("Off", finishDel);

        /// <summary>
        /// Brings the part or takes it away at once, as a change of tabs does. One that is away doesn't move with the screen.
        /// </summary>
        public void Show(bool show)
        {
            part.SetActive(show);
            if (show)
                On();
        }

        public void onFinish() => m_finishDel?.Invoke();

        private void Play(string state, Action? finishDel)
        {
            m_finishDel = finishDel;
            Anime?.PlayInstead(state, _ => onFinish());
        }
    }

    /// <summary>A button on a part that moves.</summary>
    public class ButtonAnimator(SceneObject button, SceneObject part) : ButtonBase(button)
    {
        private readonly AnimatorObject m_anime = new(part);

        public SceneObject? Obj => m_anime.Obj;

        public AnimatorHelper? Anime => m_anime.Anime;

        public void In(Action? finishDel = null) => m_anime.In(finishDel);

        public void Out(Action? finishDel = null) => m_anime.Out(finishDel);

        public void On(Action? finishDel = null) => m_anime.On(finishDel);

        public void Off(Action? finishDel = null) => m_anime.Off(finishDel);

        public void onFinish() => m_anime.onFinish();
    }

    /// <summary>How the list on the screen is sorted and filtered.</summary>
    public class SortFilter(SceneObject button, SceneObject part) : ButtonAnimator(button, part)
    {
        /// <summary>Sorts the list and shows it anew; tells how many cards it lists.</summary>
        public Func<SortFilterCommon.OrderType, SortFilterCommon.SortType, SortFilterCommon.FilterData, int>?
            settingSortFilterDel;

        public SortFilterCommon.OrderType OrderType
        {
            get => (SortFilterCommon.OrderType)AppGlobalManager.GetInt(OrderKey, (int)DefaultOrderType);
            set => AppGlobalManager.SetInt(OrderKey, (int)value);
        }

        public SortFilterCommon.SortType SortType
        {
            get => (SortFilterCommon.SortType)AppGlobalManager.GetInt(SortKey, (int)DefaultSortType);
            set => AppGlobalManager.SetInt(SortKey, (int)value);
        }

        /// <summary>A filter names the characters that pass, so it is forgotten when there are others by now.</summary>
        public SortFilterCommon.FilterData FilterData
        {
            get
            {
                var (guard, count) = ("Key_Charactor_Count_Member" + FilterKey, SysMaster.Instance.m_chara?.Length ?? 0);
                if (AppGlobalManager.GetInt(guard, count) != count)
                    AppGlobalManager.DeleteObject(FilterKey);
                AppGlobalManager.SetInt(guard, count);
                return AppGlobalManager.GetObject(FilterKey, null) as SortFilterCommon.FilterData ?? new();
            }
            set => AppGlobalManager.SetObject(FilterKey, value);
        }

        public int Sort() => settingSortFilter(OrderType, SortType, FilterData);

        public int settingSortFilter(
            SortFilterCommon.OrderType orderType, SortFilterCommon.SortType sortType, SortFilterCommon.FilterData filterData)
        {
            (OrderType, SortType, FilterData) = (orderType, sortType, filterData);
            return settingSortFilterDel?.Invoke(orderType, sortType, filterData) ?? 0;
        }

        public void RefreshSortFilterSetting()
        {
            AppGlobalManager.DeleteInt(SortKey);
            AppGlobalManager.DeleteInt(OrderKey);
            AppGlobalManager.DeleteObject(FilterKey);
        }
    }

    /// <summary>A list that scrolls; mostly of cards, which show their detail when they are held.</summary>
    public class ScrollViewCtrl(SceneObject list)
    {
        public SceneObject CamScrollView { get; } = list;

        public SceneObject LinkItem { get; } = list.Part("Items");

        public UIScrollViewCamera UIScrollViewCamera { get; } =
            list.GetComponentInChildren<UIScrollViewCamera>(includeInactive: true)!;

        /// <param name="cards">All that the list may show until it is started again.</param>
        /// <param name="finishDel">Runs once the icons are there: some frames later the first time, afterwards at once.</param>
        /// <param name="selectList">These wear the frame and their number.</param>
        public void Init(
            List<UCardObject> cards, Action<UCardObject>? onClick, Action? finishDel, SortFilterCommon.OrderType orderType,
            SortFilterCommon.SortType sortType, SortFilterCommon.FilterData filterData, List<UCardObject>? grayedOutList = null,
            List<UCardObject>? selectList = null, Action<UCardObject>? onGrayedOutClick = null) => Icons.OnStart(
            LinkItem, cards, sortType, filterData, UIScrollViewCamera, onClick, Dialogs.ProfileDialogOpen, AppSceneMember.TagName,
            finishDel, grayedOutList, CardData.LessonRibbonList, CardData.FavoriteRibbonList, CardData.LeadRibbonList,
            CardData.SetRibbonList, selectFrameList: selectList, badgeCountList: selectList,
            eventBoostCardObjectList: [.. SysMaster.Instance.m_event_boost_card ?? []], clickGreyedOut: onGrayedOutClick);

        public void Enable(bool enable) => CamScrollView.SetActive(enable);
    }

    /// <summary>How many cards a list shows, and the words for one that shows none.</summary>
    /// <param name="screen">Holds a "Label_Blank", and may hold a "Label_CardNum".</param>
    public class SortDisplay(SceneObject screen)
    {
        private readonly SceneObject m_blankText = screen.Part("Label_Blank");
        private readonly Label? m_labelCardNum = screen.FindDeep("Label_CardNum")?.GetComponent<Label>();

        public enum CardType
        {
            Member,
            Storage,
        }

        public void Init(int cardCount, CardType cardType)
        {
            CheckBrank(cardCount);
            if (cardType is CardType.Member or CardType.Storage)
                m_labelCardNum?.Write(
                    $"{cardCount}/{(cardType == CardType.Member ? Manager.MaxPossessionMember : Manager.MaxPossessionStorage)}");
        }

        public void CheckBrank(int cardCount) => Enable(cardCount == 0);

        public void Enable(bool enable) => m_blankText.SetActive(enable);
    }
}
