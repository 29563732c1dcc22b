namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>Whether a pupil was present.</summary>
public enum RollCallStatus
{
    NotSpecified = 0,
    Absent = 1,
    Present = 2,
}
