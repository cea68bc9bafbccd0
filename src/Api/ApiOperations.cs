/*
 * Ties each operation's number to its path, its codecs and whether its reply is wanted compressed.
 * The Row helpers build the entries of All when the class is initialized, and ByPath is then made
 * from the finished array. From there the table is read in two ways: Get takes a number and uses
 * it as an index, Find takes a path and looks it up in the dictionary. Both hand out the same
 * ApiOperation objects. A new operation therefore needs its enApiType value and its row at the
 * same place, and a path that no other row has.
 */
using K7.Api.Codec;
using static K7.Api.enApiType;

namespace K7.Api;

/// <summary>All operations of the game server, one row each. Client and server both go by it.</summary>
public static class ApiOperations
{
    /// <summary>The rows, each at the place its <see cref="enApiType"/> counts.</summary>
    public static readonly ApiOperation[] All =
    [
        Row<Anniv2nd.Stage.Request.Main, Anniv2nd.Stage.Response.Root>(Anniv2ndStage, "api/anniv2nd/stage"),
        Row<Announce.Down.Request.Main, Announce.Down.Response.Root>(AnnounceDown, "api/announce/down"),
        Row<Box.Get.Request.Main, Box.Get.Response.Root>(BoxGet, "api/box/get", gzip: true),
        Row<Box.History.Response.Root>(BoxHistory, "api/box/history"),
        Row<Box.List.Response.Root>(BoxList, "api/box/list"),
        Row<Card.Bloom.Request.Main, Card.Bloom.Response.Root>(CardBloom, "api/card/bloom"),
        Row<Card.Evolutionultimate.Request.Main, Card.Evolutionultimate.Response.Root>(
            CardEvolutionultimate, "api/card/evolutionultimate"),
        Row<Card.Lock.Request.Main, Card.Lock.Response.Root>(CardLock, "api/card/lock"),
        Row<Card.Selftraining.Request.Main, Card.Selftraining.Response.Root>(CardSelftraining, "api/card/selftraining"),
        Row<Card.Sell.Request.Main, Card.Sell.Response.Root>(CardSell, "api/card/sell"),
        Row<Card.Specialtraining.Request.Main, Card.Specialtraining.Response.Root>(
            CardSpecialtraining, "api/card/specialtraining"),
        Row<Cardstorage.List.Request.Main, Cardstorage.List.Response.Root>(CardstorageList, "api/cardstorage/list", gzip: true),
        Row<Cardstorage.Move.Request.Main, Cardstorage.Move.Response.Root>(CardstorageMove, "api/cardstorage/move"),
        Row<Cardalbum.Read.Request.Main, Cardalbum.Read.Response.Root>(CardalbumRead, "api/cardalbum/read"),
        Row<Cheer.Vote.Request.Main, Cheer.Vote.Response.Root>(CheerVote, "api/cheer/vote"),
        Row<Deck.Battle.Request.Main, Deck.Battle.Response.Root>(DeckBattle, "api/deck/battle"),
        Row<Deck.Favorite.Request.Main, Deck.Favorite.Response.Root>(DeckFavorite, "api/deck/favorite"),
        Row<Deck.Lesson.Request.Main, Deck.Lesson.Response.Root>(DeckLesson, "api/deck/lesson"),
        Row<Deck.Namechange.Request.Main, Deck.Namechange.Response.Root>(DeckNamechange, "api/deck/namechange"),
        Row<Deck.Performance.Request.Main, Deck.Performance.Response.Root>(DeckPerformance, "api/deck/performance"),
        Row<Etude.Start.Request.Main, Etude.Start.Response.Root>(EtudeStart, "api/etude/start"),
        Row<Etude.Retire.Request.Main, Etude.Retire.Response.Root>(EtudeRetire, "api/etude/retire"),
        Row<Exchange.Change.Request.Main, Exchange.Change.Response.Root>(ExchangeChange, "api/exchange/change"),
        Row<Friend.Acceptlistread.Request.Main, Friend.Acceptlistread.Response.Root>(
            FriendAcceptlistread, "api/friend/acceptlistread"),
        Row<Friend.Agree.Request.Main, Friend.Agree.Response.Root>(FriendAgree, "api/friend/agree"),
        Row<Friend.Cancel.Request.Main, Friend.Cancel.Response.Root>(FriendCancel, "api/friend/cancel"),
        Row<Friend.Delete.Request.Main, Friend.Delete.Response.Root>(FriendDelete, "api/friend/delete"),
        Row<Friend.Deny.Request.Main, Friend.Deny.Response.Root>(FriendDeny, "api/friend/deny"),
        Row<Friend.Good.Request.Main, Friend.Good.Response.Root>(FriendGood, "api/friend/good"),
        Row<Friend.Listread.Request.Main, Friend.Listread.Response.Root>(FriendListread, "api/friend/listread"),
        Row<Friend.Request.Request.Main, Friend.Request.Response.Root>(FriendRequest, "api/friend/request"),
        Row<Friend.Search.Request.Main, Friend.Search.Response.Root>(FriendSearch, "api/friend/search"),
        Row<Illustalbum.Read.Request.Main, Illustalbum.Read.Response.Root>(IllustalbumRead, "api/illustalbum/read"),
        Row<Info.Basic.Response.Root>(InfoBasic, "api/info/basic", gzip: true),
        Row<Info.Config.Response.Root>(InfoConfig, "api/info/config"),
        Row<Info.Friend.Request.Main, Info.Friend.Response.Root>(InfoFriend, "api/info/friend"),
        Row<Info.Low.Response.Root>(InfoLow, "api/info/low", gzip: true),
        Row<Info.Event.Response.Root>(InfoEvent, "api/info/event", gzip: true),
        Row<Lesson.Advend.Request.Main, Lesson.Advend.Response.Root>(LessonAdvend, "api/lesson/advend"),
        Row<Lesson.Destruction.Response.Root>(LessonDestruction, "api/lesson/destruction"),
        Row<Lesson.End.Request.Main, Lesson.End.Response.Root>(LessonEnd, "api/lesson/end", gzip: true),
        Row<Lesson.Resume.Request.Main, Lesson.Resume.Response.Root>(LessonResume, "api/lesson/resume"),
        Row<Lesson.Start.Request.Main, Lesson.Start.Response.Root>(LessonStart, "api/lesson/start"),
        Row<Lesson.Step.Request.Main, Lesson.Step.Response.Root>(LessonStep, "api/lesson/step"),
        Row<Music.Read.Request.Main, Music.Read.Response.Root>(MusicRead, "api/music/read"),
        Row<Mypage.Mypage.Response.Root>(MypageMypage, "api/mypage/mypage"),
        Row<Offerwall.Refresh.Response.Root>(OfferwallRefresh, "api/offerwall/refresh"),
        Row<Offerwall.Register.Request.Main, Offerwall.Register.Response.Root>(OfferwallRegister, "api/offerwall/register"),
        Row<Offerwall.Callback.Request.Main, Offerwall.Callback.Response.Root>(
            OfferwallCallback, "api/offerwall/callback/applovin"),
        Row<Offerwall.Get.Request.Main, Offerwall.Get.Response.Root>(OfferwallGet, "api/offerwall/get"),
        Row<Offerwall.List.Response.Root>(OfferwallList, "api/offerwall/list"),
        Row<Option.Update.Request.Main, Option.Update.Response.Root>(OptionUpdate, "api/option/update"),
        Row<Outing.Open.Request.Main, Outing.Open.Response.Root>(OutingOpen, "api/outing/open"),
        Row<Outing.Retire.Request.Main, Outing.Retire.Response.Root>(OutingRetire, "api/outing/retire"),
        Row<Outing.Start.Request.Main, Outing.Start.Response.Root>(OutingStart, "api/outing/start"),
        Row<Performance.Start.Request.Main, Performance.Start.Response.Root>(PerformanceStart, "api/performance/start"),
        Row<Performance.Support.Response.Root>(PerformanceSupport, "api/performance/support"),
        Row<Player.Advert.Request.Main, Player.Advert.Response.Root>(PlayerAdvert, "api/player/advert"),
        Row<Player.Bindoauth.Request.Main, Player.Bindoauth.Response.Root>(PlayerBindoauth, "api/player/bindoauth"),
        Row<Player.Check.Request.Main, Player.Check.Response.Root>(PlayerCheck, "api/player/check"),
        Row<Player.Downoauth.Request.Main, Player.Downoauth.Response.Root>(PlayerDownoauth, "api/player/downoauth"),
        Row<Player.Token.Request.Main, Player.Token.Response.Root>(PlayerToken, "api/player/token"),
        Row<Player.Register.Request.Main, Player.Register.Response.Root>(PlayerRegister, "api/player/register"),
        Row<Player.Update.Request.Main, Player.Update.Response.Root>(PlayerUpdate, "api/player/update"),
        Row<Player.Updoauth.Request.Main, Player.Updoauth.Response.Root>(PlayerUpdoauth, "api/player/updoauth"),
        Row<Player.Cfmunoauth.Response.Root>(PlayerCfmunoauth, "api/player/cfmunoauth"),
        Row<Program.Select.Request.Main, Program.Select.Response.Root>(ProgramSelect, "api/program/select"),
        Row<Report.Crashreport.Request.Main, Report.Crashreport.Response.Root>(ReportCrashreport, "api/report/crashreport"),
        Row<Revival.Select.Request.Main, Revival.Select.Response.Root>(RevivalSelect, "api/revival/select"),
        Row<Revival.Tutorial.Request.Main, Revival.Tutorial.Response.Root>(RevivalTutorial, "api/revival/tutorial"),
        Row<Revival.Performancelevel.Request.Main, Revival.Performancelevel.Response.Root>(
            RevivalPerformancelevel, "api/revival/performancelevel"),
        Row<Scout.Change.Request.Main, Scout.Change.Response.Root>(ScoutChange, "api/scout/change"),
        Row<Scout.Changelist.Request.Main, Scout.Changelist.Response.Root>(ScoutChangelist, "api/scout/changelist"),
        Row<Scout.History.Response.Root>(ScoutHistory, "api/scout/history"),
        Row<Scout.Play.Request.Main, Scout.Play.Response.Root>(ScoutPlay, "api/scout/play", gzip: true),
        Row<Scout.Dudiduv.Request.Main, Scout.Dudiduv.Response.Root>(ScoutDudiduv, "api/scout/dudiduv"),
        Row<Shop.Androidcheck.Request.Main, Shop.Androidcheck.Response.Root>(ShopAndroidcheck, "api/shop/androidcheck"),
        Row<Shop.Androidverify.Request.Main, Shop.Androidverify.Response.Root>(ShopAndroidverify, "api/shop/androidverify"),
        Row<Shop.Cardmax.Request.Main, Shop.Cardmax.Response.Root>(ShopCardmax, "api/shop/cardmax"),
        Row<Shop.Exp.Request.Main, Shop.Exp.Response.Root>(ShopExp, "api/shop/exp"),
        Row<Shop.Ioscheck.Request.Main, Shop.Ioscheck.Response.Root>(ShopIoscheck, "api/shop/ioscheck"),
        Row<Shop.Iosverify.Request.Main, Shop.Iosverify.Response.Root>(ShopIosverify, "api/shop/iosverify"),
        Row<Shop.Lp.Request.Main, Shop.Lp.Response.Root>(ShopLp, "api/shop/lp"),
        Row<Shop.Sp.Request.Main, Shop.Sp.Response.Root>(ShopSp, "api/shop/sp"),
        Row<Shop.Support.Response.Root>(ShopSupport, "api/shop/support"),
        Row<Shopset.Androidverify.Request.Main, Shopset.Androidverify.Response.Root>(
            ShopsetAndroidverify, "api/shopsetbox/androidverify"),
        Row<Shopset.Iosverify.Request.Main, Shopset.Iosverify.Response.Root>(ShopsetIosverify, "api/shopsetbox/iosverify"),
        Row<Shopset.Check.Request.Main, Shopset.Check.Response.Root>(ShopsetCheck, "api/shopsetbox/check"),
        Row<Shopset.List.Response.Root>(ShopsetList, "api/shopsetbox/list"),
        Row<Story.Backstage.Request.Main, Story.Backstage.Response.Root>(StoryBackstage, "api/story/backstage"),
        Row<Story.Campbackstage.Request.Main, Story.Campbackstage.Response.Root>(StoryCampbackstage, "api/story/campbackstage"),
        Row<Story.Crossbackstage.Request.Main, Story.Crossbackstage.Response.Root>(
            StoryCrossbackstage, "api/story/crossbackstage"),
        Row<Story.Eventopen.Request.Main, Story.Eventopen.Response.Root>(StoryEventopen, "api/story/eventopen"),
        Row<Story.Lessonopen.Request.Main, Story.Lessonopen.Response.Root>(StoryLessonopen, "api/story/lessonopen"),
        Row<Story.Main.Request.Main, Story.Main.Response.Root>(StoryMain, "api/story/main"),
        Row<Task.Rookie.Response.Root>(TaskRookie, "api/task/rookie"),
        Row<Theater.Start.Request.Main, Theater.Start.Response.Root>(TheaterStart, "api/theater/start"),
        Row<Title.Equipment.Request.Main, Title.Equipment.Response.Root>(TitleEquipment, "api/title/equipment"),
        Row<Title.Reward.Request.Main, Title.Reward.Response.Root>(TitleReward, "api/title/reward"),
        Row<Tipping.Change.Request.Main, Tipping.Change.Response.Root>(TippingChange, "api/tipping/change"),
        Row<Transfer.Change.Request.Main, Transfer.Change.Response.Root>(TransferChange, "api/transfer/change"),
        Row<Transfer.Check.Request.Main, Transfer.Check.Response.Root>(TransferCheck, "api/transfer/check"),
        Row<Transfer.Register.Request.Main, Transfer.Register.Response.Root>(TransferRegister, "api/transfer/register"),
        Row<Transfer.Snschange.Response.Root>(TransferSnschange, "api/transfer/snschange"),
        Row<Transfer.Snscancel.Response.Root>(TransferSnscancel, "api/transfer/snscancel"),
        Row<Transfer.Snsregister.Response.Root>(TransferSnsregister, "api/transfer/snsregister"),
        Row<Tutorial.Progress.Request.Main, Tutorial.Progress.Response.Root>(TutorialProgress, "api/tutorial/progress"),
        Row<Voice.Read.Request.Main, Voice.Read.Response.Root>(VoiceRead, "api/voice/read"),
        Row<Work.Deck.Request.Main, Work.Deck.Response.Root>(WorkDeck, "api/work/deck"),
        Row<Work.End.Request.Main, Work.End.Response.Root>(WorkEnd, "api/work/end"),
        Row<Work.Start.Request.Main, Work.Start.Response.Root>(WorkStart, "api/work/start"),
        Row<Task.Daily.Request.Main, Task.Daily.Response.Root>(TaskDaily, "api/task/daily"),
        Row<Task.Weekly.Request.Main, Task.Weekly.Response.Root>(TaskWeekly, "api/task/weekly"),
        Row<Task.Limited.Request.Main, Task.Limited.Response.Root>(TaskLimited, "api/task/limited"),
        Row<Mypage.Eventcheer.Request.Main, Mypage.Eventcheer.Response.Root>(MypageEventcheer, "api/mypage/eventcheer"),
        Row<Mypage.Eventmypage.Request.Main, Mypage.Eventmypage.Response.Root>(MypageEventmypage, "api/mypage/eventmypage"),
        Row<Mypage.Eventranking.Request.Main, Mypage.Eventranking.Response.Root>(MypageEventranking, "api/mypage/eventranking"),
        Row<Mypage.Eventanniv2nd.Request.Main, Mypage.Eventanniv2nd.Response.Root>(
            MypageEventanniv2nd, "api/mypage/eventanniv2nd"),
        Row<Story.Event.Request.Main, Story.Event.Response.Root>(StoryEvent, "api/story/event"),
        Row<Performance.Retire.Request.Main, Performance.Retire.Response.Root>(PerformanceRetire, "api/performance/retire"),
    ];

