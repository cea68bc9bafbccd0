/*
 * Keeps one slot for each API operation in a single array and hands the slots out through typed
 * properties. A derived class puts a reply in with Keep, under the number of the operation. A
 * property finds it again through Get, which works out the place from the type of the reply alone.
 * The two meet in the same slot only while the number of an operation in enApiType equals its
 * position in ApiOperations.All, so the enum and that list must change together. Purging empties
 * one slot, those of a player or the whole array, and the property then gives null until Keep
 * fills the slot again.
 */
namespace K7.Game;

/// <summary>
/// The last reply to every operation, whatever its status. One is gone as soon as the operation is sent again, until
/// the new reply is there.
/// </summary>
public abstract class LastReplies
{
    /// <summary>
    /// Has two kinds of index: Keep and Purge use the number of the enum, Get the position in
    /// ApiOperations.All. If an operation stood at position 5 but had the number 6, its reply would
    /// be written to slot 6 and looked for in slot 5, where Get would find null or fail on the cast
    /// of another operation's reply. All slots start as null.
    /// </summary>
    private readonly Reply?[] _replies = new Reply?[ApiOperations.All.Length];

    /// <summary>
    /// Like the properties after it, this one passes only its type to Get; its own name plays no
    /// part in the search. Null means that no reply is there, be it that none has come yet or that
    /// it was purged. A reply that is there may still be a failed one, so a reader has to look at
    /// status_code before relying on the body. To add an operation, its type of reply must also be
    /// registered in ApiOperations.All, or the first read of the new property fails.
    /// </summary>
    public Api.Anniv2nd.Stage.Response.Root? Anniv2ndStage => Get<Api.Anniv2nd.Stage.Response.Root>();
    public Api.Announce.Down.Response.Root? AnnounceDown => Get<Api.Announce.Down.Response.Root>();
    public Api.Box.Get.Response.Root? BoxGet => Get<Api.Box.Get.Response.Root>();
    public Api.Box.History.Response.Root? BoxHistory => Get<Api.Box.History.Response.Root>();
    public Api.Box.List.Response.Root? BoxList => Get<Api.Box.List.Response.Root>();
    public Api.Card.Bloom.Response.Root? CardBloom => Get<Api.Card.Bloom.Response.Root>();
    public Api.Card.Evolutionultimate.Response.Root? CardEvolutionultimate => Get<Api.Card.Evolutionultimate.Response.Root>();
    public Api.Card.Lock.Response.Root? CardLock => Get<Api.Card.Lock.Response.Root>();
    public Api.Card.Selftraining.Response.Root? CardSelftraining => Get<Api.Card.Selftraining.Response.Root>();
    /// <summary>
    /// MemberMerge passes over the user in the Main of this reply, so a merge does not carry those
    /// values over. They can be read only from the reply itself, and only until it is purged or
    /// replaced.
    /// </summary>
    public Api.Card.Sell.Response.Root? CardSell => Get<Api.Card.Sell.Response.Root>();
    public Api.Card.Specialtraining.Response.Root? CardSpecialtraining => Get<Api.Card.Specialtraining.Response.Root>();
    public Api.Cardstorage.List.Response.Root? CardstorageList => Get<Api.Cardstorage.List.Response.Root>();
    /// <summary>
    /// As with CardSell, the user in the Main of this reply is left out by MemberMerge.
    /// </summary>
    public Api.Cardstorage.Move.Response.Root? CardstorageMove => Get<Api.Cardstorage.Move.Response.Root>();
    public Api.Cardalbum.Read.Response.Root? CardalbumRead => Get<Api.Cardalbum.Read.Response.Root>();
    public Api.Cheer.Vote.Response.Root? CheerVote => Get<Api.Cheer.Vote.Response.Root>();
    public Api.Deck.Battle.Response.Root? DeckBattle => Get<Api.Deck.Battle.Response.Root>();
    public Api.Deck.Favorite.Response.Root? DeckFavorite => Get<Api.Deck.Favorite.Response.Root>();
    public Api.Deck.Lesson.Response.Root? DeckLesson => Get<Api.Deck.Lesson.Response.Root>();
    public Api.Deck.Namechange.Response.Root? DeckNamechange => Get<Api.Deck.Namechange.Response.Root>();
    public Api.Deck.Performance.Response.Root? DeckPerformance => Get<Api.Deck.Performance.Response.Root>();
    public Api.Etude.Start.Response.Root? EtudeStart => Get<Api.Etude.Start.Response.Root>();
    public Api.Etude.Retire.Response.Root? EtudeRetire => Get<Api.Etude.Retire.Response.Root>();
    public Api.Exchange.Change.Response.Root? ExchangeChange => Get<Api.Exchange.Change.Response.Root>();
    public Api.Friend.Acceptlistread.Response.Root? FriendAcceptlistread => Get<Api.Friend.Acceptlistread.Response.Root>();
    public Api.Friend.Agree.Response.Root? FriendAgree => Get<Api.Friend.Agree.Response.Root>();
    public Api.Friend.Cancel.Response.Root? FriendCancel => Get<Api.Friend.Cancel.Response.Root>();
    public Api.Friend.Delete.Response.Root? FriendDelete => Get<Api.Friend.Delete.Response.Root>();
    public Api.Friend.Deny.Response.Root? FriendDeny => Get<Api.Friend.Deny.Response.Root>();
    public Api.Friend.Good.Response.Root? FriendGood => Get<Api.Friend.Good.Response.Root>();
    public Api.Friend.Listread.Response.Root? FriendListread => Get<Api.Friend.Listread.Response.Root>();
    public Api.Friend.Request.Response.Root? FriendRequest => Get<Api.Friend.Request.Response.Root>();
    public Api.Friend.Search.Response.Root? FriendSearch => Get<Api.Friend.Search.Response.Root>();
    public Api.Illustalbum.Read.Response.Root? IllustalbumRead => Get<Api.Illustalbum.Read.Response.Root>();
    /// <summary>
    /// One of the four replies that PurgeOfPlayer spares, with InfoConfig, InfoLow and InfoEvent.
    /// It may therefore outlast a change of player; Purge and PurgeAll still remove it.
    /// </summary>
    public Api.Info.Basic.Response.Root? InfoBasic => Get<Api.Info.Basic.Response.Root>();
    public Api.Info.Config.Response.Root? InfoConfig => Get<Api.Info.Config.Response.Root>();
    /// <summary>
    /// Despite standing among the info replies, this one belongs to a player: it is not on the list
    /// of exceptions in PurgeOfPlayer and goes with the rest.
    /// </summary>
    public Api.Info.Friend.Response.Root? InfoFriend => Get<Api.Info.Friend.Response.Root>();
    /// <summary>
    /// MasterCache.Answer can build a reply of this same type from the file on disk, with the
    /// status set to OK, so the type does not tell whether the server was asked.
    /// </summary>
    public Api.Info.Low.Response.Root? InfoLow => Get<Api.Info.Low.Response.Root>();
    /// <summary>
    /// Can be built from disk by MasterCache.Answer too, just as the reply to info/low.
    /// </summary>
    public Api.Info.Event.Response.Root? InfoEvent => Get<Api.Info.Event.Response.Root>();
    public Api.Lesson.Advend.Response.Root? LessonAdvend => Get<Api.Lesson.Advend.Response.Root>();
    public Api.Lesson.Destruction.Response.Root? LessonDestruction => Get<Api.Lesson.Destruction.Response.Root>();
    public Api.Lesson.End.Response.Root? LessonEnd => Get<Api.Lesson.End.Response.Root>();
    public Api.Lesson.Resume.Response.Root? LessonResume => Get<Api.Lesson.Resume.Response.Root>();
    public Api.Lesson.Start.Response.Root? LessonStart => Get<Api.Lesson.Start.Response.Root>();
    public Api.Lesson.Step.Response.Root? LessonStep => Get<Api.Lesson.Step.Response.Root>();
    public Api.Music.Read.Response.Root? MusicRead => Get<Api.Music.Read.Response.Root>();
    public Api.Mypage.Mypage.Response.Root? MypageMypage => Get<Api.Mypage.Mypage.Response.Root>();
    public Api.Offerwall.Refresh.Response.Root? OfferwallRefresh => Get<Api.Offerwall.Refresh.Response.Root>();
    public Api.Offerwall.Register.Response.Root? OfferwallRegister => Get<Api.Offerwall.Register.Response.Root>();
    public Api.Offerwall.Callback.Response.Root? OfferwallCallback => Get<Api.Offerwall.Callback.Response.Root>();
    /// <summary>
    /// MemberMerge leaves out the item_save_info in the Main of this reply, so those values stay in
    /// the reply and do not reach the merged data.
    /// </summary>
    public Api.Offerwall.Get.Response.Root? OfferwallGet => Get<Api.Offerwall.Get.Response.Root>();
    public Api.Offerwall.List.Response.Root? OfferwallList => Get<Api.Offerwall.List.Response.Root>();
    public Api.Option.Update.Response.Root? OptionUpdate => Get<Api.Option.Update.Response.Root>();
    public Api.Outing.Open.Response.Root? OutingOpen => Get<Api.Outing.Open.Response.Root>();
    public Api.Outing.Retire.Response.Root? OutingRetire => Get<Api.Outing.Retire.Response.Root>();
    public Api.Outing.Start.Response.Root? OutingStart => Get<Api.Outing.Start.Response.Root>();
    public Api.Performance.Start.Response.Root? PerformanceStart => Get<Api.Performance.Start.Response.Root>();
    public Api.Performance.Support.Response.Root? PerformanceSupport => Get<Api.Performance.Support.Response.Root>();
    public Api.Player.Advert.Response.Root? PlayerAdvert => Get<Api.Player.Advert.Response.Root>();
    public Api.Player.Bindoauth.Response.Root? PlayerBindoauth => Get<Api.Player.Bindoauth.Response.Root>();
    public Api.Player.Check.Response.Root? PlayerCheck => Get<Api.Player.Check.Response.Root>();
    public Api.Player.Downoauth.Response.Root? PlayerDownoauth => Get<Api.Player.Downoauth.Response.Root>();
    public Api.Player.Token.Response.Root? PlayerToken => Get<Api.Player.Token.Response.Root>();
    public Api.Player.Register.Response.Root? PlayerRegister => Get<Api.Player.Register.Response.Root>();
    /// <summary>
    /// The user in this reply carries only the texts that have changed. A null there means
    /// unchanged and not empty, which is why MemberMerge skips absent values of that record.
    /// </summary>
    public Api.Player.Update.Response.Root? PlayerUpdate => Get<Api.Player.Update.Response.Root>();
    public Api.Player.Updoauth.Response.Root? PlayerUpdoauth => Get<Api.Player.Updoauth.Response.Root>();
    public Api.Player.Cfmunoauth.Response.Root? PlayerCfmunoauth => Get<Api.Player.Cfmunoauth.Response.Root>();
    public Api.Program.Select.Response.Root? ProgramSelect => Get<Api.Program.Select.Response.Root>();
    public Api.Report.Crashreport.Response.Root? ReportCrashreport => Get<Api.Report.Crashreport.Response.Root>();
    public Api.Revival.Select.Response.Root? RevivalSelect => Get<Api.Revival.Select.Response.Root>();
    public Api.Revival.Tutorial.Response.Root? RevivalTutorial => Get<Api.Revival.Tutorial.Response.Root>();
    public Api.Revival.Performancelevel.Response.Root? RevivalPerformancelevel =>
        Get<Api.Revival.Performancelevel.Response.Root>();
    public Api.Scout.Change.Response.Root? ScoutChange => Get<Api.Scout.Change.Response.Root>();
    public Api.Scout.Changelist.Response.Root? ScoutChangelist => Get<Api.Scout.Changelist.Response.Root>();
    public Api.Scout.History.Response.Root? ScoutHistory => Get<Api.Scout.History.Response.Root>();
    public Api.Scout.Play.Response.Root? ScoutPlay => Get<Api.Scout.Play.Response.Root>();
    public Api.Scout.Dudiduv.Response.Root? ScoutDudiduv => Get<Api.Scout.Dudiduv.Response.Root>();
    /// <summary>
    /// The checks for Android and iOS are separate operations with a slot each, so a reply to one
    /// leaves the other property as it was.
    /// </summary>
    public Api.Shop.Androidcheck.Response.Root? ShopAndroidcheck => Get<Api.Shop.Androidcheck.Response.Root>();
    public Api.Shop.Androidverify.Response.Root? ShopAndroidverify => Get<Api.Shop.Androidverify.Response.Root>();
    public Api.Shop.Cardmax.Response.Root? ShopCardmax => Get<Api.Shop.Cardmax.Response.Root>();
    public Api.Shop.Exp.Response.Root? ShopExp => Get<Api.Shop.Exp.Response.Root>();
    public Api.Shop.Ioscheck.Response.Root? ShopIoscheck => Get<Api.Shop.Ioscheck.Response.Root>();
    public Api.Shop.Iosverify.Response.Root? ShopIosverify => Get<Api.Shop.Iosverify.Response.Root>();
    public Api.Shop.Lp.Response.Root? ShopLp => Get<Api.Shop.Lp.Response.Root>();
    public Api.Shop.Sp.Response.Root? ShopSp => Get<Api.Shop.Sp.Response.Root>();
    public Api.Shop.Support.Response.Root? ShopSupport => Get<Api.Shop.Support.Response.Root>();
    /// <summary>
    /// Shares the last part of its name with Shop.Androidverify, but the full types differ, and
    /// Place compares the types. The two never share a slot.
    /// </summary>
    public Api.Shopset.Androidverify.Response.Root? ShopsetAndroidverify => Get<Api.Shopset.Androidverify.Response.Root>();
    public Api.Shopset.Iosverify.Response.Root? ShopsetIosverify => Get<Api.Shopset.Iosverify.Response.Root>();
    public Api.Shopset.Check.Response.Root? ShopsetCheck => Get<Api.Shopset.Check.Response.Root>();
    public Api.Shopset.List.Response.Root? ShopsetList => Get<Api.Shopset.List.Response.Root>();
    public Api.Story.Backstage.Response.Root? StoryBackstage => Get<Api.Story.Backstage.Response.Root>();
    public Api.Story.Campbackstage.Response.Root? StoryCampbackstage => Get<Api.Story.Campbackstage.Response.Root>();
    public Api.Story.Crossbackstage.Response.Root? StoryCrossbackstage => Get<Api.Story.Crossbackstage.Response.Root>();
    public Api.Story.Eventopen.Response.Root? StoryEventopen => Get<Api.Story.Eventopen.Response.Root>();
    public Api.Story.Lessonopen.Response.Root? StoryLessonopen => Get<Api.Story.Lessonopen.Response.Root>();
    public Api.Story.Main.Response.Root? StoryMain => Get<Api.Story.Main.Response.Root>();
    public Api.Task.Rookie.Response.Root? TaskRookie => Get<Api.Task.Rookie.Response.Root>();
    public Api.Theater.Start.Response.Root? TheaterStart => Get<Api.Theater.Start.Response.Root>();
    public Api.Title.Equipment.Response.Root? TitleEquipment => Get<Api.Title.Equipment.Response.Root>();
    public Api.Title.Reward.Response.Root? TitleReward => Get<Api.Title.Reward.Response.Root>();
    public Api.Tipping.Change.Response.Root? TippingChange => Get<Api.Tipping.Change.Response.Root>();
    public Api.Transfer.Change.Response.Root? TransferChange => Get<Api.Transfer.Change.Response.Root>();
    public Api.Transfer.Check.Response.Root? TransferCheck => Get<Api.Transfer.Check.Response.Root>();
    public Api.Transfer.Register.Response.Root? TransferRegister => Get<Api.Transfer.Register.Response.Root>();
    public Api.Transfer.Snschange.Response.Root? TransferSnschange => Get<Api.Transfer.Snschange.Response.Root>();
    public Api.Transfer.Snscancel.Response.Root? TransferSnscancel => Get<Api.Transfer.Snscancel.Response.Root>();
    public Api.Transfer.Snsregister.Response.Root? TransferSnsregister => Get<Api.Transfer.Snsregister.Response.Root>();
    public Api.Tutorial.Progress.Response.Root? TutorialProgress => Get<Api.Tutorial.Progress.Response.Root>();
    public Api.Voice.Read.Response.Root? VoiceRead => Get<Api.Voice.Read.Response.Root>();
    public Api.Work.Deck.Response.Root? WorkDeck => Get<Api.Work.Deck.Response.Root>();
    public Api.Work.End.Response.Root? WorkEnd => Get<Api.Work.End.Response.Root>();
    public Api.Work.Start.Response.Root? WorkStart => Get<Api.Work.Start.Response.Root>();
    /// <summary>
    /// The order of these properties has no bearing on the slots, since the place comes from
    /// ApiOperations.All. That is why further Task, Mypage, Story and Performance replies can stand
    /// here, apart from their groups.
    /// </summary>
    public Api.Task.Daily.Response.Root? TaskDaily => Get<Api.Task.Daily.Response.Root>();
    public Api.Task.Weekly.Response.Root? TaskWeekly => Get<Api.Task.Weekly.Response.Root>();
    public Api.Task.Limited.Response.Root? TaskLimited => Get<Api.Task.Limited.Response.Root>();
    public Api.Mypage.Eventcheer.Response.Root? MypageEventcheer => Get<Api.Mypage.Eventcheer.Response.Root>();
    /// <summary>
    /// The event replies under Mypage are other operations than InfoEvent, so PurgeOfPlayer forgets
    /// them.
    /// </summary>
    public Api.Mypage.Eventmypage.Response.Root? MypageEventmypage => Get<Api.Mypage.Eventmypage.Response.Root>();
    public Api.Mypage.Eventranking.Response.Root? MypageEventranking => Get<Api.Mypage.Eventranking.Response.Root>();
    public Api.Mypage.Eventanniv2nd.Response.Root? MypageEventanniv2nd => Get<Api.Mypage.Eventanniv2nd.Response.Root>();
    public Api.Story.Event.Response.Root? StoryEvent => Get<Api.Story.Event.Response.Root>();
    public Api.Performance.Retire.Response.Root? PerformanceRetire => Get<Api.Performance.Retire.Response.Root>();

