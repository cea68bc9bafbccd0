namespace K7.Game;

/// <summary>
/// The last reply to every operation, whatever its status. One is gone as soon as the operation is sent again, until the new reply is there.
/// </summary>
public abstract class LastReplies
{
    private readonly Reply?[] _replies = new Reply?[ApiOperations.All.Length];

    public Api.Anniv2nd.Stage.Response.Root? Anniv2ndStage => Get<Api.Anniv2nd.Stage.Response.Root>(enApiType.Anniv2ndStage);
    public Api.Announce.Down.Response.Root? AnnounceDown => Get<Api.Announce.Down.Response.Root>(enApiType.AnnounceDown);
    public Api.Box.Get.Response.Root? BoxGet => Get<Api.Box.Get.Response.Root>(enApiType.BoxGet);
    public Api.Box.History.Response.Root? BoxHistory => Get<Api.Box.History.Response.Root>(enApiType.BoxHistory);
    public Api.Box.List.Response.Root? BoxList => Get<Api.Box.List.Response.Root>(enApiType.BoxList);
    public Api.Card.Bloom.Response.Root? CardBloom => Get<Api.Card.Bloom.Response.Root>(enApiType.CardBloom);
    public Api.Card.Evolutionultimate.Response.Root? CardEvolutionultimate => Get<Api.Card.Evolutionultimate.Response.Root>(enApiType.CardEvolutionultimate);
    public Api.Card.Lock.Response.Root? CardLock => Get<Api.Card.Lock.Response.Root>(enApiType.CardLock);
    public Api.Card.Selftraining.Response.Root? CardSelftraining => Get<Api.Card.Selftraining.Response.Root>(enApiType.CardSelftraining);
    public Api.Card.Sell.Response.Root? CardSell => Get<Api.Card.Sell.Response.Root>(enApiType.CardSell);
    public Api.Card.Specialtraining.Response.Root? CardSpecialtraining => Get<Api.Card.Specialtraining.Response.Root>(enApiType.CardSpecialtraining);
    public Api.Cardstorage.List.Response.Root? CardstorageList => Get<Api.Cardstorage.List.Response.Root>(enApiType.CardstorageList);
    public Api.Cardstorage.Move.Response.Root? CardstorageMove => Get<Api.Cardstorage.Move.Response.Root>(enApiType.CardstorageMove);
    public Api.Cardalbum.Read.Response.Root? CardalbumRead => Get<Api.Cardalbum.Read.Response.Root>(enApiType.CardalbumRead);
    public Api.Cheer.Vote.Response.Root? CheerVote => Get<Api.Cheer.Vote.Response.Root>(enApiType.CheerVote);
    public Api.Deck.Battle.Response.Root? DeckBattle => Get<Api.Deck.Battle.Response.Root>(enApiType.DeckBattle);
    public Api.Deck.Favorite.Response.Root? DeckFavorite => Get<Api.Deck.Favorite.Response.Root>(enApiType.DeckFavorite);
    public Api.Deck.Lesson.Response.Root? DeckLesson => Get<Api.Deck.Lesson.Response.Root>(enApiType.DeckLesson);
    public Api.Deck.Namechange.Response.Root? DeckNamechange => Get<Api.Deck.Namechange.Response.Root>(enApiType.DeckNamechange);
    public Api.Deck.Performance.Response.Root? DeckPerformance => Get<Api.Deck.Performance.Response.Root>(enApiType.DeckPerformance);
    public Api.Etude.Start.Response.Root? EtudeStart => Get<Api.Etude.Start.Response.Root>(enApiType.EtudeStart);
    public Api.Etude.Retire.Response.Root? EtudeRetire => Get<Api.Etude.Retire.Response.Root>(enApiType.EtudeRetire);
    public Api.Exchange.Change.Response.Root? ExchangeChange => Get<Api.Exchange.Change.Response.Root>(enApiType.ExchangeChange);
    public Api.Friend.Acceptlistread.Response.Root? FriendAcceptlistread => Get<Api.Friend.Acceptlistread.Response.Root>(enApiType.FriendAcceptlistread);
    public Api.Friend.Agree.Response.Root? FriendAgree => Get<Api.Friend.Agree.Response.Root>(enApiType.FriendAgree);
    public Api.Friend.Cancel.Response.Root? FriendCancel => Get<Api.Friend.Cancel.Response.Root>(enApiType.FriendCancel);
    public Api.Friend.Delete.Response.Root? FriendDelete => Get<Api.Friend.Delete.Response.Root>(enApiType.FriendDelete);
    public Api.Friend.Deny.Response.Root? FriendDeny => Get<Api.Friend.Deny.Response.Root>(enApiType.FriendDeny);
    public Api.Friend.Good.Response.Root? FriendGood => Get<Api.Friend.Good.Response.Root>(enApiType.FriendGood);
    public Api.Friend.Listread.Response.Root? FriendListread => Get<Api.Friend.Listread.Response.Root>(enApiType.FriendListread);
    public Api.Friend.Request.Response.Root? FriendRequest => Get<Api.Friend.Request.Response.Root>(enApiType.FriendRequest);
    public Api.Friend.Search.Response.Root? FriendSearch => Get<Api.Friend.Search.Response.Root>(enApiType.FriendSearch);
    public Api.Illustalbum.Read.Response.Root? IllustalbumRead => Get<Api.Illustalbum.Read.Response.Root>(enApiType.IllustalbumRead);
    public Api.Info.Basic.Response.Root? InfoBasic => Get<Api.Info.Basic.Response.Root>(enApiType.InfoBasic);
    public Api.Info.Config.Response.Root? InfoConfig => Get<Api.Info.Config.Response.Root>(enApiType.InfoConfig);
    public Api.Info.Friend.Response.Root? InfoFriend => Get<Api.Info.Friend.Response.Root>(enApiType.InfoFriend);
    public Api.Info.Low.Response.Root? InfoLow => Get<Api.Info.Low.Response.Root>(enApiType.InfoLow);
    public Api.Info.Event.Response.Root? InfoEvent => Get<Api.Info.Event.Response.Root>(enApiType.InfoEvent);
    public Api.Lesson.Advend.Response.Root? LessonAdvend => Get<Api.Lesson.Advend.Response.Root>(enApiType.LessonAdvend);
    public Api.Lesson.Destruction.Response.Root? LessonDestruction => Get<Api.Lesson.Destruction.Response.Root>(enApiType.LessonDestruction);
    public Api.Lesson.End.Response.Root? LessonEnd => Get<Api.Lesson.End.Response.Root>(enApiType.LessonEnd);
    public Api.Lesson.Resume.Response.Root? LessonResume => Get<Api.Lesson.Resume.Response.Root>(enApiType.LessonResume);
    public Api.Lesson.Start.Response.Root? LessonStart => Get<Api.Lesson.Start.Response.Root>(enApiType.LessonStart);
    public Api.Lesson.Step.Response.Root? LessonStep => Get<Api.Lesson.Step.Response.Root>(enApiType.LessonStep);
    public Api.Music.Read.Response.Root? MusicRead => Get<Api.Music.Read.Response.Root>(enApiType.MusicRead);
    public Api.Mypage.Mypage.Response.Root? MypageMypage => Get<Api.Mypage.Mypage.Response.Root>(enApiType.MypageMypage);
    public Api.Offerwall.Refresh.Response.Root? OfferwallRefresh => Get<Api.Offerwall.Refresh.Response.Root>(enApiType.OfferwallRefresh);
    public Api.Offerwall.Register.Response.Root? OfferwallRegister => Get<Api.Offerwall.Register.Response.Root>(enApiType.OfferwallRegister);
    public Api.Offerwall.Callback.Response.Root? OfferwallCallback => Get<Api.Offerwall.Callback.Response.Root>(enApiType.OfferwallCallback);
    public Api.Offerwall.Get.Response.Root? OfferwallGet => Get<Api.Offerwall.Get.Response.Root>(enApiType.OfferwallGet);
    public Api.Offerwall.List.Response.Root? OfferwallList => Get<Api.Offerwall.List.Response.Root>(enApiType.OfferwallList);
    public Api.Option.Update.Response.Root? OptionUpdate => Get<Api.Option.Update.Response.Root>(enApiType.OptionUpdate);
    public Api.Outing.Open.Response.Root? OutingOpen => Get<Api.Outing.Open.Response.Root>(enApiType.OutingOpen);
    public Api.Outing.Retire.Response.Root? OutingRetire => Get<Api.Outing.Retire.Response.Root>(enApiType.OutingRetire);
    public Api.Outing.Start.Response.Root? OutingStart => Get<Api.Outing.Start.Response.Root>(enApiType.OutingStart);
    public Api.Performance.Start.Response.Root? PerformanceStart => Get<Api.Performance.Start.Response.Root>(enApiType.PerformanceStart);
    public Api.Performance.Support.Response.Root? PerformanceSupport => Get<Api.Performance.Support.Response.Root>(enApiType.PerformanceSupport);
    public Api.Player.Advert.Response.Root? PlayerAdvert => Get<Api.Player.Advert.Response.Root>(enApiType.PlayerAdvert);
    public Api.Player.Bindoauth.Response.Root? PlayerBindoauth => Get<Api.Player.Bindoauth.Response.Root>(enApiType.PlayerBindoauth);
    public Api.Player.Check.Response.Root? PlayerCheck => Get<Api.Player.Check.Response.Root>(enApiType.PlayerCheck);
    public Api.Player.Downoauth.Response.Root? PlayerDownoauth => Get<Api.Player.Downoauth.Response.Root>(enApiType.PlayerDownoauth);
    public Api.Player.Token.Response.Root? PlayerToken => Get<Api.Player.Token.Response.Root>(enApiType.PlayerToken);
    public Api.Player.Register.Response.Root? PlayerRegister => Get<Api.Player.Register.Response.Root>(enApiType.PlayerRegister);
    public Api.Player.Update.Response.Root? PlayerUpdate => Get<Api.Player.Update.Response.Root>(enApiType.PlayerUpdate);
    public Api.Player.Updoauth.Response.Root? PlayerUpdoauth => Get<Api.Player.Updoauth.Response.Root>(enApiType.PlayerUpdoauth);
    public Api.Player.Cfmunoauth.Response.Root? PlayerCfmunoauth => Get<Api.Player.Cfmunoauth.Response.Root>(enApiType.PlayerCfmunoauth);
    public Api.Program.Select.Response.Root? ProgramSelect => Get<Api.Program.Select.Response.Root>(enApiType.ProgramSelect);
    public Api.Report.Crashreport.Response.Root? ReportCrashreport => Get<Api.Report.Crashreport.Response.Root>(enApiType.ReportCrashreport);
    public Api.Revival.Select.Response.Root? RevivalSelect => Get<Api.Revival.Select.Response.Root>(enApiType.RevivalSelect);
    public Api.Revival.Tutorial.Response.Root? RevivalTutorial => Get<Api.Revival.Tutorial.Response.Root>(enApiType.RevivalTutorial);
    public Api.Revival.Performancelevel.Response.Root? RevivalPerformancelevel => Get<Api.Revival.Performancelevel.Response.Root>(enApiType.RevivalPerformancelevel);
    public Api.Scout.Change.Response.Root? ScoutChange => Get<Api.Scout.Change.Response.Root>(enApiType.ScoutChange);
    public Api.Scout.Changelist.Response.Root? ScoutChangelist => Get<Api.Scout.Changelist.Response.Root>(enApiType.ScoutChangelist);
    public Api.Scout.History.Response.Root? ScoutHistory => Get<Api.Scout.History.Response.Root>(enApiType.ScoutHistory);
    public Api.Scout.Play.Response.Root? ScoutPlay => Get<Api.Scout.Play.Response.Root>(enApiType.ScoutPlay);
    public Api.Scout.Dudiduv.Response.Root? ScoutDudiduv => Get<Api.Scout.Dudiduv.Response.Root>(enApiType.ScoutDudiduv);
    public Api.Shop.Androidcheck.Response.Root? ShopAndroidcheck => Get<Api.Shop.Androidcheck.Response.Root>(enApiType.ShopAndroidcheck);
    public Api.Shop.Androidverify.Response.Root? ShopAndroidverify => Get<Api.Shop.Androidverify.Response.Root>(enApiType.ShopAndroidverify);
    public Api.Shop.Cardmax.Response.Root? ShopCardmax => Get<Api.Shop.Cardmax.Response.Root>(enApiType.ShopCardmax);
    public Api.Shop.Exp.Response.Root? ShopExp => Get<Api.Shop.Exp.Response.Root>(enApiType.ShopExp);
    public Api.Shop.Ioscheck.Response.Root? ShopIoscheck => Get<Api.Shop.Ioscheck.Response.Root>(enApiType.ShopIoscheck);
    public Api.Shop.Iosverify.Response.Root? ShopIosverify => Get<Api.Shop.Iosverify.Response.Root>(enApiType.ShopIosverify);
    public Api.Shop.Lp.Response.Root? ShopLp => Get<Api.Shop.Lp.Response.Root>(enApiType.ShopLp);
    public Api.Shop.Sp.Response.Root? ShopSp => Get<Api.Shop.Sp.Response.Root>(enApiType.ShopSp);
    public Api.Shop.Support.Response.Root? ShopSupport => Get<Api.Shop.Support.Response.Root>(enApiType.ShopSupport);
    public Api.Shopset.Androidverify.Response.Root? ShopsetAndroidverify => Get<Api.Shopset.Androidverify.Response.Root>(enApiType.ShopsetAndroidverify);
    public Api.Shopset.Iosverify.Response.Root? ShopsetIosverify => Get<Api.Shopset.Iosverify.Response.Root>(enApiType.ShopsetIosverify);
    public Api.Shopset.Check.Response.Root? ShopsetCheck => Get<Api.Shopset.Check.Response.Root>(enApiType.ShopsetCheck);
    public Api.Shopset.List.Response.Root? ShopsetList => Get<Api.Shopset.List.Response.Root>(enApiType.ShopsetList);
    public Api.Story.Backstage.Response.Root? StoryBackstage => Get<Api.Story.Backstage.Response.Root>(enApiType.StoryBackstage);
    public Api.Story.Campbackstage.Response.Root? StoryCampbackstage => Get<Api.Story.Campbackstage.Response.Root>(enApiType.StoryCampbackstage);
    public Api.Story.Crossbackstage.Response.Root? StoryCrossbackstage => Get<Api.Story.Crossbackstage.Response.Root>(enApiType.StoryCrossbackstage);
    public Api.Story.Eventopen.Response.Root? StoryEventopen => Get<Api.Story.Eventopen.Response.Root>(enApiType.StoryEventopen);
    public Api.Story.Lessonopen.Response.Root? StoryLessonopen => Get<Api.Story.Lessonopen.Response.Root>(enApiType.StoryLessonopen);
    public Api.Story.Main.Response.Root? StoryMain => Get<Api.Story.Main.Response.Root>(enApiType.StoryMain);
    public Api.Task.Rookie.Response.Root? TaskRookie => Get<Api.Task.Rookie.Response.Root>(enApiType.TaskRookie);
    public Api.Theater.Start.Response.Root? TheaterStart => Get<Api.Theater.Start.Response.Root>(enApiType.TheaterStart);
    public Api.Title.Equipment.Response.Root? TitleEquipment => Get<Api.Title.Equipment.Response.Root>(enApiType.TitleEquipment);
    public Api.Title.Reward.Response.Root? TitleReward => Get<Api.Title.Reward.Response.Root>(enApiType.TitleReward);
    public Api.Tipping.Change.Response.Root? TippingChange => Get<Api.Tipping.Change.Response.Root>(enApiType.TippingChange);
    public Api.Transfer.Change.Response.Root? TransferChange => Get<Api.Transfer.Change.Response.Root>(enApiType.TransferChange);
    public Api.Transfer.Check.Response.Root? TransferCheck => Get<Api.Transfer.Check.Response.Root>(enApiType.TransferCheck);
    public Api.Transfer.Register.Response.Root? TransferRegister => Get<Api.Transfer.Register.Response.Root>(enApiType.TransferRegister);
    public Api.Transfer.Snschange.Response.Root? TransferSnschange => Get<Api.Transfer.Snschange.Response.Root>(enApiType.TransferSnschange);
    public Api.Transfer.Snscancel.Response.Root? TransferSnscancel => Get<Api.Transfer.Snscancel.Response.Root>(enApiType.TransferSnscancel);
    public Api.Transfer.Snsregister.Response.Root? TransferSnsregister => Get<Api.Transfer.Snsregister.Response.Root>(enApiType.TransferSnsregister);
    public Api.Tutorial.Progress.Response.Root? TutorialProgress => Get<Api.Tutorial.Progress.Response.Root>(enApiType.TutorialProgress);
    public Api.Voice.Read.Response.Root? VoiceRead => Get<Api.Voice.Read.Response.Root>(enApiType.VoiceRead);
    public Api.Work.Deck.Response.Root? WorkDeck => Get<Api.Work.Deck.Response.Root>(enApiType.WorkDeck);
    public Api.Work.End.Response.Root? WorkEnd => Get<Api.Work.End.Response.Root>(enApiType.WorkEnd);
    public Api.Work.Start.Response.Root? WorkStart => Get<Api.Work.Start.Response.Root>(enApiType.WorkStart);
    public Api.Task.Daily.Response.Root? TaskDaily => Get<Api.Task.Daily.Response.Root>(enApiType.TaskDaily);
    public Api.Task.Weekly.Response.Root? TaskWeekly => Get<Api.Task.Weekly.Response.Root>(enApiType.TaskWeekly);
    public Api.Task.Limited.Response.Root? TaskLimited => Get<Api.Task.Limited.Response.Root>(enApiType.TaskLimited);
    public Api.Mypage.Eventcheer.Response.Root? MypageEventcheer => Get<Api.Mypage.Eventcheer.Response.Root>(enApiType.MypageEventcheer);
    public Api.Mypage.Eventmypage.Response.Root? MypageEventmypage => Get<Api.Mypage.Eventmypage.Response.Root>(enApiType.MypageEventmypage);
    public Api.Mypage.Eventranking.Response.Root? MypageEventranking => Get<Api.Mypage.Eventranking.Response.Root>(enApiType.MypageEventranking);
    public Api.Mypage.Eventanniv2nd.Response.Root? MypageEventanniv2nd => Get<Api.Mypage.Eventanniv2nd.Response.Root>(enApiType.MypageEventanniv2nd);
    public Api.Story.Event.Response.Root? StoryEvent => Get<Api.Story.Event.Response.Root>(enApiType.StoryEvent);
    public Api.Performance.Retire.Response.Root? PerformanceRetire => Get<Api.Performance.Retire.Response.Root>(enApiType.PerformanceRetire);

    /// <summary>Forgets the reply to this operation.</summary>
    public void Purge(enApiType apiType) => _replies[(int)apiType] = null;

    public void PurgeAll() => Array.Clear(_replies);

    /// <summary>Forgets what was answered to one player, and keeps what holds for all.</summary>
    protected void PurgeOfPlayer()
    {
        for (var apiType = 0; apiType < _replies.Length; apiType++)
            if ((enApiType)apiType is not (enApiType.InfoBasic or enApiType.InfoConfig or enApiType.InfoLow or enApiType.InfoEvent))
                _replies[apiType] = null;
    }

    protected void Keep(enApiType apiType, Reply reply) => _replies[(int)apiType] = reply;

    private TRoot? Get<TRoot>(enApiType apiType) where TRoot : Reply => (TRoot?)_replies[(int)apiType];
}
