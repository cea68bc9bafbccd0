/*
 * Sends the requests of the troupe's sub-screens and keeps what must outlast a single one: the
 * numbers of edited units and the hash of the stored cards. Setting one of the deck properties
 * marks a unit, and the matching Deck method later sends all marked units of that kind through
 * Save. The card and storage methods send at once. Nearly every reply passes through OrTop, which
 * runs the follow-up on success; only a refused unit name is dealt with here.
 */
using static K7.Game.DialogNetworkError;

namespace K7.Game;

/// <summary>
/// Every request of the troupe's screens. What follows one runs only if it succeeded; otherwise the player is led back to the
/// title. Units are edited in the player's record, noted here, and sent together.
/// </summary>
public sealed class MemberAPIManager : MonoSingleton<MemberAPIManager>
{
    /// <summary>
    /// Holds the numbers of units edited since the last successful save, each once. The three kinds
    /// are kept apart because each has a request of its own.
    /// </summary>
    private readonly List<int> m_lessonDeckNoList = [];
    private readonly List<int> m_performanceDeckNoList = [];
    private readonly List<int> m_favoriteDeckNoList = [];
    private string? m_hash;

    /// <summary>
    /// Move casts these values to SysRequestMember.MoveType, so the numbers have to agree with that
    /// enum.
    /// </summary>
    public enum MoveType
    {
        PutAway = 1,
        TakeOut = 2,
    }

    /// <summary>
    /// Assigning doesn't replace anything; it adds the number to those waiting to be sent.
    /// </summary>
    public int LessonDeckNoSet { set => Mark(m_lessonDeckNoList, value); }

    public int PerformanseDeckNoSet { set => Mark(m_performanceDeckNoList, value); }

    public int FavoriteDeckNoSet { set => Mark(m_favoriteDeckNoList, value); }

    /// <summary>The server's word for the stored cards that this visit knows. Setting nothing keeps it.</summary>
    public string? Hash
    {
        get => m_hash;
        set => m_hash = value ?? m_hash;
    }

    private static DataStore Store => ApiCommManager.Instance!.DataStoreReader;

    // Units ----------------------------------------------------------------------------------------------------------

    public void DeckLesson(Action? finishDel) => Save(m_lessonDeckNoList, SysRequestUnit.DeckLesson, finishDel);

    public void DeckPerformance(Action? finishDel) => Save(m_performanceDeckNoList, SysRequestUnit.DeckPerformance, finishDel);

    /// <summary>
    /// The extra step runs only after a successful request, before finishDel. If no favorite unit
    /// was edited, the saved setting stays untouched.
    /// </summary>
    public void DeckFavorite(Action? finishDel) => Save(m_favoriteDeckNoList, SysRequestUnit.DeckFavorite, finishDel, () =>
    {
        AppSaveDataManager.SetInt(LobiManager.KEYUPDATELOBIICON, 0);
        AppSaveDataManager.Save();
    });

    /// <param name="okDel">For the name dialog, when it opens again after a name that the server doesn't take.</param>
    public void DeckNameChange(Sys.UnitType unitType, int deckNo, string name, Action? finishDel, Action<string>? okDel)
    {
        // The request takes its own numbers for the kinds of unit, so the enum value can't be
        // passed on directly. A kind that isn't listed is sent as 0.
        var deckType = unitType switch
        {
            Sys.UnitType.Lesson => 1,
            Sys.UnitType.Performance => 2,
            Sys.UnitType.Favorite => 4,
            _ => 0,
        };
        SysRequestMember.DeckNameChange(deckType, deckNo, name, status =>
        {
            // For a refused name the dialogs follow one another: the name dialog goes out, the
            // error is shown, and the name dialog opens again with the name from MemberDecks, not
            // the refused one. finishDel doesn't run on this path. Every other status goes to
            // OrTop, as does this one when there is no dialog manager.
            if (status == enStatusCode.ContainedNgword && MemberDialogManager.Instance is { } dialogs)
                dialogs.m_unitNameDialog.Out(() => dialogs.InputErrorDialogOpen(
                    () => dialogs.UnitEditNameDialogOpen(deckNo, MemberDecks.NameOf(unitType, deckNo) ?? "", okDel)));
            else
                OrTop(finishDel)(status);
        });
    }

    // Cards ----------------------------------------------------------------------------------------------------------

