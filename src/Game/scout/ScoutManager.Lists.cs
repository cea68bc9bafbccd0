using System.Collections;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

// The lists from which a card is chosen.
public sealed partial class ScoutManager
{
    public int[]? _scoutCardIdList;
    public int[]? _startDashScoutCardIdList;

    private UIDialog? _choiceScoutChangeListDialog, _scoutChangeListDialog, _bdRevivalScoutDialog;

    /// <summary>The name with the number in place of its last character.</summary>
    public static string endStringRemove(string str_, int color_) => str_[..^1] + ScoutTexts.Number(color_);

    /// <summary>An empty list, not yet shown.</summary>
    public static UIDialog CreateListDialog(bool isKept)
    {
        UIDialog dialog = null!;
        dialog = UIDialogManager.Create(
            UIDialog.Window.Wide, UIDialog.Icon.Info, "", AppSceneScout.Folder + "DialogContW_Scout_Scroll", UIDialog.Button.S_Mi,
            SysString.Close, _ => dialog.Out(isKept ? null : _ => dialog.Object.Destroy()), App.UI.Front, Tag);
        dialog.Object.SetActive(false);
        return dialog;
    }

    public static void OpenListDialog(UIDialog dialog, bool hasMedal)
    {
        dialog.SetTitleText(ScoutTexts.Of(hasMedal ? Sc.Sc_Dialog_Title03 : Sc.Sc_Dialog_Title04));
        dialog.In();
    }

    /// <summary>Fetches the cards' icons behind the loading indicator.</summary>
    public static IEnumerator DownloadIcons(IEnumerable<int> cardIds)
    {
        var scene = AppSceneScout.Instance!;
        AppLoading.On(scene);
        SysDownload.Download(cardIds.Select(cardId => SysPath.GetCardIcon(cardId)), Tag);
        while (AppResourceManager.IsDownload)
            yield return null;
        AppLoading.Off(scene);
    }

    public IEnumerator choiceScoutDialogOpen(int[] scoutCardIdList_, int scoutId_)
    {
        if (!Alive(_choiceScoutChangeListDialog))
            yield return choiceScoutDialogCommon(
                _choiceScoutChangeListDialog = CreateListDialog(isKept: false),
                _scoutCardIdList = scoutCardIdList_, scoutId_, false);
        OpenListDialog(_choiceScoutChangeListDialog, HasMedal(scoutId_));
    }

    public IEnumerator startDashChoiceScoutDialogOpen(int[] scoutCardIdList_, int scoutId_)
    {
        if (!Alive(_scoutChangeListDialog))
            yield return choiceScoutDialogCommon(
                _scoutChangeListDialog = CreateListDialog(isKept: true),
                _startDashScoutCardIdList = scoutCardIdList_, scoutId_, false);
        OpenListDialog(_scoutChangeListDialog, HasMedal(scoutId_));
    }

    public IEnumerator bdRevivalScoutDialogOpen(int[] scoutCardIdList_, int scoutId_)
    {
        if (!Alive(_bdRevivalScoutDialog))
            yield return choiceScoutDialogCommon(
                _bdRevivalScoutDialog = CreateListDialog(isKept: false), _scoutCardIdList = scoutCardIdList_, scoutId_, true);
        OpenListDialog(_bdRevivalScoutDialog, HasMedal(scoutId_));
    }

    public IEnumerator choiceScoutDialogCommon(UIDialog uiDialog_, int[] scoutCardIdList_, int scoutId_, bool bdRevival_)
    {
        var byTab = scoutCardIdList_.Select(SysMaster.GetCardObject).OfType<MCardObject>().OrderBy(card => card.chara_id)
            .ToLookup(TabOf, card => card.card_id);
        int[][] lists = [[.. byTab[0]], [.. byTab[1]], [.. byTab[2]]];
        yield return DownloadIcons(scoutCardIdList_);

        var content = uiDialog_.ui!.GetComponent<DialogContWScoutScroll>()!;
        if (bdRevival_)
            lists = content.LayOutBirthday(lists);
        else
            content.LayOutChoice(lists);
        foreach (var (tab, cards) in lists.Index())
            content.Fill(tab, cards.Length, (i, row) =>
            {
                row.CardSettingChoice(cards[i], scoutId_);
                selectChoiceScout(row.Object, ScoutTexts.Of(Sc.Sc_Dialog_Title04), null, scoutId_,
                    bdRevival_ ? Sys.ScoutType.RevivalBD : Sys.ScoutType.Choice);
            });
    }

    public void selectChoiceScout(SceneObject obj_, string title_, string? icon_, int scoutId_, Sys.ScoutType scoutType_)
    {
        var (row, scout) = (obj_.GetComponent<DialogContWScoutItem>()!, SysMaster.GetScoutObject(scoutId_)!);
        row.btnScout.OnTap(() => ScoutDialog(title_,
            ScoutTexts.Of(Sc.Sc_Dialog_Text05, ScoutTexts.ItemName(scout.ticket_item_id1), scout.ticket_consume_num1,
                SysString.UnitSheet, row.labelName.Text, 1),
            scoutId_, scoutType_, Consume.Item, ResultBtnType.okOnly, row.cardId));
    }

    private static bool HasMedal(int scoutId) => Held(SysMaster.GetScoutObject(scoutId)!) > 0;

    /// <summary>The SSR cards of those who teach skills stand with the R cards.</summary>
    private static int TabOf(MCardObject card) => (Sys.Rarity)card.rarity switch
    {
        Sys.Rarity.SSR => SysMaster.GetCharaObject(card.chara_id)?.chara_type == (int)Sys.CharaType.SkillOthers ? 2 : 0,
        Sys.Rarity.SR => 1,
        Sys.Rarity.R => 2,
        _ => -1,
    };
}
