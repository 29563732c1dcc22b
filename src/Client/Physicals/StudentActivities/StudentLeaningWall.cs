using Client.Areas;
using Client.EditorWorldData;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student lean against a wall.</summary>
public sealed class StudentLeaningWall(Area area, Student student, RuntimeObject leaningSpot)
    : StudentResting(area, student, leaningSpot, Moves.IdleLeaningWall, Moves.IdleLeaningWall2);
