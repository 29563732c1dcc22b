///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.InternalsBulldog.BulldogController.BulldogControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.InternalsBulldog.BulldogController;

/// <summary>
/// Exposes one bulldog state, "Idle_Sleep", under the same class name as the larger set in
/// Actors.Bulldog.BulldogController, so the imported namespace decides which of the two a caller
/// gets.
/// </summary>
public class BulldogControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation IdleSleep = new("Idle_Sleep");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
