using System.Collections;

namespace K7.Game;

/// <summary>Base of the unit screen's tabs: a row for each unit of one kind, made once, of which one is on show.</summary>
public abstract class MemberUnitCommon : MonoAutoHierarchy
{
    private const int NotBuilt = -1;

    private UIScrollViewCamera? m_uiScrollViewCamera;
    private UnitCreate? m_unitCreate;
    private LabelSet? m_unitLabelSetDel;

    protected MemberUnitCommon() => IsResting = true;

    /// <summary>Tells the screen which unit is on show.</summary>
    /// <param name="currentUnitNum">From 0.</param>
    public delegate void LabelSet(int currentUnitNum, string unitName, long?[] cardNumList, bool nowLessonFlag);

    public abstract Sys.UnitType UnitType { get; }

    protected static MemberDialogManager Dialogs => MemberDialogManager.Instance!;

    /// <summary>The unit on show, from 0.</summary>
    protected int CurrentUnitNum { get; private set; } = NotBuilt;

    protected int DeckNo => CurrentUnitNum + 1;

    protected string UnitName => MemberDecks.NameOf(UnitType, DeckNo) ?? "";

    protected long?[] Cards => MemberDecks.CardsOf(UnitType, DeckNo);

    protected MemberUnitItem Row => m_unitCreate!.UnitItemList[CurrentUnitNum];

    /// <summary>Shows the tab, unless it is shown.</summary>
    public void Init(LabelSet del)
    {
        if (Object.ActiveSelf)
            return;
        SetActive(true);
        m_unitLabelSetDel = del;
        if (CurrentUnitNum == NotBuilt)
            Build();
        ShowDeck();
    }

    /// <summary>Hides the tab; the next visit begins with the first unit.</summary>
    public virtual void Relase()
    {
        CurrentUnitNum = NotBuilt;
        m_uiScrollViewCamera?.Refresh(true);
        SetActive(false);
    }

    /// <summary>Whether the unit holds a lesson that isn't finished.</summary>
    protected bool IsInLesson(int deckNo) => UnitType == Sys.UnitType.Lesson && deckNo == UnitCreate.ContinueDeckNo;

    /// <summary>Writes all that is told of the unit on show.</summary>
    protected virtual void ShowDeck() => m_unitLabelSetDel?.Invoke(CurrentUnitNum, UnitName, Cards, IsInLesson(DeckNo));

    protected virtual void FillRow(MemberUnitItem row, int index) =>
        row.UnitInitData(UnitType, index, ShowDeck, IsInLesson(index + 1));

    /// <summary>Makes these the cards of the unit on show.</summary>
    protected void recommendSet(List<long> cardNums)
    {
        MemberDecks.Edit(UnitType, DeckNo, cardNums.Cast<long?>());
        FillRow(Row, CurrentUnitNum);
    }

    private void Build()
    {
        CurrentUnitNum = 0;
        m_uiScrollViewCamera ??= Object.GetComponentInChildren<UIScrollViewCamera>();
        if (m_uiScrollViewCamera is not null)
            m_uiScrollViewCamera.pageChangeCallBack = page =>
            {
                CurrentUnitNum = page - 1;
                ShowDeck();
            };
        m_unitCreate ??= new UnitCreate(Object.Part("Items"));
        AppLoading.While(Run(m_unitCreate.Init(UnitType, m_uiScrollViewCamera, null, FillRow, null)));
    }

    /// <summary>A tab above the units, whose picture says whether it is on.</summary>
    public sealed class TabBase(SceneObject m_col)
    {
        public void Set(Action del_) => m_col.OnTap(del_, AppSound.BasicSeCue.Tab);

        public void SpriteSet(string spriteName_)
        {
            m_col.GetComponent<Sprite>()!.SpriteName = spriteName_;
            m_col.GetComponentInChildren<TovarLib.UILabelColorContainer>()!.ApplyColorIndex = spriteName_.EndsWith('1') ? 2 : 0;
        }
    }

    /// <summary>Makes the rows of one kind of unit.</summary>
    public sealed class UnitCreate(SceneObject m_linkItem)
    {
        public static int ContinueDeckNo => MemberManager.Instance!.continueDeckNo;

        public List<MemberUnitItem> UnitItemList { get; } = [];

        /// <summary>Fills one row in a frame. Does nothing when the rows are there.</summary>
        public IEnumerator Init(
            Sys.UnitType unitType_, UIScrollViewCamera? uiScrollViewCamera_, Action? updateLabelSet_,
            Action<MemberUnitItem, int> eachUnitDel_, Action? finishDel_)
        {
            if (m_linkItem.Children.Count > 0)
                yield break;
            var (count, template) = unitType_ switch
            {
                Sys.UnitType.Performance => ((int)Sys.DeckVariety.Performance, "Member_Unit_Item"),
                Sys.UnitType.Lesson => ((int)Sys.DeckVariety.Lesson, "Member_Unit_Item"),
                Sys.UnitType.Favorite => ((int)Sys.DeckVariety.Favorite, "Member_Unit_Item2"),
                _ => (0, ""),
            };
            for (var number = 1; number <= count; number++)
            {
                var row = AppUIManager.CreateInstance(AppSceneMember.Templates + template, m_linkItem, AppSceneMember.TagName);
                row.Name = $"Unit_{number}";
                UnitItemList.Add(row.GetComponent<MemberUnitItem>()!);
            }
            uiScrollViewCamera_?.Reposition();
            foreach (var (index, row) in UnitItemList.Index())
            {
                eachUnitDel_(row, index);
                yield return null;
            }
            finishDel_?.Invoke();
        }
    }
}
