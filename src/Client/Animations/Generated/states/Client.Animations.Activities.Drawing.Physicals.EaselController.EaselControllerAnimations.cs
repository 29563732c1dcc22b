///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Drawing.Physicals.EaselController.EaselControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Drawing.Physicals.EaselController;

/// <summary>
/// Names the easel's animations, with Default and Dialogue added by the base class. The strings
/// have the form "Easel_" plus an action, while the fields omit the underscore, so EaselUnpack
/// stands for "Easel_Unpack". Unpack and Pack are separate names, not one animation with a
/// direction.
/// </summary>
public class EaselControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation EaselIdle = new("Easel_Idle");
	public static readonly global::Client.Animation EaselUnpack = new("Easel_Unpack");
	public static readonly global::Client.Animation EaselPack = new("Easel_Pack");
	public static readonly global::Client.Animation EaselClick = new("Easel_Click");
	public static readonly global::Client.Animation EaselBounce = new("Easel_Bounce");
}
