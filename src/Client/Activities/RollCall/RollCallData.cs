using Velmont.Wrenfold.Shared.Classroom;
using Student = Velmont.Wrenfold.Classroom.API.Models.Shared.Student;

namespace Client.Activities.RollCall;

/// <summary>A pupil, and what the lesson knew of them when the roll call opened.</summary>
public sealed record RollCallData(Student Student, RollCallStatus Status);
