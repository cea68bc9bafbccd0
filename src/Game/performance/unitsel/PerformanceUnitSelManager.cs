/*
 * Holds what the cast screen knows of one show, and sends the request that starts it. CreatePrefab
 * and CreateMasterData have to run before the screen is built, as the questions about parts,
 * tickets and boosts go to Data. PerformanceData turns the show's master rows into texts, plates
 * and a lookup of first players, on which the ribbons and the recast rest. ConnectPerformanceStart
 * checks the size of the cast, blocks touches, and reports the answer through its callbacks.
 */
using TovarLib;
using static K7.Game.FixedStringAppStringShowUnitSel.ID;
using Category = K7.Game.FixedStringAppCategory.ID;
using Reply = K7.Api.Theater.Start.Response;

namespace K7.Game;

/// <summary>What the cast screen knows of its show: the parts, who played them first, the ticket, and how to start it.</summary>
public sealed class PerformanceUnitSelManager : MonoSingleton<PerformanceUnitSelManager>
{
    /// <summary>
    /// ConnectPerformanceStart turns away a list of any other length.
    /// </summary>
    public const int CastSize = 6;

    public PerformanceData Data { get; private set; } = null!;

    public SceneObject? CastItemPrefab { get; private set; }

    public SceneObject? SynopsisItemPrefab { get; private set; }

    public SceneObject? CardIconPrefab { get; private set; }

    public int TicketNum { get; private set; }

    public CommonHeaderManager.TicketType ticketSpriteType { get; private set; }

    public static Reply.Root? TheaterStart => SysRequest.Store.TheaterStart;

    /// <summary>
    /// Stricter than the album lookup it wraps: a row whose get_type isn't 1 counts as no card.
    /// </summary>
    public static UCardAlbumObject? GetUCardAlbum(int cardId) =>
        SysUser.GetCardAlbumObject(cardId) is { get_type: 1 } row ? row : null;

    /// <summary>
    /// Null if the player has no cards or none with this number.
    /// </summary>
    public static UCardObject? GetUCardObject(int cardId) =>
        Array.Find(SysUser.Instance.u_card ?? [], card => card.card_id == cardId);

    public void CreatePrefab(string tagName)
    {
        CastItemPrefab = AppResourceManager.Load<SceneObject>(AppScenePerformanceUnitSel.PathCastItem, tagName);
        SynopsisItemPrefab = AppResourceManager.Load<SceneObject>(AppScenePerformanceUnitSel.PathSynopsisItem, tagName);
        CardIconPrefab = AppResourceManager.Load<SceneObject>(AppScenePerformanceUnitSel.PathCardIcon, tagName);
    }

    /// <summary>
    /// GetTicket reads the item's number from Data, so it comes last. The theater must have a row,
    /// which the scene's Detour checks; the program may be null, and then className is empty.
    /// </summary>
    public void CreateMasterData(int programId, int theaterId)
    {
        Data = new(SysMaster.GetProgramTheaterObject_02(theaterId)!, SysMaster.GetProgramObject(programId));
        ticketSpriteType = ActingUtil.TicketOf(programId);
        GetTicket();
    }

    public string GetPlayConfirmString() =>
        SysString.Format(SysString.GetShowUnitSel(Sh_Dialog_Text01), Data.ticketName, Data.consumeTicketNum);

    /// <summary>
    /// Stores the stock in TicketNum as well as returning it, and nothing else sets that property,
    /// so it has to be called again after tickets are spent. No item row counts as 0.
    /// </summary>
    public int GetTicket() => TicketNum = (int)(SysUser.GetItemObject(Data.ticketItemId)?.num ?? 0);

    /// <summary>
    /// Counts parts, not cards: rows with the positions 1, 1 and 2 give 2. The callers take these
    /// parts as 0 to count - 1, which needs positions that run from 1 without a gap.
    /// </summary>
    public int GetOriCastCnt() => Data.castFormalList?.Count ?? 0;

    /// <summary>For each part the best card of its first player that is in the album, or none.</summary>
    public List<int>? GetOriCastUserCardIdList() => Data.castFormalList is not { } formal || SysUser.Instance.u_card is null or []
        ? null
        :
        [
            .. Enumerable.Range(0, formal.Count).Select(part => formal[part]
                .Where(id => GetUCardAlbum(id) is not null).Select(id => SysMaster.GetCardObject(id))
                .MaxBy(card => (card?.rarity, card?.bloom))?.card_id ?? UICardIcon.NoNumber),
        ];

    /// <summary>
    /// A part that is missing from the lookup gives an empty group, and so false, as does a show
    /// without a list.
    /// </summary>
    public bool IsFormal(int idx, int cardId) => Data.castFormalList?[idx].Contains(cardId) ?? false;

    /// <summary>
    /// Compares just the parts that have first players: with 5 of them the sixth card doesn't
    /// matter. A show with none gives false, and so does a cast shorter than its parts.
    /// </summary>
    public bool IsAllFormal(IReadOnlyList<int> cardIds) => GetOriCastCnt() is > 0 and var parts && cardIds.Count >= parts
        && Enumerable.Range(0, parts).All(part => IsFormal(part, cardIds[part]));

    public bool IsEventBoost(int cardId) => BoostOf(cardId) is not null;

    /// <summary>
    /// A card without a boost gets the badge of number 0.
    /// </summary>
    public UICardIcon.SeasonBadge GetSeasonBadge(int cardId) => (UICardIcon.SeasonBadge)(BoostOf(cardId)?.boost_type ?? 0);