    /// <summary>Forgets the reply to this operation.</summary>
    public void Purge(enApiType apiType)
    {
        // The cast to uint lets one comparison catch both ends: -1 becomes 4294967295, which is
        // beyond any length, and is ignored like a number that is too high. Purging a value that
        // is no operation thus does nothing, whereas Keep would throw.
        if ((uint)apiType < _replies.Length)
            _replies[(int)apiType] = null;
    }

    /// <summary>
    /// Empties the four general info replies as well, which PurgeOfPlayer would keep. The array
    /// itself stays, so later calls of Keep go on filling the same slots.
    /// </summary>
    public void PurgeAll() => Array.Clear(_replies);

    /// <summary>Forgets what was answered to one player, and keeps what holds for all.</summary>
    protected void PurgeOfPlayer()
    {
        // The list names what is kept, not what is dropped. A new operation is therefore forgotten
        // with the player unless it is added here, which is right only for data that is the same
        // for every player.
        foreach (var operation in ApiOperations.All)
            if (operation.Type is not (enApiType.InfoBasic or enApiType.InfoConfig or enApiType.InfoLow or enApiType.InfoEvent))
                Purge(operation.Type);
    }

    /// <summary>
    /// Replaces what the slot held. The reply must be of the type registered for this operation,
    /// because a wrong one is accepted here and fails only later, with an InvalidCastException when
    /// the property is read. A number outside the array throws at once.
    /// </summary>
    protected void Keep(enApiType apiType, Reply reply) => _replies[(int)apiType] = reply;

    /// <summary>
    /// An empty slot passes the cast as null. The cast is a direct one, so that a reply in the
    /// wrong slot shows itself as an exception and is not mistaken for a missing one.
    /// </summary>
    private TRoot? Get<TRoot>() where TRoot : Reply => (TRoot?)_replies[Place<TRoot>.Index];

    /// <summary>Each operation has a type of reply of its own, which tells the place.</summary>
    private static class Place<TRoot>
    {
        /// <summary>
        /// Searched for once per type of reply, at its first use, and held for the life of the
        /// process; later reads cost one array access. The comparison wants the exact type, not a
        /// derived one. A type that no operation has gives -1, with which Get throws an
        /// IndexOutOfRangeException.
        /// </summary>
        public static readonly int Index =
            Array.FindIndex(ApiOperations.All, operation => operation.Reply.RecordType == typeof(TRoot));
    }
}