    /// <summary>
    /// Static fields are initialized in the order they are written, so this must stay below All;
    /// above it, All would still be null and ToDictionary would throw. ToDictionary also throws
    /// when two rows share a path, and since that happens in the static initializer, the first use
    /// of the class would fail with a TypeInitializationException, whichever operation was asked
    /// for. Keys are compared exactly, with case: "api/box/get" is found, while "api/Box/Get",
    /// "/api/box/get" and "api/box/get.msgpack" are not, so a caller has to cut off the base URL
    /// and the suffix before it calls Find.
    /// </summary>
    private static readonly Dictionary<string, ApiOperation> ByPath = All.ToDictionary(operation => operation.Path);

    /// <summary>
    /// The number is the index, with no search and no look at the row's own Type. BoxGet has to
    /// count 2, because its row is the third, after Anniv2ndStage and AnnounceDown. A row put in
    /// the middle of All without the same change in enApiType would shift the rows behind it, and
    /// Get would answer with a neighbour's path and codecs without any error. The rows don't follow
    /// the alphabet either: TaskDaily comes after WorkStart, so sorting them would break this. A
    /// number outside the array throws IndexOutOfRangeException; ApiType.GetApiPath checks the
    /// range first and gives null instead.
    /// </summary>
    public static ApiOperation Get(enApiType type) => All[(int)type];

