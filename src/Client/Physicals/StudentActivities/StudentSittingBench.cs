using Client.Areas;
using Client.EditorWorldData;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Sits on a bench and dangles its legs.</summary>
public sealed class StudentSittingBench(Area area, Student student, RuntimeObject benchSeat) : StudentResting(area, student, benchSeat, Moves.IdleSittingBench);
