/*
 * NotSpecified is 0, so a new RollCallRecord starts with it.
 */
namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>A pupil's attendance.</summary>
public enum RollCallStatus
{
    NotSpecified = 0,
    Absent = 1,
    Present = 2,
}
