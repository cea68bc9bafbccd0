/*
 * Provides one shared serializer for the api/info/low body, whose set of types reaches
 * MsgPackWriter.IsKeyed on packing and decides which records are written with keys.
 */
using static K7.Api.Info.Low.Response;
using Growth = K7.Api.Info.Low.Response.Card;

namespace K7.Api.Codec;

/// <summary>For the body of api/info/low as the client keeps it on disk: only the records listed here have keys.</summary>
public static class MsgPackSerializer_InfoLowBody
{
    /// <summary>
    /// Types are matched exactly, so a record nested in a keyed one needs its own entry. The set
    /// matters only to Pack, as Unpack makes its reader without it.
    /// </summary>
    private static readonly MsgPackSerializer<Main> Serializer = new(new HashSet<Type>
    {
        typeof(Main),
        typeof(Growth.CardObject),
        typeof(Growth.Param.ParamObject),
        typeof(Growth.Param.LevelupExp.LevelupExpObject),
        typeof(Growth.Bloom.BloomObject),
        typeof(Growth.EvolutionUltimate.EvolutionUltimateObject),
        typeof(Growth.Specialtraining.SpecialtrainingObject),
        typeof(Growth.Selftraining.SelftrainingObject),
        typeof(Growth.Selftraining.Exp.ExpObject),
        typeof(Growth.Selftraining.Exp.ResultBonus.ResultBonusObject),
        typeof(Growth.Selftraining.SkillExp.SkillExpObject),
        typeof(Growth.Selftraining.SkillExp.ResultBonus.ResultBonusObject),
        typeof(Growth.Sales.SalesObject),
    });

    public static MsgPackSerializer<Main> GetSerializer() => Serializer;
}
