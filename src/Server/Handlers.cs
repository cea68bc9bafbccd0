using K7.Server.Accounts;
using K7.Server.Acts;
using K7.Server.Box;
using K7.Server.Card;
using K7.Server.Deck;
using K7.Server.Events;
using K7.Server.Friend;
using K7.Server.Home;
using K7.Server.Lesson;
using K7.Server.Scout;
using K7.Server.Shop;
using K7.Server.Start;
using K7.Server.Story;
using K7.Server.Work;

namespace K7.Server;

/// <summary>Who answers which operation.</summary>
internal sealed class Handlers
{
    private readonly Func<Call, object?, Reply>[] _all = new Func<Call, object?, Reply>[ApiOperations.All.Length];

    public static Handlers All()
    {
        var handlers = new Handlers();
        InfoOperations.AddTo(handlers);
        ReportOperations.AddTo(handlers);
        PlayerOperations.AddTo(handlers);
        TransferOperations.AddTo(handlers);
        SignInOperations.AddTo(handlers);
        ProfileOperations.AddTo(handlers);
        CardOperations.AddTo(handlers);
        StorageOperations.AddTo(handlers);
        DeckOperations.AddTo(handlers);
        BoxOperations.AddTo(handlers);
        FriendOperations.AddTo(handlers);
        MypageOperations.AddTo(handlers);
        StoryOperations.AddTo(handlers);
        ScoutOperations.AddTo(handlers);
        LessonOperations.AddTo(handlers);
        ActOperations.AddTo(handlers);
        TheaterOperations.AddTo(handlers);
        EventOperations.AddTo(handlers);
        PrizeBoxOperations.AddTo(handlers);
        AnniversaryOperations.AddTo(handlers);
        RankingOperations.AddTo(handlers);
        VoteOperations.AddTo(handlers);
        WorkOperations.AddTo(handlers);
        CollectionOperations.AddTo(handlers);
        MissionOperations.AddTo(handlers);
        ExchangeOperations.AddTo(handlers);
        VideoOperations.AddTo(handlers);
        RecoveryOperations.AddTo(handlers);
        PurchaseOperations.AddTo(handlers);
        return handlers;
    }

    /// <summary>What answers an operation, given its decoded request.</summary>
    public Func<Call, object?, Reply> Find(ApiOperation operation) => _all[(int)operation.Type];

    public void Add<TRequest, TBody>(enApiType type, Func<Call, TRequest, TBody> answer) where TRequest : class
        where TBody : class =>
        Add<TBody>(type, typeof(TRequest), (call, request) => answer(call, (TRequest)request!));

    /// <summary>For an operation that is sent without a body.</summary>
    public void Add<TBody>(enApiType type, Func<Call, TBody> answer) where TBody : class =>
        Add<TBody>(type, null, (call, _) => answer(call));

    /// <summary>For an operation that is answered without a body.</summary>
    public void Add<TRequest>(enApiType type, Action<Call, TRequest> answer) where TRequest : class
    {
        var root = Check(type, typeof(TRequest), typeof(Reply));
        _all[(int)type] = (call, request) =>
        {
            answer(call, (TRequest)request!);
            return (Reply)Activator.CreateInstance(root)!;
        };
    }

    private void Add<TBody>(enApiType type, Type? request, Func<Call, object?, TBody> answer) where TBody : class
    {
        var root = Check(type, request, typeof(Reply<TBody>));
        _all[(int)type] = (call, body) =>
        {
            var reply = (Reply<TBody>)Activator.CreateInstance(root)!;
            reply.body = answer(call, body);
            return reply;
        };
    }

    private static Type Check(enApiType type, Type? request, Type reply)
    {
        var operation = ApiOperations.Get(type);
        if (operation.Request?.RecordType != request || !operation.Reply.RecordType.IsAssignableTo(reply))
            throw new ArgumentException($"{operation.Path} has other records.");
        return operation.Reply.RecordType;
    }
}
