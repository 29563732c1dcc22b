namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>Whether a pupil was there.</summary>
public enum RollCallStatus
{
    NotSpecified = 0,
    Absent = 1,
    Present = 2,
}
