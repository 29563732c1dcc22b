namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>The standing of a teacher's account; any other number is an ordinary one.</summary>
public enum ClassroomFeatureLevel
{
    Managed = 1,
    SchoolAdmin = 3,
    Deleted = 5,
    WrongAccount = 6,
}
