namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>The feature tier of a teacher's account; any other number means an ordinary account.</summary>
public enum ClassroomFeatureLevel
{
    Managed = 1,
    SchoolAdmin = 3,
    Deleted = 5,
    WrongAccount = 6,
}
