using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace K7.Game;

/// <summary>
/// Carries the members of one record over to those of the same name in another. For each type of record that gives, the
/// assignments are compiled once; from then on a merge costs what writing them out by hand would.
/// </summary>
internal static class MemberMerge<TTarget> where TTarget : class
{
    private static readonly ConcurrentDictionary<Type, Action<object, TTarget>> Plans = new();

    /// <summary>Members that a record carries and that are not for the target.</summary>
    private static readonly HashSet<(Type, string)> Kept =
    [
        (typeof(MasterObject), nameof(MasterObject.low_revision_flag)),
        (typeof(MasterObject), nameof(MasterObject.event_revision_flag)),
        (typeof(MasterObject), nameof(MasterObject.manifesto_revision_flag)),
        // These tables come with info/low and info/event alone.
        (typeof(MasterObject), nameof(MasterObject.m_event_card_level)),
        (typeof(MasterObject), nameof(MasterObject.m_event_card_star)),
        (typeof(MasterObject), nameof(MasterObject.m_event_card_specialtraining)),
        (typeof(MasterObject), nameof(MasterObject.m_voice)),
        (typeof(MasterObject), nameof(MasterObject.m_voice_package)),
        (typeof(MasterObject), nameof(MasterObject.m_emergency_flag)),
        (typeof(MasterObject), nameof(MasterObject.m_event_anniv2nd_stage)),
        (typeof(Api.Card.Sell.Response.Main), nameof(Api.Card.Sell.Response.Main.user)),
        (typeof(Api.Cardstorage.Move.Response.Main), nameof(Api.Cardstorage.Move.Response.Main.user)),
        (typeof(Api.Offerwall.Get.Response.Main), nameof(Api.Offerwall.Get.Response.Main.item_save_info)),
    ];

    /// <summary>The merge for records of a type. It may be asked for on any thread, and is ready afterwards.</summary>
    public static Action<object, TTarget> From(Type source) => Plans.GetOrAdd(source, Compile);

    private static Action<object, TTarget> Compile(Type source)
    {
        var record = Expression.Parameter(typeof(object));
        var target = Expression.Parameter(typeof(TTarget));
        var typed = Expression.Variable(source);
        return Expression.Lambda<Action<object, TTarget>>(
            Expression.Block([typed], [Expression.Assign(typed, Expression.Convert(record, source)), .. Steps(typed, target)]),
            record,
            target).Compile();
    }

    private static IEnumerable<Expression> Steps(Expression source, Expression target)
    {
        var isReply = source.Type.Name == "Main";
        foreach (var field in source.Type.GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            if (Kept.Contains((source.Type, field.Name)))
                continue;
            var value = Expression.Field(source, field);
            if (field.Name is "item_save_info" or "user")
                yield return IfPresent(value, Expression.Block([Expression.Empty(), .. Steps(value, target)]));
            else if (typeof(TTarget).GetField(field.Name) is { } member && (!isReply || field.Name.StartsWith("u_")))
                yield return Step(value, Expression.Field(target, member));
        }
    }

    /// <summary>
    /// A row or array that is absent leaves the target's as it was. So do the texts of a changed profile, of which only
    /// the new ones come, and an absent number where the target must have one. All else is copied as it is, nothing
    /// included.
    /// </summary>
    private static Expression Step(MemberExpression value, MemberExpression member)
    {
        if (value.Type != member.Type)
            return IfPresent(value, Expression.Assign(member, Expression.Convert(value, member.Type)));
        var isRow = !value.Type.IsValueType && value.Type != typeof(string);
        var isSparse = value.Expression!.Type == typeof(Api.Player.Update.Response.User.UserObject);
        return isRow || isSparse ? IfPresent(value, Expression.Assign(member, value)) : Expression.Assign(member, value);
    }

    private static Expression IfPresent(Expression value, Expression step) =>
        Expression.IfThen(Expression.NotEqual(value, Expression.Constant(null, value.Type)), step);
}