    /// <summary>The operation of a path such as "api/lesson/start", or null.</summary>
    public static ApiOperation? Find(string path) => ByPath.GetValueOrDefault(path);

    /// <summary>
    /// For operations that send a body. The constraints let the compiler refuse a request type that
    /// is not a class with a public parameterless constructor, or a root that doesn't derive from
    /// Reply, but they can't tell whether both types belong to the operation named by type and
    /// path; that agreement is up to the row. The path is written out because it can't be derived
    /// from the enum name: ShopsetCheck goes to "api/shopsetbox/check", and OfferwallCallback to
    /// "api/offerwall/callback/applovin". Leaving out gzip means false; the flag concerns the
    /// reply, not the body that is sent.
    /// </summary>
    private static ApiOperation Row<TRequest, TRoot>(enApiType type, string path, bool gzip = false)
        where TRequest : class, new() where TRoot : Reply, new() =>
        new(type, path, gzip, MsgPackSerializer<TRequest>.GetSerializer(), MsgPackSerializer<TRoot>.GetSerializer());

    /// <summary>
    /// For operations without a body, picked by giving one type argument instead of two. BoxList,
    /// for example, gets a null Request, a codec for Box.List.Response.Root and Gzip false, so code
    /// that goes through the operations must check Request for null before it encodes or decodes a
    /// body. When such an operation gains a request record, its row must move to the two-argument
    /// form, with the request type first. As in the other overload, GetSerializer is called while
    /// All is being built, so the codecs are asked for at the first use of the class and not at the
    /// first call of an operation.
    /// </summary>
    private static ApiOperation Row<TRoot>(enApiType type, string path, bool gzip = false) where TRoot : Reply, new() =>
        new(type, path, gzip, null, MsgPackSerializer<TRoot>.GetSerializer());
}