    public void CardBloom(long baseCardNum, long[] materialCardNums, Action? successDel) =>
        SysRequestMember.CardBloom(baseCardNum, materialCardNums, OrTop(successDel));

    public void CardLock(long[] cardNums, bool isLock, Action? successDel) =>
        SysRequestCardLock.Lock(cardNums, isLock ? 1 : 0, OrTop(successDel));

    public void CardEvolutionUltimate(long baseCardNum, Action? successDel) =>
        SysRequestMember.CardEvolutionUltimate(baseCardNum, OrTop(successDel));

    /// <summary>Besides the cards named here, it uses up what is chosen of each stack.</summary>
    public void CardSelfTraining(long baseCardNum, List<long> materialCardNums, Action? successDel) =>
        SysRequestMember.CardSelfTraining(
            baseCardNum, materialCardNums,
            [
                .. from stack in MemberCardDataManager.Instance!.materialCardDataList
                   where stack.SelectNum != 0
                   select new Api.Card.Selftraining.Request.MaterialCardMaterialList.MaterialCardMaterialListObject
                   {
                       // A stack with SelectNum 0 is left out of the request; one with SelectNum 2
                       // is sent as its card id with num 2.
                       card_id = stack.CardId,
                       num = stack.SelectNum,
                   },
            ],
            OrTop(successDel));

    public void CardSell(List<long> cardNums, List<long> storageCardNums, Action? successDel) =>
        SysRequestMember.CardSell(cardNums, storageCardNums, OrTop(() =>
        {
            // Selling can change the storage, so the hash from the reply is taken over before
            // successDel, which may ask for the stored cards again with it.
            Hash = Store.CardSell?.body?.hash;
            successDel?.Invoke();
        }));

    public void CardSpecialTraining(long baseCardNum, int paramUpCount, Action? successDel) =>
        SysRequestMember.CardSpecialTraining(baseCardNum, paramUpCount, OrTop(successDel));

    // Storage --------------------------------------------------------------------------------------------------------

    /// <summary>Brings the stored cards up to date, with their pictures.</summary>
    public void CardStorageList(Action? successDel) => SysRequestMember.CardStorageList(m_hash, OrTop(() =>
    {
        var reply = Store.CardstorageList?.body;
        Hash = reply?.hash;
        // Without a list in the reply, the cards held here are kept and successDel runs at once.
        // An empty list isn't null, so it does lead to a rebuild.
        if (reply?.u_card_storage is null)
        {
            successDel?.Invoke();
            return;
        }
        var cards = MemberCardDataManager.Instance!;
        // The list must be rebuilt first, because the download below takes its cards from it.
        // successDel is handed on to that download.
        cards.CreateCardDataSotrage();
        AppSceneMember.Instance!.StorageCardDownLoad(cards.storageCardDataList.GetUCardObjList(), successDel);
    }));

    public void CardStorageMovePutAway(List<long> cardNums, Action? successDel) => Move(MoveType.PutAway, cardNums, successDel);

    public void CardStorageMoveTakeOut(List<long> cardNums, Action? successDel) => Move(MoveType.TakeOut, cardNums, successDel);

    private static void Move(MoveType type, List<long> cardNums, Action? successDel) =>
        SysRequestMember.CardStorageMove((SysRequestMember.MoveType)type, cardNums, OrTop(successDel));

    /// <summary>
    /// A unit that is edited twice is noted once: marking 3, 1 and 3 leaves 3 and 1.
    /// </summary>
    private static void Mark(List<int> edited, int deckNo)
    {
        if (!edited.Contains(deckNo))
            edited.Add(deckNo);
    }

    /// <summary>
    /// With nothing marked, it sends no request and calls finishDel directly, so callers may save
    /// without checking for edits.
    /// </summary>
    private static void Save(
        List<int> edited, Action<List<int>, Action<enStatusCode>?> send, Action? finishDel, Action? saved = null)
    {
        if (edited.Count == 0)
        {
            finishDel?.Invoke();
            return;
        }
        // The numbers are cleared only in the success callback, so after a failure they are still
        // marked. They are cleared before finishDel, so a save started from there doesn't send
        // them again.
        send(edited, OrTop(() =>
        {
            saved?.Invoke();
            edited.Clear();
            finishDel?.Invoke();
        }));
    }
}
