///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Hello.Physicals.Building.BuildingController.BuildingControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Hello.Physicals.Building.BuildingController;

/// <summary>
/// Provides the animation names of the building controller as fixed Client.Animation values, with
/// identifiers and strings spelled alike.
/// </summary>
public class BuildingControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// Windows have an L and an R greeting, while AskInWindow has no side in its name.
	/// </summary>
	public static readonly global::Client.Animation HiWindowL = new("HiWindowL");
	public static readonly global::Client.Animation HiWindowR = new("HiWindowR");
	public static readonly global::Client.Animation ExitDoor = new("ExitDoor");
	/// <summary>
	/// A real Client.Animation named "None", not null, so a null test does not detect it.
	/// </summary>
	public static readonly global::Client.Animation None = new("None");
	public static readonly global::Client.Animation KeepHiding = new("KeepHiding");
	public static readonly global::Client.Animation BackInBuilding = new("BackInBuilding");
	public static readonly global::Client.Animation AskInWindow = new("AskInWindow");
}
