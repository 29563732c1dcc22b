///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.CelloController.CelloControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.CelloController;

/// <summary>
/// Names the cello's idle and dance animations; the controller adds no parameters, so
/// CelloControllerAnimations.Parameters is the class inherited from ActorAnimations.
/// </summary>
public class CelloControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation CelloIdle = new("Cello_Idle");
	public static readonly global::Client.Animation CelloDance = new("Cello_Dance");
}
