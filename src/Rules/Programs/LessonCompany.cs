namespace K7.Rules;

/// <summary>Who takes part in a lesson besides the unit.</summary>
public enum LessonCompany
{
    Teacher,
    TwoTeachers, // in the lessons that are for one day
    Trainee, // with the teacher, the card that trains in a camp
    Troupe, // those whom the unit meets at a spot
}