    /// <summary>Pays for the show. After a success nothing can be touched until the screen is left.</summary>
    public void ConnectPerformanceStart(List<int> cardIdList, Action<Reply.Main?> success, Action<enStatusCode>? error)
    {
        // Returns without calling success or error. The length alone is tested; slots left empty
        // are kept out earlier, by isPeformanceStart.
        if (cardIdList.Count != CastSize)
            return;
        // Stays on while the request runs, so that a second tap can't pay twice. A success leaves
        // it on, and any other status lifts it.
        AppUICollider.On(this);
        SysRequestTheater.Start(Data.programId, Data.theaterId, [.. cardIdList], status =>
        {
            if (status == enStatusCode.OK)
            {
                success(TheaterStart?.body);
                return;
            }
            // Comes before the error dialogs, whose buttons have to be pressed.
            AppUICollider.ForceOff();
            // With too few items the player can stay: the dialog closes and error is told, if
            // there is one. Any other status goes to OpenTop, and error isn't called.
            if (status == enStatusCode.NotEnoughItem)
                DialogNetworkError.OpenClose(status, () => error?.Invoke(status));
            else
                DialogNetworkError.OpenTop(status);
        });
    }

    /// <summary>
    /// A number below 1 means that there is no boost to look up; a show without an event has 0.
    /// </summary>
    private MEventBoostCardObject? BoostOf(int cardId) => Data.eventBoostId < 1
        ? null
        : SysMaster.GetBoostCardObject(SysMaster.GetBoostCardObjectList(Data.eventBoostId), cardId);

    /// <summary>A heading with its text, in the list of parts or as the synopsis.</summary>
    public sealed record ScrollViewItemData(string title, string body);

    /// <summary>What stands over a part.</summary>
    /// <param name="idx">Its rank, a <see cref="Sys.TheaterCasttypes"/>.</param>
    public sealed record CastPlate(int idx, string spriteName, string labelName);

    /// <summary>A show's rows of the master tables, in words.</summary>
    public sealed class PerformanceData(MProgramTheaterObject show, MProgramObject? program)
    {
        /// <summary>
        /// Indexed by the number of parts of the same rank that came before.
        /// </summary>
        private static readonly FixedStringAppStringShowUnitSel.ID[] Ordinals = [Sh_1, Sh_2, Sh_3, Sh_4, Sh_5];

        /// <summary>
        /// Null when the program has no event. eventId and eventBoostId then give 0, which callers
        /// test for.
        /// </summary>
        private readonly MEventObject? _event = SysMaster.GetEventObject(show.program_id);

        public int programId => show.program_id;

        public int theaterId => show.theater_id;

        public int eventId => _event?.event_id ?? 0;

        public int eventBoostId => _event?.event_boost_id ?? 0;

        public int ticketItemId => show.ticket_item_id;

        public string ticketName => SysString.GetItemName(show.ticket_item_id);

        public int consumeTicketNum => show.ticket_consume_num;

        public string title => Text(Category.D_Theater, show.synopsis_title_id);

        public string className => (Sys.ProgramTeamType?)program?.team_type switch
        {
            Sys.ProgramTeamType.Spring => SysString.ClassSpring,
            Sys.ProgramTeamType.Summer => SysString.ClassSummer,
            Sys.ProgramTeamType.Autumn => SysString.ClassAutumn,
            Sys.ProgramTeamType.Winter => SysString.ClassWinter,
            Sys.ProgramTeamType.Mix => SysString.ClassMix,
            _ => "",
        };

        /// <summary>
        /// Looked up once, when the object is made, so the string categories have to be loaded by
        /// then. Init loads them before CreateMasterData.
        /// </summary>
        public List<ScrollViewItemData> castBtnList { get; } =
        [
            .. (show.cast_detail_ids ?? []).Select(part => new ScrollViewItemData(
                Text(Category.D_CastTitle, part.cast_detail_title), Text(Category.D_CastText, part.cast_detail_body))),
        ];

        /// <summary>
        /// A list of one, so that the story can use the same scrolling dialog as the parts.
        /// </summary>
        public List<ScrollViewItemData> synopsisBtnList => [new(title, Text(Category.D_TheaterTitle, show.synopsis_body_id))];

        /// <summary>
        /// Counts for each part the equal ranks before it, so that NameOf can number them. The
        /// ranks 1, 2, 2, 3 give the counts 0, 0, 1, 0, and the third plate gets the sprite
        /// Sw_Cast02.
        /// </summary>
        public List<CastPlate> castingPlateList { get; } =
        [
            .. (show.cast_types ?? []).Select((rank, part) =>
                new CastPlate(rank, $"Sw_Cast{rank:00}",
                    NameOf(rank, show.cast_types!.Take(part).Count(other => other == rank)))),
        ];

        /// <summary>The cards of those who played it first, by part from 0.</summary>
        public ILookup<int, int>? castFormalList { get; } =
            show.cast_formal_card_ids?.ToLookup(row => row.position - 1, row => row.card_id);

        private static string Text(Category category, int id) => FixedStringManager.Instance?.GetString(category, id) ?? "";

        /// <summary>
        /// With before at 1 a Sublead or Support gets the second ordinal, Sh_2; a Lead has none.
        /// From the sixth of a rank on the ordinal is empty, and an unlisted rank has no name at
        /// all.
        /// </summary>
        private static string NameOf(int rank, int before)
        {
            var ordinal = before < Ordinals.Length ? SysString.GetShowUnitSel(Ordinals[before]) : "";
            return (Sys.TheaterCasttypes)rank switch
            {
                Sys.TheaterCasttypes.Lead => SysString.GetShowUnitSel(Sh_MainUnit),
                Sys.TheaterCasttypes.Sublead => SysString.Format(SysString.GetShowUnitSel(Sh_SubUnit), ordinal),
                Sys.TheaterCasttypes.Support => SysString.Format(SysString.GetShowUnitSel(Sh_ExUnit), ordinal),
                _ => "",
            };
        }
    }
}
