/*
 * Filters one list by time limit and by kind, and offers the choice in a dialog. The result is
 * IdxList, the places of the rows that pass, which only Execute works out. A confirmed choice
 * isn't applied here: confirm reports it through m_change, and PresentMainFilter answers by
 * calling Change, which stores the choice and runs the filter. A subclass supplies the dialog's
 * content and says which list of PresentData is meant.
 */
using static K7.Game.PresentString.Reward;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>The filter of one list, with the dialog in which it is chosen.</summary>
public abstract class PresentMainFilterBase : PresentMainFilterDialog
{
    private readonly Term m_term = new();
    private readonly Kind m_kind = new();
    private Action<Term.Type, Kind.Type>? m_change;
    /// <summary>
    /// Null when the dialog's content has no group for the term; the choice is then All.
    /// </summary>
    private CommonFilterButtons? m_termButtons;
    private CommonFilterButtons m_kindButtons = null!;

    /// <summary>Nothing until the filter is first set.</summary>
    public List<int>? IdxList { get; private set; }
    /// <summary>
    /// An empty result counts as created, too.
    /// </summary>
    public bool IsCreate => IdxList is not null;
    public virtual string TermName => Term.GetString(m_term.Current);
    public string KindName => Kind.GetString(m_kind.Current);

    protected abstract (UIDialog.Window Window, string Path) Content { get; }

    /// <summary>Says who hears of a choice that was confirmed.</summary>
    public void ChangeEvent(Action<Term.Type, Kind.Type> change) => m_change = change;

    /// <summary>
    /// Stores the choice without running it, so the old places remain until Execute. The empty list
    /// made at the first call is what lets Execute run at all.
    /// </summary>
    public void SetFilter(Term.Type term, Kind.Type kind) =>
        (IdxList, m_term.Current, m_kind.Current) = (IdxList ?? [], term, kind);

    public void Change(PresentData data, Term.Type term, Kind.Type kind)
    {
        SetFilter(term, kind);
        Execute(data);
    }

    public void Change(Dictionary<long, PresentData.ItemData> map, List<long> idList, Term.Type term, Kind.Type kind)
    {
        SetFilter(term, kind);
        Execute(map, idList);
    }

    public abstract void Execute(PresentData data);

    /// <summary>
    /// Does nothing before the filter is first set. With ids 7, 9 and 12, of which 9 doesn't pass,
    /// the result is 0 and 2. Each id must be in the map.
    /// </summary>
    public void Execute(Dictionary<long, PresentData.ItemData> map, List<long> idList)
    {
        if (IsCreate)
            IdxList =
                [.. Enumerable.Range(0, idList.Count).Where(i => m_term.Takes(map[idList[i]]) && m_kind.Takes(map[idList[i]]))];
    }

    /// <summary>
    /// Marks the choice in force each time, so that one made earlier and then cancelled doesn't
    /// show. The buttons come from createDialog, which must have run.
    /// </summary>
    protected override void inDialog(Action? ok)
    {
        m_termButtons?.SetEnumList([m_term.Current]);
        m_kindButtons.SetEnumList([m_kind.Current]);
        m_dialog!.In(_ => ok?.Invoke());
    }

    protected override UIDialog createDialog()
    {
        // The lambdas read m_dialog only when a button is pressed, so it may be set after this
        // method returns.
        var dialog = UIDialogManager.Create(
            Content.Window, UIDialog.Icon.None, PresentString.Get(TextId.Pr_Dialog_Title07), Content.Path,
            UIDialog.Button.L_Ne_Po, SysString.Cancel, _ => m_dialog!.Out(), SysString.OK, _ => confirm(), App.UI.Front,
            AppScenePresent.TagName);
        m_termButtons = Fill<Term.Type>(dialog, "Term", TextId.ItemDeadline, Term.GetString);
        m_kindButtons = Fill<Kind.Type>(dialog, "Kind", TextId.Pr_Filter_Type, Kind.GetString)!;
        return dialog;
    }

    /// <summary>
    /// Gives null if the content lacks the group. Buttons are numbered in the order of the enum's
    /// values, so the content needs a button for each: three for Term, seven for Kind.
    /// </summary>
    private static CommonFilterButtons? Fill<T>(UIDialog dialog, string group, TextId title, Func<T, string> name)
        where T : struct, Enum
    {
        if (dialog.ui!.FindDeep(group)?.GetComponent<CommonFilterButtons>() is not { } buttons)
            return null;
        buttons.SetTitle(PresentString.Get(title));
        foreach (var (i, choice) in Enum.GetValues<T>().Index())
        {
            buttons.SetEnum(i, choice);
            buttons.SetButtonLabel(i, name(choice));
        }
        return buttons;
    }

    /// <summary>
    /// With nothing chosen, this gives the enum's value 0, which is All in both enums.
    /// </summary>
    private static T Chosen<T>(CommonFilterButtons? buttons) where T : struct, Enum =>
        buttons?.GetEnumList() is [T choice, ..] ? choice : default;

    private void confirm()
    {
        // Read before the dialog leaves; the listener hears of it only after that.
        var (term, kind) = (Chosen<Term.Type>(m_termButtons), Chosen<Kind.Type>(m_kindButtons));
        m_dialog!.Out(_ => m_change?.Invoke(term, kind));
    }

    /// <summary>Whether a present expires.</summary>
    public sealed class Term
    {
        /// <summary>
        /// All has to stay first, since Chosen and a new Term both rely on the default value.
        /// </summary>
        public enum Type
        {
            All,
            Limit,
            Infinite,
        }

        public Type Current { get; set; }

        public static string GetString(Type type) => type switch
        {
            Type.All => SysString.All,
            Type.Limit => PresentString.Get(TextId.Limit_On),
            Type.Infinite => PresentString.Get(TextId.Limit_Off),
            _ => "",
        };

        /// <summary>
        /// A null remainDate, as in the history, counts as without limit: Infinite takes it and
        /// Limit doesn't.
        /// </summary>
        public bool Takes(PresentData.ItemData present) => Current switch
        {
            Type.Limit => present.remainDate?.IsNone() == false,
            Type.Infinite => present.remainDate?.IsNone() != false,
            _ => true,
        };
    }

    /// <summary>What a present is.</summary>
    public sealed class Kind
    {
        public enum Type
        {
            All,
            Diamond,
            Card,
            FriendPoint,
            Coin,
            Item,
            Other,
        }

        public Type Current { get; set; }

        public static string GetString(Type type) => type switch
        {
            Type.All => SysString.All,
            Type.Diamond => SysString.GetCommon(CommonId.Diamond),
            Type.Card => SysString.GetCommon(CommonId.Card),
            Type.FriendPoint => SysString.GetCommon(CommonId.FriendPt),
            Type.Coin => SysString.GetCommon(CommonId.Coin),
            Type.Item => SysString.GetCommon(CommonId.Item),
            Type.Other => SysString.GetCommon(CommonId.Other),
            _ => "",
        };

        public bool Takes(PresentData.ItemData present) =>
            Current == Type.All || Current == Of(present.itemType);

        /// <summary>
        /// A reward group without a kind of its own falls under Other, so each present can be found
        /// under some kind.
        /// </summary>
        private static Type Of(int itemType) => GetRewardGroup(itemType) switch
        {
            RewardGroup.Diamond => Type.Diamond,
            RewardGroup.Card => Type.Card,
            RewardGroup.FriendPoint => Type.FriendPoint,
            RewardGroup.Coin => Type.Coin,
            RewardGroup.Item => Type.Item,
            _ => Type.Other,
        };
    }
}
