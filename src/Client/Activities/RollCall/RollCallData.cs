using Student = Velmont.Wrenfold.Classroom.API.Models.Shared.Student;

namespace Client.Activities.RollCall;

/// <summary>A pupil who has a card in the roll call.</summary>
public sealed record RollCallData(Student Student);
