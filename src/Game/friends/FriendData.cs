/*
 * Turns the server's rows about other players into objects that the friend screen can draw. The
 * Create methods each pick one list from the store and pass it to createData, which makes one
 * FriendData for each row. Favorite.Of and Digest.Of build the cards through Card.Of, which joins
 * a row with the game's card tables. Missing lists and texts become empty ones, so readers need
 * not check them for null; places in a unit can still be null. Download queues the pictures and
 * card details under the scene's tag.
 */
namespace K7.Game;

/// <summary>Another player, as the lists and dialogs show them. Lists are made anew from the server's rows each time.</summary>
public sealed class FriendData
{
    private const string Tag = AppSceneFriend.TagName;

    public Favorite favorite = new();
    public Digest digest = new();
    public Title title = new();
    /// <summary>
    /// The place in the list it was made from, counted from 0. It is not an id and can change when
    /// the lists are made again.
    /// </summary>
    public int index;
    public uint playerId;
    public uint publicId;
    public string name = "";
    public int rank;
    public string profile = "";
    public int titleId;
    public int? titleId2;

    // Both in the server's time.
    public DateTime dateLogin;
    /// <summary>
    /// DateTime.MinValue when the row has no such date.
    /// </summary>
    public DateTime dateFriend;

    public bool isNew;

    /// <summary>0 while a flower can be given.</summary>
    public int flower_active_flag;

    /// <summary>
    /// Read from the store at each call, so a list created after a fetch shows the new rows.
    /// </summary>
    private static DataStore.FriendBundleData Lists => SysRequest.Store.friendBundleData;

    public static List<FriendData> CreateFriends() => createData(Lists.friendList);

    public static List<FriendData> CreateAsks() => createData(Lists.friendRequestList);

    public static List<FriendData> CreateWaits() => createData(Lists.friendAcceptList);

    public static List<FriendData> CreateInfoSearchs() => createData(Lists.guestList);

    /// <summary>Whom the last search by ID has found.</summary>
    public static List<FriendData> CreateSearchs() => createData(SysRequest.Store.FriendSearch?.body?.guest_list);

    /// <summary>
    /// Null rows give an empty list. Titles are sorted by id, and a missing name or profile becomes
    /// an empty text.
    /// </summary>
    public static List<FriendData> createData(FriendListObject[]? rows) => [.. (rows ?? []).Select((row, i) => new FriendData
    {
        favorite = Favorite.Of(row.deck_favorite ?? []),
        digest = Digest.Of(row.deck_performance ?? []),
        title = new() { titles = [.. (row.title_id_list ?? []).Order()] },
        index = i,
        playerId = row.player_id,
        publicId = row.public_id,
        name = row.player_name ?? "",
        rank = row.player_rank,
        profile = row.self_introduction ?? "",
        titleId = row.title_id,
        titleId2 = row.title_id2,
        dateLogin = SysRequest.StringToDate(row.last_access_date),
        dateFriend = row.friend_in_date is null ? DateTime.MinValue : SysRequest.StringToDate(row.friend_in_date),
        isNew = row.new_flag != 0,
        flower_active_flag = row.flower_active_flag,
    })];

    /// <summary>The picture of a title; nothing for none.</summary>
    public static string TitlePath(int? id) => id is > 0 ? SysPath.GetTitle(id.Value) : "";

    public void Download()
    {
        // Each part queues its own files; the two titles that the player wears are added here,
        // apart from those they hold.
        favorite.Download();
        digest.Download();
        title.Download();
        SysDownload.Download([TitlePath(titleId), TitlePath(titleId2)], Tag);
    }

    /// <summary>A card of theirs. Only those that are lent have names and values.</summary>
    public sealed class Card
    {
        /// <summary>
        /// Stays 0 in the blank card that Digest uses for a place with nothing lent.
        /// </summary>
        public int id;
        public string name = "";
        public string charaName = "";
        public int lv;
        public int attr;
        public int team;
        /// <summary>
        /// These three values, the names and the skill texts are filled by Digest alone. On a card
        /// from the favourite unit they keep their defaults.
        /// </summary>
        public int comedy;
        public int action;
        public int serious;
        public int intimacy;
        public int training;
        public int ultimate;
        public int skillLvStar;
        /// <summary>
        /// Not sent as such: Card.Of works it out from the training value.
        /// </summary>
        public int skillLvAdlib;
        public string skillName = "";
        public string skillNameInfo = "";

