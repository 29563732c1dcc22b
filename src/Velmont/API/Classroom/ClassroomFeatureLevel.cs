namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>The status of a teacher's account; any other number means an ordinary account.</summary>
public enum ClassroomFeatureLevel
{
    Managed = 1,
    SchoolAdmin = 3,
    Deleted = 5,

    /// <summary>An account that cannot use the Teacher Platform.</summary>
    WrongAccount = 6,
}
