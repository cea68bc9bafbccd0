using System.Collections.Frozen;

namespace K7.Rules;

/// <summary>What the lessons and acts of a kind of program are like.</summary>
/// <param name="HasShow">Whether the whole play can be seen.</param>
/// <param name="HasEventLessons">Whether its lessons are called so.</param>
public sealed record ProgramTraits(ActForm Acts, LessonCompany Company, bool HasShow, bool HasEventLessons)
{
    private static readonly FrozenDictionary<ProgramKind, ProgramTraits> Each =
        Enum.GetValues<ProgramKind>().ToFrozenDictionary(kind => kind, Describe);

    /// <summary>A kind that this version doesn't know yet has lessons and nothing else.</summary>
    public static ProgramTraits Of(ProgramKind kind) => Each.GetValueOrDefault(kind, Each[ProgramKind.Week]);

    private static ProgramTraits Describe(ProgramKind kind) => kind switch
    {
        ProgramKind.Normal => new(ActForm.Standing, LessonCompany.Teacher, HasShow: true, HasEventLessons: false),
        ProgramKind.Week => new(ActForm.None, LessonCompany.Teacher, HasShow: false, HasEventLessons: false),
        ProgramKind.Event => new(ActForm.Passing, LessonCompany.Teacher, HasShow: true, HasEventLessons: false),
        ProgramKind.Season => new(ActForm.Passing, LessonCompany.Teacher, HasShow: false, HasEventLessons: true),
        ProgramKind.Etude => new(ActForm.Etude, LessonCompany.Teacher, HasShow: false, HasEventLessons: true),
        ProgramKind.Vote => new(ActForm.Passing, LessonCompany.TwoTeachers, HasShow: false, HasEventLessons: true),
        ProgramKind.Camp => new(ActForm.Passing, LessonCompany.Trainee, HasShow: false, HasEventLessons: true),
        ProgramKind.Outing => new(ActForm.Outing, LessonCompany.Troupe, HasShow: false, HasEventLessons: true),
        ProgramKind.Revival => new(ActForm.Passing, LessonCompany.Teacher, HasShow: false, HasEventLessons: false),
        ProgramKind.Anniversary => new(ActForm.Passing, LessonCompany.TwoTeachers, HasShow: false, HasEventLessons: true),
    };
}
