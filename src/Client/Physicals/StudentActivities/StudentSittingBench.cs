using Client.Areas;
using Client.EditorWorldData;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student sit on a bench.</summary>
public sealed class StudentSittingBench(Area area, Student student, RuntimeObject benchSeat) : StudentResting(area, student, benchSeat, Moves.IdleSittingBench);