        /// <summary>Nothing for an empty place, and for a card that this game's tables don't have.</summary>
        public static Card? Of(GuestCard? row) => row is not null && SysMaster.GetCardObject(row.card_id) is { } kind
            ? new()
            {
                id = row.card_id,
                lv = row.card_level,
                attr = kind.attr_type,
                team = SysMaster.GetCharaObject(kind)?.team_type ?? 0,
                intimacy = row.intimacy,
                training = row.specialtraining,
                ultimate = row.ultimate,
                skillLvStar = row.star_level,
                skillLvAdlib = SysUser.GetAdlibSkillLevel(row.specialtraining),
            }
            : null;

        public void Download() => SysDownload.DialogCardDetail([id], Tag);

        /// <summary>
        /// Fetches only the small icon, where Download asks for all that the card's detail dialog
        /// needs.
        /// </summary>
        public void DownloadChat() => SysDownload.Download(SysPath.GetCardLobiIcon(id), Tag);
    }

    /// <summary>Their favourite unit, the leader first. A short one ends with an empty place.</summary>
    public sealed class Favorite
    {
        /// <summary>
        /// Null marks a place without a card, or with one that the tables don't have.
        /// </summary>
        public List<Card?> cards = [];

        // The leader's.
        public int bloom;
        public int rarity;

        /// <summary>
        /// The first place only. If that is empty the result is null, and the second card does not
        /// move up.
        /// </summary>
        public Card? CardLeader => cards.FirstOrDefault();

        public static Favorite Of(GuestCard?[] rows)
        {
            // One empty place is added before the cut to six: 4 rows give 5 places, 6 rows give 6
            // with no empty one, and no rows give a single empty place.
            var unit = new Favorite { cards = [.. rows.Append(null).Take(AppSceneFriend.FavoriteCount).Select(Card.Of)] };
            // Without a leader both values stay 0.
            if (unit.CardLeader is { } leader && SysMaster.GetCardObject(leader.id) is { } kind)
                (unit.bloom, unit.rarity) = (kind.bloom, kind.rarity);
            return unit;
        }

        public void Download() => cards.ForEach(card => card?.Download());
    }

    /// <summary>The three cards that they lend as guests.</summary>
    public sealed class Digest
    {
        /// <summary>
        /// These are not null even if nothing is lent: a blank card takes the place.
        /// </summary>
        public Card comedy = new();
        public Card action = new();
        public Card serious = new();

        /// <summary>
        /// The place of a row decides its kind: 0 is comedy, 1 action, 2 serious. A row that is
        /// missing is read as null and gives a blank card, so a short array is fine.
        /// </summary>
        public static Digest Of(GuestCard?[] rows) => new()
        {
            comedy = Lent(rows.ElementAtOrDefault(0)),
            action = Lent(rows.ElementAtOrDefault(1)),
            serious = Lent(rows.ElementAtOrDefault(2)),
        };

        public void Download()
        {
            comedy.Download();
            action.Download();
            serious.Download();
        }

        private static Card Lent(GuestCard? row)
        {
            if (Card.Of(row) is not { } card)
                return new();
            // Card.Of has already found this card in the tables, so it is there.
            var kind = SysMaster.GetCardObject(card.id)!;
            (card.name, card.charaName) = (SysString.GetD_CardName(kind.card_name_id), SysString.GetCharaFullName(kind.chara_id));
            (card.comedy, card.action, card.serious) = SysMaster.GetCardParamator(card.id, card.lv, card.training);
            // A card without a star skill is looked up as 0. If nothing is found, both skill texts
            // stay empty.
            if (SysMaster.GetSkillStarObject(kind.skill_star_id ?? 0) is { } skill)
            {
                card.skillName = SysString.GetD_LeadSkill(skill.skill_star_name_id);
                card.skillNameInfo = SysMaster.GetStarSkillEffectString(card.id, card.skillLvStar, Tag);
            }
            return card;
        }
    }

    /// <summary>The titles that they hold.</summary>
    public sealed class Title
    {
        /// <summary>
        /// In ascending order of id when filled by createData.
        /// </summary>
        public List<int> titles = [];

        public void Download() => SysDownload.Download(titles.Select(id => TitlePath(id)), Tag);
    }
}
